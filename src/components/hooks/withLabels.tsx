import type { ComponentType } from 'react';
import { getLabel, type LabelMap } from '@/services/translations';
import { useAppSelector } from '@/store/hooks';
import { getTranslations } from '@/store/language/selectors';

interface Labels {
  getLabel: typeof getLabel;
  translations: LabelMap;
}

/** Passes the labels to a component and re-renders it when they change. */
export const withLabels =
  () =>
  <Props extends object>(Component: ComponentType<Props & Labels>) =>
    function WithLabels(props: Props) {
      const translations = useAppSelector(getTranslations);
      return <Component {...props} getLabel={getLabel} translations={translations} />;
    };

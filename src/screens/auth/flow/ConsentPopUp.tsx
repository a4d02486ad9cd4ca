import { ConsentCard } from '@/components/forms/consent';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { AuthenticationActions } from '@/store/authentication/actions';
import { AuthenticationSelectors } from '@/store/authentication/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

type Props = ScreenComponentProps<typeof Screens.NEW_CONSENT_POPUP>;

export function ConsentPopUp({ componentId, onSubmit }: Props) {
  const dispatch = useAppDispatch();
  return (
    <ConsentCard
      componentId={componentId}
      fields={useAppSelector(AuthenticationSelectors.getConsentLabels)}
      onSubmit={values => dispatch(AuthenticationActions.consentSubmit({ values, onSubmit }))}
    />
  );
}

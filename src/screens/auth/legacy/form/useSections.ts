import { useEffect, useRef, useState } from 'react';
import { useShowFirstError } from '@/components/forms/fields';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FormActions } from '@/store/legacyForm/actions';
import { SIGN_UP_PARTITION } from '@/store/legacyForm/prepareForm';
import { PartitionsSelectors } from '@/store/partitions/selectors';
import type { FormOptions, LoadedForm } from './types';

/** Pages through the form. Moving forward requires a valid section; moving back does not. */
export function useSections(
  form: LoadedForm,
  isStored: boolean,
  onSectionNavigate: FormOptions['onSectionNavigate'],
) {
  const dispatch = useAppDispatch();
  const [currentSection, setCurrentSection] = useState(1);
  const { formFieldsSections, partitionSections = 0 } = form.config;

  /** Only while its section is shown. */
  const partition = useAppSelector(state =>
    currentSection <= partitionSections
      ? PartitionsSelectors.getPartition(state, SIGN_UP_PARTITION)
      : undefined,
  );
  const chosenCount = (partition && form.fields[partition.mappingKey]?.value?.length) ?? 0;
  const needToSelectPartition = chosenCount < (partition?.minOptions ?? 0);

  const showFirstError = useShowFirstError();
  const checkSection = (onSuccess?: () => void) => {
    dispatch(FormActions.submitSection({ section: currentSection - 1, onSuccess }));
    showFirstError();
  };

  const goToSection = useStableCallback((target: number) => {
    if (needToSelectPartition) return;
    const move = () => {
      setCurrentSection(target);
      onSectionNavigate?.(target);
    };
    if (target < currentSection) move();
    else if (isStored) checkSection(target <= formFieldsSections ? move : undefined);
  });

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    currentSection,
    partition,
    needToSelectPartition,
    isSkippable: partition?.minOptions === 0 && chosenCount === 0,
    checkSection,
    goToSection,
    goToNextSection: () => goToSection(currentSection + 1),
    /** Moves on once the change that is being made has been rendered. */
    scheduleNextSection() {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => goToSection(currentSection + 1), 0);
    },
  };
}

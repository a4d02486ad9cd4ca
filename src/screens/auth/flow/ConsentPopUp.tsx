import { ConsentCard } from '@/components/forms/ConsentCard';
import { useOnMount } from '@/components/hooks/useOnMount';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { AuthenticationActions } from '@/store/authentication/actions';
import { AuthenticationSelectors } from '@/store/authentication/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

type Props = ScreenComponentProps<typeof Screens.NEW_CONSENT_POPUP>;

export function ConsentPopUp({ componentId, onSubmit }: Props) {
  const dispatch = useAppDispatch();
  const fields = useAppSelector(
    AuthenticationSelectors.getConsentLabels,
    // A repeated request that fails empties the store, but not the questions that the user reads.
    (previous, next) => next.length === 0 || next === previous,
  );
  const hasError = useAppSelector(state => Boolean(state.authentication.consentLabels.error));
  const hasFailed = hasError && fields.length === 0;

  // Sign-up is impossible without the questions, so each opening retries a failed request.
  useOnMount(() => {
    if (hasFailed) dispatch(AuthenticationActions.fetchConsentLabelsRequest());
  });

  return (
    <ConsentCard
      // The card reads the default answers when it mounts.
      key={fields.length > 0 ? 'loaded' : 'empty'}
      hasFailed={hasFailed}
      componentId={componentId}
      fields={fields}
      onSubmit={values => dispatch(AuthenticationActions.consentSubmit({ values, onSubmit }))}
    />
  );
}

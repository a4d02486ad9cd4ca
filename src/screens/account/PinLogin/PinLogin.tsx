/*
 * Lets the user type a code and sends it to the store, then shows either a success message or a
 * fresh form with the reason for the failure. `CodeInput` passes a full code to `submit`, which
 * dispatches the request with `handleResponse` as its callback. That callback sets the success
 * state or adds to the list of failures, and the render follows from those two. The success view
 * leaves for the root screen by itself.
 */
import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { ScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Announcement } from '@/components/ui/Announcement';
import { isMotionReduced } from '@/components/ui/animation/reducedMotion';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import type { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { NavigationWrapper, type ScreenComponentProps } from '@/navigation';
import { summarizeError } from '@/services/summarizeError';
import { getLabel } from '@/services/translations';
import { AccountActions } from '@/store/account/actions';
import { ConnectionStateSelector } from '@/store/connectionState/slice';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { RootState } from '@/store/slices';
import { CodeInput, type CodeInputProps } from './CodeInput';
import { buildStyles } from './styles';

/**
 * Milliseconds for which the success message stays before the screen closes.
 */
const SUCCESS_DURATION = 2000;

/**
 * Shared by the component, which renders the loader from it, and by `submit`, which needs the
 * value at the moment of the call.
 */
const getIsFetching = (state: RootState) => state.account.pinLogin.isFetching;

/** Only a client error says that the code was wrong. */
function getFailureLabel(error: unknown) {
  // An error without a response counts as status 0. So 404 gives the wrong-code label, while 503
  // and a request that got no answer give the general one.
  const { status = 0 } = summarizeError(error).response ?? {};
  return status >= 400 && status < 500 ? 'altAuthIncorrectPin' : 'sorrySomethingWentWrong';
}

/** Signs a TV in with the code that it shows. */
export function PinLogin({ componentId }: ScreenComponentProps<typeof Screens.PIN_LOGIN>) {
  const store = useAppStore();
  const isFetching = useAppSelector(getIsFetching);
  const [success, setSuccess] = useState(false);
  // A list rather than the last error, because its length is the form's key: two equal errors in a
  // row still change the key from 1 to 2 and mount a new form.
  const [failures, setFailures] = useState<unknown[]>([]);
  // The effect has only a cleanup, so the keyboard is dismissed when the screen unmounts.
  useEffect(() => () => Keyboard.dismiss(), []);

  const handleResponse = (ok: boolean, error?: unknown) =>
    ok ? setSuccess(true) : setFailures(errors => [...errors, error]);
  const submit = (pin: string) => {
    // A second code is dropped while a request is running. The state comes from the store, since
    // the rendered `isFetching` may lag behind a dispatch.
    if (getIsFetching(store.getState())) return;
    store.dispatch(AccountActions.pinLoginRequest({ pin, callback: handleResponse }));
  };

  return (
    <ContentLoader data isLoading={isFetching}>
      <ScreenWrapper componentId={componentId} testID={TestIDs.PIN_LOGIN_SCREEN}>
        {success ? (
          <Success componentId={componentId} />
        ) : (
          // Each failure mounts a new form, with empty boxes and the first one focused.
          <Form
            key={failures.length}
            hasFailed={failures.length > 0}
            error={failures.at(-1)}
            onSubmit={submit}
          />
        )}
      </ScreenWrapper>
    </ContentLoader>
  );
}

/**
 * `error` is taken out here, and the remaining props go on to `CodeInput`.
 */
function Form({ error, ...props }: CodeInputProps & { error: unknown }) {
  const styles = buildStyles(useRealm().theme);
  const isOffline = useAppSelector(ConnectionStateSelector.getIsOffline);
  // The initializer runs once per mount, so the message keeps the reason that held when the form
  // appeared, even if the connection changes later. Being offline takes precedence over the
  // error's status.
  const [message] = useState(() => getLabel(isOffline ? 'youAreOffline' : getFailureLabel(error)));
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.form}
    >
      <Icon icon="TvLogin" width={250} height={185} />
      <View style={styles.prompt}>
        <VLKText style={styles.text}>{getLabel('enterCodeTv')}</VLKText>
        <CodeInput {...props} />
        {/* Without motion, the boxes do not shake. */}
        {props.hasFailed && (
          <Announcement message={message} style={isMotionReduced() ? styles.text : undefined} />
        )}
      </View>
    </ScrollView>
  );
}

function Success({ componentId }: { componentId: string }) {
  const styles = buildStyles(useRealm().theme);
  const message = getLabel('altAuthSuccess');
  // The cleanup cancels the timer, so leaving the screen early does not trigger a second
  // navigation.
  useEffect(() => {
    const timer = setTimeout(() => NavigationWrapper.popToRoot(componentId), SUCCESS_DURATION);
    return () => clearTimeout(timer);
  }, [componentId]);

  return (
    <View style={styles.success}>
      <Icon icon="Success" width={96} height={96} fill={StyleMetrics.SUCCESS_COLOR} />
      <Announcement message={message} style={styles.text} />
    </View>
  );
}

import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { ScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Announcement } from '@/components/ui/Announcement';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import type { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { NavigationWrapper, type ScreenComponentProps } from '@/navigation';
import { getLabel } from '@/services/translations';
import { AccountActions } from '@/store/account/actions';
import { ConnectionStateSelector } from '@/store/connectionState/selectors';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { RootState } from '@/store/slices';
import { CodeInput, type CodeInputProps } from './CodeInput';
import { buildStyles } from './styles';

const SUCCESS_DURATION = 2000;

const getIsFetching = (state: RootState) => state.account.pinLogin.isFetching;

/** Signs a TV in with the code that it shows. */
export function PinLogin({ componentId }: ScreenComponentProps<typeof Screens.PIN_LOGIN>) {
  const store = useAppStore();
  const isFetching = useAppSelector(getIsFetching);
  const [success, setSuccess] = useState(false);
  const [failures, setFailures] = useState(0);
  useEffect(() => () => Keyboard.dismiss(), []);

  const handleResponse = (ok: boolean) => (ok ? setSuccess(true) : setFailures(count => count + 1));
  const submit = (pin: string) => {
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
          <Form key={failures} hasFailed={failures > 0} onSubmit={submit} />
        )}
      </ScreenWrapper>
    </ContentLoader>
  );
}

function Form(props: CodeInputProps) {
  const styles = buildStyles(useRealm().theme);
  const isOffline = useAppSelector(ConnectionStateSelector.getIsOffline);
  const [error] = useState(() => getLabel(isOffline ? 'youAreOffline' : 'altAuthIncorrectPin'));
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
        {props.hasFailed && <Announcement message={error} />}
      </View>
    </ScrollView>
  );
}

function Success({ componentId }: { componentId: string }) {
  const styles = buildStyles(useRealm().theme);
  const message = getLabel('altAuthSuccess');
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

/*
 * Provides the two bodies that the deletion dialog swaps between: the warning text and the consent
 * switches. Neither holds state of its own: the switch values and their handler come from the
 * dialog, and a change travels up through onChange and returns as a new switches prop.
 */
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { Markdown } from '@/components/shell/Markdown';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Switch } from '@/components/ui/Switch';
import { VLKText } from '@/components/ui/VLKText';
import { startupConfig } from '@/config/device';
import { TestIDs } from '@/config/testIDs';
import { getLabel } from '@/services/translations';
import { isIos } from '@/services/utilities';
import { buildStyles } from './styles';

/**
 * The dialog requires every value to be true, so a key added here also needs a switch in
 * Acknowledgements, or the deletion can never be confirmed.
 */
export type Switches = Record<'CANCELLED_SUBSCRIPTION' | 'ACCEPT_IRREVERSIBLE', boolean>;

export function Warning({ componentId }: { componentId: string }) {
  const { appSettings, theme } = useRealm();
  // The display name is kept per operating system; a null or undefined one is replaced so that the
  // label still receives a string.
  const appName = appSettings[startupConfig.os].displayName ?? '';
  return (
    <View testID={TestIDs.DELETE_ACCOUNT_DESCRIPTION}>
      <Markdown componentId={componentId} style={{ paragraph: buildStyles(theme).warning }}>
        {getLabel('deleteAccountDescription', { appName })}
      </Markdown>
    </View>
  );
}

interface AcknowledgementsProps {
  switches: Switches;
  onChange: (key: string, value: boolean) => void;
}

export function Acknowledgements({ switches, onChange }: AcknowledgementsProps) {
  const styles = buildStyles(useRealm().theme);
  const textAlign = useTextAlign('LEFT');

  const renderInformation = (text: string, testID: string) => (
    <VLKText style={[styles.information, { textAlign }]} testID={testID}>
      {text}
    </VLKText>
  );
  // Called as a function, not rendered as a component: a component defined in here would be a new
  // type on each render, and its Switch would be remounted every time.
  const renderCheckbox = (key: keyof Switches, text: string, testID: string) => (
    <View style={styles.row}>
      <VLKText style={[styles.statement, { textAlign }]} testID={testID}>
        {text}
      </VLKText>
      <Switch
        id={key}
        value={switches[key]}
        onChange={onChange}
        offColor={StyleMetrics.BLACK_COLOR}
        label={text}
        testID={`${TestIDs.CONSENT_ROW_CHECKBOX}_${key}`}
      />
    </View>
  );

  // Only the explanation of the subscription differs by platform; the statement that the user
  // accepts beside the switch has the same label on both.
  return (
    <>
      {renderInformation(
        getLabel(isIos() ? 'cancelledSubscriptionIos' : 'cancelledSubscriptionAndroid'),
        TestIDs.DELETE_ACCOUNT_SUBSCRIPTION_CANCELLED_DESCRIPTION,
      )}
      {renderCheckbox(
        'CANCELLED_SUBSCRIPTION',
        getLabel('cancelledSubscription'),
        TestIDs.DELETE_ACCOUNT_SUBSCRIPTION_CANCELLED,
      )}
      <View style={styles.separator} />
      {renderInformation(
        getLabel('deleteAccountIrreversible'),
        TestIDs.DELETE_ACCOUNT_IRREVERSIBLE_DESCRIPTION,
      )}
      {renderCheckbox(
        'ACCEPT_IRREVERSIBLE',
        getLabel('deleteAccountUnderstand'),
        TestIDs.DELETE_ACCOUNT_IRREVERSIBLE,
      )}
    </>
  );
}

/*
 * Guides the user through account deletion in one dialog that switches between two steps by local
 * state. The first step shows the warning; the second holds two switches, and its confirm button
 * is enabled when both are on. The request itself lives in useDeleteAccount, whose isDeleting flag
 * puts confirm in its loading state and takes away cancel and the back handler. The second step
 * offers no return to the first: closing and reopening the modal starts again at the warning with
 * both switches off.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useBackHandler } from '@/components/hooks/useBackHandler';
import { useAnnouncement } from '@/components/ui/Announcement';
import { Button } from '@/components/ui/Button';
import { ButtonRow } from '@/components/ui/ButtonRow';
import { VLKText } from '@/components/ui/VLKText';
import type { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { dismissModal, type ScreenComponentProps } from '@/navigation';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import { Acknowledgements, type Switches, Warning } from './stepContents';
import { buildStyles } from './styles';
import { useDeleteAccount } from './useDeleteAccount';

const { DELETE_CANCELLED, DELETE_CONSENT, DELETE_NEXT } = AnalyticsEvents.AccountEvents;

/** A modal in two steps: a warning, then a confirmation with two acknowledgements. */
export function DeleteAccount({
  componentId,
}: ScreenComponentProps<typeof Screens.DELETE_ACCOUNT>) {
  const styles = buildStyles(useRealm().theme);
  const [isWarning, setIsWarning] = useState(true);
  // The keys double as the switches' ids and as property names in the consent event, so renaming
  // one also changes what analytics receives.
  const [switches, setSwitches] = useState<Switches>({
    CANCELLED_SUBSCRIPTION: false,
    ACCEPT_IRREVERSIBLE: false,
  });
  const { confirm, isDeleting } = useDeleteAccount(componentId);
  // One switch on and one off gives false, which keeps confirm both disabled and dimmed.
  const isAllAccepted = Object.values(switches).every(Boolean);
  const title = getLabel(isWarning ? 'areYouSure' : 'confirmDeleteAccount');
  // Undefined during the warning, so the title is handed over for announcement only when the
  // second step replaces the content in place.
  useAnnouncement(isWarning ? undefined : title);

  const next = () => {
    setIsWarning(false);
    Analytics.track(DELETE_NEXT);
  };
  // Shared by the cancel button and the back handler, so both count as a cancellation. A
  // successful deletion dismisses the modal from useDeleteAccount and does not pass through here.
  const close = () => {
    dismissModal(componentId);
    Analytics.track(DELETE_CANCELLED);
  };
  // Once the deletion has started, it can no longer be cancelled.
  useBackHandler(componentId, isDeleting ? undefined : close);
  // The key is the id of the switch that changed. Switching off is tracked too, with the value
  // false.
  const handleOnValueChange = (key: string, value: boolean) => {
    // Merging into the current state, not the rendered one, keeps two quick changes from
    // overwriting each other.
    setSwitches(current => ({ ...current, [key]: value }));
    Analytics.track(DELETE_CONSENT, { [key]: value });
  };

  return (
    <View style={styles.veil} testID={TestIDs.DELETE_ACCOUNT_SCREEN}>
      <View role="dialog" aria-modal aria-label={title} style={styles.panel}>
        <VLKText
          role="heading"
          aria-live="polite"
          style={styles.title}
          testID={
            isWarning ? TestIDs.DELETE_ACCOUNT_HEADER_TITLE : TestIDs.DELETE_ACCOUNT_CONFIRM_TITLE
          }
        >
          {title}
        </VLKText>
        <ScrollView style={styles.body}>
          {isWarning ? (
            <Warning componentId={componentId} />
          ) : (
            <Acknowledgements switches={switches} onChange={handleOnValueChange} />
          )}
        </ScrollView>
        <View style={styles.dots}>
          <View style={[styles.dot, isWarning && styles.activeDot]} />
          <View style={[styles.dot, !isWarning && styles.activeDot]} />
        </View>
        <ButtonRow>
          {isWarning ? (
            <Button
              primary
              fullWidth
              text={getLabel('next')}
              onPress={next}
              testID={TestIDs.NEXT_BUTTON}
            />
          ) : (
            <Button
              primary
              fullWidth
              text={getLabel('confirm')}
              disabled={!isAllAccepted}
              loading={isDeleting}
              onPress={confirm}
              textStyle={!isAllAccepted && styles.dimmed}
              testID={TestIDs.CONFIRM_BUTTON}
            />
          )}
        </ButtonRow>
        <Button
          text={getLabel('cancel')}
          disabled={isDeleting}
          onPress={close}
          style={styles.cancel}
          testID={TestIDs.CANCEL_BUTTON}
        />
      </View>
    </View>
  );
}

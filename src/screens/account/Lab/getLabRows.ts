/*
 * Turns the lab state, the feature config and the push token into the rows of the developer
 * screen. Small builders add the fields of each kind of row to a common base, and the handlers
 * lead to the functions in actions. It keeps no state, so the caller has to call it again to show
 * new values.
 */
import { callErrorAlert } from '@/services/alerts';
import { SupportedFeatures } from '@/services/features';
import { getLabel, type LabelKey } from '@/services/translations';
import { getEnvironment } from '@/store/environment/selectors';
import { LabOptionKey, type LabState } from '@/store/lab/slice';
import { PreferenceItemType, type PreferenceRow } from '../rows';
import { resetConsent, toggleAuthflow, updateOption } from './actions';

const MATCH_DAYS = ['27', '33', '34'].map(day => ({ id: day, label: day }));

const row = (type: PreferenceItemType, key: string, title: LabelKey) => ({
  key,
  type,
  title: getLabel(title),
  testID: key,
});

const textRow = (key: string, title: LabelKey, value: string): PreferenceRow => ({
  ...row(PreferenceItemType.TEXT, key, title),
  value,
});

const buttonRow = (key: LabelKey, action: () => Promise<void>): PreferenceRow => ({
  ...row(PreferenceItemType.BUTTON, key, key),
  // The row ignores the outcome of the action, so a rejection has to be caught here to reach the
  // user.
  onPress: () => action().catch(callErrorAlert),
});

/** The developer options that this build and realm support. */
export function getLabRows(lab: LabState, pushToken: string | null) {
  const features = SupportedFeatures.config;
  // The presence of options decides the kind: MATCH_DAYS makes a radio row, and no second argument
  // makes a switch.
  const optionRow = (
    key: keyof LabState & LabelKey,
    options?: typeof MATCH_DAYS,
  ): PreferenceRow => ({
    ...row(options ? PreferenceItemType.RADIO : PreferenceItemType.SWITCH, key, key),
    value: lab[key],
    options,
    onValueChange: value => updateOption(key, value),
  });

  // Rows whose condition is false become false and are filtered out. The strict comparison is why
  // the token is converted with !!, since null would pass the filter.
  return [
    textRow(LabOptionKey.ENV, 'environment', getEnvironment()),
    !features.enableDownloadToGo && {
      ...row(PreferenceItemType.SWITCH, LabOptionKey.D2G, 'enableDownloads'),
      value: lab.D2G,
      onValueChange: (value: string | boolean) => updateOption(LabOptionKey.D2G, value),
    },
    features.enableMiniPlayer && optionRow(LabOptionKey.ENABLE_MINI_PLAYER),
    features.enableLUMOOverlay && optionRow(LabOptionKey.QIRO_MATCH_DAY, MATCH_DAYS),
    features.enableLUMOOverlay && optionRow(LabOptionKey.QIRO_STAGING),
    features.enableShareplay && optionRow(LabOptionKey.ENABLE_SHAREPLAY),
    buttonRow(LabOptionKey.ENABLE_NEW_AUTHFLOW, toggleAuthflow),
    features.enableOneTrust && buttonRow(LabOptionKey.RESET_CONSENT_ASKING_VALUE, resetConsent),
    !!pushToken && textRow(LabOptionKey.PUSH_TOKEN, 'pushToken', pushToken),
  ].filter(item => item !== false);
}

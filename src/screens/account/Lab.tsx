/*
 * Lists the developer options and carries out their effects. The rows are rebuilt on each render
 * from the lab slice of the store, the feature config and the push token, which is read from
 * storage on mount. Switch and radio rows go through updateOption, which writes to the store, and
 * the new value returns to the rows through the selector. Button rows run asynchronous storage
 * actions whose failures end in an error alert.
 */
import { useState } from 'react';
import { syncStoredTokens } from '@/auth';
import { useOnMount } from '@/components/hooks/useOnMount';
import { ScreenWrapper } from '@/components/shell/ScreenWrapper';
import type { Screens } from '@/config/screens';
import {
  dismissVideoOverlay,
  type ScreenComponentProps,
  showToast,
  showVideoOverlay,
} from '@/navigation';
import { callErrorAlert } from '@/services/alerts';
import { Analytics } from '@/services/analytics';
import { AsyncStorageProvider, StorageKeys } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { getLabel, type LabelKey } from '@/services/translations';
import { getStore } from '@/store';
import { downloadManagerChunk } from '@/store/download/lazyManager';
import { getEnvironment } from '@/store/environment/selectors';
import { useAppSelector } from '@/store/hooks';
import { LabActions, LabOptionKey, type LabState } from '@/store/lab/slice';
import { PreferenceGroupList, PreferenceItemType, type PreferenceRow } from './rows';

/** The hidden developer options of this device. */
export function Lab({ componentId }: ScreenComponentProps<typeof Screens.LAB>) {
  const lab = useAppSelector(state => state.lab);
  // Null until storage answers, and still null if the read fails; the token's row is left out in
  // both cases.
  const [pushToken, setPushToken] = useState<string | null>(null);
  useOnMount(() => getPushToken().then(setPushToken, callErrorAlert));

  return (
    <ScreenWrapper componentId={componentId}>
      <PreferenceGroupList optionGroups={[getLabRows(lab, pushToken)]} />
    </ScreenWrapper>
  );
}

const MATCH_DAYS = ['27', '33', '34'].map(day => ({ id: day, label: day }));

/**
 * The part that all kinds of row share. The key doubles as the testID, so changing one changes the
 * other.
 */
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

/**
 * The key must also be a label key because it supplies the title.
 */
const buttonRow = (key: LabelKey, action: () => Promise<void>): PreferenceRow => ({
  ...row(PreferenceItemType.BUTTON, key, key),
  // Actions can let their errors through: a rejected storage call is caught here and shown as an
  // alert.
  onPress: () => action().catch(callErrorAlert),
});

/** The developer options that this build and realm support. */
function getLabRows(lab: LabState, pushToken: string | null) {
  const features = SupportedFeatures.config;
  // Passing options turns the switch into a radio choice. The key has to exist both in LabState,
  // for the value, and among the labels, for the title.
  const optionRow = (
    key: keyof LabState & LabelKey,
    options?: typeof MATCH_DAYS,
  ): PreferenceRow => ({
    ...row(options ? PreferenceItemType.RADIO : PreferenceItemType.SWITCH, key, key),
    value: lab[key],
    options,
    onValueChange: value => updateOption(key, value),
  });

  // A condition that is false leaves false in the array, which the filter then drops. The token
  // needs the !! for this reason, as a bare null would not equal false and would stay in the list.
  // The downloads switch appears only where the feature config does not already enable downloads.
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

const storage = new AsyncStorageProvider();

const getPushToken = () => storage.get(StorageKeys.FIREBASE_TOKEN);

/**
 * Uses getStore because it runs outside a component. Every key is stored and tracked; D2G and
 * ENABLE_MINI_PLAYER also take effect at once, on the download manager and the video overlay.
 */
function updateOption(key: keyof LabState, value: string | boolean) {
  getStore().dispatch(LabActions.update({ key, value }));
  Analytics.track(`VELKLABS_${key.toUpperCase()}`, { key, value });
  // The chunk loads in the background, so the store already holds the new value when the manager
  // is switched.
  if (key === LabOptionKey.D2G) {
    downloadManagerChunk
      .loadInBackground()
      .then(({ DownloadManager }) => DownloadManager.setEnabled(Boolean(value)));
  }
  if (key !== LabOptionKey.ENABLE_MINI_PLAYER) return;
  if (value) showVideoOverlay();
  else dismissVideoOverlay();
}

/** The stored value takes precedence over the realm's setting. */
async function toggleAuthflow() {
  const stored = await storage.get(StorageKeys.NEW_AUTHFLOW);
  // With nothing stored, the first press gives ON; after that 'true' and 'false' alternate.
  const isOn = !stored || stored === 'false';
  await storage.set(StorageKeys.NEW_AUTHFLOW, String(isOn));
  showToast(`New Authflow status: ${isOn ? 'ON' : 'OFF'}`, 'LONG');
  // Comes after the write has finished, so that the features are set up with the new choice in
  // storage, and before the tokens are synced.
  await SupportedFeatures.setup();
  // Each generation has its own session, and the other one does not know the user yet.
  await syncStoredTokens();
}

/**
 * Opens no prompt itself; it only forgets that the user has been asked.
 */
async function resetConsent() {
  await storage.remove(StorageKeys.HAS_ASKED_PROVIDER_CONSENT);
  showToast('ConsentManager will try to ask for provider specific consent next time.');
}

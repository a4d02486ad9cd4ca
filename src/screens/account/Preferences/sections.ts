/*
 * Describes the preference rows as data and picks the ones that apply. `rows` holds the full
 * catalogue, with label keys, row types and the preference behind each row.
 * `getPreferencesSections` combines the caller's flags with the supported features and the
 * download setting, groups the remaining rows into sections and drops the empty ones. Rendering
 * and saving happen elsewhere, by way of `permissionKey`.
 */
import type { UserPreferences } from '@/api/account';
import { TestIDs } from '@/config/testIDs';
import { DownloadQualities } from '@/platform/downloadEngine/types';
import { callChangePermissionAlert } from '@/services/alerts';
import { SupportedFeatures } from '@/services/features';
import { getLabel, type LabelKey } from '@/services/translations';
import { downloadsEnabled } from '@/store/download/downloadsEnabled';
import { PreferenceItemType, type PreferenceRow } from '../rows';

/** The language is saved by the language page; the subtitle language is not edited in the app. */
export type EditablePreferences = Partial<Omit<UserPreferences, 'language' | 'subTitleLanguage'>>;

/**
 * Stands in for a preference key on the language row. `EditablePreferences` leaves the language
 * out, so code that looks up a row's value must test for this key first.
 */
export const LANGUAGE_PREFERENCE = 'languagePreference';

/**
 * The row's props that can be fixed in advance. The value, the change handler and the translated
 * title are added when the row is rendered.
 */
export interface Subsection
  extends Pick<PreferenceRow, 'type' | 'options' | 'onPress' | 'testID' | 'titleTestID'> {
  /**
   * A label key, not text: it is translated on render. The labels in `options` are shown as they
   * are.
   */
  title: LabelKey;
  /** The preference that the row shows and changes. */
  permissionKey: keyof EditablePreferences | typeof LANGUAGE_PREFERENCE;
}

/**
 * The title also serves as the section's React key, and `permissionKey` as the row's, so titles
 * must differ between sections and keys within one.
 */
export interface Section {
  title: LabelKey;
  subsections: Subsection[];
}

/**
 * `satisfies` checks each row against `Subsection` but keeps the narrower type, so a misspelt
 * label or preference key fails to compile.
 */
const rows = {
  mobileData: {
    title: 'useMobileData',
    type: PreferenceItemType.SWITCH,
    permissionKey: 'videoMobileData',
    testID: TestIDs.USE_MOBILE_DATA_BUTTON,
    titleTestID: TestIDs.USE_MOBILE_DATA_TEXT,
  },
  push: {
    title: 'pushToPhone',
    type: PreferenceItemType.BUTTON,
    permissionKey: 'notificationPush',
    // The label is looked up on press, not when the module loads. This handler also replaces the
    // selection screen, as the row has no options to offer.
    onPress: () => callChangePermissionAlert(getLabel('notifications')),
    testID: TestIDs.PUSH_TO_PHONE_BUTTON,
    titleTestID: TestIDs.PUSH_TO_PHONE_TEXT,
  },
  liveEvents: {
    title: 'liveeventupdates',
    type: PreferenceItemType.SWITCH,
    permissionKey: 'notificationLive',
    testID: TestIDs.LIVE_EVENT_UPDATE_BUTTON,
    titleTestID: TestIDs.LIVE_EVENT_UPDATE_TEXT,
  },
  language: {
    title: 'applicationText',
    type: PreferenceItemType.BUTTON,
    permissionKey: LANGUAGE_PREFERENCE,
    testID: TestIDs.APPLICATION_LANGUAGE_BUTTON,
    titleTestID: TestIDs.APPLICATION_LANGUAGE_TEXT,
  },
  measurementUnit: {
    title: 'preferredMeasurementUnit',
    type: PreferenceItemType.RADIO,
    permissionKey: 'preferredMeasurementUnit',
    options: [
      { id: 'imperial', label: 'Imperial' },
      { id: 'metric', label: 'Metric' },
    ],
    testID: TestIDs.PREFERRED_MEASUREMENT_UNIT_BUTTON,
    titleTestID: TestIDs.PREFERRED_MEASUREMENT_UNIT_TEXT,
  },
  hideSpoilers: {
    title: 'hideSpoilers',
    type: PreferenceItemType.SWITCH,
    permissionKey: 'hideSpoilers',
    testID: TestIDs.HIDE_SPOILER_BUTTON,
    titleTestID: TestIDs.HIDE_SPOILER_TEXT,
  },
  downloadQuality: {
    title: 'preferredDownloadQuality',
    type: PreferenceItemType.BUTTON,
    permissionKey: 'downloadPreferredQuality',
    options: Object.values(DownloadQualities).map(id => ({ id, label: id })),
    testID: TestIDs.PREFERRED_DOWNLOAD_QUALITY_BUTTON,
    titleTestID: TestIDs.PREFERRED_DOWNLOAD_QUALITY_TEXT,
  },
  downloadLanguage: {
    title: 'preferredDownloadLanguage',
    type: PreferenceItemType.BUTTON,
    permissionKey: 'downloadPreferredLanguage',
    options: [{ id: 'eng', label: 'English' }],
    testID: TestIDs.PREFERRED_DOWNLOAD_LANGUAGE_BUTTON,
    titleTestID: TestIDs.PREFERRED_DOWNLOAD_LANGUAGE_TEXT,
  },
  downloadWifiOnly: {
    title: 'downloadWifiOnly',
    type: PreferenceItemType.SWITCH,
    permissionKey: 'downloadWifiOnly',
    testID: TestIDs.DOWNLOAD_WIFI_ONLY_BUTTON,
    titleTestID: TestIDs.DOWNLOAD_WIFI_ONLY_TEXT,
  },
} satisfies Record<string, Subsection>;

/**
 * The conditions that depend on the realm, which the caller reads from its context. Feature and
 * download conditions are read inside `getPreferencesSections`.
 */
interface Flags {
  showLanguageSelect: boolean;
  showHideSpoilers: boolean;
  showPushNotification: boolean;
}

/**
 * Takes `false` in place of a row, so that callers can write `condition && row`. For example,
 * `false` followed by the live events row gives a section with one row.
 */
const section = (title: LabelKey, ...subsections: (Subsection | false)[]): Section => ({
  title,
  subsections: subsections.filter(row => row !== false),
});

/** The sections that have at least one row, in display order. */
export function getPreferencesSections(flags: Flags) {
  const features = SupportedFeatures.config;
  // The download rows appear or disappear together, unlike the others, which have their own
  // conditions.
  const downloadRows = [rows.downloadQuality, rows.downloadLanguage, rows.downloadWifiOnly];
  // A section whose conditions all fail is built with no rows and then filtered out, so its title
  // does not appear over an empty group. With a single language, for instance, 'preferredLanguage'
  // is dropped. 'video' has no condition and stays.
  return [
    section('video', rows.mobileData),
    section(
      'notifications',
      flags.showPushNotification && rows.push,
      features.showLiveEventsPreferencesToggle && rows.liveEvents,
    ),
    section('preferredLanguage', flags.showLanguageSelect && rows.language),
    section('unitOfMeasurement', features.showMeasurementUnitPreferences && rows.measurementUnit),
    section('preferenceSectionContent', flags.showHideSpoilers && rows.hideSpoilers),
    section('downloads', ...(downloadsEnabled.get() ? downloadRows : [])),
  ].filter(({ subsections }) => subsections.length > 0);
}

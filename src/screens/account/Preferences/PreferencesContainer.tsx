/*
 * Decides which preference sections the user gets and renders them in a scroll view. The realm's
 * settings become flags for `getPreferencesSections`, and `useEditablePreferences` supplies the
 * values and the update function that the sections share. While a language is being fetched, a
 * loader takes the place of the whole screen.
 */
import { useState } from 'react';
import { useRealm } from '@/components/contexts/RealmContext';
import { ScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Loader } from '@/components/ui/Loader';
import { startupConfig } from '@/config/device';
import { AvailabilityState } from '@/config/realm';
import type { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { ScreenComponentProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import { PreferenceScrollView } from '../rows';
import { PreferencesSection } from './PreferencesSection';
import { getPreferencesSections } from './sections';
import { buildStyles } from './styles';
import { useEditablePreferences } from './useEditablePreferences';

/** The user's preferences in titled sections. Every change is saved at once. */
export function PreferencesContainer({
  componentId,
}: ScreenComponentProps<typeof Screens.PREFERENCES>) {
  const { appSettings, languages, settings, theme } = useRealm();
  const isFetching = useAppSelector(state => state.services.language.isFetching);
  // Called once here and spread into each section, so that they work on one copy of the
  // preferences and their saves go through one queue.
  const preferences = useEditablePreferences();
  // The initializer runs on mount only, so the list of rows stays the same while the screen is
  // open.
  const [sections] = useState(() =>
    getPreferencesSections({
      showLanguageSelect: languages.length > 1,
      showHideSpoilers: settings.hideSpoilers === AvailabilityState.ENABLED,
      showPushNotification:
        appSettings[startupConfig.os].enablePushNotifications !== AvailabilityState.DISABLED,
    }),
  );

  // The return comes after the hooks, so the edited preferences survive while the loader is shown.
  if (isFetching) return <Loader style={buildStyles(theme).veil} />;
  return (
    <ScreenWrapper componentId={componentId} testID={TestIDs.PREFERENCE_SCREEN}>
      <PreferenceScrollView>
        {sections.map(item => (
          <PreferencesSection
            key={item.title}
            componentId={componentId}
            item={item}
            {...preferences}
          />
        ))}
      </PreferenceScrollView>
    </ScreenWrapper>
  );
}

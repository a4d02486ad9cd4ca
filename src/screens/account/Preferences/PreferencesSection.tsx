/*
 * Renders one titled group of preference rows and gives each row its value and its actions. A
 * switch or radio row can change its value in place through `onValueChange`, while a button row
 * opens another screen. The selection screen receives that same `onValueChange`, so both routes
 * end in `updatePreference`.
 */
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { VLKText } from '@/components/ui/VLKText';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { navigate } from '@/navigation';
import { getLabel } from '@/services/translations';
import { useAppSelector } from '@/store/hooks';
import { formatLanguageName, getLanguageName } from '../LanguagesPage';
import { PreferenceGroup, PreferenceItem } from '../rows';
import {
  type EditablePreferences,
  LANGUAGE_PREFERENCE,
  type Section,
  type Subsection,
} from './sections';
import { buildStyles } from './styles';

interface Props {
  componentId: string;
  item: Section;
  userPreferences: EditablePreferences;
  updatePreference: (change: EditablePreferences) => void;
}

export function PreferencesSection({
  componentId,
  item,
  userPreferences,
  updatePreference,
}: Props) {
  const { languages, theme } = useRealm();
  const styles = buildStyles(theme);
  const selectedLanguage = useAppSelector(state => state.services.language.setLanguage);

  const openLanguages = () =>
    navigate({
      componentId,
      screen: Screens.LANGUAGES_PAGE,
      title: getLabel('selectLanguage'),
      passProps: { availableLanguages: languages },
    });

  function getValueAndActions({ permissionKey, title, options, onPress }: Subsection) {
    // The language is not part of the editable preferences, so it is handled before the lookup
    // below. Its value comes from the store, and it gets no `onValueChange`.
    if (permissionKey === LANGUAGE_PREFERENCE) {
      const value = formatLanguageName(getLanguageName(selectedLanguage));
      return { value, onPress: openLanguages };
    }
    const stored = userPreferences[permissionKey];
    // Stays undefined for rows without options, and for a stored value that matches none of them.
    const selected = options?.find(({ id }) => id === stored);
    // The change holds just this one preference, so that saving it leaves the others alone.
    const onValueChange = (value: string | boolean) => updatePreference({ [permissionKey]: value });
    const openSelection = () =>
      navigate({
        componentId,
        screen: Screens.PREFERENCES_SELECTION,
        title: getLabel(title),
        passProps: { options, selectedOption: selected?.id, onSelect: onValueChange },
      });
    // A stored 'metric' is shown as 'Metric', while a switch has no options and keeps its stored
    // boolean. A row's own `onPress`, such as the one for push notifications, wins over the
    // selection screen.
    return { value: selected?.label ?? stored, onValueChange, onPress: onPress ?? openSelection };
  }

  // In the rows below, the computed props and the title come after `{...row}`, so they replace the
  // row's own `onPress` and its untranslated title key.
  return (
    <View>
      <VLKText
        role="heading"
        style={styles.title}
        testID={`${TestIDs.PREFERENCES_SECTION_TITLE}_${item.title.toUpperCase()}`}
      >
        {getLabel(item.title).toUpperCase()}
      </VLKText>
      <PreferenceGroup>
        {item.subsections.map((row, index) => (
          <PreferenceItem
            key={row.permissionKey}
            {...row}
            {...getValueAndActions(row)}
            title={getLabel(row.title)}
            index={index}
          />
        ))}
      </PreferenceGroup>
    </View>
  );
}

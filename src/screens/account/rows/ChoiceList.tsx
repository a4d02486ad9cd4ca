/*
 * Draws the options as one radio group whose choice belongs to the caller. `isSelected` is asked
 * for each option on every render and a press only reports the id, so the tick moves when the
 * caller renders again with a different answer. The selected row is disabled by default, which
 * keeps a repeated press from reporting the same choice twice.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import { PreferenceGroup, PreferenceScrollView } from './PreferenceGroupList';
import { buildStyles } from './styles';
import type { PreferenceOption } from './types';

interface Props {
  options: PreferenceOption[];
  isSelected: (id: string) => boolean;
  onPress: (id: string) => void;
  /**
   * Set this where pressing the current choice must have an effect too, such as confirming it.
   */
  canPressSelected?: boolean;
}

/** A page of options, with a tick on the selected one. */
export function ChoiceList({ options, isSelected, onPress, canPressSelected = false }: Props) {
  const { theme } = useRealm();
  const styles = buildStyles(theme);

  const renderOption = ({ id, label, description }: PreferenceOption, index: number) => {
    // Asked once per row, so that the tick, the checked state, the test id and the disabled state
    // cannot disagree.
    const selected = isSelected(id);
    return (
      <Fragment key={id}>
        {index > 0 && <View style={styles.separator} />}
        <Touchable
          onPress={() => onPress(id)}
          disabled={selected && !canPressSelected}
          accessibilityRole="radio"
          aria-checked={selected}
          style={styles.row}
          testID={TestIDs.PREFERENCES_SUBSCREEN_ITEM}
        >
          <View style={styles.choice}>
            <VLKText
              style={styles.title}
              testID={
                selected
                  ? TestIDs.SELECTED_OPTION
                  : `${TestIDs.PREFERENCES_SUBSCREEN_ITEM}_${index}`
              }
            >
              {label}
            </VLKText>
            {!!description && <VLKText style={styles.description}>{description}</VLKText>}
          </View>
          {selected && (
            <Icon icon="Tick" fill={theme.colors.primary} testID={TestIDs.SELECTED_ICON} />
          )}
        </Touchable>
      </Fragment>
    );
  };

  return (
    <PreferenceScrollView>
      <PreferenceGroup role="radiogroup">{options.map(renderOption)}</PreferenceGroup>
    </PreferenceScrollView>
  );
}

/*
 * Lays out the choices in a row and marks the one whose value equals `selectedId`.
 */
import { View } from 'react-native';
import type { FontProps } from '../text';
import { ButtonChoice, type Choice } from './ButtonChoice';
import { styles } from './styles';

interface Props extends FontProps {
  choices: readonly Choice[];
  onSelect: (value: string) => void;
  /** The value of the selected choice. */
  selectedId?: string;
}

/**
 * The font props are spread first, so the list's own props for each button would win over them.
 * Values double as keys and must not repeat.
 */
export const ButtonChoiceList = ({ choices, onSelect, selectedId, ...font }: Props) => (
  <View style={styles.list}>
    {choices.map(({ label, value }) => (
      <ButtonChoice
        key={value}
        {...font}
        label={label}
        value={value}
        isSelected={value === selectedId}
        onPress={onSelect}
      />
    ))}
  </View>
);

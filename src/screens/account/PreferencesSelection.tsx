/*
 * Shows the options of one preference and marks the chosen one. A press moves the mark locally and
 * hands the id to `onSelect`, which belongs to the screen that opened this one.
 */
import { useState } from 'react';
import { ScreenWrapper } from '@/components/shell/ScreenWrapper';
import type { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { ScreenComponentProps } from '@/navigation';
import { ChoiceList } from './rows';

/** A single-choice list for one preference. It stays open after a choice. */
export function PreferencesSelection({
  componentId,
  options = [],
  selectedOption,
  onSelect,
}: ScreenComponentProps<typeof Screens.PREFERENCES_SELECTION>) {
  // The prop only sets the initial mark; after that, `select` moves it.
  const [selectedId, setSelectedId] = useState(selectedOption);
  const select = (id: string) => {
    setSelectedId(id);
    onSelect(id);
  };
  return (
    <ScreenWrapper componentId={componentId} testID={TestIDs.PREFERENCES_SELECTION_SCREEN}>
      <ChoiceList options={options} isSelected={id => id === selectedId} onPress={select} />
    </ScreenWrapper>
  );
}

/*
 * Draws one row for each loaded option of a partition and passes taps to the parent, which owns
 * the selection. The partition, the user's own options and the loading state come from the store,
 * while the chosen values come in as a prop. A tap therefore changes nothing here until the parent
 * passes a new value. The footer below the rows shows loading and offers a retry, the one place
 * where this component itself asks for options.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { PartitionOption } from '@/api/partitions';
import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { Icons } from '@/components/ui/Icon';
import { ProgressiveImage } from '@/components/ui/Image';
import { NextPageFooter } from '@/components/ui/NextPageFooter';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PartitionsSelectors } from '@/store/partitions/selectors';
import { getActiveSession } from '@/store/session/slice';
import { buildStyles } from './styles';
import { fetchNextOptions } from './useOptionPaging';

const LOADER_HEIGHT = 80;

export interface PartitionOptionsProps {
  /** The partition's name. */
  name: string;
  /** The values of the chosen options. */
  value?: readonly string[];
  /** `isUserOption`: the user's account has the option. `isSelected` is the state before the tap. */
  onChange: (value: string, mappingKey: string, isUserOption: boolean, isSelected: boolean) => void;
}

/** Lists the options that the store holds for a partition. */
export const PartitionOptions = memo(function PartitionOptions({
  name,
  value = [],
  onChange,
}: PartitionOptionsProps) {
  const dispatch = useAppDispatch();
  const partition = useAppSelector(state => PartitionsSelectors.getPartition(state, name));
  // Lists of option values by mapping key; undefined without a user, which makes isUserOption
  // false for every row.
  const userOptions = useAppSelector(state => getActiveSession(state).user?.rpd);
  // These flags belong to the whole partitions state, so the loader also shows while another
  // partition's options are fetched.
  const isLoading = useAppSelector(
    ({ partitions }) => partitions.isFetching || partitions.isFetchingOptions,
  );
  const hasFailed = useAppSelector(({ partitions }) => Boolean(partitions.fetchingOptionsError));

  // Until the store has the partition there are no rows, but the footer is still drawn and can
  // show the first load.
  return (
    <View role="group" aria-label={partition?.displayName}>
      {partition?.options.items.map(option => {
        // With a maximum of 3 and three values chosen, the other rows are disabled while the
        // chosen ones can still be tapped off. A maximum of 1 disables nothing, so a tap on
        // another row reaches onChange, which can swap the choice.
        const { mappingKey, maxOptions } = partition;
        const isSelected = value.includes(option.value);
        const isUserOption = userOptions?.[mappingKey]?.includes(option.value) ?? false;
        return (
          <OptionRow
            key={option.value}
            option={option}
            isSelected={isSelected}
            isDisabled={!isSelected && maxOptions > 1 && value.length >= maxOptions}
            onPress={() => onChange(option.value, mappingKey, isUserOption, isSelected)}
          />
        );
      })}
      <NextPageFooter
        showsLoader={isLoading}
        loaderHeight={LOADER_HEIGHT}
        hasFailed={hasFailed && partition?.options.pagingResponse.moreDataAvailable}
        onRetry={() => partition && dispatch(fetchNextOptions(partition))}
      />
    </View>
  );
});

interface RowProps {
  option: PartitionOption;
  isSelected: boolean;
  isDisabled: boolean;
  onPress: () => void;
}

/**
 * Looks like a button but is announced as a checkbox with its state. Selected styles come after
 * the base ones in each array so that they win.
 */
function OptionRow({ option, isSelected, isDisabled, onPress }: RowProps) {
  const styles = buildStyles(useRealm().theme);
  const textAlign = useTextAlign('LEFT');
  return (
    <Touchable
      onPress={onPress}
      disabled={isDisabled}
      accessibilityRole="checkbox"
      accessibilityLabel={option.displayName}
      aria-checked={isSelected}
      style={[styles.row, isSelected && styles.selectedRow, isDisabled && styles.disabled]}
    >
      <ProgressiveImage
        source={{ uri: option.selectionLogoUri }}
        width={32}
        height={32}
        resizeMode="contain"
      />
      <VLKText style={[styles.name, isSelected && styles.selectedName, { textAlign }]}>
        {option.displayName}
      </VLKText>
      {isSelected && (
        <View style={styles.badge}>
          <Icons.Tick width={10} height={10} />
        </View>
      )}
    </Touchable>
  );
}

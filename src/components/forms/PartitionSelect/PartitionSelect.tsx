/*
 * Lets the user choose among a partition's options, which are read from the store and loaded page
 * by page. The parent holds the chosen values: a tap goes out through onChange and shows only when
 * value comes back changed. The scroll view and the list look up the same partition by name, the
 * first to attach the paging handlers and the second to draw rows and a footer with a retry. Only
 * the outermost picker records that the choice was offered; the bare list can be used without that
 * effect.
 */
import { memo, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Partition, PartitionOption } from '@/api/partitions';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { Icons } from '@/components/ui/Icon';
import { ProgressiveImage } from '@/components/ui/Image';
import { NextPageFooter } from '@/components/ui/NextPageFooter';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import type { RealmTheme } from '@/services/realm';
import { setSeenPartitionSelect } from '@/services/seenPartitionSelect';
import { getLabel } from '@/services/translations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PartitionsSelectors } from '@/store/partitions/selectors';
import { getActiveSession } from '@/store/session/slice';
import { fetchNextOptions, useOptionPaging } from './useOptionPaging';

/** The options of a partition. Mounting it records that the user has been offered the choice. */
export const PartitionSelect = memo(function PartitionSelect(props: PartitionOptionsProps) {
  // Runs once per mount and not when the props change.
  useOnMount(setSeenPartitionSelect);
  return <PartitionOptions {...props} />;
});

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
  // memo compares props by identity, so a parent that passes a new onChange or value array on each
  // render makes the list render again. Changes in the selected store state get through
  // regardless.
  const dispatch = useAppDispatch();
  const partition = useAppSelector(state => PartitionsSelectors.getPartition(state, name));
  // Optional access covers a session without a user, in which case no option counts as the user's
  // own.
  const userOptions = useAppSelector(state => getActiveSession(state).user?.rpd);
  const isLoading = useAppSelector(
    ({ partitions }) => partitions.isFetching || partitions.isFetchingOptions,
  );
  // Reduced to a boolean so that replacing one error by another does not cause a render. The
  // footer reports the failure only if more data is available, as there would be no next page to
  // retry otherwise.
  const hasFailed = useAppSelector(({ partitions }) => Boolean(partitions.fetchingOptionsError));

  return (
    <View role="group" aria-label={partition?.displayName}>
      {partition?.options.items.map(option => {
        // The limit applies only above 1: with a maximum of 2 and two values chosen, a third row
        // is disabled, whereas with a maximum of 1 every row stays active and the parent decides
        // what a second choice does.
        const { mappingKey, maxOptions } = partition;
        const isSelected = value.includes(option.value);
        // Says whether the account has the option, which can differ from isSelected while the user
        // is changing the choice. A missing mapping key gives false.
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
  /**
   * Never true together with isSelected, so a chosen option can always be tapped again.
   */
  isDisabled: boolean;
  onPress: () => void;
}

/**
 * Draws the tick and the highlight from its props alone. The label on the touchable gives screen
 * readers the option's name, and aria-checked its state.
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

const { GUTTER_SMALL, GUTTER_X_SMALL } = StyleMetrics;

/** Scrolls the options of a partition inside a form, so that the form's button stays in view. */
export function PartitionScrollView({ name, children }: { name: string; children: ReactNode }) {
  // A share of the window, so a height of 1000 caps the list at 450; nestedScrollEnabled lets it
  // scroll inside a scrolling form on Android.
  const maxHeight = 0.45 * useDimensions().height;
  // The partition may not be loaded yet, so the paging hook has to accept undefined.
  const partition = useAppSelector(state => PartitionsSelectors.getPartition(state, name));
  return (
    <ScrollView
      {...useOptionPaging(partition)}
      nestedScrollEnabled
      persistentScrollbar
      style={{ maxHeight, marginBottom: StyleMetrics.GUTTER_X_SMALL }}
    >
      {children}
    </ScrollView>
  );
}

/**
 * The translated label supplies the wording and takes the name through its partitionName
 * placeholder.
 */
export const getPartitionTitle = ({ displayName }: Partition) =>
  getLabel('selectYourPartitionTitle', { partitionName: displayName });

/**
 * The rows call this while rendering, after the module has loaded, so it may be declared below
 * them. Every row has a 1 wide border and selection changes only its colour, which keeps the row's
 * size the same.
 */
const buildStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    row: {
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      gap: GUTTER_SMALL,
      marginBottom: GUTTER_X_SMALL,
      paddingHorizontal: GUTTER_SMALL,
      borderWidth: 1,
      borderRadius: StyleMetrics.BORDER_RADIUS,
      borderColor: 'rgba(255, 255, 255, 0.15)',
      backgroundColor: 'rgba(24, 24, 24, 0.8)',
    },
    selectedRow: { borderColor: colors.primary },
    disabled: { opacity: 0.6 },
    name: {
      flex: 1,
      color: colors.secondary,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    selectedName: { fontFamily: fonts.secondaryBoldName },
    badge: {
      width: 18,
      height: 18,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 9,
      backgroundColor: colors.primary,
    },
  });

/*
 * Fetches the user's profile on mount and lists its details, followed by one button for each
 * partition if the feature is on. The profile and its loading and error states come from the
 * store, so the fetch returns nothing here and the selector brings the result. Pressing a
 * partition opens the partitions screen at that partition.
 */
import { useCallback, useLayoutEffect } from 'react';
import type { UserProfile } from '@/api/account';
import type { Partition } from '@/api/partitions';
import { getPartitionTitle } from '@/components/forms/PartitionSelect';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { ScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { navigate, type ScreenComponentProps } from '@/navigation';
import { SupportedFeatures } from '@/services/features';
import { getLabel } from '@/services/translations';
import { AccountActions } from '@/store/account/actions';
import { AccountSelectors } from '@/store/account/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PartitionsSelectors } from '@/store/partitions/selectors';
import { PreferenceGroupList, PreferenceItemType, type PreferenceRow } from './rows';

/** The user's read-only details, and a link to each of the realm's partitions. */
export function Profile({ componentId }: ScreenComponentProps<typeof Screens.PROFILE>) {
  const dispatch = useAppDispatch();
  const { data, isFetching, error } = useAppSelector(AccountSelectors.getUserProfileState);
  const partitions = useAppSelector(PartitionsSelectors.getPartitions);

  // `void` discards the result of the dispatch, because an effect may return only a cleanup
  // function or nothing. `useCallback` keeps the function stable, so the effect does not fetch
  // again on each render. The same function is the retry action when loading fails.
  const fetchData = useCallback(
    () => void dispatch(AccountActions.fetchUserProfileRequest()),
    [dispatch],
  );
  // A layout effect shows the loader before the stored profile is painted.
  useLayoutEffect(fetchData, [fetchData]);

  const navigateToPartitions = (partition: Partition) =>
    navigate({
      componentId,
      screen: Screens.PARTITIONS,
      title: getPartitionTitle(partition),
      passProps: { partitionMappingKey: partition.mappingKey },
    });

  // The prefix keeps a partition's key apart from the profile rows, whose keys are field names
  // such as 'email'.
  const getPartitionRow = (partition: Partition): PreferenceRow => ({
    key: `partition-${partition.mappingKey}`,
    type: PreferenceItemType.BUTTON,
    title: getPartitionTitle(partition),
    onPress: () => navigateToPartitions(partition),
    testID: `${TestIDs.NAVIGATE_TO_PARTITIONS}-${partition.mappingKey}`,
  });

  // `getProfileRows` accepts a partial profile, so the rows can be built before the fetch has
  // finished.
  const rows = [
    ...getProfileRows(data),
    ...(SupportedFeatures.config.enablePartitions ? partitions.map(getPartitionRow) : []),
  ];
  // `data` is just a flag that no error occurred. A profile with few details therefore still
  // counts as loaded, and the failure view with its retry depends on the error alone.
  return (
    <ScreenWrapper componentId={componentId}>
      <ContentLoader
        data={!error}
        isLoading={isFetching}
        noResults={{ hasFailed: true, action: fetchData, showDownloads: false }}
      >
        <PreferenceGroupList optionGroups={[rows]} />
      </ContentLoader>
    </ScreenWrapper>
  );
}

/**
 * The order here is the order on screen. A name is looked up on the profile itself and then in its
 * `name` object, and its row is left out if both are empty. The e-mail row falls back from
 * `contactEmail` to `id` to '-', so it is never left out. A profile with just `name.firstName` and
 * an `id` gives two rows: the first name, and the id under the e-mail title.
 */
const FIELDS = [
  ['firstName', TestIDs.FIRST_NAME_READ_ONLY_FIELD],
  ['lastName', TestIDs.LAST_NAME_READ_ONLY_FIELD],
  ['fullName', TestIDs.FULL_NAME_READ_ONLY_FIELD],
  ['email', TestIDs.EMAIL_READ_ONLY_FIELD],
] as const;

/** The names that the profile has, and the e-mail address. */
export const getProfileRows = (profile: Partial<UserProfile>): PreferenceRow[] =>
  FIELDS.map(([key, testID]) => ({
    key,
    type: PreferenceItemType.TEXT,
    title: getLabel(key),
    value:
      key === 'email'
        ? profile.contactEmail || profile.id || '-'
        : profile[key] || profile.name?.[key],
    testID,
  })).filter(({ value }) => value);

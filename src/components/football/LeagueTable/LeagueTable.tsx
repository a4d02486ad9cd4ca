/*
 * Shows one table of several, with a header to page between them, either as a scrolling list of
 * its own or as plain rows inside a parent's scroll view. The selected index is the component's
 * own state; the table, its rows and the header are derived from it on each render. Both layouts
 * share `header`, `renderRow` and `Separator`, so a change to these reaches both.
 */
import { Fragment, memo, type Ref, useState } from 'react';
import { View } from 'react-native';
import { FootballStandingEntryHighlight } from '@/api/football';
import { useRealm } from '@/components/contexts/RealmContext';
import { EnhancedFlatList, type ListHandle } from '@/components/shell/EnhancedFlatList';
import { NoResults } from '@/components/shell/NoResults';
import { VLKText } from '@/components/ui/VLKText';
import type { FootballStandingEntry, PopulatedStanding } from '@/store/footballStanding/types';
import { LeagueHeader } from '../LeagueHeader';
import { columns } from './columns';
import { LeagueTableRow } from './LeagueTableRow';
import { buildStyles, layout } from './styles';

interface Props {
  standings: PopulatedStanding[];
  isFetching?: boolean;
  hasFailed?: boolean;
  showRoundLabel?: boolean;
  /** The table scrolls by itself. Otherwise it is part of its host's scroll view. */
  isScreen?: boolean;
  /**
   * Takes effect only with `isScreen`, like `isFetching`, `hasFailed` and `listRef`; the embedded
   * table ignores them.
   */
  onRefresh?: () => void;
  listRef?: Ref<ListHandle>;
}

export const NO_TABLE = {
  title: 'noResultsTitleLeagueTable',
  description: 'noResultsDescriptionLeagueTable',
  icon: 'NoTables',
} as const;

const Separator = () => <View style={layout.separator} />;

/** One table at a time, with a pager to the others. */
export const LeagueTable = memo(function LeagueTable({
  standings,
  isFetching,
  hasFailed,
  showRoundLabel,
  isScreen,
  onRefresh,
  listRef,
}: Props) {
  const styles = buildStyles(useRealm().theme);
  const [selectedIndex, select] = useState(0);
  // Setting state during render makes React start this component again at once. The `> 0` test
  // ends that after one pass, and the next standings to arrive open on their first table.
  if (standings.length === 0 && selectedIndex > 0) select(0);
  const lastIndex = standings.length - 1;
  // Clamps without changing the state: with 3 selected and two tables left, `index` is 1, and the
  // pager moves on from there. No tables gives -1, so `table` is undefined and `rows` is empty.
  const index = Math.min(selectedIndex, lastIndex);
  const table = standings[index];
  const rows = table?.teamStandings ?? [];

  // Undefined without a table. A lone table gets the pager just for its logo, with both arrows
  // disabled; the round label needs at least two tables.
  const header = table && (
    <>
      {(lastIndex > 0 || !!table.competitionLogo) && (
        <LeagueHeader
          competitionLogo={table.competitionLogo}
          competitionName={table.competitionName}
          disableLeftButton={index === 0}
          disableRightButton={index === lastIndex}
          onLeftPress={() => select(index - 1)}
          onRightPress={() => select(index + 1)}
        />
      )}
      {showRoundLabel && lastIndex > 0 && !!table.roundId && (
        <VLKText style={styles.round}>{table.roundId}</VLKText>
      )}
      <LeagueTableRow position="Pos." team="" {...columns} isHeader />
    </>
  );

  const renderRow = (row: FootballStandingEntry, rowIndex: number) => (
    <LeagueTableRow
      {...row}
      isActive={row.entryHighlight === FootballStandingEntryHighlight.PARTITION_ENTRY}
      isFirst={rowIndex === 0}
      isLast={rowIndex === rows.length - 1}
    />
  );

  // Rows are keyed by id: while two clubs swap places, one name is in the table twice.
  if (isScreen) {
    return (
      <EnhancedFlatList
        ref={listRef}
        data={rows}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index: rowIndex }) => renderRow(item, rowIndex)}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={header}
        isFetching={isFetching}
        onRefresh={onRefresh}
        noResults={{ ...NO_TABLE, hasFailed }}
        contentContainerStyle={layout.screen}
      />
    );
  }

  if (rows.length === 0) return <NoResults {...NO_TABLE} style={layout.empty} />;
  return (
    <>
      {header}
      {rows.map((row, rowIndex) => (
        <Fragment key={row.id}>
          {rowIndex > 0 && <Separator />}
          {renderRow(row, rowIndex)}
        </Fragment>
      ))}
    </>
  );
});

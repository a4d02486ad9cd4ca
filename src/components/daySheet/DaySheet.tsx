/*
 * Parses an event's schedule and shows it as a row of round tabs, a row of section tabs and a
 * table. The selected pair of indices decides which sections and rows are passed down, and a press
 * on a tab updates that pair.
 */
import { type ComponentProps, memo, useMemo, useState } from 'react';
import { View } from 'react-native';
import type { ContentItem } from '@/api/contentModel';
import { eventScheduleSchema } from '@/api/daySheet';
import { buildConfig } from '@/config/build';
import * as s from '@/utils/schema';
import { getHeadings } from './columns';
import { EventDataTable } from './EventDataTable';
import { layout } from './styles';
import { TabRow } from './TabRow';

type Props = Pick<ContentItem, 'eventSchedule' | 'initialRoundAndSection'>;
type Level = 'round' | 'section';

/** The day's schedule and results that an event's video carries, by round and section. */
export const DaySheet = memo(function DaySheet({ eventSchedule, initialRoundAndSection }: Props) {
  // A schedule that cannot be parsed becomes an empty object, which leaves no tabs and an empty
  // table.
  const schedule = useMemo(
    () => s.tryParse(eventScheduleSchema, eventSchedule) ?? {},
    [eventSchedule],
  );
  const [columnHeadings] = useState(() => getHeadings(schedule, buildConfig.VELK_REALM));
  // The props only set the starting point; a missing index counts as 0.
  const [selected, setSelected] = useState({
    round: initialRoundAndSection?.round ?? 0,
    section: initialRoundAndSection?.section ?? 0,
  });
  const { round, section } = selected;
  const rounds = schedule.sections ?? [];
  // A round index out of range, such as 9 of 3, gives no sections instead of an error.
  const sections = rounds[round]?.tabs ?? [];

  // Section indices belong to one round, so a new round starts at 0: from round 2, section 1,
  // pressing round 0 selects 0 and 0.
  const switchTab = (level: Level, index: number) =>
    setSelected(level === 'round' ? { round: index, section: 0 } : { round, section: index });

  const getTabs = (level: Level, items: ComponentProps<typeof TabRow>['items']) => (
    <TabRow
      items={items}
      selectedIndex={selected[level]}
      onSelect={index => switchTab(level, index)}
    />
  );

  // The key makes each table start at its top.
  const getEventDataTable = () => (
    <EventDataTable
      key={`${round}.${section}`}
      headings={columnHeadings}
      rows={sections[section]?.rows ?? []}
    />
  );

  return (
    <View style={layout.sheet}>
      {getTabs('round', rounds)}
      {getTabs('section', sections)}
      {getEventDataTable()}
    </View>
  );
});

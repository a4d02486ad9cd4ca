import { memo, useMemo, useState } from 'react';
import { View } from 'react-native';
import type { ContentItem } from '@/api/contentModel';
import { eventScheduleSchema } from '@/api/eventSchedule';
import { buildConfig } from '@/config/build';
import * as s from '@/utils/schema';
import { getHeadings } from './columns';
import { EventDataTable } from './EventDataTable';
import { layout } from './styles';
import { TabRow } from './TabRow';

type Props = Pick<ContentItem, 'eventSchedule' | 'initialRoundAndSection'>;

/** The day's schedule and results that an event's video carries, by round and section. */
export const DaySheet = memo(function DaySheet({ eventSchedule, initialRoundAndSection }: Props) {
  const schedule = useMemo(
    () => s.tryParse(eventScheduleSchema, eventSchedule) ?? {},
    [eventSchedule],
  );
  const [headings] = useState(() => getHeadings(schedule, buildConfig.VELK_REALM));
  const [{ round = 0, section = 0 }, select] = useState(initialRoundAndSection ?? {});
  const rounds = schedule.sections ?? [];
  const sections = rounds[round]?.tabs ?? [];

  return (
    <View style={layout.sheet}>
      <TabRow
        items={rounds}
        selectedIndex={round}
        onSelect={index => select({ round: index, section: 0 })}
      />
      <TabRow
        items={sections}
        selectedIndex={section}
        onSelect={index => select({ round, section: index })}
      />
      {/* The key makes each table start at its top. */}
      <EventDataTable
        key={`${round}.${section}`}
        headings={headings}
        rows={sections[section]?.rows ?? []}
      />
    </View>
  );
});

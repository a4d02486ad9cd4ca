/*
 * Draws one line of a league table, used for both the headings and the teams so that their columns
 * line up. The cells after the team's name come from the keys of `columns`, each of which is also
 * a prop of the row. Flags from the parent then pick the style overrides for the header, the
 * highlighted club and the rounded ends.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { FootballStandingChanges } from '@/api/football';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { VLKText } from '@/components/ui/VLKText';
import { FootballLiveStatColors } from '../EventMarks';
import { columns } from './columns';
import { buildStyles, layout } from './styles';

type Column = keyof typeof columns;
const COLUMNS = Object.keys(columns) as Column[];

/**
 * `number | string` lets the header pass its headings through the same props as a team's numbers.
 * A new key in `columns` becomes a required prop here, and with it a heading and a cell.
 */
interface Props extends Record<'position' | 'team' | Column, number | string> {
  change?: FootballStandingChanges;
  /** The row of the user's club. */
  isActive?: boolean;
  isFirst?: boolean;
  isLast?: boolean;
  isHeader?: boolean;
}

const ARROWS = {
  ASCEND: { icon: 'TriangleUp', fill: FootballLiveStatColors.arrowUp },
  DESCEND: { icon: 'TriangleDown', fill: FootballLiveStatColors.arrowDown },
  NO_CHANGE: undefined,
};

export const LeagueTableRow = memo(function LeagueTableRow(props: Props) {
  const { position, team, change, isActive, isFirst, isLast, isHeader } = props;
  const styles = buildStyles(useRealm().theme);
  const text = [styles.text, (isActive || isHeader) && styles.bright, isHeader && styles.heading];
  // Both a missing `change` and `NO_CHANGE` give no icon; the slot 12 wide stays, so team names
  // don't shift.
  const arrow = change && ARROWS[change];

  return (
    <View
      accessible
      style={[
        layout.row,
        isHeader && layout.header,
        isActive && styles.active,
        isFirst && layout.first,
        isLast && layout.last,
      ]}
    >
      <View style={layout.position}>
        <Text style={[text, styles.bright]}>{position}</Text>
      </View>
      <View style={layout.change}>{arrow && <Icon {...arrow} width={12} height={12} />}</View>
      <View style={layout.team}>
        <VLKText style={text} numberOfLines={1}>
          {team}
        </VLKText>
      </View>
      {COLUMNS.map(key => (
        <View key={key} style={layout.cell}>
          <View style={!isHeader && layout.value}>
            <Text style={text}>{props[key]}</Text>
          </View>
        </View>
      ))}
    </View>
  );
});

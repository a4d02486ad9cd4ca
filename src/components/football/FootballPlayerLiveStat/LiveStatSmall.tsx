/*
 * Draws a two-sided comparison of a match: the crests on top, then lines with the home value, the
 * label and the away value. `StatGroups` takes the match and hands stats to `renderStat`, which
 * turns both values into text before they reach `StatRow`. The crest row and the stat lines share
 * the same side and middle styles, so the crests stand above their columns.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { formatStatValue } from '@/components/stats/LiveStatRow';
import { AnimatedText } from '@/components/ui/AnimatedText';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel, type LabelKey } from '@/services/translations';
import type { PopulatedMatch } from '@/store/footballLiveStat/types';
import { LogoImage } from '../LogoImage';
import { StatGroups } from '../StatGroups';
import { buildStyles } from './styles';

interface Props {
  data: PopulatedMatch;
  hideSpoilers?: boolean;
}

export function LiveStatSmall({ data, hideSpoilers }: Props) {
  const styles = buildStyles(useRealm().theme);

  // The empty middle view holds the label column open between the crests; without it the two sides
  // would each take half the row.
  return (
    <View style={styles.stats}>
      <View style={styles.row}>
        <View style={styles.side} accessible role="img" aria-label={data.homeTeam.name}>
          <LogoImage logoUrl={data.homeTeam.logoImage} size={32} />
        </View>
        <View style={styles.middle} />
        <View style={styles.side} accessible role="img" aria-label={data.awayTeam.name}>
          <LogoImage logoUrl={data.awayTeam.logoImage} size={32} />
        </View>
      </View>
      <StatGroups
        match={data}
        headingStyle={styles.heading}
        renderStat={({ label, home, away, isPercentage }) => (
          <StatRow
            label={label}
            home={formatStatValue(home, { hideSpoilers, isPercentage })}
            away={formatStatValue(away, { hideSpoilers, isPercentage })}
          />
        )}
      />
    </View>
  );
}

/**
 * Receives finished strings, so memo can skip a line whose texts are unchanged when new match data
 * arrives. `accessible` makes the line one stop for a screen reader.
 */
const StatRow = memo(function StatRow(props: { label: LabelKey; home: string; away: string }) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={styles.row} accessible>
      <View style={styles.side}>
        <AnimatedText style={styles.value}>{props.home}</AnimatedText>
      </View>
      <VLKText style={[styles.middle, styles.label]}>{getLabel(props.label)}</VLKText>
      <View style={styles.side}>
        <AnimatedText style={styles.value}>{props.away}</AnimatedText>
      </View>
    </View>
  );
});

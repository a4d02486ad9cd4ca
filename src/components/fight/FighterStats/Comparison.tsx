/*
 * Puts the figures of two fighters in a column of text over their photos. Index 0 of the list is
 * the red corner and the first text of each row; index 1 is the blue corner and the second. The
 * two lookup functions at the end turn missing data into null or a dash, so the rows can be drawn
 * even if a fighter's record is incomplete. The measured width sets both the top margin of the
 * text and the dimming of the photos.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { FighterStatKey } from '@/api/fight/enumerations';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';
import type { FighterStatsRecord } from '@/store/fighterProfile/selectors';
import { useIsImperial } from '../useIsImperial';
import { FighterImageProfile } from './FighterImageProfile';
import { RowText, SectionHeader, SectionLastFight } from './rows';
import { buildStyles } from './styles';

/** The imperial key is also the label of a row. */
const DATA_ROWS = [
  { imperial: FighterStatKey.AGE, metric: FighterStatKey.AGE },
  { imperial: FighterStatKey.WEIGHT, metric: FighterStatKey.WEIGHT_METRIC },
  { imperial: FighterStatKey.HEIGHT, metric: FighterStatKey.HEIGHT_METRIC },
  { imperial: FighterStatKey.REACH, metric: FighterStatKey.REACH_METRIC },
];
/**
 * These keys do not depend on the unit system, so each serves as both lookup key and row label.
 */
const STAT_ROWS = [
  FighterStatKey.WINS_BY_KO,
  FighterStatKey.SIG_STRIKES,
  FighterStatKey.WINS_BY_SUB,
  FighterStatKey.TAKEDOWNS,
];

/** Below this width, the text of the tablet layout lies over the photos. */
const MIN_WIDTH_BESIDE_PHOTOS = 1000;

export function Comparison({ fighters }: { fighters: FighterStatsRecord[] }) {
  const styles = buildStyles(useRealm().theme);
  // Selects the key in each data row; the label stays the same in both systems.
  const unit = useIsImperial() ? 'imperial' : 'metric';
  // The device width stands in until the first layout event. On a phone, a width of 400 puts the
  // text 200 down; on a tablet, 1200 gives 60 and leaves the photos undimmed, as 1200 is not below
  // 1000.
  const [width, setWidth] = useState(StyleMetrics.DEVICE_WIDTH);
  const header1 = getFighterSection(fighters, 0, 'headerData');
  const header2 = getFighterSection(fighters, 1, 'headerData');

  return (
    <View style={styles.comparison} onLayout={event => setWidth(event.nativeEvent.layout.width)}>
      <FighterImageProfile
        image1={header1?.redCornerPhoto}
        image2={header2?.blueCornerPhoto}
        showGradient={!isTablet}
        isDimmed={isTablet && width < MIN_WIDTH_BESIDE_PHOTOS}
      />
      <View style={[styles.textColumn, { marginTop: width * (isTablet ? 0.05 : 0.5) }]}>
        <SectionHeader header1={header1} header2={header2} />
        <SectionLastFight
          lastFight1={getFighterSection(fighters, 0, 'lastFight')}
          lastFight2={getFighterSection(fighters, 1, 'lastFight')}
        />
        <View style={styles.section}>
          {DATA_ROWS.map(keys => (
            <RowText
              key={keys.imperial}
              categoryLabel={keys.imperial}
              text1={getFighterStat(fighters, 0, 'data', keys[unit])}
              text2={getFighterStat(fighters, 1, 'data', keys[unit])}
            />
          ))}
        </View>
        <View style={styles.section}>
          {STAT_ROWS.map(key => (
            <RowText
              key={key}
              categoryLabel={key}
              text1={getFighterStat(fighters, 0, 'stats', key)}
              text2={getFighterStat(fighters, 1, 'stats', key)}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

type Fighters = FighterStatsRecord[] | null;

/**
 * A null list, a missing fighter and a missing section all end as null, so callers have one case
 * to handle.
 */
const getFighterSection = <Section extends keyof FighterStatsRecord>(
  fighters: Fighters,
  index: number,
  section: Section,
) => fighters?.[index]?.[section] ?? null;

/**
 * The section type limits the keys, so a key from another section does not compile.
 */
function getFighterStat<Section extends keyof FighterStatsRecord>(
  fighters: Fighters,
  index: number,
  section: Section,
  key: keyof FighterStatsRecord[Section],
) {
  // The conversion to a string comes before the emptiness test, so a count of 0 is shown as `0`
  // and not as a dash.
  const value = String(getFighterSection(fighters, index, section)?.[key] ?? '');
  return value || (key === FighterStatKey.STREAK ? '' : '-');
}

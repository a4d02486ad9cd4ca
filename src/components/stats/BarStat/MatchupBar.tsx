import { View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { BarStat, type BarStatData } from './BarStat';
import { styles } from './styles';

interface Props {
  stat1: BarStatData;
  stat2: BarStatData;
  label: string;
  primaryFont?: string;
  /** The fill of `stat1`. */
  primaryFill?: string;
  /** The fill of `stat2`. */
  secondaryFill?: string;
}

/** One statistic of two sides, whose bars grow outward from its name. */
export const MatchupBar = ({
  stat1,
  stat2,
  label,
  primaryFont,
  primaryFill,
  secondaryFill,
}: Props) => (
  <View style={styles.matchup} accessible>
    <View style={styles.side}>
      <BarStat {...stat1} fillColor={primaryFill} primaryFont={primaryFont} />
    </View>
    <Text numberOfLines={1} style={[styles.label, { fontFamily: primaryFont }]}>
      {label}
    </Text>
    <View style={styles.side}>
      <BarStat {...stat2} fillColor={secondaryFill} primaryFont={primaryFont} inverted />
    </View>
  </View>
);

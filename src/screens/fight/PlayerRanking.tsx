import { StyleSheet, View } from 'react-native';
import type { Fighter } from '@/api/athlete';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { getWeightLabel } from './weightClasses';

const CHAMPION_RANK = 'C';
const CHAMPION_COLOR = '#A0A0A0';

export function PlayerRanking({ rank, category }: Pick<Fighter, 'rank' | 'category'>) {
  const styles = buildStyles(useRealm().theme);
  if (rank === undefined || rank === '') return null;
  const weightLabel = getWeightLabel(category);
  return (
    <View style={styles.row}>
      {rank === CHAMPION_RANK ? (
        <>
          <Icon
            icon="FistFilled"
            fill={CHAMPION_COLOR}
            width={12}
            height={12}
            style={styles.icon}
          />
          <VLKText style={styles.champion}>{getLabel('champion').toUpperCase()}</VLKText>
        </>
      ) : (
        <VLKText style={styles.rank}>{`#${rank}`}</VLKText>
      )}
      {!!weightLabel && (
        <VLKText style={styles.category} numberOfLines={1}>
          {weightLabel}
        </VLKText>
      )}
    </View>
  );
}

const buildStyles = perTheme(({ colors, fonts }) => {
  const text = { fontFamily: fonts.secondaryBoldName, fontSize: 11, lineHeight: 16 };
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: StyleMetrics.GUTTER_X_SMALL },
    icon: { padding: 0 },
    champion: { ...text, color: CHAMPION_COLOR },
    rank: {
      ...text,
      paddingHorizontal: StyleMetrics.GUTTER_XX_SMALL,
      backgroundColor: StyleMetrics.WHITE_COLOR,
      color: StyleMetrics.BLACK_COLOR,
    },
    category: { ...text, flexShrink: 1, color: colors.primary },
  });
});

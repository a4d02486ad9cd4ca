/*
 * Heads the play list with the live score and the buttons that filter by period. It holds no
 * state: the parent passes the selected value and learns of a new one through onSelect.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { ButtonChoiceList } from '@/components/stats';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { getLabel } from '@/services/translations';
import { LiveScoreBanner } from '../BasketballScoreBanner';
import { QUARTERS } from '../formats';

/**
 * Shared with the parent, which starts with this value selected.
 */
export const ALL_PERIODS = '';

interface Props {
  period: string;
  onSelect: (period: string) => void;
}

/**
 * With memo, an unchanged period and a stable onSelect, such as a state setter, spare the header
 * when the plays change.
 */
export const PeriodHeader = memo(function PeriodHeader({ period, onSelect }: Props) {
  const { fonts } = useRealm().theme;
  // The values are the quarter strings themselves, which the parent later converts to numbers.
  const choices = [
    { label: getLabel('all').toUpperCase(), value: ALL_PERIODS },
    ...QUARTERS.map(value => ({
      label: getLabel('basketballPeriod', { periodNumber: value }),
      value,
    })),
  ];
  return (
    <View style={styles.header}>
      <LiveScoreBanner />
      <ButtonChoiceList
        choices={choices}
        selectedId={period}
        onSelect={onSelect}
        font={fonts.primaryName}
        fontSizeMultiplier={1.3}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    gap: 6,
    paddingHorizontal: StyleMetrics.GUTTER,
    paddingTop: StyleMetrics.GUTTER_SMALL,
    paddingBottom: StyleMetrics.GUTTER_X_SMALL,
  },
});

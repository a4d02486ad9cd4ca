/*
 * Draws an athlete's past fights as cards, with the athlete in the first corner, the opponent in
 * the second and the date, round and method below. The same athlete is repeated on each card,
 * while the rest comes from the fight. Missing values turn into dashes or empty names, so an
 * incomplete record still renders.
 */
import { View } from 'react-native';
import type { PastFight } from '@/api/athlete';
import { FightOutcome } from '@/api/fight/enumerations';
import { useRealm } from '@/components/contexts/RealmContext';
import { formatFightDate } from '@/components/fight/fightDates';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel, type LabelKey } from '@/services/translations';
import { isTablet } from '@/services/utilities';
import { getOwn } from '@/utils/merge';
import { Headshot } from '../Headshot';
import { buildStyles } from './styles';

/**
 * Describes either side of a fight; the fields are optional because the opponent may be incomplete
 * or absent.
 */
interface Person {
  firstName?: string;
  lastName?: string;
  image?: string;
}

const PORTRAIT_SIZE = isTablet ? { width: 220, height: 125 } : { width: 110, height: 70 };

/**
 * Whatever is passed besides fights describes the athlete and goes unchanged into the first
 * corner.
 */
export function Fights({ fights, ...athlete }: Person & { fights: PastFight[] }) {
  const styles = buildStyles(useRealm().theme);
  // The outcome is the athlete's: WIN puts the badge on the first corner, LOSS on the second, and
  // any other value on neither. The key joins date, opponent and round, since no single one of
  // them needs to be unique. Spreading an undefined opponent adds no props, so the corner falls
  // back to its defaults.
  return fights.map(({ date, opponent, endRound, outcome, winMethod }) => (
    <View key={[date, opponent?.fighterID, endRound].join('.')} accessible style={styles.fight}>
      <View style={styles.corners}>
        <Corner {...athlete} isFirst hasWon={outcome === FightOutcome.WIN} />
        <Corner {...opponent} hasWon={outcome === FightOutcome.LOSS} />
      </View>
      <View style={styles.result}>
        <ResultItem text={formatFightDate(date, 'Do MMM, YYYY') ?? '-'} />
        <ResultItem label="round" text={String(endRound ?? '-')} />
        <ResultItem label="method" text={getMethodText(winMethod)} />
      </View>
    </View>
  ));
}

/**
 * The empty default names keep toUpperCase from failing when a name is undefined.
 */
function Corner({
  firstName = '',
  lastName = '',
  image,
  isFirst = false,
  hasWon,
}: Person & { isFirst?: boolean; hasWon: boolean }) {
  const styles = buildStyles(useRealm().theme);
  // The hook is called on each render and just its argument depends on isFirst, which keeps the
  // order of hooks fixed.
  const nameStyle = [styles.cornerName, { textAlign: useTextAlign(isFirst ? 'RIGHT' : 'LEFT') }];
  return (
    <View style={[styles.corner, !isFirst && styles.secondCorner]}>
      <View style={styles.cornerNames}>
        <VLKText style={nameStyle} numberOfLines={1}>
          {firstName.toUpperCase()}
        </VLKText>
        <VLKText style={nameStyle} numberOfLines={1}>
          {lastName.toUpperCase()}
        </VLKText>
      </View>
      <View style={styles.portrait}>
        <Headshot uri={image} {...PORTRAIT_SIZE} />
        {hasWon && <VLKText style={styles.winBadge}>{getLabel('win').toUpperCase()}</VLKText>}
      </View>
    </View>
  );
}

/**
 * The date has no label, as it explains itself. The text must be a string because it is put in
 * capitals, hence the conversion of the round by the caller.
 */
function ResultItem({ label, text }: { label?: LabelKey; text: string }) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={styles.resultItem}>
      {label && <VLKText style={styles.resultLabel}>{getLabel(label).toUpperCase()}</VLKText>}
      <VLKText style={styles.resultText}>{text.toUpperCase()}</VLKText>
    </View>
  );
}

/** The fight history uses other codes than the live statistics do. */
const WinMethodLabel = {
  COULD_NOT_CONTINUE: 'couldNotContinue',
  DECISION_MAJORITY: 'decisionMajority',
  DECISION_SPLIT: 'decisionSplit',
  DECISION_UNANIMOUS: 'decisionUnanimous',
  KO: 'ko',
  KO_TKO: 'koTko',
  OVERTURNED: 'overturned',
  SUBMISSION: 'submission',
  TKO_DOCTOR_STOPPAGE: 'tkoDoctorStoppage',
  TKO_STOPPAGE: 'tkoStoppage',
} as const satisfies Record<string, LabelKey>;

/** Falls back to the code itself. */
function getMethodText(winMethod = '-') {
  // KO_TKO gives the label koTko; a code that is not in the table, or whose label is empty, is
  // shown as it is. An undefined method has become a dash by now and takes that same path.
  const key = getOwn(WinMethodLabel, winMethod);
  return (key && getLabel(key)) || winMethod;
}

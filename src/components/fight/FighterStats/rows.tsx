/*
 * Builds the text rows of the comparison, each with the first fighter on one side, a label in the
 * middle and the second fighter on the other side. The exported components only turn their data
 * into lists of styled lines; `Columns` places the two lists around the label, and `Side` draws
 * one of them. A dash marks a missing value, while a line with empty text disappears.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel, type LabelKey } from '@/services/translations';
import type { FighterStatsRecord } from '@/store/fighterProfile/selectors';
import { formatFightDate } from '../fightDates';
import { useLeftToRightText } from '../useLeftToRightText';
import { buildStyles, type Styles } from './styles';

type Header = FighterStatsRecord['headerData'] | null;
type LastFight = FighterStatsRecord['lastFight'] | null;
/** A line without text is left out. */
type Line = [text: string | null | undefined, style: StyleProp<TextStyle>];

export function SectionHeader({ header1, header2 }: { header1: Header; header2: Header }) {
  const styles = buildStyles(useRealm().theme);
  // The fallbacks differ on purpose of display: an empty name becomes a dash, but an empty record
  // or streak leaves its line out. The streak gets a dash only when the whole header is missing.
  const getLines = (header: Header): Line[] => [
    [header?.firstName || '-', styles.name],
    [header?.lastName || '-', styles.name],
    [header?.record ?? '-', styles.detail],
    [header ? header.streak : '-', styles.streak],
  ];
  return <Columns first={getLines(header1)} second={getLines(header2)} style={styles.header} />;
}

export function SectionLastFight(props: { lastFight1: LastFight; lastFight2: LastFight }) {
  const styles = buildStyles(useRealm().theme);
  return (
    <Columns
      label="lastFight"
      first={getLastFightLines(props.lastFight1, styles)}
      second={getLastFightLines(props.lastFight2, styles)}
      style={[styles.section, styles.row]}
    />
  );
}

/**
 * Receives the styles as an argument because it is a plain function and may not call hooks.
 */
function getLastFightLines(fight: LastFight, styles: Styles): Line[] {
  // Without an opponent there is no fight to describe, so one dash replaces all three lines.
  if (!fight?.opponent) return [['-', styles.value]];
  const { date, outcome, method, opponent } = fight;
  // The method is shown only after an outcome: both give `outcome - method`, an outcome alone
  // stands by itself, and a method alone gives a dash.
  const result = outcome ? getLabel(outcome) + (method ? ` - ${getLabel(method)}` : '') : '-';
  return [
    [formatFightDate(date), styles.detail],
    [result, styles.result],
    [opponent, styles.detail],
  ];
}

export function RowText(props: { categoryLabel: LabelKey; text1: string; text2: string }) {
  const styles = buildStyles(useRealm().theme);
  const leftToRight = useLeftToRightText();
  return (
    <Columns
      label={props.categoryLabel}
      first={[[leftToRight(props.text1), styles.value]]}
      second={[[leftToRight(props.text2), styles.value]]}
      style={styles.row}
    />
  );
}

interface ColumnsProps {
  label?: LabelKey;
  first: Line[];
  second: Line[];
  style: StyleProp<ViewStyle>;
}

/**
 * The row is one accessibility element, so a screen reader takes the label and both values
 * together. The middle text is rendered even without a label, because it holds the space that
 * keeps the header in line with the rows below.
 */
function Columns({ label, first, second, style }: ColumnsProps) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View accessible style={style}>
      <Side lines={first} alignment="RIGHT" />
      <VLKText style={styles.label}>{label && getLabel(label).toUpperCase()}</VLKText>
      <Side lines={second} alignment="LEFT" />
    </View>
  );
}

function Side({ lines, alignment }: { lines: Line[]; alignment: 'LEFT' | 'RIGHT' }) {
  const styles = buildStyles(useRealm().theme);
  const textAlign = useTextAlign(alignment);
  // `!!` turns an empty string into false, since React Native does not accept a bare string inside
  // a `View`. The index is a stable key because a line left out still keeps its place in the list.
  const renderLine = ([text, style]: Line, index: number): ReactNode =>
    !!text && (
      <VLKText key={index} style={[style, { textAlign }]}>
        {text}
      </VLKText>
    );
  return <View style={styles.side}>{lines.map(renderLine)}</View>;
}

/*
 * Shows the numeric parts of a profile: striking and grappling as labelled lists, records as large
 * figures. These components expect their data to exist, so the profile screen checks for it before
 * rendering them. Single numbers may still be missing and then show as a dash.
 */
import { View } from 'react-native';
import type { FighterProfile } from '@/api/athlete';
import { useRealm } from '@/components/contexts/RealmContext';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel, type LabelKey } from '@/services/translations';
import { Section, SectionMeta } from './Section';
import { buildStyles } from './styles';

/**
 * Accuracy is a percentage and gets a suffix, while the attempted count and the per-minute rates
 * are plain numbers.
 */
export function Striking(strikes: NonNullable<FighterProfile['significantStrikes']>) {
  const styles = buildStyles(useRealm().theme);
  return (
    <Section title="striking" style={styles.pairedSection}>
      <SectionMeta label="accuracy" value={strikes.accuracy} suffix="%" />
      <SectionMeta label="significantStrikesAttempted" value={strikes.totalSigStrikesAttempted} />
      <SectionMeta label="significantStrikesLandedPerMin" value={strikes.landedPerMin} />
      <SectionMeta label="significantStrikesAbsorbedPerMin" value={strikes.absorbedPerMin} />
    </Section>
  );
}

/**
 * Accuracy and defence are percentages; the two averages are shown without a unit. It shares its
 * section style with Striking, as the two stand side by side in one pair.
 */
export function Grappling(grappling: NonNullable<FighterProfile['grappling']>) {
  const styles = buildStyles(useRealm().theme);
  return (
    <Section title="grappling" style={styles.pairedSection}>
      <SectionMeta label="accuracy" value={grappling.takedownAccuracy} suffix="%" />
      <SectionMeta label="grapplingTakedownAvg" value={grappling.takedownAvg} />
      <SectionMeta label="grapplingTakedownDefence" value={grappling.defence} suffix="%" />
      <SectionMeta label="grapplingSubmissionAvg" value={grappling.submissionAvg} />
    </Section>
  );
}

/**
 * Brings no section of its own, unlike the two above, so the caller wraps it in one.
 */
export function Records({
  winsStreak,
  winsByKo,
  winsBySubmission,
}: NonNullable<FighterProfile['records']>) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={styles.records}>
      <Figure label="winStreak" value={winsStreak} />
      <Figure label="winsByKo" value={winsByKo} />
      <Figure label="winsBySub" value={winsBySubmission} />
    </View>
  );
}

/** A large number under its label. */
export function Figure({ label, value }: { label: LabelKey; value?: number }) {
  // The profile header uses this for wins, losses and draws too, so a change here shows in both
  // places. A value of 0 is kept, as just null and undefined become a dash. Being accessible,
  // label and number are read out as one.
  const styles = buildStyles(useRealm().theme);
  return (
    <View accessible style={styles.figure}>
      <VLKText style={[styles.label, styles.centred]}>{getLabel(label).toUpperCase()}</VLKText>
      <VLKText style={styles.figureValue}>{value ?? '-'}</VLKText>
    </View>
  );
}

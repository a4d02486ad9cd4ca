/*
 * Lists an athlete's personal data in the unit system the user prefers, as a row of label and
 * value pairs.
 */
import { formatFightDate } from '@/components/fight/fightDates';
import { useIsImperial } from '@/components/fight/useIsImperial';
import type { SelectedAthlete } from '@/store/athlete/types';
import { Section, SectionMeta } from './Section';

export function Bio({ athlete }: { athlete: SelectedAthlete }) {
  // Completes the field names below: weight is read for imperial users and weightMetric for the
  // others.
  const unit = useIsImperial() ? '' : 'Metric';
  // Without a debut date the item is left out, whereas the other items show a dash.
  const debut = formatFightDate(athlete.promotionDebut);
  return (
    <Section title="bio">
      <SectionMeta type="third" label="age" value={athlete.age} />
      <SectionMeta type="third" label="weight" value={athlete[`weight${unit}`]} />
      <SectionMeta type="third" label="height" value={athlete[`height${unit}`]} />
      {!!debut && <SectionMeta type="third" label="promotionDebut" value={debut} />}
      <SectionMeta type="third" label="reach" value={athlete[`armReach${unit}`]} />
    </Section>
  );
}

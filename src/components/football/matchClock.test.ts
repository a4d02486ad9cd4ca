/*
 * Checks that the mark of an unplayed match wins over a valid time.
 */
import { getStore } from '@/store';
import { LanguageActionTypes } from '@/store/language/actions';
import { setupServices } from '@/testing/setupServices';
import { getTimeOrMatchStatus } from './matchClock';

test('an unplayed match shows its status instead of its time', async () => {
  await setupServices();
  getStore().dispatch({ type: LanguageActionTypes.UPDATE_LANGUAGE, setLanguage: 'en_GB' });
  // Months count from zero, so this is 7 March at 18:30 local time.
  const evening = new Date(2021, 2, 7, 18, 30).getTime();
  expect(getTimeOrMatchStatus(evening, 'POSTPONED')).toBe('P-P');
  expect(getTimeOrMatchStatus(evening, 'PLAYED')).toBe('18:30');
});

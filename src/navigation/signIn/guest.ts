import { GuestAccessType } from '../../config/realm';
import { DependencyManager } from '../../services/dependencyManager';
import { errorFacts } from '../../services/errorFacts';
import { LoggerService } from '../../services/logger';

const ATTEMPTS = 4;
const PAUSE = 2000;

/** Whether the realm is open to people without an account. */
export const areGuestsAllowed = () =>
  DependencyManager.getRealmData()?.settings.fullGuestAccess === GuestAccessType.ALLOWED;

/** Tries a guest's check-in until it succeeds, a few times. */
export async function retryCheckIn<Answer>(checkIn: () => Promise<Answer>): Promise<Answer> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await checkIn();
    } catch (error) {
      if (attempt === ATTEMPTS) {
        LoggerService.logError({
          message: 'Guest: Cannot create token',
          stackTrace: JSON.stringify({ error: errorFacts(error) }),
        });
        throw error;
      }
      await new Promise(resolve => setTimeout(resolve, PAUSE));
    }
  }
}

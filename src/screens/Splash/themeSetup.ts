import { hook } from '../../services/hook';

/** The events of the set-up, which fetches the realm's pictures and fonts. */
export const ThemeSetupEvent = { PROGRESS: 'progress', FAILURE: 'failure' } as const;

export const getThemeSetupError = hook(() => ({ error: false, errorCount: 0 }));
export const clearThemeSetupError = hook(() => {});
/** Answers when the set-up is over, well or badly. */
export const repeatThemeSetup = hook(async () => {});

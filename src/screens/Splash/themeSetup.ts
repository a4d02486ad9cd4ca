import { hook } from '../../services/hook';

export const getThemeSetupError = hook(() => ({ error: false, errorCount: 0 }));
export const clearThemeSetupError = hook(() => {});
/** Answers when the set-up is over, well or badly. */
export const repeatThemeSetup = hook(async () => {});

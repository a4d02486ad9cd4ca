import { hook } from '../../services/hook';

/** The user can look at the privacy settings again. */
export const hasPrivacySettingsMenuItem = hook(() => false);
export const showPrivacySettings = hook(() => {});

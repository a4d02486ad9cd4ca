import { buildConfig } from '@/config/build';
import { http } from '@/services/dependencyManager';

/** The realm's labels in all its languages. The caller validates them against its last good copy. */
export const getTranslations = () => http().get(`/label/${buildConfig.VELK_REALM}`);

import { buildConfig } from '@/config/build';
import { http } from '@/services/dependencyManager';
import type { TranslationsDocument } from '@/services/translations';

/** The realm's labels in all its languages. */
export const getTranslations = () =>
  http().get<TranslationsDocument>(`/label/${buildConfig.VELK_REALM}`);

import { buildConfig } from '../config/build';
import { ApiDependencyManager } from '../services/dependencyManager';
import type { TranslationsDocument } from '../services/translations';

/** The realm's labels in all its languages. */
export const getTranslations = () =>
  ApiDependencyManager.instance.httpService.get<TranslationsDocument>(
    `/label/${buildConfig.VELK_REALM}`,
  );

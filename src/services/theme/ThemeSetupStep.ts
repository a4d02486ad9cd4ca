import type { ValueOf } from '@/utils/valueOf';

/** Identifies the failed step of a theme set-up in the remote log. */
export const ThemeSetupStep = {
  START: 'Start theme setup',
  FETCH_REALM_SERVICE: 'Fetch realm service',
  PROCESS_SETTINGS: 'Process settings',
  PROCESS_LANGUAGES: 'Process languages',
  READ_ASSETS: 'Read assets',
  COLLECT_FILES_TO_REMOVE: 'Collect files to remove',
  COLLECT_FILES_TO_DOWNLOAD: 'Collect files to download',
  DOWNLOAD_SUPPORT_FILES: 'Download support files',
  REMOVE_SUPPORT_FILES: 'Remove support files',
  BUILD_IMAGES: 'Build images',
  BUILD_FONTS: 'Build fonts',
} as const;
type ThemeSetupStep = ValueOf<typeof ThemeSetupStep>;

/** Records the current step and its input, for the log message of a failure. */
export type SetStepInfo = (step: ThemeSetupStep, data?: unknown) => void;

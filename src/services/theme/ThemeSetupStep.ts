import type { ValueOf } from '@/utils/valueOf';

/** Names the step at which a set-up has failed, in the remote log. */
export const ThemeSetupStep = {
  START: 'Start theme setup',
  FETCH_REALM_SERVICE: 'Fetch realm service',
  PROCESS_SETTINGS: 'Process settings',
  READ_ASSETS: 'Read assets',
  DOWNLOAD_SUPPORT_FILES: 'Download support files',
  BUILD_IMAGES: 'Build images',
  BUILD_FONTS: 'Build fonts',
} as const;
type ThemeSetupStep = ValueOf<typeof ThemeSetupStep>;

/** With the data that the step works on. */
export type ReportStep = (step: ThemeSetupStep, data?: unknown) => void;

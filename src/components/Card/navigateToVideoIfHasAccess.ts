import type { EContentType } from '../../api/contentModel';
import { navigateToVideo } from '../../navigation';
import { hook } from '../../services/hook';

type Request = Omit<Parameters<typeof navigateToVideo>[1], 'type'> & { type: EContentType };

/** Plays the video, or leads to what the user has to do first. */
export const navigateToVideoIfHasAccess = hook((componentId: string, request: Request): unknown =>
  navigateToVideo(componentId, request),
);

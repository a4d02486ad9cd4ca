import { SupportedFeatures } from '@/services/features';
import { lazyModule } from '@/utils/lazyModule';
import { runOptionalStep } from './runStep';

const review = lazyModule(() => import('@/navigation/ReviewManager'));

/** A realm without store ids has no reviews, and does not load their code. */
export function addReviewPoint() {
  if (!SupportedFeatures.config.enableReviews) return;
  runOptionalStep(async () => (await review.loadInBackground()).ReviewManager.addPoint());
}

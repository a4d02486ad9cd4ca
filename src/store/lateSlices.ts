// Loading this module completes the store: it adds the remaining slices, and the watchers that must
// run before any screen opens. The launch waits for it while the splash is shown.
import { setFallbackLabels } from '@/services/translations/labels';
import { ownLabels } from '@/services/translations/ownLabels';
import { contentSagas } from './content/watchers';
import { liveEventSagas } from './liveEvent/watchers';
import { menuSagas } from './menu/watchers';
import { promoSagas } from './promo/watchers';
import { slicesReducer } from './slices';
import { replaceSlices, startWatchers } from './store';
import { textSagas } from './text/watchers';
import { xeoSagas } from './xeo/watchers';

replaceSlices(slicesReducer);
startWatchers(promoSagas, xeoSagas, contentSagas, liveEventSagas, menuSagas, textSagas);
// These labels are rendered only after the launch, so they stay out of the first bundle.
setFallbackLabels(ownLabels);

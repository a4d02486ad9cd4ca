import { call, delay, put, select, spawn } from 'typed-redux-saga';
import { PromoApi, type PromoNotification } from '@/api/promo';
import { callWithRetry } from '@/store/callWithRetry';
import { onLatest } from '@/store/effects';
import type { RootState } from '@/store/slices';
import { lateBound } from '@/utils/lateBound';
import { PromoActions, PromoActionTypes } from './actions';
import { promoInitialState } from './reducer';
import { validatePromo } from './validatePromo';

export const showPromo = lateBound<() => void>('showPromo');

const POP_UP_DELAY = 2000;
let lastShownId = promoInitialState.id;

export function* promoSagas() {
  yield onLatest(PromoActionTypes.FETCH_PROMO_REQUEST, fetchPromo);
  yield onLatest(PromoActionTypes.SEND_USER_RESPONSE, sendResponse);
}

function* fetchPromo() {
  const notice = yield* call(getFirstNotice);
  if (!notice) {
    yield* put(PromoActions.fetchPromoRejected());
  } else if (validatePromo(notice)) {
    yield* put(PromoActions.fetchPromoFulfilled(notice));
    yield* spawn(showLater, notice.id);
  } else if (notice.id != null) {
    // Answered, it is not offered again.
    yield* put(PromoActions.sendUserResponse({ id: notice.id }));
  }
}

async function getFirstNotice() {
  try {
    return (await PromoApi.fetchPromo()).promoNotifications[0];
  } catch {
    return undefined;
  }
}

/** Whoever has signed out meanwhile has no notice any more, and would see an empty one. */
function* showLater(id: PromoNotification['id']) {
  yield* delay(POP_UP_DELAY);
  const { promo } = yield* select((state: RootState) => state.data);
  if (id !== promo.id || id === lastShownId) return;
  lastShownId = id;
  showPromo();
}

function* sendResponse({ payload }: ReturnType<typeof PromoActions.sendUserResponse>) {
  yield* put(PromoActions.empty());
  try {
    yield* callWithRetry(() => PromoApi.sendResponse(payload.id), 3000, 5);
  } catch {
    // The notice may come back at another start.
  }
}

import { call, delay, put, select, spawn } from 'typed-redux-saga';
import { PromoApi, type PromoNotification } from '@/api/promo';
import { callWithRetry } from '@/store/callWithRetry';
import { onLatest } from '@/store/effects';
import type { RootState } from '@/store/slices';
import { lateBound } from '@/utils/lateBound';
import { PromoActions, PromoActionTypes, promoInitialState } from './slice';

export const showPromo = lateBound<() => void>('showPromo');

const POP_UP_DELAY = 2000;
let lastShownId = promoInitialState.id;

export function* promoSagas() {
  yield onLatest(PromoActionTypes.FETCH_PROMO_REQUEST, fetchPromo);
  yield onLatest(PromoActionTypes.SEND_USER_RESPONSE, sendResponse);
}

function* fetchPromo() {
  const promo = yield* call(fetchFirstPromo);
  if (!promo) {
    yield* put(PromoActions.fetchPromoRejected());
  } else if (validatePromo(promo)) {
    yield* put(PromoActions.fetchPromoFulfilled(promo));
    yield* spawn(showAfterDelay, promo.id);
  } else if (promo.id != null) {
    // Responding to an invalid promo stops the backend from offering it again.
    yield* put(PromoActions.sendUserResponse({ id: promo.id }));
  }
}

async function fetchFirstPromo() {
  try {
    return (await PromoApi.fetchPromo()).promoNotifications[0];
  } catch {
    return undefined;
  }
}

/** Rechecks the store after the delay, because a log-out clears the promo. */
function* showAfterDelay(id: PromoNotification['id']) {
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
    // A failure is ignored: at worst the promo is offered again on a later launch.
  }
}

/** A promo needs a non-empty text or image, a link to follow and an id to respond with. */
export const validatePromo = (promo: Partial<PromoNotification>): promo is PromoNotification =>
  [promo.title, promo.description, promo.image].some(text => text !== undefined && text !== '') &&
  Object.keys(promo.link ?? {}).length > 0 &&
  promo.id != null;

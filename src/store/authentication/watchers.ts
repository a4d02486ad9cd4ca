/*
 * Routes authentication actions to their sagas. Flow building, country lists and consent labels go
 * through `lazyWorker`, which loads `./flowWorkers` when one of them is first needed, while the
 * submit handlers and `translateSignUp` live here and run without that load. `translateSignUp`
 * does its work by putting further actions, so the country request it makes takes the same route
 * as one from a screen.
 */
import { call, put, select } from 'typed-redux-saga';
import { acrossLogOut } from '@/store/effects';
import { LanguageActionTypes } from '@/store/language/actions';
import type { RootState } from '@/store/slices';
import { lazyModule } from '@/utils/lazyModule';
import { AuthenticationActions, AuthenticationActionTypes } from './actions';
import { Flows } from './enumerations';

/** Only the sign-in screens need flow building and the country table, so start-up omits them. */
const flowWorkers = lazyModule(() => import('./flowWorkers'));

type FlowWorkers = Awaited<typeof flowWorkers.loaded>;

/**
 * Wraps a worker of the lazy module as an ordinary saga. In here `select` is the parameter that
 * picks the worker, not the imported effect.
 */
const lazyWorker = <Action>(select: (workers: FlowWorkers) => (action: Action) => Generator) =>
  function* (action: Action) {
    // Once the module is there, `current` avoids another load. Until then the action waits and is
    // handled after the load.
    const workers = flowWorkers.current ?? (yield* call(flowWorkers.loadInBackground));
    yield* select(workers)(action);
  };

const handleCreateFlow = lazyWorker(workers => workers.handleCreateFlow);
const handlePrepareFlows = lazyWorker(workers => workers.handlePrepareFlows);
const handleFetchCountryList = lazyWorker<{ type: string }>(
  workers => workers.handleFetchCountryList,
);
const handleFetchConsentLabels = lazyWorker<{ type: string }>(
  workers => workers.handleFetchConsentLabels,
);

export function* authenticationSagas() {
  const { onEvery } = acrossLogOut;
  yield onEvery(AuthenticationActionTypes.CREATE_FLOW, handleCreateFlow);
  yield onEvery(AuthenticationActionTypes.SUBMIT, handleSubmit);
  yield onEvery(AuthenticationActionTypes.CONSENT_SUBMIT, handleConsentSubmit);
  yield onEvery(AuthenticationActionTypes.PREPARE_FLOWS, handlePrepareFlows);
  yield onEvery(AuthenticationActionTypes.FETCH_COUNTRY_LIST_REQUEST, handleFetchCountryList);
  yield onEvery(AuthenticationActionTypes.FETCH_CONSENT_LABELS_REQUEST, handleFetchConsentLabels);
  yield onEvery(LanguageActionTypes.LANGUAGE_CHANGED, translateSignUp);
}

/** The stored form holds names of countries and partitions, which the server has translated. */
function* translateSignUp() {
  yield* put(AuthenticationActions.deleteFlow({ flowId: Flows.REGISTER }));
  const { countries } = yield* select((state: RootState) => state.authentication);
  // With no countries stored there is nothing to translate, so no request is made.
  if (countries.data.length > 0) yield* put(AuthenticationActions.fetchCountryListRequest());
}

function* handleSubmit({ payload }: ReturnType<typeof AuthenticationActions.submit>) {
  try {
    yield* call(payload.onSubmit);
  } catch {
    // `onSubmit` has already shown the error.
  }
  // Placed after the `catch`, so the submission is reported as done even when `onSubmit` throws.
  yield* put(AuthenticationActions.submitDone(payload));
}

function* handleConsentSubmit({
  payload: { values, onSubmit },
}: ReturnType<typeof AuthenticationActions.consentSubmit>) {
  // The values are put first, so the store has been updated by the time `onSubmit` runs.
  yield* put(AuthenticationActions.updateConsentValues(values));
  yield* call(onSubmit);
}

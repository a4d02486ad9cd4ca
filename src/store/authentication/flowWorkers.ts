/*
 * Creates a form's flow in the store and loads the remote data it is built from.
 * `handleCreateFlow` prepares that data first, either waiting for it or leaving it to run in the
 * background, then builds the flow from whatever the store holds. The fetch workers turn errors
 * into failure actions, so a failed request does not stop a flow from being created.
 */
import { all, call, fork, put, select } from 'typed-redux-saga';
import { AuthenticationApi } from '@/api/authentication';
import { PartitionsActions } from '@/store/partitions/actions';
import { PartitionsSelectors } from '@/store/partitions/selectors';
import { handleFetchPartitions } from '@/store/partitions/watchers';
import { AuthenticationActions } from './actions';
import { buildFlow } from './buildFlow';
import { transformCountryResponse } from './countries';
import { AuthenticationSelectors } from './selectors';

export function* handleCreateFlow({
  payload,
}: ReturnType<typeof AuthenticationActions.createFlow>) {
  const { flowId } = payload;
  // Where the flow has to wait, the generator is run by plain delegation and not by `call`. A
  // called saga ends only after its attached forks, so `call` would also wait for the consent
  // labels.
  const preparation = AuthenticationActions.prepareFlows(payload);
  // Only a provider's fields need the countries, so a login form does not wait for the network.
  if (payload.provider || payload.config.withPartitionsSteps)
    yield* handlePrepareFlows(preparation);
  else yield* fork(handlePrepareFlows, preparation);
  // A flow that already has steps is kept, along with what the user typed. One without steps is
  // built again.
  const existing = yield* select(AuthenticationSelectors.getFlow, flowId);
  if (existing?.steps.length) return;
  // Read after the preparation, so that freshly fetched countries and partitions are included.
  const flow = buildFlow(payload, {
    countries: yield* select(AuthenticationSelectors.getCountryList),
    defaultCountry: yield* select(AuthenticationSelectors.getDefaultCountry),
    partitions: yield* select(PartitionsSelectors.getPartitions),
  });
  yield* put(AuthenticationActions.createFlowSuccess({ [flowId]: flow }));
}

/** Fetches the data that the flow needs and the store does not have yet. */
export function* handlePrepareFlows({
  payload: { config },
}: ReturnType<typeof AuthenticationActions.prepareFlows>) {
  const { withConsent, withPartitionsSteps } = config;
  const countries = yield* select(AuthenticationSelectors.getCountryList);
  const partitions = yield* select(PartitionsSelectors.getState);
  // A paging marker also counts as loaded, so an empty list that has one is not requested again.
  const hasPartitions = partitions.data.length > 0 || partitions.pagingResponse.lastSeen;
  const anonymousRequest = PartitionsActions.fetchPartitionsRequest({ useAuth: false });
  // Only the consent pop-up needs the questions, so the form does not wait for them.
  if (withConsent) yield* fork(handleFetchConsentLabels);
  // The missing lists load in parallel, and with nothing missing this completes at once. Countries
  // are requested again on the next preparation if they are still empty after a failure.
  yield* all([
    ...(countries.length === 0 ? [call(handleFetchCountryList)] : []),
    ...(withPartitionsSteps && !hasPartitions
      ? [call(handleFetchPartitions, anonymousRequest)]
      : []),
  ]);
}

export function* handleFetchCountryList() {
  try {
    // The conversion is inside the `try` too, so a response it cannot handle ends in the failure
    // action.
    const list = transformCountryResponse(yield* call(AuthenticationApi.getCountryList));
    yield* put(AuthenticationActions.fetchCountryListSuccess(list));
  } catch (error) {
    yield* put(AuthenticationActions.fetchCountryListFailure(error));
  }
}

/**
 * Runs as an attached fork, where an uncaught error would abort the parent saga and with it the
 * creation of the flow.
 */
export function* handleFetchConsentLabels() {
  try {
    const prompt = yield* call(AuthenticationApi.getConsentLabels);
    yield* put(AuthenticationActions.fetchConsentLabelsSuccess(prompt));
  } catch (error) {
    yield* put(AuthenticationActions.fetchConsentLabelsFailure(error));
  }
}

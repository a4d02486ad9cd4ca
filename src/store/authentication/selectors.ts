/*
 * Reads the authentication state for sagas and components. The selectors build on one another,
 * from the flow to its fields to a field's value, and yield `undefined` if a link is missing, so
 * callers need not check that a flow exists. Some combine several fields into the value that a
 * form stands for, such as the full phone number or the gender.
 */
import { createSelector } from 'reselect';
import type { RootState } from '@/store/slices';
import { getCountryFromList } from './countries';
import { countriesData } from './countriesData';
import { AuthenticationFieldNameEnum } from './enumerations';

const getState = (state: RootState) => state.authentication;

/**
 * The record's type promises a flow for every id, but an unknown id gives `undefined`, hence the
 * optional chaining in the selectors below.
 */
const getFlow = (state: RootState, flowId: string) => getState(state).flows[flowId];
const getFlowConfig = (state: RootState, flowId: string) => getFlow(state, flowId)?.config;
const getFlowProviderName = (state: RootState, flowId: string) =>
  getFlowConfig(state, flowId)?.providerName;

const getField = (state: RootState, flowId: string, fieldName: AuthenticationFieldNameEnum) =>
  getFlow(state, flowId)?.fields[fieldName];
const getFieldValue = (state: RootState, flowId: string, fieldName: AuthenticationFieldNameEnum) =>
  getField(state, flowId, fieldName)?.value;

const getAllSelectedPartitions = (state: RootState, flowId: string) =>
  getFlow(state, flowId)?.partitions;
const getSelectedPartitions = (state: RootState, flowId: string, mappingKey: string) =>
  getAllSelectedPartitions(state, flowId)?.[mappingKey];

const getConsentLabels = (state: RootState) => getState(state).consentLabels.data;
/**
 * Memoized because `map` creates a new array on each run. Without it, every store update would
 * look like a change to components that compare by reference.
 */
const getConsentAnswers = createSelector(
  [(state: RootState) => getState(state).consentLabels.values],
  values => values.map(({ value, fieldName }) => ({ answer: value, promptField: fieldName })),
);

const getCountryList = (state: RootState) => getState(state).countries.data;

/**
 * A list with a single country leaves no choice, so that country wins even over a different
 * `defaultCountry`. Otherwise the result may be `undefined`.
 */
function getDefaultCountry(state: RootState) {
  const { data, defaultCountry } = getState(state).countries;
  return data.length === 1 ? data[0] : defaultCountry;
}

/**
 * The country of the address, which is independent of the one chosen for the phone number.
 */
function getSelectedCountry(state: RootState, flowId: string) {
  const code = getFieldValue(state, flowId, AuthenticationFieldNameEnum.ADDRESS_COUNTRY);
  return getCountryFromList(getCountryList(state), code);
}

/** Includes the calling code, as in "+44123". */
function getPhoneNumber(state: RootState, flowId: string) {
  // Holds a two-letter country code, not the calling code: "GB" is looked up to get "44".
  const code = getFieldValue(state, flowId, AuthenticationFieldNameEnum.PHONE_COUNTRY_CODE);
  const number = getFieldValue(state, flowId, AuthenticationFieldNameEnum.PHONE_NUMBER);
  const country = code && countriesData[code];
  // An unknown country or an empty number gives `undefined`, so a bare "+44" is never returned.
  return country && number ? `+${country.countryCallingCode}${number}` : undefined;
}

/**
 * The dropdown decides, since the text field keeps its value while hidden: after "other" with some
 * text and then "male", the result is "male".
 */
function getGender(state: RootState, flowId: string) {
  const choice = getFieldValue(state, flowId, AuthenticationFieldNameEnum.GENDER_DROPDOWN);
  return choice === 'other'
    ? getFieldValue(state, flowId, AuthenticationFieldNameEnum.GENDER_TEXT)
    : choice;
}

const getSessionUser = (state: RootState) => getState(state).session.user;
/**
 * Without a session user this is `undefined`, not `false`.
 */
const getIsGuest = (state: RootState) => getSessionUser(state)?.gue;

export const AuthenticationSelectors = {
  getState,
  getFlow,
  getFlowConfig,
  getFlowProviderName,
  getField,
  getFieldValue,
  getSelectedPartitions,
  getAllSelectedPartitions,
  getConsentLabels,
  getConsentAnswers,
  getCountryList,
  getDefaultCountry,
  getSelectedCountry,
  getPhoneNumber,
  getGender,
  getSessionUser,
  getIsGuest,

  // These return the same function on every call, so components that use them share one selector,
  // including the single cache of `getConsentAnswers`.
  makeGetState: () => getState,
  makeGetFlow: () => getFlow,
  makeGetFlowConfig: () => getFlowConfig,
  makeGetFlowProvider: () => getFlowProviderName,
  makeGetField: () => getField,
  makeGetFieldValue: () => getFieldValue,
  makeGetSelectedPartitions: () => getSelectedPartitions,
  makeGetConsentLabels: () => getConsentLabels,
  makeGetConsentAnswers: () => getConsentAnswers,
  makeGetCountryList: () => getCountryList,
  makeGetDefaultCountry: () => getDefaultCountry,
  makeGetSelectedCountry: () => getSelectedCountry,
  makeGetPhoneNumber: () => getPhoneNumber,
  makeGetGender: () => getGender,
  makeGetSessionUser: () => getSessionUser,
  makeGetIsGuest: () => getIsGuest,
};

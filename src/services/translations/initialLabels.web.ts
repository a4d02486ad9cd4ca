// The other labels stay out of the first bundle, and load only if the backend supplies none.
export { coreLabels as initialLabels } from './coreLabels';

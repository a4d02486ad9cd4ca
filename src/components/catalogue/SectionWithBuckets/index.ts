export { SectionWithBuckets } from './SectionWithBuckets';
export { SectionWithBucketsPure } from './SectionWithBucketsPure';

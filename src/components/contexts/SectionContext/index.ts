export { SectionProvider, useBucketTitle, useSectionContext } from './SectionContext';

export { SectionList } from './SectionList';
export { SectionListPure } from './SectionListPure';

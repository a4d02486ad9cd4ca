export { SectionList } from './SectionList';
export { GRID_COLUMNS, SectionListPure } from './SectionListPure';

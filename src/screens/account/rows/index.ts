export { ChoiceList } from './ChoiceList';
export { PreferenceGroup, PreferenceGroupList, PreferenceScrollView } from './PreferenceGroupList';
export { PreferenceItem } from './PreferenceItem';
export { PreferenceItemType, type PreferenceRow } from './types';

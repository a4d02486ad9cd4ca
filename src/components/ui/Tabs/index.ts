export { buildTabStyle } from './styles';
export { TabItem } from './TabItem';
export { Tabs } from './Tabs';

export { buildTabStyle, type TabStyles } from './styles';
export { TabItem } from './TabItem';
export { Tabs } from './Tabs';

// The generic widgets of StatsUIKit, which render only their props. The golf widgets are in ./golf.
export { BarStat, type BarStatData, MatchupBar } from './BarStat';
export { ButtonChoice, ButtonChoiceList, type Choice } from './ButtonChoice';
export { HeadToHead } from './HeadToHead';
export { PlayByPlay, PlayByPlayList } from './PlayByPlay';
export { ScoreBanner, ScoreBannerTeam } from './ScoreBanner';
export { StatGrid } from './StatGrid';
export { Cell, Header, Row, Table, type TableField } from './Table';
export { TextHighlight, TextHighlightList } from './TextHighlight';

export { MarkIcon } from './MarkIcon';
export { describePlayer, GOAL_MARK, getCardMark, getMarks, type Mark } from './marks';
export { SubstitutionLines } from './SubstitutionLines';

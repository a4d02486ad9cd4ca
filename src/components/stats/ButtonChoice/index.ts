export { ButtonChoice, type Choice } from './ButtonChoice';
export { ButtonChoiceList } from './ButtonChoiceList';

export { ReviewPopUp } from './ReviewPopUp';

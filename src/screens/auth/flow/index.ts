export { ConsentPopUp } from './ConsentPopUp';

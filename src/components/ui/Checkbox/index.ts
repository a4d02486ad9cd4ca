export { Checkbox, CheckboxIcon } from './Checkbox';

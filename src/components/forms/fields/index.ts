// The field widgets of both sign-in generations. They hold no field data and read no store.
export { ActionSheetDatePicker } from './ActionSheetDatePicker';
export { DateField } from './DateField';
export { FieldGroup } from './FieldGroup';
export { FirstErrorContext, useShowFirstError } from './firstError';
export { getFieldError } from './InputError';
export { parseOptions, showOptionSheet } from './options';
export { getCallingCodeText, PhoneRow } from './PhoneRow';
export { SelectField } from './SelectField';
export { INPUT_CONTAINER_PADDINGS } from './styles';
export { TextInputField } from './TextInputField';

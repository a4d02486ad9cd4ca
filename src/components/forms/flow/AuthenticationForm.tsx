/*
 * Chooses a widget for each visible field of a form step and gives it the field and the shared
 * change callback. No values are held here: they arrive in `fields` and leave through `onChange`.
 * The group around the widgets gets the names of the text inputs in display order, together with
 * the submit callback.
 */
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import {
  AuthenticationFieldNameEnum,
  AuthenticationFieldTypesEnum,
} from '@/store/authentication/enumerations';
import type { AuthenticationField, AuthenticationFields } from '@/store/authentication/types';
import { FieldGroup } from '../fields';
import {
  DatePicker,
  DropDown,
  type OnFieldChange,
  PhoneNumberField,
  TextField,
} from './fieldWidgets';

const { DATE, DROPDOWN, EMAIL, PASSWORD, TEXT } = AuthenticationFieldTypesEnum;
const { PHONE_COUNTRY_CODE, PHONE_NUMBER } = AuthenticationFieldNameEnum;

/**
 * Decides both the widget of a field and whether its name goes to the group, so the two cannot
 * disagree about what a text input is.
 */
const isTextInput = ({ fieldType }: AuthenticationField) =>
  fieldType === TEXT || fieldType === EMAIL || fieldType === PASSWORD;

interface Props {
  fieldNameArray: AuthenticationFieldNameEnum[];
  fields: AuthenticationFields;
  onChange: OnFieldChange;
  /** For the return key of the last text input. */
  onSubmit: () => void;
}

/** The visible fields of a form step. */
export function AuthenticationForm({ fieldNameArray, fields, onChange, onSubmit }: Props) {
  // Keeps the order of `fieldNameArray`. A name without an entry in `fields` is dropped just like
  // a hidden field.
  const visible = fieldNameArray.flatMap(name => (fields[name]?.isVisible ? [fields[name]] : []));

  const renderField = (field: AuthenticationField) => {
    const { fieldName: name, fieldType } = field;
    const props = { field, onChange };
    if (isTextInput(field)) {
      // The calling code is looked up in `fields` directly, so it is passed along whether or not
      // it is marked visible, and is undefined when the flow has no such field.
      return name === PHONE_NUMBER ? (
        <PhoneNumberField key={name} {...props} codeField={fields[PHONE_COUNTRY_CODE]} />
      ) : (
        <TextField key={name} {...props} />
      );
    }
    if (fieldType === DATE) return <DatePicker key={name} {...props} />;
    if (fieldType === DROPDOWN) return <DropDown key={name} {...props} showClearButton />;
    // Makes a field type that the app does not support visible to the realm's editors.
    return (
      <VLKText key={name} style={{ color: StyleMetrics.ERROR_COLOR }}>
        {name}
      </VLKText>
    );
  };

  return (
    <FieldGroup
      names={visible.filter(isTextInput).map(field => field.fieldName)}
      onSubmit={onSubmit}
    >
      {visible.map(renderField)}
    </FieldGroup>
  );
}

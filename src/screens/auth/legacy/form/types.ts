import type { FormHandlers } from '@/store/legacyForm/actions';
import type { FieldValue, FormConfig, FormField, FormState } from '@/store/legacyForm/types';

export interface FormOptions extends FormHandlers {
  componentId: string;
  isRegister?: boolean;
  isReset?: boolean;
  /** A registration asks for consent before it is submitted. */
  signupWithConsent?: boolean;
  onSectionNavigate?: (sectionNumber: number) => void;
}

/** A form that can be rendered. */
export type LoadedForm = FormState & { config: FormConfig; sections: string[][] };

/** What the user has entered, by field name. The country and the state are codes. */
export type FieldValues = Partial<Record<string, FieldValue>>;

export interface FieldProps {
  config: FormField;
  value: string;
  onChange: (value: string, fieldName: string) => void;
}

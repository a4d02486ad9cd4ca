export interface AddressField {
  fieldName: string;
  acceptableValues?: { value: string; displayName: string }[];
}

export interface Country {
  iso3166alpha2: string;
  name: string;
  addressRequiredFields: AddressField[];
  countryCallingCode?: string;
  flag?: string;
}

export interface ConsentPromptField {
  fieldName: string;
  fieldType: string;
  label: string;
  text?: string;
  required?: boolean;
  defaultValue?: boolean;
}

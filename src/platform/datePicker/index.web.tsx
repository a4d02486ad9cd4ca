import type { CSSProperties } from 'react';
import { dates } from '@/platform/dates';
import type { DatePickerProps } from './types';

const style: CSSProperties = {
  boxSizing: 'border-box',
  width: '100%',
  height: 56,
  padding: '0 16px',
  border: '1px solid rgba(255, 255, 255, 0.4)',
  borderRadius: 4,
  background: 'transparent',
  color: '#FFFFFF',
  colorScheme: 'dark',
  font: '20px system-ui, sans-serif',
};

const toInputValue = (date: Date) => dates.format(date.getTime(), 'YYYY-MM-DD');

/** Uncontrolled, because React would reset a date that is only partly typed. */
export const DatePicker = ({ value, maximumDate, onChange, ...props }: DatePickerProps) => (
  <input
    type="date"
    lang={props.locale}
    aria-label={props.accessibilityLabel}
    defaultValue={toInputValue(value)}
    min="1900-01-01"
    max={toInputValue(maximumDate)}
    // The limits do not stop the user from typing a date outside them.
    onChange={({ target }) => {
      if (target.value && target.validity.valid) onChange(new Date(`${target.value}T00:00`));
    }}
    onBlur={({ target }) => {
      target.value = toInputValue(value);
    }}
    style={style}
  />
);

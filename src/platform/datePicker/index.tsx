import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Platform, Pressable, StyleSheet, Text } from 'react-native';
import type { DatePickerProps } from './types';

export const DatePicker = (props: DatePickerProps) =>
  Platform.OS === 'android' ? <DialogPicker {...props} /> : <InlinePicker {...props} />;

const InlinePicker = ({ formattedValue: _, onChange, ...props }: DatePickerProps) => (
  <DateTimePicker
    {...props}
    mode="date"
    display="spinner"
    themeVariant="dark"
    onValueChange={(_event, date) => onChange(date)}
    style={styles.wheel}
  />
);

/** Android has the wheel only as a dialog, which opens at once and again on a tap on the date. */
function DialogPicker({ value, maximumDate, onChange, formattedValue }: DatePickerProps) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <Pressable role="button" onPress={() => setIsOpen(true)} style={styles.button}>
      <Text style={styles.date}>{formattedValue}</Text>
      {isOpen && (
        <DateTimePicker
          mode="date"
          display="spinner"
          value={value}
          maximumDate={maximumDate}
          onValueChange={(_event, date) => {
            setIsOpen(false);
            onChange(date);
          }}
          onDismiss={() => setIsOpen(false)}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  wheel: { alignSelf: 'center' },
  button: { paddingVertical: 16 },
  date: { color: '#FFFFFF', fontSize: 24, textAlign: 'center' },
});

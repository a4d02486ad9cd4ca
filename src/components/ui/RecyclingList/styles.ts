import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  cell: { position: 'absolute' },
  nextPage: { justifyContent: 'center', paddingVertical: 10 },
});

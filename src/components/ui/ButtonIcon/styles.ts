/*
 * Holds the icon's style, which sets its padding to zero.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({ icon: { padding: 0 } });

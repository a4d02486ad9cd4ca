/*
 * Provides a touch margin of 10 on each side and an unpadded icon style.
 */
import { StyleSheet } from 'react-native';

export const HIT_SLOP = { top: 10, bottom: 10, left: 10, right: 10 };

export const styles = StyleSheet.create({ icon: { padding: 0 } });

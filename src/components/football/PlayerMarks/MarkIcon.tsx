/*
 * Draws a mark as a square icon in the mark's own fill; the caller's style comes last and so
 * overrides the zero padding.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import type { Mark } from './marks';

interface Props {
  mark: Mark;
  size: number;
  style?: StyleProp<ViewStyle>;
}

export const MarkIcon = ({ mark, size, style }: Props) => (
  <Icon icon={mark.icon} fill={mark.fill} width={size} height={size} style={[styles.icon, style]} />
);

const styles = StyleSheet.create({ icon: { padding: 0 } });

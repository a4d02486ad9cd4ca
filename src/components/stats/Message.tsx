/*
 * Renders a header and a body text as siblings without a box of their own, so the parent decides
 * on spacing and alignment. Fonts come from the caller and are applied last in each style list.
 */
import { StyleSheet } from 'react-native';
import { VLKText } from '@/components/ui/VLKText';
import { BOLD } from '@/config/boldWeight';
import { baseText } from './text';

export interface MessageProps {
  header?: string;
  text?: string;
  headerFont?: string;
  messageFont?: string;
}

/** The two texts of a play or a highlight. */
export const Message = (props: MessageProps & { isHeaderBold?: boolean }) => (
  <>
    <VLKText
      style={[styles.header, props.isHeaderBold && styles.bold, { fontFamily: props.headerFont }]}
    >
      {props.header}
    </VLKText>
    <VLKText style={[styles.text, { fontFamily: props.messageFont }]}>{props.text}</VLKText>
  </>
);

/**
 * baseText is spread first, so a property named here wins over the shared one.
 */
const styles = StyleSheet.create({
  header: { ...baseText, fontSize: 13, lineHeight: 16 },
  bold: { fontWeight: BOLD },
  text: { ...baseText, marginTop: 6, fontSize: 12, lineHeight: 16, opacity: 0.8 },
});

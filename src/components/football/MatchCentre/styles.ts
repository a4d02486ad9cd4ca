import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { deviceFacts } from '@/platform/deviceFacts';
import type { RealmTheme } from '@/services/realm';

const { GUTTER, GUTTER_SMALL, PADDING } = StyleMetrics;

export const styles = StyleSheet.create({
  // The headers stand closer together than usual, so that six of them fit on a phone.
  tabHeader: { marginStart: GUTTER, borderBottomWidth: 2, borderBottomColor: 'transparent' },
  scroll: { marginTop: GUTTER_SMALL },
  tab: { minHeight: 300, paddingBottom: GUTTER + deviceFacts.facts.bottomInset },
  frame: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: StyleMetrics.MAX_TABLET_CONTENT_WIDTH,
    minHeight: 270,
  },
  verticalPadding: { paddingVertical: GUTTER },
  inset: { paddingHorizontal: PADDING },
});

export const buildReportStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    report: { minHeight: 300, gap: GUTTER_SMALL, paddingHorizontal: PADDING },
    title: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
    },
  });

/*
 * Builds the drawer's style sheet from the realm's fonts and the shared metrics. The content area
 * takes the height the footer leaves, and the loader, the failure message and the fade are placed
 * over the panel without moving the list.
 */
import { StyleSheet } from 'react-native';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

/** Dark enough to be read on the footer. */
export const MUTED_COLOR = '#666666';

/**
 * Runs on each call, so components call it while rendering with the current theme. The centered
 * and alignBottom styles need flexGrow: it stretches a short list's container to the full scroll
 * area, and without it justifyContent would have no spare space to distribute. The fade overlaps
 * the end of the list, so it has pointerEvents set to none; otherwise it would take the touches
 * meant for the entries beneath it. Entries use minHeight and not height, so that a title that
 * wraps can grow past 44.
 */
export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    menu: { flex: 1, backgroundColor: StyleMetrics.WHITE_COLOR },
    content: { flex: 1, marginTop: getStatusBarHeight() },
    centered: { flexGrow: 1, justifyContent: 'center' },
    // The remaining entries move down, because the loader or the error takes the center.
    alignBottom: { flexGrow: 1, justifyContent: 'flex-end' },
    list: { paddingVertical: StyleMetrics.GUTTER_BIG },
    item: {
      minHeight: 44,
      justifyContent: 'center',
      paddingVertical: StyleMetrics.GUTTER_X_SMALL,
      paddingHorizontal: StyleMetrics.GUTTER,
    },
    newGroup: { marginTop: StyleMetrics.GUTTER },
    featuredTitle: {
      color: StyleMetrics.BLACK_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
    },
    title: {
      color: '#7E7E7E',
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    fade: {
      position: 'absolute',
      bottom: 0,
      width: '100%',
      height: 3 * StyleMetrics.PADDING,
      pointerEvents: 'none',
    },
    loader: { top: '48%', bottom: 'auto' },
    failure: { position: 'absolute', top: '44%', width: '100%', alignItems: 'center' },
    failureText: {
      color: StyleMetrics.GREY_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    footer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingTop: StyleMetrics.GUTTER_SMALL,
      paddingBottom: StyleMetrics.GUTTER_SMALL + StyleMetrics.BOTTOM_SPACE_HEIGHT,
      paddingHorizontal: StyleMetrics.GUTTER,
      backgroundColor: '#F7F7F7',
    },
    session: {
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      gap: StyleMetrics.GUTTER_X_SMALL,
    },
    logoutIcon: { padding: 0 },
    sessionText: {
      color: MUTED_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    signIn: { color: StyleMetrics.BLACK_COLOR },
    version: { minHeight: 44, justifyContent: 'center' },
    versionText: {
      color: MUTED_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
  });

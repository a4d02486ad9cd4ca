/*
 * Draws a dimmed backdrop with a bottom sheet over it, and renders the component passed in the
 * props inside that sheet. The motion itself lives in useSheetMotion, whose animated values and
 * pan handlers are only bound to views here. The sheet's layout event reports its height to the
 * hook, which starts the opening slide, and that height also places the drag strip at the sheet's
 * upper edge. The embedded component receives the hook's close function, so it can dismiss the
 * sheet and pass a callback to run afterwards.
 */
import { Animated, KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { tint } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { useFocusOnMount } from '@/components/hooks/useFocusOnMount';
import { Icon } from '@/components/ui/Icon';
import { DEVICE_WIDTH, StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import type { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { ScreenComponentProps } from '@/navigation';
import type { RealmTheme } from '@/services/realm';
import { getLabel } from '@/services/translations';
import { useSheetMotion } from './useSheetMotion';

type ActionSheetProps = ScreenComponentProps<typeof Screens.ACTION_SHEET>;

/** The app's bottom sheet, which hosts any embedded component. */
export function ActionSheet({
  componentId,
  EmbeddedComponent,
  actionSheetTitle,
  withCloseButton = false,
  canDragTopEdge = true,
  ...contentProps
}: ActionSheetProps) {
  const styles = buildStyles(useRealm().theme);
  // componentHeight places the drag strip, which is a sibling of the sheet and does not move with
  // it. For a sheet 300 high, canDragTopEdge makes the strip reach from 275 to 315 above the
  // bottom, so it covers the top 25 of the sheet. Without it the strip reaches from 300 to 315 and
  // leaves the whole sheet to the content's own touches.
  const { close, componentHeight, onLayout, level, offset, indicatorOffset, background, topEdge } =
    useSheetMotion(componentId);
  // The backdrop follows the sheet's level, so it fades during a drag too: a level of 0.5 gives an
  // opacity of 0.3. The indicator above the sheet uses the same value.
  const backdropOpacity = level.interpolate({ inputRange: [0, 1], outputRange: [0, 0.6] });
  // The ref goes to the dialog view, whose tabIndex of -1 lets code focus it without adding it to
  // the tab order.
  const dialog = useFocusOnMount();

  // The background handlers sit on the outermost view and get the touches that no inner view
  // claims. The strip comes last in the stage, so it lies over the sheet. contentProps are spread
  // first, so componentId, onPressClose and width win over props of the same name. The close
  // button wraps close in a function, because the press event would otherwise be taken for the
  // callback.
  return (
    <View style={styles.screen} {...background}>
      <Animated.View style={[styles.backdrop, { opacity: backdropOpacity }]} />
      <KeyboardAvoidingView
        behavior="padding"
        enabled={Platform.OS === 'ios'}
        style={styles.aboveKeyboard}
      >
        <View style={styles.stage}>
          <Animated.View
            style={[styles.sheet, { transform: [{ translateY: offset }] }]}
            onLayout={onLayout}
          >
            <Animated.View
              style={[
                styles.indicator,
                { opacity: backdropOpacity, transform: [{ translateY: indicatorOffset }] },
              ]}
            />
            <View
              ref={dialog}
              tabIndex={-1}
              role="dialog"
              aria-modal
              aria-label={actionSheetTitle || getLabel('options')}
              style={styles.body}
              testID={TestIDs.ACTION_SHEET_CONTAINER}
            >
              {!!actionSheetTitle && (
                <View style={styles.header}>
                  <VLKText style={styles.title} role="heading">
                    {actionSheetTitle.toUpperCase()}
                  </VLKText>
                </View>
              )}
              <EmbeddedComponent
                {...contentProps}
                componentId={componentId}
                onPressClose={close}
                width={DEVICE_WIDTH}
              />
              {withCloseButton && (
                <Touchable
                  onPress={() => close()}
                  hitSlop={10}
                  accessibilityRole="button"
                  accessibilityLabel={getLabel('close')}
                  style={styles.close}
                  testID={TestIDs.ACTION_SHEET_CLOSE_BUTTON}
                >
                  <Icon icon="Close" />
                </Touchable>
              )}
            </View>
          </Animated.View>
          <View
            style={[
              styles.topEdge,
              canDragTopEdge
                ? { height: 40, bottom: componentHeight - 25 }
                : { height: 15, bottom: componentHeight },
            ]}
            {...topEdge}
          />
        </View>
      </KeyboardAvoidingView>
    </View>
  );
}

/**
 * The rounded clipping is on the body and not on the sheet, since the indicator sits 14 above the
 * sheet's top and would be cut off. The sheet fills the width up to its maximum: a device width of
 * 390 gives a limit of 600, and 1200 gives 800. The height and bottom of topEdge come from the
 * component.
 */
const buildStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    // A mouse drag would otherwise select text.
    screen: { flex: 1, userSelect: 'none' },
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: StyleMetrics.BLACK_COLOR },
    aboveKeyboard: { flex: 1 },
    stage: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'flex-end',
      paddingTop: StyleMetrics.GUTTER,
    },
    // The sheet shrinks so that content taller than the screen scrolls inside it.
    sheet: { flexShrink: 1, width: '100%', maxWidth: Math.max((DEVICE_WIDTH * 2) / 3, 600) },
    indicator: {
      position: 'absolute',
      top: -14,
      alignSelf: 'center',
      width: 40,
      height: 4,
      borderRadius: 2,
      backgroundColor: StyleMetrics.GREY_COLOR,
    },
    body: {
      flexShrink: 1,
      overflow: 'hidden',
      borderTopLeftRadius: 3 * StyleMetrics.BORDER_RADIUS,
      borderTopRightRadius: 3 * StyleMetrics.BORDER_RADIUS,
    },
    header: {
      paddingTop: StyleMetrics.ACTION_SHEET_PADDING,
      paddingHorizontal: StyleMetrics.ACTION_SHEET_PADDING,
      paddingBottom: StyleMetrics.GUTTER_SMALL,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: 'rgba(0, 0, 0, 0.2)',
      backgroundColor: tint(colors.background),
    },
    title: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
      textAlign: 'center',
    },
    close: {
      position: 'absolute',
      top: StyleMetrics.ACTION_SHEET_PADDING - 5,
      end: StyleMetrics.ACTION_SHEET_PADDING,
    },
    topEdge: { position: 'absolute', width: '100%' },
  });

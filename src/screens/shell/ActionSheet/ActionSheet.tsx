import { Animated, KeyboardAvoidingView, Platform, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useFocusOnMount } from '@/components/hooks/useFocusOnMount';
import { Icon } from '@/components/ui/Icon';
import { DEVICE_WIDTH } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import type { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { ScreenComponentProps } from '@/navigation';
import { getLabel } from '@/services/translations';
import { buildStyles } from './styles';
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
  const { close, componentHeight, onLayout, level, offset, indicatorOffset, background, topEdge } =
    useSheetMotion(componentId);
  const backdropOpacity = level.interpolate({ inputRange: [0, 1], outputRange: [0, 0.6] });
  const dialog = useFocusOnMount();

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

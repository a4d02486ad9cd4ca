/*
 * Turns a screen name into a component that lists the props it was opened with. The factory puts
 * the content in a ScreenWrapper, except for an overlay, which is returned bare. The inner
 * component then picks the matching layout and offers a way out: a button when getGoBack returns a
 * handler, and the back event for an overlay.
 */
import { useEffect } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { ScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Button } from '@/components/ui/Button';
import { Icon } from '@/components/ui/Icon';
import { dismissOverlay } from '@/navigation';
import { back } from '@/platform/back';
import type { Props } from '@/platform/navigation/types';
import { getGoBack } from '@/screens/getGoBack';
import { getLabel } from '@/services/translations';
import { buildStyles } from './styles';

function formatValue(value: unknown) {
  // Without this case String would print the function's source. Null has the type 'object' and
  // comes out of JSON.stringify as "null".
  if (typeof value === 'function') return '(a function)';
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}

/** Replaces a screen that is not implemented yet, and shows its name and props. */
export const placeholder = (name: string) => (props: Props) => {
  const content = <Placeholder name={name} screenProps={props} />;
  if (props.navigationType === 'overlay') return content;
  return (
    <ScreenWrapper componentId={String(props.componentId)} isBottomTab={props.isBottomTab === true}>
      {content}
    </ScreenWrapper>
  );
};

function Placeholder({ name, screenProps }: { name: string; screenProps: Props }) {
  // The two props taken out here steer the component and do not appear as rows. Rows with an
  // undefined value are left out too, while null and false are shown.
  const { componentId, navigationType, ...props } = screenProps;
  const styles = buildStyles(useRealm().theme);
  const goBack = getGoBack(screenProps);
  const isOverlay = navigationType === 'overlay';

  // The value returned by onBack serves as the effect's cleanup, so the handler lasts only as long
  // as this overlay and its id.
  useEffect(() => {
    if (!isOverlay) return;
    return back.onBack(() => {
      dismissOverlay(String(componentId));
      return true;
    });
  }, [isOverlay, componentId]);

  // With "box-none" the outer view takes no touches itself, so those beside an overlay's card pass
  // through to what lies below.
  return (
    <View style={isOverlay ? styles.overlay : styles.screen} pointerEvents="box-none">
      <ScrollView style={isOverlay && styles.card} contentContainerStyle={styles.content}>
        <Icon icon="Browse" width={40} height={40} />
        <Text style={styles.name} accessibilityRole="header">
          {name}
        </Text>
        {Object.entries(props)
          .filter(([, value]) => value !== undefined)
          .map(([prop, value]) => (
            <View key={prop} style={styles.row}>
              <Text style={styles.prop}>{prop}</Text>
              <Text style={styles.value} numberOfLines={3}>
                {formatValue(value)}
              </Text>
            </View>
          ))}
        {goBack && <Button text={getLabel('back')} primary onPress={goBack} />}
      </ScrollView>
    </View>
  );
}

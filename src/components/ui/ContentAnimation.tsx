import type { ViewProps } from 'react-native';
import { useLayout } from '@/components/contexts/LayoutContext';
import { isAndroid } from '@/services/utilities';
import { Entrance } from './Entrance';

const DISTANCE = 20;

/** Slides content in from the trailing side. It also fades in, except on Android. */
export function ContentAnimation(props: ViewProps) {
  const { isRTL } = useLayout();
  const from = { x: isRTL ? -DISTANCE : DISTANCE, y: 0, opacity: isAndroid() ? 1 : 0 };
  return <Entrance {...props} from={from} duration={220} />;
}

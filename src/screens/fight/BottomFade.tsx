import { View } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { Gradient } from '@/components/ui/Gradient';

/** Fades the bottom of its parent, where a fighter's photo is cut off, into a colour. */
export const BottomFade = ({ height, colour }: { height: number; colour: string }) => (
  <View style={{ position: 'absolute', start: 0, end: 0, bottom: 0, height }}>
    <Gradient colors={[withOpacity(colour, 0), colour]} />
  </View>
);

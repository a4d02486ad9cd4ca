import { View } from 'react-native';
import type { WebPageProps } from './types';

/** Shows no page. Tests find it by its address and call its props. */
export const WebPage = ({ ref: _, uri, loadingView, ...props }: WebPageProps) => (
  <View {...props} testID={uri}>
    {loadingView}
  </View>
);

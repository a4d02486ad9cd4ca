import { View } from 'react-native';
import type { WebPageProps } from './types';

/** Loads no page. Tests find it by its URL and call its props. */
export const WebPage = ({ ref: _, uri, loadingView, ...props }: WebPageProps) => (
  <View {...props} testID={uri}>
    {loadingView}
  </View>
);

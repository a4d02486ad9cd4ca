import { View } from 'react-native';
import { ScreenWrapper } from '@/components/shell/ScreenWrapper';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { WebView } from '@/components/ui/WebView';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';

type Props = ScreenComponentProps<typeof Screens.EMBEDDED_WEB_PAGE>;

/** A web page as a pushed screen. It starts below the transparent top bar. */
export const EmbeddedWebPage = ({ componentId, link = '' }: Props) => (
  <ScreenWrapper componentId={componentId}>
    <View style={{ flex: 1, paddingTop: getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT }}>
      <WebView link={link} />
    </View>
  </ScreenWrapper>
);

/*
 * Shows the companion chat's web page in a padded pane, with the channel percent-encoded and the
 * token in the query.
 */
import { View } from 'react-native';
import { WebView } from '@/components/ui/WebView';
import { settings } from '@/config/settings';
import { styles } from './styles';

const { url, channel } = settings.companionChat;

export const CompanionChat = ({ token }: { token: string }) => (
  <View style={styles.chat}>
    <WebView link={`${url}/xeo/?channel=${encodeURIComponent(channel)}&jwt=${token}`} />
  </View>
);

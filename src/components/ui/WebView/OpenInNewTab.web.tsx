import { Text } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { getLabel } from '@/services/translations';
import { buildStyles } from './styles';

/** Many sites refuse to load in an iframe, so this link opens them in a new tab. */
export function OpenInNewTab({ link }: { link: string }) {
  const styles = buildStyles(useRealm().theme);
  if (URL.parse(link, location.href)?.host === location.host) return null;
  const target = { href: link, hrefAttrs: { target: '_blank', rel: 'noopener noreferrer' } };
  return (
    <Text {...target} role="link" style={styles.openInNewTab}>
      {getLabel('visitPage')}
    </Text>
  );
}

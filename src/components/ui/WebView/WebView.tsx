/*
 * Checks a link's scheme before any page is created, and shows an error message in place of a link
 * that is not http or https. An accepted link goes to the platform's page view together with the
 * views for loading and failure, and a new-tab link follows below it.
 */
import { type ComponentProps, memo } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { TestIDs } from '@/config/testIDs';
import { WebPage } from '@/platform/webPage';
import { getLabel, type LabelKey } from '@/services/translations';
import { Loader } from '../Loader';
import { VLKText } from '../VLKText';
import { OpenInNewTab } from './OpenInNewTab';
import { buildStyles } from './styles';

/**
 * The omitted props are set by the component itself, so a caller cannot pass them; the others
 * reach `WebPage` unchanged.
 */
interface Props extends Omit<ComponentProps<typeof WebPage>, 'uri' | 'loadingView' | 'errorView'> {
  link: string;
}

// Links come from the backend, and other schemes could run code or open local files.
const WEB_URL = /^https?:\/\//i;

/** Shows a web page in incognito mode. */
export const WebView = memo(({ link, ...props }: Props) =>
  !WEB_URL.test(link.trim()) ? (
    <ErrorView label="openlinkError" />
  ) : (
    <View style={{ flex: 1 }}>
      <WebPage
        {...props}
        uri={link}
        loadingView={<Loader />}
        errorView={<ErrorView label="connectionError" />}
      />
      <OpenInNewTab link={link} />
    </View>
  ),
);

/**
 * Serves both a refused link and a failed connection, so the test ID is the same for the two and
 * the label tells them apart.
 */
function ErrorView({ label }: { label: LabelKey }) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={styles.error}>
      <VLKText style={styles.errorText} testID={TestIDs.NO_RESULTS_FOUND_TEXT}>
        {getLabel(label).toUpperCase()}
      </VLKText>
    </View>
  );
}

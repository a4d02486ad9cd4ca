import { type ComponentProps, memo } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { TestIDs } from '@/config/testIDs';
import { WebPage } from '@/platform/webPage';
import { getLabel } from '@/services/translations';
import { Loader } from '../Loader';
import { VLKText } from '../VLKText';
import { OpenOutside } from './OpenOutside';
import { buildStyles } from './styles';

interface Props extends Omit<ComponentProps<typeof WebPage>, 'uri' | 'loadingView' | 'errorView'> {
  link: string;
}

/** A page of the web, in private. */
export const WebView = memo(({ link, ...props }: Props) => (
  <View style={{ flex: 1 }}>
    <WebPage {...props} uri={link} loadingView={<Loader />} errorView={<NoPage />} />
    <OpenOutside link={link} />
  </View>
));

function NoPage() {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={styles.noPage}>
      <VLKText style={styles.noPageText} testID={TestIDs.NO_RESULTS_FOUND_TEXT}>
        {getLabel('noResults').toUpperCase()}
      </VLKText>
    </View>
  );
}

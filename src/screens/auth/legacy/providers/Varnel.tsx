import { StyleSheet } from 'react-native';
import { LegacyAuthService } from '@/auth/legacy';
import { MainButton } from '@/components/forms/frame';
import { useAsyncPress } from '@/components/hooks/useAsyncPress';
import { TestIDs } from '@/config/testIDs';
import { links } from '@/platform/links';
import { callErrorAlert } from '@/services/alerts';
import { getLabel } from '@/services/translations';

/** Also without TLS, because mobile operators recognise their subscribers only there. */
const WEB_PAGE = /^https?:\/\//i;

async function openOperatorLogin() {
  try {
    const { url } = (await LegacyAuthService.getOauthUrl('varnel')).parsedData;
    if (!WEB_PAGE.test(url)) throw new Error('unsafeOperatorUrl');
    await links.open(url);
  } catch (error) {
    callErrorAlert(error);
  }
}

/** Opens the mobile operator's login page in the system browser. */
export function Varnel() {
  const { isLoading, onPress } = useAsyncPress(openOperatorLogin);
  return (
    <MainButton
      text={getLabel('mobileConnectTextMobile')}
      icon="MobileConnect"
      iconHeight={67}
      iconWidth={20}
      loading={isLoading}
      onPress={onPress}
      style={styles.button}
      textContainerStyle={styles.content}
      textStyle={styles.text}
      testID={TestIDs.VARNEL_LOGIN_BUTTON}
    />
  );
}

const BRAND_COLOR = '#02A9E0';

const styles = StyleSheet.create({
  button: { backgroundColor: BRAND_COLOR, borderColor: BRAND_COLOR },
  // The icon's frame is taller than its drawing, and must not stretch the button.
  content: { height: 36 },
  text: { marginStart: 10 },
});

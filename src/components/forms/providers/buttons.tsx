/*
 * Offers the sign-in choices that need no provider dialog of their own here: each passes its
 * label, icon and `onPress` to `LoginOption` and keeps no state.
 */
import { images } from '@/assets/images';
import { Icons } from '@/components/ui/Icon';
import { AppImage, ProgressiveImage } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { AuthenticationProvider } from '@/config/realm';
import { TestIDs } from '@/config/testIDs';
import { getLabel, getServerLabel } from '@/services/translations';
import { capitalizeFirstLetters } from '@/services/utilities';
import { LoginOption } from './LoginOption';

/**
 * As wide as the icon column of `LoginOption`. One button uses it as a style, the other spreads it
 * into width and height props.
 */
const LOGO_SIZE = { width: 28, height: 28 };

interface Props {
  onPress: () => void;
}

export const EmailButton = ({ onPress }: Props) => (
  <LoginOption
    text={getLabel('continueWithEmail')}
    icon={<Icons.Email fill={StyleMetrics.BLACK_COLOR} width={24} height={24} />}
    onPress={onPress}
    testID={TestIDs.LOGIN_OPTION_EMAIL}
  />
);

export const QiroButton = ({ onPress }: Props) => (
  <LoginOption
    text={getLabel('continueWithQiro')}
    icon={
      <AppImage
        source={images.qiroLogo}
        resizeMode="contain"
        tintColor={StyleMetrics.BLACK_COLOR}
        style={LOGO_SIZE}
      />
    }
    onPress={onPress}
    testID={TestIDs.LOGIN_OPTION_QIRO}
  />
);

/**
 * The label's key is put together at run time: a client name that is capitalized to "Acme" gives
 * `continueWithAcme`. Searching the code for such a key therefore won't find this use. A provider
 * without a client name passes an empty string to the helper instead of null or undefined.
 */
export const OpenIdButton = ({
  provider,
  onPress,
}: Props & { provider: AuthenticationProvider }) => (
  <LoginOption
    text={getServerLabel(`continueWith${capitalizeFirstLetters(provider.openIdClientName ?? '')}`)}
    icon={
      <ProgressiveImage source={{ uri: provider.logoUri }} resizeMode="contain" {...LOGO_SIZE} />
    }
    onPress={onPress}
  />
);

/*
 * Draws a team's name and logo side by side. Memoised, so a change of score or time alone does not
 * render it again.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { AppImage } from '@/components/ui/Image';
import { Text } from '@/components/ui/Text';
import { type FontProps, getFontStyle } from '../text';
import { styles } from './styles';

interface Props extends FontProps {
  team: string;
  logo: string;
  reverse?: boolean;
  imageSize?: number;
}

export const ScoreBannerTeam = memo(function ScoreBannerTeam({
  team,
  logo,
  reverse,
  imageSize = 28,
  ...font
}: Props) {
  // Reversing only flips the row's direction, so the logo comes first while the elements keep
  // their order.
  return (
    <View style={[styles.team, reverse && styles.reversed]}>
      <Text numberOfLines={1} style={[styles.name, getFontStyle(12, font)]}>
        {team}
      </Text>
      <AppImage
        source={logo}
        resizeMode="contain"
        style={{ width: imageSize, height: imageSize }}
      />
    </View>
  );
});

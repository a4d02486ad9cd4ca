/*
 * Draws one athlete's side of the statistics header: photo, fade, winner's badge and names. The
 * caller picks the kind of picture, so the same code serves both corners.
 */
import { View } from 'react-native';
import type { FighterMediaTypes } from '@/api/fight/enumerations';
import { getFighterImage } from '@/api/fight/fighterImage';
import type { LiveStatAthlete } from '@/api/liveStat';
import { useRealm } from '@/components/contexts/RealmContext';
import { AppImage } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { WinnerBadge } from '../Badges';
import { BottomFade } from '../BottomFade';
import { buildStyles } from './styles';

interface Props {
  athlete: LiveStatAthlete | undefined;
  mediaType: FighterMediaTypes;
}

export function Corner({ athlete, mediaType }: Props) {
  const styles = buildStyles(useRealm().theme);
  // An empty view with the same style keeps the place of a missing athlete, so the other parts of
  // the header stay where they are.
  if (!athlete) return <View style={styles.corner} />;
  const { firstName, lastName, images, winner } = athlete;
  // A missing list of images is treated as an empty one. Without an address only the image is left
  // out; the fade and the badge are still drawn.
  const uri = getFighterImage(images ?? [], mediaType);

  // Marked accessible so that a screen reader takes the photo and names as one element.
  return (
    <View accessible style={styles.corner}>
      <View style={styles.photo}>
        {!!uri && (
          <AppImage
            source={{ uri }}
            width={150}
            height="AUTO"
            resizeMode="contain"
            style={styles.photo}
          />
        )}
        <BottomFade height={100} colour={StyleMetrics.BLACK_COLOR} />
        {winner && <WinnerBadge />}
      </View>
      {!!firstName && <VLKText style={styles.firstName}>{firstName.toUpperCase()}</VLKText>}
      {!!lastName && <VLKText style={styles.lastName}>{lastName.toUpperCase()}</VLKText>}
    </View>
  );
}

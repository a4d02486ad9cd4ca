/*
 * Draws the top of the profile: a photo, a fade to black over it, and the names, ranking and
 * record in front. The order of the elements matters, because later ones are painted over earlier
 * ones.
 */
import { View } from 'react-native';
import type { Fighter } from '@/api/athlete';
import { withOpacity } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { Gradient } from '@/components/ui/Gradient';
import { AppImage } from '@/components/ui/Image';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { formatNickname } from '../fighterNames';
import { PlayerRanking } from '../PlayerRanking';
import { Figure } from './statistics';
import { buildStyles } from './styles';

const { BLACK_COLOR } = StyleMetrics;
/**
 * Runs from clear through nearly opaque to solid black, so the photo melts into black behind the
 * texts.
 */
const FADE = [withOpacity(BLACK_COLOR, 0), withOpacity(BLACK_COLOR, 0.85), BLACK_COLOR] as const;

/**
 * Any field may be missing. Names default to empty text, a missing nickname or image is left out,
 * and a missing count shows as a dash in Figure.
 */
export function ProfileHeader({
  firstName = '',
  lastName = '',
  nickname,
  image,
  rank,
  category,
  wins,
  losses,
  draws,
}: Partial<Fighter>) {
  const styles = buildStyles(useRealm().theme);
  // The margin pushes the header below the status bar and the top bar, since the screen's scroll
  // view adds no insets of its own.
  return (
    <View
      style={[styles.header, { marginTop: getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT }]}
    >
      {!!image && (
        <AppImage source={{ uri: image }} height={800} resizeMode="contain" style={styles.photo} />
      )}
      <View style={styles.fade}>
        <Gradient colors={FADE} />
      </View>
      <View style={styles.headerTexts}>
        <View style={styles.names}>
          {!!nickname && <VLKText style={styles.nickname}>{formatNickname(nickname)}</VLKText>}
          <View accessible role="heading" style={styles.fullName}>
            <VLKText style={styles.firstName}>{firstName.toUpperCase()}</VLKText>
            <VLKText style={styles.lastName}>{lastName.toUpperCase()}</VLKText>
          </View>
          <PlayerRanking rank={rank} category={category} />
        </View>
        <View style={styles.record}>
          <Figure label="wins" value={wins} />
          <Figure label="losses" value={losses} />
          <Figure label="draws" value={draws} />
        </View>
      </View>
    </View>
  );
}

/*
 * Draws the large block for one fight: a photo at each side, with the title, venue and button
 * between them, and both athletes' summaries below. The caller chooses the fight; this code only
 * adapts to its live flag, which adds the live badge and changes the button's label. The summaries
 * always describe the athletes, even after a result. The button passes the fight to openFight, as
 * the smaller rows do.
 */
import { View } from 'react-native';
import { FighterMediaTypes } from '@/api/fight/enumerations';
import { getFighterImage } from '@/api/fight/fighterImage';
import type { FightEventDetails, LiveStatAthlete } from '@/api/liveStat';
import { images } from '@/assets/images';
import { useRealm } from '@/components/contexts/RealmContext';
import { PlaceholderImage } from '@/components/ui/Image';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { LiveNow } from '../Badges';
import { BottomFade } from '../BottomFade';
import { AthleteSummary, describeAthlete } from './AthleteSummary';
import { type FightProps, openFight } from './openFight';
import { buildStyles } from './styles';

/** The live fight, or else the main event. */
export function LiveEventFeatured({
  venue,
  ...props
}: FightProps & Pick<FightEventDetails, 'venue'>) {
  // The venue has been split off in the parameters, so the remaining props are exactly what
  // openFight takes and can be passed on whole.
  const styles = buildStyles(useRealm().theme);
  const { red, blue, live, title } = props.fight;
  // Nothing is drawn unless both athletes are present, since the photos and the summaries below
  // read them without a check.
  if (!red || !blue) return null;

  // The city and country are filtered before they are joined, so a venue with only a country shows
  // no stray comma, and a missing venue leaves both lines empty.
  return (
    <View style={styles.featured}>
      <View style={styles.featuredRow}>
        <CornerPhoto athlete={red} isRed />
        <View style={styles.featuredCentre}>
          {live && <LiveNow />}
          <VLKText style={styles.featuredTitle}>{title}</VLKText>
          <View>
            <VLKText style={styles.venue}>{venue?.name}</VLKText>
            <VLKText style={styles.venue}>
              {[venue?.city, venue?.country].filter(Boolean).join(', ')}
            </VLKText>
          </View>
          <Touchable
            accessibilityRole="button"
            onPress={() => openFight(props)}
            hitSlop={6}
            style={styles.button}
          >
            <VLKText style={styles.buttonText}>
              {live ? getLabel('liveStats').toUpperCase() : getLabel('fightStats')}
            </VLKText>
          </Touchable>
        </View>
        <CornerPhoto athlete={blue} isRed={false} />
      </View>
      <View style={styles.featuredNames}>
        <AthleteSummary isLarge athlete={red} corner="red" details={describeAthlete(red)} />
        <AthleteSummary isLarge athlete={blue} corner="blue" details={describeAthlete(blue)} />
      </View>
    </View>
  );
}

/**
 * Serves both sides, with isRed deciding the picture and its placeholder together so that the two
 * match. The fade lies over the photo and takes the theme's background colour, unlike the black
 * one used in the rows.
 */
function CornerPhoto({ athlete, isRed }: { athlete: LiveStatAthlete; isRed: boolean }) {
  const { theme } = useRealm();
  // The corner selects a different kind of picture, not a mirrored copy of the same one.
  const mediaType = isRed ? FighterMediaTypes.RED_CORNER : FighterMediaTypes.BLUE_CORNER;
  return (
    <PlaceholderImage
      source={{ uri: getFighterImage(athlete.images ?? [], mediaType) }}
      placeholder={isRed ? images.profilePlaceholderRed : images.profilePlaceholderBlue}
      requestedImageWidth={250}
      containerStyle={buildStyles(theme).cornerPhoto}
    >
      <BottomFade height={80} colour={theme.colors.background} />
    </PlaceholderImage>
  );
}

/*
 * Draws the top of a match screen: the competition above a row of three cells, over a dimmed
 * background. The match comes from the store by its id, and `getTracks` reduces it to a list of
 * streams or videos. The number of tracks then decides what the cells hold, from two play buttons
 * down to the crests of both teams around a notice. A press on a button goes through the access
 * gate before a video opens.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContentId, ContentItem } from '@/api/contentModel';
import { type FootballMatchData, FootballMatchStatus, type FootballTeam } from '@/api/football';
import { withOpacity } from '@/assets/colours';
import { images } from '@/assets/images';
import { CardLive } from '@/components/catalogue/Card/badges';
import { useRealm } from '@/components/contexts/RealmContext';
import { LogoImage } from '@/components/football/LogoImage';
import { Icon } from '@/components/ui/Icon';
import { AppImage, ProgressiveImage } from '@/components/ui/Image';
import { Loader } from '@/components/ui/Loader';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { navigateToVideoIfHasAccess } from '@/routing/accessGate';
import { getLabel } from '@/services/translations';
import { isTablet } from '@/services/utilities';
import { FootballLiveStatSelectors } from '@/store/footballLiveStat/selectors';
import { useAppSelector } from '@/store/hooks';

interface Props {
  componentId: string;
  matchId?: ContentId;
}

/**
 * These are called as bare functions below, so they must not depend on `this`.
 */
const { getStoredMatch, isMatchLoading } = FootballLiveStatSelectors;

/** Offers up to two of the match's tracks. */
export function TrackHeader({ componentId, matchId }: Props) {
  const styles = buildStyles(useRealm().theme);
  const isLoading = useAppSelector(state => isMatchLoading(state, matchId));
  // The parts are selected one by one, so the header renders again only when one of these
  // references changes. A selector that built an object from them would return a new one on each
  // call.
  const matchData = useAppSelector(state => getStoredMatch(state, matchId)?.matchData);
  const homeTeam = useAppSelector(state => getStoredMatch(state, matchId)?.homeTeam);
  const awayTeam = useAppSelector(state => getStoredMatch(state, matchId)?.awayTeam);
  // Both are undefined until the match is stored. The competition row then has no text, but its
  // fixed height keeps the cells below from moving once the name or the logo arrives.
  const { name, horizontalImage } = matchData?.competition ?? {};

  // An audio track differs in its icon and label alone, and its press takes the same route as that
  // of a video.
  const renderButton = ({ id, type, audioOnly }: ContentItem) => (
    <Touchable
      onPress={() => navigateToVideoIfHasAccess(componentId, { id, type, matchId })}
      accessibilityRole="button"
      style={styles.button}
    >
      <View style={styles.disc}>
        <Icon icon={audioOnly ? 'AudioOnly' : 'Play'} width={20} height={20} />
      </View>
      <VLKText style={styles.text}>{getLabel(audioOnly ? 'listenLive' : 'watchNow')}</VLKText>
    </Touchable>
  );

  // Returns three nodes in every case, for the left, middle and right cell. While loading, the
  // sides are empty and the loader is in the middle. Two tracks go to the sides, whereas a single
  // one goes to the middle, between the crests. The loading check comes first, so that the notice
  // does not show before the match is known.
  function getCells(): ReactNode[] {
    if (isLoading) return [null, <Loader key="loader" />, null];
    // Tracks after the second are dropped: of three, the first two get buttons.
    const [first, second] = getTracks(matchData);
    if (first && second) {
      const badge = <CardLive containerStyle={styles.badge} />;
      return [renderButton(first), badge, renderButton(second)];
    }
    const notice = <VLKText style={styles.text}>{getLabel('noHighlightsAvailable')}</VLKText>;
    return [renderCrest(homeTeam), first ? renderButton(first) : notice, renderCrest(awayTeam)];
  }
  const [start, middle, end] = getCells();

  return (
    <View style={styles.header}>
      <AppImage source={images.tarnBackground} resizeMode="cover" style={styles.background} />
      <View style={styles.competition}>
        {horizontalImage ? (
          <View style={styles.competitionLogo} accessible role="img" aria-label={name}>
            <ProgressiveImage
              source={{ uri: horizontalImage }}
              resizeMode="contain"
              height={2 * LOGO_HEIGHT}
              style={styles.fill}
            />
          </View>
        ) : (
          <VLKText style={styles.text}>{name}</VLKText>
        )}
      </View>
      <View style={styles.cells}>
        <View style={styles.side}>{start}</View>
        <View style={styles.middle}>{middle}</View>
        <View style={styles.side}>{end}</View>
      </View>
    </View>
  );
}

/**
 * A missing team has no name to read out, so its crest is not an accessible element.
 */
const renderCrest = (team?: FootballTeam) => (
  <View accessible={!!team} role="img" aria-label={team?.name}>
    <LogoImage logoUrl={team?.logoImage} size={80} />
  </View>
);

/** The live streams of a match that is on or about to start, and otherwise its videos. */
export function getTracks({ matchStatus, events, vods }: FootballMatchData = {}) {
  // Without match data the parameter defaults to an empty object, so the status is undefined, this
  // is false and the result is an empty list.
  const isOn =
    matchStatus === FootballMatchStatus.LIVE || matchStatus === FootballMatchStatus.PRE_MATCH;
  // The length is tested because an empty array is truthy: a live match with no streams has to
  // fall through to its videos. A finished match gives its videos even if streams are still
  // listed.
  return isOn && events?.items?.length ? events.items : (vods?.items ?? []);
}

const { GUTTER, GUTTER_SMALL, GUTTER_X_SMALL } = StyleMetrics;
/**
 * Without `as const` the values would widen to `string`, which the style types reject.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The image gets twice this as its `height`, which is 80, while the row that frames it stays 40
 * high.
 */
const LOGO_HEIGHT = 40;

/**
 * A tablet gets a fixed header height, as 16:9 would grow too tall on a wide window. A phone that
 * is 360 wide gets 360 * 9 / 16 = 202.5. The logo's `fill` is needed because its frame is sized by
 * percentages.
 */
const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    header: {
      ...(isTablet ? { height: 200 } : { aspectRatio: 16 / 9 }),
      width: '100%',
      marginBottom: GUTTER_X_SMALL,
      backgroundColor: colors.background,
    },
    background: { ...StyleSheet.absoluteFill, opacity: 0.5 },
    competition: { ...centred, height: LOGO_HEIGHT, marginTop: GUTTER_SMALL },
    competitionLogo: { width: '50%', height: '100%' },
    fill: { width: '100%', height: '100%' },
    cells: {
      flex: 1,
      flexDirection: 'row',
      alignSelf: 'center',
      width: '100%',
      maxWidth: StyleMetrics.MAX_TABLET_CONTENT_WIDTH,
      paddingBottom: GUTTER,
    },
    side: { ...centred, flex: 1 },
    middle: { ...centred, width: 100 },
    badge: { position: 'relative', top: 0, right: 0 },
    button: { alignItems: 'center', gap: GUTTER_X_SMALL },
    disc: {
      ...centred,
      width: 60,
      height: 60,
      borderRadius: 30,
      backgroundColor: withOpacity(StyleMetrics.BLACK_COLOR, 0.4),
    },
    text: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      textAlign: 'center',
    },
  }),
);

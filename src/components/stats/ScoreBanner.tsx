/*
 * Draws a score on one line: a team, its score, a box with period and time, the other score and
 * the other team. ScoreBanner collects the font and image settings once and gives them to both
 * ScoreBannerTeam elements. The second one is reversed, so each logo sits beside its score and the
 * names are on the outside. The whole banner reads as one accessibility element.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/components/ui/Image';
import { Text } from '@/components/ui/Text';
import { BOLD } from '@/config/boldWeight';
import { STATS_UI_COLORS } from './colors';
import { baseText, type FontProps, getFontStyle } from './text';

interface Props extends FontProps {
  team1Name: string;
  team1Logo: string;
  team1Score: string;
  team2Name: string;
  team2Logo: string;
  team2Score: string;
  /**
   * Without it, or with an empty string, the box shows the time alone. The condition is turned
   * into a boolean because a bare string may not stand directly in a View.
   */
  period?: string;
  time: string;
  imageSize?: number;
}

export function ScoreBanner(props: Props) {
  const { period, time, font, fontSizeMultiplier, imageSize } = props;
  // Spread into separate props, so the memo of ScoreBannerTeam compares the values and not this
  // object, which is new on each render.
  const teamProps = { font, fontSizeMultiplier, imageSize };
  // Only the multiplier is passed on, so the scores follow the size setting but not the font prop.
  // The box below gets both.
  const scoreStyle = [styles.score, getFontStyle(16, { fontSizeMultiplier })];
  const boxFont = getFontStyle(12, props);

  return (
    <View style={styles.banner} accessible>
      <ScoreBannerTeam {...teamProps} team={props.team1Name} logo={props.team1Logo} />
      <Text style={scoreStyle}>{props.team1Score}</Text>
      <View style={styles.box}>
        {!!period && <Text style={[styles.period, boxFont]}>{period}</Text>}
        <Text style={[styles.time, boxFont]}>{time}</Text>
      </View>
      <Text style={scoreStyle}>{props.team2Score}</Text>
      <ScoreBannerTeam {...teamProps} team={props.team2Name} logo={props.team2Logo} reverse />
    </View>
  );
}

interface ScoreBannerTeamProps extends FontProps {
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
}: ScoreBannerTeamProps) {
  // The size passed to AppImage is double the drawn one, 56 against 28 by default; the style alone
  // sets the size on screen.
  return (
    <View style={[styles.team, reverse && styles.reversed]}>
      <Text numberOfLines={1} style={[styles.name, getFontStyle(12, font)]}>
        {team}
      </Text>
      <AppImage
        source={{ uri: logo }}
        resizeMode="contain"
        width={2 * imageSize}
        height={2 * imageSize}
        style={{ width: imageSize, height: imageSize }}
      />
    </View>
  );
});

/**
 * Equal flex on both teams keeps the box centred. The minimum of 62 leaves 62 - 28 - 10 = 24 for
 * the name beside a default logo and the name's margins. Only the name shrinks, cut to one line.
 */
const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center' },
  score: { ...baseText, minWidth: 30, textAlign: 'center' },
  // On a narrow phone, a long period goes above the time, so that no team code is cut.
  box: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 4,
    marginHorizontal: 8,
    paddingHorizontal: 6,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: STATS_UI_COLORS.darkGrey,
  },
  period: { ...baseText, opacity: 0.9 },
  time: { ...baseText, minWidth: 32, fontWeight: BOLD, textAlign: 'center', opacity: 0.9 },
  team: { flex: 1, minWidth: 62, flexDirection: 'row', alignItems: 'center' },
  reversed: { flexDirection: 'row-reverse' },
  name: { ...baseText, flexShrink: 1, marginHorizontal: 5, opacity: 0.6 },
});

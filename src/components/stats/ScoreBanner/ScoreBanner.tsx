/*
 * Lays out two teams, their scores and a central box with period and time on one line, read out as
 * one element. Names and logos are left to ScoreBannerTeam, which is mirrored for the second team.
 */
import { View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { type FontProps, getFontStyle } from '../text';
import { ScoreBannerTeam } from './ScoreBannerTeam';
import { styles } from './styles';

interface Props extends FontProps {
  team1Name: string;
  team1Logo: string;
  team1Score: string;
  team2Name: string;
  team2Logo: string;
  team2Score: string;
  period?: string;
  time: string;
  imageSize?: number;
}

export function ScoreBanner(props: Props) {
  const { period, time, font, fontSizeMultiplier, imageSize } = props;
  const teamProps = { font, fontSizeMultiplier, imageSize };
  // Leaves out the font on purpose of size only: the scores scale with the multiplier but ignore
  // the font prop.
  const scoreStyle = [styles.score, getFontStyle(16, { fontSizeMultiplier })];
  // Shared by period and time, so both change size and font together.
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

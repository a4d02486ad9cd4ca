import { View } from 'react-native';
import type { FootballTeam } from '@/api/football';
import { LogoImage } from '../LogoImage';
import { layout } from './styles';
import { TeamName } from './TeamName';

interface Props {
  team?: FootballTeam;
  isLeftSide?: boolean;
  showName?: boolean;
}

/** A crest next to the middle of a card, with the team's name on its outer side. */
export const TeamSide = ({ team, isLeftSide, showName = true }: Props) => (
  <View style={[layout.team, isLeftSide && layout.mirrored]}>
    <LogoImage logoUrl={team?.logoImage} />
    {showName && <TeamName name={team?.name} isLeftSide={isLeftSide} />}
  </View>
);

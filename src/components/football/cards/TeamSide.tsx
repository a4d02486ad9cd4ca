import { View } from 'react-native';
import type { FootballTeam } from '@/api/football';
import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { VLKText } from '@/components/ui/VLKText';
import { LogoImage } from '../LogoImage';
import { buildStyles, layout } from './styles';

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

/** The last word of a name gets a line of its own. */
function TeamName({ name = '', isLeftSide }: { name?: string; isLeftSide?: boolean }) {
  const styles = buildStyles(useRealm().theme);
  const textAlign = useTextAlign(isLeftSide ? 'RIGHT' : 'LEFT');
  return (
    <VLKText style={[styles.team, { textAlign }]} numberOfLines={2}>
      {name.replace(/(\w) (\w+)$/, '$1\n$2')}
    </VLKText>
  );
}

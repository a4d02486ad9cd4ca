import { memo } from 'react';
import type { BasketballPlayByPlayAction } from '@/api/basketball';
import { images } from '@/assets/images';
import { useRealm } from '@/components/contexts/RealmContext';
import { PlayByPlay } from '@/components/stats';
import { STATS_UI_COLORS } from '@/components/stats/colors';
import { getClockSeconds } from '@/services/dates';
import { getLabel } from '@/services/translations';
import { getOrdinal } from '@/services/utilities';
import { getOwn } from '@/utils/merge';
import type { GameTeam } from '../useGameTeams';
import { subTypeLabelMap } from './subTypeLabelMap';

interface Props {
  play: BasketballPlayByPlayAction;
  team?: GameTeam;
  isShaded: boolean;
}

export const PlayRow = memo(function PlayRow({ play, team, isShaded }: Props) {
  const { fonts } = useRealm().theme;
  const photo = play.playerProfilePicture || team?.logo;
  const subTypeLabel = getOwn(subTypeLabelMap, play.subType);

  return (
    <PlayByPlay
      backgroundColor={isShaded ? STATS_UI_COLORS.darkGrey : 'transparent'}
      logo={photo ? photo.replace('/original/', '/100x100/') : images.logo}
      header={play.playerName || team?.name || getOrdinal(play.period)}
      text={play.description || (subTypeLabel && getLabel(subTypeLabel))}
      code={team?.tricode ?? undefined}
      score={`${play.scoreHome} - ${play.scoreAway}`}
      period={getLabel('basketballPeriod', { periodNumber: play.period })}
      timeStamp={getClockSeconds(play.clock)}
      headerFont={fonts.secondaryBoldName}
      scoreFont={fonts.secondaryBoldName}
    />
  );
});

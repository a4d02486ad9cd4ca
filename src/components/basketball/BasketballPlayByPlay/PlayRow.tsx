/*
 * Turns one play into the props of the PlayByPlay row. Most of the work is choosing fallbacks,
 * since a play may lack a player, a team or a description. A map from play subtypes to label keys
 * supplies text when the feed gives none.
 */
import { memo } from 'react';
import type { BasketballPlayByPlayAction } from '@/api/basketball';
import { images } from '@/assets/images';
import { useRealm } from '@/components/contexts/RealmContext';
import { PlayByPlay } from '@/components/stats';
import { STATS_UI_COLORS } from '@/components/stats/colors';
import { getClockSeconds } from '@/services/dates';
import { getLabel, type LabelKey } from '@/services/translations';
import { getOrdinal } from '@/services/utilities';
import { getOwn } from '@/utils/merge';
import type { GameTeam } from '../useGameTeams';

interface Props {
  play: BasketballPlayByPlayAction;
  team?: GameTeam;
  isShaded: boolean;
}

/**
 * Memo compares props by identity, so a row is skipped when its play, team and shading are the
 * same as before.
 */
export const PlayRow = memo(function PlayRow({ play, team, isShaded }: Props) {
  const { fonts } = useRealm().theme;
  // Uses ||, so an empty picture address also falls back to the team's logo.
  const photo = play.playerProfilePicture || team?.logo;
  const subTypeLabel = getOwn(subTypeLabelMap, play.subType);

  // A photo path with '/original/' asks for the small size instead: 'a/original/7.png' becomes
  // 'a/100x100/7.png', and a path without that part is unchanged. With no photo at all, the
  // bundled logo is used. The header goes from player to team to the period's ordinal, and
  // getLabel runs only when a subtype label was found.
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

/**
 * Keys must equal the feed's subType exactly, hyphens included. Defined below the component, which
 * is fine because it is read during rendering, after the module has loaded.
 */
const subTypeLabelMap: Record<string, LabelKey> = {
  start: 'basketballActionStart',
  recovered: 'basketballActionRecovered',
  hook: 'basketballActionHook',
  jumpshot: 'basketballActionJumpshot',
  defensive: 'basketballActionDefensive',
  layup: 'basketballActionLayup',
  offensive: 'basketballActionOffensive',
  traveling: 'basketballActionTraveling',
  personal: 'basketballActionPersonal',
  'one-of-two': 'basketballActionOneOfTwo',
  'two-of-two': 'basketballActionTwoOfTwo',
  offensivefoul: 'basketballActionOffensiveFoul',
  other: 'basketballActionOther',
  badpass: 'basketballActionBadpass',
  'out-of-bounds': 'basketballActionOutOfBounds',
  out: 'basketballActionOut',
  in: 'basketballActionIn',
  full: 'basketballActionFull',
  'one-of-one': 'basketballActionOneOfOne',
  'one-of-three': 'basketballActionOneOfThree',
  'two-of-three': 'basketballActionTwoOfThree',
  'three-of-three': 'basketballActionThreeOfThree',
  end: 'basketballActionEnd',
  lostball: 'basketballActionLostball',
  officials: 'basketballActionOfficials',
  bloodrule: 'basketballActionBloodrule',
  short: 'basketballActionShort',
  shotclock: 'basketballActionShotclock',
  unknown: 'basketballActionUnknown',
};

/*
 * Renders one golfer of the leaderboard, with a flag and an expandable scorecard, and the line
 * that marks the missed cut. A row receives IDs and looks up the golfer and the selection in the
 * store by itself. `getRowValues` turns the golfer into column values, to which the flag is added
 * as one more column.
 */
import { memo, useMemo } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import {
  GolfPlayerItem,
  GolfPlayerItemData,
  type GolfPlayerItemField,
} from '@/components/stats/golf';
import { Divider } from '@/components/ui/Divider';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { GolfLeaderboardSelectors } from '@/store/golfLeaderboard/selectors';
import { DEFAULT_GOLF_LEADERBOARD_EXID } from '@/store/golfLeaderboard/types';
import { GolfScorecardSelectors } from '@/store/golfScorecard/slice';
import { useAppSelector } from '@/store/hooks';
import { CountryFlag } from '../CountryFlag';
import { GolfScorecardContainer } from '../GolfScorecardContainer';
import { getRowValues } from './rowValues';
import { styles } from './styles';

interface Props {
  /**
   * Selects the leaderboard in the store, and serves as the scorecard's tournament ID when the
   * golfer names none. With any key but the default one, the scorecard counts as live.
   */
  leaderboardKey: string;
  playerExid: string;
  /**
   * Keep this array and `onPress` the same between renders of the list: `memo` compares them by
   * reference, and new ones would re-render each row.
   */
  fields: readonly GolfPlayerItemField[];
  onPress: (playerExid: string) => void;
}

/** Reads its own golfer, so that a live update re-renders only the rows that it changes. */
export const GolferRow = memo(function GolferRow({
  leaderboardKey,
  playerExid,
  fields,
  onPress,
}: Props) {
  const player = useAppSelector(state =>
    GolfLeaderboardSelectors.getPlayer(state, leaderboardKey, playerExid),
  );
  // The selector returns a boolean, so a new selection re-renders the row that gains it and the
  // row that loses it, not the others.
  const isSelected = useAppSelector(
    state => GolfScorecardSelectors.getScorecardSelectedPlayerExid(state) === playerExid,
  );
  // Takes the first nationality; without any, both codes are undefined. With WAL as subdivision
  // and GBR as country, the Welsh flag is tried first and the British one is the fallback.
  const { countryCode, countryCodeSubdivision } = player?.nationalities?.[0] ?? {};
  // A flag keeps its first code, and a partial update can list a golfer before his nationality.
  const flag = useMemo(
    () => (
      <CountryFlag
        key={`${countryCodeSubdivision}/${countryCode}`}
        countryCode={countryCodeSubdivision}
        fallbackCode={countryCode}
      />
    ),
    [countryCode, countryCodeSubdivision],
  );
  // Must stay below the hooks, which React needs to run in the same order on each render, even
  // while the golfer is not in the store.
  if (!player) return null;

  return (
    <GolfPlayerItem
      id={playerExid}
      fields={fields}
      data={{ ...getRowValues(player), [GolfPlayerItemData.FLAG_COMPONENT]: flag }}
      isSelected={isSelected}
      onPress={onPress}
      FooterComponent={
        <GolfScorecardContainer
          playerExid={playerExid}
          tournamentExid={player.tournamentRef?.id ?? leaderboardKey}
          isLive={leaderboardKey !== DEFAULT_GOLF_LEADERBOARD_EXID}
        />
      }
    />
  );
});

/**
 * Takes its colour and font from the realm's theme. The label may not shrink, so the space for it
 * is taken from the line.
 */
export function MissedCutDivider() {
  const { colors, fonts } = useRealm().theme;
  return (
    <View style={styles.cut}>
      <Divider style={{ backgroundColor: colors.tertiary }}>
        <VLKText
          style={{ color: colors.tertiary, fontFamily: fonts.secondaryBoldName, flexShrink: 0 }}
        >
          {getLabel('golfMissedCut').toUpperCase()}
        </VLKText>
      </Divider>
    </View>
  );
}

/*
 * Draws the two buttons that choose between the home and the away line-up. The parent owns the
 * choice: it passes `shownSide` down and gets the pressed side back through `onPress`. Each tab
 * takes its team and formation from `getSide`, and the `isSmall` version adds the crest and its
 * own text style.
 */
import { View } from 'react-native';
import { FootballSide, type FootballTeam } from '@/api/football';
import { useRealm } from '@/components/contexts/RealmContext';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { LogoImage } from '../LogoImage';
import { getTeamColour } from '../team';
import { getFormationLabel, getSide, type LineUpProps, SIDES } from './sides';
import { buildStyles } from './styles';

interface TabsProps extends Pick<Props, 'isSmall' | 'onPress'> {
  data: LineUpProps['data'];
  shownSide: FootballSide;
}

/** The home and the away selector, each labelled with its formation. */
export function LineUpTabs({ data, shownSide, isSmall, onPress }: TabsProps) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={styles.tabs} role="tablist">
      {SIDES.map(side => {
        // The regular tab gets its border colour from `getTeamColour`; the small one takes the raw
        // `primaryColor`, which may be missing and then leaves the border of `activeTab` as it is.
        const { team, stats } = getSide(data, side);
        return (
          <LineUpTab
            key={side}
            highlight={isSmall ? team.primaryColor : getTeamColour(team)}
            isActive={side === shownSide}
            isSmall={isSmall}
            label={getFormationLabel(stats.teamFormation)}
            onPress={onPress}
            tabId={side}
            team={team}
          />
        );
      })}
    </View>
  );
}

interface Props {
  /** The colour of the border while the tab is active. */
  highlight?: string;
  isActive: boolean;
  /** The panel's version, which has the club's crest at its outer end. */
  isSmall?: boolean;
  /**
   * Empty when the side has no formation; the tab then shows no text, and its accessible name is
   * the team's name alone.
   */
  label: string;
  onPress: (side: FootballSide) => void;
  tabId: FootballSide;
  team: FootballTeam;
}

/**
 * Adds 12 to the touch height in all and nothing at the sides, where the other tab is.
 */
const HIT_SLOP = { top: 6, bottom: 6 };

/** Selects one side's line-up. */
function LineUpTab({ highlight, isActive, isSmall, label, onPress, tabId, team }: Props) {
  const styles = buildStyles(useRealm().theme);
  // Decides the mirroring: the away tab's content is reversed, which puts its crest at the
  // opposite end from the home one.
  const isHome = tabId === FootballSide.HOME;

  return (
    <Touchable
      activeOpacity={0.75}
      hitSlop={HIT_SLOP}
      onPress={() => onPress(tabId)}
      accessibilityRole="tab"
      aria-selected={isActive}
      aria-label={label ? `${team.name}, ${label}` : team.name}
      style={[
        styles.tab,
        isSmall && styles.smallTab,
        isHome ? styles.homeTab : styles.awayTab,
        isActive && styles.activeTab,
        isActive && !!highlight && { borderColor: highlight },
      ]}
    >
      <View style={[styles.tabContent, !isHome && styles.reversed]}>
        {isSmall && <LogoImage logoUrl={team.logoImage} size={20} />}
        <VLKText style={[styles.text, isSmall && styles.smallText, !isActive && styles.dimmed]}>
          {label}
        </VLKText>
      </View>
    </Touchable>
  );
}

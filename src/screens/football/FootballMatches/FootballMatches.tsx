/*
 * Switches between the fixtures and the results of the club under one header. The active tab is
 * held here and passed down: the header reports a tap, and the choice of list follows from the
 * state. Both lists get the same scroll ref and the same press handler, which opens the track
 * selection for the tapped match.
 */
import { useState } from 'react';
import { useScrollToTop } from '@/components/hooks/useScrollToTop';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { BelowTopBar } from '@/components/shell/BelowTopBar';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import { navigate, type ScreenComponentProps } from '@/navigation';
import { Fixtures, Results } from './fixturesAndResults';
import { MatchesHeader, type MatchesTab } from './MatchesHeader';

/** The coming fixtures and the past results of the user's club. */
export const FootballMatches = withScreenWrapper(
  ({ componentId, tabIndex }: ScreenComponentProps<typeof Screens.FOOTBALL_MATCHES>) => {
    const [activeTab, setActiveTab] = useState<MatchesTab>('fixtures');
    const listRef = useScrollToTop({ tabIndex, componentName: Screens.FOOTBALL_MATCHES });

    const openMatch = useStableCallback((matchId: string) =>
      navigate({ componentId, screen: Screens.MATCH_TRACK_SELECTION, passProps: { matchId } }),
    );
    // These are different component types, so a change of tab unmounts one list and mounts the
    // other, whose hooks then start afresh.
    const List = activeTab === 'fixtures' ? Fixtures : Results;

    return (
      <BelowTopBar>
        <MatchesHeader componentId={componentId} activeTab={activeTab} onTabChange={setActiveTab} />
        <List listRef={listRef} onPress={openMatch} />
      </BelowTopBar>
    );
  },
);

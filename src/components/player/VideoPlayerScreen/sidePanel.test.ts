import { SupportedFeatures } from '@/services/features';
import type { Video } from '@/store/video/types';
import * as panes from '../lazyPanes';
import { getSidePanel, hasExternalSideBar } from './sidePanel';

const channel = { programmingInfo: { channelId: 1 } };
const subEvents = [{}];
const from = (provider: string) => ({ externalDataProvider: { provider, id: '7' } });

afterEach(() => jest.restoreAllMocks());

test.each([
  [{ ...from('NBA'), eventSchedule: {} }, true, 'BasketballTabs', true],
  [from('NBA'), false, undefined, false],
  [from('SMT'), true, 'GolfLeaderboard', false],
  [{ eventSchedule: {}, subEvents }, true, 'DaySheet', true],
  [{ subEvents, epgId: 3 }, true, 'FightCard', true],
  [{ subEvents }, false, undefined, true],
  [{ ...channel, epgId: 3 }, true, 'ExternalEPG', true],
  [channel, true, 'EPGVertical', true],
  [{ subEvents: [] }, true, undefined, false],
])('%j with the sports switches %s', (fields, isOn, panel, isExternal) => {
  jest.replaceProperty(SupportedFeatures, 'config', {
    ...SupportedFeatures.config,
    showBasketballTabsAsVideoDetails: isOn,
    showGolfTabsAsVideoDetails: isOn,
    showSubEvents: isOn,
  });
  const video = { id: 1, type: 'LIVE', ...fields } as Video;
  const element = getSidePanel({ componentId: 'player', video, openVideo() {} });
  const [name] = Object.entries(panes).find(([, pane]) => pane === element?.type) ?? [];
  expect([name, hasExternalSideBar(video)]).toEqual([panel, isExternal]);
});

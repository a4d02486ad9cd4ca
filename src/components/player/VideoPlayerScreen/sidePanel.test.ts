import { SupportedFeatures } from '@/services/features';
import type { Video } from '@/store/video/types';
import { getSidePanelName, hasExternalSideBar } from './sidePanel';

const channel = { programmingInfo: { channelId: 1 } };
const subEvents = [{}];
const from = (provider: string) => ({ externalDataProvider: { provider, id: '7' } });

afterEach(() => jest.restoreAllMocks());

test.each([
  [{ ...from('NBA'), eventSchedule: {} }, true, 'basketball', true],
  [from('NBA'), false, undefined, false],
  [from('SMT'), true, 'golf', false],
  [{ eventSchedule: {}, subEvents }, true, 'daySheet', true],
  [{ subEvents, epgId: 3 }, true, 'fightCard', true],
  [{ subEvents }, false, undefined, true],
  [{ ...channel, epgId: 3 }, true, 'externalGuide', true],
  [channel, true, 'channelGuide', true],
  [{ subEvents: [] }, true, undefined, false],
])('%j with the sports switches %s', (fields, isOn, panel, isExternal) => {
  jest.replaceProperty(SupportedFeatures, 'config', {
    ...SupportedFeatures.config,
    showBasketballTabsAsVideoDetails: isOn,
    showGolfTabsAsVideoDetails: isOn,
    showSubEvents: isOn,
  });
  const video = { id: 1, type: 'LIVE', ...fields } as Video;
  expect([getSidePanelName(video), hasExternalSideBar(video)]).toEqual([panel, isExternal]);
});

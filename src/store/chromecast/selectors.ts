import { getActiveSession } from '@/store/session/selectors';
import type { RootState } from '@/store/slices';
import { ChromecastCastStates } from './types';

export const isDeviceBannerVisible = (state: RootState) =>
  Boolean(getActiveSession(state).tokens.authorisationToken) &&
  state.data.chromecast.castState !== ChromecastCastStates.NO_DEVICES_AVAILABLE;

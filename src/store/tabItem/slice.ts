import { bottomTabs } from '@/config/bottomTabs';

/** The tabs never change while the app runs. */
export const tabItemReducer = (state = bottomTabs) => state;

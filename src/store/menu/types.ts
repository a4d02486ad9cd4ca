import type { NavigationMenu } from '@/api/menu';

export interface MenuState {
  /** Absent until the first answer. */
  menus?: NavigationMenu[];
  isFetching: boolean;
  error: boolean;
}

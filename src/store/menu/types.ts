import type { NavigationMenu } from '@/api/menu';

export interface MenuState {
  /** Undefined until the first response. */
  menus?: NavigationMenu[];
  isFetching: boolean;
  error: boolean;
}

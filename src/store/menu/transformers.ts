import { type LegacyMenuItem, MenuLayoutType, MenuType, type NavigationMenu } from '@/api/menu';

export const MenuTransformer = {
  /** Wraps the legacy endpoint's plain list in a single menu. */
  normalizeLegacyData: (items: LegacyMenuItem[]): NavigationMenu[] => [
    {
      type: MenuType.PRIMARY,
      layout: MenuLayoutType.TOP_LEFT,
      items: items.map(item => ({
        ...item,
        data: { ...item.externalDataTable, view: item.externalDataTable?.title },
        style: { featured: item.featured },
      })),
    },
  ],
};

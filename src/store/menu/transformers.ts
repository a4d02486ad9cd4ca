import { type LegacyMenuItem, MenuLayoutType, MenuType, type NavigationMenu } from '@/api/menu';

export const MenuTransformer = {
  /** One menu of the entries that the older endpoint sends as a plain list. */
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

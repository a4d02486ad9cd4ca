export interface MenuItem {
  title: string;
  type: 'LIST_DATA' | 'OUTBOUND_LINK' | 'LINK_IN_CONTAINER' | 'SECTION' | 'VIEW';
  /** Featured entries are the main ones. */
  style?: { featured?: boolean };
  data: {
    type?: MenuItem['type'];
    view?: string;
    title?: string;
    section?: string;
    outboundLink?: string;
  };
}

export interface NavigationMenu {
  type: 'PRIMARY' | 'SECONDARY';
  layout:
    | 'TOP'
    | 'BOTTOM'
    | 'LEFT'
    | 'SIDEBAR'
    | 'TOP_LEFT'
    | 'TOP_RIGHT'
    | 'TOP_RIGHT_UTILITIES'
    | 'HAMBURGER'
    | 'FOLDER'
    | 'STANDALONE_PAGE';
  items: MenuItem[];
}

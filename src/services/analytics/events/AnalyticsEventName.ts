import type * as Catalogue from '.';

type Tables = typeof Catalogue;
type EventTable = Extract<keyof Tables, `${string}Events`>;
type CatalogueEventName = { [Table in EventTable]: Tables[Table][keyof Tables[Table]] }[EventTable];

/** Names that call sites build instead of taking them from a table. */
type CallSiteEventName =
  | `deeplink.${string}.opened`
  | 'widget.open.live'
  | 'calendar.add'
  | `VELKLABS_${string}`
  | `chromecast.expanded.${'open' | 'close' | 'disconnect' | 'settingsPressed' | 'rewind' | 'forward'}`
  | `chromecast.expanded.settings.${string}Pressed`
  | `chromecast.${'expanded' | 'mini'}.${'play' | 'pause' | 'restart'}`;

export type AnalyticsEventName = CatalogueEventName | CallSiteEventName;

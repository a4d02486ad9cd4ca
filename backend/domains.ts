import { account } from './account/account';
import { companionChat } from './companionChat/companionChat';
import { crashReports } from './crashReports/crashReports';
import type { Domain } from './domain';
import { labels } from './labels/labels';
import { logs } from './logs/logs';
import { menus } from './menus/menus';
import { news } from './news/news';
import { pictures } from './pictures/pictures';
import { promo } from './promo/promo';
import { assets } from './realms/assets';
import { realms } from './realms/realms';
import { realtime } from './realtime/realtime';
import { login } from './sessions/login';
import { texts } from './texts/texts';

/** Everything that the backend answers. A new domain is a folder and a line here. */
export const domains: Domain[] = [
  realms,
  labels,
  login,
  account,
  menus,
  texts,
  news,
  promo,
  pictures,
  assets,
  realtime,
  crashReports,
  logs,
  companionChat,
];

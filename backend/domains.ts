import { account } from './account/account';
import { signUpForm } from './account/signUpForm';
import { basketball } from './basketball/basketball';
import { catalogue } from './catalogue/catalogue';
import { companionChat } from './companionChat/companionChat';
import { crashReports } from './crashReports/crashReports';
import { overrides } from './dev/overrides';
import type { Domain } from './domain';
import { athletes } from './fight/athletes';
import { fightStats } from './fight/fightStats';
import { football } from './football/football';
import { golf } from './golf/golf';
import { images } from './images/images';
import { labels } from './labels/labels';
import { logs } from './logs/logs';
import { ads } from './media/ads';
import { media } from './media/media';
import { qualityAnalytics } from './media/qualityAnalytics';
import { menus } from './menus/menus';
import { news } from './news/news';
import { pages } from './pages/pages';
import { partitions } from './partitions/partitions';
import { promo } from './promo/promo';
import { push } from './push/push';
import { assets } from './realms/assets';
import { realms } from './realms/realms';
import { realtime } from './realtime/realtime';
import { search } from './search/search';
import { login } from './sessions/login';
import { tvSignIn } from './sessions/tvSignIn';
import { simulatorControls } from './simulator/controls';
import { texts } from './texts/texts';
import { web } from './web/web';

/** A domain's routes are served once it is listed here. */
export const domains: Domain[] = [
  realms,
  labels,
  login,
  tvSignIn,
  account,
  signUpForm,
  partitions,
  catalogue,
  athletes,
  football,
  fightStats,
  basketball,
  golf,
  simulatorControls,
  menus,
  texts,
  news,
  promo,
  push,
  images,
  assets,
  pages,
  media,
  ads,
  qualityAnalytics,
  search,
  realtime,
  crashReports,
  logs,
  companionChat,
  overrides,
  web,
];

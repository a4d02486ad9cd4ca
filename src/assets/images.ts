import type { ImageSourcePropType } from 'react-native';
import { realmLogos } from './realmLogos';

const landingBg = require('./images/landingBg.jpg');

const tabIcons = {
  browse: require('./images/tabs/browse.png'),
  browseFilled: require('./images/tabs/browseFilled.png'),
  catalog: require('./images/tabs/catalog.png'),
  epg: require('./images/tabs/epg.png'),
  epgFilled: require('./images/tabs/epgFilled.png'),
  epgVideo: require('./images/tabs/epgVideo.png'),
  glove: require('./images/tabs/glove.png'),
  gloveFilled: require('./images/tabs/gloveFilled.png'),
  home: require('./images/tabs/home.png'),
  homeFilled: require('./images/tabs/homeFilled.png'),
  liveStat: require('./images/tabs/liveStat.png'),
  liveStatFilled: require('./images/tabs/liveStatFilled.png'),
  news: require('./images/tabs/news.png'),
  newsFilled: require('./images/tabs/newsFilled.png'),
  ppv: require('./images/tabs/ppv.png'),
  ppvFilled: require('./images/tabs/ppvFilled.png'),
  schedule: require('./images/tabs/schedule.png'),
  scheduleFilled: require('./images/tabs/scheduleFilled.png'),
  search: require('./images/tabs/search.png'),
  searchFilled: require('./images/tabs/searchFilled.png'),
  standings: require('./images/tabs/standings.png'),
  standingsFilled: require('./images/tabs/standingsFilled.png'),
  watch: require('./images/tabs/watch.png'),
  watchFilled: require('./images/tabs/watchFilled.png'),
};

export type TabIconName = keyof typeof tabIcons;

const fixed = {
  account: require('./images/account.png'),
  chevronLeft: require('./images/chevronLeft.png'),
  chevronRight: require('./images/chevronRight.png'),
  close: require('./images/close.png'),
  footballTeamPlaceholderLogo: require('./images/footballTeamPlaceholderLogo.png'),
  headshotPlaceholder: require('./images/headshotPlaceholder.png'),
  menu: require('./images/menu.png'),
  posterPlaceholder: require('./images/posterPlaceholder.png'),
  profilePlaceholderBlue: require('./images/profilePlaceholderBlue.png'),
  profilePlaceholderRed: require('./images/profilePlaceholderRed.png'),
  qiroLogo: require('./images/qiroLogo.png'),
  sponsorLogo: require('./images/sponsorLogo.png'),
  tarnBackground: require('./images/tarnBackground.jpg'),
};

// A realm's theme can replace these.
const themed = {
  ...realmLogos,
  heroBg: landingBg,
  landingBg,
  loaderRed: require('./images/loaderRed.png'),
  playlistPlaceholder: require('./images/playlistPlaceholder.png'),
  sectionThumbnail: require('./images/sectionThumbnail.png'),
  videoPlaceholder: require('./images/videoPlaceholder.png'),
};

/** A bundled image, or the URI of a file that replaces it. */
export type ImageSource = ImageSourcePropType | string;

type Images = Record<keyof typeof fixed, ImageSourcePropType> &
  Record<keyof typeof themed, ImageSource> & { tabIcons: Record<string, ImageSourcePropType> };

export const images: Images = { ...fixed, ...themed, tabIcons };

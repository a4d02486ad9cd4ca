import type { ValueOf } from '@/utils/valueOf';
import type { EventParams } from './types';

const EUserStatus = { LOGGED_IN: 'logged in', NOT_LOGGED_IN: 'not logged in' } as const;

const EPageProperties = {
  PAGE_INFO: 'pageInfo',
  CATEGORY: 'category',
  ATTRIBUTES: 'attributes',
  CONTENT: 'content',
  INTERNAL_SEARCH: 'internalSearch',
} as const;

interface DataLayer {
  page: {
    pageInfo: EventParams;
    category: EventParams;
    attributes: EventParams;
    content?: EventParams;
    internalSearch?: EventParams;
  };
  internalCampaign: { impressionid?: string };
  user: {
    profile?: {
      attributes: { userStatus: ValueOf<typeof EUserStatus> };
      profileInfo: { profileID: string };
    };
  };
  socialInteraction: EventParams;
  error: { name?: string };
}

interface PageLoad {
  pageType: string;
  channel: string;
  country: string;
  language: string;
  userStatus: boolean;
  profileID: string;
  brand: string;
  lob: string;
  platform: string;
  siteSection1: string;
  siteSection2: string;
}

/** The data layer for tag managers: the current page and user. */
export class DigitalDataConstructor {
  digitalData: DataLayer = {
    page: { pageInfo: {}, category: {}, attributes: {} },
    internalCampaign: {},
    user: {},
    socialInteraction: {},
    error: {},
  };

  private setPage(property: ValueOf<typeof EPageProperties>, values?: EventParams) {
    const { page } = this.digitalData;
    this.digitalData.page = { ...page, [property]: values && { ...page[property], ...values } };
  }

  setPageInfo = (values: EventParams) => this.setPage(EPageProperties.PAGE_INFO, values);
  setPageCategory = (values: EventParams) => this.setPage(EPageProperties.CATEGORY, values);
  setPageAttributes = (values: EventParams) => this.setPage(EPageProperties.ATTRIBUTES, values);
  setPageContent = (values: EventParams) => this.setPage(EPageProperties.CONTENT, values);
  resetPageContent = () => this.setPage(EPageProperties.CONTENT);
  setPageInternalSearch = (values: EventParams) =>
    this.setPage(EPageProperties.INTERNAL_SEARCH, values);
  resetPageInternalSearch = () => this.setPage(EPageProperties.INTERNAL_SEARCH);

  setPageLoadAttributes({
    pageType,
    country,
    language,
    userStatus,
    profileID,
    ...category
  }: PageLoad) {
    this.setPageInfo({ pageType });
    this.setPageCategory(category);
    this.setPageAttributes({ country, language });
    this.setUserProfile(userStatus, profileID);
  }

  setUserProfile(isLoggedIn: boolean, profileId = '') {
    const userStatus = isLoggedIn ? EUserStatus.LOGGED_IN : EUserStatus.NOT_LOGGED_IN;
    this.digitalData.user = {
      profile: { attributes: { userStatus }, profileInfo: { profileID: profileId } },
    };
  }

  /** Appends to any earlier reasons. */
  setErrorReason(reason: string) {
    const { name } = this.digitalData.error;
    this.digitalData.error = { name: name ? `${name}, ${reason}` : reason };
  }

  resetErrorReason() {
    this.digitalData.error = {};
  }
}

/*
 * Keeps one nested record of the page, user, campaign and errors, which the setters update in
 * place of the caller. Page setters go through `setPage`, which merges new values into a section,
 * while the user is replaced as a whole. Error reasons build up in a single string until they are
 * reset.
 */
import type { ValueOf } from '@/utils/valueOf';
import type { Parameters } from './types';

/**
 * `as const` keeps the two strings as literal types, which `userStatus` below builds on.
 */
export const EUserStatus = { LOGGED_IN: 'logged in', NOT_LOGGED_IN: 'not logged in' } as const;

interface DigitalDataRecord {
  page: {
    pageInfo: Parameters;
    category: Parameters;
    attributes: Parameters;
    content?: Parameters;
    internalSearch?: Parameters;
  };
  internalCampaign: { impressionid?: string };
  user: {
    profile?: {
      attributes: { userStatus: ValueOf<typeof EUserStatus> };
      profileInfo: { profileID: string };
    };
  };
  socialInteraction: Parameters;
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

/** Where the user is and who, in the form that tag managers read. */
export class DigitalData {
  digitalData: DigitalDataRecord = {
    page: { pageInfo: {}, category: {}, attributes: {} },
    internalCampaign: {},
    user: {},
    socialInteraction: {},
    error: {},
  };

  private setPage(member: keyof DigitalDataRecord['page'], values?: Parameters) {
    const { page } = this.digitalData;
    // Later values win and other keys stay: `{ country: 'ES' }` followed by `{ language: 'es' }`
    // leaves both. Without `values` the section becomes undefined, which is how the reset methods
    // work. Spreading a section that is still undefined is allowed and adds nothing.
    this.digitalData.page = { ...page, [member]: values && { ...page[member], ...values } };
  }

  setPageInfo = (values: Parameters) => this.setPage('pageInfo', values);
  setPageCategory = (values: Parameters) => this.setPage('category', values);
  setPageAttributes = (values: Parameters) => this.setPage('attributes', values);
  setPageContent = (values: Parameters) => this.setPage('content', values);
  resetPageContent = () => this.setPage('content');
  setPageInternalSearch = (values: Parameters) => this.setPage('internalSearch', values);
  resetPageInternalSearch = () => this.setPage('internalSearch');

  setPageLoadAttributes({
    pageType,
    country,
    language,
    userStatus,
    profileID,
    ...category
  }: PageLoad) {
    this.setPageInfo({ pageType });
    // `category` is what the destructuring left over: channel, brand, lob, platform and the two
    // site sections. A new field in `PageLoad` lands here too unless it is named above.
    this.setPageCategory(category);
    this.setPageAttributes({ country, language });
    this.setUserProfile(userStatus, profileID);
  }

  setUserProfile(isLoggedIn: boolean, profileID = '') {
    const userStatus = isLoggedIn ? EUserStatus.LOGGED_IN : EUserStatus.NOT_LOGGED_IN;
    this.digitalData.user = {
      profile: { attributes: { userStatus }, profileInfo: { profileID } },
    };
  }

  /** Several reasons stand one after another. */
  setErrorReason(reason: string) {
    const { name } = this.digitalData.error;
    this.digitalData.error = { name: name ? `${name}, ${reason}` : reason };
  }

  resetErrorReason() {
    // With no name left, the next reason starts the string again without a comma.
    this.digitalData.error = {};
  }
}

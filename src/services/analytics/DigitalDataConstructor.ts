/*
 * Maintains the state that `AnalyticsProvider` inherits and updates alongside its vendor reports.
 * The page is divided into sections that grow by merging, and the optional ones can be cleared
 * separately. User and error objects are replaced on each change, so code that holds an earlier
 * one does not see the new values.
 */
import type { EventParams } from './types';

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
      attributes: { userStatus: 'logged in' | 'not logged in' };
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

  private setPage(property: keyof DataLayer['page'], values?: EventParams) {
    const { page } = this.digitalData;
    // The outer spread carries the other sections over; the inner one merges into the chosen
    // section. An empty object therefore changes nothing, while an omitted `values` clears the
    // section.
    this.digitalData.page = { ...page, [property]: values && { ...page[property], ...values } };
  }

  setPageInfo = (values: EventParams) => this.setPage('pageInfo', values);
  setPageCategory = (values: EventParams) => this.setPage('category', values);
  setPageAttributes = (values: EventParams) => this.setPage('attributes', values);
  setPageContent = (values: EventParams) => this.setPage('content', values);
  resetPageContent = () => this.setPage('content');
  setPageInternalSearch = (values: EventParams) => this.setPage('internalSearch', values);
  resetPageInternalSearch = () => this.setPage('internalSearch');

  setPageLoadAttributes({
    pageType,
    country,
    language,
    userStatus,
    profileID,
    ...category
  }: PageLoad) {
    // These calls merge, so content and internal search from an earlier page remain until their
    // own reset methods run.
    this.setPageInfo({ pageType });
    this.setPageCategory(category);
    this.setPageAttributes({ country, language });
    this.setUserProfile(userStatus, profileID);
  }

  setUserProfile(isLoggedIn: boolean, profileId = '') {
    const userStatus = isLoggedIn ? 'logged in' : 'not logged in';
    // Replaces the whole profile: leaving out `profileId` stores an empty id and does not keep the
    // previous one.
    this.digitalData.user = {
      profile: { attributes: { userStatus }, profileInfo: { profileID: profileId } },
    };
  }

  /** Appends to any earlier reasons. */
  setErrorReason(reason: string) {
    const { name } = this.digitalData.error;
    // 'offline' followed by 'timeout' gives 'offline, timeout'; the first reason gets no
    // separator.
    this.digitalData.error = { name: name ? `${name}, ${reason}` : reason };
  }

  resetErrorReason() {
    this.digitalData.error = {};
  }
}

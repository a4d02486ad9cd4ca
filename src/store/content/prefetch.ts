import isEqual from 'fast-deep-equal';
import { type AnySectionResponse, ContentApi, type SectionRequest } from '@/api/content';
import { getLanguage } from '@/services/translations';
import { contentInitialState } from './initialState';
import { buildSectionRequest } from './sectionRequest';

interface HeadStart {
  request: SectionRequest;
  language: string;
  answer: Promise<AnySectionResponse>;
}

let headStart: HeadStart | undefined;

/** Asks for a section whose page is not there yet, as the page will. */
export function prefetchSection(asked: SectionRequest) {
  const request = buildSectionRequest(contentInitialState, asked, false);
  const answer = ContentApi.getSection(request);
  headStart = { request, language: getLanguage(), answer };
  // Whoever comes for it asks again.
  answer.catch(() => {});
}

/** What was asked for ahead serves the request that comes next, if it is the same. */
export function getSection(request: SectionRequest) {
  const ahead = headStart;
  headStart = undefined;
  if (ahead?.language !== getLanguage() || !isEqual(ahead.request, request)) {
    return ContentApi.getSection(request);
  }
  return ahead.answer.catch(() => ContentApi.getSection(request));
}

/*
 * Times validation, normalisation, storing and selection on a store with 10,000 videos, and checks
 * that unrelated changes leave the selected rows alone. Two sections are stored first, and `home`
 * is then selected once to fill the selector's cache. The timed steps share that store and
 * selector and run in order, so later ones see the state that earlier ones left. The final
 * identity check covers all the dispatches in between.
 */
import type { RawBucket } from '@/api/contentModel';
import { bucketSchema, list } from '@/api/contentModel/schemas';
import { ContentActions } from '@/store/content/actions';
import { ContentSelectors } from '@/store/content/selectors';
import { ContentTransformers } from '@/store/content/transformers';
import { LiveEventActions } from '@/store/liveEvent/actions';
import { createTestStore } from '@/testing/createTestStore';
import { measure } from './measure';

const numbers = (length: number) => Array.from({ length }, (_, index) => index);

const video = (id: number) => ({
  id,
  type: 'VOD' as const,
  title: `The film with the number ${id}`,
  description: 'What happens in it, in a sentence or two that a card shows below the title.',
  thumbnailUrl: `https://pictures.example/${id}.jpg`,
  accessLevel: 'GRANTED' as const,
  maxHeight: 1080,
  duration: 5400,
  contentDownload: { permission: 'ALLOWED' as const },
});

/** Buckets of 20 videos each, with ids from `firstId`. */
const buckets = (length: number, firstId: number): RawBucket[] =>
  numbers(length).map(bucket => ({
    exid: `${firstId}-${bucket}`,
    type: 'VOD_VIDEO',
    contentList: numbers(20).map(item => video(firstId + bucket * 20 + item)),
  }));

const paging = { lastSeen: 'end', moreDataAvailable: false };
/**
 * Home takes the ids 0 to 399 (20 buckets of 20) and browse 400 to 9999 (480 of 20). The ranges
 * must not overlap, or the store would hold fewer than 10,000 items.
 */
const home = { section: 'home', buckets: buckets(20, 0), paging };
const browse = { section: 'browse', buckets: buckets(480, 400), paging };

test('the catalogue in the store', () => {
  const store = createTestStore();
  store.dispatch(ContentActions.fetchContentSuccess(browse));
  store.dispatch(ContentActions.fetchContentSuccess(home));
  expect(Object.keys(store.getState().content.contents)).toHaveLength(10_000);

  // One selector instance serves all the selections, because a new one would start without a
  // cached result.
  const getRows = ContentSelectors.makeGetSectionBucketsDenormalized();
  const select = () => getRows(store.getState(), 'home');
  const rows = select();
  let changes = 0;
  const changeElsewhere = () => {
    // The last video of browse, so no row of home contains it. The counter gives it a new title on
    // every call, so that each dispatch is a real change.
    const item = { ...video(9999), title: `Renamed ${changes++} times` };
    store.dispatch(ContentActions.fetchContentByIdSuccess(item));
  };

  measure('validate a section page of 20 buckets with 20 items', () =>
    list(bucketSchema)(home.buckets),
  );
  measure('normalise a section page of 20 buckets with 20 items', () =>
    ContentTransformers.normalizeData(home.buckets),
  );
  measure('store that page again, unchanged, among 10,000 items', () =>
    store.dispatch(ContentActions.fetchContentSuccess(home)),
  );
  measure('change one of 10,000 items', changeElsewhere);
  measure('dispatch an action of another domain with 10,000 items', () =>
    store.dispatch(LiveEventActions.incrementCount(1)),
  );
  measure('select the section again after a change of another domain', select, () =>
    store.dispatch(LiveEventActions.incrementCount(1)),
  );
  measure('select the section again after a change of an item elsewhere', select, changeElsewhere);
  // Compares by identity: equal rows in a new array would fail, and would make components that
  // depend on them render again.
  expect(select()).toBe(rows);
});

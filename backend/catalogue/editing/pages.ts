/*
 * Makes heroes and rows from the content of a catalogue and stores them as named sections. The
 * makers only return objects; `section` is what writes them to the catalogue. A row keeps its
 * content as a function of the offer, so what depends on the user, such as liked channels, is
 * worked out when the list is asked for. A playlist must be in the catalogue before `feature` is
 * called for it, because its videos are looked up at once.
 */
import type {
  CallToAction,
  ContentItem,
  OriginalBucketType,
  RawItem,
  RowTypeData,
} from '@/api/contentModel';
import type { IconName } from '../../pictures/icons';
import type { PictureKind } from '../../pictures/kinds';
import { FAVOURITE_CHANNELS, type Hero, type Offer, type Row, type Section } from '../model';
import type { Tools } from './tools';

type RowLook = RowTypeData & Pick<Row, 'categories' | 'backgroundVideoState'> & { icon?: IconName };
type Slide = Partial<Hero> & { title: string; description: string; scene: PictureKind };

const CATEGORY_ICONS: readonly IconName[] = ['tv', 'news', 'ball', 'smile', 'music'];

/** Arranges what a catalogue has into sections. */
export function pageMaker({ catalogue, say, picture }: Tools) {
  // The first hero gets 1 and the first row 301. Both counters run on from section to section,
  // which keeps the numbers unique within one catalogue.
  const ids = { hero: 0, row: 300 };

  const backdrop = (kind: PictureKind, seed: string) => ({
    imageUrl: picture(kind, seed),
    gradientTop: true,
    gradientBottom: true,
    gradientLeft: false,
    gradientRight: false,
  });

  /** The button of a hero or a banner. */
  const watch = (
    { type, id, title, accessLevel }: ContentItem,
    text = 'Watch now',
  ): CallToAction => {
    const event = { type, id, title, accessLevel };
    return { ctaText: say(text), link: { type: 'ContentLink', event } };
  };

  function row(
    name: string,
    type: OriginalBucketType,
    content: RawItem[] | ((offer: Offer) => RawItem[]),
    { icon = 'play', categories, backgroundVideoState, ...look }: RowLook = {},
  ): Row {
    // `look` comes after the defaults and can replace them; its title and description then follow
    // once more in translation. `exid` stays empty until `section` numbers the row.
    return {
      exid: '',
      name: say(name),
      iconUrl: picture('icon', icon),
      type,
      rowTypeData: {
        rowType: 'BASIC',
        rowCount: 1,
        playlistImageType: 'NONE',
        displayPosters: false,
        hideMetadata: false,
        videoDurationDisplayMode: 'SHOW',
        ...look,
        ...(look.title && { title: say(look.title) }),
        ...(look.description && { description: say(look.description) }),
      },
      list: typeof content === 'function' ? content : () => content,
      ...(categories && { categories }),
      ...(backgroundVideoState && { backgroundVideoState }),
    };
  }

  /** A playlist as a row with a banner of its own. */
  const feature = (list: ContentItem, scene: PictureKind, look: RowLook = {}) =>
    row(list.title ?? '', 'VOD_PLAYLIST', catalogue.playlists.get(Number(list.id))?.vods ?? [], {
      icon: 'star',
      rowType: 'FEATURED',
      description: list.description,
      primaryCta: watch(list, 'See them all'),
      background: backdrop(scene, list.title ?? ''),
      ...look,
    });

  /** A guide to all channels, or what they show now and next. Those that the user likes come first. */
  function guide(
    name: string,
    type: 'EPG' | 'EPG_NOW_NEXT',
    categories: readonly string[],
    look: RowLook = {},
  ) {
    // A liked channel is listed twice, as a favourite and in its own category. If A is in category
    // 2 and B, which is liked, in category 1, two categories give B as a favourite, then B, then
    // A. A channel whose category has no title here shows up only if it is liked.
    const list = ({ channels }: Offer) => {
      const all = channels();
      const liked = all.filter(({ favourite }) => favourite);
      return [
        ...liked.map(channel => ({ ...channel, categoryId: FAVOURITE_CHANNELS })),
        ...categories.flatMap((_, index) =>
          all.filter(({ categoryId }) => categoryId === index + 1),
        ),
      ];
    };
    // Categories are numbered from 1 in the order of their titles, so changing that order moves
    // channels under another title.
    return row(name, type, list, {
      icon: 'tv',
      categories: [
        { categoryId: FAVOURITE_CHANNELS, title: null, iconUrl: picture('icon', 'heart') },
        ...categories.map((title, index) => ({
          categoryId: index + 1,
          title: say(title),
          iconUrl: picture('icon', CATEGORY_ICONS[index] ?? 'tv'),
        })),
      ],
      ...look,
    });
  }

  function hero({ title, description, scene, tagline, ...slide }: Slide): Hero {
    // `slide` is spread last: it can replace the alignment or the background, and its texts are
    // not translated. The tagline is, part by part between its commas.
    ids.hero += 1;
    return {
      heroId: ids.hero,
      enabled: true,
      background: backdrop(scene, title),
      title: say(title),
      description: say(description),
      ...(tagline && { tagline: tagline.split(',').map(say).join(',') }),
      alignmentHorizontal: 'LEFT',
      alignmentVertical: 'BOTTOM',
      textAlignment: 'LEFT',
      ...slide,
    };
  }

  return {
    row,
    guide,
    hero,
    feature,
    backdrop,
    watch,

    section(name: string, { heroes = [], rows = [], hasShortcuts = false }: Partial<Section>) {
      // Rows are copied, so the same row can stand in several sections and has a number of its own
      // in each.
      const numbered = rows.map(it => {
        ids.row += 1;
        return { ...it, exid: String(ids.row) };
      });
      catalogue.sections.set(name, { heroes, rows: numbered, hasShortcuts });
    },

    /** One row for each day with events; the app gives them their dates as titles. */
    schedule: () =>
      Array.from({ length: 12 }, (_, index) =>
        row('Later', 'UPCOMING', ({ days }) => days()[index] ?? [], { icon: 'calendar' }),
      ),

    /** A square card that opens another section. */
    sectionLink: (sectionName: string, title: string, scene: PictureKind): ContentItem => ({
      id: `link-${sectionName}`,
      type: 'SECTION_LINK',
      sectionName,
      title: say(title),
      thumbnailUrl: picture(scene, title),
    }),

    // The section is not looked up, so it can be linked before it has been made.
    open: (section: string, text: string): CallToAction => ({
      ctaText: say(text),
      link: { type: 'SectionNameLink', name: section },
    }),
  };
}

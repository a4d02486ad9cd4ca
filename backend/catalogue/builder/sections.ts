/*
 * Composes the pages of the app: rows and heroes are plain objects that `section` numbers and
 * stores in the catalogue under a name. A row holds a function instead of a fixed list, so that
 * its content can depend on the viewer at request time, as guides and the schedule do. Buttons and
 * section links describe where they lead by item or by section name.
 */
import type {
  ContentItem,
  CtaData,
  OriginalBucketType,
  RawItem,
  RowTypeData,
} from '@/api/contentModel';
import type { IconName } from '../../images/icons';
import { shaded } from '../../images/imageUrl';
import type { ImageKind } from '../../images/kinds';
import {
  FAVOURITE_CHANNELS,
  type Hero,
  type Row,
  type Section,
  type ViewerContent,
} from '../model';
import type { BuilderContext } from './context';

/**
 * `icon`, `categories` and `backgroundVideoState` are taken out by `row`, since they do not belong
 * in rowTypeData.
 */
type RowOptions = RowTypeData &
  Pick<Row, 'categories' | 'backgroundVideoState'> & { icon?: IconName };
type Slide = Partial<Hero> & { title: string; description: string; scene: ImageKind };

/**
 * Matched to a guide's categories by position; a seventh category falls back to the tv icon.
 */
const CATEGORY_ICONS: readonly IconName[] = ['tv', 'news', 'ball', 'smile', 'music', 'home'];

/** Builds sections, rows and heroes. */
export function createSectionBuilder({ catalogue, translate, image }: BuilderContext) {
  // Shared by the sections of this catalogue, so row ids do not repeat from one section to
  // another. The first row is 301.
  const ids = { hero: 0, row: 300 };

  const backdrop = (kind: ImageKind, seed: string) => ({
    imageUrl: shaded(image(kind, seed)),
    gradientTop: true,
    gradientBottom: true,
    gradientLeft: false,
    gradientRight: false,
  });

  /** The button of a hero or a banner. */
  const watch = ({ type, id, title, accessLevel }: ContentItem, text = 'Watch now'): CtaData => {
    const event = { type, id, title, accessLevel };
    return { ctaText: translate(text), link: { type: 'ContentLink', event } };
  };

  // Fixed content is wrapped in a function, so readers of `list` can call it in either case.
  // Options override the defaults, and title and description are then replaced by their
  // translations.
  function row(
    name: string,
    type: OriginalBucketType,
    content: RawItem[] | ((content: ViewerContent) => RawItem[]),
    { icon = 'play', categories, backgroundVideoState, ...options }: RowOptions = {},
  ): Row {
    // The exid is a placeholder until `section` assigns a number; a row is not ready to be served
    // before that.
    return {
      exid: '',
      name: translate(name),
      iconUrl: image('icon', icon),
      type,
      rowTypeData: {
        rowType: 'BASIC',
        rowCount: 1,
        playlistImageType: 'NONE',
        displayPosters: false,
        hideMetadata: false,
        videoDurationDisplayMode: 'SHOW',
        ...options,
        ...(options.title && { title: translate(options.title) }),
        ...(options.description && { description: translate(options.description) }),
      },
      list: typeof content === 'function' ? content : () => content,
      ...(categories && { categories }),
      ...(backgroundVideoState && { backgroundVideoState }),
    };
  }

  /** A playlist as a row with a banner of its own. */
  const feature = (list: ContentItem, scene: ImageKind, options: RowOptions = {}) =>
    row(list.title ?? '', 'VOD_PLAYLIST', catalogue.playlists.get(Number(list.id))?.vods ?? [], {
      icon: 'star',
      rowType: 'FEATURED',
      description: list.description,
      primaryCta: watch(list, 'See them all'),
      background: backdrop(scene, list.title ?? ''),
      ...options,
    });

  /** A programme guide or a now-and-next row. Favourite channels come first. */
  function guide(
    name: string,
    type: 'EPG' | 'EPG_NOW_NEXT',
    categories: readonly string[],
    options: RowOptions = {},
  ) {
    const list = ({ channels }: ViewerContent) => {
      const all = channels();
      const liked = all.filter(({ favourite }) => favourite);
      // A favourite appears twice, first under FAVOURITE_CHANNELS and again in its own category.
      // Category ids are positions counted from 1, so a channel's categoryId must match the order
      // of `categories`. One beyond the list shows up only as a favourite.
      return [
        ...liked.map(channel => ({ ...channel, categoryId: FAVOURITE_CHANNELS })),
        ...categories.flatMap((_, index) =>
          all.filter(({ categoryId }) => categoryId === index + 1),
        ),
      ];
    };
    return row(name, type, list, {
      icon: 'tv',
      categories: [
        { categoryId: FAVOURITE_CHANNELS, title: null, iconUrl: image('icon', 'heart') },
        ...categories.map((title, index) => ({
          categoryId: index + 1,
          title: translate(title),
          iconUrl: image('icon', CATEGORY_ICONS[index] ?? 'tv'),
        })),
      ],
      ...options,
    });
  }

  // A tagline is translated part by part: "Drama,Film" looks up "Drama" and "Film" and joins them
  // again. Spaces after a comma stay in the looked-up text.
  function hero({ title, description, scene, tagline, ...slide }: Slide): Hero {
    ids.hero += 1;
    // What remains in `slide` comes last and can replace the layout or the background.
    return {
      heroId: ids.hero,
      enabled: true,
      background: backdrop(scene, title),
      title: translate(title),
      description: translate(description),
      ...(tagline && { tagline: tagline.split(',').map(translate).join(',') }),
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

    section(
      name: string,
      { heroes = [], rows = [], hasShortcuts = false, shortcuts }: Partial<Section>,
    ) {
      // Copies the rows, so one row object can be used in several sections and get a separate exid
      // in each.
      const numbered = rows.map(it => {
        ids.row += 1;
        return { ...it, exid: String(ids.row) };
      });
      // A second call with the same name replaces the section.
      catalogue.sections.set(name, {
        heroes,
        rows: numbered,
        hasShortcuts,
        shortcuts: shortcuts?.map(translate),
      });
    },

    /** One row for each day with events; the app gives them their dates as titles. */
    schedule: () =>
      Array.from({ length: 12 }, (_, index) =>
        row('Later', 'UPCOMING', ({ days }) => days()[index] ?? [], { icon: 'calendar' }),
      ),

    /** A square card that opens another section. */
    sectionLink: (sectionName: string, title: string, scene: ImageKind): ContentItem => ({
      id: `link-${sectionName}`,
      type: 'SECTION_LINK',
      sectionName,
      title: translate(title),
      thumbnailUrl: image(scene, title),
    }),

    // Unlike `watch`, which links to an item, this button leads to a section by name.
    open: (section: string, text: string): CtaData => ({
      ctaText: translate(text),
      link: { type: 'SectionNameLink', name: section },
    }),
  };
}

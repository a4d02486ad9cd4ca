/*
 * Draws the Android widget from the content in storage. Each drawing reads that content again and
 * passes it to plain components, which build the title and either a list of linked rows or a text
 * for the empty case. An update requested by the app uses the same render function that is
 * exported for the background task, so both show the same result.
 */
import type { ReactElement } from 'react';
import {
  FlexWidget,
  ImageWidget,
  ListWidget,
  requestWidgetUpdate,
  TextWidget,
} from 'react-native-android-widget';
import { getRealmConfig } from '@/config/build';
import { readContent, type WidgetContent } from './content';
import type { WidgetLocalisation } from './types';

/** The name in the widget's config plugin, in scripts/native/vendors.js. */
const WIDGET_NAME = 'UpcomingEvents';
const THUMBNAIL = { width: 80, height: 45 };
/**
 * Used until a localisation has been stored, because a default value in the component's parameters
 * replaces undefined.
 */
const DEFAULT_LOCALISATION: WidgetLocalisation = {
  isRtl: false,
  language: 'en',
  region: 'US',
  translation: {
    translation_no_result: 'There are no scheduled events, please open the application',
    translation_title: 'Coming Up',
  },
};

const { scheme } = getRealmConfig();

/**
 * An event without a thumbnail has an empty string here, which fails the check, so its row shows
 * the texts alone.
 */
const isHttpsUrl = (url: string): url is `https:${string}` => url.startsWith('https:');

/**
 * The language and region form a locale tag, such as "de-DE" from "de" and "DE". A malformed tag
 * makes the formatting throw a RangeError.
 */
const formatStart = (time: number, { language, region }: WidgetLocalisation) =>
  new Date(time).toLocaleString(`${language}-${region}`, {
    weekday: 'short',
    day: 'numeric',
    month: 'short',
    hour: 'numeric',
    minute: '2-digit',
  });

const textStyle = ({ isRtl }: WidgetLocalisation) =>
  ({ width: 'match_parent', color: '#FFFFFF', textAlign: isRtl ? 'right' : 'left' }) as const;

interface RowProps {
  event: WidgetContent['events'][number];
  localisation: WidgetLocalisation;
}

function EventRow({ event, localisation }: RowProps) {
  const start = formatStart(event.startDate, localisation);
  const text = textStyle(localisation);
  // The texts start from no width and grow into the space that the thumbnail leaves, so a long
  // title is cut instead of pushing the row wider.
  const cells: ReactElement[] = [
    <FlexWidget key="texts" style={{ flex: 1, width: 0 }}>
      <TextWidget
        text={event.title}
        maxLines={2}
        truncate="END"
        style={{ ...text, fontSize: 14 }}
      />
      <TextWidget text={start} style={{ ...text, fontSize: 12, color: '#B8B8BD' }} />
    </FlexWidget>,
  ];
  if (isHttpsUrl(event.thumbnailUrl)) {
    // The thumbnail goes before the texts. For a right-to-left language the finished array is
    // reversed, which puts it on the right.
    cells.unshift(
      <ImageWidget
        key="thumbnail"
        image={event.thumbnailUrl}
        imageWidth={THUMBNAIL.width}
        imageHeight={THUMBNAIL.height}
        radius={6}
        resizeMode="cover"
      />,
    );
  }
  // The id is encoded because it becomes one segment of the link's path: "a/b" turns into "a%2Fb".
  return (
    <FlexWidget
      clickAction="OPEN_URI"
      clickActionData={{ uri: `${scheme}://live/${encodeURIComponent(event.id)}?fromWidget=1` }}
      accessibilityLabel={`${event.title}, ${start}`}
      style={{
        width: 'match_parent',
        flexDirection: 'row',
        alignItems: 'center',
        flexGap: 10,
        paddingVertical: 6,
      }}
    >
      {localisation.isRtl ? cells.reverse() : cells}
    </FlexWidget>
  );
}

/** The library calls these components itself, so they cannot use hooks. */
function UpcomingEvents({ events, localisation = DEFAULT_LOCALISATION }: WidgetContent) {
  const { translation_title: title, translation_no_result: emptyText } = localisation.translation;
  const text = textStyle(localisation);
  return (
    <FlexWidget
      clickAction="OPEN_APP"
      accessibilityLabel={title}
      style={{
        width: 'match_parent',
        height: 'match_parent',
        padding: 14,
        borderRadius: 16,
        backgroundColor: '#141416',
      }}
    >
      <TextWidget text={title} style={{ ...text, fontSize: 16, fontWeight: 'bold' }} />
      {events.length > 0 ? (
        <ListWidget style={{ marginTop: 4 }}>
          {events.map(event => (
            <EventRow key={event.id} event={event} localisation={localisation} />
          ))}
        </ListWidget>
      ) : (
        <TextWidget text={emptyText} style={{ ...text, fontSize: 14, marginTop: 8 }} />
      )}
    </FlexWidget>
  );
}

export const renderWidget = async () => <UpcomingEvents {...(await readContent())} />;

export const updateWidgets = () => requestWidgetUpdate({ widgetName: WIDGET_NAME, renderWidget });

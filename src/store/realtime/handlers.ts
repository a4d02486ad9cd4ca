import type { ContentId, ContentItem, LocalisedProgrammingInfo } from '@/api/contentModel';
import type { ListenerContext, MessageHandler } from '@/services/realtime';
import { ContentActions } from '@/store/content/actions';
import { LiveEventActions } from '@/store/liveEvent/actions';

/** What is on now, on the channels of the programme guide. Only an open guide wants to know. */
const onEPGMessageReceived: MessageHandler = ({ message }, dispatch, getContext) => {
  const context = getContext();
  if (!context) return;
  const { programmingInfo } = parseGuide(message);
  const { activeChannelId, preferredLocale }: GuideContext = Object(context());
  if (programmingInfo.some(({ channelId }) => channelId === activeChannelId)) {
    dispatch(ContentActions.updateLocalisedLiveProgramme({ programmingInfo, preferredLocale }));
  }
};

interface GuideContext {
  activeChannelId?: ContentId;
  preferredLocale?: string;
}

/** A text that cannot be read says nothing of any channel. */
function parseGuide(message: unknown): { programmingInfo: LocalisedProgrammingInfo[] } {
  try {
    const { programmingInfo } = Object(JSON.parse(String(message)));
    return { programmingInfo: Array.isArray(programmingInfo) ? programmingInfo : [] };
  } catch {
    return { programmingInfo: [] };
  }
}

/** The stream takes a while to be there after the event is said to be live. */
const START_DELAY = 10_000;
const starting = new Map<ContentId, { timer: ReturnType<typeof setTimeout>; start(): void }>();

const isWatched = (context: ListenerContext | undefined, id: ContentId) => context?.(id) === true;

/** An event has gone live, or has ended. */
const onLiveMessageReceived: MessageHandler = ({ message }, dispatch, getContext) => {
  const content: Partial<ContentItem> = Object(message);
  const { id, live } = content;
  if (id === undefined) return;
  const notice = () => ({ content, shouldUpdateContent: isWatched(getContext(), id) });

  const waiting = starting.get(id);
  clearTimeout(waiting?.timer);
  starting.delete(id);
  if (live) {
    const start = () => dispatch(LiveEventActions.addEvent(notice()));
    const timer = setTimeout(() => {
      starting.delete(id);
      start();
    }, START_DELAY);
    starting.set(id, { start, timer });
    return;
  }
  setTimeout(() => {
    // An event that is over before it was told must not come up afterwards.
    waiting?.start();
    dispatch(LiveEventActions.removeEvent(notice()));
  }, 0);
};

export const WebSocketHandlers = {
  createEPGMessageHandler: () => onEPGMessageReceived,
  createLiveMessageHandler: () => onLiveMessageReceived,
  onEPGMessageReceived,
  onLiveMessageReceived,
};

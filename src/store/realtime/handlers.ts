import type { ContentId } from '@/api/contentModel';
import { contentItemFields, localisedProgrammingInfoSchema } from '@/api/contentModel/schemas';
import type { MessageHandler } from '@/services/realtime';
import { ContentActions } from '@/store/content/actions';
import { LiveEventActions } from '@/store/liveEvent/actions';
import * as s from '@/utils/schema';
import { createBasketballMessageHandler } from './basketball';
import { createGolfMessageHandler } from './golf';

const guideMessageSchema = s.object({ programmingInfo: s.array(localisedProgrammingInfoSchema) });

const liveMessageSchema = s.object({
  ...contentItemFields,
  type: s.optional(contentItemFields.type),
  live: s.boolean,
});

interface GuideContext {
  activeChannelId?: ContentId;
  preferredLocale?: string;
}

/** Updates what the channels show now and next, but only while a guide or a channel is open. */
const onEPGMessageReceived: MessageHandler = ({ message }, dispatch, getContext) => {
  const context = getContext();
  if (!context) return;
  const guide = s.tryParseJson(guideMessageSchema, message);
  const { activeChannelId, preferredLocale }: GuideContext = Object(context());
  if (guide?.programmingInfo.some(({ channelId }) => channelId === activeChannelId)) {
    dispatch(ContentActions.updateLocalisedLiveProgramme({ ...guide, preferredLocale }));
  }
};

/** The stream becomes available some time after the "live" message. */
const START_DELAY = 10_000;

/** The "live" messages that are waiting for their delay, oldest first. */
const pendingStarts = new Set<{ id: ContentId; run(): void }>();

const onLiveMessageReceived: MessageHandler = ({ message }, dispatch, getContext) => {
  const content = s.tryParse(liveMessageSchema, message);
  if (!content) return;
  const { id, live } = content;
  // The context is read at dispatch time, because the player may open or close during the delay.
  const getUpdate = () => ({ content, shouldUpdateContent: getContext()?.(id) === true });

  if (!live) {
    const pending = [...pendingStarts].filter(start => start.id === id);
    for (const start of pending) pendingStarts.delete(start);
    setTimeout(() => {
      // Pending starts are dispatched first, so that an ended event never reappears.
      for (const start of pending) start.run();
      dispatch(LiveEventActions.removeEvent(getUpdate()));
    }, 0);
    return;
  }

  const start = { id, run: () => dispatch(LiveEventActions.addEvent(getUpdate())) };
  pendingStarts.add(start);
  setTimeout(() => pendingStarts.delete(start) && start.run(), START_DELAY);
};

export const WebSocketHandlers = {
  createBasketballMessageHandler,
  createEPGMessageHandler: () => onEPGMessageReceived,
  createGolfMessageHandler,
  createLiveMessageHandler: () => onLiveMessageReceived,
  onEPGMessageReceived,
  onLiveMessageReceived,
};

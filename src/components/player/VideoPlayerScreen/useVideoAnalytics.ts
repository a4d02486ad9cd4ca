import { useEffect, useState } from 'react';
import { isContentLive } from '@/api/contentModel';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { Analytics, type AnalyticsEventName, AnalyticsEvents } from '@/services/analytics';
import type { Video } from '@/store/video/types';
import { createMilestoneCounter } from './milestones';

const { VideoEvents } = AnalyticsEvents;

function describeVideo(video: Video) {
  const { episode, programme, genre } = video.programmingInfo?.currentProgramme ?? {};
  const title = episode || video.title;
  return {
    id: video.id,
    type: video.type,
    title,
    ...(title && { videoTitle: title }),
    ...(isContentLive(video) && { epgChannelTitle: video.title }),
    ...(programme && { programTitle: programme }),
    ...(genre && { genre }),
  };
}

export type VideoAnalytics = ReturnType<typeof useVideoAnalytics>;

/** Tracks events about the session's video. Milestones count per screen, across play-next. */
export function useVideoAnalytics(video?: Video) {
  const track = useStableCallback((name: AnalyticsEventName, extra?: object) => {
    if (video) Analytics.track(name, { ...extra, ...describeVideo(video) });
  });

  const [analytics] = useState(() => {
    const countMilestones = createMilestoneCounter();
    let hasEnded = false;
    return {
      track,
      trackMilestones(progress: Parameters<typeof countMilestones>[0]) {
        for (const event of countMilestones(progress)) track(event);
      },
      trackEnd() {
        hasEnded = true;
        track(VideoEvents.END);
      },
      trackExit() {
        if (!hasEnded) track(VideoEvents.EXIT);
      },
    };
  });
  useEffect(() => analytics.trackExit, [analytics]);
  return analytics;
}

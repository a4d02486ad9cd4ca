import { createContext, type ReactNode, type RefObject, useContext, useMemo, useRef } from 'react';
import type { ContentBucket } from '@/api/contentModel';
import type { NextPage } from '@/components/hooks/useSection';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import type { EmbeddedPlayer } from '@/components/player/VideoEmbed';
import { getScheduleTitle } from '@/services/dates';
import type { AdConfig } from '@/store/video/types';

/** Holds no section data, so that a store update re-renders only the rows that it changes. */
interface SectionContextValue {
  componentId: string;
  adConfig: AdConfig;
  isSchedule: boolean;
  /** The inline player above the list; null on a page without a background video. */
  playerRef: RefObject<EmbeddedPlayer | null>;
  fetchNext: (page: NextPage) => void;
}

interface Props {
  section: string;
  componentId: string;
  isSchedule?: boolean;
  fetchNext?: (page: NextPage) => void;
  children: ReactNode;
}

const Context = createContext<SectionContextValue | null>(null);

export function SectionProvider(props: Props) {
  const { section, componentId, isSchedule = false, children } = props;
  const playerRef = useRef<EmbeddedPlayer>(null);
  const fetchNext = useStableCallback((page: NextPage) => props.fetchNext?.(page));
  const value = useMemo(
    () => ({ componentId, adConfig: { iuLevelFour: section }, isSchedule, playerRef, fetchNext }),
    [componentId, section, isSchedule, fetchNext],
  );
  return <Context value={value}>{children}</Context>;
}

/** What the rows, guides and heroes of a section page share. */
export function useSectionContext() {
  const value = useContext(Context);
  if (!value) throw new Error('useSectionContext() must be used inside a SectionProvider');
  return value;
}

/** On the schedule, a row without a title of its own is titled with its date. */
export function useBucketTitle({ contentList, name = '', rowTypeData }: ContentBucket) {
  const { isSchedule } = useSectionContext();
  return rowTypeData?.title || (isSchedule ? getScheduleTitle(contentList, name) : name);
}

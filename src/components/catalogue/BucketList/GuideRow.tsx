import { useFlashListContext } from '@shopify/flash-list';
import { memo, useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { BucketType, type ContentBucket } from '@/api/contentModel';
import type { VerticalScroll } from '@/components/epg/EPG';
import { EPG_CHANNEL_HEIGHT } from '@/components/epg/layout/sizes';
import { LoadStatus, useLazyModule } from '@/components/ui/Lazy';
import { queueTask } from '@/platform/tasks';
import { lazyModule } from '@/utils/lazyModule';

/** Close to the guide's height, so that the list does not reach its end and load more too early. */
const estimateHeight = ({ type, contentList }: ContentBucket) =>
  (type === BucketType.EPG_NOW_NEXT ? 4 : contentList.length + 2) * EPG_CHANNEL_HEIGHT;

// Most realms have no guide on their section pages.
export const guideChunk = lazyModule(() => import('@/components/epg/EPGPlayer'));

interface Props {
  bucket: ContentBucket;
  index: number;
  /** Subscribes to the scroll offset of the list. */
  listScroll: VerticalScroll;
}

/** A guide as a row of the list. It passes its visible range to the guide. */
export const GuideRow = memo(function GuideRow({ bucket, index, listScroll }: Props) {
  const context = useFlashListContext();
  const verticalScroll = useCallback<VerticalScroll>(
    listener => {
      const list = context?.getRef();
      const report = (offset: number) =>
        listener(offset - (list?.getFirstItemOffset() ?? 0) - (list?.getLayout(index)?.y ?? 0));
      report(list?.getAbsoluteLastScrollOffset() ?? 0);
      return listScroll(report);
    },
    [context, index, listScroll],
  );

  const { module, ...status } = useLazyModule(guideChunk);
  // A guide that mounts together with this row or another one would delay the scroll.
  const [isMounted, setIsMounted] = useState(index === 0);
  useEffect(() => {
    if (module && !isMounted) return queueTask(() => setIsMounted(true), 'soon');
  }, [module, isMounted]);

  if (module && isMounted) {
    return <module.EPGPlayer bucket={bucket} verticalScroll={verticalScroll} />;
  }
  return (
    <View style={{ height: estimateHeight(bucket) }}>
      {/* In the middle of a long guide, the spinner would be below the screen. */}
      <View style={{ height: 4 * EPG_CHANNEL_HEIGHT }}>
        {!module && <LoadStatus {...status} />}
      </View>
    </View>
  );
});

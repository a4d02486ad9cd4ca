import { useState } from 'react';
import type { ContentId } from '@/api/contentModel';
import { useAnimation } from '@/components/hooks/useAnimation';

/** The one video that is selected for removal, and the transition to and from the delete mode. */
export function useDeleteMode(isDeleteMode: boolean) {
  const [selectedId, select] = useState<ContentId>();
  if (!isDeleteMode && selectedId !== undefined) select(undefined);

  const { animatedValue, shouldRender } = useAnimation({
    visible: isDeleteMode,
    nullWhenHidden: true,
    animationConfig: { duration: 200 },
  });
  return { progress: animatedValue, showsControls: shouldRender, selectedId, select };
}

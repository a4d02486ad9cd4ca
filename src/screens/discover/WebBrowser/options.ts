import { images } from '@/assets/images';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { TestIDs } from '@/config/testIDs';
import { navigationBar } from '@/navigation';
import type { Options } from '@/platform/navigation/types';
import { getLabel } from '@/services/translations';
import { getStore } from '@/store';
import { getIsRightToLeft } from '@/store/language/selectors';

export const CLOSE_BUTTON_ID = 'close';

/** Separate from the screen, because the modal needs its options before the chunk has loaded. */
export const getWebBrowserOptions = (): Options => ({
  topBar: {
    drawBehind: false,
    title: { component: navigationBar.getTitle() },
    background: { color: StyleMetrics.DARK_GREY_COLOR },
    leftButtons: [
      {
        id: CLOSE_BUTTON_ID,
        icon: getIsRightToLeft(getStore().getState()) ? images.chevronRight : images.chevronLeft,
        color: StyleMetrics.WHITE_COLOR,
        accessibilityLabel: getLabel('close'),
        testID: TestIDs.CLOSE,
      },
    ],
  },
});

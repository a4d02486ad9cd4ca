import { initialWindowMetrics, type Metrics } from 'react-native-safe-area-context';
import { startupConfig } from '@/config/device';
import { createSignal } from '@/utils/signal';

const isPhone = startupConfig.device === 'phone';
// The status bar of an iPhone without a notch is 20 points high.
const STATUS_BAR_HEIGHT = 20;

const changes = createSignal<void>();
let insets = { top: 0, right: 0, bottom: 0, left: 0 };

/** The space that the system's bars, a notch and a home indicator take from the window. */
export const windowInsets = {
  /** Known by the time that the app launches, so the style sheets of later chunks can copy it. */
  current: () => insets,
  onChange: changes.listen,
  /** For the navigation layer, which measures the window whenever it changes. */
  update({ insets: next, frame }: Metrics) {
    // A phone is turned only for a full-screen video. Everything else is sized for it upright.
    if (next === insets || (isPhone && frame.width > frame.height)) return;
    insets = next;
    changes.send();
  },
};

export const hasNotch = () =>
  startupConfig.os === 'ios' && isPhone && insets.top > STATUS_BAR_HEIGHT;

// Android has no window yet when the widget or a message starts the process.
if (initialWindowMetrics) windowInsets.update(initialWindowMetrics);

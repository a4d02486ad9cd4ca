import type { LaunchScreenPort } from './types';

/** The picture stands in the page itself, public/index.html, and is there before any script. */
export const launchScreen: LaunchScreenPort = {
  async hide() {
    const picture = document.getElementById('launch-screen');
    // The realm's own background may differ a little from the page's.
    await picture?.animate({ opacity: [1, 0] }, { duration: 200, fill: 'forwards' }).finished;
    picture?.remove();
  },
};

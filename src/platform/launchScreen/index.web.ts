import type { LaunchScreenPort } from './types';

/** The launch screen is part of public/index.html, so it shows before any script runs. */
export const launchScreen: LaunchScreenPort = {
  async hide() {
    const element = document.getElementById('launch-screen');
    // The fade hides any difference between the realm's background and the page's.
    await element?.animate({ opacity: [1, 0] }, { duration: 200, fill: 'forwards' }).finished;
    element?.remove();
  },
};

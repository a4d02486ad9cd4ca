import type { KeyboardEvent } from 'react';

const DIRECTIONS: Partial<Record<string, 1 | -1>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

/** In a browser, a slider is adjusted with the arrow keys. */
export const getSliderProps = (step: (direction: 1 | -1) => void) => ({
  role: 'slider',
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent) {
    const direction = DIRECTIONS[event.key];
    if (!direction) return;
    event.preventDefault();
    step(direction);
  },
});

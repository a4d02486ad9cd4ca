/*
 * Renders its children in place, adding no window or wrapper element.
 */
import type { ReactNode } from 'react';

export const OverlayWindow = ({ children }: { children: ReactNode }) => children;

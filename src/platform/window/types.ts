export interface WindowSize {
  width: number;
  height: number;
  scale: number;
  fontScale: number;
}

export interface WindowPort {
  size(): WindowSize;
  screen(): { width: number; height: number };
  /** Listeners hear of a change before any component draws again for it. */
  onChange(listener: (size: WindowSize) => void): () => void;
}

export interface WindowSize {
  width: number;
  height: number;
  scale: number;
}

export interface WindowPort {
  size(): WindowSize;
  screen(): { width: number; height: number };
  /** Listeners run before any component re-renders for the change. */
  onChange(listener: (size: WindowSize) => void): () => void;
}

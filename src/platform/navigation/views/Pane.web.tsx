import type { CSSProperties, ReactNode, Ref } from 'react';

interface Props {
  /** A pane out of sight keeps its size and its scroll positions. */
  isShown: boolean;
  /** Takes no touches, no keys and no reader's attention. */
  isInert: boolean;
  ref?: Ref<HTMLDivElement>;
  children: ReactNode;
}

export const Pane = ({ isShown, isInert, ref, children }: Props) => (
  <div ref={ref} inert={isInert} style={isShown ? shown : hidden}>
    {children}
  </div>
);

const shown: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  isolation: 'isolate',
};
const hidden: CSSProperties = { ...shown, visibility: 'hidden' };

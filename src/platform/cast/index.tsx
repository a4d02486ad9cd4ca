import { vendorModule } from '@/platform/vendorModule';
import { createCastPort } from './createCastPort';
import type { CastButtonProps } from './types';

const adapter = vendorModule(() => import('./adapter.googleCast'));

export const cast = createCastPort(async () => (await adapter.load()).sdk);

/** The adapter has loaded by the time that it reports a device. */
export function CastButton({ children: _, ...props }: CastButtonProps) {
  const Button = adapter.current?.CastButton;
  return Button ? <Button {...props} /> : null;
}

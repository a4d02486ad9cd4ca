/*
 * Supplies a realm's card title font settings and scales font sizes, with neutral values as the
 * fallback.
 */
import type { RealmDocument } from '@/config/realm';

/** Fills in the defaults of a realm's customisations. */
export function getRealmCustomizations({ customizations }: Pick<RealmDocument, 'customizations'>) {
  const { scale, weight } = customizations?.fonts?.cardTitle ?? {};
  return { fonts: { cardTitle: { scale: scale || 1, weight: weight || 'normal' } } };
}

/**
 * A scale of 0 counts as absent, so 16 stays 16.
 */
export const getRealmFontSize = (size: number, scale?: number) => size * (scale || 1);

const isFilled = (value: unknown) =>
  typeof value === 'object' && value !== null
    ? Object.keys(value).length > 0
    : typeof value === 'string' && value !== '';

/** Without the members that say nothing. */
export const sanitizeObject = (record: object): Record<string, unknown> =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => isFilled(value)));

/** The whole numbers from `start` on, `end` left out. */
export const range = (start: number, end: number) =>
  Array.from({ length: Math.max(end - start, 0) }, (_, index) => start + index);

/** A whole number of no more than so many digits. */
export const generateId = (digits: number) => Math.floor(Math.random() * 10 ** digits);

const flex = { LEFT: 'flex-start', CENTER: 'center', RIGHT: 'flex-end' } as const;
const isAlignment = (name: string | undefined): name is keyof typeof flex =>
  name !== undefined && Object.hasOwn(flex, name);

/** How a realm's document aligns things, as a style. */
export const convertAlignmentToFlex = (alignment?: string) =>
  isAlignment(alignment) ? flex[alignment] : undefined;

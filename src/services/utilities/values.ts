const isFilled = (value: unknown) =>
  typeof value === 'object' && value !== null
    ? Object.keys(value).length > 0
    : typeof value === 'string' && value !== '';

/** Keeps only non-empty strings, arrays and objects. */
export const sanitizeObject = (object: object): Record<string, unknown> =>
  Object.fromEntries(Object.entries(object).filter(([, value]) => isFilled(value)));

/** The integers from `start` up to, but excluding, `end`. */
export const range = (start: number, end: number) =>
  Array.from({ length: Math.max(end - start, 0) }, (_, index) => start + index);

/** A random integer of at most `digits` digits. */
export const generateId = (digits: number) => Math.floor(Math.random() * 10 ** digits);

const flex = { LEFT: 'flex-start', CENTER: 'center', RIGHT: 'flex-end' } as const;
const isAlignment = (name: string | undefined): name is keyof typeof flex =>
  name !== undefined && Object.hasOwn(flex, name);

/** Converts a realm document's alignment to a flexbox value. */
export const convertAlignmentToFlex = (alignment?: string) =>
  isAlignment(alignment) ? flex[alignment] : undefined;

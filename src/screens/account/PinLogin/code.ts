export const CODE_LENGTH = 6;

export const EMPTY_CODE: readonly string[] = Array(CODE_LENGTH).fill('');

/**
 * Puts a box's new text into the code, and returns the index of the box that comes next. Pasted
 * text is spread over the boxes, and a whole code replaces all of them.
 */
export function enterText(code: readonly string[], index: number, text: string) {
  const characters = text.length > 1 ? [...text.replaceAll(/[\s-]/g, '')] : [text];
  const start = characters.length >= CODE_LENGTH ? 0 : index;
  return {
    code: code.map((current, box) => characters[box - start] ?? current),
    next: start + characters.length,
  };
}

const LINE_BREAK = /<br *>/gi;
const BOLD_IMAGE_MARKER = /\*\*!(\[.*?\])\*\*/g;

/** Turns the markup that news feeds leave in an article into plain Markdown. */
export const prepareBody = (body: string) =>
  body.replace(LINE_BREAK, '\r\n\n').replace(BOLD_IMAGE_MARKER, '$1');

/** "video.25percent" becomes "video_25_percent". */
export const snakeCase = (name: string) =>
  (name.match(/[A-Z]?[a-z]+|[A-Z]+(?![a-z])|\d+/g) ?? []).join('_').toLowerCase();

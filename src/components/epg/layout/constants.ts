export const EPG_CHANNEL_HEIGHT = 60;
/** The height of the heading above the first channel of a category. */
export const EPG_CATEGORY_SEPARATOR = 40;

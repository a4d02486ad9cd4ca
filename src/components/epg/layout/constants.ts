export const EPG_CHANNEL_HEIGHT = 60;
/** Before the first channel of a category. */
export const EPG_CATEGORY_SEPARATOR = 40;

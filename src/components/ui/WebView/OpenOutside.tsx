/** A device shows every page inside the app. */
export const OpenOutside = (_props: { link: string }) => null;

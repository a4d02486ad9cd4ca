/** Only browsers need this link, because a native web view can show every page. */
export const OpenInNewTab = (_props: { link: string }) => null;

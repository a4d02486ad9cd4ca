/** Native views are laid out as soon as they mount. */
export const layOutSkipped = undefined;

/** Of the local backend that `show.mts` starts. */
export const pictureOf = (kind: string, seed: string | number) =>
  `${new URLSearchParams(location.search).get('backend')}/pictures/original/${kind}/${seed}`;

/** The URL of a generated image on the backend that `show.mts` starts. */
export const getImageUrl = (kind: string, seed: string | number) =>
  `${new URLSearchParams(location.search).get('backend')}/pictures/original/${kind}/${seed}`;

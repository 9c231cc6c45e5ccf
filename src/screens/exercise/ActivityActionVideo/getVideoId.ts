const ID_MARKERS = /^.*(?:youtu\.be\/|\/v\/|\/u\/\w\/|\/embed\/|[?&]v=)([^#&?]*)/;

/** YouTube's id of the video at an address, in any of the forms that they have. */
export function getVideoId(link: string) {
  const id = ID_MARKERS.exec(link)?.[1];
  return id?.length === 11 ? id : undefined;
}

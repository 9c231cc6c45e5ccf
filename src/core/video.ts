const VIDEO_ID = /.*(?:youtu\.be\/|v\/|u\/\w\/|embed\/|watch\?v=|&v=)([^#&?]*)/;

/** The id in a link to an online video, or false. */
export function getYouTubeVideoId(link: string) {
  const id = VIDEO_ID.exec(link)?.[1];
  return id?.length === 11 && id;
}

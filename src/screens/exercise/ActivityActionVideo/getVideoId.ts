import { getYouTubeVideoId } from '@/core/video';

/** The id that the player takes, if the link has one. */
export const getVideoId = (link: string) => getYouTubeVideoId(link) || undefined;

/*
 * Checks that the id is found in several forms of YouTube link, whatever parameters surround it,
 * and that links without a valid one give undefined.
 */
import { getVideoId } from './getVideoId';

/**
 * Has a hyphen and an underscore, which a pattern of letters and digits would miss.
 */
const ID = 'aB3-_x9ZqL0';

it.each([
  `https://youtu.be/${ID}`,
  `https://youtu.be/${ID}?t=30`,
  `https://www.youtube.com/watch?v=${ID}&list=PL1`,
  `https://www.youtube.com/watch?app=desktop&v=${ID}#at`,
  `https://www.youtube.com/embed/${ID}`,
  `https://www.youtube.com/v/${ID}?version=3`,
])('finds the video of %s', (link) => expect(getVideoId(link)).toBe(ID));

it.each(['', 'https://www.youtube.com/watch?v=short', 'https://videos.example/1'])(
  'finds no video in "%s"',
  (link) => expect(getVideoId(link)).toBeUndefined(),
);

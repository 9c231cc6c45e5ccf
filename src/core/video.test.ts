/*
 * Checks that the id is found in short, watch and embed links and ends before the next "?", "&" or
 * "#", and that ten characters or a foreign link give false.
 */
import { getYouTubeVideoId } from './video';

it.each([
  ['https://youtu.be/dQw4w9WgXcQ?t=30', 'dQw4w9WgXcQ'],
  ['https://www.youtube.com/watch?v=dQw4w9WgXcQ&list=PL1', 'dQw4w9WgXcQ'],
  ['https://www.youtube.com/watch?list=PL1&v=dQw4w9WgXcQ', 'dQw4w9WgXcQ'],
  ['https://www.youtube.com/embed/dQw4w9WgXcQ#start', 'dQw4w9WgXcQ'],
  ['https://youtu.be/dQw4w9WgXc', false],
  ['https://www.example.com/video', false],
])('in %s the video is %p', (link, expected) => {
  expect(getYouTubeVideoId(link)).toBe(expected);
});

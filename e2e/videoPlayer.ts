import type { Page } from 'playwright-core';

/** In place of the real one's script: as it, it begins late, and tells 0 until then. */
export const PLAYER = `
var YT = {
  PlayerState: { UNSTARTED: -1, ENDED: 0, PLAYING: 1, PAUSED: 2 },
  Player: function (element, { playerVars, events }) {
    let state = -1, time = playerVars.start;
    const enter = (next) => events.onStateChange({ data: (state = next) });
    setInterval(() => state === 1 && (time += 1), 1000);
    setTimeout(events.onReady, 500);
    this.playVideo = () => setTimeout(enter, 1500, 1);
    this.pauseVideo = () => state === 1 && enter(2);
    this.seekTo = (second) => { time = second; };
    this.getCurrentTime = () => (state === -1 ? 0 : time + 0.6);
    YT.isPlaying = () => state === 1;
    YT.end = () => enter(0);
  },
};
onYouTubeIframeAPIReady();`;

/** Lets the app's videos play without a net. */
export const answerVideos = (page: Page, script = PLAYER) =>
  page.route('https://www.youtube.com/**', (route) =>
    route.fulfill({ contentType: 'text/javascript', body: script }),
  );

/** Whether the video plays that the app shows; undefined when it shows none. */
export const isPlaying = (page: Page) => page.frames()[1]?.evaluate<boolean>('YT.isPlaying()');

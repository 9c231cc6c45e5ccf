const WIDTH = 390;
const HEIGHT = 844;

/**
 * On a window wider than a phone, shows the app in a phone-sized frame of its own, so that every size, dialog and
 * fixed element is laid out as on a phone. True when this window only holds the frame.
 */
export function openPhoneFrame() {
  if (window.self !== window.top || window.innerWidth <= 600) return false;
  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = document.title;
  frame.allow = 'camera; microphone; geolocation; clipboard-read; clipboard-write; fullscreen; autoplay';
  frame.style.cssText = `width:${WIDTH}px;height:min(${HEIGHT}px,100vh);border:0;border-radius:24px;margin:auto`;
  document.body.style.cssText = 'display:flex;height:100vh;margin:0;background:#111827';
  document.body.replaceChildren(frame);
  return true;
}

/**
 * On a window wider than a phone, shows the app in a phone-sized frame of its own, so that every size, dialog and
 * fixed element is laid out as on a phone. True when this window only holds the frame. Its looks stand in
 * public/index.html, which shows them before any script runs.
 */
export function openPhoneFrame() {
  if (window.self !== window.top || window.innerWidth <= 600) return false;
  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = document.title;
  frame.allow = 'camera; microphone; geolocation; clipboard-read; clipboard-write; fullscreen; autoplay';
  frame.className = 'phone';
  // An empty frame may be white: the page's splash stays until the frame has its own.
  frame.style.opacity = '0';
  frame.onload = () => {
    frame.style.opacity = '';
    document.getElementById('root')?.remove();
    // The app's title tells its screen.
    const title = frame.contentDocument?.querySelector('title');
    if (title) new MutationObserver(() => (document.title = title.text)).observe(title, { childList: true });
  };
  document.body.append(frame);
  return true;
}

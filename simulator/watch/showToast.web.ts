/**
 * Lays the message over the page in an element of its own, which is removed after two seconds.
 */
const SHOWN = 2000;

/** A short message as an Android phone shows it. */
export function showToast(message: string) {
  const toast = document.createElement('div');
  toast.role = 'status';
  // Set as text, so markup in a message appears literally.
  toast.textContent = message;
  toast.style.cssText =
    'position:fixed;bottom:72px;left:50%;transform:translateX(-50%);width:max-content;max-width:80%;padding:12px 20px;z-index:9999;' +
    'border-radius:24px;background:#323232;color:#fff;font:14px Roboto,sans-serif;text-align:center;pointer-events:none';
  document.body.append(toast);
  setTimeout(() => toast.remove(), SHOWN);
}

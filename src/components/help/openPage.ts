import { redirectApp } from '@/core/redirectApp';

/** Opens a page outside the app. Nothing happens when the build doesn't name it, or the phone can't open it. */
export function openPage(address?: string) {
  if (address) redirectApp(address).catch(() => {});
}

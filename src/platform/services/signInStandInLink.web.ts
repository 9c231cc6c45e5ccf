let follower: ((path: string) => void) | undefined;

/** Comes back into the app as from a page that ends with a link. */
export const followLink = (path: string) => follower?.(path);

/** Not through the browser's address: the screens below would be lost, and the link's tokens kept in its history. */
export function onLink(follow: (path: string) => void) {
  follower = follow;
}

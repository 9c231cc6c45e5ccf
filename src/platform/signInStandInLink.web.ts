/** Comes back into the app as from a page that ends with a link. */
export function followLink(path: string) {
  history.pushState(null, '', `/${path}`);
  dispatchEvent(new PopStateEvent('popstate'));
}

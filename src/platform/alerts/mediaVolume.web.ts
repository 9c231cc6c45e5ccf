/** A browser tells nobody how loud it plays. */
export const mediaVolume: typeof import('./mediaVolume').mediaVolume = {
  get: async () => 0,
  set: async () => {},
  onChange: async () => () => {},
  showIndicator: async () => {},
};

/** A browser has no paths: in their place stands an address that holds the file until it is revoked. */
export const writtenFile = (address: string) => ({
  uri: address,
  exists: true,
  delete: () => URL.revokeObjectURL(address),
});

export type SharedFile = {
  /** Where it lies: in a browser any address that it can read. */
  address: string;
  /** What a browser calls it. */
  name: string;
  /** As "image/png". */
  type: string;
};

/** Offers a file to the phone's other apps. Ends when the user has chosen one, or has turned back. */
export async function shareFile({ address, type }: SharedFile) {
  const { shareAsync } = await import('expo-sharing');
  await shareAsync(address, { mimeType: type, dialogTitle: ' ' });
}

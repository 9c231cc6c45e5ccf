const partsOf = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10));

/** Whether the offered version is newer, part by part: 2.0.0 comes after 1.10.0. */
export function IsTheNewFirmwareBigger(offered: string, current: string) {
  const [offeredParts, currentParts] = [partsOf(offered), partsOf(current)];
  const differing = offeredParts.findIndex((part, index) => part !== (currentParts[index] ?? 0));
  return (offeredParts[differing] ?? 0) > (currentParts[differing] ?? 0);
}

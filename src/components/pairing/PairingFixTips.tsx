export type PairingFixTipsProps = {
  deviceName: string;
};

/** Stands in for the component, which is still to be built. */
export const PairingFixTips = (_props: PairingFixTipsProps) => null;

export const DeviceLocationSection = () => null;

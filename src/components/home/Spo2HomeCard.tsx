/** Stands in for the component, which is still to be built. */
export const Spo2HomeCard = () => null;

/** On a phone only `simulator.phone` refuses anything: Expo Go can't be given all that a watch needs. */
export const locationPermission = async () => ({ state: 'granted' });

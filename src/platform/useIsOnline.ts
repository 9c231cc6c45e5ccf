import { useNetworkState } from 'expo-network';

/** Whether the phone is on a network; nothing until that is known. */
export const useIsOnline = () => useNetworkState().isConnected;

import { NativeModules } from 'react-native';

async function volumeManager() {
  // Expo Go lacks the native part, and loading the package there ends the app.
  if (!NativeModules.VolumeManager) throw new Error("The volume's native module isn't built in");
  return (await import('react-native-volume-manager')).VolumeManager;
}

/** How loud the phone plays, from 0 to 1. */
export const mediaVolume = {
  async get() {
    const { volume } = await (await volumeManager()).getVolume();
    return volume;
  },
  async set(volume: number) {
    await (await volumeManager()).setVolume(volume);
  },
  /** Answers what ends the listening. */
  async onChange(listener: (volume: number) => void) {
    const subscription = (await volumeManager()).addVolumeListener(({ volume }) => listener(volume));
    return () => subscription.remove();
  },
  /** Whether the phone shows the volume as it changes. */
  async showIndicator(enabled: boolean) {
    await (await volumeManager()).showNativeVolumeUI({ enabled });
  },
};

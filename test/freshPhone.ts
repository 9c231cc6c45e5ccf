import { controls as backend } from 'simulator/backend/faults';
import 'simulator/watch';
import AsyncStorage from '@react-native-async-storage/async-storage';

/** For `beforeEach`: a phone that nobody has used, on which time passes only when it is told to. */
export async function freshPhone() {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await AsyncStorage.clear();
  simulator.watch.reset();
  simulator.phone = undefined;
  backend.recover();
}

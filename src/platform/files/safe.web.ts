/** A browser has none. */
export { default as safe } from '@react-native-async-storage/async-storage';

import { setBackgroundColorAsync } from 'expo-system-ui';

/** Gives what lies behind the app its colour: until then it is the splash's. */
export const paintGround = (color: string) => setBackgroundColorAsync(color);

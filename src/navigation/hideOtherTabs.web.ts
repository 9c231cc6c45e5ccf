import { enableScreens } from 'react-native-screens';

/** A browser would only lay the other tabs' screens underneath, where the keys still reach them. */
export const hideOtherTabs = () => enableScreens();

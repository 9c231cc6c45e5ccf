/*
 * Plays the splash animation at nine tenths of the available width and a fixed height.
 */
import { StyleSheet } from 'react-native';
import splash from '@/assetsV2/animations/splash.json';
import { Animation } from '@/platform/Animation';

export const SplashAnimation = () => <Animation source={splash} style={styles.player} />;

const styles = StyleSheet.create({ player: { width: '90%', height: 300 } });

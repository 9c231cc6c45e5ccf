/*
 * Fills the screen with the picture whose path came with the route and lays a back button over it.
 * The button comes after the picture in the tree, which is what draws it on top.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pixelToDP, Touchable } from 'ui-kit/base';
import pictures from '@/assets';
import { NoSafeAreaBackgroundContainer, useCloseScreen } from '@/components';
import type { DeviceStackParams } from '@/navigation/params';

/** The picture that was taken last, as large as the screen. */
export function DisplayImage() {
  // Only the button is moved by the insets, the picture still reaches every edge.
  const { top, left } = useSafeAreaInsets();
  // The route may come without params, and the picture then has no uri.
  const { params } = useRoute<RouteProp<DeviceStackParams, 'DisplayImage'>>();
  return (
    <NoSafeAreaBackgroundContainer>
      <Image source={{ uri: params?.imagePath }} resizeMode="contain" style={StyleSheet.absoluteFill} />
      <View style={{ marginTop: top, marginLeft: left, alignItems: 'flex-start' }}>
        <Touchable aria-label="Voltar" onPress={useCloseScreen()} style={styles.back}>
          <Image source={pictures.arrowBack} resizeMode="contain" style={styles.arrow} />
        </Touchable>
      </View>
    </NoSafeAreaBackgroundContainer>
  );
}

/**
 * The padding enlarges the area to press: 24 + 15 + 24 makes 63 each way for an arrow of 15.
 */
const styles = StyleSheet.create({
  back: { padding: pixelToDP(24) },
  arrow: { width: pixelToDP(15), height: pixelToDP(15) },
});

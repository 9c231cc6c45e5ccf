/*
 * Tells the user to start the exercise on the watch and waits for the exercise state to say that
 * it has begun. The state comes from the exercise context; once it is STARTED, the screen gives
 * way to 'ActivityAction' with the same activity type. Until then the user can leave with the
 * button at the bottom.
 */
import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import {
  MainBackgroundContainer,
  MainHeader,
  useCloseScreen,
  useGiveWay,
  WatchDisconnectedModal,
} from '@/components';
import { useExerciseContext } from '@/container';
import { ACTIVITY_STATE } from '@/exercise/vocabulary';
import type { ExerciseStackParams } from '@/navigation/params';

/** Waits until the user starts the exercise on a watch that leaves that to him. */
export function ActivityStartOnWatch() {
  const { activityTypeName } = useRoute<RouteProp<ExerciseStackParams, 'ActivityStartOnWatch'>>().params;
  // Reduced to a boolean, so that the effect below depends on the start alone and not on other
  // changes of the exercise's data.
  const hasStarted = useExerciseContext(({ data }) => data.activityState === ACTIVITY_STATE.STARTED);
  // Keeps the modal from being asked for while another screen lies over this one.
  const isFocused = useIsFocused();
  const styles = useStyles(startStyles);
  const { type } = useTheme();
  const closeScreen = useCloseScreen();
  const giveWay = useGiveWay();

  // An effect event sees the latest route parameters without making the effect run again when they
  // change.
  const follow = useEffectEvent(() => giveWay('ActivityAction', { activityTypeName }));
  // Also runs on mount, so an exercise that has already started is followed at once.
  useEffect(() => {
    if (hasStarted) follow();
  }, [hasStarted]);

  return (
    <MainBackgroundContainer>
      <MainHeader showHelpButton />
      <View style={styles.content}>
        <Text role="heading" style={styles.title}>
          Inicie o exercício pelo relógio
        </Text>
        <Text style={styles.text}>
          Para continuar com o exercício pelo aplicativo, basta inicia-lo pelo relógio, aguarde até que o GPS
          seja encontrado e, em seguida, a atividade será iniciada automaticamente nos dispositivos.
        </Text>
        <Image
          source={type === 'light' ? general.skateWaitingLight : general.skateWaitingDark}
          resizeMode="contain"
          style={styles.picture}
        />
      </View>
      <Text role="button" onPress={closeScreen} style={styles.cancel}>
        Cancelar
      </Text>
      <WatchDisconnectedModal isVisible={isFocused} />
    </MainBackgroundContainer>
  );
}

/**
 * The picture may give up height on a low screen, which leaves room for the texts and the button
 * below.
 */
const startStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    content: { flex: 1, gap: pixelToDP(16) },
    title: { ...typography.h1, color: palette.fontIconColor },
    text: typography.text2,
    picture: { width: pixelToDP(305), flexShrink: 1, height: pixelToDP(305), alignSelf: 'center' },
    cancel: {
      ...typography.h3,
      alignSelf: 'center',
      padding: pixelToDP(16),
      textDecorationLine: 'underline',
    },
  });

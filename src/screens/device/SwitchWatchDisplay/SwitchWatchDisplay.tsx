import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from 'ui-kit/base';
import { watchFaces } from '@/assetsV2/watchFaces';
import { MainButton, SettingsScreen, useCloseScreen } from '@/components';
import { tellOutcome } from '@/components/saving/tellOutcome';
import { useWatchDisplayContext } from '@/container';
import { actionsOf } from '@/core/store';
import { useDemandConnection } from '../shared/useDemandConnection';

const FACES = ['selaSport1', 'selaSport2', 'selaSport3'] as const;

export function SwitchWatchDisplay() {
  const styles = useStyles(displayStyles);
  const { setWatchDial } = useWatchDisplayContext(actionsOf);
  const demandConnection = useDemandConnection();
  const [chosen, setChosen] = useState(0);

  function change() {
    demandConnection();
    setWatchDial(chosen);
  }

  return (
    <SettingsScreen
      title="Mostradores"
      text="Toque no mostrador escolhido para sincronizar com seu relógio."
      onLeave={useCloseScreen()}
      isOfPhone
    >
      <View style={styles.panel}>
        <Text role="heading" style={styles.heading}>
          Mostradores
        </Text>
        <View role="radiogroup" aria-label="Mostradores" style={styles.faces}>
          {FACES.map((face, index) => (
            <Touchable
              key={face}
              role="radio"
              aria-label={`Mostrador ${index + 1}`}
              aria-checked={index === chosen}
              onPress={() => setChosen(index)}
              style={[styles.face, index === chosen && styles.chosen]}
            >
              <Image source={watchFaces[face]} resizeMode="contain" style={styles.picture} />
            </Touchable>
          ))}
        </View>
      </View>
      <MainButton
        label="Alterar no relógio"
        onPress={() =>
          tellOutcome(change, {
            success: 'Alterado com sucesso!',
            failure: 'Não foi possível alterar. Tente novamente.',
          })
        }
      />
    </SettingsScreen>
  );
}

const displayStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    panel: {
      gap: pixelToDP(16),
      padding: pixelToDP(16),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    heading: { ...typography.h3, color: palette.primaryColor },
    faces: { flexDirection: 'row', gap: pixelToDP(8) },
    face: {
      flex: 1,
      padding: pixelToDP(2),
      borderWidth: pixelToDP(2),
      borderColor: 'transparent',
      borderRadius: pixelToDP(24),
    },
    chosen: { borderColor: palette.primaryColor },
    picture: { width: '100%', height: 'auto', aspectRatio: 288 / 528 },
  });

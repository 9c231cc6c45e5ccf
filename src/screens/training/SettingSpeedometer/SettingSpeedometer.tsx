/*
 * Draws the editor of the ride screen: a speedometer with sample numbers and the user's values, a
 * faded clock with buttons under it, and the modal for adding. The list and its saving belong to
 * useSpeedometerEditor; only whether the modal is open is kept here. Each edit goes through the
 * hook and comes back as a new chosen list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import {
  ActionButtons,
  ActivitySpeedometer,
  LoaderIcon,
  MainBackgroundContainer,
  MainHeader,
  StyledScrollView,
  WhileOn,
} from '@/components';
import { OUT_OF_REACH } from '@/components/controls/outOfReach';
import { ModalAddExercise } from './ModalAddExercise';
import { useSpeedometerEditor } from './useSpeedometerEditor';

/** What a ride shows beside its speed, chosen on a picture of the live screen. */
export function SettingSpeedometer() {
  const styles = useStyles(settingStyles);
  // Before the read is done, chosen may already hold the stored list, which is then drawn inside
  // WhileOn; the loader appears only while there is nothing to draw. add takes a type, but remove
  // takes a place in the list. leave must stay on the back button, as it is what saves the edits.
  const { chosen, isRead, add, remove, leave } = useSpeedometerEditor();
  const [isAdding, setIsAdding] = useState(false);

  return (
    <MainBackgroundContainer containerPadding={false}>
      <MainHeader
        title="Configurar a tela"
        horizontalPadding
        showBackButton
        onBackButtonPress={leave}
        showHelpButton
      />
      {isRead || chosen.length > 0 ? (
        <StyledScrollView
          paddingBottom={16}
          alwaysBounceVertical={false}
          showsVerticalScrollIndicator={false}
        >
          <WhileOn isOn={isRead}>
            <ActivitySpeedometer
              speed={22}
              opacity={0.3}
              gpsSpeedKmH={2}
              exerciseData={chosen}
              handleAdd={() => setIsAdding(true)}
              handleRemove={remove}
              noRemove={chosen.length === 1}
            />
          </WhileOn>
          <View {...OUT_OF_REACH} style={styles.sample}>
            <Text style={styles.time}>00:00:00</Text>
            <ActionButtons disabled stopAndSaveData={() => {}} />
          </View>
        </StyledScrollView>
      ) : (
        <View style={styles.waiting}>
          <LoaderIcon />
        </View>
      )}
      <ModalAddExercise
        visible={isAdding}
        closeCallback={() => setIsAdding(false)}
        selectedExercises={chosen}
        handleSave={add}
      />
    </MainBackgroundContainer>
  );
}

/**
 * The sample takes no touches, so its buttons are mere picture.
 */
const settingStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    waiting: { flex: 1, justifyContent: 'center' },
    sample: { gap: pixelToDP(8), opacity: 0.3, pointerEvents: 'none' },
    time: {
      fontFamily: typography.h1.fontFamily,
      fontSize: pixelToDP(48),
      textAlign: 'center',
      color: palette.fontIconColor,
    },
  });

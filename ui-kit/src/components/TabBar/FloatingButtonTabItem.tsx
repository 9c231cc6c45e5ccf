/*
 * Runs the quick activity's button, the fan it opens and the two dialogs that belong to it.
 * Pressing the button switches isOpen, from which an effect animates the openness and opacity
 * shared by the fan. The editing dialog is governed by state in here, whereas the dialog about the
 * location is shown and hidden by the parent. If the user goes on from that dialog with the
 * permission, a flag is kept until the app comes back to the foreground, and the activity starts
 * then.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { kitAssets } from '../../assets';
import { pixelToDP, type Theme, Touchable, useStyles, useTheme } from '../../base';
import { BrevanoGpsErrorModal } from '../ReadyModals/BrevanoGpsErrorModal';
import { BrevanoEditQuickActivityModal, type EditQuickActivityProps } from './BrevanoEditQuickActivityModal';
import { FanButton } from './FanButton';

const { pencilDark, pencilWhite, target, targetDark } = kitAssets.general;
const { CloseVector } = kitAssets.navigation;

export type QuickActivityProps = EditQuickActivityProps & {
  /** Whether the app is in the foreground. */
  appStateVisible: boolean;
  /** Whether the screen that holds the bar is the focused one. */
  isFocused: boolean;
  quickActivityIcon?: ImageSourcePropType;
  /**
   * Held by the parent; this component only asks for it to be false when the dialog closes.
   */
  isGpsErrorVisible: boolean;
  setIsGpsErrorVisible: (isVisible: boolean) => void;
  openPermissionsSettings: () => void;
  /** Starts the quick activity, or shows the dialog that asks for the location in the background. */
  requestStartActivity: () => void;
  /** Starts the quick activity, whatever is permitted. */
  startActivity: () => void;
  navigateToQuickActivityGoals: () => void;
  /** Tells the user so itself, when a sync is running. */
  checkSyncIsOngoing: () => boolean;
};

/** The button above the bar's middle: it opens a fan of buttons for the quick activity. */
export function FloatingButtonTabItem({
  appStateVisible,
  isFocused,
  quickActivityIcon = kitAssets.activities.quickActivityRun,
  isGpsErrorVisible,
  setIsGpsErrorVisible,
  openPermissionsSettings,
  requestStartActivity,
  startActivity,
  navigateToQuickActivityGoals,
  checkSyncIsOngoing,
  ...quickActivity
}: QuickActivityProps) {
  const styles = useStyles(floatingButtonStyles);
  const { palette, type } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const [isEditing, setIsEditing] = useState(false);
  // Setting state during the render makes React render again at once, before an open fan can be
  // shown. The test for isOpen is what ends the repetition. As the state itself is reset, the fan
  // stays closed when the user returns.
  if (isOpen && !(appStateVisible && isFocused)) setIsOpen(false);

  const openness = useSharedValue(0);
  const opacity = useSharedValue(0);
  // The movement springs, but the opacity runs on plain timing. Closing fades out within 200 ms,
  // so the buttons don't linger over the main one.
  useEffect(() => {
    openness.set(withSpring(isOpen ? 1 : 0));
    opacity.set(isOpen ? withTiming(1) : withTiming(0, { duration: 200 }));
  }, [isOpen, openness, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // A ref, as the flag has to outlast renders but shows nowhere.
  const startsOnReturn = useRef(false);
  // As an effect event it calls the startActivity of the latest render, without making the effect
  // depend on it. As a dependency, a new function from the parent would run the effect again while
  // the app is still in front.
  const startAfterReturn = useEffectEvent(() => {
    if (!startsOnReturn.current) return;
    // Cleared before the start, so the next return to the app finds nothing left to do.
    startsOnReturn.current = false;
    startActivity();
  });
  useEffect(() => {
    // This also runs on mounting, where the flag is still false and nothing starts.
    if (appStateVisible) startAfterReturn();
  }, [appStateVisible]);

  function edit() {
    // Leaves the fan open, so the user can try again after the sync.
    if (checkSyncIsOngoing()) return;
    setIsEditing(true);
    // The dialog opens on the same screen, which keeps its focus, so the fan has to be folded up
    // by hand.
    setIsOpen(false);
  }

  const [goalIcon, editIcon] = type === 'light' ? [targetDark, pencilDark] : [target, pencilWhite];
  // The fan stays mounted when closed, for the sake of its fading out, so its buttons have to be
  // disabled as well as hidden.
  const fanButton = { openness, disabled: !isOpen };
  return (
    <View style={styles.place}>
      <Animated.View aria-hidden={!isOpen} style={[styles.fan, fade]}>
        <FanButton
          {...fanButton}
          label="Meta"
          icon={goalIcon}
          iconSize={16}
          color="surface2"
          place={{ x: -56, y: -52 }}
          onPress={navigateToQuickActivityGoals}
        />
        <FanButton
          {...fanButton}
          label="Iniciar"
          icon={kitAssets.control.play}
          iconSize={20}
          color="primaryColor"
          place={{ x: 0, y: -80 }}
          onPress={requestStartActivity}
        />
        <FanButton
          {...fanButton}
          label="Editar"
          icon={editIcon}
          iconSize={16}
          color="surface2"
          place={{ x: 56, y: -52 }}
          onPress={edit}
        />
      </Animated.View>
      <Touchable
        aria-label="Exercício rápido"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.button}
      >
        {isOpen ? (
          <CloseVector width={pixelToDP(23)} height={pixelToDP(23)} color={palette.fontIconBackgroundColor} />
        ) : (
          <Image source={quickActivityIcon} resizeMode="contain" style={styles.icon} />
        )}
      </Touchable>
      <BrevanoGpsErrorModal
        isVisible={isGpsErrorVisible}
        closeCallback={() => setIsGpsErrorVisible(false)}
        openPermissionsSettings={openPermissionsSettings}
        onPressPrimaryButton={() => {
          // Only notes the wish to start. The app is still visible at this point, so the effect
          // waits for it to go to the background and return. The secondary button starts at once
          // instead.
          startsOnReturn.current = true;
        }}
        onPressSecondaryButton={startActivity}
      />
      <BrevanoEditQuickActivityModal
        {...quickActivity}
        isVisible={isEditing}
        closeCallback={() => setIsEditing(false)}
      />
    </View>
  );
}

/**
 * The fan covers the same area as the tab bar's middle, and box-none lets touches through it
 * except on its buttons. The main button comes after the fan and so lies over the resting buttons;
 * it rises 22 above the bar's edge.
 */
const floatingButtonStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    place: { position: 'absolute', top: 0, width: pixelToDP(56), height: pixelToDP(64) },
    fan: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
    button: {
      position: 'absolute',
      top: pixelToDP(-22),
      width: pixelToDP(56),
      height: pixelToDP(56),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 10000,
      backgroundColor: palette.primaryColor,
    },
    icon: { width: pixelToDP(32), height: pixelToDP(32) },
  });

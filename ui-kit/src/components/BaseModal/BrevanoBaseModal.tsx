import { Component, type ReactNode, useContext, useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { GestureRoot, KeyboardSpacer, Modal, Pressable, system, type Theme, useStyles } from '../../base';
import { raiseShield, raiseShieldAtOpening } from '../../base/tapShield';
import { IsDialogOpen } from './IsDialogOpen';
import { ModalSheet, type ModalSheetProps } from './ModalSheet';

/** Milliseconds in which a dialog slides in, and out. */
const SLIDE_TIME = 300;
/** How far below its place a closed sheet lies. */
const SLIDE_DISTANCE = 1000;

/** A dialog is called by its title; one whose title is no plain text needs a name besides. */
type Name = { title: string; 'aria-label'?: string } | { 'aria-label': string };

type StageProps = ModalSheetProps & { shouldCloseBackDrop?: boolean };

export type BrevanoBaseModalProps = StageProps & Name & { isVisible: boolean };

/**
 * The frame of every dialog. It never closes by itself: whoever shows it takes `isVisible` back. Its content is
 * mounted when it opens and dropped once it has slid away. Repeated taps reach neither it nor what it uncovers.
 */
export function BrevanoBaseModal({ isVisible, ...props }: BrevanoBaseModalProps) {
  const [isWindowOpen, setIsWindowOpen] = useState(isVisible);
  if (isVisible && !isWindowOpen) setIsWindowOpen(true);
  return isWindowOpen ? (
    <ModalWindow {...props} isVisible={isVisible} onSlidAway={() => setIsWindowOpen(false)} />
  ) : null;
}

function ModalWindow({
  isVisible,
  onSlidAway,
  ...stage
}: BrevanoBaseModalProps & { onSlidAway: () => void }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a redraw while closing doesn't put the end off
  useEffect(() => {
    if (isVisible) return;
    const timer = setTimeout(onSlidAway, SLIDE_TIME);
    return () => clearTimeout(timer);
  }, [isVisible]);

  return (
    <IsDialogOpen value={isVisible}>
      <AsLastOpen isOpen={isVisible}>
        <StageWindow {...stage} />
      </AsLastOpen>
    </IsDialogOpen>
  );
}

function StageWindow({ 'aria-label': name, ...stage }: StageProps & Name) {
  const isOpen = useContext(IsDialogOpen);
  return (
    <Modal
      aria-label={name ?? String(stage.title)}
      transparent
      statusBarTranslucent
      onRequestClose={isOpen ? stage.closeCallback : undefined}
    >
      <Stage {...stage} />
    </Modal>
  );
}

/** The sheet begins to move when its window is there, which on an iPhone may have to wait for another one to go. */
function Stage({ shouldCloseBackDrop = true, ...sheet }: StageProps) {
  const styles = useStyles(modalStyles);
  const isOpen = useContext(IsDialogOpen);
  useLayoutEffect(() => {
    if (!isOpen) return;
    raiseShieldAtOpening();
    // The shield rises also when the dialog goes at once, with its screen.
    return raiseShield;
  }, [isOpen]);
  const openness = useSharedValue(0);
  useEffect(() => openness.set(withTiming(isOpen ? 1 : 0, { duration: SLIDE_TIME })), [isOpen, openness]);
  const fade = useAnimatedStyle(() => ({ opacity: openness.get() }));
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: SLIDE_DISTANCE * (1 - openness.get()) }],
  }));
  return (
    <GestureRoot>
      <View testID="brevano-base-modal" tabIndex={-1} style={[styles.fill, styles.unframed]}>
        <Animated.View style={[styles.backdrop, fade]}>
          <Pressable
            testID="brevano-base-modal-backdrop"
            accessible={false}
            tabIndex={-1}
            onPress={shouldCloseBackDrop ? sheet.closeCallback : undefined}
            style={[styles.fill, styles.unframed]}
          />
        </Animated.View>
        <View style={styles.bottom}>
          <Animated.View style={[styles.slide, slide]}>
            <ModalSheet {...sheet} />
          </Animated.View>
          {!system.isIos && <KeyboardSpacer />}
        </View>
      </View>
    </GestureRoot>
  );
}

/** While it closes, a dialog shows what it last showed open, with its handlers, whatever becomes of its properties. */
class AsLastOpen extends Component<{ isOpen: boolean; children: ReactNode }> {
  override shouldComponentUpdate(next: { isOpen: boolean }) {
    return next.isOpen;
  }

  override render() {
    return this.props.children;
  }
}

const modalStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    fill: { flex: 1 },
    // A browser puts the focus on the stage when the dialog opens, where Enter presses nothing.
    unframed: { outlineStyle: 'solid', outlineWidth: 0 },
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: palette.modalBackdrop },
    bottom: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
    slide: { maxHeight: '90%', flexShrink: 1 },
  });

/*
 * Keeps a working copy of a photo face, shows it in a preview and lets the choices of position and
 * colour change that copy alone. The copy leaves only through onSend, along with word of whether
 * the preview has shown its photo. Whether a picture is being taken or a face is being sent is
 * known to the caller and comes in as props, which disable the delete button or take it away.
 */
import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BrevanoSecondaryButton } from 'ui-kit';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { AVAILABLE_COLORS } from '@/core/constants/watchFaces';
import type { PhotoFace } from '@/stores/displayGallery/faces';
import { TransferControls } from '../TransferControls';
import { ColorSelector } from './ColorSelector';
import { TimePositionOptions } from './TimePositionOptions';
import { WatchPreview } from './WatchPreview';

/**
 * The side padding belongs to the scrolled content, not to the group, so the options can slide up
 * to the edges while the first one still starts in line with the title.
 */
function Choice({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles(editorStyles);
  return (
    <View role="radiogroup" aria-label={title} style={styles.choice}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.options}>
        {children}
      </ScrollView>
    </View>
  );
}

type PhotoFaceEditorProps = {
  /**
   * Read only on mounting: a later change of this prop doesn't replace what the user is editing.
   */
  initialFace: PhotoFace;
  frame: RefObject<View | null>;
  /** While the face's picture is taken nothing else may begin. */
  isTakingPicture: boolean;
  isSending: boolean;
  /** Also hears whether the photo is there to take a picture of. */
  onSend: (face: PhotoFace, isPhotoShown: boolean) => void;
  /**
   * Can't be called from here during a send, when its button is gone, nor while the picture is
   * taken, when it is disabled.
   */
  onDelete: () => void;
};

/** Lets the user lay the clock over his photo. What he changes is forgotten when he closes the dialog. */
export function PhotoFaceEditor({
  initialFace,
  frame,
  isTakingPicture,
  isSending,
  onSend,
  onDelete,
}: PhotoFaceEditorProps) {
  const styles = useStyles(editorStyles);
  const [face, setFace] = useState(initialFace);
  // Goes from false to true and never back, so a new colour or position doesn't undo it. Sending
  // isn't held up while it is false; onSend is told instead.
  const [isPhotoShown, setPhotoShown] = useState(false);
  const content = useRef<ScrollView>(null);

  // The progress and the note not to close the dialog stand at the end of the content, where they
  // could be out of sight when a send begins. Nothing scrolls back when it ends.
  useEffect(() => {
    if (isSending) content.current?.scrollToEnd();
  }, [isSending]);

  // Each choice spreads the current face, so changing the colour keeps the position and the other
  // way round. Colours are compared by value, so entries that share one are marked as chosen
  // together.
  return (
    <ScrollView ref={content} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <WatchPreview customWatchFaceData={face} frame={frame} onPhotoShown={() => setPhotoShown(true)} />
      <Choice title="Posição do horário">
        <TimePositionOptions
          currentWatchFaceTimePosition={face.timePosition}
          onChangeCurrentWatchFaceTimePosition={(timePosition) => setFace({ ...face, timePosition })}
        />
      </Choice>
      <Choice title="Cores do horário">
        {AVAILABLE_COLORS.map(([timeColor, name], place) => (
          <ColorSelector
            // biome-ignore lint/suspicious/noArrayIndexKey: two colours are offered twice
            key={place}
            aria-label={name}
            color={timeColor}
            isChosen={timeColor === face.timeColor}
            onPress={() => setFace({ ...face, timeColor })}
          />
        ))}
      </Choice>
      <View style={styles.controls}>
        <TransferControls
          label="Usar mostrador"
          isSending={isSending}
          onPress={() => onSend(face, isPhotoShown)}
        >
          {!isSending && (
            <BrevanoSecondaryButton label="Excluir mostrador" disabled={isTakingPicture} onPress={onDelete} />
          )}
        </TransferControls>
      </View>
    </ScrollView>
  );
}

/**
 * Given to each part by itself, since padding on the whole content would keep the rows of options
 * from reaching the edges.
 */
const SIDES = pixelToDP(24);

const editorStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    content: { gap: pixelToDP(16) },
    choice: { gap: pixelToDP(8) },
    title: { ...typography.h4, marginHorizontal: SIDES },
    options: { gap: pixelToDP(16), paddingHorizontal: SIDES },
    controls: { marginTop: pixelToDP(8), marginHorizontal: SIDES },
  });

/*
 * Shows one message as a card in a row that can be swiped away. With a link the card is a
 * pressable that opens it, otherwise a plain view, and both take the same frame and content. It
 * keeps no state: the parent tells it when a deletion is running and carries the deletion out.
 */
import { Image, StyleSheet, View } from 'react-native';
import { BrevanoPressableShadowing, offerToScreenReader } from 'ui-kit';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { openPage } from '../help/openPage';
import { SwipeableDelete } from './SwipeableDelete';

type NotificationCardProps = {
  title: string;
  content: string;
  /** A picture's address. */
  image?: string;
  /**
   * When it is missing or empty, the card can't be pressed.
   */
  link?: string;
  isNew?: boolean;
  /** Any message is being deleted: meanwhile no other can be. */
  isDeleting?: boolean;
  onDelete: () => void;
};

/** A message to the user. It is pressed to open its link, and swiped to the left to be deleted. */
export function NotificationCard({
  title,
  content,
  image,
  link,
  isNew = false,
  isDeleting = false,
  onDelete,
}: NotificationCardProps) {
  const styles = useStyles(cardStyles);
  // Used for the swipe and for the screen reader alike, so both delete under the same name. The
  // title in it tells one message's deletion from another's.
  const deletion = { name: `Excluir ${title}`, onDelete };
  // During a deletion the screen reader is offered none, just as swipeDisabled stops the swipe
  // below; both are needed to keep a second one from starting. The style comes after the spread,
  // so it wins over one from there.
  const frame = { ...offerToScreenReader(isDeleting ? undefined : deletion), style: styles.card };
  const message = (
    <>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.content}>{content}</Text>
      </View>
      <View style={styles.side}>
        {isNew && <View role="img" aria-label="Nova" style={styles.dot} />}
        {!!image && <Image source={{ uri: image }} style={styles.picture} />}
      </View>
    </>
  );
  return (
    <SwipeableDelete {...deletion} swipeDisabled={isDeleting} mb={16}>
      {link ? (
        <BrevanoPressableShadowing role="link" {...frame} onPress={() => openPage(link)}>
          {message}
        </BrevanoPressableShadowing>
      ) : (
        <View accessible {...frame}>
          {message}
        </View>
      )}
    </SwipeableDelete>
  );
}

/**
 * The texts take the free width and keep the dot and the picture at the right edge. The dot is
 * round because its radius is half its size.
 */
const cardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      gap: pixelToDP(16),
      padding: pixelToDP(16),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
      // The swiped row would cut off a ring of the focus that lies outside.
      outlineOffset: -3,
    },
    texts: { flex: 1, gap: pixelToDP(4) },
    title: typography.h4,
    content: { ...typography.text3, color: palette.greyTextLabel },
    side: { alignItems: 'flex-end', gap: pixelToDP(8) },
    dot: {
      width: pixelToDP(10),
      height: pixelToDP(10),
      borderRadius: pixelToDP(5),
      backgroundColor: palette.secondaryColor,
    },
    picture: { width: pixelToDP(80), height: pixelToDP(80), borderRadius: pixelToDP(8) },
  });

/*
 * Lays out the visible part of a dialog from top to bottom: header, content, footer and whatever
 * goes below it. Properties it doesn't use itself are passed on to `ModalFooter`. Only the content
 * is meant to give way when height runs short, and it scrolls unless its children do so
 * themselves. Opening and closing are left to the caller; the close icon merely calls
 * `closeCallback`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { Easing, LinearTransition } from 'react-native-reanimated';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, type Theme, Touchable, useStyles, useTheme } from '../../base';
import { BrevanoBaseModalParagraph } from './BrevanoBaseModalParagraph';
import { ModalFooter, type ModalFooterProps } from './ModalFooter';

const { CloseVector } = kitAssets.navigation;

/**
 * Animates the sheet to its new size when its content changes, fast at first and slowing towards
 * the end.
 */
const RESIZING = LinearTransition.easing(Easing.bezier(0.33, 1, 0.68, 1));

export type ModalSheetProps = ModalFooterProps & {
  /** Called by the close icon, the backdrop and the back action; without it the dialog can't be closed by its user. */
  closeCallback?: () => void;
  /**
   * Removes the icon only: the backdrop and the back action still use `closeCallback`.
   */
  hideCloseButton?: boolean;
  /**
   * A string is drawn as a heading; anything else is placed as it is.
   */
  title?: ReactNode;
  /**
   * Each text is also its React key, so no two may be equal. The last one has no gap below it,
   * even when children follow.
   */
  paragraphs?: string[];
  children?: ReactNode;
  /** Content that is too long scrolls. Set this where the children do it themselves, as a virtualised list must. */
  hasOwnScrolling?: boolean;
  contentSpacing?: Spacing;
  /**
   * Aligns title and close icon vertically within their row; 'center' doesn't centre the title's
   * text.
   */
  headerAlignment?: 'start' | 'center';
  headerVerticalSpacing?: Spacing;
  componentBelowFooter?: ReactNode;
  hideBottomPadding?: boolean;
};

type Spacing = 'none' | 'small' | 'normal';

export function ModalSheet({
  closeCallback,
  hideCloseButton = false,
  title,
  paragraphs = [],
  children,
  hasOwnScrolling = false,
  contentSpacing = 'normal',
  headerAlignment = 'start',
  headerVerticalSpacing = 'normal',
  componentBelowFooter,
  hideBottomPadding = false,
  ...footer
}: ModalSheetProps) {
  const styles = useStyles(sheetStyles);
  const { palette } = useTheme();
  const hasFooter = footer.footerType === 'vertical' || footer.footerType === 'horizontal';
  // The content area is drawn for a footer even when it is empty, because its bottom margin keeps
  // the footer off the header.
  return (
    <Animated.View layout={RESIZING} style={[styles.sheet, !hideBottomPadding && styles.bottomPadding]}>
      <View
        style={[
          styles.header,
          HEADER_SPACING[headerVerticalSpacing],
          headerAlignment === 'center' && styles.centered,
        ]}
      >
        <View style={styles.title}>
          {typeof title === 'string' ? (
            <Text role="heading" style={styles.titleText}>
              {title}
            </Text>
          ) : (
            title
          )}
        </View>
        {closeCallback && !hideCloseButton && (
          <Touchable
            testID="brevano-base-modal-close-button"
            aria-label="Fechar"
            hitSlop={12}
            onPress={closeCallback}
          >
            <CloseVector width={pixelToDP(24)} height={pixelToDP(24)} color={palette.fontIconColor} />
          </Touchable>
        )}
      </View>
      {(paragraphs.length > 0 || children || hasFooter) && (
        <Content hasOwnScrolling={hasOwnScrolling} spacing={CONTENT_SPACING[contentSpacing]}>
          {paragraphs.map((paragraph, index) => (
            <BrevanoBaseModalParagraph key={paragraph} isLastItem={index === paragraphs.length - 1}>
              {paragraph}
            </BrevanoBaseModalParagraph>
          ))}
          {children}
        </Content>
      )}
      {hasFooter && <ModalFooter {...footer} />}
      {componentBelowFooter && <View style={styles.belowFooter}>{componentBelowFooter}</View>}
    </Animated.View>
  );
}

type ContentProps = { hasOwnScrolling: boolean; spacing: number; children: ReactNode };

function Content({ hasOwnScrolling, spacing, children }: ContentProps) {
  // One number serves twice, as the margin below the area and as the padding at its sides.
  const area = [useStyles(sheetStyles).content, { marginBottom: spacing }];
  // Within the scroll view, which cuts off what reaches beyond it.
  const sides = { paddingHorizontal: spacing };
  return hasOwnScrolling ? (
    <View style={[area, sides]}>{children}</View>
  ) : (
    <ScrollView
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      style={area}
      contentContainerStyle={sides}
    >
      {children}
    </ScrollView>
  );
}

const HEADER_SPACING = {
  none: {},
  small: { marginTop: pixelToDP(10), marginBottom: pixelToDP(8) },
  normal: { marginTop: pixelToDP(24), marginBottom: pixelToDP(16) },
};

/**
 * With 'none' the content reaches the sheet's edges, while header and footer keep their own side
 * margins.
 */
const CONTENT_SPACING = { none: 0, small: pixelToDP(16), normal: pixelToDP(24) };

/**
 * Missing height is shared out by `flexShrink` times size. With content of 900, a footer of 100
 * and 200 too much, the footer gives up 200 × 100 / (900 × 1000 + 100), about 0.02, and the
 * content the rest.
 */
const sheetStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    sheet: {
      flexShrink: 1,
      minHeight: pixelToDP(80),
      borderTopLeftRadius: pixelToDP(24),
      borderTopRightRadius: pixelToDP(24),
      backgroundColor: palette.surface1,
    },
    bottomPadding: { paddingBottom: pixelToDP(24) },
    header: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: pixelToDP(16),
      marginHorizontal: pixelToDP(24),
    },
    centered: { alignItems: 'center' },
    title: { flex: 1 },
    titleText: typography.h2,
    // Long content gives way, the footer keeps its place.
    content: { flexGrow: 0, flexShrink: 1000 },
    belowFooter: { marginHorizontal: CONTENT_SPACING.normal, marginBottom: CONTENT_SPACING.normal },
  });

/// <reference types="expo/types/metro-require" />
import { lazy, Suspense } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles, useTheme } from '../base';
import { OpenedExample } from './Example';

/**
 * Every file `X.gallery.tsx` beside a component is a page of the gallery, called X. Each is built only when it is
 * shown, so that a component that is broken for the moment hinders no other.
 */
const files = require.context('..', true, /\.gallery\.tsx$/, 'lazy');

const pages = Object.fromEntries(
  files.keys().map((file) => [file.replace(/^.*\/|\.gallery\.tsx$/g, ''), lazy(() => files(file))]),
);

type GalleryProps = {
  /** The page to show; without one, the list of all. */
  page?: string;
  /** The name of an example that is open from the start. */
  open?: string;
  /** Goes to another page, or to the same one in the other theme. */
  onGo: (page: string, theme: Theme['type']) => void;
};

/** Shows the kit's components in their states. */
export function Gallery({ page = '', open, onGo }: GalleryProps) {
  const styles = useStyles(galleryStyles);
  const { type: theme } = useTheme();
  const otherTheme = theme === 'dark' ? 'light' : 'dark';
  const Page = pages[page];
  return (
    <ScrollView style={styles.screen}>
      <Suspense>
        <View testID="gallery-page" style={styles.content}>
          <View style={styles.header}>
            <Touchable onPress={() => onGo('', theme)}>
              <Text role="heading" style={styles.title}>
                {Page ? `‹ ${page}` : 'Components'}
              </Text>
            </Touchable>
            <Touchable onPress={() => onGo(page, otherTheme)}>
              <Text style={styles.link}>{otherTheme}</Text>
            </Touchable>
          </View>
          {Page ? (
            <OpenedExample value={open}>
              <Page />
            </OpenedExample>
          ) : (
            Object.keys(pages).map((name) => (
              <Touchable key={name} onPress={() => onGo(name, theme)}>
                <Text style={styles.link}>{name}</Text>
              </Touchable>
            ))
          )}
        </View>
      </Suspense>
    </ScrollView>
  );
}

const galleryStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: palette.background },
    content: { padding: pixelToDP(24), gap: pixelToDP(24) },
    header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
    title: typography.h2,
    link: { ...typography.text1, color: palette.primaryColor },
  });

/*
 * Frames a web page or PDF with a header and lays a loader over it until the page reports its end
 * or the longest wait is over. The address may be missing at first; the loader then stands alone.
 * The remaining props go to the header unchanged.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoaderIcon, MainBackgroundContainer, MainHeader } from '@/components';
import type { MainHeaderProps } from '@/components/screen/MainHeader';
import { useHasLasted } from '@/core/timers';
import { WebPage } from '@/platform/pages/WebPage';

/** Some pages never tell that they have loaded. */
const LONGEST_WAIT = 15000;

type PageScreenProps = MainHeaderProps & {
  /** May come later. */
  address?: string;
  isPdf?: boolean;
};

/** A page from the net. Its loader leaves the way back free. */
export function PageScreen({ address, isPdf, ...header }: PageScreenProps) {
  const [hasLoaded, setHasLoaded] = useState(false);
  // The wait counts from the mount, not from the arrival of the address: if that takes 5 seconds,
  // the page has 10 left before the loader goes.
  const hasWaited = useHasLasted(true, LONGEST_WAIT);
  return (
    <MainBackgroundContainer containerPadding={false}>
      <MainHeader showBackButton horizontalPadding {...header} />
      <View style={styles.page}>
        {address && <WebPage address={address} isPdf={isPdf} onLoadEnd={() => setHasLoaded(true)} />}
        {!hasLoaded && !hasWaited && (
          <View style={styles.loader}>
            <LoaderIcon />
          </View>
        )}
      </View>
    </MainBackgroundContainer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});

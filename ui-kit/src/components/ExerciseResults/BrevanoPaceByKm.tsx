/*
 * Lists at most five kilometres of an exercise in a card and all of them in a dialog. Both use
 * PaceTable on the same list, so the total is the same in each, however many rows are drawn. The
 * card holds the open state; the header sets it and the dialog's close callback clears it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, Touchable, useTheme } from '../../base';
import { CardFrame, ORVALEN_ONLY } from '../../health/cards/CardFrame';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { BrevanoLoaderIcon } from '../Buttons/BrevanoLoaderIcon';
import { type PaceRow, PaceTable } from './PaceTable';
import type { InfoModalProps } from './ResultCard';

const { RightArrowVector } = kitAssets.navigation;

const TITLE = 'Ritmo (km)';

type BrevanoPaceByKmProps = { paceList: readonly PaceRow[]; isLoading?: boolean };

/** An exercise's first kilometres; its header opens the list of all. */
export function BrevanoPaceByKm({ paceList, isLoading }: BrevanoPaceByKmProps) {
  const { palette, typography } = useTheme();
  // The header is disabled while loading, so the dialog can't be opened over a list that has not
  // come yet. Loading that starts later does not close a dialog already open.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <CardFrame roundFor={ORVALEN_ONLY} contentStyle={styles.content}>
      <Touchable
        testID="info-button"
        disabled={isLoading}
        onPress={() => setIsOpen(true)}
        style={styles.header}
      >
        <Text style={typography.text2}>{TITLE}</Text>
        <RightArrowVector width={pixelToDP(18)} height={pixelToDP(18)} color={palette.fontIconColor} />
      </Touchable>
      {isLoading ? (
        <View testID="loader" style={styles.loader}>
          <BrevanoLoaderIcon />
        </View>
      ) : (
        <PaceTable paceList={paceList} maxRenderedRows={5} />
      )}
      <PaceModal isVisible={isOpen} onClose={() => setIsOpen(false)} paceList={paceList} />
    </CardFrame>
  );
}

/**
 * Stays in the tree while closed and is shown through isVisible alone. Without maxRenderedRows the
 * table draws each row.
 */
const PaceModal = ({
  isVisible,
  onClose,
  paceList,
}: InfoModalProps & Pick<BrevanoPaceByKmProps, 'paceList'>) => (
  <BrevanoBaseModal isVisible={isVisible} closeCallback={onClose} title={TITLE}>
    <View testID="pace-modal">
      <PaceTable paceList={paceList} />
    </View>
  </BrevanoBaseModal>
);

const styles = StyleSheet.create({
  content: { gap: pixelToDP(12) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  loader: { height: pixelToDP(120), alignItems: 'center', justifyContent: 'center' },
});

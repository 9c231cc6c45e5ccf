/*
 * Shows a card for the effort of an exercise and opens a dialog in which a level is picked and
 * saved. Two levels are kept apart: effort is the recorded one, which the owner holds and the card
 * shows, and selected is the choice in the dialog. Only saving hands the choice to onSave, and the
 * card follows once the owner passes the new effort back. Closing without saving keeps the choice
 * for the next opening.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Touchable, useTheme } from '../../base';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { BrevanoSimpleCard } from '../ListCards/BrevanoSimpleCard';
import { EffortLevelBar } from './EffortLevelBar';
import { EffortLevelSelection } from './EffortLevelSelection';
import { EffortSubtitle } from './EffortSubtitle';
import type { EffortOption } from './effortOption';

const { RightArrowVector } = kitAssets.navigation;
const TITLE = 'Registre seu esforço';

type BrevanoEffortCardProps = {
  /** The recorded level, if there is one. */
  effort: number | null;
  /** The scale, with at least one level. */
  effortOptions: EffortOption[];
  onSave: (id: number) => void;
  /** Whether the dialog is open when the card is first shown. */
  isModalVisible?: boolean;
};

/** The card, and its dialog, in which the user tells how hard an exercise was. */
export function BrevanoEffortCard({
  effort,
  effortOptions,
  onSave,
  isModalVisible = false,
}: BrevanoEffortCardProps) {
  const { palette } = useTheme();
  const [isOpen, setIsOpen] = useState(isModalVisible);
  // Read only when the card is first mounted: the recorded level, else the id of the first option,
  // else 1 for an empty scale. A later change of effort shows on the card but doesn't move the
  // choice in the dialog.
  const [selected, setSelected] = useState(effort ?? effortOptions[0]?.id ?? 1);
  // Null alone means that nothing was recorded. A recorded level makes the label and the arrow
  // smaller and adds the row with the legend and the small bar.
  const isRecorded = effort !== null;
  const arrowSize = pixelToDP(isRecorded ? 16 : 24);
  // Goes to both the bar and the subtitle in the dialog, so they show the same level.
  const selection = { effortOptions, effort: selected };

  // Also saves when no level was touched: with nothing recorded and ids from 1, that is level 1.
  // The dialog closes right after onSave returns.
  function save() {
    onSave(selected);
    setIsOpen(false);
  }

  return (
    <>
      <Touchable onPress={() => setIsOpen(true)}>
        <BrevanoSimpleCard
          iconSource={kitAssets.activities.effortGreen}
          imageSize="small"
          label={TITLE}
          color={isRecorded ? 'primaryColor' : 'fontIconColor'}
          fontSize={isRecorded ? 'small' : 'normal'}
          componentRight={
            <RightArrowVector width={arrowSize} height={arrowSize} color={palette.fontIconColor} />
          }
          componentBottom={
            isRecorded && (
              <View style={styles.recorded}>
                <EffortSubtitle effortOptions={effortOptions} effort={effort} />
                <EffortLevelBar effortOptions={effortOptions} effort={effort} smallContainer />
              </View>
            )
          }
        />
      </Touchable>
      <BrevanoBaseModal
        isVisible={isOpen}
        closeCallback={() => setIsOpen(false)}
        title={TITLE}
        headerAlignment="center"
        paragraphs={['Selecione abaixo qual foi o seu esforço nesse exercício em uma escala de 1 a 6.']}
        footerType="horizontal"
        primaryButtonLabel="Salvar"
        onPressPrimaryButton={save}
      >
        <View style={styles.choice}>
          <EffortLevelSelection {...selection} onPress={setSelected} />
          <EffortSubtitle {...selection} followSelection />
        </View>
      </BrevanoBaseModal>
    </>
  );
}

const styles = StyleSheet.create({
  recorded: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: pixelToDP(8),
    marginTop: pixelToDP(6),
  },
  choice: { gap: pixelToDP(16), marginTop: pixelToDP(30) },
});

/*
 * Shows the effort card without a record and with three recorded levels, then the bar with its
 * subtitle at each level, and last a card that starts with its dialog open. Saving does nothing
 * here, so a card goes on showing the level it was given.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from '../../base';
import { Example, OpenableExample } from '../../gallery/Example';
import { BrevanoEffortCard } from './BrevanoEffortCard';
import { EffortLevelBar } from './EffortLevelBar';
import { EffortSubtitle } from './EffortSubtitle';

const LEGENDS = ['Muito leve', 'Leve', 'Moderado', 'Um pouco intenso', 'Intenso', 'Muito intenso'];
const OPTIONS = LEGENDS.map((legend, index) => ({ id: index + 1, legend }));
const nothing = () => {};

/**
 * The recorded levels 2, 4 and 6 lie in three different colour bands. The last card is mounted
 * only while its example is open, because isModalVisible counts only at the first mount.
 */
export default function EffortCardGallery() {
  return (
    <>
      <Example name="BrevanoEffortCard: none recorded, recorded">
        <BrevanoEffortCard effort={null} effortOptions={OPTIONS} onSave={nothing} />
        <BrevanoEffortCard effort={2} effortOptions={OPTIONS} onSave={nothing} />
        <BrevanoEffortCard effort={4} effortOptions={OPTIONS} onSave={nothing} />
        <BrevanoEffortCard effort={6} effortOptions={OPTIONS} onSave={nothing} />
      </Example>
      <Example name="Each level">
        {OPTIONS.map(({ id }) => (
          <View key={id} style={styles.level}>
            <EffortLevelBar effortOptions={OPTIONS} effort={id} />
            <EffortSubtitle effortOptions={OPTIONS} effort={id} followSelection />
          </View>
        ))}
      </Example>
      <OpenableExample name="With its dialog open">
        {(isVisible) =>
          isVisible && (
            <BrevanoEffortCard isModalVisible effort={null} effortOptions={OPTIONS} onSave={nothing} />
          )
        }
      </OpenableExample>
    </>
  );
}

const styles = StyleSheet.create({ level: { gap: pixelToDP(8) } });

/*
 * Shows a checkbox beside the sentence that links to the legal texts. It keeps no state: the
 * parent passes `termsChecked` and changes it in `onCheck`. A pressed link opens `LegalText`
 * within `HelpStack`, with the params that `LegalTextLinks` hands over.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { Checkbox } from '@/components';
import { LegalTextLinks } from '../LegalText/LegalTextLinks';

type TermsConditionsCheckProps = { termsChecked: boolean; onCheck: () => void };

/** The user's word on the legal texts, and a way to read them. */
export function TermsConditionsCheck({ termsChecked, onCheck }: TermsConditionsCheckProps) {
  const navigation = useNavigation();
  return (
    <View style={styles.row}>
      <Checkbox
        aria-label="Estou ciente e concordo com os termos"
        checked={termsChecked}
        onPress={onCheck}
        style={styles.box}
      />
      <LegalTextLinks
        sentence={{ before: 'Estou ciente e concordo com os ', after: '.' }}
        onOpen={(params) => navigation.navigate('HelpStack', { screen: 'LegalText', params })}
        style={styles.text}
      />
    </View>
  );
}

/**
 * `flex: 1` gives the text the width left beside the box, so that a long sentence wraps within the
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // On the first line of the text.
  box: { marginTop: pixelToDP(4) },
  text: { flex: 1, marginLeft: pixelToDP(12) },
});

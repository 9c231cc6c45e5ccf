/*
 * Shows one row for the length rule and one for the digit rule, both worked out from the password
 * on each render, so there is no state to keep in step. A rule answers null for an empty password
 * and a boolean otherwise, and the row turns that answer into a colour and a mark.
 */
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { navigation } from '@/assetsV2/navigation';
import { digitValidator, lengthValidator } from './passwordRules';

/** What a new password must have, and whether it has. */
export const PasswordValidator = ({ password }: { password: string }) => (
  <View>
    <Rule text="Tenha no mínimo 8 caracteres." isMet={lengthValidator(password)} />
    <Rule text="Contenha ao menos um número." isMet={digitValidator(password)} />
  </View>
);

function Rule({ text, isMet }: { text: string; isMet: boolean | null }) {
  const styles = useStyles(ruleStyles);
  const { palette } = useTheme();
  // Null has to be tested before truthiness, or an empty field would already look failed. "abc"
  // gives both rows the heartRate colour, and "abcdefg1", eight characters with a digit, gives
  // both primaryColor. The marks below compare strictly for the same reason, so null draws
  // neither.
  const color = palette[isMet === null ? 'greyTextLabel' : isMet ? 'primaryColor' : 'heartRate'];
  return (
    <View style={styles.rule}>
      <Text style={[styles.text, { color }]}>{text}</Text>
      {isMet === true && (
        <Image alt="Sim" source={general.checkGreen} resizeMode="contain" style={styles.check} />
      )}
      {isMet === false && (
        <View accessible role="img" aria-label="Ainda não">
          <navigation.CloseVector width={pixelToDP(20)} height={pixelToDP(20)} color={color} />
        </View>
      )}
    </View>
  );
}

const ruleStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    rule: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(8) },
    text: typography.text2,
    check: { width: pixelToDP(16), height: pixelToDP(16) },
  });

/*
 * Shows the buttons of this folder side by side in their sizes, colours and states, each group
 * under an Example whose name lists the variants in the order they appear. Most entries are static
 * and have no onPress. Only the first checkbox and the radio buttons react, through two pieces of
 * state kept in the gallery, which shows how an owner is expected to hold the selection for them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoCheckbox } from './BrevanoCheckbox';
import { BrevanoClickableIcon } from './BrevanoClickableIcon';
import { BrevanoDetailButton } from './BrevanoDetailButton';
import { BrevanoIconButton } from './BrevanoIconButton';
import { BrevanoLoaderIcon } from './BrevanoLoaderIcon';
import { BrevanoMainButton } from './BrevanoMainButton';
import { BrevanoPressableOpacity } from './BrevanoPressableOpacity';
import { BrevanoPressableShadowing } from './BrevanoPressableShadowing';
import { BrevanoRadioButton } from './BrevanoRadioButton';
import { BrevanoSecondaryButton } from './BrevanoSecondaryButton';

/**
 * Taken out once when the module loads. The two vectors go to ImageSvg, which ButtonIcon draws in
 * a palette colour, while heartRate goes to image and is drawn as an ordinary picture.
 */
const { SettingsVector, HeartVector, heartRate } = kitAssets.general;

/**
 * The loading main button is also disabled, because loading alone leaves it open to presses. The
 * loading icon button still gets its ImageSvg, yet only the spinner shows, since ButtonIcon tests
 * loading first. The icon button with an image swaps its background for surface2, and the first
 * one draws its vector in fontIconBackgroundColor instead of the default.
 */
export default function ButtonsGallery() {
  const styles = useStyles(galleryStyles);
  // Drives only the first checkbox, which starts checked and flips at each press. The two beside
  // it have fixed values and show both states at once.
  const [checked, setChecked] = useState(true);
  // Holds the id of the chosen radio button, which is also its text and its size. It starts at
  // medium, so that row has the dot; pressing large stores 'large', and the comparison in the loop
  // then moves the dot there.
  const [size, setSize] = useState('medium');
  return (
    <>
      <Example name="BrevanoMainButton: large, medium, small, disabled, loading">
        <BrevanoMainButton label="Continuar" />
        <BrevanoMainButton label="Continuar" buttonSize="medium" />
        <BrevanoMainButton label="Continuar" buttonSize="small" />
        <BrevanoMainButton label="Continuar" disabled />
        <BrevanoMainButton label="Continuar" loading disabled />
        <BrevanoMainButton label="Excluir" backgroundColor="heartRate" />
      </Example>
      <Example name="BrevanoSecondaryButton: plain, coloured">
        <BrevanoSecondaryButton label="Agora não" />
        <BrevanoSecondaryButton label="Agora não" color="primaryColor" />
      </Example>
      <Example name="BrevanoIconButton: normal, image, loading, disabled, small">
        <View style={styles.row}>
          <BrevanoIconButton
            aria-label="Coração"
            ImageSvg={HeartVector}
            imageColor="fontIconBackgroundColor"
          />
          <BrevanoIconButton aria-label="Coração" image={heartRate} backgroundColor="surface2" />
          <BrevanoIconButton aria-label="Coração" ImageSvg={HeartVector} loading />
          <BrevanoIconButton aria-label="Coração" ImageSvg={HeartVector} disabled />
          <BrevanoIconButton aria-label="Coração" ImageSvg={HeartVector} size="small" />
        </View>
      </Example>
      <Example name="BrevanoClickableIcon: small, medium, big, loading, disabled">
        <View style={styles.row}>
          <BrevanoClickableIcon aria-label="Ajustes" ImageSvg={SettingsVector} />
          <BrevanoClickableIcon aria-label="Ajustes" ImageSvg={SettingsVector} imageSize="medium" />
          <BrevanoClickableIcon aria-label="Ajustes" ImageSvg={SettingsVector} imageSize="big" />
          <BrevanoClickableIcon aria-label="Ajustes" ImageSvg={SettingsVector} loading />
          <BrevanoClickableIcon aria-label="Ajustes" ImageSvg={SettingsVector} disabled />
        </View>
      </Example>
      <Example name="BrevanoDetailButton">
        <BrevanoDetailButton label="Saiba mais" />
      </Example>
      <Example name="BrevanoLoaderIcon: large, small">
        <View style={styles.row}>
          <BrevanoLoaderIcon />
          <BrevanoLoaderIcon size="small" backgroundColor="fontIconColor" />
        </View>
      </Example>
      <Example name="BrevanoPressableOpacity, BrevanoPressableShadowing">
        <BrevanoPressableOpacity style={styles.card}>
          <Text style={styles.text}>Some ao toque</Text>
        </BrevanoPressableOpacity>
        <BrevanoPressableShadowing style={styles.card}>
          <Text style={styles.text}>Cobre-se ao toque</Text>
        </BrevanoPressableShadowing>
      </Example>
      <Example name="BrevanoCheckbox: the first can be pressed">
        <View style={styles.row}>
          <BrevanoCheckbox aria-label="Aceito" checked={checked} onPress={() => setChecked(!checked)} />
          <BrevanoCheckbox aria-label="Aceito" checked />
          <BrevanoCheckbox aria-label="Aceito" checked={false} />
        </View>
      </Example>
      <Example name="BrevanoRadioButton">
        {(['small', 'medium', 'large'] as const).map((each) => (
          <BrevanoRadioButton
            key={each}
            text={each}
            size={each}
            selected={size === each}
            onPress={() => setSize(each)}
          />
        ))}
      </Example>
    </>
  );
}

/**
 * The card's surface2 background also shows in the shadowing example: when the palette gives a
 * string, the veil takes that same colour and the card's radius, so pressing it covers the text
 * rather than darkening the card.
 */
const galleryStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(12) },
    card: { padding: pixelToDP(16), borderRadius: pixelToDP(16), backgroundColor: palette.surface2 },
    text: typography.text2,
  });

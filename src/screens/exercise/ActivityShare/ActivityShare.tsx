/*
 * Lets the user pick what lies behind an exercise's figures and share the two as one picture. A
 * box stacks the background, the map or a placeholder, with the panel of figures drawn last.
 * useShareImage supplies the current choice, the refs to box and map, and the functions that the
 * buttons call; the box is redrawn from the `background` and `shareState` that come back. Only the
 * user's own photo and the state of the picker are kept here.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { share } from '@/assetsV2/share';
import {
  MainBackgroundContainer,
  MainButton,
  MainHeader,
  MainRow,
  PickerImageModal,
  StyledScrollView,
} from '@/components';
import type { ExerciseStackParams } from '@/navigation/params';
import { ShareableMapView } from './ShareableMapView';
import { PANEL_SPACE, ShareableViewPanel } from './ShareableViewPanel';
import { ShareTypeButton } from './ShareTypeButton';
import { useShareBackgrounds } from './useShareBackgrounds';
import { useShareImage } from './useShareImage';

/** Makes a picture of an exercise for other apps. */
export function ActivityShare() {
  const styles = useStyles(shareStyles);
  const { activity } = useRoute<RouteProp<ExerciseStackParams, 'ActivityShare'>>().params;
  // An exercise without locations gets an empty list, which hides the 'Mapa' button.
  const { locations = [] } = activity;
  const backgrounds = useShareBackgrounds();
  // Its `box` ref sits on a view with `collapsable={false}`. React Native may otherwise leave out
  // a view that only serves layout, and the capture would have no native view to work on.
  const image = useShareImage();
  // Kept apart from the current choice, so that the 'Customizada' button stays after another
  // background is chosen and can bring the photo back.
  const [ownPhoto, setOwnPhoto] = useState<string>();
  const [isPicking, setIsPicking] = useState(false);
  // `option` says which button is marked: 'customImage', 'map' or the place of a ready-made
  // background in its list. The first of those is 0, so it has to be compared with `===` and not
  // tested for truth.
  const { option, background, shareState } = image;
  return (
    <MainBackgroundContainer>
      <MainHeader title="Compartilhar" showBackButton showHelpButton />
      <StyledScrollView showsVerticalScrollIndicator={false}>
        <MainRow spaceAbove spacing="big">
          <View ref={image.box} collapsable={false} style={styles.box}>
            {background && (
              <Image source={{ uri: background }} resizeMode="cover" style={StyleSheet.absoluteFill} />
            )}
            {shareState === 'map' && <ShareableMapView locations={locations} innerRef={image.map} />}
            {shareState === 'none' && (
              <View style={styles.placeholder}>
                <Image source={general.imagePlaceholder} style={styles.placeholderPicture} />
                <Text style={styles.placeholderText}>Selecione abaixo uma imagem</Text>
              </View>
            )}
            <ShareableViewPanel activity={activity} shareState={shareState} />
          </View>
        </MainRow>
        <MainRow>
          <Text role="heading" style={styles.title}>
            Customizações:
          </Text>
        </MainRow>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.options}>
          <ShareTypeButton
            text="Suas fotos"
            iconSource={general.imagePlaceholderGreen}
            onPress={() => setIsPicking(true)}
          />
          {ownPhoto && (
            <ShareTypeButton
              text="Customizada"
              imageSource={{ uri: ownPhoto }}
              selected={option === 'customImage'}
              onPress={() => image.choosePicture(ownPhoto, 'customImage')}
            />
          )}
          {locations.length > 0 && (
            <ShareTypeButton
              text="Mapa"
              imageSource={share.mapBackground}
              selected={option === 'map'}
              onPress={image.chooseMap}
            />
          )}
          {backgrounds.map(({ name, image: picture }, place) => (
            <ShareTypeButton
              key={picture}
              text={name}
              imageSource={{ uri: picture }}
              selected={option === place}
              onPress={() => image.choosePicture(picture, place)}
            />
          ))}
        </ScrollView>
      </StyledScrollView>
      <MainRow spaceAbove>
        <MainButton label="Compartilhar" loading={image.isComposing} onPress={image.share} />
      </MainRow>
      <PickerImageModal
        isVisible={isPicking}
        closeCallback={() => setIsPicking(false)}
        onImageReceived={(picture) => {
          // A new photo is chosen at once. The next call takes `picture` itself, because
          // `ownPhoto` still holds the earlier value until the next render.
          setOwnPhoto(picture);
          image.choosePicture(picture, 'customImage');
        }}
      />
    </MainBackgroundContainer>
  );
}

/**
 * `overflow: 'hidden'` cuts the background, which fills the box, to the rounded corners. The
 * placeholder's bottom padding centres its content in what PANEL_SPACE leaves free.
 */
const shareStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    box: {
      height: pixelToDP(362),
      overflow: 'hidden',
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    placeholder: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: pixelToDP(16),
      paddingBottom: PANEL_SPACE,
    },
    placeholderPicture: { width: pixelToDP(63), height: pixelToDP(50) },
    placeholderText: { ...typography.text3, color: palette.greyTextLabel },
    title: typography.h4,
    options: { gap: pixelToDP(16) },
  });

/*
 * Lays out the profile editor and leaves its state and saving to useProfileEditor. Changes from
 * the body data cards and the name dialog meet in the same edit function and are written together
 * when the user leaves. A chosen picture takes its own way through choosePicture and doesn't wait
 * for that. The screen itself keeps only whether the name dialog is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { help } from '@/assetsV2/help';
import {
  AvatarPicker,
  BodyDataCards,
  ClickableIcon,
  LoaderOverlay,
  MainBackgroundContainer,
  MainHeader,
  MainRow,
  SimpleCard,
  StyledScrollView,
  useBlockBackButtonOnFocus,
} from '@/components';
import { NameModal } from './NameModal';
import { useProfileEditor } from './useProfileEditor';

/**
 * The weight can be chosen from 1 to 600 in whole steps.
 */
const WEIGHT_RANGE = { start: 1, end: 600, step: 1 };

const NAMES = { genderDialog: 'Gênero biológico', weightCard: 'Peso(kg)', heightCard: 'Altura(m)' };

/** The user's picture, name and body data. */
export function EditProfile() {
  const styles = useStyles(profileStyles);
  const { palette } = useTheme();
  // loggedUser is what is stored, profile is the same with the unsaved edits laid over it. The
  // avatar is therefore given the stored name, while the row below it already shows an edited one.
  const { loggedUser, profile, edit, choosePicture, isSaving, leave } = useProfileEditor();
  // The cards take the body data alone, so the name is split off first.
  const { name, ...body } = profile;
  const [isNameOpen, setIsNameOpen] = useState(false);
  // The phone's back button gets the same handler as the one in the header; otherwise it would be
  // a way out that skips the saving of edits.
  useBlockBackButtonOnFocus(leave);

  return (
    <MainBackgroundContainer>
      <MainHeader title="Editar Perfil" showBackButton onBackButtonPress={leave} showHelpButton />
      <StyledScrollView showsVerticalScrollIndicator={false}>
        <View style={styles.avatar}>
          <AvatarPicker
            size={pixelToDP(104)}
            withBorder
            borderColor={palette.primaryColor}
            imageUrl={loggedUser.profilePicture}
            name={loggedUser.name}
            onPress={choosePicture}
          />
        </View>
        <View style={styles.nameRow}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <ClickableIcon
            aria-label="Editar nome"
            ImageSvg={general.EditSquareVector}
            onPress={() => setIsNameOpen(true)}
          />
        </View>
        <MainRow>
          <SimpleCard
            label="E-mail"
            iconSource={help.email}
            imageSize="normal"
            componentRight={
              <Text numberOfLines={1} style={styles.email}>
                {loggedUser.email}
              </Text>
            }
          />
        </MainRow>
        <BodyDataCards body={body} weightRange={WEIGHT_RANGE} names={NAMES} onChange={edit} />
      </StyledScrollView>
      <NameModal
        isVisible={isNameOpen}
        closeCallback={() => setIsNameOpen(false)}
        name={name}
        onSave={(typed) => edit({ name: typed })}
      />
      <LoaderOverlay isVisible={isSaving} />
    </MainBackgroundContainer>
  );
}

/**
 * flexShrink lets a long name give way, so that it is cut to one line and the edit icon keeps its
 * place beside it.
 */
const profileStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    avatar: { alignSelf: 'center' },
    nameRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: pixelToDP(8),
      marginVertical: pixelToDP(16),
    },
    name: { ...typography.h3, flexShrink: 1 },
    email: { ...typography.text2, maxWidth: pixelToDP(216), color: palette.greyTextLabel },
  });

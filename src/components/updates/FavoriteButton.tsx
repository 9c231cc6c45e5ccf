import { Image, StyleSheet } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { useDisplayGalleryContext, useUserSettingsContext } from '@/container';
import { type DeviceModel, SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import { actionsOf } from '@/core/store';
import { isSameId, type WatchFace } from '@/stores/displayGallery/faces';
import { NOT_SAVED } from '../messages';
import { tellOutcome } from '../saving/tellOutcome';

type FavoriteButtonProps = {
  face: WatchFace;
  model: DeviceModel | null;
  /** Called in place of marking one favourite too many. */
  onFull: () => void;
};

/** Marks a face as one of the user's favourites, or unmarks it. */
export function FavoriteButton({ face, model, onFull }: FavoriteButtonProps) {
  const styles = useStyles(buttonStyles);
  const {
    hasRoomForFavorite,
    addFavoriteDisplay,
    removeFavoriteDisplay,
    setFavoriteDisplayFromUserSettings: takeBack,
  } = useDisplayGalleryContext(actionsOf);
  const { setFavoriteWfListInUserSettings, getUserSettings } = useUserSettingsContext(actionsOf);
  const isFavorite = useDisplayGalleryContext(({ data }) =>
    data.favoriteDisplayIds.some((id) => isSameId(id, face.id)),
  );

  async function save(ids: string[]) {
    try {
      await setFavoriteWfListInUserSettings(ids, SMART_WATCH_SLUG[String(model)] ?? undefined);
    } catch (reason) {
      takeBack(await getUserSettings());
      throw reason;
    }
  }

  function toggle() {
    if (!isFavorite && !hasRoomForFavorite()) return onFull();
    const ids = isFavorite
      ? removeFavoriteDisplay(face.id)
      : addFavoriteDisplay({ watchFace: face, isFixed: face.isFixed });
    void tellOutcome(() => save(ids), { failure: NOT_SAVED });
  }

  return (
    <Touchable onPress={toggle} hitSlop={8} style={styles.button}>
      <Image source={isFavorite ? general.heartFull : general.heartEmpty} style={styles.heart} />
      <Text style={styles.label}>{isFavorite ? 'Favorito' : 'Favoritar'}</Text>
    </Touchable>
  );
}

const buttonStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignSelf: 'center',
      alignItems: 'center',
      gap: pixelToDP(8),
      marginBottom: pixelToDP(16),
    },
    heart: { width: pixelToDP(24), height: pixelToDP(24) },
    label: typography.text2,
  });

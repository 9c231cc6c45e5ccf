/*
 * Shows the loaded messages as cards in a list, with a loader over it while `useMessages` is still
 * loading. Deleting goes through `useDeleteWithUndo`, which gets the store's delete action wrapped
 * in a callback for one message. An empty list says either that there is nothing or that loading
 * failed.
 */
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { pixelToDP, useTheme } from 'ui-kit/base';
import { help } from '@/assetsV2/help';
import {
  Loader,
  MainBackgroundContainer,
  MainHeader,
  NotificationCard,
  useDeleteWithUndo,
} from '@/components';
import { GENERAL_MESSAGES } from '@/components/messages';
import { GreyText2, H2 } from '@/components/screen/texts';
import { useNotificationCenterContext } from '@/container';
import { actionsOf } from '@/core/store';
import { useMessages } from './useMessages';

/** The messages that the app's makers send to its user. */
export function NotificationCenter() {
  // `useMessages` swallows a failed load, so the failure shows only as `messages` still missing
  // once `isLoading` is false. Messages that the store already holds stay listed even if loading
  // them anew fails.
  const { messages, isLoading } = useMessages();
  const { deleteNotification } = useNotificationCenterContext(actionsOf);
  // One flag serves all the cards. It is also the list's `extraData`, since a FlatList doesn't
  // look for changes outside `data` by itself.
  const { isDeleting, deleteWithUndo } = useDeleteWithUndo();
  return (
    <MainBackgroundContainer containerPadding={false}>
      <MainHeader title="Central de notificações" showBackButton showHelpButton horizontalPadding />
      <FlatList
        data={messages}
        extraData={isDeleting}
        keyExtractor={({ id }) => id}
        renderItem={({ item: { id, status, ...message } }) => (
          <View style={styles.row}>
            <NotificationCard
              {...message}
              isNew={status === 'new'}
              isDeleting={isDeleting}
              onDelete={() =>
                deleteWithUndo({
                  title: GENERAL_MESSAGES.deletedSuccessfully,
                  // Passed as a function, not called here: `deleteWithUndo` decides when the
                  // message goes. The `id` is taken out of the item beforehand, so it isn't spread
                  // into the card.
                  remove: () => deleteNotification(id),
                })
              }
            />
          </View>
        )}
        ListEmptyComponent={isLoading ? null : <NoMessages areUnknown={!messages} />}
        showsVerticalScrollIndicator={false}
      />
      <Loader isVisible={isLoading} />
    </MainBackgroundContainer>
  );
}

/** Whoever couldn't be told his messages isn't told that he has none. */
function NoMessages({ areUnknown }: { areUnknown: boolean }) {
  // The picture exists once for each kind of theme, and any type other than 'light' gets the dark
  // one.
  const isLight = useTheme().type === 'light';
  return (
    <View style={styles.empty}>
      <Image
        source={isLight ? help.noNotificationLight : help.noNotificationDark}
        resizeMode="contain"
        style={styles.picture}
      />
      {areUnknown ? (
        <GreyText2 style={styles.text}>Não foi possível carregar suas notificações.</GreyText2>
      ) : (
        <>
          <H2 style={styles.text}>Nenhuma notificação</H2>
          <GreyText2 style={styles.text}>
            Você não possui nenhuma notificação, caso você receba novas notificações te notificaremos.
          </GreyText2>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: pixelToDP(24) },
  empty: { alignItems: 'center', gap: pixelToDP(16), paddingBottom: pixelToDP(24) },
  picture: { width: pixelToDP(390), height: pixelToDP(406) },
  text: { marginHorizontal: pixelToDP(24), textAlign: 'center' },
});

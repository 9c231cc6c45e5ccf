/*
 * Holds the unsaved edits of the profile and brings them, and new pictures, to the backend. Edits
 * lie over the stored user, so a renewed user shows through wherever nothing was edited. Both
 * kinds of write pass through one queue.
 */
import { useState } from 'react';
import { bodyDataOf, useCloseScreen, useSaveOnLeaving } from '@/components';
import { useReturnedPicture } from '@/components/dialogs/useReturnedPicture';
import { NOT_SAVED } from '@/components/messages';
import { hasChanges, withEdit } from '@/components/saving/hasChanges';
import { tellOutcome } from '@/components/saving/tellOutcome';
import { useProfileContext, useUserContext } from '@/container';
import { newQueue } from '@/core/async';
import type { BodyData, LoggedUser } from '@/core/loggedUser';
import { actionsOf, useLatestState } from '@/core/store';
import { pickPicture } from '@/platform/files/pickPicture';

const PICTURE_SIZE = 300;

type Profile = BodyData & Pick<LoggedUser, 'name'>;

const profileOf = (user: Partial<LoggedUser>): Profile => ({ name: user.name ?? '', ...bodyDataOf(user) });

/** A new picture is saved as soon as it is chosen, the rest of the profile as the user leaves. */
export function useProfileEditor() {
  const loggedUser = useUserContext(({ data }) => data.loggedUser);
  const { getLoggedUser, setUserPhoto } = useUserContext(actionsOf);
  const { updateUserProfile, updateUserProfilePicture } = useProfileContext(actionsOf);
  const [edited, setEdited, getEdited] = useLatestState<Partial<Profile>>({});
  const [isSaving, setIsSaving] = useState(false);
  const closeScreen = useCloseScreen();
  // The answer to one write must not be kept over what the next one has brought.
  const [inTurn] = useState(newQueue);

  const savePicture = (uri: string) =>
    inTurn(async () => {
      // Read when the turn comes, not when the picture is chosen, so a second picture is sent with
      // the profilePicture that the first one left in the store.
      const { id, profilePicture } = getLoggedUser();
      const file = { uri, name: `${id}.jpg`, type: 'image/jpeg' };
      setUserPhoto(await updateUserProfilePicture(file, profilePicture));
    });

  const tellOutcomeOfPicture = (save: () => Promise<void>) =>
    tellOutcome(save, { failure: NOT_SAVED, isWithoutWatch: true });

  useReturnedPicture(PICTURE_SIZE, PICTURE_SIZE, (uri) => tellOutcomeOfPicture(() => savePicture(uri)));

  async function choosePicture() {
    const uri = await pickPicture(PICTURE_SIZE, PICTURE_SIZE);
    // Without a uri there is nothing to write, and the stored picture stays.
    if (uri) await savePicture(uri);
  }

  async function save() {
    setIsSaving(true);
    try {
      // getEdited is called inside the turn, so the write takes the edits as they are after any
      // wait for a picture. If it fails, closeScreen is skipped and the edits remain.
      await inTurn(() => updateUserProfile(getEdited()));
      closeScreen();
    } finally {
      setIsSaving(false);
    }
  }

  // With a stored weight of 70 and the edit { height: 169 }, a renewal to 77 gives a profile of 77
  // and 169.
  const stored = profileOf(loggedUser);
  return {
    loggedUser,
    profile: { ...stored, ...edited },
    edit: (change: Partial<Profile>) => setEdited((earlier) => withEdit(earlier, change, stored)),
    choosePicture: () => tellOutcomeOfPicture(choosePicture),
    isSaving,
    leave: useSaveOnLeaving({
      staysOpen: true,
      isWithoutWatch: true,
      // No changes are reported as undefined, not as false.
      getChanges: () => hasChanges(edited, stored) || undefined,
      save,
      onUndo: closeScreen,
    }),
  };
}

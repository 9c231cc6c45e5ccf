/*
 * Brings the actions on a user's account together in one store that holds no state of its own.
 * Profile changes go through the user store's `changeProfile`, the others to the backend or to
 * `accountProfile`.
 */
import { AWS } from '@/core/backend/AWS';
import { User } from '@/core/backend/User';
import { actionsOf, containerStore } from '@/core/store';
import type { FilePart } from '@/platform/files/filePart';
import { accountProfile } from './accountProfile';
import { useUserContext } from './user';

function useProfileData() {
  const { changeProfile } = useUserContext(actionsOf);

  /** Answers the address of the new picture, which takes the place of the one at `oldObjectURL`. */
  async function updateUserProfilePicture(file: FilePart, oldObjectURL?: string) {
    const address = await AWS.sendOrUpdateFileToS3(file, 'profiles', oldObjectURL);
    // Comes after the upload: if that fails, it throws here and the profile keeps its old address.
    await accountProfile.setPicture(address);
    return address;
  }

  return {
    actions: {
      updateUserProfile: changeProfile,
      changePassword: (password: string) => User.updateUserPassword(password),
      changeEmail: (address: string) => User.changeUserEmail(address),
      changeEmailVerify: accountProfile.verifyEmail,
      updateUserProfilePicture,
    },
  };
}

export const [ProfileStoreProvider, useProfileContext] = containerStore(useProfileData);

export { useProfileData as __useProfileData };

import { AWS } from '@/core/backend/AWS';
import { User } from '@/core/backend/User';
import type { LoggedUser } from '@/core/loggedUser';
import { containerStore } from '@/core/store';
import type { FilePart } from '@/platform/files/filePart';
import { accountProfile } from './accountProfile';

function useProfileData() {
  /** Answers the address of the new picture, which takes the place of the one at `oldObjectURL`. */
  async function updateUserProfilePicture(file: FilePart, oldObjectURL?: string) {
    const address = await AWS.sendOrUpdateFileToS3(file, 'profiles', oldObjectURL);
    await accountProfile.setPicture(address);
    return address;
  }

  return {
    actions: {
      /** Answers the whole profile. */
      updateUserProfile: (changes: Partial<LoggedUser>) => accountProfile.change(changes),
      changePassword: (password: string) => User.updateUserPassword(password),
      changeEmail: (address: string) => User.changeUserEmail(address),
      changeEmailVerify: (code: string) => User.changeUserEmailVerify(code),
      updateUserProfilePicture,
    },
  };
}

export const [ProfileStoreProvider, useProfileContext] = containerStore(useProfileData);

export { useProfileData as __useProfileData };

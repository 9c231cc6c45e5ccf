import { AWS } from '@/core/backend/AWS';
import { User } from '@/core/backend/User';
import { containerStore } from '@/core/store';
import type { FilePart } from '@/platform/filePart';

export function __useProfileData() {
  /** Answers the address of the new picture, which takes the place of the one at `oldObjectURL`. */
  async function updateUserProfilePicture(file: FilePart, oldObjectURL?: string) {
    const address = await AWS.sendOrUpdateFileToS3(file, 'profiles', oldObjectURL);
    await User.updateUserProfilePicture(address);
    return address;
  }

  return {
    actions: {
      updateUserProfile: User.updateUserProfile,
      changePassword: User.updateUserPassword,
      changeEmail: User.changeUserEmail,
      changeEmailVerify: User.changeUserEmailVerify,
      updateUserProfilePicture,
    },
  };
}

export const [ProfileStoreProvider, useProfileContext] = containerStore(__useProfileData);

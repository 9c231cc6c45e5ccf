import { useEffect, useEffectEvent } from 'react';
import { returnedPicture } from '@/platform/files/pickPicture';

/** Hands over the picture that the user was choosing here when the phone ended the app. */
export function useReturnedPicture(
  width: number,
  height: number,
  take: (picture: string) => void,
  isWaiting = true,
) {
  const receive = useEffectEvent(take);

  useEffect(() => {
    if (!isWaiting) return;
    let isHere = true;
    const look = async () => {
      const picture = await returnedPicture(width, height);
      if (picture && isHere) receive(picture);
    };
    look().catch(() => {});
    return () => {
      isHere = false;
    };
  }, [width, height, isWaiting]);
}

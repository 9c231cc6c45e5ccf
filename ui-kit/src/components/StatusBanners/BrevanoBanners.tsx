import { useState } from 'react';
import { Banner } from './Banner';
import { BANNERS, type BannerActions, type BannerType } from './banners';
import { type PhoneState, useActiveBanners } from './useActiveBanners';

export type BrevanoBannersProps = PhoneState &
  BannerActions & {
    /** Shows them all, whether there is a cause or not. */
    showAllBanners?: boolean;
  };

/** What keeps the watch from connecting or syncing, and the way to mend it. */
export function BrevanoBanners({ showAllBanners = false, ...props }: BrevanoBannersProps) {
  const active = useActiveBanners(props);
  const [closed, setClosed] = useState<BannerType[]>([]);
  if (!props.isFocused && closed.length > 0) setClosed([]);

  return BANNERS.filter(({ type }) => (showAllBanners || active[type]) && !closed.includes(type)).map(
    ({ type, action, ...content }) => (
      <Banner
        key={type}
        {...content}
        onPress={action && props[action]}
        onClose={() => setClosed([...closed, type])}
      />
    ),
  );
}

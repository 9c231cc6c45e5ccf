import type { ComponentProps } from 'react';
import { ButtonCard } from '@/components';
import { Analytics } from '@/core/Analytics';
import type { DEVICE } from '@/core/capabilities';

/** Each card asks, when it is used, whether it must not act. */
export type SectionProps = { isOptionLocked: (label: string) => boolean };

export type FeatureProps = SectionProps & { feature: (typeof DEVICE)[keyof typeof DEVICE] };

type FeatureCardProps = FeatureProps &
  Pick<ComponentProps<typeof ButtonCard>, 'imageSize' | 'redDot'> & {
    /** What analytics calls the press. */
    contentType?: string;
    onPress: () => void;
  };

/** The card of something that the watch can do. */
export function FeatureCard({ feature, isOptionLocked, contentType, onPress, ...card }: FeatureCardProps) {
  function press() {
    if (isOptionLocked(feature.LABEL)) return;
    if (contentType) Analytics.selectContent(contentType);
    onPress();
  }

  return (
    <ButtonCard
      label={feature.LABEL}
      iconSource={feature.ICON}
      imageSize="normal"
      spacingHorizontal="normal"
      {...card}
      onPress={press}
    />
  );
}

import { type ComponentType, useState } from 'react';
import { FeatureCard, type FeatureProps } from './FeatureCard';

export type ModalProps = { isVisible: boolean; closeCallback: () => void };

/** Opens the dialog in which a setting is chosen. */
export function ModalCard({ Modal, ...card }: FeatureProps & { Modal: ComponentType<ModalProps> }) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <FeatureCard {...card} onPress={() => setIsVisible(true)} />
      <Modal isVisible={isVisible} closeCallback={() => setIsVisible(false)} />
    </>
  );
}

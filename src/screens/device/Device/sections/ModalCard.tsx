import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';
import { FeatureCard, type FeatureProps } from './FeatureCard';

export type ModalProps = { isVisible: boolean; closeCallback: () => void };

/** Opens the dialog in which a setting is chosen. */
export function ModalCard({ Modal, ...card }: FeatureProps & { Modal: ComponentType<ModalProps> }) {
  const isFocused = useIsFocused();
  const [isVisible, setIsVisible] = useState(false);
  // A browser's back button leads to another tab, also from below a dialog.
  if (isVisible && !isFocused) setIsVisible(false);
  return (
    <>
      <FeatureCard {...card} onPress={() => setIsVisible(true)} />
      <Modal isVisible={isVisible} closeCallback={() => setIsVisible(false)} />
    </>
  );
}

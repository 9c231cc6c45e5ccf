/*
 * Draws a titled group of device cards, keeping only those whose feature the model paired last
 * has. The entries pass from the filter to CardOf, which picks how to draw each by the key it
 * carries. The lock check is handed down unchanged and is not called here, so a locked option
 * still shows its card.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { MainRow } from '@/components';
import { usePairingContext } from '@/container';
import { checkFeatureByDevice } from '@/core/capabilities';
import type { FeatureProps, SectionProps } from './FeatureCard';
import { ModalCard, type ModalProps } from './ModalCard';
import { type Destination, ScreenCard } from './ScreenCard';

/** Leads to a screen, opens a dialog, or is a card of its own kind. */
export type SectionCard = Pick<FeatureProps, 'feature'> &
  (Destination | { Modal: ComponentType<ModalProps> } | { Card: ComponentType<FeatureProps> });

type SettingsSectionProps = SectionProps & {
  title: string;
  /** All that there are: shown are those of the paired model. */
  cards: SectionCard[];
  hidesWhenEmpty?: boolean;
};

export function SettingsSection({
  title,
  cards,
  hidesWhenEmpty = false,
  isOptionLocked,
}: SettingsSectionProps) {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  // LABEL is both what the model is checked for and the key of the row, so two cards of one
  // section must not share it.
  const shown = cards.filter(({ feature }) => checkFeatureByDevice(model, feature.LABEL));
  // Without the flag, a section that has no cards left still shows its title.
  if (hidesWhenEmpty && shown.length === 0) return null;
  return (
    <Section title={title}>
      {shown.map((card) => (
        <MainRow key={card.feature.LABEL}>
          <CardOf card={card} isOptionLocked={isOptionLocked} />
        </MainRow>
      ))}
    </Section>
  );
}

/**
 * The order of the tests decides: `screen` first, then `Modal`, and what remains must have `Card`.
 * An entry such as { feature, screen: 'Sedentarism' } stops at the first test.
 */
function CardOf({ card, isOptionLocked }: SectionProps & { card: SectionCard }) {
  if ('screen' in card) return <ScreenCard {...card} isOptionLocked={isOptionLocked} />;
  if ('Modal' in card) return <ModalCard {...card} isOptionLocked={isOptionLocked} />;
  return <card.Card feature={card.feature} isOptionLocked={isOptionLocked} />;
}

export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View role="region" aria-label={title}>
    <SectionLabel>{title}</SectionLabel>
    {children}
  </View>
);

const SectionLabel = ({ children }: { children: string }) => (
  <Text role="heading" style={useStyles(sectionStyles).label}>
    {children}
  </Text>
);

const sectionStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    label: { ...typography.h4, marginTop: pixelToDP(8), marginBottom: pixelToDP(16) },
  });

/*
 * Draws a titled block of buttons from a list of entries, followed by any children. A caller can
 * use either or both: the questions pass children alone, the other sections entries.
 */
import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { ButtonCard } from '@/components';
import { Container } from '@/components/screen/Container';
import { H2 } from '@/components/screen/texts';
import { Analytics } from '@/core/Analytics';

type Entry = {
  /**
   * Also serves as the React key, so it must be unique within a section.
   */
  label: string;
  iconSource: ImageSourcePropType;
  /** What analytics calls it. */
  content: string;
  open: () => void;
};

type HelpSectionProps = { title: string; entries?: Entry[]; children?: ReactNode };

export const HelpSection = ({ title, entries = [], children }: HelpSectionProps) => (
  <Container>
    <H2>{title}</H2>
    {entries.map(({ label, iconSource, content, open }) => (
      <ButtonCard
        key={label}
        label={label}
        iconSource={iconSource}
        onPress={() => {
          // Reported before opening, so the press is counted even if opening fails.
          Analytics.selectContent(content);
          open();
        }}
      />
    ))}
    {children}
  </Container>
);

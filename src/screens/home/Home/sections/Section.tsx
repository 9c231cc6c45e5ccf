import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { MainButton } from '@/components';
import { LinkText2 } from '@/components/screen/texts';

type SectionProps = {
  title: string;
  /** With it the heading has the link "Editar". */
  onEdit?: () => void;
  /** With it the section ends in the button "Ver Tudo". */
  onSeeAll?: () => void;
  children: ReactNode;
};

/** A part of the home screen under its heading. */
export function Section({ title, onEdit, onSeeAll, children }: SectionProps) {
  const styles = useStyles(sectionStyles);
  return (
    <View role="region" aria-label={title} style={styles.section}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {onEdit && <LinkText2 onPress={onEdit}>Editar</LinkText2>}
      </View>
      {children}
      {onSeeAll && (
        <View style={styles.seeAll}>
          <MainButton buttonSize="small" label="Ver Tudo" onPress={onSeeAll} />
        </View>
      )}
    </View>
  );
}

const sectionStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    section: { marginTop: pixelToDP(24), paddingHorizontal: pixelToDP(24) },
    header: { flexDirection: 'row', alignItems: 'center', marginBottom: pixelToDP(24) },
    title: { ...typography.h4, flex: 1 },
    seeAll: { alignItems: 'center', marginBottom: pixelToDP(16) },
  });

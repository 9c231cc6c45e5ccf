/*
 * Names the first few health data categories on a card and opens a dialog with all of them when it
 * is pressed. `Labels` draws both lists, so a category looks the same in either: struck through if
 * it isn't shared. The caller owns the list, and the card itself keeps only whether its dialog is
 * open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles, useTheme } from 'ui-kit/base';
import { assets } from '@/assetsV2';
import type { HealthDataPermission } from '@/bridge/records';
import { BaseModal } from '@/components';
import { GreyText2 } from '@/components/screen/texts';

const { RightArrowVector } = assets.navigation;

const TITLE = 'Permissões atuais';

type PermissionsCardProps = {
  permissionsList: HealthDataPermission[];
  /** How many the card names; all of them stand in its dialog. */
  displayLimit?: number;
};

/** What the phone's health data holds of the app's, and what the user keeps from it. */
export function PermissionsCard({ permissionsList, displayLimit = 4 }: PermissionsCardProps) {
  const styles = useStyles(cardStyles);
  const { palette } = useTheme();
  const [isOpen, setOpen] = useState(false);
  // With the limit of 4, seven categories leave 3 for the line below the names. Two would give -2,
  // which becomes 0, and the line is left out.
  const hidden = Math.max(permissionsList.length - displayLimit, 0);

  return (
    <>
      <Touchable onPress={() => setOpen(true)} style={styles.card}>
        <View style={styles.header}>
          <Text style={styles.title}>{TITLE}</Text>
          <RightArrowVector width={pixelToDP(16)} height={pixelToDP(16)} color={palette.fontIconColor} />
        </View>
        <Labels permissions={permissionsList.slice(0, displayLimit)} />
        {hidden > 0 && (
          <GreyText2>
            + {hidden} {hidden === 1 ? 'permissão' : 'permissões'}
          </GreyText2>
        )}
      </Touchable>
      <BaseModal isVisible={isOpen} title={TITLE} closeCallback={() => setOpen(false)}>
        <View style={styles.list}>
          <Labels permissions={permissionsList} />
        </View>
      </BaseModal>
    </>
  );
}

/**
 * The label is the key, so it must be unique within the list. A screen reader may not tell that a
 * text is struck through, so the label says it in words; a shared category is read as it stands.
 */
const Labels = ({ permissions }: { permissions: HealthDataPermission[] }) =>
  permissions.map(({ permissionLabel, authorized }) => (
    <GreyText2
      key={permissionLabel}
      aria-label={authorized ? undefined : `${permissionLabel}: não compartilhado`}
      style={!authorized && struck}
    >
      {permissionLabel}
    </GreyText2>
  ));

/**
 * `as const` keeps the literal type: as a plain `string` the value wouldn't fit the type of a text
 * style.
 */
const struck = { textDecorationLine: 'line-through' } as const;

const cardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      gap: pixelToDP(8),
      padding: pixelToDP(16),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    title: typography.h5,
    list: { gap: pixelToDP(8) },
  });

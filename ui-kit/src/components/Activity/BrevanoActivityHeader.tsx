/*
 * Draws a picture beside two lines: the exercise's name with an optional element after it, and a
 * label followed by the icon of the recording device. The label alone is replaced by a placeholder
 * while it loads, so the name and the device can be shown before the times are known.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { APP, pixelToDP, Text, type Theme, useBrevanoAppContext, useStyles } from '../../base';
import { BrevanoSimpleSkeleton } from '../Placeholders/BrevanoSimpleSkeleton';
import { OriginIcon } from './OriginIcon';

type BrevanoActivityHeaderProps = {
  iconSource?: ImageSourcePropType;
  name: string;
  label?: string;
  /**
   * Stands right after the name on its line; a long name shrinks to leave it room.
   */
  componentRightName?: ReactNode;
  /**
   * Takes precedence over `label`, even when one is given.
   */
  showLabelLoading?: boolean;
  /** "Watch" or "Phone". */
  activityOrigin?: string;
};

/** What an exercise's screen opens with. */
export function BrevanoActivityHeader({
  iconSource,
  name,
  label = '',
  componentRightName,
  showLabelLoading,
  activityOrigin,
}: BrevanoActivityHeaderProps) {
  const styles = useStyles(headerStyles);
  // Only the typography of the label differs between the brands; its colour and shrinking are the
  // same.
  const labelStyle = useBrevanoAppContext() === APP.ORVALEN ? styles.orvalenLabel : styles.label;
  // With an origin the label ends in a dash that leads to the icon: "07:30 - 08:32" becomes "07:30
  // - 08:32 - ". The default of `label` keeps the word "undefined" out of that text.
  return (
    <View testID="brevano-activity-header" style={styles.header}>
      <Image source={iconSource} resizeMode="contain" style={styles.picture} />
      <View style={styles.lines}>
        <View style={styles.nameLine}>
          <Text role="heading" style={styles.name}>
            {name}
          </Text>
          {componentRightName}
        </View>
        <View style={styles.labelLine}>
          {showLabelLoading ? (
            <BrevanoSimpleSkeleton width={100} height={20} />
          ) : (
            <Text style={labelStyle}>{activityOrigin ? `${label} - ` : label}</Text>
          )}
          {!!activityOrigin && <OriginIcon origin={activityOrigin} />}
        </View>
      </View>
    </View>
  );
}

const headerStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    header: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(16) },
    picture: { width: pixelToDP(56), height: pixelToDP(56) },
    lines: { flex: 1, gap: pixelToDP(4) },
    nameLine: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(8) },
    name: { ...typography.h4, flexShrink: 1 },
    labelLine: { flexDirection: 'row', alignItems: 'center' },
    orvalenLabel: { ...typography.h5, color: palette.greyTextLabel, flexShrink: 1 },
    label: { ...typography.text3, color: palette.greyTextLabel, flexShrink: 1 },
  });

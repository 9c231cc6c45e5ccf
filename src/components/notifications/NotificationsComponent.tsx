import { memo, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrevanoCardWithButton, BrevanoCardWithToggle } from 'ui-kit';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import type { WatchNotificationSwitches } from '@/bridge/records';
import { useNotificationContext, usePairingContext } from '@/container';
import { storedSwitches, switchesOf } from '@/stores/watchSettings/notificationSwitches';
import { BtCallInfoModal } from './BtCallInfoModal';
import { type Choices, choose, withChoices } from './choices';
import { generateSections, type NotificationToggleRow } from './generateSections';
import { iconOf } from './iconOf';
import { useInstalledApps } from './useInstalledApps';

/** The two records have the same keys, and are equal until the user changes a switch. */
export type NotificationEnabledData = {
  initialNotificationEnabled: WatchNotificationSwitches;
  finalNotificationEnabled: WatchNotificationSwitches;
  /** Whoever switches all at once decides also on those that stay as they were. */
  areAllDecided: boolean;
};

export type NotificationsComponentHandle = { getNotificationEnabledData: () => NotificationEnabledData };

type NotificationsComponentProps = {
  /** In place of the stored switches. */
  shouldAllBeOnByDefault?: boolean;
  /** The phone's apps have their rows now, or can't be listed. */
  onAppsSettled?: () => void;
  ref?: Ref<NotificationsComponentHandle>;
};

/** Which notifications the watch shows: the user's choices over the store's switches. Its screen scrolls and saves. */
export function NotificationsComponent({
  shouldAllBeOnByDefault = false,
  onAppsSettled,
  ref,
}: NotificationsComponentProps) {
  const styles = useStyles(listStyles);
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const stored = useNotificationContext(({ data }) => data.notification);
  const { apps } = useInstalledApps(model, { onSettled: onAppsSettled });
  const [choices, setChoices] = useState<Choices>();

  const sections = generateSections(model, apps ?? []);
  const shownKeys = sections.flatMap(({ data }) => data.map(({ service }) => service));
  // Without the list of apps, nobody can tell which of the stored switches are of no more use.
  const keys = apps ? shownKeys : [...shownKeys, ...Object.keys(stored)];
  const initial = shouldAllBeOnByDefault ? switchesOf(keys, () => true) : storedSwitches(keys, stored);
  const switches = choices ? withChoices(initial, choices) : initial;

  useImperativeHandle(ref, () => ({
    getNotificationEnabledData: () => ({
      initialNotificationEnabled: { ...initial },
      finalNotificationEnabled: { ...switches },
      areAllDecided: choices?.ALL_APPS !== undefined,
    }),
  }));

  const onChange = (key: string, isOn: boolean) => setChoices((earlier) => choose(earlier, key, isOn));

  return (
    <View style={styles.list}>
      {sections.map(({ title, data }) => (
        <View key={title} style={styles.section}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {data.map((row) =>
            row.isSetOnPhone ? (
              <BtCallRow key={row.service} {...row} />
            ) : (
              <ToggleRow key={row.service} {...row} isOn={switches[row.service]} onChange={onChange} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

type ToggleRowProps = NotificationToggleRow & {
  isOn?: boolean;
  onChange: (key: string, isOn: boolean) => void;
};

const ToggleRow = memo(({ title, service, iconName, isOn, onChange }: ToggleRowProps) => (
  <BrevanoCardWithToggle
    label={title}
    iconSource={iconOf(iconName)}
    imageSize="normal"
    isOn={isOn}
    onPress={() => onChange(service, !isOn)}
  />
));

function BtCallRow({ title, iconName }: NotificationToggleRow) {
  const [isExplaining, setIsExplaining] = useState(false);
  return (
    <View>
      <BrevanoCardWithButton
        label={title}
        iconSource={iconOf(iconName)}
        imageSize="normal"
        value="Permissão"
        onPress={() => setIsExplaining(true)}
      />
      <BtCallInfoModal isVisible={isExplaining} onClose={() => setIsExplaining(false)} />
    </View>
  );
}

const listStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    list: { gap: pixelToDP(24) },
    section: { gap: pixelToDP(16) },
    title: { ...typography.h3, color: palette.primaryColor },
  });

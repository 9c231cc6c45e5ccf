/*
 * Draws the preferences that are simply on or off, each bound to its own store. A press first asks
 * isOptionLocked with the feature's label; if that is true nothing more happens, otherwise the
 * opposite of the current value goes to onToggle by way of tellOutcome. Finding the phone adds a
 * permission check, which may bring up a dialog beside the switch.
 */
import { useState } from 'react';
import { CardWithToggle } from '@/components';
import { NOT_SAVED } from '@/components/messages';
import { tellOutcome } from '@/components/saving/tellOutcome';
import {
  useFindTelephoneContext,
  useGestureContext,
  useMusicContext,
  useNotDisturbContext,
  usePairingContext,
} from '@/container';
import { checkFeatureByDevice, DEVICE } from '@/core/capabilities';
import { actionsOf } from '@/core/store';
import type { FeatureProps } from '../sections/FeatureCard';
import { FindPhonePermissionModal } from './FindPhonePermissionModal';

/**
 * Receives the wanted value, not the current one: with isOn true, a press passes false. The
 * promise it returns is what lets tellOutcome learn of a failure, so a handler must return or
 * await its store action.
 */
type SwitchCardProps = FeatureProps & { isOn: boolean; onToggle: (enabled: boolean) => Promise<unknown> };

/** Shows what the store holds, and tells only of a failure. */
const SwitchCard = ({ feature, isOptionLocked, isOn, onToggle }: SwitchCardProps) => (
  <CardWithToggle
    label={feature.LABEL}
    iconSource={feature.ICON}
    imageSize="normal"
    spacingHorizontal="normal"
    isOn={isOn}
    onPress={() =>
      isOptionLocked(feature.LABEL) || void tellOutcome(() => onToggle(!isOn), { failure: NOT_SAVED })
    }
  />
);

export function GestureSwitch(card: FeatureProps) {
  const isOn = useGestureContext(({ data }) => data.gestureEnabled);
  const { setGestureControl } = useGestureContext(actionsOf);
  return <SwitchCard {...card} isOn={isOn} onToggle={(enabled) => setGestureControl(enabled)} />;
}

export function MusicSwitch(card: FeatureProps) {
  const isOn = useMusicContext(({ data }) => data.musicEnabled);
  const { setMusicControl } = useMusicContext(actionsOf);
  return <SwitchCard {...card} isOn={isOn} onToggle={(enabled) => setMusicControl(enabled)} />;
}

/** Always for the whole day: hours of its own has the other "Não perturbe". */
export function NotDisturbSwitch(card: FeatureProps) {
  // The same hours go along when switching off as when switching on, so setNotDisturb gets a full
  // set of values each time.
  const isOn = useNotDisturbContext(({ data }) => data.enabled);
  const { setNotDisturb } = useNotDisturbContext(actionsOf);
  return (
    <SwitchCard
      {...card}
      isOn={isOn}
      onToggle={(enabled) => setNotDisturb({ enabled, startHour: '00:00', endHour: '23:59' })}
    />
  );
}

/** Rings the phone over other apps, which on some models needs a permission. */
export function FindPhoneSwitch(card: FeatureProps) {
  // Reads the model's capability, not the phone's permission; the latter is checked anew on each
  // press.
  const needsPermission = usePairingContext(({ data }) =>
    checkFeatureByDevice(data.lastPairedDeviceModel, DEVICE.FIND_PHONE_OVERLAY_PERMISSION.LABEL),
  );
  const isOn = useFindTelephoneContext(({ data }) => data.findTelephoneEnabled);
  const { checkDrawOverlayPermission, setFindTelephoneControl } = useFindTelephoneContext(actionsOf);
  const [isAsking, setIsAsking] = useState(false);

  // Asking doesn't hold up the setting: when a model needs the permission, it is missing and the
  // switch goes on, the dialog opens and the control is still set to true. Switching off never
  // opens the dialog.
  async function handleFindPhone(enabled: boolean) {
    // Awaited for both directions and on all models. If it rejects, the lines below don't run and
    // the rejection passes on to tellOutcome.
    const mayDraw = await checkDrawOverlayPermission();
    if (needsPermission && !mayDraw && enabled) setIsAsking(true);
    // Awaited so that a rejected save reaches SwitchCard's tellOutcome.
    await setFindTelephoneControl(enabled);
  }

  return (
    <>
      <SwitchCard {...card} isOn={isOn} onToggle={handleFindPhone} />
      <FindPhonePermissionModal isVisible={isAsking} closeCallback={() => setIsAsking(false)} />
    </>
  );
}

import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ConfigureScreenModal } from '@/components';
import { useUserSettingsContext } from '@/container';
import { SPEEDOMETER_EXERCISES_DEFAULT } from '@/core/constants/health';
import { actionsOf } from '@/core/store';

/** Offers a user who has never chosen what a ride shows to do so. */
export function SpeedometerPrompt() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { getSpeedometer, patchSpeedometer } = useUserSettingsContext(actionsOf);
  const [isVisible, setIsVisible] = useState(false);
  const [isSaving, setIsSaving] = useState(false);

  const ask = useEffectEvent(getSpeedometer);
  useEffect(() => {
    if (!isFocused) return;
    let isAwaited = true;
    // A list that couldn't be read is not none: the default would replace it.
    ask().then(({ read, speedometer }) => isAwaited && setIsVisible(read && !speedometer));
    return () => {
      isAwaited = false;
    };
  }, [isFocused]);

  async function keepDefault() {
    setIsSaving(true);
    await patchSpeedometer([...SPEEDOMETER_EXERCISES_DEFAULT]);
    setIsSaving(false);
    setIsVisible(false);
  }

  return (
    <ConfigureScreenModal
      isVisible={isVisible}
      loading={isSaving}
      closeCallbak={keepDefault}
      onPress={async () => {
        await keepDefault();
        navigation.navigate('SettingSpeedometer');
      }}
    />
  );
}

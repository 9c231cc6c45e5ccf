/*
 * Lists the exercises chosen for the watch as cards, and each card opens the sorter of that
 * exercise's metrics. The cards come from the model's exercises, in their order, filtered by the
 * types in the store's `watchExerciceList`, so a choice saved on the other screen changes them
 * here. A failed reading reaches this screen through the store as well: the sorter raises
 * `propertiesErrorModal`, and the dialog here tells of it and lowers it.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { ButtonCard, SettingsScreen, useCloseScreen, useGoBackIfDisconnected } from '@/components';
import { exercisesOf } from '@/components/device/exercisesOnWatch';
import { LinkText2 } from '@/components/screen/texts';
import { usePairingContext, useWatchDisplayContext } from '@/container';
import { DEVICE } from '@/core/capabilities';
import { actionsOf } from '@/core/store';
import { PropertiesErrorModal } from './PropertiesErrorModal';

export function ActivitiesPropertiesOnTheWatch() {
  const navigation = useNavigation();
  // The sorter raises the failure as it closes, when this screen may not be in front yet. The
  // dialog needs both, so it doesn't open over another screen.
  const isFocused = useIsFocused();
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const chosen = useWatchDisplayContext(({ data }) => data.watchExerciceList);
  const hasReadFailed = useWatchDisplayContext(({ data }) => data.propertiesErrorModal);
  const { setPropertiesErrorModal } = useWatchDisplayContext(actionsOf);
  // A failure that stayed would open the next visit with its dialog.
  useGoBackIfDisconnected(() => setPropertiesErrorModal(false));

  // `fromDefineMetrics` becomes `staysOpen` there: the choice is saved before the user is back at
  // this list, which depends on it.
  const editExercises = () =>
    navigation.navigate('DeviceStack', {
      screen: 'ActivitiesOnTheWatch',
      params: { fromDefineMetrics: true },
    });

  return (
    <SettingsScreen
      title={DEVICE.ACTIVITIES_PROPERTIES_ON_WATCH.LABEL}
      hasLargeTitle
      text={
        <>
          Você poderá ativar ou desativar e reordenar as métricas coletadas durante os seus exercícios. Para
          editar os exercícios no relógio <LinkText2 onPress={editExercises}>toque aqui</LinkText2>.
        </>
      }
      onLeave={useCloseScreen()}
    >
      {exercisesOf(model)
        .filter(({ TYPE }) => chosen.includes(TYPE))
        .map(({ NAME, TYPE, ICON }) => (
          <ButtonCard
            key={TYPE}
            label={NAME}
            iconSource={ICON}
            onPress={() =>
              navigation.navigate('DeviceStack', {
                screen: 'ActivitiesPropertiesSorter',
                params: { activitySorterProps: { NAME, TYPE } },
              })
            }
          />
        ))}
      <PropertiesErrorModal
        isVisible={isFocused && hasReadFailed}
        onClose={() => setPropertiesErrorModal(false)}
      />
    </SettingsScreen>
  );
}

import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { Loader, MainButton, StyledScrollView } from '@/components';
import { GreyText2 } from '@/components/screen/texts';
import { useWatchInfoContext } from '@/container';
import { actionsOf } from '@/core/store';
import { useHasLasted } from '@/core/timers';
import { UpToDate } from './UpToDate';

/** A check that is quicker, in milliseconds, goes without a loader. */
const QUICK = 500;

/** Nothing may be known of a new version only because the last check failed: so it is made again first. */
export function NothingOffered({ isJustUpdated }: { isJustUpdated: boolean }) {
  const { checkForNewFirmware } = useWatchInfoContext(actionsOf);
  const [check, setCheck] = useState<'running' | 'failed' | 'done'>(isJustUpdated ? 'done' : 'running');
  const isSlow = useHasLasted(check === 'running', QUICK);

  useEffect(() => {
    if (check !== 'running') return;
    checkForNewFirmware().then(
      () => setCheck('done'),
      () => setCheck('failed'),
    );
  }, [check, checkForNewFirmware]);

  if (check === 'done') return <UpToDate />;
  if (check === 'running') return <Loader isVisible={isSlow} />;
  return (
    <>
      <StyledScrollView>
        <GreyText2>Não foi possível verificar se há uma nova atualização.</GreyText2>
      </StyledScrollView>
      <MainButton label="Tentar novamente" onPress={() => setCheck('running')} style={styles.button} />
    </>
  );
}

const styles = StyleSheet.create({ button: { marginTop: pixelToDP(16), marginBottom: pixelToDP(24) } });

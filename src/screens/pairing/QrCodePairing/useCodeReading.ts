import { StackActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { usePairingContext } from '@/container';
import { ErrorType } from './ErrorModal';
import { VALIDATORS_BY_DEVICE } from './validators';

/** The screen has come to rest by then. */
const EXPLAINING_DELAY = 500;

/** Leads from a code of the chosen model to the connection, and knows what there is to explain. */
export function useCodeReading(foundWrongWatch: boolean) {
  const navigation = useNavigation();
  const chosen = usePairingContext(({ data }) => data.selectedDeviceForPairingRef);
  const [errorType, setErrorType] = useState(ErrorType.NONE);
  // The wrong watch is still before the camera, and would lead away before it has been explained.
  const mustExplain = useRef(false);

  useFocusEffect(
    useCallback(() => {
      mustExplain.current = foundWrongWatch;
      if (!foundWrongWatch) return;
      const timer = setTimeout(() => setErrorType(ErrorType.WRONG_DEVICE_NAME), EXPLAINING_DELAY);
      return () => clearTimeout(timer);
    }, [foundWrongWatch]),
  );

  function read(code: string) {
    const deviceName = chosen.current;
    // The camera tells a code many times: after the first the screen has lost the focus.
    if (!deviceName || !navigation.isFocused() || mustExplain.current || errorType !== ErrorType.NONE) return;
    const deviceId = VALIDATORS_BY_DEVICE.get(deviceName)?.getMacAddress(code);
    if (!deviceId) setErrorType(ErrorType.INVALID_QR_CODE);
    else
      navigation.dispatch(
        StackActions.replace('ConnectingDevice', { deviceName, deviceId, connectingMode: 'qrCode' }),
      );
  }

  function dismissError() {
    mustExplain.current = false;
    setErrorType(ErrorType.NONE);
  }

  return { read, errorType, dismissError };
}

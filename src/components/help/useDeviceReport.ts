/*
 * Gives back a function instead of the lines, since the firmware version must be awaited. The
 * model is taken at render, and the rest is read when that function is called.
 */
import { usePairingContext, useWatchInfoContext } from '@/container';
import { actionsOf } from '@/core/store';
import { appVersion } from '@/platform/appVersion';
import { phone } from '@/platform/phone';
import { Smartwatch } from '@/watch/Smartwatch';

/** What support needs to know of the phone, the watch and the app, a line for each. */
export function useDeviceReport() {
  const { lastPairedDeviceModel } = usePairingContext().data;
  const { getCacheFirmwareInfo } = useWatchInfoContext(actionsOf);

  return async () => {
    // Awaited before any line is made: if it rejects, the caller gets no report at all.
    const firmwareVersion = await getCacheFirmwareInfo();
    return [
      `Bundle: ${phone.appId}`,
      `Modelo Celular: ${phone.brand} ${phone.model}`,
      `Sistema Operacional: ${phone.system} ${phone.systemVersion}`,
      `Modelo de Relógio: ${lastPairedDeviceModel || Smartwatch.getLastPairedDeviceModel()}`,
      `Firmware: ${firmwareVersion}`,
      `Versão do Aplicativo: ${appVersion}`,
    ];
  };
}

import { APP, useBrevanoAppContext } from '../../base';
import { ColorLegend } from '../../health/ColorLegend';

/** Which colour stands for which stage of sleep. */
export function BrevanoSleepColorsExplanation({ haveRemSleep = false }: { haveRemSleep?: boolean }) {
  const isOrvalen = useBrevanoAppContext() === APP.ORVALEN;
  return (
    <ColorLegend
      testID="brevano-sleep-colors-explanation"
      of={[
        { color: 'sleep3', label: isOrvalen ? 'Sono Profundo' : 'Profundo' },
        { color: 'sleep1', label: isOrvalen ? 'Sono Leve' : 'Leve' },
        ...(haveRemSleep ? [{ color: 'sleep2', label: 'REM' } as const] : []),
        { color: 'sleep4', label: 'Acordado' },
      ]}
    />
  );
}

/*
 * Turns the stages that are told apart, with or without REM, into a legend of colours and names.
 */
import { APP, useBrevanoAppContext } from '../../base';
import { ColorLegend } from '../../health/ColorLegend';
import { STAGE_LOOK, stagesToldApart } from '../../health/sleepStages';

/** Which colour stands for which stage of sleep. */
export function BrevanoSleepColorsExplanation({ haveRemSleep = false }: { haveRemSleep?: boolean }) {
  const isOrvalen = useBrevanoAppContext() === APP.ORVALEN;
  return (
    <ColorLegend
      testID="brevano-sleep-colors-explanation"
      of={stagesToldApart(haveRemSleep).map((stage) => {
        const { name, shortName, color } = STAGE_LOOK[stage];
        // With ORVALEN the stages have their full names, except REM, which keeps the short one;
        // elsewhere all are short.
        return { color, label: isOrvalen && stage !== 'rem' ? name : shortName };
      })}
    />
  );
}

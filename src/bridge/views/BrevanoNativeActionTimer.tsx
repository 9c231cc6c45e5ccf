import type { ComponentType } from 'react';
import { DrawnTime, type TimeViewProps } from './DrawnTime';
import { nativeView } from './nativeView';
import { useRunningExercise } from './runningExercise';

function DrawnActionTimer(props: TimeViewProps) {
  const { secondsDuration = 0, actionStart } = useRunningExercise();
  return <DrawnTime {...props} hideHours seconds={secondsDuration - actionStart} />;
}

/** How long the present action of a running plan has been running. */
export const BrevanoNativeActionTimer: ComponentType<TimeViewProps> =
  nativeView('BrevanoActionTimer') ?? DrawnActionTimer;

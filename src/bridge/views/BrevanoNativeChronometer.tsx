/*
 * Draws the running exercise's seconds with the native chronometer where the platform registers
 * one, otherwise with a drawn time that follows the store of watch events; the choice is made
 * once, at load.
 */
import type { ComponentType } from 'react';
import { DrawnTime, type TimeViewProps } from './DrawnTime';
import { nativeView } from './nativeView';
import { useRunningExercise } from './runningExercise';

export type BrevanoNativeChronometerProps = TimeViewProps;

const DrawnChronometer = (props: BrevanoNativeChronometerProps) => (
  <DrawnTime {...props} seconds={useRunningExercise().secondsDuration ?? 0} />
);

/** How long the exercise on the watch has been running. */
export const BrevanoNativeChronometer: ComponentType<BrevanoNativeChronometerProps> =
  nativeView('BrevanoNativeChronometer') ?? DrawnChronometer;

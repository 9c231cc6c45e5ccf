/** In breaths per minute; 0 where nothing was measured. */
export type RespiratoryRateSlot = { startDate: string; value: number; min: number; max: number };

export type RespiratoryRatePeriod = {
  firstRegisteredDate?: string;
  lastRegisteredDate?: string;
  chartData: readonly RespiratoryRateSlot[];
};

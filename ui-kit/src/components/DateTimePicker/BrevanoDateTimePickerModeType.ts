/** What is chosen in the date and time dialog. */
export const BrevanoDateTimePickerModeType = {
  date: 'date',
  time: 'time',
  datetime: 'datetime',
} as const;

export type BrevanoDateTimePickerModeType =
  (typeof BrevanoDateTimePickerModeType)[keyof typeof BrevanoDateTimePickerModeType];

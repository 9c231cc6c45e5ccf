/** What an alarm card shows besides time and days, for watches that have it. */
export enum BrevanoAlarmCardOptionalContentItem {
  FIXED_NAME,
  CUSTOM_NAME,
  SNOOZE,
}

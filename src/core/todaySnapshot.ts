/** What a store keeps of today for a home card: the value, and when it was made (as text once read from storage). */
export type TodaySnapshot<Value> = { data: Value; timestamp: Date | number | string };

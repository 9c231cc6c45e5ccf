/** Two hours from `hour` on, in beats per minute; `min` and `max` are 0 where nothing was measured. */
export type HeartRateBucket = { hour: number; min: number; max: number; value: number };

const LAST_HOUR = 22;

const isEmpty = ({ min, max }: HeartRateBucket) => min === 0 && max === 0;

/**
 * Where each bucket stands in the plot, in shares of its width and of its height from below: from its lowest to its
 * highest rate, or, when it is empty, in the middle.
 */
export function heartRateMarks(buckets: readonly HeartRateBucket[]) {
  const measured = buckets.filter((bucket) => !isEmpty(bucket));
  const lowest = Math.min(...measured.map(({ min }) => min));
  const span = Math.max(...measured.map(({ max }) => max - lowest), 1);
  const heightOf = (rate: number) => Math.min((rate - lowest) / span, 1);
  return buckets.map((bucket) => {
    const { hour, min, max } = bucket;
    const x = hour / LAST_HOUR;
    if (isEmpty(bucket)) return { x, low: 0.5, high: 0.5, isEmpty: true };
    return { x, low: heightOf(min), high: heightOf(max === min ? max + 1 : max), isEmpty: false };
  });
}

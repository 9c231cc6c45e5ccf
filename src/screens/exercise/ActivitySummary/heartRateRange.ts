import type { Range } from 'ui-kit/health';

/** In minutes. */
const SHORTEST = 4;

/** "14min", "1h" or "1h05". */
export function formatElapsed(minutes: number) {
  const [hours, rest] = [Math.floor(minutes / 60), Math.floor(minutes % 60)];
  if (hours === 0) return `${rest}min`;
  return rest === 0 ? `${hours}h` : `${hours}h${String(rest).padStart(2, '0')}`;
}

/** The chart's edges for a sample a minute, and the ticks at the quarters of its time. */
export function axesOf(bpmList: readonly number[]) {
  const end = Math.max(bpmList.length - 1, SHORTEST);
  const [lowest, highest] = bpmList.length ? [Math.min(...bpmList), Math.max(...bpmList)] : [0, 0];
  const span = highest - lowest + 1;
  const values: Range = highest > 0 ? [Math.max(lowest - span, 0), highest + span] : [80, 100];
  return {
    /** With some air beside the line. */
    minutes: [-0.02 * end, 1.02 * end] as Range,
    values,
    ticks: [1, 2, 3].map((quarter) => (quarter * end) / 4),
  };
}

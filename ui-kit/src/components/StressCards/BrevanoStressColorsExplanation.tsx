/*
 * Pairs each stress level's colour with its label, once on loading, and shows the pairs as a
 * legend.
 */
import { ColorLegend } from '../../health/ColorLegend';
import { STRESS_COLOR, STRESS_LABEL, STRESS_LEVELS } from '../../health/stress';

const LEVELS = STRESS_LEVELS.map((level) => ({ color: STRESS_COLOR[level], label: STRESS_LABEL[level] }));

/** Which colour stands for which level. */
export const BrevanoStressColorsExplanation = () => <ColorLegend of={LEVELS} />;

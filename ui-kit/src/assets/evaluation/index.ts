import { drawing } from '../../base/placeholders';

export const kitEvaluationAssets = {
  StarVector: drawing,
};

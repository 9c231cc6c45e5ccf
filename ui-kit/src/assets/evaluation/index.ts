// Made by `npm run pictures`.
import { StarVector } from './drawings';

export const kitEvaluationAssets = {
  StarVector,
};

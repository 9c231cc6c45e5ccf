import type { Routes } from '../routes';
import { calorieRoutes } from './calories';
import { exerciseRoutes } from './exercises';
import { movementRoutes } from './movement';
import { oxygenRoutes } from './oxygen';
import { readingRoutes } from './readings';
import { sleepRoutes } from './sleep';
import { stepsRoutes } from './steps';

/** Uploads from the watch, and what they come to by day, week, month or year. */
export const recordRoutes: Routes = {
  ...readingRoutes,
  ...stepsRoutes,
  ...calorieRoutes,
  ...movementRoutes,
  ...oxygenRoutes,
  ...sleepRoutes,
  ...exerciseRoutes,
};

export const ExercisesSection = () => null;

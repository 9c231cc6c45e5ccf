/** Offers the running plans to who has none. */
export const NewSportPlan = () => null;

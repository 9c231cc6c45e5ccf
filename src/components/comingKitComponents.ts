/** The kit is still to bring these; until then they show nothing. */
const Nothing = () => null;

export {
  Nothing as BrevanoGoalRunningCard,
  Nothing as BrevanoGoalHeartLineCard,
  Nothing as BrevanoLinePercentage,
};

export const HighlightsSection = () => null;

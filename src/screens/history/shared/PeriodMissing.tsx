import { NotLoaded } from '@/components/screen/NotLoaded';

/** Stands in place of figures that couldn't be loaded. */
export const PeriodMissing = ({ onRetry }: { onRetry: () => void }) => (
  <NotLoaded text="Não foi possível carregar este período." onRetry={onRetry} />
);

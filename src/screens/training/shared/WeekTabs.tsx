import { SectionSelect } from '@/components';

type WeekTabsProps = { count: number; selectedIndex: number; onSelect: (index: number) => void };

/** The weeks of a running plan, one of them chosen. */
export const WeekTabs = ({ count, selectedIndex, onSelect }: WeekTabsProps) => (
  <SectionSelect
    sections={Array.from({ length: count }, (_, index) => ({ name: `Semana ${index + 1}` }))}
    selectedIndex={selectedIndex}
    onPress={(_, index) => onSelect(index)}
  />
);

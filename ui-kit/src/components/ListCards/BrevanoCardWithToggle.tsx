import { StyleSheet } from 'react-native';
import { Toggle } from '../../base';
import { BrevanoSimpleCard, type BrevanoSimpleCardProps } from './BrevanoSimpleCard';

type BrevanoCardWithToggleProps = Omit<
  BrevanoSimpleCardProps,
  'color' | 'backgroundColor' | 'componentRight' | 'componentBottom'
> & {
  isOn?: boolean;
  /** Without it the switch is blocked. */
  onPress?: () => void;
  /** Dims the switch alone; it still works. */
  darkenToggle?: boolean;
};

/** A setting that is on or off. */
export const BrevanoCardWithToggle = ({
  isOn = false,
  onPress,
  darkenToggle = false,
  ...card
}: BrevanoCardWithToggleProps) => (
  <BrevanoSimpleCard
    {...card}
    componentRight={
      <Toggle
        aria-label={card.label}
        isOn={isOn}
        onChange={onPress && (() => onPress())}
        style={darkenToggle && styles.dark}
      />
    }
  />
);

const styles = StyleSheet.create({ dark: { opacity: 0.5 } });

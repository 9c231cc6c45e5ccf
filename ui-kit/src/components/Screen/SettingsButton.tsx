import { type ReactNode, useEffect, useRef, useState } from 'react';
import { kitAssets } from '../../assets';
import { BrevanoMainTooltip } from '../Tooltip/BrevanoMainTooltip';
import { HeaderButton, type HeaderButtonColors } from './HeaderButton';

const { SettingsVector } = kitAssets.general;

/** Milliseconds for which the tooltip shows by itself. */
const TOOLTIP_TIME = 5000;

type SettingsButtonProps = HeaderButtonColors & {
  showButton: boolean;
  labelTooltip?: ReactNode;
  onButtonPress?: () => void;
};

/** Shows its tooltip for a while when it appears with one, and for every new one. */
export function SettingsButton({ showButton, labelTooltip, onButtonPress, ...colors }: SettingsButtonProps) {
  const [isTooltipVisible, setIsTooltipVisible] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hideTooltip = () => {
    clearTimeout(timer.current);
    setIsTooltipVisible(false);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new label is an occasion, the button's coming isn't
  useEffect(() => {
    if (!labelTooltip || !showButton) return;
    clearTimeout(timer.current);
    setIsTooltipVisible(true);
    timer.current = setTimeout(hideTooltip, TOOLTIP_TIME);
  }, [labelTooltip]);
  useEffect(() => () => clearTimeout(timer.current), []);

  if (!showButton) return null;
  const button = (
    <HeaderButton
      {...colors}
      testID="brevano-main-header-settings-button"
      aria-label="Configurações"
      ImageSvg={SettingsVector}
      onPress={onButtonPress}
    />
  );
  if (!labelTooltip) return button;
  return (
    <BrevanoMainTooltip
      isVisible={isTooltipVisible}
      popoverContent={labelTooltip}
      alignment="bottom"
      onPress={hideTooltip}
    >
      {button}
    </BrevanoMainTooltip>
  );
}

import { pixelToDP, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';

export function TitleLogoImage() {
  const { palette } = useTheme();
  return (
    <general.OrvalenLogoVector width={pixelToDP(139)} height={pixelToDP(28)} color={palette.fontIconColor} />
  );
}

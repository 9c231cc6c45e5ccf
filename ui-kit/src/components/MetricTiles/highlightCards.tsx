/*
 * Sets up one `HighlightTile` for each measure by choosing its colour, icon and unit. `title` and
 * `loading` travel in the rest props, which are spread first so that the fixed settings after them
 * win. The sleep and stress tiles also ask which app they run in, so they need the app context
 * around them.
 */
import type { ImageSourcePropType } from 'react-native';
import { kitGeneralAssets } from '../../assets/general';
import { APP, useBrevanoAppContext } from '../../base';
import { ORVALEN_ONLY } from '../../health/cards/CardFrame';
import { hoursAndMinutes } from '../../health/cards/FigureText';
import { HighlightTile } from '../../health/cards/HighlightTile';

type TileProps = { title?: string; loading?: boolean };

export const BrevanoHeartRateHighlightCard = ({
  heartRateValue,
  ...tile
}: TileProps & { heartRateValue?: number }) => (
  <HighlightTile
    {...tile}
    color="heartRate"
    icon={kitGeneralAssets.heartRate}
    figure={{ value: heartRateValue, unit: 'bpm' }}
  />
);

/**
 * Minutes go through `hoursAndMinutes`, which supplies the whole figure, so no unit is set here.
 */
export function BrevanoSleepHighlightCard({ totalMinutes, ...tile }: TileProps & { totalMinutes?: number }) {
  // Orvalen gets its own colour and icon; every other app shares the second pair.
  const isOrvalen = useBrevanoAppContext() === APP.ORVALEN;
  return (
    <HighlightTile
      {...tile}
      testID="brevano-sleep-highlight-card"
      color={isOrvalen ? 'sleep1' : 'sleep2'}
      icon={isOrvalen ? kitGeneralAssets.sleepZzz : kitGeneralAssets.sleepZzzLight}
      figure={hoursAndMinutes(totalMinutes)}
    />
  );
}

export const BrevanoRespiratoryRateSleepHighlightCard = ({
  respiratoryRate,
  ...tile
}: TileProps & { respiratoryRate?: number }) => (
  <HighlightTile
    {...tile}
    testID="brevano-respiratory-rate-sleep-highlight-card"
    color="sleepRespirationRate1"
    icon={kitGeneralAssets.respiratoryRate}
    figure={{ value: respiratoryRate, unit: 'respiração/min' }}
  />
);

export const BrevanoSpo2HighlightCard = ({ spo2Value, ...tile }: TileProps & { spo2Value?: number }) => (
  <HighlightTile
    {...tile}
    roundFor={ORVALEN_ONLY}
    color="greyTextLabel"
    icon={kitGeneralAssets.o2GrayIcon}
    figure={{ value: spo2Value, unit: '%' }}
  />
);

/**
 * Unlike the other tiles, this one lets the caller replace the icon.
 */
type StressTileProps = TileProps & { stressValue?: number; icon?: ImageSourcePropType };

export function BrevanoStressHighlightCard({ stressValue, icon, ...tile }: StressTileProps) {
  // The test is for Brevano here, not for Orvalen as in the sleep tile, so an app that is neither
  // would get `tertiaryColor`.
  const color = useBrevanoAppContext() === APP.BREVANO ? 'stressMedium' : 'tertiaryColor';
  return (
    <HighlightTile
      {...tile}
      roundFor={ORVALEN_ONLY}
      color={color}
      icon={icon ?? kitGeneralAssets.stressYellow}
      figure={{ value: stressValue }}
    />
  );
}

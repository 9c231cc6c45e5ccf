/*
 * Shows the clock card with offsets on both sides of UTC, one of them not in whole hours (345 is
 * 5:45), and with a long name that may be cut to one line.
 */
import { Example } from '../../gallery/Example';
import { BrevanoWorldClockCard } from './BrevanoWorldClockCard';

export default function WorldClockCardGallery() {
  return (
    <Example name="Far and near, a long name">
      <BrevanoWorldClockCard location="Lisboa" utcOffsetMinutes={0} />
      <BrevanoWorldClockCard location="São Paulo" utcOffsetMinutes={-180} />
      <BrevanoWorldClockCard location="Porto Moresby, Papua-Nova Guiné" utcOffsetMinutes={600} />
      <BrevanoWorldClockCard location="Catmandu" utcOffsetMinutes={345} />
    </Example>
  );
}

/*
 * Shows the ticker with three waiting messages: the second comes after 5 seconds, the third after
 * 10, and then it stays.
 */
import { Example } from '../../gallery/Example';
import { BrevanoTimedAnimatedInfoShow } from './BrevanoTimedAnimatedInfoShow';

const LINES = ['Procurando dispositivo...', 'Encontrando dispositivos próximos...', 'Aguarde mais um pouco'];

export default function TimedInfoGallery() {
  return (
    <Example name="Three lines, one every 5 seconds">
      <BrevanoTimedAnimatedInfoShow lines={LINES} timeout={5000} />
    </Example>
  );
}

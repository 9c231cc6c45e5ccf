/*
 * Shows the timeline in its two uses: a week of dated entries on a screen, and the steps of a
 * workout with icons on a dialog. The first puts a dot between title and subtitle, the second a
 * dash.
 */
import { Example, OpenableExample } from '../../gallery/Example';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { BrevanoTimeline, type TimelineEntry } from './BrevanoTimeline';

/**
 * The third title has 33 characters, enough to push its subtitle to the next row without a dot.
 * The entry with a date alone shows as rest.
 */
const WEEK: TimelineEntry[] = [
  { date: '2026-01-30', content: { title: 'Corrida leve', subtitle: '3,5 km' } },
  { date: '2026-01-31' },
  { date: '2026-02-01', content: { title: 'Corrida longa com ritmo constante', subtitle: '12 km' } },
  { date: '2026-05-02', content: { title: 'Intervalado', subtitle: '5 km' } },
];

/**
 * These have no date, so their markers show an icon and no month. The last has no `heart` and so
 * no heart line.
 */
const ACTIONS: TimelineEntry[] = [
  {
    icon: 'walking',
    content: {
      title: 'Caminhada rápida',
      subtitle: '5 min',
      heart: '95 - 114',
      descriptionText: 'Objetivo de bpm:',
    },
  },
  {
    icon: 'running',
    content: { title: 'Corrida', subtitle: '20 min', heart: '75%', descriptionText: 'Controle de bpm:' },
  },
  { icon: 'walking', content: { title: 'Caminhada', subtitle: '5 min' } },
];

export default function TimelineGallery() {
  return (
    <>
      <Example name="A week">
        <BrevanoTimeline data={WEEK} titleType="ball" showDetail />
      </Example>
      <OpenableExample name="On a dialog">
        {(isVisible, close) => (
          <BrevanoBaseModal isVisible={isVisible} closeCallback={close} title="Intervalado">
            <BrevanoTimeline data={ACTIONS} titleType="line" withIcon isColorModal />
          </BrevanoBaseModal>
        )}
      </OpenableExample>
    </>
  );
}

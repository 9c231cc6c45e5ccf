/*
 * Shows the exercise components with sample data, one example for each group of states. The cards
 * share one sample exercise and override the fields that matter to a state, so a change to the
 * sample shows in several cards at once. The long name, the large totals, the 59 seconds and the
 * missing date try the edges of the layout and of the formatting.
 */
import { kitAssets } from '../../assets';
import { Example } from '../../gallery/Example';
import { BrevanoActivityCard } from './BrevanoActivityCard';
import { BrevanoActivityHeader } from './BrevanoActivityHeader';
import { BrevanoActivityInfo } from './BrevanoActivityInfo';
import { BrevanoNoActivitiesBanner } from './BrevanoNoActivitiesBanner';

const { aerobic, ArrowVector } = kitAssets.activities;

/**
 * Each card spreads this first and gives its own props after it, so the later ones win. Its 3725
 * seconds are read as 1 h 02 min.
 */
const RUN = {
  name: 'Corrida',
  image: aerobic,
  startDate: '2026-05-06T07:30',
  secondsDuration: 3725,
  calories: 612,
  distanceMeters: 10234,
  averageBpm: 148,
  // Does nothing when it is called, yet its presence is what lets the cards be swiped.
  onDelete: () => {},
};

/**
 * `as const` keeps the literal types; as plain strings the entries would not be accepted as
 * `iconSize` and `fontSize`.
 */
const SIZES = ['small', 'normal', 'big', 'extraBig'] as const;

export default function ActivityGallery() {
  return (
    <>
      <Example name="Card: swipe it to the left">
        <BrevanoActivityCard {...RUN} thirdItemType="distance" activityOrigin="Watch" />
        <BrevanoActivityCard
          {...RUN}
          name="Volta à represa com o pessoal do trabalho"
          secondsDuration={45000}
          calories={4210}
          distanceMeters={212480}
          thirdItemType="distance"
          activityOrigin="Phone"
        />
        <BrevanoActivityCard {...RUN} secondsDuration={59} thirdItemType="bpm" />
        <BrevanoActivityCard {...RUN} thirdItemType="none" startDate={undefined} />
        <BrevanoActivityCard {...RUN} loading />
      </Example>
      <Example name="No exercises, now and in the past">
        <BrevanoNoActivitiesBanner isCurrentPeriod />
        <BrevanoNoActivitiesBanner />
      </Example>
      <Example name="Header">
        <BrevanoActivityHeader iconSource={aerobic} name="Corrida" label="Meta: 5km" />
        <BrevanoActivityHeader
          iconSource={aerobic}
          name="Corrida"
          label="07:30 - 08:32"
          activityOrigin="Watch"
        />
        <BrevanoActivityHeader iconSource={aerobic} name="Corrida" showLabelLoading activityOrigin="Phone" />
      </Example>
      <Example name="Value, with a picture">
        {SIZES.map((size) => (
          <BrevanoActivityInfo
            key={size}
            iconSource={aerobic}
            iconSize={size}
            fontSize={size}
            value={148}
            sideLabel="bpm"
            name="Batimentos"
          />
        ))}
      </Example>
      <Example name="Value, with a drawing and with no icon">
        <BrevanoActivityInfo
          IconSvg={ArrowVector}
          iconColor="primaryColor"
          value="5,23"
          sideLabel="km"
          name="Distância"
        />
        <BrevanoActivityInfo value={0} name="Passos" />
      </Example>
    </>
  );
}

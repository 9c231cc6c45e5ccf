/*
 * Shows the picker twice over one state, so that a press in the first changes the disabled one
 * too.
 */
import { useState } from 'react';
import { Example } from '../../gallery/Example';
import { BrevanoWeekDayCirclesPicker } from './BrevanoWeekDayCirclesPicker';

/**
 * `RepeatDays` has no optional keys, so the days that are off must be named as well.
 */
const WORKING_DAYS = {
  sunday: false,
  monday: true,
  tuesday: true,
  wednesday: true,
  thursday: true,
  friday: true,
  saturday: false,
};

export default function WeekDayCirclesPickerGallery() {
  const [days, setDays] = useState(WORKING_DAYS);
  return (
    <>
      <Example name="BrevanoWeekDayCirclesPicker">
        <BrevanoWeekDayCirclesPicker selectedDays={days} setSelectedDays={setDays} />
      </Example>
      <Example name="Disabled, with another colour for the days that are off">
        <BrevanoWeekDayCirclesPicker
          selectedDays={days}
          setSelectedDays={setDays}
          disabled
          backgroundColor="surface3"
        />
      </Example>
    </>
  );
}

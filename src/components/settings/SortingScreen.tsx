import { BrevanoMainBackgroundContainer } from 'ui-kit';
import { SortableSwitches, type SortableSwitchesProps, type Switch } from '../controls/SortableSwitches';
import { useBlockBackButtonOnFocus } from '../leaving/useBlockBackButtonOnFocus';
import { MainHeader } from '../screen/MainHeader';
import { OnceSettingsKnown } from './OnceKnown';

type SortingScreenProps<Row extends Switch> = SortableSwitchesProps<Row> & {
  title: string;
  /** The header's back button and the phone's. */
  onLeave?: () => void;
};

/** What is shown somewhere else, and in which order: it is saved as the user leaves. */
export function SortingScreen<Row extends Switch>({ title, onLeave, ...switches }: SortingScreenProps<Row>) {
  useBlockBackButtonOnFocus(onLeave);
  return (
    <BrevanoMainBackgroundContainer>
      <MainHeader title={title} showBackButton showHelpButton onBackButtonPress={onLeave} />
      <OnceSettingsKnown>
        <SortableSwitches {...switches} />
      </OnceSettingsKnown>
    </BrevanoMainBackgroundContainer>
  );
}

import { MainBackgroundContainer, OnceSeen } from '@/components';
import { HomeDialogs } from './dialogs/HomeDialogs';
import { HomeHeader } from './HomeHeader';
import { HomeRequests } from './HomeRequests';
import { ProfilePanel } from './panel/ProfilePanel';
import { ConfigurationSection } from './sections/ConfigurationSection';
import { DeviceLocationSection } from './sections/DeviceLocationSection';
import { ExercisesSection } from './sections/ExercisesSection';
import { HighlightsSection } from './sections/HighlightsSection';
import { PullToSync } from './sync/PullToSync';

/** The day at a glance. It reads no store: each block follows what it shows, and is drawn again alone. */
export const Home = () => (
  <MainBackgroundContainer hideStatusBar containerPadding={false} safeAreaBackgroundColor="primaryColor">
    <HomeHeader />
    <PullToSync panel={<ProfilePanel />}>
      <HighlightsSection />
      <OnceSeen>
        <ExercisesSection />
        <ConfigurationSection />
        <DeviceLocationSection />
      </OnceSeen>
    </PullToSync>
    <OnceSeen>
      <HomeDialogs />
    </OnceSeen>
    <HomeRequests />
  </MainBackgroundContainer>
);

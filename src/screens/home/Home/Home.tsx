import { ScrollView } from 'react-native';
import { MainBackgroundContainer } from '@/components';
import { HomeHeader } from './HomeHeader';
import { HomeRequests } from './HomeRequests';
import { ConfigurationSection } from './sections/ConfigurationSection';
import { DeviceLocationSection } from './sections/DeviceLocationSection';
import { ExercisesSection } from './sections/ExercisesSection';
import { HighlightsSection } from './sections/HighlightsSection';

/** The day at a glance. It reads no store: each block follows what it shows, and is drawn again alone. */
export const Home = () => (
  <MainBackgroundContainer hideStatusBar containerPadding={false} safeAreaBackgroundColor="primaryColor">
    <HomeHeader />
    <ScrollView>
      <HighlightsSection />
      <ExercisesSection />
      <ConfigurationSection />
      <DeviceLocationSection />
    </ScrollView>
    <HomeRequests />
  </MainBackgroundContainer>
);

/*
 * Shows a live exercise as a plain page: a header, a scrolling part with the activity, its goal
 * and its values, and the buttons below. All the values are in view at once, so there is nothing
 * to unfold as on the map.
 */
import { StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import {
  ActionButtons,
  ActivityHeader,
  LiveValues,
  MainBackgroundContainer,
  MainHeader,
  StyledScrollView,
  useActivityData,
} from '@/components';
import { ACTIVITY_INFO_TYPE } from '@/exercise/metrics/infoTypes';
import { useGoalLabel } from './useGoalLabel';
import { useMetrics } from './useMetrics';

type ActivityWithoutMapProps = { activityTypeName: string; stopAndSaveData: () => void };

/** A live exercise that stays in one place. */
export function ActivityWithoutMap({ activityTypeName, stopAndSaveData }: ActivityWithoutMapProps) {
  // The time is not among these metrics, so it is put in front of them where they are shown.
  const metrics = useMetrics(activityTypeName);
  return (
    <MainBackgroundContainer style={styles.screen}>
      <MainHeader />
      <StyledScrollView gap={32}>
        <ActivityHeader
          iconSource={useActivityData(activityTypeName)?.ICON}
          name={activityTypeName}
          label={useGoalLabel()}
        />
        <LiveValues metrics={[ACTIVITY_INFO_TYPE.TIME, ...metrics]} />
      </StyledScrollView>
      <ActionButtons stopAndSaveData={stopAndSaveData} />
    </MainBackgroundContainer>
  );
}

const styles = StyleSheet.create({ screen: { gap: pixelToDP(16), paddingBottom: pixelToDP(24) } });

import { CommonActions, type NavigatorScreenParams, useNavigation } from '@react-navigation/native';
import type { DeviceStackParams, HistoryChartsStackParams } from '@/navigation/params';
import { FeatureCard, type FeatureProps } from './FeatureCard';

type ScreenIn<Params extends object> = Extract<NavigatorScreenParams<Params>, { screen: string }>;

/** Where a card leads. */
export type Destination = (
  | ({ stack?: 'DeviceStack' } & ScreenIn<DeviceStackParams>)
  | ({ stack: 'HistoryChartsStack' } & ScreenIn<HistoryChartsStackParams>)
) & {
  /** Most are named after their screen. */
  contentType?: string;
};

/** Opens the settings screen of what the watch can do. */
export function ScreenCard({
  stack = 'DeviceStack',
  screen,
  params,
  contentType = `dispositivo_${screen}`,
  ...card
}: FeatureProps & Destination) {
  const navigation = useNavigation();
  return (
    <FeatureCard
      {...card}
      contentType={contentType}
      onPress={() => navigation.dispatch(CommonActions.navigate(stack, { screen, params }))}
    />
  );
}

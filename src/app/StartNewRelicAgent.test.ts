/*
 * Covers three builds: a debug one starts nothing, while any other gets its own platform's token,
 * with interaction tracing on Android alone.
 */
import { system } from 'ui-kit/base';
import { buildSettings } from '@/core/buildSettings';
import { monitoringAgent } from '@/platform/services/monitoringAgent';
import { StartNewRelicAgent } from './StartNewRelicAgent';

it.each([
  ['debug', false, undefined],
  ['release', false, ['android-token', expect.objectContaining({ interactionTracingEnabled: true })]],
  [undefined, true, ['ios-token', expect.objectContaining({ interactionTracingEnabled: false })]],
])('starts the agent for what a build for %p on iOS %p needs', (env, isIos, expected) => {
  jest.replaceProperty(buildSettings, 'ENV', env);
  jest.replaceProperty(buildSettings, 'NEW_RELIC_ANDROID_KEY', 'android-token');
  jest.replaceProperty(buildSettings, 'NEW_RELIC_IOS_KEY', 'ios-token');
  jest.replaceProperty(system, 'isIos', isIos);
  const start = jest.spyOn(monitoringAgent, 'start');
  StartNewRelicAgent();
  // Without a call `calls[0]` is undefined, which is just what the debug row expects.
  expect(start.mock.calls[0]).toEqual(expected);
});

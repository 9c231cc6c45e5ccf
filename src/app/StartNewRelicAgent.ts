/*
 * Hands the monitoring agent the platform's own token with one fixed set of options, then tells it
 * the app's version.
 */
import { system } from 'ui-kit/base';
import { buildSettings } from '@/core/buildSettings';
import { ENV_TYPE } from '@/core/environment';
import { appVersion } from '@/platform/appVersion';
import { monitoringAgent } from '@/platform/services/monitoringAgent';

/** Starts the performance-monitoring agent, except where the app is being worked on. */
export function StartNewRelicAgent() {
  // Read inside the call, so a setting that is replaced after the import still counts.
  const { ENV, NEW_RELIC_IOS_KEY, NEW_RELIC_ANDROID_KEY } = buildSettings;
  // An `ENV` that is undefined is not `DEBUG`: such a build starts the agent too.
  if (ENV === ENV_TYPE.DEBUG) return;
  monitoringAgent.start(system.isIos ? NEW_RELIC_IOS_KEY : NEW_RELIC_ANDROID_KEY, {
    crashReportingEnabled: true,
    nativeCrashReportingEnabled: true,
    interactionTracingEnabled: !system.isIos,
    networkRequestEnabled: true,
    networkErrorRequestEnabled: true,
    httpResponseBodyCaptureEnabled: true,
    loggingEnabled: true,
    logLevel: 'info',
    offlineStorageEnabled: true,
    analyticsEventEnabled: true,
    webViewInstrumentation: true,
    fedRampEnabled: false,
  });
  monitoringAgent.setAppVersion(appVersion);
}

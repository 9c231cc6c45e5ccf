type MonitoringOptions = {
  crashReportingEnabled: boolean;
  nativeCrashReportingEnabled: boolean;
  interactionTracingEnabled: boolean;
  networkRequestEnabled: boolean;
  networkErrorRequestEnabled: boolean;
  httpResponseBodyCaptureEnabled: boolean;
  loggingEnabled: boolean;
  logLevel: 'info';
  offlineStorageEnabled: boolean;
  analyticsEventEnabled: boolean;
  webViewInstrumentation: boolean;
  fedRampEnabled: boolean;
};

/**
 * The performance-monitoring agent. It needs an account with its service; until there is one, it watches nothing.
 * The service's client is put in here and nowhere else.
 */
export const monitoringAgent = {
  start(_token: string | undefined, _options: MonitoringOptions) {},
  setAppVersion(_version: string) {},
  /** Where the user is; never what the screens were given. */
  onStateChange(_navigation: object) {},
};

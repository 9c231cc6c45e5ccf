/**
 * What the build decides. Each name is written out whole: the bundler puts its value in its place.
 * A setting that the build lacks is undefined, unless it has a default here, and whoever reads it copes.
 */
export const buildSettings = {
  ENV: process.env.EXPO_PUBLIC_ENV,
  BASE_URL: process.env.EXPO_PUBLIC_BASE_URL,
  STRAVA_URL: process.env.EXPO_PUBLIC_STRAVA_URL,
  APP_STORE_URL: process.env.EXPO_PUBLIC_APP_STORE_URL,
  PLAY_STORE_URL: process.env.EXPO_PUBLIC_PLAY_STORE_URL,
  FEEDBACK_FORM_URL: process.env.EXPO_PUBLIC_FEEDBACK_FORM_URL,
  WHATSAPP_URL: process.env.EXPO_PUBLIC_WHATSAPP_URL,
  BETA_VIDEO_ANDROID_URL: process.env.EXPO_PUBLIC_BETA_VIDEO_ANDROID_URL,
  BETA_VIDEO_IOS_URL: process.env.EXPO_PUBLIC_BETA_VIDEO_IOS_URL,
  TESTFLIGHT_APP_URL: process.env.EXPO_PUBLIC_TESTFLIGHT_APP_URL,
  TESTFLIGHT_JOIN_URL: process.env.EXPO_PUBLIC_TESTFLIGHT_JOIN_URL,
  AWS_BUCKET: process.env.EXPO_PUBLIC_AWS_BUCKET,
  APPLE_CLIENT_ID: process.env.EXPO_PUBLIC_APPLE_CLIENT_ID,
  GOOGLE_WEBCLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_WEBCLIENT_ID,
  GOOGLE_MAPS_KEY: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY,
  ANDROID_LIMIT_CODE_VERSION: process.env.EXPO_PUBLIC_ANDROID_LIMIT_CODE_VERSION,
  IOS_LIMIT_CODE_VERSION: process.env.EXPO_PUBLIC_IOS_LIMIT_CODE_VERSION,
  NEW_RELIC_ANDROID_KEY: process.env.EXPO_PUBLIC_NEW_RELIC_ANDROID_KEY,
  NEW_RELIC_IOS_KEY: process.env.EXPO_PUBLIC_NEW_RELIC_IOS_KEY,
  IDO_LANDING_PAGE: process.env.EXPO_PUBLIC_IDO_LANDING_PAGE || 'https://ido.example/download',
  UTERT_LANDING_PAGE: process.env.EXPO_PUBLIC_UTERT_LANDING_PAGE || 'https://utert.example/app',
};

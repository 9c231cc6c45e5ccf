import { Activity } from './Activity';
import { ActivityMonitor } from './ActivityMonitor';
import { ApiKeys } from './ApiKeys';
import { AWS } from './AWS';
import { Calorie } from './Calorie';
import { createResponseInterceptor, saveToken, setHeaderTokens } from './client';
import { Firmware } from './Firmware';
import { HeartRate } from './HeartRate';
import { HelpCenter } from './HelpCenter';
import { Login } from './Login';
import { Notifications } from './Notifications';
import { Pedometer } from './Pedometer';
import { Sleep } from './Sleep';
import { Spo2 } from './Spo2';
import { Strava } from './Strava';
import { Stress } from './Stress';
import { Terms } from './Terms';
import { User } from './User';
import { WatchFaces } from './WatchFaces';
import { WatchSettings } from './WatchSettings';
import { Weather } from './Weather';
import { WorkoutVideos } from './WorkoutVideos';

/** Everything that the backend does for the app. */
export const Api = {
  createResponseInterceptor,
  setHeaderTokens,
  saveToken,
  Terms,
  Login,
  User,
  AWS,
  WatchSettings,
  Weather,
  ApiKeys,
  Notifications,
  HelpCenter,
  HeartRate,
  Firmware,
  WatchFaces,
  Pedometer,
  Activity,
  Sleep,
  WorkoutVideos,
  Strava,
  Spo2,
  Stress,
  ActivityMonitor,
  Calorie,
};

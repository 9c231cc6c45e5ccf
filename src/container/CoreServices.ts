import { Analytics } from '@/core/Analytics';
import { Api } from '@/core/backend/Api';
import { checkFeatureByDevice, OPTIONS_LOCKED_BY_SYNC } from '@/core/capabilities';
import { PushNotificationService } from '@/core/PushNotificationService';
import { redirectApp } from '@/core/redirectApp';
import { StravaService } from '@/core/StravaService';
import { Storage } from '@/core/storage';
import { ReminderService } from '@/stores/watchSettings/ReminderService';
import { SportsParameterService } from '@/stores/watchSettings/SportsParameterService';
import { ActivityMonitorService } from '@/sync/histories/activityMonitor/ActivityMonitorService';
import {
  CalorieHistoryService,
  HeartRateHistoryService,
  PedometerHistoryService,
  SleepHistoryService,
  StressHistoryService,
} from '@/sync/histories/services';
import { Permission } from '@/watch/PermissionChecks';
import { Smartwatch } from '@/watch/Smartwatch';

/** The services that screens use beside the stores, under one name. */
export const CoreServices = {
  Api,
  Storage,
  Smartwatch,
  Permission,
  StravaService,
  ReminderService,
  SportsParameterService,
  LinkingService: { redirectApp },
  DeviceFeatureSupport: { checkFeatureByDevice, OPTIONS_LOCKED_BY_SYNC },
  PushNotificationService,
  Analytics,
  ActivityMonitorService,
  HeartRateHistoryService,
  PedometerHistoryService,
  SleepHistoryService,
  StressHistoryService,
  CalorieHistoryService,
};

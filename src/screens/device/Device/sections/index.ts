export { ConnectionSection } from './ConnectionSection';
export { ExerciseSettingsSection } from './ExerciseSettingsSection';
export { IntegrationsSection } from './IntegrationsSection';
export { PreferencesSection } from './PreferencesSection';
export { WatchFunctionsSection } from './WatchFunctionsSection';
export { WellBeingSettingsSection as HealthSettingsSection } from './WellBeingSettingsSection';

// What the catalogues hold, group by group: `key*` is a vector drawing, `key~` an animation, the others are pictures.

const groups = [
  {
    name: 'general',
    folder: 'src/assetsV2/general',
    recipes: 'general',
    keys: `
      BoxVector* HelpVector* activity heartRate calorie marker steps StepsVector* stepsWhite watch sleepZzz
      sleepZzzGreen yellowMarker stepSize averagePace speed greenWatch GpsNoneVector* GpsWeakVector*
      GpsMediumVector* GpsStrongVector* upModalArrow downModalArrow alert successCheck skateWaitingDark~
      skateWaitingLight~ altitude ShareVector* EditSquareVector* pencilRed pencilGreen searchRed searchGreen
      imagePlaceholder imagePlaceholderGreen cameraGreen poolSize swimmingLaps swimmingStroke InfoVector*
      BatteryChargingVector* Battery0_10Vector* Battery11_25Vector* Battery26_50Vector* Battery51_75Vector*
      Battery76_100Vector* copy notificationBell bluetoothOn notificationPhoneTertiary draggable o2
      DeviceVector* ExercisesVector* HomeVector* notification smartWorkout smartWorkoutPauseEnd music
      displayGalery cameraControl menstrualCycle gesture firmwareUpdate timeFormat activitiesOnTheWatch
      distanceUnit sedentarism watchDisconnected notDisturb findPhone reminder reminderEnd maxHeartRate
      agpsUpdate checkGreen messageTertiary phoneCallTertiary OrvalenLogoVector* calendar gender height weight
      heartFull heartEmpty noAlarmDark noAlarmLight trash screentime water stress calorieIcon
      automaticBrightness lock refresh steps2 accuracy activities movement exerciseTime searchYellow vibrate
      spo2Icon spo2IconSmall handWashingIcon deviceHighlight activitiesPropertiesOnTheWatch login
      deleteAccountDark deleteAccountLight syncSettings respiratoryRate running checkCompleted run
      lightModeFeature paintPalette elevationGain showMap arrowLeft* imgConfigureScreen
    `,
  },
  {
    name: 'exercise',
    folder: 'src/assetsV2/exercise',
    recipes: 'exercise',
    keys: `
      bikeGps walkGps runGps treadmill soccer swimming othersGps training hiking yoga stretching baseball
      basketball beachTennis bike walk run run2 crossfit dance climbing footVolley handball parashooting
      pilates rowingMachine sup skateboarding spinning sportsMode zida volleyball warmUp windsurfing others
      tennis stairClimber ellipticalMachine treadmill_running treadmill_walk sea_swimming pool_swimming_plus
      acrobatic_tissue hiit ballet core_training abdominal gym_workout aerobics slackline krav_maga capoeira
      judo pull_up weightlifting squat jump_rope functional_training zumba boxing martial_arts tai_chi
      taekwondo karate jazz fencing archery gymnastics sailling parallel_bars shot_put bowling beach_volley
      table_tennis frescoball hockey squash softball handball2 motocross baseball2 futsal sync_swim muay_thai
      tap_dance breakdance stretching2 athletics altinha shuttlecock darts horse_riding stair_climbing bocce
      fishing foil_surfing jiu_jitsu skating snow_boarding alpine_skiing athletic_march beach_function
      obstacle_race relay_race pole_dance windsurfing2 kayaking wakeboard golf wrestling kickboxing kung_fu
      mountaineering skateboarding2 rappel american_football parkour bmx veskPilates veskRemo
      ellipticalMachine_vesk climbingGps hikingGps bodyboarding embaixadinha hiphop jump rafting rugby
      sandboard skinboard speedSkating step strengthTraining trampoline treinoLivre sandSoccer
      artisticGymnastics hawaiiCanoe kitesurfing
    `,
  },
  {
    name: 'navigation',
    folder: 'src/assetsV2/navigation',
    recipes: 'navigation',
    keys: `
      BackArrowVector* RightArrowVector* CloseVector* forwardArrow forwardArrowGreen forwardArrowBold restart
      upArrow downArrow progressBarZidaDark1 progressBarZidaDark2 progressBarZidaDark3 progressBarZidaDark4
      progressBarZidaLight1 progressBarZidaLight2 progressBarZidaLight3 progressBarZidaLight4
      rightArrowWithLine phoneGreen watchGreen phoneGrey watchGrey
    `,
  },
  {
    name: 'control',
    folder: 'src/assetsV2/control',
    recipes: 'control',
    keys: `
      play pause stop audioOn audioOff
    `,
  },
  {
    name: 'share',
    folder: 'src/assetsV2/share',
    recipes: 'share',
    keys: `
      mapBackground
    `,
  },
  {
    name: 'watches',
    folder: 'src/assetsV2/watches',
    recipes: 'watches',
    keys: `
      selaGpsFront selaSportFront kovaFront kovaVeskFront kovaGpsFront kovaGpsSideways selaSportSideways
      selaGpsSideways kovaSideways kovaVeskSideways selaGpsSidewaysConfirm kova3dRotation~ kovaGps3dRotation~
      selaSport3dRotation~ tarnFrontBlank tarnfront tarnSideways tarn3dRotation~ kovaVesk3dRotation~
      kovaVeskFrontBlank kovaVeskHighlights~ kovaVeskPiroFront kovaVeskPiroFrontBlank kovaVeskPiroSideways
      kovaVeskGpsFront kovaVeskGpsFrontBlank kovaVeskGpsSideways kovaVeskHighlightsClear~
    `,
  },
  {
    name: 'watchFaces',
    folder: 'src/assetsV2/watchFaces',
    recipes: 'watchFaces',
    keys: `
      selaSport1 selaSport2 selaSport3 addCustomImage
    `,
  },
  {
    name: 'permissions',
    folder: 'src/assetsV2/permissions',
    recipes: 'permissions',
    keys: `
      permissionsBatteryUsePermissionDark permissionsBatteryUsePermissionLight permissionsBluetoothEnableDark
      permissionsBluetoothEnableLight permissionsBluetoothPermissionDark permissionsBluetoothPermissionLight
      permissionsLocationEnableDark permissionsLocationEnableLight permissionsLocationPermissionDark
      permissionsLocationPermissionLight notificationsPermissionsDark notificationsPermissionsLight
      permissionsStartDark permissionsStartLight cameraPermissionDark cameraPermissionLight
    `,
  },
  {
    name: 'quickExercise',
    folder: 'src/assetsV2/quickExercise',
    recipes: 'quickExercise',
    keys: `
      stretching baseball basketball beachTennis bike walk run run2 crossfit dance climbing treadmill soccer
      footVolley handball swimming parashooting pilates rowingMachine sup skateboarding spinning sportsMode
      zida tennis training hiking volleyball warmUp windSurfing yoga others stairClimber ellipticalMachine
      treadmill_running treadmill_walk sea_swimming pool_swimming_plus acrobatic_tissue hiit ballet
      core_training abdominal gym_workout aerobics slackline krav_maga capoeira judo pull_up weightlifting
      squat jump_rope functional_training zumba boxing martial_arts tai_chi taekwondo karate jazz fencing
      archery gymnastics sailling parallel_bars shot_put bowling beach_volley table_tennis frescoball hockey
      squash softball handball2 motocross baseball2 futsal sync_swim muay_thai tap_dance breakdance
      stretching2 athletics altinha shuttlecock darts horse_riding stair_climbing bocce fishing foil_surfing
      jiu_jitsu skating snow_boarding alpine_skiing athletic_march beach_function obstacle_race relay_race
      pole_dance windsurfing2 kayaking wakeboard golf wrestling kickboxing kung_fu mountaineering
      skateboarding2 rappel american_football parkour bmx veskPilates veskRemo ellipticalMachine_vesk
      bodyboarding embaixadinha hiphop jump rafting rugby sandboard skinboard speedSkating step
      strengthTraining trampoline treinoLivre sandSoccer artisticGymnastics hawaiiCanoe kitesurfing
    `,
  },
  {
    name: 'notifications',
    folder: 'src/assetsV2/notifications',
    recipes: 'notifications',
    keys: `
      blocks alarm alarmSamsung calendarApple facebook instagram linkedin message phone shopee
      whatsappBusiness whatsapp app99Taxi uberEats uber aliexpress amazon americanas enjoei gmail ifood magalu
      mercadoLivre messenger outlook pinterest rappi skype snapchat teams telegram tiktok twitter youtube
      googleMeet netflix slack tumblr yahoo primeVideo googleCalendar appleMail correios BancoDoBrasil
      BancoNext Bradesco Inter Itau Neon Santander MicrosoftToDo NU Caixa GoogleTasks Shein Todoist
    `,
  },
  {
    name: 'notificationsHelp',
    folder: 'src/assetsV2/notifications/help',
    recipes: 'notificationsHelp',
    keys: `
      android1 ios1 ios2
    `,
  },
  {
    name: 'help',
    folder: 'src/assetsV2/help',
    recipes: 'help',
    keys: `
      betaTester consentTerms contactUs email privacyPolicies sendFeedback userManual useTerms videoTutorials
      whatsapp firmwareUpdatedDark firmwareUpdatedLight noNotificationDark noNotificationLight contactUsPhone
      contactUsSubject contactUsMessage AGPSlinha1
    `,
  },
  {
    name: 'onboarding',
    folder: 'src/assetsV2/onboarding',
    recipes: 'onboarding',
    keys: `
      dataSyncDark dataSyncLight exerciseChangeDark exerciseChangeLight mapActivityDark mapActivityLight
      protectedDataDark protectedDataLight navigationSelaSportDark navigationSelaSportLight chargingDark
      chargingLight navigationKovaDark navigationKovaLight activityRouteDark activityRouteLight agpsUpdateDark
      agpsUpdateLight integratedGPSDark integratedGPSLight navigationKovaGpsDark navigationKovaGpsLight
      militaryTestsDark militaryTestsLight navigationTarn~ navigationTarnClear~
    `,
  },
  {
    name: 'auth',
    folder: 'src/assetsV2/auth',
    recipes: 'auth',
    keys: `
      login appleIcon appleIconWhite googleIcon userIconGreen
    `,
  },
  {
    name: 'integrations',
    folder: 'src/assetsV2/integrations',
    recipes: 'integrations',
    keys: `
      integration appleHealth googleHealth strava
    `,
  },
  {
    name: 'sportPlan',
    folder: 'src/assetsV2/sportsPlan',
    recipes: 'sportPlan',
    keys: `
      km3 km5 km10 hrControl
    `,
  },
  {
    name: 'kitGeneralAssets',
    folder: 'ui-kit/src/assets/general',
    recipes: 'kit/general',
    keys: `
      AddVector* HeartVector* RunningVector* AverageSpeedVector* ElevationVector* MarkerVector* MoonVector*
      CalorieVector* WatchVector* boxGray respiratoryRate sleepZzz sleepZzzLight stressYellow o2GrayIcon share
      removeItem movement SearchVector* contactUsMessageRed contactUsMessageZq InfoVector* HelpVector*
      SettingsVector* heartRate trash markerYellow markerBlue eyeRed eyeGreen errorExclamation userEmpty
      cameraWhite starGreen arrowNext running CheckVector* EyeOpenedVector* EyeClosedVector* lockSvgIcon*
      arrowRight walking iconGoalRunning iconGoalSteps iconGoalMarker iconGoalCalories iconGoalRecoveryTime
      iconGoalHeart running3k running5k running10k upModalArrow downModalArrow target targetDark pencilWhite
      pencilDark quiz wifiOff bluetoothOff notificationPhone battery HomeVector* ExercisesVector* BoxVector*
      DeviceVector*
    `,
  },
  {
    name: 'kitNavigationAssets',
    folder: 'ui-kit/src/assets/navigation',
    recipes: 'kit/navigation',
    keys: `
      RightArrowVector* LeftArrowVector* CloseVector* BackArrowVector* BackArrowLargeVector* forwardArrowBold
    `,
  },
  {
    name: 'kitActivityAssets',
    folder: 'ui-kit/src/assets/activities',
    recipes: 'kit/activities',
    keys: `
      ArrowVector* quickActivityRun aerobic o2Icon recoveryTime watchGrey phoneGrey dailyActivities
      effortGreen
    `,
  },
  {
    name: 'kitControlAssets',
    folder: 'ui-kit/src/assets/control',
    recipes: 'kit/control',
    keys: `
      play pause stop AudioOff* AudioOn*
    `,
  },
  {
    name: 'kitEvaluationAssets',
    folder: 'ui-kit/src/assets/evaluation',
    recipes: 'kit/evaluation',
    keys: `
      StarVector*
    `,
  },
  {
    name: 'kitToastAssets',
    folder: 'ui-kit/src/assets/toast',
    recipes: 'kit/toast',
    keys: `
      alert SuccessCheckSvg* SuccessCheckBrevanoSvg*
    `,
  },
  {
    name: 'kitPairingAssets',
    folder: 'ui-kit/src/assets/pairing',
    recipes: 'kit/pairing',
    keys: `
      pairingConnected* pairingConnecting* pairingDisconnected* pairingBluetoothOff*
    `,
  },
  {
    // The older pictures' index is written by hand.
    folder: 'src/assets',
    recipes: 'older',
    keys: `
      kovaGPSEmpty tarnEmpty arrowBack initMapMarker endMapMarker okModal errorModal iconCheck grupo4421
      grupo4421off flip grupo4420
    `,
  },
];

/**
 * The last character of a word in `keys` picks the kind: `BoxVector*` is a drawing,
 * `kova3dRotation~` an animation. A word with neither mark falls through to `picture` in
 * `entriesOf`, so a forgotten mark raises no error here and merely yields the wrong kind. A new
 * kind needs a single character that no key ends in, since that character is cut off the key.
 */
const KINDS = { '*': 'drawing', '~': 'animation' };

/** Each key of a group with its kind and its recipe. */
function entriesOf(group) {
  // Splits on whatever white space there is, so line breaks and indentation in the lists carry no
  // meaning and keys can be wrapped freely. The order of the words is kept. A group without a
  // single word would make `match` answer null and the call to `map` throw, so `keys` must not be
  // empty. A key listed twice isn't noticed: it gives two entries with the same recipe.
  const entries = group.keys.match(/\S+/g).map((word) => {
    // Looks up one character, so ordinary words give undefined: `activity` asks for `y`, which is
    // no mark.
    const kind = KINDS[word.at(-1)];
    // The mark is cut off before anything else sees the key, so `StepsVector*` becomes
    // `StepsVector`, and that bare name is what the recipe must be filed under. Unmarked words
    // stay whole, digits and underscores included, as in `Battery0_10Vector` or `sea_swimming`.
    return kind ? { key: word.slice(0, -1), kind } : { key: word, kind: 'picture' };
  });
  // Loaded at the call and not with this module, so whoever needs just `groups` loads no recipes.
  // The path is relative to this folder and may go deeper: `kit/general` becomes
  // `./recipes/kit/general.js`. A missing module throws here, before the checks below. Node keeps
  // loaded modules, so a second call for the same group works on the same recipe objects. As each
  // group has its own module, the same key can stand in several groups, as `heartRate` does, with
  // a different recipe in each.
  const recipes = require(`./recipes/${group.recipes}.js`);
  // The bare names, without marks, which both checks below compare with the recipes. Comparing the
  // raw words instead would report each drawing and animation as missing.
  const keys = entries.map(({ key }) => key);
  // Keys that nobody has told how to draw. The test is for a truthy value, so a recipe that is
  // present but null, undefined or an empty string counts as missing too.
  const without = keys.filter((key) => !recipes[key]);
  // The opposite direction: whatever the recipe module exports beyond the listed keys. Names must
  // match exactly, upper and lower case included. It also means that a recipe module can't export
  // a helper or a constant next to its recipes, since that name would be taken for a recipe
  // without a key.
  const unknown = Object.keys(recipes).filter((key) => !keys.includes(key));
  // Names all the missing ones at once, so they can be added in one go. This check comes first and
  // hides the other: if `stop` were renamed to `halt` in the list of `control` alone, the message
  // would be about `halt` having no recipe, and the left-over `stop` would show up only once
  // `halt` had one.
  if (without.length > 0) throw new Error(`${group.recipes} has no recipe for ${without.join(', ')}.`);
  // Keeps lists and recipes in step when a key goes: taking `pause` out of the list of `control`
  // and leaving its recipe behind fails with `pause` in the message. Because of the two checks, a
  // group that comes through has exactly the same names on both sides.
  if (unknown.length > 0) throw new Error(`${group.recipes} has recipes for no key: ${unknown.join(', ')}.`);
  // Answers new objects in the order of the list, such as `{ key: 'play', kind: 'picture', recipe
  // }` for the first word of `control`. The recipe itself is not copied but is the module's own
  // object, so a caller that changes it changes it for later calls as well.
  return entries.map((entry) => ({ ...entry, recipe: recipes[entry.key] }));
}

// `entriesOf` reads just `keys` and `recipes` of a group, while `name` and `folder` are there for
// callers. The last group has no `name`, so a caller that uses it must cope with undefined. The
// groups are handed out as they are, not as copies, and hold the raw words with their marks: go
// through `entriesOf` for clean keys.
module.exports = { groups, entriesOf };

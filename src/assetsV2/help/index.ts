// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';

// biome-ignore format: one picture a line
export const help = {
  // The getter puts `require` off until someone reads `help.betaTester`, so importing the group
  // loads no picture by itself. Spreading the object, as in `{ ...help }`, would read every getter
  // at once. The path has to stay a literal string, because Metro finds the files to bundle by
  // reading the `require` calls.
  get betaTester(): ImageSourcePropType { return require('./betaTester.png'); },
  get consentTerms(): ImageSourcePropType { return require('./consentTerms.png'); },
  get contactUs(): ImageSourcePropType { return require('./contactUs.png'); },
  get email(): ImageSourcePropType { return require('./email.png'); },
  get privacyPolicies(): ImageSourcePropType { return require('./privacyPolicies.png'); },
  get sendFeedback(): ImageSourcePropType { return require('./sendFeedback.png'); },
  get userManual(): ImageSourcePropType { return require('./userManual.png'); },
  get useTerms(): ImageSourcePropType { return require('./useTerms.png'); },
  get videoTutorials(): ImageSourcePropType { return require('./videoTutorials.png'); },
  get whatsapp(): ImageSourcePropType { return require('./whatsapp.png'); },
  // Dark and Light are separate keys, and nothing here chooses between them; the caller reads the
  // one it wants.
  get firmwareUpdatedDark(): ImageSourcePropType { return require('./firmwareUpdatedDark.png'); },
  get firmwareUpdatedLight(): ImageSourcePropType { return require('./firmwareUpdatedLight.png'); },
  get noNotificationDark(): ImageSourcePropType { return require('./noNotificationDark.png'); },
  get noNotificationLight(): ImageSourcePropType { return require('./noNotificationLight.png'); },
  get contactUsPhone(): ImageSourcePropType { return require('./contactUsPhone.png'); },
  get contactUsSubject(): ImageSourcePropType { return require('./contactUsSubject.png'); },
  get contactUsMessage(): ImageSourcePropType { return require('./contactUsMessage.png'); },
  // Key and file name share this mixed case, and on a case-sensitive file system any other
  // spelling of the path fails to resolve.
  get AGPSlinha1(): ImageSourcePropType { return require('./AGPSlinha1.png'); },
};

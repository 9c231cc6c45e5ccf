import { picture } from 'ui-kit/base';

export const help = {
  betaTester: picture,
  consentTerms: picture,
  contactUs: picture,
  email: picture,
  privacyPolicies: picture,
  sendFeedback: picture,
  userManual: picture,
  useTerms: picture,
  videoTutorials: picture,
  whatsapp: picture,
  firmwareUpdatedDark: picture,
  firmwareUpdatedLight: picture,
  noNotificationDark: picture,
  noNotificationLight: picture,
  contactUsPhone: picture,
  contactUsSubject: picture,
  contactUsMessage: picture,
  AGPSlinha1: picture,
};

/**
 * Collects the help section's pictures: plain icons for its menu and contact form, and three
 * composed scenes. The scenes stack a watch or a phone with `spot` marks, listed from back to
 * front.
 */
const { faces } = require('../scenes/faces');
const { page, phone } = require('../scenes/phone');
const { box, lines, scene, sceneForAll, spot, waves } = require('../scenes/stage');
const { watchBeside } = require('../scenes/watches');
const { colors, icon } = require('../style');

const { teal, green, grey } = colors;

// `scene` answers an object that is spread into the exports, while `sceneForAll` answers one
// recipe for its key. The three notification cards are 44 high and start 52 apart, which leaves
// gaps of 8. In the last scene the waves are shrunk about their own middle: moving (142, 36) to
// the origin, scaling and moving back keeps them on the satellite. They are joined there because
// an array inside a template string would bring commas into the SVG.
module.exports = {
  betaTester: icon('mdi:flask'),
  consentTerms: icon('mdi:file-sign'),
  contactUs: icon('mdi:face-agent'),
  email: icon('mdi:email'),
  privacyPolicies: icon('mdi:shield-lock'),
  sendFeedback: icon('mdi:message-star'),
  userManual: icon('mdi:book-open-variant'),
  useTerms: icon('mdi:file-document'),
  videoTutorials: icon('mdi:play-box'),
  whatsapp: icon('mdi:whatsapp', green),
  contactUsPhone: icon('mdi:phone'),
  contactUsSubject: icon('mdi:tag-text'),
  contactUsMessage: icon('mdi:message-text'),

  ...scene('firmwareUpdated', () => [
    watchBeside('kovaVesk', { x: 170, y: 188, width: 256, face: faces.upToDate }),
    spot('mdi:check-bold', 290, 92, 66, green),
  ]),
  ...scene(
    'noNotification',
    (look) => [
      phone(
        [
          page(look, 'Notificações'),
          [60, 112, 164].map((y) => [
            box(10, y, 120, 44, look.card, 12),
            lines(48, y + 14, [70, 46], look.shade),
          ]),
        ],
        { x: 195, y: 203, height: 348 },
      ),
      spot('mdi:bell-sleep', 195, 250, 124, grey),
    ],
    { width: 390, height: 406 },
  ),
  AGPSlinha1: sceneForAll(
    () => [
      watchBeside('kovaGps', { x: 84, y: 154, width: 150, face: faces.kovaGpsOutdated }),
      spot('mdi:satellite-variant', 142, 36, 50, teal),
      `<g transform="translate(142 36) scale(0.72) translate(-142 -36)">${waves(142, 36, 130).join('')}</g>`,
    ],
    { width: 180, height: 245 },
  ),
};

/**
 * Maps the senders of notifications to coloured tiles. The first argument of `tile` is either an
 * icon name with its set in front, such as `mdi:phone`, or a short text of one to four letters or
 * digits. The second is the tile's colour, taken from the shared palette for the phone's own
 * functions and written out for the others.
 */
const { colors, tile } = require('../style');

// Some marks repeat, and then the colour alone tells the tiles apart: B, C and S each stand on two
// different colours, and so does the alarm clock. Two entries with the same mark and colour would
// give the same picture and share a file. The keys have mixed case and go unchanged into the index
// and the file names. They can't begin with a digit, since the getter made from such a key would
// not parse, which `app99Taxi` avoids.
module.exports = {
  // The phone's own
  blocks: tile('mdi:view-grid', colors.grey),
  alarm: tile('mdi:alarm', colors.orange),
  alarmSamsung: tile('mdi:alarm', colors.purple),
  appleMail: tile('mdi:email', '#1E86F0'),
  calendarApple: tile('mdi:calendar-month', colors.red),
  message: tile('mdi:message-text', colors.green),
  phone: tile('mdi:phone', colors.green),

  // Messages and people
  facebook: tile('simple-icons:facebook', '#0866FF'),
  gmail: tile('simple-icons:gmail', '#EA4335'),
  googleMeet: tile('simple-icons:googlemeet', '#00897B'),
  instagram: tile('simple-icons:instagram', '#E1306C'),
  linkedin: tile('mdi:linkedin', '#0A66C2'),
  messenger: tile('simple-icons:messenger', '#7B4DFF'),
  outlook: tile('simple-icons:microsoftoutlook', '#0078D4'),
  pinterest: tile('simple-icons:pinterest', '#BD081C'),
  skype: tile('simple-icons:skype', '#0099D6'),
  slack: tile('simple-icons:slack', '#611F69'),
  snapchat: tile('simple-icons:snapchat', '#E5B800'),
  teams: tile('simple-icons:microsoftteams', '#6264A7'),
  telegram: tile('simple-icons:telegram', '#26A5E4'),
  tumblr: tile('simple-icons:tumblr', '#36465D'),
  twitter: tile('simple-icons:x', '#3A4247'),
  whatsapp: tile('simple-icons:whatsapp', '#1FAF57'),
  whatsappBusiness: tile('B', '#1FAF57'),
  yahoo: tile('simple-icons:yahoo', '#6001D2'),

  // Days and tasks
  GoogleTasks: tile('simple-icons:googletasks', '#2684FC'),
  googleCalendar: tile('simple-icons:googlecalendar', '#4285F4'),
  MicrosoftToDo: tile('mdi:check-bold', '#3C6DD9'),
  Todoist: tile('simple-icons:todoist', '#E44332'),

  // Videos
  netflix: tile('simple-icons:netflix', '#D81F26'),
  primeVideo: tile('pv', '#1A7FD6'),
  tiktok: tile('simple-icons:tiktok', '#3A4247'),
  youtube: tile('simple-icons:youtube', '#E62117'),

  // Shops, rides and food
  aliexpress: tile('Ali', '#E8471E'),
  amazon: tile('simple-icons:amazon', '#E08A00'),
  americanas: tile('a', '#E60014'),
  app99Taxi: tile('99', '#E0A100'),
  correios: tile('C', '#00539C'),
  enjoei: tile('e', '#E0457B'),
  ifood: tile('simple-icons:ifood', '#EA1D2C'),
  magalu: tile('M', '#0086FF'),
  mercadoLivre: tile('simple-icons:mercadopago', '#2D5BB9'),
  rappi: tile('R', '#FF441F'),
  Shein: tile('S', '#4A5256'),
  shopee: tile('simple-icons:shopee', '#EE4D2D'),
  uber: tile('simple-icons:uber', '#3A4247'),
  uberEats: tile('simple-icons:ubereats', '#06A84F'),

  // Banks
  BancoDoBrasil: tile('BB', '#1F4E9E'),
  BancoNext: tile('n', '#12B150'),
  Bradesco: tile('B', '#CC092F'),
  Caixa: tile('C', '#1C60AB'),
  Inter: tile('i', '#FF7A00'),
  Itau: tile('itaú', '#EC7000'),
  Neon: tile('N', '#0093B8'),
  NU: tile('simple-icons:nubank', '#820AD1'),
  Santander: tile('S', '#E00000'),
};

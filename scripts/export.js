// Exports a build with a file's settings: `node scripts/export.js .env.qa --platform web`. Your own in .env.local win
// over them, and the environment over both.
const { existsSync } = require('node:fs');

const [file] = process.argv.splice(2, 1, 'export');
for (const settings of ['.env.local', file]) if (existsSync(settings)) process.loadEnvFile(settings);
require('./expo');

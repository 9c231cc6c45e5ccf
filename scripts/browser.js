// A browser, and a web build for it to open. Used by the browser tests and by the benchmark.
const { createReadStream, existsSync, statSync } = require('node:fs');
const { createServer } = require('node:http');
const { delimiter, extname, join, normalize } = require('node:path');
const { chromium } = require('playwright-core');

const TYPES = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
};

/** Serves a folder that a web build was written to; every unknown path is a route of the app. */
async function serve(folder) {
  if (!existsSync(folder)) throw new Error(`There is no build in ${folder}: run "npm run build:web" first.`);
  const server = createServer((request, response) => {
    const path = normalize(decodeURIComponent(new URL(request.url, 'http://localhost').pathname));
    const asked = join(folder, path);
    const isFile = asked.startsWith(folder) && existsSync(asked) && statSync(asked).isFile();
    const file = isFile ? asked : join(folder, 'index.html');
    response.writeHead(200, { 'content-type': TYPES[extname(file)] ?? 'application/octet-stream' });
    createReadStream(file).pipe(response);
  });
  await new Promise((resolve) => server.listen(0, '127.0.0.1', resolve));
  return { address: `http://127.0.0.1:${server.address().port}`, close: () => server.close() };
}

/** The Chromium that CHROMIUM names, else one on the PATH, else an installed Chrome. */
function findBrowser() {
  if (process.env.CHROMIUM) return { executablePath: process.env.CHROMIUM };
  const found = process.env.PATH.split(delimiter)
    .flatMap((folder) => ['chromium', 'chromium-browser', 'google-chrome'].map((name) => join(folder, name)))
    .find((file) => existsSync(file));
  return found ? { executablePath: found } : { channel: 'chrome' };
}

const launch = () =>
  chromium.launch({
    ...findBrowser(),
    args: [
      '--disable-gpu',
      '--disable-quic',
      '--disable-background-networking',
      '--disable-component-update',
    ],
  });

module.exports = { launch, serve };

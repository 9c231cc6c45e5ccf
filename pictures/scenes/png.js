/**
 * Encodes raw RGBA pixels as a PNG held in memory: a header, one compressed block of rows and an
 * empty end chunk, each framed by the same helper with its length and checksum.
 */
const { deflateSync } = require('node:zlib');

const CHECKS = Int32Array.from({ length: 256 }, (_, byte) => {
  let check = byte;
  for (let bit = 0; bit < 8; bit++) check = (check >>> 1) ^ (check & 1 ? 0xedb88320 : 0);
  return check;
});

function chunk(name, data) {
  const content = Buffer.concat([Buffer.from(name), data]);
  let check = -1;
  // The checksum covers name and data but not the length; its final inversion can be negative,
  // hence the signed write.
  for (const byte of content) check = (check >>> 8) ^ CHECKS[(check ^ byte) & 255];
  const framed = Buffer.alloc(content.length + 8);
  framed.writeUInt32BE(data.length);
  content.copy(framed, 4);
  framed.writeInt32BE(~check, content.length + 4);
  return framed;
}

/** Pixels of red, green, blue and alpha as a PNG file, at once: recipes are read without waiting. */
function writePng(pixels, width, height) {
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 6, 0, 0, 0]);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  // PNG wants a filter byte before each row; 0 leaves it unfiltered. With width 2, row 1 takes
  // bytes 8 to 15.
  const rows = Array.from({ length: height }, (_, row) =>
    Buffer.concat([Buffer.alloc(1), pixels.subarray(row * width * 4, (row + 1) * width * 4)]),
  );
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(rows), { level: 1 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

module.exports = { writePng };

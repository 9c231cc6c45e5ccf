/** A small photo studio: takes pictures of solid things (see solids.js) under soft boxes. */
const { writePng } = require('./png');

const dot = (a, b) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
const cross = (a, b) => [a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]];
const minus = (a, b) => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];
const unit = (a) => {
  const length = Math.hypot(a[0], a[1], a[2]) || 1;
  return [a[0] / length, a[1] / length, a[2] / length];
};
const smooth = (from, to, value) => {
  const part = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return part * part * (3 - 2 * part);
};

/** Light is added up as it is, not as screens code it. */
const toLight = Float32Array.from({ length: 256 }, (_, value) => (value / 255) ** 2.2);
const toScreen = Uint8Array.from({ length: 4096 }, (_, step) => Math.round(255 * (step / 4095) ** (1 / 2.2)));
const lightOf = (hex) => [1, 3, 5].map((at) => toLight[Number.parseInt(hex.slice(at, at + 2), 16)]);
/** Bright reflections fade into white; what a lit screen adds keeps its colour. */
function screenValue(light, lit) {
  const soft = light < 0.7 ? light : 0.7 + 0.3 * (1 - Math.exp((0.7 - light) / 0.3));
  return toScreen[(Math.min(1, soft + lit) * 4095) | 0];
}

/** Where the soft boxes stand (seen from the thing), how far they reach to the sides and up, and their power. */
const SOFT_BOXES = [
  { at: [-0.75, -0.55, 0.55], reach: [0.55, 1.3], power: 2.6 },
  { at: [0.95, -0.1, 0.25], reach: [0.22, 2.2], power: 2.2 },
  { at: [0.1, -1, 0.25], reach: [1.6, 0.35], power: 1.8 },
  { at: [-1, 0.1, -0.35], reach: [0.25, 2], power: 1.6 },
  { at: [0.2, 0.9, 0.5], reach: [1.2, 0.25], power: 0.5 },
].map(({ at, ...box }) => {
  const middle = unit(at);
  const right = unit(cross([0, -1, 0], middle));
  return { middle, right, up: cross(middle, right), ...box };
});
const SUN = unit([-0.45, -0.6, 0.75]);

/** What a mirror shows that reflects the view into this direction. */
function mirrored(direction, roughness) {
  const blur = 0.05 + roughness * 0.9;
  let light = 0.1 - 0.07 * direction[1];
  for (const { middle, right, up, reach, power } of SOFT_BOXES) {
    const ahead = dot(direction, middle);
    if (ahead <= 0.05) continue;
    const across = Math.abs(dot(direction, right) / ahead);
    const along = Math.abs(dot(direction, up) / ahead);
    light +=
      (power *
        smooth(reach[0] + blur, reach[0] - blur, across) *
        smooth(reach[1] + blur, reach[1] - blur, along)) /
      (1 + 1.5 * roughness);
  }
  return light;
}

/** The reflections for every normal that the camera can see: on a grid, since they are looked up for every pixel. */
const GRID = 256;
const reflections = new Map();
function reflectionsOf(roughness) {
  if (!reflections.has(roughness)) {
    const table = Float32Array.from({ length: GRID * GRID }, (_, at) => {
      const x = ((at % GRID) / (GRID - 1)) * 2 - 1;
      const y = (Math.floor(at / GRID) / (GRID - 1)) * 2 - 1;
      const z = Math.sqrt(Math.max(0, 1 - x * x - y * y));
      return mirrored([2 * z * x, 2 * z * y, 2 * z * z - 1], roughness);
    });
    reflections.set(roughness, table);
  }
  return reflections.get(roughness);
}

/** Edges that are sharper stay sharp. */
const CREASE = Math.cos(0.7);
/** What a corner of a triangle holds: place, normal, place on the material, openness. */
const SIZE = 9;

/** The triangles of a surface: the corners of all of them, one after the other. */
function trianglesOf({ rings, closed = false }) {
  const rows = rings.length;
  const columns = rings[0].length;
  const quads = closed ? rows : rows - 1;
  const at = (row, column) => rings[row % rows][column % columns];
  const normals = Array.from({ length: quads }, (_, row) =>
    Array.from({ length: columns }, (_, column) => {
      const normal = cross(
        minus(at(row + 1, column + 1), at(row, column)),
        minus(at(row + 1, column), at(row, column + 1)),
      );
      return Math.hypot(...normal) > 1e-7 ? unit(normal) : null;
    }),
  );
  const normalOf = (row, column) =>
    normals[closed ? (row + quads) % quads : row]?.[(column + columns) % columns];

  const corners = [];
  let volume = 0;
  for (let row = 0; row < quads; row++) {
    for (let column = 0; column < columns; column++) {
      const own = normals[row][column];
      if (!own) continue;
      const quad = [
        [0, 0],
        [1, 0],
        [1, 1],
        [0, 1],
      ].map(([down, on]) => {
        const sum = [0, 0, 0];
        for (const [a, b] of [
          [-1, -1],
          [-1, 0],
          [0, -1],
          [0, 0],
        ]) {
          const near = normalOf(row + down + a, column + on + b);
          if (near && dot(near, own) > CREASE) for (const axis of [0, 1, 2]) sum[axis] += near[axis];
        }
        const point = at(row + down, column + on);
        volume += dot(point, own);
        return [...point, ...unit(sum), point[0], point[1], 1];
      });
      for (const corner of [0, 1, 2, 0, 2, 3]) corners.push(...quad[corner]);
    }
  }
  const triangles = Float32Array.from(corners);
  if (volume < 0)
    for (let corner = 0; corner < triangles.length; corner += SIZE)
      for (const axis of [3, 4, 5]) triangles[corner + axis] *= -1;
  return triangles;
}

/**
 * Calls `paint(pixel, a, b, c)`, with the weights of the three corners, for the pixels of a triangle that lie before
 * what is there already. `places` holds x, y and depth of each corner.
 */
function fill(places, from, { width, height, depths }, paint) {
  const [ax, ay, az, bx, by, bz, cx, cy, cz] = places.subarray(from, from + 9);
  const area = (bx - ax) * (cy - ay) - (by - ay) * (cx - ax);
  if (Math.abs(area) < 1e-9) return;
  const left = Math.max(0, Math.ceil(Math.min(ax, bx, cx) - 0.5));
  const right = Math.min(width - 1, Math.floor(Math.max(ax, bx, cx) - 0.5));
  const top = Math.max(0, Math.ceil(Math.min(ay, by, cy) - 0.5));
  const bottom = Math.min(height - 1, Math.floor(Math.max(ay, by, cy) - 0.5));
  for (let row = top; row <= bottom; row++) {
    for (let column = left; column <= right; column++) {
      const x = column + 0.5;
      const y = row + 0.5;
      const a = ((bx - x) * (cy - y) - (by - y) * (cx - x)) / area;
      const b = ((cx - x) * (ay - y) - (cy - y) * (ax - x)) / area;
      const c = 1 - a - b;
      if (a < 0 || b < 0 || c < 0) continue;
      const depth = a * az + b * bz + c * cz;
      const pixel = row * width + column;
      if (depth <= depths[pixel]) continue;
      depths[pixel] = depth;
      paint?.(pixel, a, b, c);
    }
  }
}

/** How much of the sky each corner sees: what lies in a notch or in the strap's loop is darker. */
function measureOpenness(meshes) {
  const lights = 120;
  const size = 110;
  let reach = 0;
  for (const { triangles } of meshes)
    for (let at = 0; at < triangles.length; at += SIZE)
      reach = Math.max(reach, Math.hypot(triangles[at], triangles[at + 1], triangles[at + 2]));
  const scale = size / 2 / reach;
  const sums = meshes.map(({ triangles }) => new Float32Array((triangles.length / SIZE) * 2));
  for (let light = 0; light < lights; light++) {
    const height = 1 - (2 * light + 1) / lights;
    const flat = Math.sqrt(1 - height * height);
    const towards = [flat * Math.cos(light * 2.4), height, flat * Math.sin(light * 2.4)];
    const right = unit(cross([0.1, 1, 0.2], towards));
    const up = cross(towards, right);
    const canvas = { width: size, height: size, depths: new Float32Array(size * size).fill(-Infinity) };
    const places = meshes.map(({ triangles }) => {
      const seen = new Float32Array(triangles.length / 3);
      for (let at = 0, to = 0; at < triangles.length; at += SIZE, to += 3) {
        const point = triangles.subarray(at, at + 3);
        seen[to] = size / 2 + scale * dot(point, right);
        seen[to + 1] = size / 2 + scale * dot(point, up);
        seen[to + 2] = dot(point, towards);
      }
      for (let at = 0; at < seen.length; at += 9) fill(seen, at, canvas);
      return seen;
    });
    meshes.forEach(({ triangles }, mesh) => {
      for (let at = 0, to = 0, sum = 0; at < triangles.length; at += SIZE, to += 3, sum += 2) {
        const facing = dot(triangles.subarray(at + 3, at + 6), towards);
        if (facing <= 0) continue;
        const [x, y, depth] = places[mesh].subarray(to, to + 3);
        const before =
          canvas.depths[Math.min(size - 1, Math.floor(y)) * size + Math.min(size - 1, Math.floor(x))];
        sums[mesh][sum] += facing;
        if (depth > before - 2.5 / scale / Math.max(facing, 0.3)) sums[mesh][sum + 1] += facing;
      }
    });
  }
  meshes.forEach(({ triangles }, mesh) => {
    for (let at = 0, sum = 0; at < triangles.length; at += SIZE, sum += 2)
      triangles[at + 8] = sums[mesh][sum] ? sums[mesh][sum + 1] / sums[mesh][sum] : 1;
  });
}

/** Makes surfaces ready for any number of pictures. */
function build(surfaces) {
  const meshes = surfaces.map((surface) => ({ material: surface.material, triangles: trianglesOf(surface) }));
  measureOpenness(meshes);
  return meshes;
}

/** Every square of `times` by `times` pixels as one: its edges become soft. */
function shrink(pixels, columns, rows, times) {
  const small = Buffer.alloc(pixels.length / times / times);
  const sum = [0, 0, 0, 0];
  for (let y = 0; y < rows / times; y++) {
    for (let x = 0; x < columns / times; x++) {
      sum.fill(0);
      for (let part = 0; part < times * times; part++) {
        const from = ((y * times + Math.floor(part / times)) * columns + x * times + (part % times)) * 4;
        if (pixels[from + 3])
          for (let channel = 0; channel < 4; channel++) sum[channel] += pixels[from + channel];
      }
      const covered = sum[3] / 255 || 1;
      const to = ((y * columns) / times + x) * 4;
      for (let channel = 0; channel < 3; channel++) small[to + channel] = sum[channel] / covered;
      small[to + 3] = sum[3] / times / times;
    }
  }
  return small;
}

/** The smallest frame of this shape around all that the camera sees, with a margin as a part of its width. */
function frameAround(places, { width, height }, margin = 0.02) {
  const box = [Infinity, Infinity, -Infinity, -Infinity];
  for (const seen of places)
    for (let at = 0; at < seen.length; at += 3) {
      box[0] = Math.min(box[0], seen[at]);
      box[1] = Math.min(box[1], seen[at + 1]);
      box[2] = Math.max(box[2], seen[at]);
      box[3] = Math.max(box[3], seen[at + 1]);
    }
  const side = Math.max(box[2] - box[0], ((box[3] - box[1]) * width) / height) * (1 + 2 * margin);
  const frame = { width: side, height: (side * height) / width };
  return { x: (box[0] + box[2] - frame.width) / 2, y: (box[1] + box[3] - frame.height) / 2, ...frame };
}

/**
 * A picture as PNG, `width` by `height` pixels. `turn` and `tilt` (degrees) move the thing; `distance` is the camera's
 * (without one, far things are as large as near ones). `frame` tells which part of the plane z = 0 is seen; without one
 * the picture is filled.
 */
function photograph(meshes, { width, height, turn = 0, tilt = 0, distance = 1e6, frame, sharpness = 3 }) {
  const radians = Math.PI / 180;
  const [sinTurn, cosTurn] = [Math.sin(turn * radians), Math.cos(turn * radians)];
  const [sinTilt, cosTilt] = [Math.sin(tilt * radians), Math.cos(tilt * radians)];
  const rotate = (from, at, to, out) => {
    const [x, y, z] = [from[at], from[at + 1], from[at + 2]];
    const depth = z * cosTurn - x * sinTurn;
    out[to] = x * cosTurn + z * sinTurn;
    out[to + 1] = y * cosTilt + depth * sinTilt;
    out[to + 2] = depth * cosTilt - y * sinTilt;
  };
  const places = meshes.map(({ triangles }) => {
    const seen = new Float32Array(triangles.length / 3);
    for (let at = 0, to = 0; at < triangles.length; at += SIZE, to += 3) {
      rotate(triangles, at, to, seen);
      seen[to] *= distance / (distance - seen[to + 2]);
      seen[to + 1] *= distance / (distance - seen[to + 2]);
    }
    return seen;
  });
  const { x: left, y: top, width: across } = frame ?? frameAround(places, { width, height });
  const [columns, rows] = [width, height].map((side) => Math.round(side) * sharpness);
  const scale = columns / across;
  const canvas = { width: columns, height: rows, depths: new Float32Array(columns * rows).fill(-Infinity) };
  const pixels = Buffer.alloc(columns * rows * 4);

  meshes.forEach(({ material, triangles }, mesh) => {
    const seen = places[mesh];
    for (let at = 0; at < seen.length; at += 3) {
      seen[at] = (seen[at] - left) * scale;
      seen[at + 1] = (seen[at + 1] - top) * scale;
    }
    const { metal = 0, roughness = 0.5, gloss: polish = 0.04, color, glow } = material;
    const shine = reflectionsOf(roughness);
    const normals = new Float32Array(9);
    let corner = 0;
    const lit = [0, 0, 0];
    const pixelOf = (pixel, a, b, c) => {
      let x = a * normals[0] + b * normals[3] + c * normals[6];
      let y = a * normals[1] + b * normals[4] + c * normals[7];
      let z = a * normals[2] + b * normals[5] + c * normals[8];
      const length = Math.sign(z) * Math.sqrt(x * x + y * y + z * z) || 1;
      x /= length;
      y /= length;
      z /= length;
      const part = (index) =>
        a * triangles[corner + index] +
        b * triangles[corner + SIZE + index] +
        c * triangles[corner + 2 * SIZE + index];
      const [u, v, open] = [part(6), part(7), part(8)];
      const cell = (((y + 1) / 2) * (GRID - 1) + 0.5) | 0;
      const reflection = shine[cell * GRID + ((((x + 1) / 2) * (GRID - 1) + 0.5) | 0)] * (0.25 + 0.75 * open);
      const sun = Math.max(0, x * SUN[0] + y * SUN[1] + z * SUN[2]);
      const diffuse = (1 - metal) * ((0.42 - 0.2 * y) * open + 0.95 * sun * (0.35 + 0.65 * open));
      const gloss = (1 - metal) * (polish + (1 - z) ** 5 * (1 - roughness)) * reflection;
      glow?.(u, v, lit);
      for (let channel = 0; channel < 3; channel++)
        pixels[pixel * 4 + channel] = screenValue(
          color[channel] * (diffuse + metal * reflection) + gloss,
          lit[channel],
        );
      pixels[pixel * 4 + 3] = 255;
    };
    for (let triangle = 0; triangle < seen.length; triangle += 9) {
      corner = triangle * 3;
      for (const point of [0, 1, 2]) rotate(triangles, corner + point * SIZE + 3, point * 3, normals);
      fill(seen, triangle, canvas, pixelOf);
    }
  });
  return writePng(shrink(pixels, columns, rows, sharpness), columns / sharpness, rows / sharpness);
}

module.exports = { build, lightOf, photograph, toLight };

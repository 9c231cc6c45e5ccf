/**
 * Surfaces of solid things. A surface is a list of rings, each a closed list of points [x, y, z];
 * x goes right, y down, z towards the viewer. One unit is one point of a watch's front picture.
 */

/**
 * The outline of a rectangle with rounded corners: a `power` above 2 makes them softer, one near 1 cuts them off.
 * `steps` is the number of edges of a corner.
 */
function outline({ width, height, radius, power = 2, steps = 16 }, inset = 0) {
  const corner = Math.max(radius - inset, 0.5);
  const right = Math.max(width / 2 - inset, corner) - corner;
  const bottom = Math.max(height / 2 - inset, corner) - corner;
  const sides = steps / 2;
  const points = [];
  for (let quarter = 0; quarter < 4; quarter++) {
    const [signX, signY] = [quarter === 0 || quarter === 3 ? 1 : -1, quarter < 2 ? 1 : -1];
    for (let step = 0; step <= steps; step++) {
      const angle = (quarter + step / steps) * (Math.PI / 2);
      const soften = (value) => Math.sign(value) * Math.abs(value) ** (2 / power);
      points.push([
        signX * right + corner * soften(Math.cos(angle)),
        signY * bottom + corner * soften(Math.sin(angle)),
      ]);
    }
    const next = quarter % 2 === 0 ? [-2 * signX * right, 0] : [0, -2 * signY * bottom];
    const [x, y] = points.at(-1);
    for (let step = 1; step < sides; step++)
      points.push([x + (next[0] * step) / sides, y + (next[1] * step) / sides]);
  }
  return points;
}

/** The rounded side of a block, from its back to its front, as steps of [inset, z]. */
function side(back, front, backBevel, frontBevel) {
  const arc = (bevel, from, z) =>
    Array.from({ length: 7 }, (_, step) => {
      const angle = ((from + step / 6) * Math.PI) / 2;
      return [bevel * (1 - Math.cos(angle)), z + bevel * Math.sin(angle)];
    });
  return [...arc(backBevel, -1, back + backBevel), ...arc(frontBevel, 0, front - frontBevel)];
}

/** A block with the given outline: every step of its profile is the outline, drawn in by `inset`, at `z`. */
function block(shape, profile, [x, y] = [0, 0]) {
  return profile.map(([inset, z]) => outline(shape, inset).map((point) => [point[0] + x, point[1] + y, z]));
}

/** A flat lid: the outline and ever smaller copies of it, down to its middle. */
function lid(shape, z, [x, y] = [0, 0]) {
  const edge = outline(shape);
  return [1, 0.9, 0.7, 0.4, 0.001].map((size) =>
    edge.map((point) => [point[0] * size + x, point[1] * size + y, z]),
  );
}

/** A block lying on its side: what stood up from the table now points to the right. */
const toTheRight = (rings, [x, y, z]) =>
  rings.map((ring) => ring.map((point) => [point[2] + x, point[1] + y, z - point[0]]));

/**
 * A closed strap around a wrist, `height` by `depth`, whose front touches z = 0. `thicknessAt` takes the way along it,
 * from the middle of its back.
 */
function strap({ height, depth, width, thicknessAt, steps }) {
  const soften = (value) => Math.sign(value) * Math.abs(value) ** (2 / 2.6);
  const centre = (step) => {
    const angle = (step / steps) * 2 * Math.PI;
    return [(height / 2) * soften(Math.sin(angle)), (-depth / 2) * (soften(Math.cos(angle)) + 1)];
  };
  let way = 0;
  return Array.from({ length: steps }, (_, step) => {
    const [[beforeY, beforeZ], [y, z], [afterY, afterZ]] = [step - 0.5, step, step + 0.5].map(centre);
    const length = Math.hypot(afterY - beforeY, afterZ - beforeZ);
    const [outY, outZ] = [(afterZ - beforeZ) / length, (beforeY - afterY) / length];
    const thickness = thicknessAt(way);
    way += length;
    const section = outline({ width, height: thickness, radius: thickness / 2.1, steps: 6 });
    return section.map(([x, out]) => [x, y + outY * out, z + outZ * out]);
  });
}

module.exports = { block, lid, side, strap, toTheRight };

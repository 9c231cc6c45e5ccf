// Hands the motions to the browser, which plays them apart from the scripts: they stay smooth while the app loads.
// Of the Lottie format it knows what the splash needs: pictures and masked groups that move and fade.
import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationProps } from './Animation';

type Size = { w: number; h: number };
type Handle = { x: number; y: number };
type Point = [x: number, y: number];
/** The value `s` at the frame `t`, and the curve that leads on from it. */
type Stop = { t: number; s: number[]; o?: Handle; i?: Handle };
type Property = { a: 0; k: number | number[] } | { a: 1; k: Stop[] };
type Layer = Partial<Size> & {
  refId: string;
  /** Its opacity, its place, and the point that it is held by. */
  ks: { o: Property; p: Property; a: { k: Point } };
  masksProperties?: { pt: { k: { v: Point[] } } }[];
};
type Asset = Partial<Size> & { id: string; p?: string; layers?: Layer[] };
/** `op` frames, `fr` of them in a second. */
type Lottie = Size & { fr: number; op: number; assets: Asset[]; layers: Layer[] };

/** All lengths are shares of a box, so that nothing has to be measured. */
const share = (length: number, whole: number) => `${(100 * length) / whole}%`;

/** Gives the element the style of a property's value, at once or in the course of the animation. */
function follow(
  element: HTMLElement,
  property: Property,
  styleOf: (value: number[]) => object,
  lottie: Lottie,
) {
  if (!property.a) return void Object.assign(element.style, styleOf([property.k].flat()));
  const stops = property.k.map(({ t, s, o, i }) => ({
    ...styleOf(s),
    offset: t / lottie.op,
    easing: o && i ? `cubic-bezier(${o.x}, ${o.y}, ${i.x}, ${i.y})` : 'linear',
  }));
  element.animate([{ ...stops[0], offset: 0 }, ...stops, { ...stops.at(-1), offset: 1 }], {
    duration: (1000 * lottie.op) / lottie.fr,
    fill: 'both',
  });
}

function draw(layers: Layer[], parent: Size, lottie: Lottie): HTMLElement[] {
  // The document names the topmost first.
  return [...layers].reverse().map((layer) => {
    const asset = lottie.assets.find(({ id }) => id === layer.refId);
    const { w, h } = { ...parent, ...asset, ...layer };
    const element = asset?.p
      ? Object.assign(new Image(), { src: asset.p, alt: '' })
      : document.createElement('div');
    element.append(...draw(asset?.layers ?? [], { w, h }, lottie));
    element.style.cssText = `position:absolute;overflow:hidden;width:${share(w, parent.w)};height:${share(h, parent.h)}`;
    const corners = layer.masksProperties?.[0]?.pt.k.v;
    if (corners)
      element.style.clipPath = `polygon(${corners.map(([x, y]) => `${share(x, w)} ${share(y, h)}`)})`;
    const [heldX, heldY] = layer.ks.a.k;
    const place = ([x = 0, y = 0]: number[]) => ({
      transform: `translate(${share(x - heldX, w)}, ${share(y - heldY, h)})`,
    });
    follow(element, layer.ks.p, place, lottie);
    follow(element, layer.ks.o, ([percent = 100]) => ({ opacity: percent / 100 }), lottie);
    return element;
  });
}

export function Animation({ source, style }: AnimationProps) {
  const canvas = useRef<HTMLDivElement>(null);
  const lottie = source as Lottie;
  const aspectRatio = lottie.w / lottie.h;

  useLayoutEffect(() => {
    canvas.current?.replaceChildren(...draw(lottie.layers, lottie, lottie));
  }, [lottie]);

  return (
    <View style={style}>
      <div style={{ display: 'grid', placeItems: 'center', flex: 1, containerType: 'size' }}>
        <div
          ref={canvas}
          style={{
            position: 'relative',
            overflow: 'hidden',
            width: `min(100cqw, ${100 * aspectRatio}cqh)`,
            aspectRatio,
          }}
        />
      </div>
    </View>
  );
}

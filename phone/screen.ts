/** In points. */
export const SIZE = { width: 393, height: 852 };

type Props = Record<string, unknown>;

/** A view as React Native hands it to the phone. */
export interface View {
  /**
   * A clone keeps its tag, so this names the same view from one drawing to the next.
   */
  tag: number;
  name: string;
  props: Props;
  instance: unknown;
  children: View[];
  /** By this, worklets tell the phone's own objects from the app's. */
  REANIMATED_MAGIC_KEY: true;
}

type Handler = (instance: unknown, event: string, payload: object) => void;
type Measured = (...lengths: number[]) => void;

const BOX = [0, 0, SIZE.width, 100];

/** The views that show what is written in them. */
const TEXT = /^RCT(Virtual|Selectable)?Text$/;

/** What React Native's renderer draws into. Every view is as wide as the phone. */
export function makeScreen(report: (problem: string) => void, isDefined: (name: string) => boolean) {
  let roots: View[] = [];
  let handler: Handler;
  let priority = 16;
  const laidOut = new Set<number>();

  /** Every view, in the order in which they are drawn. */
  function views(from = roots, found: View[] = []) {
    for (const view of from) {
      found.push(view);
      views(view.children, found);
    }
    return found;
  }

  // `Passos: ` and `12` in two nested texts read as `Passos: 12`; views without text add nothing.
  const textOf = (view: View) =>
    views([view])
      .map(({ props }) => props.text ?? '')
      .join('');

  /** Tells the app what happened to a view. */
  function raise({ instance, tag }: View, event: string, payload: object, byUser = true) {
    // React asks for the priority while the handler runs, so it has to be set before and put back
    // after: 1 for what a user does, 16 for the rest.
    priority = byUser ? 1 : 16;
    handler(instance, event, { target: tag, ...payload });
    priority = 16;
  }

  function layOut() {
    for (const view of views()) {
      for (const { name, props } of view.children)
        if (name === 'RCTRawText' && !TEXT.test(view.name))
          report(`"${props.text}" stands outside a Text, in a ${view.name}.`);
      // Tags are remembered, not objects, since a redrawn view is a new object. Otherwise an
      // onLayout handler that draws again could be called without end.
      if (!view.props.onLayout || laidOut.has(view.tag)) continue;
      laidOut.add(view.tag);
      const height = view.props.flex ? SIZE.height : 100;
      raise(view, 'topLayout', { layout: { x: 0, y: 0, width: SIZE.width, height } }, false);
    }
  }

  // An undefined view is reported but still made, so that the drawing goes on.
  function create(tag: number, name: string, _root: number, props: Props, instance: unknown): View {
    if (!isDefined(name)) report(`No package defines the view ${name}.`);
    return { tag, name, props: { ...props }, instance, children: [], REANIMATED_MAGIC_KEY: true };
  }

  // React leaves a drawn tree as it is and changes clones. The list of children must be a new one,
  // because appendChild pushes into it and would otherwise change the old tree too. Changed props
  // go over the old: `{ a: 1, b: 2 }` with `{ b: null }` gives `{ a: 1, b: null }`.
  const copy = (view: View, children: View[], changed?: Props): View => ({
    ...view,
    props: { ...view.props, ...changed },
    children: [...children],
  });

  const renderer = {
    createNode: create,
    cloneNode: (view: View) => copy(view, view.children),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => copy(view, children),
    cloneNodeWithNewProps: (view: View, props: Props) => copy(view, view.children, props),
    // A single value is the props, and the clone then starts without children, for appendChild to
    // add.
    cloneNodeWithNewChildrenAndProps: (view: View, ...given: [Props] | [View[], Props]) =>
      given.length === 1 ? copy(view, [], given[0]) : copy(view, ...given),
    createChildSet: (): View[] => [],
    appendChild(parent: View, child: View) {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot(_root: number, set: View[]) {
      roots = [...set];
      // Layout comes 3 milliseconds later, outside React's commit, and under a faked clock only
      // once time is moved on.
      setTimeout(layOut, 3);
    },
    registerEventHandler(given: Handler) {
      handler = given;
    },
    // Calls back with x, y, width, height and the place on the page: 0, 0, 393, 100, 0, 0,
    // whichever view is asked about.
    measure: (_view: View, answer: Measured) => setTimeout(answer, 1, ...BOX, 0, 0),
    measureInWindow: (_view: View, answer: Measured) => setTimeout(answer, 1, ...BOX),
    measureLayout: (_view: View, _other: View, _failed: () => void, answer: Measured) =>
      setTimeout(answer, 1, ...BOX),
    getBoundingClientRect: () => BOX,
    getRelativeLayoutMetrics: () => ({ left: 0, top: 0, width: SIZE.width, height: 100 }),
    findNodeAtPoint: (view: View, _x: number, _y: number, answer: (instance: unknown) => void) =>
      answer(view.instance),
    compareDocumentPosition: () => 0,
    dispatchCommand() {},
    setNativeProps() {},
    sendAccessibilityEvent() {},
    setIsJSResponder() {},
    configureNextLayoutAnimation() {},
    unstable_getCurrentEventPriority: () => priority,
    unstable_DefaultEventPriority: 16,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 4,
    unstable_IdleEventPriority: 268435456,
  };

  // Goes through create, so isDefined has to know `RootView`, or the root itself is reported.
  const makeRoot = (tag: number, instance: unknown) => create(tag, 'RootView', tag, {}, instance);

  return { renderer, makeRoot, views, textOf, raise };
}

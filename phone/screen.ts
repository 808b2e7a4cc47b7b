/** A view as the app's renderer hands it to the phone. */
export interface Node {
  tag: number;
  name: string;
  props: Record<string, any>;
  children: Node[];
  /** What the renderer wants back with each event of this view. */
  handle: unknown;
}

type Send = (target: unknown, event: string, content: object) => void;

const screenWidth = 390;

/** Stands in for the phone's layout: a rough size, the same for all that name none. */
function boxOf({ props, name }: Node) {
  const sizes = [props.width, props.height].map((size) => (typeof size === 'number' ? size : undefined));
  return [0, 0, sizes[0] ?? screenWidth, sizes[1] ?? (name.includes('Scroll') ? 700 : 48)];
}

const oneOf =
  (...values: unknown[]) =>
  (value: unknown) =>
    values.includes(value);
const isLength = (value: unknown) => typeof value === 'number' || /^(auto|-?[\d.]+%)$/.test(String(value));

const lengths = ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'top', 'right', 'bottom', 'left'];

/** A value that only a browser knows passes the renderer unseen, and the phone drops it. */
const canRead: Record<string, (value: unknown) => boolean> = {
  position: oneOf('absolute', 'relative', 'static'),
  display: oneOf('flex', 'none', 'contents'),
  overflow: oneOf('visible', 'hidden', 'scroll'),
  pointerEvents: oneOf('auto', 'none', 'box-none', 'box-only'),
  ...Object.fromEntries(lengths.map((name) => [name, isLength])),
};

/** What some views report of their own accord once they stand. */
function firstEvents(node: Node): [event: string, content: object][] {
  const [x, y, width, height] = boxOf(node);
  const box = { x, y, width, height };
  const page = { url: node.props.newSource?.uri || 'about:blank', title: '', loading: false, canGoBack: false };
  return [
    ...(node.props.onLayout ? [['topLayout', { layout: box }] as [string, object]] : []),
    ...(({
      RNCSafeAreaProvider: [['topInsetsChange', { insets: { top: 47, right: 0, bottom: 34, left: 0 }, frame: box }]],
      RNCWebView: [
        ['topLoadingStart', page],
        ['topLoadingFinish', page],
      ],
    }[node.name] as [string, object][]) ?? []),
  ];
}

/** The phone's side of the app's renderer: it holds the views, measures them and sends their events. */
export function createScreen(report: (problem: string) => void) {
  let shown: Node[] = [];
  let send: Send = () => {};
  const standing = new Set<number>();
  const commands: { view: string; command: string; values: unknown[] }[] = [];

  function draw(node: Node) {
    // The shapes of a picture read lengths as texts, too.
    const isShape = node.name.startsWith('RNSVG');
    for (const [name, value] of Object.entries(node.props)) {
      if (!isShape && value != null && canRead[name]?.(value) === false)
        report(`${node.name} cannot read ${name}: ${value}`);
    }
    if (node.name === 'RCTText' && node.props.allowFontScaling) report("A label grows with the phone's letters");
    return node;
  }

  function greet(nodes: Node[]) {
    for (const node of nodes) {
      greet(node.children);
      if (standing.has(node.tag)) continue;
      standing.add(node.tag);
      for (const [event, content] of firstEvents(node)) setTimeout(() => send(node.handle, event, content));
    }
  }

  const measuring = {
    measure: (node: Node, then: (...box: number[]) => void) => then(...boxOf(node), 0, 0),
    measureInWindow: (node: Node, then: (...box: number[]) => void) => then(...boxOf(node)),
    measureLayout: (node: Node, _parent: Node, _fail: () => void, then: (...box: number[]) => void) =>
      then(...boxOf(node)),
    getBoundingClientRect: boxOf,
    setNativeProps() {},
  };

  const renderer = {
    ...measuring,
    registerEventHandler: (handler: Send) => void (send = handler),
    createNode: (tag: number, name: string, _root: number, props: Node['props'] | null, handle: unknown) =>
      draw({ tag, name, props: props ?? {}, handle, children: [] }),
    cloneNodeWithNewChildren: (node: Node) => ({ ...node, children: [] }),
    cloneNodeWithNewProps: (node: Node, props: object) => draw({ ...node, props: { ...node.props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (node: Node, props: object) =>
      draw({ ...node, props: { ...node.props, ...props }, children: [] }),
    appendChild(parent: Node, child: Node) {
      if (child.name === 'RCTRawText' && !parent.name.includes('Text')) {
        report(`A text stands in no Text: "${child.props.text}"`);
      }
      parent.children.push(child);
    },
    createChildSet: (): Node[] => [],
    appendChildToSet: (set: Node[], child: Node) => void set.push(child),
    completeRoot(_root: number, set: Node[]) {
      shown = set;
      greet(set);
    },
    dispatchCommand: (node: Node, command: string, values: unknown[]) =>
      void commands.push({ view: node.name, command, values }),
    setIsJSResponder() {},
    sendAccessibilityEvent() {},
    unstable_DefaultEventPriority: 1,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 3,
    unstable_IdleEventPriority: 4,
    unstable_getCurrentEventPriority: () => 1,
  };

  return {
    renderer,
    measuring,
    commands,
    views: () => shown,
    send: (node: Node, event: string, content: object) => send(node.handle, event, content),
  };
}

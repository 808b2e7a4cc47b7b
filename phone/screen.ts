import { createBrowser } from './browser';
import { isField, layOut, screenSize, type Frame, type Node, type Place } from './layout';
import { createWindows } from './windows';

type Send = (target: unknown, event: string, content: object) => void;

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

/** How much of a view lies under the phone's bars. */
function insetsOf({ y, height }: Frame, isIOS: boolean) {
  const bars = isIOS ? { top: 47, bottom: 34 } : { top: 32, bottom: 48 };
  const below = screenSize.height - y - height;
  return { top: Math.max(bars.top - y, 0), bottom: Math.max(bars.bottom - below, 0), right: 0, left: 0 };
}

const nothing: Frame = { x: 0, y: 0, width: 0, height: 0 };
const nowhere: Place = { inParent: nothing, inWindow: nothing };
const sidesOf = ({ x, y, width, height }: Frame) => [x, y, width, height] as const;

/** The phone's side of the app's renderer: it holds the views, measures them and sends their events. */
export function createScreen(isIOS: boolean, report: (problem: string) => void) {
  let shown: Node[] = [];
  let send: Send = () => {};
  let onCommand = (_view: Node, _command: string) => {};
  const standing = new Set<number>();
  const windows = createWindows();
  const browser = createBrowser(isIOS, (view, event, content) => send(view.handle, event, content));

  let places = new Map<number, Place>();
  let isLaidOut = true;
  function allPlaces() {
    if (!isLaidOut) places = layOut(shown);
    isLaidOut = true;
    return places;
  }
  const placeOf = ({ tag }: Node) => allPlaces().get(tag) ?? nowhere;

  function draw(node: Node) {
    // The shapes of a picture read lengths as texts, too.
    const isShape = node.name.startsWith('RNSVG');
    for (const [name, value] of Object.entries(node.props)) {
      if (!isShape && value != null && canRead[name]?.(value) === false)
        report(`${node.name} cannot read ${name}: ${value}`);
    }
    const { allowFontScaling } = node.props;
    const grows = node.name === 'RCTText' ? allowFontScaling : isField(node) && allowFontScaling !== false;
    if (grows) report("A text grows with the phone's letters");
    // The toolkit's native half does not know "aria-label".
    if (/Switch|Slider|ActivityIndicator|ProgressBar/.test(node.name) && !node.props.accessibilityLabel) {
      report(`${node.name} has no name for screen readers`);
    }
    return node;
  }

  /** New views say what they have to say, and all that wait for it hear of their new size. */
  function greet(nodes: Node[], before: Map<number, Place>) {
    for (const node of nodes) {
      greet(node.children, before);
      const { inParent: frame, inWindow } = placeOf(node);
      const isMoved = String(sidesOf(before.get(node.tag)?.inParent ?? nothing)) !== String(sidesOf(frame));
      if (isMoved && node.props.onLayout) send(node.handle, 'topLayout', { layout: frame });
      if (isMoved && node.name === 'RNCSafeAreaProvider') {
        send(node.handle, 'topInsetsChange', { insets: insetsOf(inWindow, isIOS), frame: inWindow });
      }
      if (standing.has(node.tag)) continue;
      standing.add(node.tag);
      if (node.name === 'RNCWebView') browser.open(node);
      if (node.name === 'ViewManagerAdapter_ExpoCamera') send(node.handle, 'topCameraReady', {});
    }
  }

  const popUps = new Map<number, Node>();
  function openPopUps() {
    const asked = new Map<number, number | 'app'>();
    const look = (nodes: Node[], holder: number | 'app') => {
      for (const node of nodes) {
        const isAsked = node.name === 'RCTModalHostView' && node.props.visible !== false;
        if (isAsked) asked.set(node.tag, holder);
        if (isAsked) popUps.set(node.tag, node);
        look(node.children, isAsked ? node.tag : holder);
      }
    };
    look(shown, 'app');
    windows.update(asked, (tag, event) => send(popUps.get(tag)!.handle, event, {}));
  }

  /** Several changes in a row become one picture. */
  let isDrawing = false;
  let told = places;
  function show(views: Node[]) {
    shown = views;
    if (isIOS) openPopUps();
    isLaidOut = false;
    if (isDrawing) return;
    isDrawing = true;
    setTimeout(() => {
      isDrawing = false;
      const before = told;
      told = allPlaces();
      greet(shown, before);
    });
  }

  const measuring = {
    measure: (node: Node, then: (...box: number[]) => void) => {
      const { inParent, inWindow } = placeOf(node);
      then(...sidesOf(inParent), inWindow.x, inWindow.y);
    },
    measureInWindow: (node: Node, then: (...box: number[]) => void) => then(...sidesOf(placeOf(node).inWindow)),
    measureLayout: (node: Node, parent: Node, _fail: () => void, then: (...box: number[]) => void) => {
      const { x, y, width, height } = placeOf(node).inWindow;
      const from = placeOf(parent).inWindow;
      then(x - from.x, y - from.y, width, height);
    },
    getBoundingClientRect: (node: Node) => sidesOf(placeOf(node).inWindow),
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
    completeRoot: (_root: number, set: Node[]) => show(set),
    dispatchCommand: (node: Node, command: string, details: string[]) =>
      node.name === 'RNCWebView' ? browser.heed(node, command, details) : onCommand(node, command),
    configureNextLayoutAnimation() {},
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
    windows,
    browser,
    placeOf,
    views: () => shown,
    /** What the app tells one of its views to do. */
    heed: (heed: typeof onCommand) => void (onCommand = heed),
    /** A pop-up that the phone has refused, or has not put up yet. */
    isUnseen: (node: Node) => isIOS && node.name === 'RCTModalHostView' && !windows.isShown(node.tag),
    send: (node: Node, event: string, content: object) => send(node.handle, event, content),
  };
}

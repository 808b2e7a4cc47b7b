import Yoga, {
  Align,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout';
import type { Node as Box } from 'yoga-layout';

/** A view as the app's renderer hands it to the phone. */
export interface Node {
  tag: number;
  name: string;
  props: Record<string, any>;
  children: Node[];
  /** What the renderer wants back with each event of this view. */
  handle: unknown;
}

export const isField = ({ name }: Pick<Node, 'name'>) => name.includes('TextInput');

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where a view stands in its parent, and where in its window. */
export interface Place {
  inParent: Frame;
  inWindow: Frame;
}

export const screenSize = { width: 390, height: 844 };

const config = Yoga.Config.create();
config.setErrata(Errata.All);
config.setPointScaleFactor(3);

/** "flex-start" as the layout engine names it. */
const chosen = <Value>(values: object, name: unknown) =>
  values[String(name).replace(/(^|-)(\w)/g, (_, _dash, letter: string) => letter.toUpperCase()) as never] as Value;

const edges = Object.entries(Edge).filter((entry): entry is [string, Edge] => typeof entry[1] === 'number');
const onEdges = (before: string, after: string, set: (box: Box, edge: Edge, value: any) => void) =>
  Object.fromEntries(
    edges.map(([name, edge]) => [
      `${before}${name === 'All' ? '' : name}${after}`,
      (box: Box, value: any) => set(box, edge, value),
    ]),
  );

const setters: Record<string, (box: Box, value: any) => void> = {
  alignContent: (box, value) => box.setAlignContent(chosen(Align, value)),
  alignItems: (box, value) => box.setAlignItems(chosen(Align, value)),
  alignSelf: (box, value) => box.setAlignSelf(chosen(Align, value)),
  aspectRatio: (box, value) => box.setAspectRatio(Number(value)),
  columnGap: (box, value) => void box.setGap(Gutter.Column, value),
  display: (box, value) => box.setDisplay(chosen(Display, value)),
  flex: (box, value) => box.setFlex(value),
  flexBasis: (box, value) => box.setFlexBasis(value),
  flexDirection: (box, value) => box.setFlexDirection(chosen(FlexDirection, value)),
  flexGrow: (box, value) => box.setFlexGrow(value),
  flexShrink: (box, value) => box.setFlexShrink(value),
  flexWrap: (box, value) => box.setFlexWrap(value === 'nowrap' ? Wrap.NoWrap : chosen(Wrap, value)),
  gap: (box, value) => void box.setGap(Gutter.All, value),
  height: (box, value) => box.setHeight(value),
  justifyContent: (box, value) => box.setJustifyContent(chosen(Justify, value)),
  maxHeight: (box, value) => box.setMaxHeight(value),
  maxWidth: (box, value) => box.setMaxWidth(value),
  minHeight: (box, value) => box.setMinHeight(value),
  minWidth: (box, value) => box.setMinWidth(value),
  overflow: (box, value) => box.setOverflow(chosen(Overflow, value)),
  position: (box, value) => box.setPositionType(chosen(PositionType, value)),
  rowGap: (box, value) => void box.setGap(Gutter.Row, value),
  width: (box, value) => box.setWidth(value),
  ...onEdges('margin', '', (box, edge, value) => box.setMargin(edge, value)),
  ...onEdges('padding', '', (box, edge, value) => box.setPadding(edge, value)),
  ...onEdges('border', 'Width', (box, edge, value) => box.setBorder(edge, value)),
  ...Object.fromEntries(
    (['Top', 'Right', 'Bottom', 'Left', 'Start', 'End'] as const).map((name) => [
      name.toLowerCase(),
      (box: Box, value: any) => box.setPosition(Edge[name], value),
    ]),
  ),
};

const lettersOf = ({ props, children }: Node): string => props.text ?? children.map(lettersOf).join('');

/** A text without a font: letters are half as wide as high. */
function measured(node: Node) {
  const { fontSize = 14, lineHeight = 1.2 * fontSize, numberOfLines } = node.props;
  const lines = lettersOf(node)
    .split('\n')
    .map((line) => (line.length * fontSize) / 2);
  return (room: number) => {
    const limit = Number.isNaN(room) ? Infinity : Math.max(room, fontSize);
    const count = lines.reduce((sum, line) => sum + Math.max(1, Math.ceil(line / limit)), 0);
    return {
      width: Math.min(limit, Math.max(...lines)),
      height: lineHeight * Math.min(count, numberOfLines || Infinity),
    };
  };
}

/** Views that have a window, and so all the room, for themselves. */
const hasOwnWindow = ({ name }: Node) => name === 'RCTModalHostView' || name === 'RNSFullWindowOverlay';

const heights: Record<string, number> = { RNCSlider: 40, RNDateTimePicker: 216 };

function boxOf(node: Node) {
  const box = Yoga.Node.create(config);
  for (const [name, value] of Object.entries(node.props)) if (value != null) setters[name]?.(box, value);
  if (node.name === 'RCTText' || isField(node)) {
    box.setMeasureFunc(measured(node));
    return box;
  }
  if (node.name in heights) box.setMinHeight(heights[node.name]);
  if (hasOwnWindow(node)) {
    box.setPositionType(PositionType.Absolute);
    box.setWidth(screenSize.width);
    box.setHeight(screenSize.height);
  }
  // What a drawing consists of has no box.
  if (!node.name.startsWith('RNSVG')) node.children.forEach((child, index) => box.insertChild(boxOf(child), index));
  return box;
}

/** Finds the place of every view as the phones' own layout engine does. */
export function layOut(views: Node[]) {
  const places = new Map<number, Place>();
  const root = Yoga.Node.create(config);
  views.forEach((view, index) => root.insertChild(boxOf(view), index));
  root.calculateLayout(screenSize.width, screenSize.height);

  const note = (node: Node, box: Box, x: number, y: number) => {
    const { left, top, width, height } = box.getComputedLayout();
    const inWindow = hasOwnWindow(node) ? { x: 0, y: 0, width, height } : { x: x + left, y: y + top, width, height };
    places.set(node.tag, { inParent: { x: left, y: top, width, height }, inWindow });
    for (let index = 0; index < box.getChildCount(); index += 1) {
      note(node.children[index], box.getChild(index), inWindow.x, inWindow.y);
    }
  };
  views.forEach((view, index) => note(view, root.getChild(index), 0, 0));
  root.freeRecursive();
  return places;
}

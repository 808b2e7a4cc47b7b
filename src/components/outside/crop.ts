import type { Frame } from '@/platform/picture';

export interface Size {
  width: number;
  height: number;
}

/** A corner of the frame by the sides that it moves, or the frame as a whole. */
export interface Handle {
  left?: boolean;
  top?: boolean;
  right?: boolean;
  bottom?: boolean;
}

/** What remains of a paper must be large enough to read. */
const smallest = 64;

const between = (low: number, value: number, high: number) => Math.max(low, Math.min(value, high));

/** The picture as large as its area allows, in the middle. */
export function fitted(picture: Size, area: Size): Frame {
  const scale = Math.min(area.width / picture.width, area.height / picture.height);
  const width = picture.width * scale;
  const height = picture.height * scale;
  return { x: (area.width - width) / 2, y: (area.height - height) / 2, width, height };
}

/** Follows a finger along one direction, without leaving the picture. */
function along(
  from: number,
  length: number,
  by: number,
  first: boolean,
  last: boolean,
  limit: number,
): [from: number, length: number] {
  const small = Math.min(smallest, limit);
  if (first) {
    const start = between(0, from + by, from + length - small);
    return [start, from + length - start];
  }
  if (last) return [from, between(small, length + by, limit - from)];
  return [between(0, from + by, limit - length), length];
}

/** The frame after a finger has pulled at it; it lies inside of the picture as that is shown. */
export function pulled(frame: Frame, handle: Handle, by: { dx: number; dy: number }, shown: Size): Frame {
  const { left = false, right = false, top = false, bottom = false } = handle;
  const isWhole = !left && !right && !top && !bottom;
  const [x, width] =
    isWhole || left || right ? along(frame.x, frame.width, by.dx, left, right, shown.width) : [frame.x, frame.width];
  const [y, height] =
    isWhole || top || bottom ? along(frame.y, frame.height, by.dy, top, bottom, shown.height) : [frame.y, frame.height];
  return { x, y, width, height };
}

/** The frame in the picture's own points, whole and inside of it. */
export function inPicture(frame: Frame, shown: Size, picture: Size): Frame {
  const scale = picture.width / shown.width;
  const x = between(0, Math.round(frame.x * scale), picture.width - 1);
  const y = between(0, Math.round(frame.y * scale), picture.height - 1);
  return {
    x,
    y,
    width: between(1, Math.round(frame.width * scale), picture.width - x),
    height: between(1, Math.round(frame.height * scale), picture.height - y),
  };
}

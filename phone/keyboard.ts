import { screenSize } from './layout';
import type { Node } from './layout';
import type { createScreen } from './screen';

const height = 300;
const top = screenSize.height - height;

/** The nodes that lead to a view, itself last. */
export function pathTo(tag: number, views: Node[]): Node[] {
  for (const view of views) {
    if (view.tag === tag) return [view];
    const path = pathTo(tag, view.children);
    if (path.length) return [view, ...path];
  }
  return [];
}

/** The phone's keyboard, which covers the lower part of whatever window is open. */
export function createKeyboard(
  screen: ReturnType<typeof createScreen>,
  isIOS: boolean,
  emit: (event: string, content: object) => void,
) {
  let field: Node | undefined;

  const lowerEdge = (node: Node) => {
    const { y, height: own } = screen.placeOf(node).inWindow;
    return y + own;
  };

  function move(isOpen: boolean) {
    const screenY = isOpen ? top : screenSize.height;
    const event = {
      duration: isIOS ? 250 : 0,
      easing: 'keyboard',
      endCoordinates: { screenX: 0, screenY, width: screenSize.width, height: isOpen ? height : 0 },
    };
    const name = isOpen ? 'Show' : 'Hide';
    if (isIOS) emit(`keyboardWill${name}`, event);
    emit(`keyboardDid${name}`, event);
  }

  function close() {
    if (!field) return;
    const left = field;
    field = undefined;
    screen.send(left, 'topBlur', { target: left.tag });
    move(false);
  }

  function open(next: Node) {
    if (field?.tag === next.tag) return;
    const wasOpen = !!field;
    if (field) screen.send(field, 'topBlur', { target: field.tag });
    field = next;
    screen.send(next, 'topFocus', { target: next.tag });
    if (!wasOpen) move(true);
  }

  screen.heed((view, command) => {
    if (command === 'focus') open(view);
    if (command === 'blur' && view.tag === field?.tag) close();
  });

  return {
    open,
    close,
    /** Whether a view ends where the keyboard begins. */
    touches: (view: Node) => !!field && Math.abs(lowerEdge(view) - top) < 1,
    /** Goes with its field, when another page covers that. */
    follow(seen: Node[]) {
      if (!seen.some(({ tag }) => tag === field?.tag)) close();
    },
    /**
     * Whether the keyboard hides a view, wherever the page is scrolled to. What scrolls brings the field that has the
     * focus to its own lower edge; on an iPhone it may make room for the keyboard by itself.
     */
    covers(view: Node) {
      if (!field) return false;
      const scrolling = pathTo(view.tag, screen.views()).filter(({ name }) => name === 'RCTScrollView');
      if (isIOS && scrolling.some(({ props }) => props.automaticallyAdjustKeyboardInsets)) return false;
      return Math.min(...[...scrolling, view].map(lowerEdge)) > top + 1;
    },
  };
}

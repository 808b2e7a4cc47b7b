/*
 * Lets the investor drag a frame over a picture and hands over the part inside it as a new file.
 * `fitted` places the picture in the measured area, and `usePull` turns touches into distances
 * from which `pulled` works out the next frame. That frame is counted in screen points from the
 * shown picture's corner, and stays so until Next is pressed. Only then does `inPicture` turn it
 * into the picture's own points for `cutPicture`.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { imagePickerOptions } from '@/config/tables/imagePicker';
import { cutPicture } from '@/platform/cutPicture';
import type { Frame, PickedPicture } from '@/platform/picture';
import { useAction } from '@/session/actions';
import { colors } from '@/theme/colors';
import { pageMargin, space } from '@/theme/layout';

import { CustomButton } from '../buttons';
import { showToast } from '../messages';
import { ModalFrame } from '../ModalFrame';
import { Picture } from '../Picture';
import { Text } from '../Text';

import { fitted, inPicture, pulled, type Handle } from './crop';

/**
 * Half the side of a corner's touch field, so each field is 44 points wide and lies half outside
 * the frame. Even the smallest frame, 64 points, keeps a strip between two fields by which it can
 * be moved as a whole.
 */
const reach = 22;

/**
 * The sides in `handle` must be the ones that `style` is pinned to, or a corner would move the
 * opposite edge. `mark` puts the dot's edge at the middle of the field, and its margin of -9, half
 * of its 18, centres it there.
 */
const corners: { handle: Handle; style: ViewStyle; mark: ViewStyle }[] = [
  { handle: { left: true, top: true }, style: { left: -reach, top: -reach }, mark: { left: reach, top: reach } },
  { handle: { right: true, top: true }, style: { right: -reach, top: -reach }, mark: { right: reach, top: reach } },
  {
    handle: { left: true, bottom: true },
    style: { left: -reach, bottom: -reach },
    mark: { left: reach, bottom: reach },
  },
  {
    handle: { right: true, bottom: true },
    style: { right: -reach, bottom: -reach },
    mark: { right: reach, bottom: reach },
  },
];

/** Makes a view follow the finger: `pull` hears how far it has gone from where the frame was when it came down. */
function usePull(frame: Frame, pull: (start: Frame, handle: Handle, by: { dx: number; dy: number }) => void) {
  // Each move is counted from this start and not from the move before, so an overshoot is not
  // lost. With room from x 50 to 100, a finger at +90 holds the frame at 100, and going back to
  // +40 puts it at 90, under the finger again.
  const start = useRef({ frame, x: 0, y: 0 });
  return (handle: Handle) => ({
    // The innermost view is asked first, so a corner wins the touch over the frame that holds it.
    onStartShouldSetResponder: () => true,
    // Once a pull has begun, no other view may take the touch over.
    onResponderTerminationRequest: () => false,
    // Page coordinates are needed because the view itself moves during the pull; a position inside
    // it would shift along.
    onResponderGrant: ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) => {
      start.current = { frame, x, y };
    },
    onResponderMove: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
      const { frame: from, x, y } = start.current;
      pull(from, handle, { dx: pageX - x, dy: pageY - y });
    },
  });
}

interface Props {
  picture: PickedPicture;
  close: () => void;
  /**
   * The cut comes without a name; whoever opened the view adds it.
   */
  onCrop: (cut: { uri: string; type: string }) => void;
}

/** The investor cuts away what does not belong to the paper. */
export function ImageCropView({ picture, close, onCrop }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  // Zero until the first layout, which makes the scale and the shown picture zero as well.
  const [area, setArea] = useState({ width: 0, height: 0 });
  // A picture of 4000 by 3000 in an area of 400 by 700 is scaled by 0.1: it is shown as 400 by
  // 300, at x 0 and y 200.
  const shown = fitted(picture, area);
  // Nobody has to cut anything: the frame begins around the whole picture.
  const [chosen, setChosen] = useState<Frame>();
  // Starts at 0, 0 and not at `shown.x`, `shown.y`, because the frame is drawn inside the view
  // that already has that offset.
  const frame = chosen ?? { x: 0, y: 0, width: shown.width, height: shown.height };
  const handlers = usePull(frame, (start, handle, by) => setChosen(pulled(start, handle, by, shown)));

  const [cut, isCutting] = useAction(['cut a picture'], async () => {
    try {
      // The whole picture can be asked for before there is a frame on the screen.
      const part = chosen ? inPicture(chosen, shown, picture) : { ...picture, x: 0, y: 0 };
      // `part` is in the picture's own points: a frame at x 50 on a picture of 4000 shown 400 wide
      // is cut at 500.
      onCrop(await cutPicture(picture, part, imagePickerOptions.quality));
    } catch {
      // The view stays open and the chosen frame is kept, so Next can be tried again.
      showToast('This picture could not be saved. Please try again, or take another one.');
    }
  });

  // The area is measured on the inner view, so the padding around it does not count. The frame's
  // own handle is empty: it names no side, and `pulled` then moves the whole frame.
  return (
    <ModalFrame visible place="fill" animation="slide" onClose={close} label="Crop the picture">
      <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.bar}>
          <CustomButton look="link" text="Cancel" textStyle={styles.white} onPress={close} />
          <CustomButton text="Next" isLoading={isCutting} onPress={cut} />
        </View>
        <View style={styles.area}>
          <View style={styles.picture} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
            <View
              style={{ position: 'absolute', left: shown.x, top: shown.y, width: shown.width, height: shown.height }}
            >
              <Picture source={{ uri: picture.uri }} style={StyleSheet.absoluteFill} label="Your picture" />
              <View
                style={[styles.frame, { left: frame.x, top: frame.y, width: frame.width, height: frame.height }]}
                {...handlers({})}
              >
                {corners.map(({ handle, style, mark }, index) => (
                  <View key={index} style={[styles.corner, style]} {...handlers(handle)}>
                    <View style={[styles.mark, mark]} />
                  </View>
                ))}
              </View>
            </View>
          </View>
        </View>
        <Text look="label" style={[styles.white, styles.hint]}>
          Pull the corners to the edges of the paper.
        </Text>
      </View>
    </ModalFrame>
  );
}

/**
 * `area` hides what overflows, which ends the frame's wide shadow there and keeps the bar and the
 * hint bright.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  bar: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.m,
  },
  white: { color: colors.white },
  area: { flex: 1, padding: pageMargin, overflow: 'hidden' },
  picture: { flex: 1 },
  frame: {
    position: 'absolute',
    borderWidth: 2,
    borderColor: colors.white,
    // What falls away is darkened all around the frame.
    boxShadow: '0 0 0 2000px #000000A0',
    touchAction: 'none',
  } as ViewStyle,
  corner: { position: 'absolute', width: 2 * reach, height: 2 * reach },
  mark: { position: 'absolute', width: 18, height: 18, margin: -9, borderRadius: 9, backgroundColor: colors.white },
  hint: { padding: space.l, textAlign: 'center' },
});

/*
 * Films the investor, shows the number to speak, and hands over the film that is kept. A recording
 * is one promise from `camera.film`, and the Record button either starts it or stops it. `keep`
 * puts a finished film into state, which shows the Upload button, and into `latest`, which names
 * the file that this recorder still has to delete. A retake or a closing deletes that file; an
 * upload empties `latest` first, so the file passes to the caller.
 */
import Circle from 'lucide-react-native/icons/circle';
import Square from 'lucide-react-native/icons/square';
import SwitchCamera from 'lucide-react-native/icons/switch-camera';
import Upload from 'lucide-react-native/icons/upload';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FilmCamera, type Film, type FilmCameraHandle, type FilmCameraProps } from '@/platform/FilmCamera';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';

import { showToast } from '../messages';
import { ModalFrame } from '../ModalFrame';
import { explainPermission } from '../permissions';
import { Picture, type PictureSource } from '../Picture';
import { PopUpCross } from '../PopUpHead';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

import { dropPicture } from './takePicture';
import type { Ask } from './useOverlay';

/**
 * In seconds. The camera and the countdown both start from this value, so they agree.
 */
const longest = 25;

/**
 * Two borders of each box make an angle. They must be on the sides that the box is pinned to, or
 * the angle points the wrong way.
 */
const frameCorners = [
  { top: 0, left: 0, borderTopWidth: 5, borderLeftWidth: 5 },
  { top: 0, right: 0, borderTopWidth: 5, borderRightWidth: 5 },
  { bottom: 0, left: 0, borderBottomWidth: 5, borderLeftWidth: 5 },
  { bottom: 0, right: 0, borderBottomWidth: 5, borderRightWidth: 5 },
];

interface ControlProps {
  label: string;
  image: PictureSource;
  size?: number;
  tint?: string;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * `disabled` and `onPress` stay in `touch`, so Touchable receives them while the style can still
 * read `disabled` for the dimming.
 */
const Control = ({ label, image, size = 30, tint = colors.white, ...touch }: ControlProps) => (
  <Touchable aria-label={label} hitSlop={8} style={[styles.control, touch.disabled && styles.disabled]} {...touch}>
    <Picture source={image} style={{ width: size, height: size }} tintColor={tint} />
    <Text look="name" style={styles.white}>
      {label}
    </Text>
  </Touchable>
);

interface Props {
  /** The number to speak. */
  otp: string;
  /**
   * From this call on the film's file belongs to the receiver.
   */
  uploadVideo: (film: Film) => void;
  close: () => void;
}

/** The investor films the own face and speaks a number. Only a film that is handed over outlives the recorder. */
export function RecordVideo({ otp, uploadVideo, close }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const camera = useRef<FilmCameraHandle>(null);
  // A ref, because a recording may end after the recorder has closed, and the waiting function
  // would see only the state of its own render.
  const isOpen = useRef(true);
  // The same film as in `film`, but readable from the closing effect, which knows only the values
  // of the first render.
  const latest = useRef<Film>(undefined);
  const [isReady, setIsReady] = useState(false);
  const [facing, setFacing] = useState<'front' | 'back'>('front');
  const [isRecording, setIsRecording] = useState(false);
  // Only for the display; reaching 0 does not itself stop the camera.
  const [secondsLeft, setSecondsLeft] = useState(longest);
  const [film, setFilm] = useState<Film>();

  // The timer lives only as long as a recording. Counting from the previous value keeps
  // `secondsLeft` out of the dependencies, so the interval is not restarted every second.
  useEffect(() => {
    if (!isRecording) return undefined;
    const timer = setInterval(() => setSecondsLeft((left) => Math.max(0, left - 1)), 1000);
    return () => clearInterval(timer);
  }, [isRecording]);

  useEffect(() => {
    // Taken at the start because React has already emptied the ref when this cleanup runs on
    // closing.
    const recorder = camera.current;
    return () => {
      // Must come before `stop`: the recording that ends through it then finds the recorder closed
      // and deletes its film instead of keeping it.
      isOpen.current = false;
      recorder?.stop();
      dropPicture(latest.current);
    };
  }, []);

  // Deletes the film before, then remembers the next. It must not be given the film it already
  // holds, whose file would be lost.
  const keep = (next?: Film) => {
    dropPicture(latest.current);
    latest.current = next;
    setFilm(next);
  };
  const startRecording = async () => {
    if (!camera.current) return;
    // Drops the earlier take, so there is no Upload button while the next one is recorded.
    keep(undefined);
    setSecondsLeft(longest);
    setIsRecording(true);
    try {
      // Waits here for the whole recording; a second press on the button calls `stop` meanwhile.
      const recorded = await camera.current.film(longest);
      // After closing, the cleanup has already run and would not delete this film, so it is
      // dropped right here.
      if (isOpen.current) keep(recorded);
      else dropPicture(recorded);
    } catch {
      // Silent after closing, when a stopped recording may fail without concern to anyone.
      if (isOpen.current) showToast('The recording has failed. Please try again.');
    }
    // Reached after success and failure alike; it ends the countdown and brings the Record button
    // back.
    setIsRecording(false);
  };
  const upload = () => {
    // Must come before `uploadVideo`: that answer takes the recorder away, and its cleanup would
    // delete the file just handed over.
    latest.current = undefined;
    if (film) uploadVideo(film);
  };
  // Without camera or microphone there is nothing to do here, so the recorder closes in both
  // cases.
  const refuse: FilmCameraProps['onMissing'] = (refused) => {
    if (refused) explainPermission(refused);
    else showToast('The app needs your camera and your microphone for this.', 3);
    close();
  };

  // The camera is not switched during a recording, and Record waits for `onReady`. The view around
  // Upload is there even without a film, so the other two controls keep their places; the single
  // blank does the same for the timer's line.
  return (
    <ModalFrame visible staysAbove place="fill" animation="slide" onClose={close} label="Record the video">
      <View style={styles.screen}>
        <FilmCamera ref={camera} facing={facing} onReady={() => setIsReady(true)} onMissing={refuse} />
        <View style={[styles.over, { paddingTop: top + space.xl }]}>
          <Text style={styles.otp}>{otp}</Text>
          <View style={styles.face} aria-hidden>
            {frameCorners.map((corner, index) => (
              <View key={index} style={[styles.corner, corner]} />
            ))}
          </View>
          <View style={[styles.bottom, { paddingBottom: bottom + 30 }]}>
            <Text look="body" style={styles.instruction}>
              Look straight into your camera and speak the OTP loud and clear that is shown on the screen.
            </Text>
            <View style={styles.controls}>
              <Control
                label="Switch"
                image={SwitchCamera}
                onPress={() => !isRecording && setFacing(facing === 'front' ? 'back' : 'front')}
              />
              <Control
                label={isRecording ? 'Recording' : 'Record'}
                image={isRecording ? Square : Circle}
                size={60}
                tint={colors.appRed}
                disabled={!isReady}
                onPress={() => (isRecording ? camera.current?.stop() : startRecording())}
              />
              <View style={styles.control}>{film && <Control label="Upload" image={Upload} onPress={upload} />}</View>
            </View>
            <Text look="label" style={styles.white} role="timer">
              {isRecording ? `${secondsLeft} seconds left` : ' '}
            </Text>
          </View>
        </View>
        <PopUpCross top={top} isOnDark onClose={close} />
      </View>
    </ModalFrame>
  );
}

/** The film, or nothing when the investor closes the recorder. */
export const record = (otp: string, ask: Ask) =>
  ask<Film>((answer) => <RecordVideo otp={otp} uploadVideo={answer} close={() => answer()} />);

/**
 * The space for the face follows the window's width: at 360 it is 198 by 234.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  over: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
  white: { color: colors.white },
  disabled: { opacity: 0.4 },
  otp: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSize.TwentyFivePoint, letterSpacing: 6 },
  face: { width: 0.55 * layout.window.width, height: 0.65 * layout.window.width },
  corner: { position: 'absolute', width: 40, height: 40, borderColor: colors.white },
  bottom: { alignSelf: 'stretch', alignItems: 'center', gap: space.l, padding: space.l, backgroundColor: '#00000080' },
  instruction: { color: colors.white, textAlign: 'center' },
  controls: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  control: { minWidth: 80, alignItems: 'center', gap: space.xs },
});

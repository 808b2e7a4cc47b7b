/*
 * Opens a full-window sheet with a small web page on which a finger draws, and turns the drawing
 * into a picture file. The native side holds no ink: its buttons send the words 'clear' and 'save'
 * into the page, and the page answers only to 'save'. That answer comes back as a message to
 * `receive`, which stores it through `keepDrawing` before `onSave` hears of it. `sign` wraps the
 * whole in one `ask`, so its caller awaits either a picture or undefined.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import close from '@/assets/images/common/close.svg';
import { keepDrawing } from '@/platform/drawing';
import { WebPage, type WebPageHandle } from '@/platform/WebPage';
import { ground } from '@/theme/ground';
import { pageMargin, space } from '@/theme/layout';

import { CustomButton } from '../buttons';
import { showToast } from '../messages';
import { ModalFrame } from '../ModalFrame';
import { Page } from '../Page';

import type { PaperPicture } from './takePicture';
import type { Ask } from './useOverlay';

/** Draws ink on white paper under a finger, and hands the drawing over on request; an empty one as an empty text. */
const paper = `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1, user-scalable=no">
<style>html, body, canvas { display: block; width: 100%; height: 100%; margin: 0; touch-action: none; background: #fff }</style>
<canvas></canvas>
<script>
  const canvas = document.querySelector('canvas');
  const pen = canvas.getContext('2d');
  const margin = 24;
  let isEmpty = true;
  let last;
  let ink;
  function clear() {
    const scale = window.devicePixelRatio || 1;
    canvas.width = canvas.clientWidth * scale;
    canvas.height = canvas.clientHeight * scale;
    pen.fillStyle = '#fff';
    pen.fillRect(0, 0, canvas.width, canvas.height);
    pen.scale(scale, scale);
    pen.lineWidth = 3;
    pen.lineCap = pen.lineJoin = 'round';
    pen.strokeStyle = '#12233f';
    isEmpty = true;
    ink = { left: Infinity, top: Infinity, right: 0, bottom: 0 };
  }
  function draw(event) {
    if (!last) return;
    ink.left = Math.min(ink.left, event.offsetX);
    ink.top = Math.min(ink.top, event.offsetY);
    ink.right = Math.max(ink.right, event.offsetX);
    ink.bottom = Math.max(ink.bottom, event.offsetY);
    pen.beginPath();
    pen.moveTo(last.x, last.y);
    pen.lineTo(event.offsetX, event.offsetY);
    pen.stroke();
    last = { x: event.offsetX, y: event.offsetY };
    isEmpty = false;
  }
  /** Only the part with ink, so that the signature fills its picture. */
  function drawing() {
    const scale = window.devicePixelRatio || 1;
    const part = document.createElement('canvas');
    part.width = (ink.right - ink.left + 2 * margin) * scale;
    part.height = (ink.bottom - ink.top + 2 * margin) * scale;
    const copy = part.getContext('2d');
    copy.fillStyle = '#fff';
    copy.fillRect(0, 0, part.width, part.height);
    copy.drawImage(canvas, (margin - ink.left) * scale, (margin - ink.top) * scale);
    return part.toDataURL('image/png');
  }
  canvas.onpointerdown = (event) => {
    canvas.setPointerCapture(event.pointerId);
    last = { x: event.offsetX, y: event.offsetY };
    draw(event);
  };
  canvas.onpointermove = draw;
  canvas.onpointerup = canvas.onpointercancel = () => (last = undefined);
  addEventListener('message', ({ data }) => {
    if (data === 'clear') clear();
    if (data === 'save') ReactNativeWebView.postMessage(isEmpty ? '' : drawing());
  });
  // The page begins before it has its size.
  new ResizeObserver(() => isEmpty && clear()).observe(canvas);
</script>`;

interface Props {
  /**
   * Called once the file has been written. The file then belongs to the receiver, because nothing
   * here deletes it.
   */
  onSave: (drawing: PaperPicture) => void;
  /**
   * Carries no drawing: ink that was not saved is gone with the sheet.
   */
  onClose: () => void;
}

/** The investor signs with a finger. */
export function ESignatureCanvas({ onSave, onClose }: Props) {
  // Null until the web page is mounted, so the buttons use `?.` and a press before that does
  // nothing.
  const page = useRef<WebPageHandle>(null);
  const receive = async (drawing: string) => {
    // A page without ink sends something that lacks this prefix, and the sheet stays open. A mere
    // tap counts as ink, because the page draws a dot as soon as the finger comes down: its box is
    // 0 wide, and with the margin of 24 on both sides the picture is 48 by 48 points.
    if (!drawing.startsWith('data:image/png')) return showToast('Please sign in the white field first.');
    try {
      // The file must exist before `onSave` runs, since under `sign` that call settles the promise
      // and takes the sheet away. Kind and name are fixed because the page exports nothing but
      // PNG.
      onSave({ uri: await keepDrawing(drawing), type: 'image/png', name: 'signature.png' });
    } catch {
      // The sheet and its ink are still there, so Save can be pressed again.
      showToast('Your signature could not be saved. Please try again.');
    }
  };
  // Scrolling is off so that a stroke draws instead of moving the page. The HTML is a constant,
  // the same text at each render.
  return (
    <ModalFrame visible staysAbove place="fill" animation="slide" onClose={onClose} label="Hands-free Signature">
      <Page
        title="Hands-free Signature"
        showLeft={false}
        showRight
        rightIcon={close}
        rightLabel="Close"
        rightAction={onClose}
      >
        <WebPage
          ref={page}
          title="Sign here"
          source={{ html: paper }}
          scrollEnabled={false}
          onMessage={receive}
          style={styles.paper}
        />
        <View style={styles.buttons}>
          <CustomButton
            look="danger"
            text="Clear"
            buttonStyle={styles.clear}
            onPress={() => page.current?.send('clear')}
          />
          <CustomButton text="Save" buttonStyle={styles.save} onPress={() => page.current?.send('save')} />
        </View>
      </Page>
    </ModalFrame>
  );
}

/** A signature drawn with a finger, or nothing when the investor turns back. */
export const sign = (ask: Ask) =>
  ask<PaperPicture>((answer) => <ESignatureCanvas onSave={answer} onClose={() => answer()} />);

/**
 * The paper takes the height that the buttons leave over. Clear and Save share their row as 2 to
 * 3: of 300 free points they get 120 and 180.
 */
const styles = StyleSheet.create({
  paper: { flex: 1, margin: pageMargin, borderWidth: 1, borderColor: ground.line },
  buttons: { flexDirection: 'row', gap: space.m, paddingHorizontal: pageMargin, paddingBottom: pageMargin },
  clear: { flex: 2 },
  save: { flex: 3 },
});

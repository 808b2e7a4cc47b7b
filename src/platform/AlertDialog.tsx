/*
 * Shows one alert as a modal dialog that only its buttons can answer. On mounting it opens the
 * dialog, holds back Escape and the back key, and keeps pointers off the buttons until unreadFor
 * has passed. A press closes the dialog, takes the alert off the shared list and then runs the
 * button's handler. The host draws the first alert under its id as key, so the next one mounts
 * afresh with its own delay.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { useBackKey } from './backKey';
import { changeMessages, messageLook, unreadFor, type AlertButton, type AlertContent } from './shownMessages';

/** Only a button answers an alert, as on a phone; so Escape reaches neither the alert nor a pop-up below it. */
function holdEscape(event: KeyboardEvent) {
  if (event.key !== 'Escape') return;
  // The first call keeps the browser from cancelling the dialog, the second keeps the key from
  // listeners further along.
  event.preventDefault();
  event.stopImmediatePropagation();
}

export function AlertDialog({ title, message, buttons }: AlertContent) {
  const dialog = useRef<HTMLDialogElement>(null);
  const look = messageLook();
  const [isReadable, setIsReadable] = useState(false);
  useBackKey(() => true);

  useEffect(() => {
    const timer = setTimeout(() => setIsReadable(true), unreadFor);
    // An alert answered or removed early must not leave a timer that sets state later.
    return () => clearTimeout(timer);
  }, []);

  useLayoutEffect(() => {
    // Kept in a variable because the ref may already be empty when the cleanup runs.
    const shown = dialog.current;
    shown?.showModal();
    // Capturing on the window comes before any handler on an element. The removal below must pass
    // the same function and flag, or the listener stays.
    window.addEventListener('keydown', holdEscape, true);
    window.addEventListener('keyup', holdEscape, true);
    return () => {
      window.removeEventListener('keydown', holdEscape, true);
      window.removeEventListener('keyup', holdEscape, true);
      // After an answer the dialog is closed already, and closing it again does nothing.
      shown?.close();
    };
  }, []);

  const answer = ({ onPress }: AlertButton) => {
    // Closing gives the focus back, and only then may the handler move it.
    dialog.current?.close();
    // This relies on the shown alert being the first: of two alerts, the second remains. It comes
    // before the handler, which then finds the list without this alert.
    changeMessages(({ alerts }) => ({ alerts: alerts.slice(1) }));
    onPress?.();
  };

  // Without a title the message becomes the dialog's name instead of its description. Two buttons
  // stand side by side, three or more are stacked.
  return (
    <dialog
      ref={dialog}
      role="alertdialog"
      aria-labelledby={title ? 'alert-title' : 'alert-message'}
      aria-describedby={title ? 'alert-message' : undefined}
      onCancel={(event) => event.preventDefault()}
      style={frame}
    >
      <ScrollView style={styles.body}>
        {!!title && (
          <Text id="alert-title" style={[styles.title, { fontFamily: look.boldFont }]}>
            {title}
          </Text>
        )}
        <Text id="alert-message" style={[styles.message, { fontFamily: look.font }]}>
          {message}
        </Text>
      </ScrollView>
      <View style={[styles.buttons, buttons.length > 2 && styles.column, !isReadable && styles.untouchable]}>
        {buttons.map((button, index) => (
          <Pressable
            key={index}
            role="button"
            onPress={() => answer(button)}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <Text
              style={[
                styles.label,
                { fontFamily: look.boldFont, color: button.style === 'destructive' ? look.danger : look.accent },
              ]}
            >
              {button.text}
            </Text>
          </Pressable>
        ))}
      </View>
    </dialog>
  );
}

// The second shadow darkens the rest of the window: an element's own style cannot reach the browser's backdrop.
const frame = {
  width: 'min(320px, 100vw - 48px)',
  padding: 0,
  border: 0,
  borderRadius: 16,
  boxShadow: '0 8px 32px #0004, 0 0 0 200vmax #00000070',
};

/**
 * Only the title and message scroll, so a long text cannot push the buttons out of the window.
 */
const styles = StyleSheet.create({
  body: { maxHeight: '60vh' as `${number}%`, paddingHorizontal: 24, paddingTop: 24 },
  title: { marginBottom: 8, fontSize: 17, lineHeight: 24, color: '#1b1f24' },
  message: { fontSize: 14, lineHeight: 21, color: '#4a525a' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, padding: 12 },
  column: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'flex-end', gap: 0 },
  untouchable: { pointerEvents: 'none' },
  button: { minWidth: 64, minHeight: 44, paddingHorizontal: 12, justifyContent: 'center', borderRadius: 8 },
  pressed: { backgroundColor: '#0000000f' },
  label: { fontSize: 14, textAlign: 'center' },
});

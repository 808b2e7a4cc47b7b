import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AlertDialog } from './AlertDialog';
import { changeMessages, messageLook, useShownMessages } from './shownMessages';
import { ToastView } from './ToastView';

/** Draws above every screen and pop-up: in the browser's top layer, which nothing else on the page can cover. */
export function MessageHost() {
  const { alerts, toast, readOut, blockedPages } = useShownMessages();
  const [alert] = alerts;
  const [blockedPage] = blockedPages;
  const layer = useRef<HTMLDivElement>(null);

  // What entered the top layer last lies uppermost, so each new message enters it anew.
  useLayoutEffect(() => {
    const shown = layer.current;
    shown?.showPopover();
    return () => shown?.hidePopover();
  }, [toast, blockedPages]);

  return (
    <>
      {alert && <AlertDialog key={alert.id} {...alert} />}
      <div
        ref={layer}
        popover="manual"
        style={{
          position: 'fixed',
          inset: 0,
          width: '100%',
          height: '100%',
          padding: 0,
          border: 0,
          background: 'none',
          pointerEvents: 'none',
        }}
      >
        {blockedPage && <BlockedPage key={blockedPage} address={blockedPage} />}
        <ToastView />
        <div role="status" style={{ position: 'absolute', width: 1, height: 1, overflow: 'hidden' }}>
          {readOut}
        </div>
      </div>
    </>
  );
}

/** In a browser the host lies above every pop-up. */
export const ToastInModal = () => null;

/** The tap on this link is the consent for which the browser held the page back. */
function BlockedPage({ address }: { address: string }) {
  const { font, boldFont, accent } = messageLook();
  const forget = () => changeMessages(({ blockedPages }) => ({ blockedPages: blockedPages.slice(1) }));
  return (
    <View style={styles.card}>
      <Text style={[styles.text, { fontFamily: font }]}>Your browser waits for a tap before it opens this page.</Text>
      <View style={styles.choices}>
        <Text role="button" style={[styles.choice, { fontFamily: boldFont, color: '#4a525a' }]} onPress={forget}>
          Not now
        </Text>
        <a
          href={address}
          target="_blank"
          rel="noopener noreferrer"
          onClick={forget}
          style={{ ...link, fontFamily: boldFont, color: accent }}
        >
          Open page
        </a>
      </View>
    </View>
  );
}

const link = { padding: '12px 0', fontSize: 14, lineHeight: '20px', textDecoration: 'none' };

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    bottom: 24,
    left: 0,
    right: 0,
    width: 'auto',
    maxWidth: 360,
    marginHorizontal: 'auto',
    paddingHorizontal: 20,
    paddingTop: 16,
    paddingBottom: 8,
    borderRadius: 16,
    backgroundColor: '#ffffff',
    boxShadow: '0 8px 32px #0004',
    pointerEvents: 'auto',
  },
  text: { fontSize: 14, lineHeight: 21, color: '#1b1f24' },
  choices: { flexDirection: 'row', justifyContent: 'flex-end', gap: 16 },
  choice: { paddingVertical: 12, fontSize: 14, lineHeight: 20 },
});

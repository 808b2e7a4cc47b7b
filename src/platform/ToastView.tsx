import { StyleSheet, Text, View } from 'react-native';

import { messageLook, useShownMessages } from './shownMessages';

/** The toast of the moment. It lets every touch through. */
export function ToastView() {
  const { toast } = useShownMessages();
  return (
    <View style={[styles.screen, toast && styles[toast.position]]} role="status" aria-live="polite">
      {toast && (
        <View style={styles.box}>
          <Text allowFontScaling={false} style={[styles.text, { fontFamily: messageLook().font }]}>
            {toast.text}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingVertical: 72,
    pointerEvents: 'none',
  },
  top: { justifyContent: 'flex-start' },
  center: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  box: {
    maxWidth: 360,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: '#262d34',
    boxShadow: '0 4px 16px #00000040',
  },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#ffffff' },
});

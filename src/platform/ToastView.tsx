import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { messageLook, useShownMessages } from './shownMessages';

/**
 * The toast of the moment. It lets every touch through, and lies on the page's bar: in the middle it would cover what it
 * speaks of, the field at fault or the button for another try.
 */
export function ToastView() {
  const { toast } = useShownMessages();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View
      style={[
        styles.screen,
        { paddingTop: top + 8, paddingBottom: bottom + 72 },
        toast?.position === 'bottom' && styles.bottom,
      ]}
      role="status"
      aria-live="polite"
    >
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
    paddingHorizontal: 16,
    pointerEvents: 'none',
  },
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

import { StyleSheet, View } from 'react-native';

/** The toolkit's browser half knows no touches beyond an edge: an unseen square of a fingertip's size catches them. */
export const useTouchArea = () => ({ area: <View style={styles.area} />, touchArea: {} });

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: 44,
    minHeight: 44,
    transform: 'translate(-50%, -50%)',
  },
});

import { StyleSheet, View } from 'react-native';

const chosenBySpace = ['radio', 'checkbox', 'tab', 'option', 'switch'];

/** The toolkit's browser half presses nothing but buttons with the space bar. */
function pressWithSpace(event: KeyboardEvent & { currentTarget: HTMLElement }) {
  const { key, currentTarget } = event;
  if (key !== ' ' || !chosenBySpace.includes(currentTarget.role ?? '')) return;
  event.preventDefault();
  currentTarget.click();
}

/** The same half knows no touches beyond an edge: an unseen square of a fingertip's size catches them. */
export const useTouchArea = () => ({
  area: <View style={styles.area} />,
  touchArea: { onKeyDown: pressWithSpace } as object,
});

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

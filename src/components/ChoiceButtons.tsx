import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';
import { tinted } from '@/theme/contrast';
import { formRoom, space } from '@/theme/layout';

import { CustomButton } from './buttons';
import type { FieldName } from './faults';
import { FieldFault } from './FieldFault';
import { FieldLabel } from './FieldLabel';

interface Props<Item> {
  /** Under which a form finds the field for its faults. */
  name?: FieldName;
  title: string;
  options: readonly Item[] | undefined;
  textOf: (item: Item) => string;
  chosen: Item | undefined;
  onChoose: (item: Item) => void;
}

/** A choice among so few things that all of them can be seen. */
export const ChoiceButtons = <Item,>({ name, title, options, textOf, chosen, onChoose }: Props<Item>) => (
  <View style={styles.group} role="radiogroup" aria-label={title}>
    <FieldLabel text={title} />
    <View style={styles.buttons}>
      {options?.map((item) => {
        const isChosen = chosen !== undefined && textOf(item) === textOf(chosen);
        return (
          <CustomButton
            key={textOf(item)}
            look="quiet"
            showSelection
            isSelected={isChosen}
            text={textOf(item)}
            buttonStyle={[
              styles.button,
              isChosen && { backgroundColor: tinted(colors.white, colors.appPrimaryColor, 0.1) },
            ]}
            onPress={() => onChoose(item)}
          />
        );
      })}
    </View>
    <FieldFault of={name} />
  </View>
);

const styles = StyleSheet.create({
  group: { ...formRoom, gap: space.s },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  // The circle has room of its own at the left.
  button: { flexGrow: 1, flexBasis: '40%', paddingLeft: 0, paddingRight: space.s },
});

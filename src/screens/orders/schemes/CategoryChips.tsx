import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { ground } from '@/theme/ground';
import { corner, space } from '@/theme/layout';

import type { Category } from '../exchanges/exchange';

interface Props {
  categories: readonly Category[];
  chosen: Category | undefined;
  onChoose: (category: Category) => void;
}

/** The kinds of scheme that the distributor recommends, one of which is shown. */
export function CategoryChips({ categories, chosen, onChoose }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.chips} role="radiogroup" aria-label="Category">
      {categories.map((category) => {
        const isChosen = category.catId === chosen?.catId;
        return (
          <Touchable
            key={category.catId}
            role="radio"
            aria-checked={isChosen}
            style={[styles.chip, isChosen && styles.chosen]}
            onPress={() => onChoose(category)}
          >
            <Text look="label" style={isChosen && styles.chosenText}>
              {category.categoryName}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const useStyles = brandStyles(() =>
  StyleSheet.create({
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
    chip: {
      minHeight: 36,
      justifyContent: 'center',
      paddingHorizontal: space.m,
      borderWidth: 1,
      borderColor: ground.line,
      borderRadius: corner.control,
      backgroundColor: colors.white,
    },
    chosen: { borderColor: colors.appPrimaryColor, backgroundColor: colors.appPrimaryColor },
    chosenText: { color: textOn(colors.appPrimaryColor) },
  }),
);

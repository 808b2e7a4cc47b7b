import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { formRoom, space } from '@/theme/layout';

import { Card } from './Card';
import { CustomDropDown, type DropDownProps } from './CustomDropDown';
import { plainHeight } from './textInputStyles';

interface Props<Item> extends Omit<
  DropDownProps<string>,
  'listData' | 'selectorText' | 'onSelectOption' | 'showHeader'
> {
  title: string;
  /** Nothing as long as the choices are on their way. */
  options: readonly Item[] | undefined;
  textOf: (item: Item) => string;
  /** How the chosen one reads, where the list says it otherwise. */
  chosenText?: (item: Item) => string;
  chosen: Item | undefined;
  onChoose: (item: Item, position: number) => void;
}

/** Chooses one of several records. Two may read alike: what is handed on is the record, not its text. */
export function Choice<Item>({
  options: given,
  textOf,
  chosenText = textOf,
  chosen,
  onChoose,
  ...dropDown
}: Props<Item>) {
  const options = given ?? [];
  const texts = options.map(textOf);
  const place = chosen === undefined ? -1 : options.indexOf(chosen);
  return (
    <CustomDropDown
      showHeader
      placeholderText={`Select ${dropDown.title}`}
      showSearchBar={options.length > 12}
      {...dropDown}
      listData={given && texts}
      selectorText={chosen === undefined ? '' : chosenText(chosen)}
      chosenAt={place < 0 && chosen !== undefined ? texts.indexOf(textOf(chosen)) : place}
      onSelectOption={(_, position) => onChoose(options[position]!, position)}
    />
  );
}

/** A choice among the text fields of a form, with as much room around it as they have. */
export const FormChoice = <Item,>(props: Props<Item>) => (
  <View style={styles.field}>
    <Choice {...props} />
  </View>
);

interface PartProps extends PropsWithChildren {
  /** Has a line of its own, as a name needs. */
  isWide?: boolean;
}

export const FilterPart = ({ isWide, children }: PartProps) => (
  <View style={[styles.part, isWide && styles.wide]}>{children}</View>
);

export const Filter = <Item,>({ isWide, ...choice }: Props<Item> & PartProps) => (
  <FilterPart isWide={isWide}>
    <Choice inputViewStyles={styles.plain} {...choice} />
  </FilterPart>
);

/** The choices that all below them belongs to, two side by side where they are short. */
export const FilterCard = ({ children }: PropsWithChildren) => <Card style={styles.card}>{children}</Card>;

/** The one choice that all below it belongs to, such as whose money a page shows. */
export const CardChoice = <Item,>(props: Props<Item>) => (
  <FilterCard>
    <Filter {...props} />
  </FilterCard>
);

const styles = StyleSheet.create({
  field: formRoom,
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: space.l,
    rowGap: space.s,
    paddingTop: space.m,
    paddingBottom: space.s,
  },
  part: { flexGrow: 1, flexShrink: 1, flexBasis: '42%' },
  wide: { flexBasis: '100%' },
  plain: { minHeight: plainHeight, borderBottomWidth: 0 },
});

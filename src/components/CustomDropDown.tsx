import Check from 'lucide-react-native/icons/check';
import { memo, useRef, useState } from 'react';
import { FlatList, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import downArrowBold from '@/assets/images/common/downArrowBold.svg';
import search from '@/assets/images/search/search.svg';
import { arrowKeys, listBox } from '@/platform/arrowKeys';
import { onTap } from '@/platform/tap';

import { hasLabel, rowsOf, type DropDownEntry, type DropDownRow, type SearchOptions } from './dropDown';
import { useDropDownStyles } from './dropDownStyles';
import type { FieldName } from './faults';
import { FieldFault } from './FieldFault';
import { FieldLabel } from './FieldLabel';
import { showToast } from './messages';
import { ModalFrame } from './ModalFrame';
import { Picture } from './Picture';
import { Text } from './Text';
import { TextField } from './TextField';
import { Touchable } from './Touchable';

interface PanelProps<Entry extends DropDownEntry> extends SearchOptions {
  title?: string;
  listData: readonly Entry[];
  onSelectOption?: (entry: Entry, position: number) => void;
  /** The present choice's position among all. */
  chosenAt?: number;
  /** Called every time the panel closes. */
  close?: () => void;
  dropdownContainerStyle?: StyleProp<ViewStyle>;
}

export interface DropDownProps<Entry extends DropDownEntry> extends Omit<PanelProps<Entry>, 'listData'> {
  /** Under which a form finds the field for its faults. */
  name?: FieldName;
  /** Missing as long as the choices are on their way. */
  listData: readonly Entry[] | null | undefined;
  /** Opens the panel from outside; the caller takes it back in `close`. */
  showModal?: boolean;
  selectorText?: string | number;
  emptyMessage?: string;
  placeholderText?: string;
  inputViewStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  showHeader?: boolean;
  isEnable?: boolean;
  /** The choices have been asked for. */
  isLoading?: boolean;
  requiredField?: boolean;
}

/** To bring the present choice in sight, a list draws all above it; so many would take too long. */
const farDown = 200;

/** What names a choice, and smaller below it what else tells it from the others. */
function Words({ of: text, style }: { of: DropDownEntry; style: StyleProp<TextStyle> }) {
  const styles = useDropDownStyles();
  const [name, ...rest] = String(text).split(' | ');
  return (
    <>
      <Text style={style} numberOfLines={3}>
        {name}
      </Text>
      {rest.length > 0 && (
        <Text style={styles.rest} numberOfLines={2}>
          {rest.join(' | ')}
        </Text>
      )}
    </>
  );
}

/** Exists only while it is open, so each opening starts with an empty search. */
function Panel<Entry extends DropDownEntry>({
  title,
  listData,
  onSelectOption,
  chosenAt = -1,
  close,
  dropdownContainerStyle,
  ...options
}: PanelProps<Entry>) {
  const styles = useDropDownStyles();
  const [searchText, setSearchText] = useState('');
  // What a search leaves out must not make the panel jump. It yields to the keyboard alone.
  const [height, setHeight] = useState<number>();
  const list = useRef<FlatList>(null);
  const rows = rowsOf(listData, searchText, options);
  const chosenRow = rows.findIndex(({ position }) => position === chosenAt);

  const showChosen = () =>
    requestAnimationFrame(() => list.current?.scrollToIndex({ index: chosenRow, viewPosition: 0.5, animated: false }));

  const row = ({ entry, position }: DropDownRow<Entry>) => {
    const isChosen = position === chosenAt && entry === listData[position];
    return (
      <Touchable
        role="option"
        aria-label={String(entry)}
        aria-selected={isChosen}
        opacity={0.5}
        tabIndex={position === (rows[chosenRow] ?? rows[0])?.position ? 0 : -1}
        style={[styles.row, position !== rows.at(-1)?.position && styles.line]}
        onLayout={isChosen && !searchText ? showChosen : undefined}
        onPress={() => {
          onSelectOption?.(entry, position);
          close?.();
        }}
      >
        <View style={styles.rowWords}>
          <Words of={entry} style={[styles.rowText, isChosen && styles.chosenText]} />
        </View>
        {isChosen && <Picture source={Check} style={styles.tick} />}
      </Touchable>
    );
  };

  return (
    <View style={[styles.panel, dropdownContainerStyle]} {...onTap(close)} {...arrowKeys()}>
      <View style={styles.bar}>
        <Text style={styles.title} numberOfLines={2}>
          {title}
        </Text>
        <Touchable onPress={close} style={styles.closeArea}>
          <Text style={styles.close}>close</Text>
        </Touchable>
      </View>
      {options.showSearchBar && (
        <View style={styles.search} {...onTap()}>
          <TextField
            showHeader={false}
            showLeftView
            leftImage={search}
            leftImageStyles={styles.magnifier}
            placeHolder="Search"
            value={searchText}
            onChangeText={setSearchText}
          />
        </View>
      )}
      <FlatList
        {...listBox}
        ref={list}
        aria-label={title}
        style={[styles.list, { height }]}
        onLayout={({ nativeEvent }) => setHeight(height ?? nativeEvent.layout.height)}
        keyboardShouldPersistTaps="handled"
        data={rows}
        initialNumToRender={Math.max(20, chosenRow < farDown ? chosenRow + 8 : 0)}
        onScrollToIndexFailed={() => {}}
        windowSize={5}
        keyExtractor={({ position }) => `popup_${position}`}
        renderItem={({ item }) => row(item)}
        ListEmptyComponent={searchText ? <Text style={styles.noMatch}>No match</Text> : null}
      />
    </View>
  );
}

/** The list by itself, where something else than a field opens it. */
export const ChoicePanel = <Entry extends DropDownEntry>({
  visible = true,
  ...panel
}: PanelProps<Entry> & { visible?: boolean }) => (
  <ModalFrame visible={visible} onClose={panel.close} label={panel.title}>
    <Panel {...panel} />
  </ModalFrame>
);

function DropDown<Entry extends DropDownEntry>({
  name,
  title = 'Select an option',
  listData: given,
  close,
  showModal = false,
  selectorText = '',
  emptyMessage = '',
  placeholderText = '',
  inputViewStyles,
  textStyles,
  showHeader = false,
  isEnable = true,
  isLoading = false,
  requiredField = false,
  chosenAt = given?.indexOf(selectorText as Entry),
  ...panel
}: DropDownProps<Entry>) {
  const styles = useDropDownStyles();
  const listData = given ?? [];
  const [isOpen, setIsOpen] = useState(showModal);
  const isChosen = hasLabel(selectorText);
  const fieldText = isChosen ? selectorText : placeholderText;
  // Spoken names begin with what is seen.
  const spoken = showHeader ? [title, fieldText] : [fieldText, title];

  const open = () => {
    if (listData.length) setIsOpen(true);
    else showToast(emptyMessage || (given ? 'List not available' : 'This list has not been loaded yet.'));
  };
  const closePanel = () => {
    setIsOpen(false);
    close?.();
  };

  return (
    <View>
      <Touchable
        disabled={!isEnable}
        onPress={open}
        aria-label={spoken.join(' ').trim()}
        aria-busy={isLoading || undefined}
      >
        {showHeader && <FieldLabel text={title} isRequired={requiredField} />}
        <View style={[styles.fieldRow, inputViewStyles]}>
          <View style={styles.fieldWords}>
            {isChosen ? (
              <Words of={selectorText} style={[styles.fieldText, textStyles]} />
            ) : (
              <Text style={[styles.fieldText, styles.placeholder, textStyles]}>{placeholderText}</Text>
            )}
          </View>
          <Picture source={downArrowBold} style={styles.arrow} />
        </View>
      </Touchable>
      <FieldFault of={name} />
      <ChoicePanel
        {...panel}
        chosenAt={chosenAt}
        visible={isOpen || showModal}
        title={title}
        listData={listData}
        close={closePanel}
      />
    </View>
  );
}

/** The present choice in an underlined field; a tap opens the list of all choices. */
export const CustomDropDown = memo(DropDown) as typeof DropDown;

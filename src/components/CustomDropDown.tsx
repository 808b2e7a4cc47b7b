import { memo, useState } from 'react';
import {
  FlatList,
  Modal,
  Pressable,
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import Arrow from '@/assets/images/common/downArrowBold.svg';
import { colors } from '@/theme/colors';

import { CustomTextInput } from './CustomTextInput';
import { hasLabel, rowsOf, type DropDownEntry } from './dropDown';
import { dropDownStyles } from './dropDownStyles';
import { showToast } from './messages';

export interface DropDownProps<Entry extends DropDownEntry = string | number> {
  title?: string;
  listData: readonly Entry[];
  onSelectOption?: (entry: Entry, position: number) => void;
  close?: () => void;
  dropdownContainerStyle?: StyleProp<ViewStyle>;
  showModal?: boolean;
  selectorText?: string | number;
  emptyMessage?: string;
  placeholderText?: string;
  inputViewStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  showHeader?: boolean;
  isEnable?: boolean;
  showSearchBar?: boolean;
  defaultSearchTextLength?: number;
  shouldUseFilterForSearch?: boolean;
  requiredField?: boolean;
}

function DropDown<Entry extends DropDownEntry>({
  title = 'Select an option',
  listData = [],
  onSelectOption,
  close,
  dropdownContainerStyle,
  showModal = false,
  selectorText = '',
  emptyMessage = '',
  placeholderText = '',
  inputViewStyles,
  textStyles,
  showHeader = false,
  isEnable = true,
  showSearchBar = false,
  defaultSearchTextLength = 0,
  shouldUseFilterForSearch = false,
  requiredField = false,
}: DropDownProps<Entry>) {
  const styles = dropDownStyles();
  const [isOpen, setIsOpen] = useState(showModal);
  const [searchText, setSearchText] = useState('');
  const isChosen = hasLabel(selectorText);

  const open = () => {
    if (listData.length) setIsOpen(true);
    else showToast(emptyMessage || 'List not available');
  };
  const closePanel = () => {
    setIsOpen(false);
    setSearchText('');
    close?.();
  };

  return (
    <>
      <TouchableOpacity activeOpacity={0.9} disabled={!isEnable} onPress={open} role="button" aria-label={title}>
        {showHeader && (
          <View style={styles.headerRow}>
            <Text style={styles.header}>{title}</Text>
            {requiredField && <Text style={styles.star}>*</Text>}
          </View>
        )}
        <View style={[styles.fieldRow, inputViewStyles]}>
          <Text style={[styles.fieldText, !isChosen && styles.placeholder, textStyles]}>
            {isChosen ? selectorText : placeholderText}
          </Text>
          <Arrow {...styles.arrow} color={colors.appPrimaryColor} />
        </View>
      </TouchableOpacity>
      <Modal transparent animationType="fade" visible={isOpen || showModal} onRequestClose={closePanel}>
        <Pressable style={styles.backdrop} onPress={closePanel} tabIndex={-1}>
          <View style={[styles.panel, dropdownContainerStyle]}>
            <View style={styles.bar}>
              <Text numberOfLines={2} style={styles.title}>
                {title}
              </Text>
              <Text role="button" style={styles.close} onPress={closePanel}>
                close
              </Text>
            </View>
            {showSearchBar && (
              <View style={styles.search}>
                <CustomTextInput
                  showHeader={false}
                  placeHolder="Search"
                  value={searchText}
                  onChangeText={setSearchText}
                />
              </View>
            )}
            <FlatList
              style={styles.list}
              keyboardShouldPersistTaps="handled"
              data={rowsOf(listData, { searchText, showSearchBar, defaultSearchTextLength, shouldUseFilterForSearch })}
              keyExtractor={({ position }) => `popup_${position}`}
              ItemSeparatorComponent={() => <View style={styles.line} />}
              renderItem={({ item: { entry, position } }) => (
                <TouchableOpacity
                  role="option"
                  activeOpacity={0.5}
                  style={styles.row}
                  onPress={() => {
                    onSelectOption?.(entry, position);
                    closePanel();
                  }}
                >
                  <Text numberOfLines={3} style={styles.rowText}>
                    {entry}
                  </Text>
                </TouchableOpacity>
              )}
            />
          </View>
        </Pressable>
      </Modal>
    </>
  );
}

/** The present choice in an underlined field; a tap opens the list of all choices. */
export const CustomDropDown = memo(DropDown) as typeof DropDown;

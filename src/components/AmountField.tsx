import { useState } from 'react';

import { rupeeSymbol } from '@/config/symbols';
import { textLooks } from '@/theme/text';
import { grouped } from '@/utils/money';

import { CustomTextInput, type CustomTextInputProps } from './CustomTextInput';

interface Props extends Omit<CustomTextInputProps, 'keyboardType' | 'value' | 'onChangeText'> {
  /** As typed. What it amounts to says `amountOf` of `utils/money.ts`, exactly or not at all. */
  value: string;
  onChangeText: (text: string) => void;
  /** Units of a fund and shares are no rupees. */
  isMoney?: boolean;
}

/**
 * Takes digits, commas and one point. Once it is left, it shows them in lakhs and crores, so that nobody miscounts the
 * zeros; what it holds stays as it was typed.
 */
export function AmountField({
  header = 'Amount',
  placeHolder,
  isMoney = true,
  value,
  onChangeText,
  onFocus,
  onBlur,
  ...field
}: Props) {
  const [isTyping, setIsTyping] = useState(false);
  return (
    <CustomTextInput
      header={isMoney ? `${header} (${rupeeSymbol})` : header}
      placeHolder={placeHolder ?? 'Enter amount'}
      keyboardType="decimal-pad"
      inputStyle={value ? textLooks.total : undefined}
      value={isTyping ? value : grouped(value)}
      onChangeText={(text) => onChangeText(text.replace(/[^\d.,]/g, ''))}
      onFocus={() => {
        setIsTyping(true);
        onFocus?.();
      }}
      onBlur={() => {
        setIsTyping(false);
        onBlur?.();
      }}
      {...field}
    />
  );
}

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

/** Takes digits, commas and one point. "1,00,000" stays a lakh, however it came in. */
export const AmountField = ({
  header = 'Amount',
  placeHolder,
  isMoney = true,
  value,
  onChangeText,
  ...field
}: Props) => (
  <CustomTextInput
    name="amount"
    header={isMoney ? `${header} (${rupeeSymbol})` : header}
    placeHolder={placeHolder ?? 'Enter amount'}
    keyboardType="decimal-pad"
    inputStyle={value ? textLooks.total : undefined}
    value={value}
    reading={grouped(value)}
    onChangeText={(text) => onChangeText(text.replace(/[^\d.,]/g, ''))}
    {...field}
  />
);

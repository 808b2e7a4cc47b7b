/** The Indian way: 12,34,567. */
export const groupDigits = (digits: string) => digits.replace(/\d(?=(\d\d)+\d$)/g, '$&,');

/** The whole part, grouped: 1234567.89 to 12,34,567. What is no number is not told as zero. */
export const convertNumberToIndianComma = (value: number | string | null = 0) => {
  const whole = typeof value === 'number' ? Math.trunc(value) : parseInt(value ?? '', 10);
  return Number.isNaN(whole) ? '-' : groupDigits(String(whole || 0));
};

/** The whole part grouped, the decimals as they are; no text for no amount. */
export const convertAmountToComma = (value?: number | string | null) => {
  if (!value) return undefined;
  if (value === '0') return '0.00';
  const [whole = '', decimals] = String(value).split('.');
  return groupDigits(whole) + (decimals === undefined ? '' : `.${decimals}`);
};

/** What is missing shows as "-", without its unit. */
export const withUnit = (value: string, unit: string) => value && value + unit;

export const percent = (rate: string) => withUnit(rate, '%');

export const removeDecimalValuesFromAmount = (amount?: string | null) => (amount ?? '').replace(/\..*/, '');

const withoutCommas = (amount: unknown) => (typeof amount === 'string' ? amount.replaceAll(',', '') : '');

export const removeCommaAndConvertToNumber = (amount: unknown = '') => parseInt(withoutCommas(amount), 10) || 0;

export const removeCommaAndConvertToFloat = (amount: unknown = '') => parseFloat(withoutCommas(amount)) || 0;

const inTheirOrder = '०१२३४५६७८९٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹';

/** A number as the keypads of Hindi, Marathi or Arabic phones write it, in the digits 0 to 9. */
export const inPlainDigits = (text: string) =>
  text
    .replace(/[०-९٠-٩۰-۹]/g, (digit) => String(inTheirOrder.indexOf(digit) % 10))
    .replace(/٫/g, '.')
    .replace(/٬/g, ',');

/** What a phone completes or pastes ends with a blank that nobody sees. No address, number or code has any. */
export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** The number of a bank account, as it is grouped on a cheque or typed on another keypad. */
export const accountNumberIn = (text: string) => withoutBlanks(inPlainDigits(text));

/** A phone fills its own number in as +91 98450 31041: the ten digits of it. Whatever else it is stays as it is typed. */
export const mobileNumberIn = (text: string) => /^(?:\+91|0)?(\d{10})$/.exec(text.replace(/[^\d+]/g, ''))?.[1] ?? text;

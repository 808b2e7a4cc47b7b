const inTheirOrder = '०१२३४५६७८९٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹';

/** A number as the keypads of Hindi, Marathi or Arabic phones write it, in the digits 0 to 9. */
export const inPlainDigits = (text: string) =>
  text
    .replace(/[०-९٠-٩۰-۹]/g, (digit) => String(inTheirOrder.indexOf(digit) % 10))
    .replace(/٫/g, '.')
    .replace(/٬/g, ',');

/**
 * A number, a code or an e-mail address has no blanks, though papers group them, and phones complete a text with one that
 * nobody sees.
 */
export const codeIn = (text: string) => inPlainDigits(text).replace(/\s/g, '');

/** A phone fills its own number in as +91 98450 31041: the ten digits of it. Whatever else it is stays as it is typed. */
export const mobileNumberIn = (text: string) => /^(?:\+91|0)?(\d{10})$/.exec(text.replace(/[^\d+]/g, ''))?.[1] ?? text;

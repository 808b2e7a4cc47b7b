import { expect, test } from 'vitest';

import { codeIn, inPlainDigits, mobileNumberIn } from './typed';

test.each([
  ['₹ १२,३४५.६७', '₹ 12,345.67'],
  ['٠١٢٣٤٬٥٦٧٨٩٫٥', '01234,56789.5'],
  ['۴۵۶', '456'],
])('%s is %s', (typed, plain) => expect(inPlainDigits(typed)).toBe(plain));

test.each([
  ['1234 5678 9012', '123456789012'],
  [' AFXPN4521K ', 'AFXPN4521K'],
  ['१२३४\u00a05678', '12345678'],
])('the number or code "%s" is %s', (typed, code) => expect(codeIn(typed)).toBe(code));

test.each([
  ['+91 98450 31041', '9845031041'],
  ['+91-9845031041 ', '9845031041'],
  ['098450 31041', '9845031041'],
  // Copied from the phone's contacts, with marks that nobody sees.
  ['\u202a+91 98450 31041\u202c', '9845031041'],
  ['98450 31041', '9845031041'],
  ['+91 98450 3104', '+91 98450 3104'],
  ['+44 7700 900123', '+44 7700 900123'],
  // An Aadhaar number may begin like a number with its country code.
  ['919845031041', '919845031041'],
])('the phone number %s is %s', (typed, number) => expect(mobileNumberIn(typed)).toBe(number));

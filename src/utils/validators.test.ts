import { expect, test } from 'vitest';

import * as validators from './validators';

const cases: [keyof typeof validators, string[], string[]][] = [
  [
    'validateEmail',
    ['a@b.in', 'first.last@my-firm.co.in', '"any text"@b.in', 'मेल@b.in'],
    ['', 'a@b', 'a@b.i', 'a..b@c.in', ' a@b.in', 'a@b.in\n', 'a@b@c.in', 'a,b@c.in', 'a@.in'],
  ],
  ['validatePANCardNumber', ['ABCDE1234F', 'abcde1234f', 'Asha ABCDE1234F'], ['', 'ABCDE1234F ', 'ABCD1234F']],
  ['validateAadhaarNumber', ['123456789012', '1234567890123'], ['', '1234 5678 9012']],
  ['validateDOB', ['05/01/1990', '05/01/1990 or so', '99/99/0000'], ['', '5/1/1990', '05-01-1990']],
  ['validateNSEDate', ['05-Jan-2024', 'on 05-xyz-2024'], ['', '05-01-2024', '05/Jan/2024']],
  ['newValidateDOB', ['05-Jan/2024', '05/JAN/2024'], ['', '05-01-2024', '05-Jan-2024 ']],
  ['validateColorCode', ['#abc', '#AABBCC'], ['', '#abcd', '#aabbccdd', 'blue', '#abc\n']],
  ['validatePhoneNumber', ['9876543210'], ['', '+919876543210', '98765 43210', '98765432101']],
];

test.each(cases)('%s', (name, valid, invalid) => {
  const trueMeansValid = name === 'validateColorCode' || name === 'validatePhoneNumber';
  const accepts = (text?: string) => validators[name](text) === trueMeansValid;
  expect(valid.filter((text) => !accepts(text))).toEqual([]);
  expect([undefined, ...invalid].filter(accepts)).toEqual([]);
});

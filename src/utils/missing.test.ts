import { expect, test } from 'vitest';

import { removeDecimalValuesFromAmount } from './amounts';
import { updateURLFromHttpToHttps } from './links';
import { getShortCode } from './reports';
import { getReInvestmentData } from './schemeChoices';
import { getFieldName, getFirstLetterCapital } from './text';
import * as validators from './validators';

test('what a platform sends as null reads as an empty text, and is valid nowhere', () => {
  const helpers = [
    removeDecimalValuesFromAmount,
    updateURLFromHttpToHttps,
    getShortCode,
    getFieldName,
    getFirstLetterCapital,
  ];
  expect(helpers.map((help) => help(null))).toEqual(helpers.map(() => ''));
  expect(getReInvestmentData(null)).toEqual({});
  for (const validate of Object.values(validators)) expect(validate(null)).toBe(validate(''));
});

import { expect, test } from 'vitest';

import { brandStyles } from './brandStyles';
import { colors, updateConfigColors } from './colors';

test('styles are kept until the distributor’s colours arrive', () => {
  const styles = brandStyles(() => ({ button: { backgroundColor: colors.appPrimaryColor } }));
  const first = styles();
  expect(styles()).toBe(first);
  updateConfigColors('#123456');
  expect(styles().button.backgroundColor).toBe('#123456');
});

import { expect, test } from 'vitest';

import { colors } from './colors';
import { inkOn } from './contrast';
import { ground } from './ground';
import { textTones, type TextTone } from './text';

const tones = Object.keys(textTones) as TextTone[];

/** What has contrast enough needs no other ink. */
const isReadable = (tone: TextTone, on: string) => inkOn(on, textTones[tone]()) === textTones[tone]();

test.each([
  ['a card', colors.white, tones],
  ['a page', ground.page, tones.filter((tone) => tone !== 'gain' && tone !== 'loss')],
])('every text on %s can be read', (_, on, standing) =>
  expect(standing.filter((tone) => !isReadable(tone, on))).toEqual([]),
);

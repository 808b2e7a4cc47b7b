import { layout } from './layout';

// prettier-ignore
const steps = [
  'OnePoint', 'TwoPoint', 'ThreePoint', 'FourPoint', 'FivePoint',
  'SixPoint', 'SevenPoint', 'EigthPoint', 'NinePoint', 'TenPoint',
  'ElevenPoint', 'TwelvePoint', 'ThirteenPoint', 'FourteenPoint', 'FifteenPoint',
  'SixteenPoint', 'SeventeenPoint', 'EighteenPoint', 'NinteenPoint', 'TwentyPoint',
  'TwentyOnePoint', 'TwentyTwoPoint', 'TwentyThreePoint', 'TwentyFourPoint', 'TwentyFivePoint',
  'TwentySixPoint', 'TwentySevenPoint', 'TwentyEigthPoint', 'TwentyNinePoint', 'ThirtyPoint',
  'ThirtyOnePoint', 'ThirtyTwoPoint', 'ThirtyThreePoint', 'ThirtyFourPoint', 'ThirtyFivePoint',
  'ThirtySixPoint', 'ThirtySevenPoint', 'ThirtyEigthPoint', 'ThirtyNinePoint', 'FortyPoint',
  'FortyOnePoint', 'FortyTwoPoint', 'FortyThreePoint', 'FortyFourPoint', 'FortyFivePoint',
  'FortySixPoint', 'FortySevenPoint', 'FortyEigthPoint', 'FortyNinePoint', 'FiftyPoint',
  'FiftyOnePoint', 'FiftyTwoPoint', 'FiftyThreePoint', 'FiftyFourPoint', 'FiftyFivePoint',
  'FiftySixPoint', 'FiftySevenPoint', 'FiftyEigthPoint', 'FiftyNinePoint', 'SixtyPoint',
  'SixtyOnePoint', 'SixtyTwoPoint', 'SixtyThreePoint', 'SixtyFourPoint', 'SixtyFivePoint',
  'SixtySixPoint', 'SixtySevenPoint', 'SixtyEigth', 'SixtyNine', 'SeventyPoint',
  'SeventyOnePoint', 'SeventyTwoPoint', 'SeventyThreePoint', 'SeventyFourPoint', 'SeventyFivePoint',
  'SeventySixPoint', 'SeventySevenPoint', 'SeventyEigth', 'SeventyNine', 'EightyPoint',
  'EightyOnePoint', 'EightyTwoPoint', 'EightyThreePoint', 'EightyFourPoint', 'EightyFivePoint',
  'EightySixPoint', 'EightySevenPoint', 'EightyEigthPoint', 'EightyNinePoint', 'NintyPoint',
  'NintyOnePoint', 'NintyTwoPoint', 'NintyThreePoint', 'NintyFourPoint', 'NintyFivePoint',
  'NintySixPoint', 'NintySevenPoint', 'NintyEigthPoint', 'NintyNinePoint', 'HundardPoint',
] as const;

/**
 * The height that text sizes follow. A short phone would have letters too small to read, a desktop window giant ones.
 */
const height = Math.min(Math.max(layout.window.height, 770), 932);

/** Step N is N/7 per cent of the height, so that `TwelvePoint` is 14 on a phone 820 high. */
export const fontSize = Object.fromEntries(
  steps.map((step, index) => [step, ((index + 1) / 7 / 100) * height]),
) as Record<(typeof steps)[number], number>;

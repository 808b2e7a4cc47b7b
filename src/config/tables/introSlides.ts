/*
 * Holds the texts and picture names of the introduction, in the order of the array. The build flag
 * is read while the module loads, so all slides take their pictures from the same set.
 */
import { isOmbra } from '@/config/build';

const picture = (name: 'Goals' | 'Portfolio' | 'Invest' | 'Returns') =>
  isOmbra ? (`ombra${name}` as const) : (`intro${name}` as const);

/**
 * Union of the eight possible names, from `introGoals` to `ombraReturns`.
 */
export type IntroPicture = ReturnType<typeof picture>;

export const onboardingInstructionsList = [
  {
    title: 'Track Your Financial Goals!',
    subTitle: "Take a Bigger Picture of Your Life's Goal & Track The Achievement Status every day.",
    image: picture('Goals'),
  },
  {
    title: 'Family Portfolio Tracker!',
    subTitle: "Get Consolidated View of Family's Portfolio, Gain/Loss, CAGR & More…",
    image: picture('Portfolio'),
  },
  {
    title: 'Invest Online!',
    subTitle: 'Now Starting a Mutual Fund SIP is a 5 Seconds Task.',
    image: picture('Invest'),
  },
  {
    title: 'Boost Your Returns!',
    subTitle: 'Always Invest In Winning Fund, Get Insight of Your Portfolio.',
    image: picture('Returns'),
  },
];

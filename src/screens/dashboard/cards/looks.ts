import type { colors } from '@/theme/colors';

type Colour = keyof typeof colors;

/**
 * What differs between the layouts that show the same card. Sizes are parts of the window's width; colours are
 * named, because the brand's can still change while the app starts.
 */
export interface Looks {
  familyReport: {
    dayChange: string;
    gain: Colour;
    loss: Colour;
    rise: Colour;
    fall: Colour;
    chart: { type: 'column' | 'line'; background: Colour; labels: Colour };
  };
  vendrel: { balance: string };
  recommendedFunds: { tile: number; picture: number };
  calculator: { investment: Colour; result: Colour };
  goals: { tile: number; picture: number; nameLines: number };
}

export const looks = {
  default: {
    familyReport: {
      dayChange: 'Day Change: ',
      gain: 'textGreen',
      loss: 'appRed',
      rise: 'appGreen',
      fall: 'appRed',
      chart: { type: 'column', background: 'white', labels: 'black' },
    },
    vendrel: { balance: 'Available Balance' },
    recommendedFunds: { tile: 0.22, picture: 0.1 },
    calculator: { investment: 'graphInvest', result: 'graphReturn' },
    goals: { tile: 0.4, picture: 0.2, nameLines: 1 },
  },
} satisfies Record<string, Looks>;

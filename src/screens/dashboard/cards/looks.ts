import type { colors } from '@/theme/colors';

type Colour = keyof typeof colors;

/**
 * What differs where two layouts show the same card: each hands its own row to the cards and to their rules. A layout
 * that arranges a card otherwise has a view of its own over the same rules. Sizes are parts of the window's width;
 * colours are named, because the brand's can still change while the app starts.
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
      gain: 'laPalma',
      loss: 'appRed',
      rise: 'laPalma',
      fall: 'appRed',
      chart: { type: 'column', background: 'white', labels: 'black' },
    },
    vendrel: { balance: 'Available Balance' },
    recommendedFunds: { tile: 0.22, picture: 0.1 },
    calculator: { investment: 'graphInvest', result: 'graphReturn' },
    goals: { tile: 0.4, picture: 0.2, nameLines: 1 },
  },
} satisfies Record<string, Looks>;

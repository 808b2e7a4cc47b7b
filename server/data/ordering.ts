import { schemes, type Scheme, type SchemeKey } from './schemes';

/** What an exchange asks of orders for a scheme. */
export interface OrderTerms {
  /** Some funds take instalments only. */
  takesLumpsum: boolean;
  takesSIP: boolean;
  /** Rupees, for a new folio and for a held one. */
  least: number;
  leastMore: number;
  stars: number;
  likes: number;
}

const terms = (stars: number, likes: number, more: Partial<OrderTerms> = {}): OrderTerms => ({
  takesLumpsum: true,
  takesSIP: true,
  least: 5000,
  leastMore: 1000,
  stars,
  likes,
  ...more,
});

const orderTerms: Record<SchemeKey, OrderTerms> = {
  largeCap: terms(4, 128),
  flexiCap: terms(5, 214),
  midCap: terms(4.5, 96),
  smallCap: terms(4, 71, { takesLumpsum: false }),
  taxSaver: terms(3, 40, { least: 500, leastMore: 500 }),
  index: terms(3, 1, { least: 1000 }),
  transport: terms(1, 0, { takesSIP: false }),
  balanced: terms(4, 55),
  shortTerm: terms(3, 12),
  liquid: terms(3, 8, { least: 10000 }),
};

/** A scheme's terms, whichever of its options it is. New offers have none but their minimum. */
export function termsOf({ code }: Scheme): OrderTerms {
  const known = Object.entries(orderTerms).find(([key]) => code.startsWith(schemes[key as SchemeKey].code));
  const least = newOffers.find((offer) => offer.code === code)?.least;
  return known?.[1] ?? terms(0, 0, { least, leastMore: least });
}

/** The kinds of scheme from which the distributor has chosen some. */
export const chosenSchemes: { id: number; name: string; schemes: SchemeKey[] }[] = [
  { id: 11, name: 'Steady growth', schemes: ['largeCap', 'flexiCap', 'balanced'] },
  { id: 12, name: 'High growth', schemes: ['midCap', 'smallCap', 'transport'] },
  { id: 13, name: 'Tax saving', schemes: ['taxSaver'] },
  { id: 14, name: 'Short term', schemes: ['shortTerm', 'liquid'] },
];

/** Schemes that can be bought for the first time. Their units cost ten rupees until trading begins. */
export const newOffers: (Scheme & { least: number; from: number; until: number })[] = [
  {
    ...schemes.index,
    code: 'TRV271',
    name: 'Triveni Next 50 Index Fund - Growth',
    nav: 10,
    today: 0,
    least: 1000,
    from: -6,
    until: 8,
  },
  {
    ...schemes.balanced,
    code: 'NLG622',
    name: 'Neelgiri Multi Asset Fund - Growth',
    fundHouse: 'Neelgiri',
    nav: 10,
    today: 0,
    least: 5000,
    from: -2,
    until: 12,
  },
];

/** Days of the month on which plans may run. */
export const sipDays = [1, 5, 7, 10, 15, 20, 25];

export const sipLimits = { least: 500, most: 999999, leastCount: 12, mostCount: 1188 };

/** What may be sold or moved at least, in rupees and in units. */
export const exitTerms = { least: 500, leastUnits: 1 };

/** What BSE takes for transfers within a fund house. */
export const transferTerms = { frequencies: ['DAILY', 'WEEKLY', 'MONTHLY'], least: 1000, leastCount: 6 };

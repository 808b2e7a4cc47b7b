/*
 * Holds one row of looks for each layout and picks the layout's name. Rows are put together from
 * shared parts, with later keys overriding earlier ones, and the compiler checks each against
 * `Looks`. `layoutFor` gives back only a key of the table; the cards and their rules then take the
 * part of that row which concerns them.
 */
import { SOLVANE_CLIENTS, appCustomizationClient } from '@/config/build';
import type { LayoutNames } from '@/session/appState';
import type { colors } from '@/theme/colors';

/**
 * Only the names of existing colours pass, so a misspelt one fails to compile.
 */
type Colour = keyof typeof colors;

/**
 * What differs where two layouts show the same card: each hands its own row to the cards and to their rules. A layout
 * that arranges a card otherwise has a view of its own over the same rules. Sizes are parts of the window's width;
 * colours are named, because the brand's can still change while the app runs.
 */
export interface Looks {
  familyReport: {
    /**
     * The label with its own punctuation and spaces, which differ from row to row.
     */
    dayChange: string;
    /** What the family's value stands on: its colours become as light or dark as it takes to be read there. */
    ground: Colour;
    /**
     * Taken when the current value is at least the invested amount; otherwise `loss` is.
     */
    gain: Colour;
    loss: Colour;
    /** What the day's change stands on, and the colour of a rise there. */
    panel: Colour;
    rise: Colour;
    /**
     * `labels` has to be readable on `background`: the dark grounds in the table go with white,
     * the light ones with dark labels.
     */
    chart: { type: 'column' | 'line' | 'area'; background: Colour; labels: Colour };
    /** Elsewhere the build decides. */
    hasLiveSIPs?: boolean;
  };
  /**
   * Only the `ombra` row sets the two optional fields.
   */
  allocation: { title: string; background?: Colour; isBrown?: boolean };
  vendrel: {
    balance: string;
    withdrawal: string;
    panel?: 'deepBlue' | 'darkGreen' | 'brand';
    /**
     * Only `dashboard1` sets it, and to false. A plain truth test would not tell that from a row
     * that leaves it out.
     */
    hasTitle?: boolean;
  };
  recommendedFunds: {
    title: string;
    /**
     * Sets how many tiles may share a row, not their final width: 0.26 allows three, 0.22 four.
     * The tiles are then widened to fill the row.
     */
    tile: number;
    /**
     * Taken straight from the window's width, so 0.12 of 400 is 48 each way.
     */
    picture: number;
    tint?: Colour;
    /** Of each tile; without it they share a white card. */
    face?: 'grey' | 'brand' | 'framed';
  };
  calculator: {
    title: string;
    /**
     * Colours the columns of the amount put in, which are equally high for all four ways of
     * saving; `result` colours what each grows to.
     */
    investment: Colour;
    result: Colour;
    slider: Colour;
    years: string;
    /** Elsewhere the slider alone sets them. */
    typesYears?: boolean;
    hasAreas?: boolean;
    description: string;
    note: string;
  };
  goals: {
    title: string;
    /**
     * The tile's width; at 0.7 the next tile shows only in part. Tiles without faces take it as
     * their least height too.
     */
    tile: number;
    /**
     * Also part of the window, not of the tile: 0.2 beside a tile of 0.4 fills half the tile's
     * width.
     */
    picture: number;
    /**
     * A longer name is cut off after this many lines.
     */
    nameLines: number;
    /** Each tile is a card of its own. */
    hasFaces?: boolean;
    /**
     * Half the picture stands above the tile, which gets a top margin of the same size to make
     * room.
     */
    pictureOverEdge?: boolean;
    /**
     * Read by `ColumnGoal` alone; the other tiles have a fixed order.
     */
    wordFirst?: boolean;
  };
}

/**
 * `satisfies` checks these parts but keeps them as present and their colours as exact names.
 * Annotated as `Partial<Looks>`, they would count as possibly missing, and the rows that spread
 * them would no longer compile. The `ombra` row does not use them, so a change here leaves it as
 * it is.
 */
const common = {
  allocation: { title: 'Family Member Allocation' },
  calculator: {
    title: 'Return Calculator',
    investment: 'appPrimaryColor',
    result: 'appSecondryColor',
    slider: 'appPrimaryColor',
    years: ' year',
    description:
      "Mutual funds are specifically designed from the perspective of diversifying your portfolio considering risk appetite of every kind. Mutual funds are also inflation-beating instruments, definitely a great advantage over FD's and PPFs.\n\nAssumed returns: Saving a/c: 3.25%, FD: 5.90%, PPF: 7.10%, Mutual Funds(Equity): 12%.\n",
    note: 'Note: Mutual funds returns are subject to market risk, please read the offer document carefully before investing.',
  },
} satisfies Partial<Looks>;

/**
 * Starting values for the numbered layouts and the usual one; a row that wants other sizes writes
 * them after the spread.
 */
const funds = { title: 'Top Performing Funds', tile: 0.26, picture: 0.12 };

/**
 * Spreading goes one level deep. That is why `dashboard` spreads `common.calculator` again inside
 * its own `calculator`: without that, title, description and note would be lost.
 */
export const looks = {
  dashboard: {
    ...common,
    familyReport: {
      dayChange: 'Day Change: ',
      ground: 'white',
      gain: 'laPalma',
      loss: 'appRed',
      panel: 'white',
      rise: 'laPalma',
      chart: { type: 'column', background: 'white', labels: 'black' },
    },
    vendrel: { balance: 'Available Balance', withdrawal: 'Instant Withdrawal' },
    recommendedFunds: { ...funds, tile: 0.22, picture: 0.1 },
    calculator: {
      ...common.calculator,
      investment: 'graphInvest',
      result: 'graphReturn',
      slider: 'graphInvest',
      years: ' years',
    },
    goals: { title: 'My Goals', tile: 0.4, picture: 0.2, nameLines: 1 },
  },
  dashboard1: {
    ...common,
    familyReport: {
      dayChange: 'Day Change',
      ground: 'cloudBurst',
      gain: 'positiveGreen',
      loss: 'appRed',
      panel: 'cloudBurst',
      rise: 'positiveGreen',
      chart: { type: 'column', background: 'cloudBurst', labels: 'white' },
    },
    vendrel: { balance: 'Available Balance', withdrawal: 'Instant Withdrawal', panel: 'deepBlue', hasTitle: false },
    recommendedFunds: { ...funds, picture: 0.15, tint: 'appSecondryColor' },
    goals: { title: 'My Goals', tile: 0.7, picture: 0.2, nameLines: 3, hasFaces: true },
  },
  dashboard2: {
    ...common,
    familyReport: {
      dayChange: 'Day Change: ',
      ground: 'gableGreen',
      gain: 'positiveGreen',
      loss: 'appRed',
      panel: 'gableGreen',
      rise: 'positiveGreen',
      chart: { type: 'line', background: 'gableGreen', labels: 'white' },
    },
    vendrel: { balance: 'Available Balance', withdrawal: 'Instant Withdrawal', panel: 'darkGreen' },
    recommendedFunds: { ...funds, tint: 'appSecondryColor', face: 'grey' },
    goals: { title: 'My Goals', tile: 0.4, picture: 0.2, nameLines: 2, hasFaces: true },
  },
  dashboard3: {
    ...common,
    familyReport: {
      dayChange: 'Day Change: ',
      ground: 'white',
      gain: 'laPalma',
      loss: 'appRed',
      panel: 'white',
      rise: 'laPalma',
      chart: { type: 'column', background: 'white', labels: 'black' },
    },
    vendrel: { balance: 'Current Balance', withdrawal: 'Instant Withdrawal', panel: 'brand' },
    recommendedFunds: { ...funds, tint: 'appSecondryColor', face: 'grey' },
    goals: { title: 'My Goals', tile: 0.6, picture: 0.15, nameLines: 3, hasFaces: true },
  },
  dashboard4: {
    ...common,
    familyReport: {
      dayChange: 'Day Change',
      ground: 'greenWhite',
      gain: 'black',
      loss: 'loaderRed',
      panel: 'white',
      rise: 'laPalma',
      chart: { type: 'line', background: 'greenWhite', labels: 'black' },
    },
    vendrel: { balance: 'Current Balance', withdrawal: 'Withdrawal' },
    recommendedFunds: { ...funds, tint: 'appPrimaryColor', face: 'brand' },
    goals: { title: 'My Goals', tile: 0.35, picture: 0.15, nameLines: 3, hasFaces: true, wordFirst: true },
  },
  dashboard5: {
    ...common,
    familyReport: {
      dayChange: 'Day Change:  ',
      ground: 'white',
      gain: 'laPalma',
      loss: 'appRed',
      panel: 'white',
      rise: 'laPalma',
      chart: { type: 'column', background: 'white', labels: 'black' },
    },
    vendrel: { balance: 'Current Balance', withdrawal: 'WITHDRAWAL' },
    recommendedFunds: { ...funds, tint: 'appPrimaryColor', face: 'brand' },
    goals: {
      title: 'My Goals',
      tile: 0.35,
      picture: 0.15,
      nameLines: 3,
      hasFaces: true,
      wordFirst: true,
      pictureOverEdge: true,
    },
  },
  ombra: {
    familyReport: {
      dayChange: 'Day Change: ',
      ground: 'lightGarfield',
      gain: 'cynicalBlack',
      loss: 'appRed',
      panel: 'white',
      rise: 'laPalma',
      chart: { type: 'area', background: 'doctor', labels: 'cynicalBlack' },
      hasLiveSIPs: true,
    },
    allocation: { title: 'Family Investment Overview', background: 'doctor', isBrown: true },
    vendrel: { balance: '', withdrawal: 'WITHDRAWAL' },
    recommendedFunds: { title: 'Optimize Gains with Leading Funds', tile: 0.27, picture: 0.09, face: 'framed' },
    calculator: {
      title: 'Quick Return Estimator',
      investment: 'cynicalBlack',
      result: 'garfield',
      slider: 'appPrimaryColor',
      years: 'Years',
      typesYears: true,
      hasAreas: true,
      description:
        'Crafted for portfolio diversification, mutual funds cater to diverse risk appetites. They excel as inflation-beating instruments, outshining FDs and PPF.',
      note: '* Mutual funds returns are subject to market risk, please read the offer document carefully before investing.',
    },
    goals: { title: 'My Financial Aspirations', tile: 0.8, picture: 0.2, nameLines: 2, hasFaces: true },
  },
} satisfies Record<string, Looks>;

/**
 * Grows with the table, but a new numbered row is reached only once the pattern in `layoutFor`
 * lets its name through.
 */
export type LayoutName = keyof typeof looks;

/** The Ombra firm has a layout of its own; everybody else's follows the distributor, and an unknown name the usual one. */
export function layoutFor(
  { dashboardScreen }: Pick<LayoutNames, 'dashboardScreen'>,
  client = appCustomizationClient,
): LayoutName {
  // Comes before the name is looked at, so 'dashboard3' in Ombra's build still gives 'ombra'.
  if (client === SOLVANE_CLIENTS.OMBRA) return 'ombra';
  // The anchors and the single digit keep out names such as 'dashboard12' or 'Dashboard3'. Plain
  // 'dashboard' does not match either, but ends at the same layout.
  const isKnown = /^dashboard[1-5]$/.test(dashboardScreen);
  // The cast is not checked by the compiler: a number allowed by the pattern without a row in
  // `looks` would leave the cards without a look.
  return isKnown ? (dashboardScreen as LayoutName) : 'dashboard';
}

import { rupeeSymbol } from '@/config/symbols';

import type { HomeScreen, VendrelStatus } from '../layoutProps';

export const balanceText = ({ totalAmt }: VendrelStatus) => (totalAmt ? `${rupeeSymbol}${totalAmt}` : '-');

/** What the web view of the service takes along; it asks the home screen for the new balance when it closes. */
export const withdrawalPage = ({ atm_url }: VendrelStatus, home: HomeScreen) => ({
  title: 'Vendrel',
  url: atm_url,
  dashboardRef: home,
});

export const passbookPage = ({ passbook_url }: VendrelStatus, home: HomeScreen) => ({
  title: 'Passbook',
  url: passbook_url,
  dashboardRef: home,
});

const edge = 100;

/** Whether a thumb dragged from the middle of the window has come close enough to either side. */
export const isAtEdge = (distance: number, windowWidth: number) => Math.abs(distance) > windowWidth / 2 - edge;

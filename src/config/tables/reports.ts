/** The portfolio's tabs, in their order. */
export const portfoliTabNames = {
  MFReports: 'MF Reports',
  WealthReports: 'Wealth Reports',
  LiveSIP: 'Live SIP',
  MFPAndL: 'MF P&L',
  Transactions: 'Transactions',
  UpcomingEvents: 'Upcoming Events',
} as const;

/** Whether the dashboard's family card has a strip of live SIPs. */
export const showLiveSip: boolean = false;

/** How the platform names the place of the family's head. */
export const familyHead = 'Family Head';

/** Assumed returns in percent a year. */
export const returnCalculatorRate = { savingRate: 3.25, fdRate: 5.9, ppfRate: 7.1, mfRate: 12 };

import { rupeesOf } from '@/utils/money';

import type { VendrelStatus } from '../../layoutProps';

export const balanceText = ({ totalAmt }: VendrelStatus) => rupeesOf(totalAmt, '-');

/** A missing name keeps its line, so that nothing moves when it comes. */
export const holderText = ({ name }: VendrelStatus) => name || ' ';

export const withdrawalPage = ({ atm_url }: VendrelStatus) => ({ title: 'Vendrel', url: atm_url });

export const passbookPage = ({ passbook_url }: VendrelStatus) => ({ title: 'Passbook', url: passbook_url });

const edge = 100;

/** Whether a thumb dragged from the middle of the window has come close enough to either side. */
export const isAtEdge = (distance: number, windowWidth: number) => Math.abs(distance) > windowWidth / 2 - edge;

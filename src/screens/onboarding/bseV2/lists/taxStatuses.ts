import { codes } from './codes';

const rows = (type: string, isResident: 'Y' | 'N', isMinor: 'Y' | 'N', text: string) =>
  codes(text).map((row) => ({ ...row, type, isResident, isMinor }));

/** Who may hold investments, in the order of the codes. */
export const taxStatuses = [
  ...rows('Individual', 'Y', 'N', '01=Individual'),
  ...rows('Individual', 'Y', 'Y', '02=On behalf of minor'),
  ...rows(
    'Non-Individual',
    'Y',
    'N',
    `03=HUF | 04=Company | 05=AOP | 06=Partnership Firm | 07=Body Corporate | 08=Trust | 09=Society | 10=Others |
    12=DFI | 13=Sole Proprietorship | 31=Provident Fund | 32=Super Annuation Fund | 33=Gratuity Fund |
    34=Pension Fund | 36=Mutual Funds FOF Schemes | 37=NPS Trust | 47=LLP | 48=Non-Profit organization [NPO] |
    51=Public Limited Company | 52=Private Limited Company | 53=Unlisted Company | 54=Mutual Funds |
    58=Financial Institutions | 59=Body of Individuals | 60=Insurance Company | 72=Government Body |
    73=Defense Establishment | 74=Non - Government Organisation | 75=Bank/Co-Operative Bank |
    76=Artificial Juridical person`,
  ),
  ...rows(
    'Non-Individual',
    'N',
    'N',
    `11=NRI-Others | 22=OCB | 23=FII | 25=Overseas Corp. Body - Others | 27=NRI - HUF (NRO) | 29=NRI - HUF (NRE) |
    38=Global Development Network | 39=FCRA | 43=QFI - Corporate | 44=QFI - Pension Funds | 45=QFI - Hedge Funds |
    46=QFI - Mutual Funds | 55=FPI - Category I | 56=FPI - Category II | 57=FPI - Category III`,
  ),
  ...rows(
    'Individual',
    'N',
    'N',
    `21=NRE | 24=NRO | 41=QFI - Individual | 61=OCI - Repatriation | 62=OCI - Non Repatriation |
    70=Person of Indian Origin | 77=Seafarer NRE | 78=Seafarer NRO`,
  ),
  ...rows('Individual', 'N', 'Y', '26=NRI Child | 28=NRI - Minor (NRO) | 42=QFI - Minors'),
].sort((one, other) => Number(one.code) - Number(other.code));

/** A fund that opens for the first time; until it does, clients may need a folio with its house. */
export interface Offer {
  id: string;
  name: string;
  picture: string;
  fundHouse: string;
  /** It takes orders without a folio. */
  isSmart: boolean;
}

export const offers: Offer[] = [
  {
    id: 'manufacturing',
    name: 'Triveni Manufacturing Fund',
    picture: 'offer-manufacturing.svg',
    fundHouse: 'Triveni',
    isSmart: false,
  },
  {
    id: 'target-2031',
    name: 'Sahyadri Target 2031 Fund',
    picture: 'offer-target.svg',
    fundHouse: 'Sahyadri',
    isSmart: true,
  },
];

import type { Scheme } from './schemes';

/** What funds lend to, and whom they own a part of; invented, all of them. */
export interface Holding {
  name: string;
  sector: string;
}

const company = (name: string, sector: string): Holding => ({ name, sector });

const large = [
  company('Meghdoot Bank', 'Banks'),
  company('Saptagiri Software', 'Information Technology'),
  company('Indravati Power', 'Energy'),
  company('Nakshatra Telecom', 'Telecom'),
  company('Arunodaya Motors', 'Automobiles'),
  company('Swarnim Finance', 'Financial Services'),
  company('Amrit Foods', 'Consumer Goods'),
  company('Himadri Pharma', 'Healthcare'),
];

const small = [
  company('Dhruva Retail', 'Retail'),
  company('Rewa Chemicals', 'Chemicals'),
  company('Tungabhadra Steel', 'Metals'),
  company('Kanchan Cements', 'Construction'),
  company('Vaidehi Hospitals', 'Healthcare'),
  company('Malhar Electronics', 'Information Technology'),
];

const transport = [
  company('Garuda Logistics', 'Transport'),
  company('Varuna Shipping', 'Transport'),
  company('Arunodaya Motors', 'Automobiles'),
  company('Pushpak Airways', 'Transport'),
  company('Setu Highways', 'Construction'),
];

const loans = [
  company('Government of India 2033', 'Government'),
  company('Treasury Bills of 91 days', 'Government'),
  company('Meghdoot Bank Deposit', 'Banks'),
  company('Swarnim Finance Bonds 2028', 'Financial Services'),
  company('Indravati Power Bonds 2029', 'Energy'),
];

const companiesFor: Record<string, Holding[]> = { 'Mid Cap': small, 'Small Cap': small, Thematic: transport };

/** In per cent of the part that is spread over them. */
const weights = [14, 12, 11, 9, 8, 7, 6, 5];

const spread = (holdings: Holding[], part: number) =>
  holdings.map((holding, place) => ({ ...holding, share: (weights[place] * part) / 100 }));

/** A fund's largest holdings, each with its share of the fund in per cent. */
export const holdingsOf = ({ category, split }: Scheme) => ({
  equity: split.equity ? spread(companiesFor[category] ?? large, split.equity) : [],
  debt: split.debt ? spread(loans, split.debt) : [],
});

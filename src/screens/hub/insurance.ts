import type { ClientContent } from '@/config/brand';

const products = ['Travel', 'Health', 'Term', 'Car', 'Investment', 'Pension', 'Child', 'Bike', 'Group Term'] as const;

/** One page of the partner's portal for all products: the token alone tells it which one is meant. */
export const insuranceLinks = ({ host, tokens, website }: NonNullable<ClientContent['insurance']> = noPartner) => [
  ...products.map((title) => ({ title, url: `https://${host}/ignew/Partners/index.html?${tokens[title] ?? ''}` })),
  { title: 'Pay Premium Online' as const, url: website },
];

export type InsuranceTitle = ReturnType<typeof insuranceLinks>[number]['title'];

const noPartner = { host: '', tokens: {}, website: '' };

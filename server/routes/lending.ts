import { refused, type Endpoints } from '../endpoint';

const under = '/kestraN/duzoze/v1';

/** Lending through the platform's partner. */
export const lending: Endpoints = {
  [`${under}/fetch-ldc-cp-details`]: () => refused('This distributor has no agreement with the lending partner.'),
};

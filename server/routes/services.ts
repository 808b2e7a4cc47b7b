import { accepted, forClient, type Endpoints } from '../endpoint';
import { readPhoneTime } from '../phoneTime';

const members = (...codes: string[]) => Object.fromEntries(codes.map((code) => [code, true]));

/** Small services that several screens share. */
export const services: Endpoints = {
  '/api/api/data-available': forClient('arn_id', 'client_id', (client, { fields, state }) => ({
    status: state.changedAt(client) > readPhoneTime(fields.text('last_updated_date')) ? 1 : 0,
  })),

  'GET /kestraN/app/app-master-data': () =>
    accepted({ links: { camsOnlineCASRequestLink: 'https://registrar.example.com/consolidated-account-statement' } }),

  'GET /kestraN/mutual-fund/bse/moh-master': () =>
    accepted({
      singleHoldingNature: members('Single', 'SI', 'SINGLY', 'S', 'single'),
      jointHoldingNature: members('JO', 'Joint', 'J', 'JOINTLY', 'join', 'joint'),
      anyoneSurvivorHoldingNature: members(
        'AS',
        'Anyone or Survivor',
        'EITHER OR SURVIVOR',
        'E',
        'anyone or survivor',
        'survivor',
        'ES',
      ),
    }),
};

/*
 * Answers three small questions: whether a client's data changed, where to ask for an account
 * statement, and which spellings of a holding mean single, joint or survivor. The phone sends the
 * time of its last update, and `status` is 1 only when `changedAt` is later; an equal time gives
 * 0.
 */
import { accepted, forClient, takes, type Endpoints } from '../endpoint';
import { readPhoneTime } from '../phoneTime';
import { clientBy, form, nothing, text } from '../takes';

/**
 * Makes a lookup table: `members('JO', 'J')` gives `{ JO: true, J: true }`.
 */
const members = (...codes: string[]) => Object.fromEntries(codes.map((code) => [code, true]));

/** Small services that several screens share. */
export const services: Endpoints = {
  '/api/api/data-available': takes(
    form({ ...clientBy('arn_id', 'client_id'), last_updated_date: text }),
    forClient('arn_id', 'client_id', (client, { fields, state }) => ({
      status: state.changedAt(client) > readPhoneTime(fields.text('last_updated_date')) ? 1 : 0,
    })),
  ),

  'GET /kestraN/app/app-master-data': takes(nothing, () =>
    accepted({ links: { camsOnlineCASRequestLink: 'https://registrar.example.com/consolidated-account-statement' } }),
  ),

  'GET /kestraN/mutual-fund/bse/moh-master': takes(nothing, () =>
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
  ),
};

import type { Endpoints } from '../endpoint';

import { access } from './access';
import { account } from './account';
import { services } from './services';
import { setUp } from './setUp';

/** Every endpoint that the platform answers, one file for each area. */
export const endpoints: Endpoints = { ...setUp, ...access, ...account, ...services };

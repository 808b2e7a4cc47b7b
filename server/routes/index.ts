import type { Endpoints } from '../endpoint';

import { access } from './access';
import { account } from './account';
import { content } from './content';
import { dashboard } from './dashboard';
import { portfolio } from './portfolio';
import { services } from './services';
import { setUp } from './setUp';
import { vendrel } from './vendrel';

/** Every endpoint that the platform answers, one file for each area. */
export const endpoints: Endpoints = {
  ...setUp,
  ...access,
  ...account,
  ...services,
  ...dashboard,
  ...vendrel,
  ...portfolio,
  ...content,
};

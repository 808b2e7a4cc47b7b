import type { Endpoints } from '../endpoint';

import { access } from './access';
import { account } from './account';
import { activity } from './activity';
import { content } from './content';
import { dashboard } from './dashboard';
import { invest } from './invest';
import { equity } from './equity';
import { goals } from './goals';
import { mfu } from './mfu';
import { nseOrders } from './nseOrders';
import { nseRegistration } from './nseRegistration';
import { nseSchemes } from './nseSchemes';
import { offers } from './offers';
import { heldAway } from './heldAway';
import { lending } from './lending';
import { loans } from './loans';
import { kyc } from './kyc';
import { mandates } from './mandates';
import { member } from './member';
import { onboarding } from './onboarding';
import { partners } from './partners';
import { portfolio } from './portfolio';
import { reportOrders } from './reportOrders';
import { services } from './services';
import { setUp } from './setUp';
import { support } from './support';
import { tax } from './tax';
import { twinOrders } from './twinOrders';
import { twinSchemes } from './twinSchemes';
import { vendrel } from './vendrel';
import { wealth } from './wealth';

/** Every endpoint that the platform answers, one file for each area. */
export const endpoints: Endpoints = {
  ...setUp,
  ...access,
  ...account,
  ...services,
  ...support,
  ...tax,
  ...dashboard,
  ...vendrel,
  ...offers,
  ...goals,
  ...heldAway,
  ...portfolio,
  ...member,
  ...activity,
  ...wealth,
  ...content,
  ...kyc,
  ...onboarding,
  ...nseRegistration,
  ...invest,
  ...mfu,
  ...lending,
  ...loans,
  ...partners,
  ...equity,
  ...twinSchemes,
  ...mandates,
  ...twinOrders,
  ...nseSchemes,
  ...nseOrders,
  ...reportOrders,
};

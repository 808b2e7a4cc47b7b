/*
 * Tells the app which exchanges are open to a client and whether orders may be placed there. Both
 * answers rest on client.mayOrder, which governs purchases and redemptions alike. The first covers
 * several exchanges at once and adds the NPS links; the second is for MFU and first requires a
 * registration there.
 */
import { accepted, forClient, refused, takes, type Endpoints } from '../endpoint';
import { digits, either, form, json, who, whole } from '../takes';

/** Through which exchanges a client may invest. */
export const invest: Endpoints = {
  '/api/api/get-robo-app-nse-bse-setting-data-arnid-and-clientwise': takes(
    form(who),
    forClient('arnId', 'clientId', (client, { outside }) => {
      // One flag fills each desk setting below, as the number 1 or 0. The MFU endpoint sends the
      // same permission as the text "1" or "0", so the two are not interchangeable.
      const flag = client.mayOrder ? 1 : 0;
      return accepted({
        bseData: { bseAllowToArnId: 1, bseClientDeskSetting: flag, bseClientDeskRedemptionSetting: flag },
        nseData: {
          nseAllowToArnId: 1,
          nseClientDeskSetting: flag,
          nseClientDeskRedemptionSetting: flag,
          nseClientIinActiveStatusSetting: 1,
          nseClientIinMsgStatusSetting: '',
        },
        icexData: { icexAllowToArnId: 1, icexClientDeskSetting: flag, icexClientDeskRedemptionSetting: flag },
        npsData: {
          npsAllowToArnId: 1,
          subscriberLink: `${outside}/nps/registration`,
          npsAdditionalPurchaseLink: `${outside}/nps/contribution`,
          npsSIPLink: `${outside}/nps/sip`,
        },
      });
    }),
  ),

  '/kestraN/mfu/v1/transaction/client-enable-disable': takes(
    json({ arn_id: whole, client_id: either(digits, whole) }),
    forClient('arn_id', 'client_id', (client, { state }) =>
      state.registrations.some((registration) => registration.client === client.id && registration.exchange === 'MFU')
        ? accepted({ allow_txn: client.mayOrder ? '1' : '0', allow_redemption: client.mayOrder ? '1' : '0' })
        : refused('This client is not registered with MFU.'),
    ),
  ),
};

/*
 * Builds one flat list of event rows at import time, taking the order and plan states from orders
 * and parsing the remaining groups in place. The order states are first adjusted, then each group
 * passes through a helper that puts its label before the names. Codes stay bare, so the label in
 * the name is what shows a reader the group. A state added to either lifecycle list turns up here
 * without further work.
 */
import { codes, type Code } from './codes';
import { orders } from './orders';

/**
 * Returns new rows, since the same row objects also stand in the lists of orders and must keep
 * their plain names there.
 */
const group = (prefix: string, rows: Code[]) => rows.map(({ code, name }) => ({ code, name: `${prefix}: ${name}` }));

/** An order's own states, with two that only its events know. */
const ofOrders = orders.order_lifecycle_status
  .filter(({ code }) => code !== 'sxp_order_triggered')
  .flatMap((row) => {
    // The lifecycle name of this state, "Order Sent to RTA", goes to the separate sent_to_rta
    // event below, so this one needs another name to stay distinguishable.
    if (row.code === 'queued_for_rta') return [{ ...row, name: 'Order queued to RTA' }];
    if (row.code === 'rta_error') return [row, { code: 'sent_to_rta', name: 'Order Sent to RTA' }];
    if (row.code === 'rta_resp_rcvd') return [row, { code: 'units_payout_sent', name: 'Order units allocated to UCC' }];
    return [row];
  });

const ofPlans = orders.sxp_lifecycle_status;

/** What the exchange tells of by itself. */
export const events = [
  ...group('Order', ofOrders),
  ...group('SxP', [
    ...ofPlans.slice(0, 1),
    { code: 'sxp_order_triggered', name: 'SxP order Triggered' },
    ...ofPlans.slice(1),
  ]),
  ...group(
    'NFT',
    codes(`
      nft_contact=NFT Contact change event | nft_nominee=NFT Nominee change event |
      nft_bank_acc=NFT Bank Account change event
    `),
  ),
  ...group(
    'UCC',
    codes(`
      PENDING_VERIFICATION=Pending for verification | ucc_bank_acc=Bank account verification related event |
      ucc_dp_acc=DP account verification related event | ucc_pan_verification=PAN verification related event |
      ucc_kyc_verification=KYC verification related event | ucc_elog_verification=ELOG verification related event |
      ucc_auth_nominee=Nominee Authentication related event | ucc_auth_ucc=UCC Authentication related event |
      ucc_auth_elog=ELOG Authentication related event | ACTIVE=When the UCC is activated.
    `),
  ),
  ...group(
    'Mandate',
    codes(`
      Initiated=Mandate registered by Exchange | Active=Mandate Register |
      investor_auth_awaited=Mandate cancel 2FA is pending | cancelled_by_member=Mandate cancel If 2FA is accepted |
      scan_upload_pending=If scan upload is pending | rejected=If rejected from agency |
      in_process_agency=Is in the process from agency
    `),
  ),
  ...group(
    'Payment Gateway',
    codes(`
      agency_pending=Payment request is sent to an Agency, waiting for response. |
      agency_inprocess=Payment request is in process at agency's end | agency_approved=Payment is approved by an agency. |
      agency_rejected=Payment is rejected by an agency. | agency_cancelled=Payment is cancelled by an agency.
    `),
  ),
];

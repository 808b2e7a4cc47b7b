import { brand } from '@/config/brand';
import { localServer } from '@/platform/localServer';

/** How far a distributor or a client has come with the equity partner. */
export const fabitOnboardStatus = {
  inProcess: { status: 'In Progress' },
  rejected: { status: 'Rejected' },
  approved: { status: 'Approved' },
  pendingUcc: { status: 'pending UCC' },
  uccCompleted: 'UCC Completed',
  notApplied: { status: 'client is not onboarded' },
} as const;

/** The exchange's page of offer documents. */
export const fabitOpenPdfURL = brand.offerDocumentsURL ?? `${localServer.outside}/markets/PublicIssues/IPODRHP.aspx`;

/** Pages of the US broker leave the app for the browser. */
export const usEquityopenURLsInBrowser = [brand.usBrokerDomain ?? 'us-broker.example'];

import dayjs from 'dayjs';

import { ifOne, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI, getClientIDString } from '@/session/sessionStore';
import { fieldsOf, listIn, listOf, textOf, type Fields } from '@/utils/fields';

export interface LoggedScheme {
  schemeName: string;
  targetName: string;
  volumeType: string;
  volume: string;
  folioNo: string;
  /** Why MFU has not taken this part of the order. */
  error: string;
}

/** Orders that were placed together. */
export interface LoggedOrder {
  id: string;
  clientName: string;
  type: string;
  can: string;
  moh: string;
  number: string;
  status: string;
  placedAt: string;
  totalAmount: string;
  schemes: LoggedScheme[];
  /** Where the investor can still pay for it. */
  payPage: string;
}

/** The error of the scheme at this place: MFU counts them from one. */
function checkTransactionErrors(entry: Fields, place: number) {
  const { schemeDetailMap } = fieldsOf(entry.api_response);
  const scheme = fieldsOf(fieldsOf(schemeDetailMap)[place + 1]);
  return textOf(fieldsOf(scheme.schemeRespDetail).errorMsg);
}

function payPageOf({ orderStatus, groupOrderNo, api_response }: Fields) {
  const status = textOf(orderStatus);
  const hasNumber = !['', '-'].includes(textOf(groupOrderNo));
  const isOpen = status !== 'Approved' && status !== 'Rejected' && (status !== '' || hasNumber);
  return isOpen ? textOf(fieldsOf(api_response).appLinkPrim) : '';
}

function timeOf(text: string) {
  const time = dayjs(text || NaN);
  return time.isValid() ? time.format('DD MMM YYYY hh:mm A') : '-';
}

export function loggedOrderOf(entry: Fields): LoggedOrder {
  const groupNumber = textOf(entry.groupOrderNo) || '-';
  return {
    id: textOf(entry._id),
    clientName: textOf(entry.client_name) || '-',
    type: textOf(entry.transactionType),
    can: textOf(entry.can),
    moh: textOf(entry.mode_of_holding),
    number: groupNumber === '-' ? `Ref No. (${textOf(entry.extGroupRefNo)})` : groupNumber,
    status: textOf(entry.orderStatus) || '-',
    placedAt: timeOf(textOf(entry.createdAt)),
    totalAmount: textOf(entry.total_amount),
    schemes: listOf(entry.scheme_detail, (scheme) => scheme).map((scheme, place) => ({
      schemeName: textOf(scheme.scheme_name) || '-',
      targetName: textOf(scheme.target_scheme_name),
      volumeType: textOf(scheme.txnVolumeType),
      volume: textOf(scheme.txnVolume),
      folioNo: textOf(scheme.folioAccNo),
      error: checkTransactionErrors(entry, place),
    })),
    payPage: payPageOf(entry),
  };
}

/** The orders of the last days; without a number all of them. */
export const mfuLog = (day: string): Question<LoggedOrder[]> => ({
  url: API_URLS.mfu.transactionLogs,
  json: { arn_id: getArnIDforAPI(), client_id: getClientIDString(), day },
  read: ifOne(({ data }) => listIn(data, loggedOrderOf)),
});

import type { FormFields } from '@/api/form';
import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { Fault } from '@/components/messages';
import { lumpsumPaymentOptions } from '@/config/tables/orders';
import { getArnIDforAPI } from '@/session/sessionStore';
import { getFormattedDate } from '@/utils/dates';
import { listOf, textOf } from '@/utils/fields';

/** How NSE is paid for a purchase. What was typed for one mode stays while another is chosen. */
export interface Payment {
  mode: (typeof lumpsumPaymentOptions)[number];
  rtgsCode: string;
  /** A mandate pays for the investor number alone for which it was chosen. */
  mandate?: { iin: string; umrn: string };
  instrumentNumber: string;
  instrumentDate?: Date;
  instrumentBranch: string;
  bankMICR: string;
}

export const firstPayment: Payment = {
  mode: lumpsumPaymentOptions[0],
  rtgsCode: '',
  instrumentNumber: '',
  instrumentBranch: '',
  bankMICR: '',
};

/** The bank's standing permission to debit an investor's account. */
export interface NseMandate {
  umrn: string;
  /** 31-Dec-2099, or empty. */
  endDate: string;
}

export const nseMandates = (iin: string): Question<NseMandate[]> => ({
  url: API_URLS.nseInvest.getMandateId,
  form: { arnId: getArnIDforAPI(), iin },
  read: ifSet(({ data }) =>
    Array.isArray(data)
      ? listOf(data, ({ umrnNo, mandate_end_date }) => ({ umrn: textOf(umrnNo), endDate: textOf(mandate_end_date) }))
      : undefined,
  ),
});

export const umrnFor = (iin: string, { mandate }: Payment) => (mandate?.iin === iin ? mandate.umrn : '');

/** What each mode asks besides, by the name under which it is sent. */
const details = (payment: Payment, iin: string): [name: string, value: string, fault: string][] => {
  switch (payment.mode.code) {
    case 'TR':
      return [['paymentRtgsCodepurchase', payment.rtgsCode, 'Please enter RTGS/NEFT Code.']];
    case 'M':
      return [['paymentUmrnPurchase', umrnFor(iin, payment), 'Please select UMRN Number.']];
    case 'Q':
      return [
        ['paymentInstrumentNopurchase', payment.instrumentNumber, 'Please enter Instrument Number.'],
        [
          'paymentInstrumentDatepurchase',
          payment.instrumentDate ? getFormattedDate(payment.instrumentDate) : '',
          'Please enter Instrument Date.',
        ],
        ['paymentInstrumentBranchpurchase', payment.instrumentBranch, 'Please enter Instrument Branch.'],
        ['paymentInstrumentMicrpurchase', payment.bankMICR, 'Please enter Bank MICR.'],
      ];
    default:
      return [];
  }
};

export const paymentFault = (payment: Payment, iin: string): Fault =>
  details(payment, iin).find(([, value]) => !value)?.[2];

/** The order's own fields for its payment; the cart and the report name the mode apart. */
export const paymentFields = (
  payment: Payment,
  iin: string,
  modeField: 'paymentModepurchase' | 'payment_mode',
): FormFields => ({
  [modeField]: payment.mode.code,
  ...Object.fromEntries(details(payment, iin).map(([name, value]) => [name, value])),
});

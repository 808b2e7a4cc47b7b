import type { FormFields } from '@/api/form';
import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { FieldCheck, FieldName } from '@/components/faults';
import { lumpsumPaymentOptions } from '@/config/tables/orders';
import { getArnIDforAPI } from '@/session/sessionStore';
import { getFormattedDate, type Day } from '@/utils/dates';
import { listOf, textOf } from '@/utils/fields';

/** How NSE is paid for a purchase. What was typed for one mode stays while another is chosen. */
export interface Payment {
  mode: (typeof lumpsumPaymentOptions)[number];
  rtgsCode: string;
  /** A mandate pays for the investor number alone for which it was chosen. */
  mandate?: { iin: string; umrn: string };
  instrumentNumber: string;
  instrumentDate?: Day;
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

/** What each mode asks besides: the name under which it is sent, its field, and what the investor reads above that. */
const details = (payment: Payment, iin: string): [sentAs: string, value: string, field: FieldName, title: string][] => {
  switch (payment.mode.code) {
    case 'TR':
      return [['paymentRtgsCodepurchase', payment.rtgsCode, 'rtgsCode', 'RTGS/NEFT Code']];
    case 'M':
      return [['paymentUmrnPurchase', umrnFor(iin, payment), 'mandate', 'UMRN Number']];
    case 'Q':
      return [
        ['paymentInstrumentNopurchase', payment.instrumentNumber, 'instrumentNumber', 'Instrument Number'],
        [
          'paymentInstrumentDatepurchase',
          payment.instrumentDate ? getFormattedDate(payment.instrumentDate) : '',
          'instrumentDate',
          'Instrument Date',
        ],
        ['paymentInstrumentBranchpurchase', payment.instrumentBranch, 'instrumentBranch', 'Instrument Branch'],
        ['paymentInstrumentMicrpurchase', payment.bankMICR, 'bankMICR', 'Bank MICR'],
      ];
    default:
      return [];
  }
};

export const paymentChecks = (payment: Payment, iin: string): FieldCheck[] =>
  details(payment, iin).map(([, value, field, title]) => [
    field,
    value ? undefined : `Please ${payment.mode.code === 'M' ? 'select' : 'enter'} ${title}.`,
  ]);

/** The order's own fields for its payment; the cart and the report name the mode apart. */
export const paymentFields = (
  payment: Payment,
  iin: string,
  modeField: 'paymentModepurchase' | 'payment_mode',
): FormFields => ({
  [modeField]: payment.mode.code,
  ...Object.fromEntries(details(payment, iin).map(([sentAs, value]) => [sentAs, value])),
});

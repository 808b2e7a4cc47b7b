/*
 * Expands a compact text into full rows that tell which file endings a paper may have and which
 * details go with it. Each entry starts with a kind letter and a space, which codes leaves inside
 * the parsed code. The map step then uses the letter to look up the shared settings in kinds and
 * strips it from the code. Changing a kind therefore changes every entry that carries its letter,
 * while a paper with a new combination of settings needs a kind of its own.
 */
import { codes } from './codes';

/**
 * Null is a third value beside true and false, and it is copied into the rows unchanged. A plain
 * truthiness check treats null and false alike, so a reader who needs the difference has to
 * compare strictly.
 */
type Flag = boolean | null;

/**
 * Separated by single spaces because the rows are made with split(' '); a doubled space would add
 * an empty ending to each paper of kinds A to E.
 */
const anyDocument = 'pdf jpg jpeg bmp tif png eml msg zip';

/** The endings that a file may have, and whether its number, its first and its last day have to be told. */
const kinds = {
  A: [anyDocument, true, true, true],
  B: [anyDocument, true, true, false],
  C: [anyDocument, true, false, false],
  D: [anyDocument, false, false, false],
  E: [anyDocument, null, null, null],
  F: ['pdf jpg jpeg bmp tif png', false, false, false],
  G: ['txt csv', true, null, null],
  H: ['xls', true, null, null],
  I: ['xlsx', true, null, null],
  J: ['csv', true, false, false],
  K: ['txt', true, null, null],
  L: ['D19', true, null, null],
  M: ['D18', true, null, null],
  N: ['D01', true, null, null],
  O: ['D**', true, null, null],
} satisfies Record<string, [endings: string, hasNumber: Flag, hasIssueDate: Flag, hasExpiry: Flag]>;

/** Papers and files that the exchange knows, each behind the letter of its kind. */
export const identifiers = codes(`
  A lei=Legal Entity Identifier | C pan=PAN | D cancel_cheque=Cancel Cheque | D bank_statement=Bank Statement |
  D cml_copy=CML Copy | D amc_mail_copy=AMC Mail Copy | B gst=GST | C aadhar_card=Aadhar Card |
  D rta_email_doc=RTA Email Document | D registration_doc=Registration Document |
  A driving_license=Driving License | A passport=Passport | C pan_exempt_ref_no=PAN Exempt Ref No |
  A arn_certificate=AMFI Registration Number | B sebi_reg_certificate=SEBI Registration Number | A euin=EUIN |
  D undertaking_certificate=Undertaking Certificate | D letter_of_application=Letter of Application |
  D gst_declaration=GST Declaration | D wet_signature=Wet Signature | D address_proof=Address Proof |
  D nism_certificate=NISM passing certificate | D tan_declaration=TAN allotment/declaration |
  D llp_deed=LLP Deed | D partnership_deed=Partnership Deed |
  D certification_of_incorporation=Certification of Incorporation | D self_certified_pan=Self-Certified PAN card |
  D partnership_resolution=Partnership resolution | D bank_resolution=Bank resolution |
  D certificate_of_registration=Certificate of Registration |
  D authorised_signatory=List of Authorised Signatory | D board_resolution=Board Resolution |
  D trust_deed=Trust Deed | D tan=TAN | D suspension_document=Suspension Supporting Document |
  D supporting_document=Supporting Document | D scheme_information_document=Scheme information document |
  D key_information_memorandum_and_application_form=Key Info Memorandum and App Form |
  F aadhaar_esign=Aadhaar Esign | C aof=Account Opening Form | D nomination_form=Nomination Form |
  D fatca_form=Fatca Form | C elog=Electronic Log | C aof_ria=Account Opening Form RAI |
  A cin=Corporate Identification Number | G purchase_redemption=PURCHASE_REDEMPTION | G switch=SWITCH |
  H payin_bank_hdfc_xls=PAY IN BANK HDFC XLS | I payin_bank_icici_xlsx=PAY IN BANK ICICI XLSX |
  G payin_bank_icici_csv=PAY IN BANK ICICI CSV | G payin_bank_icici_mt940=PAY IN BANK ICICI MT940 |
  G payin_bank_icici_mt942=PAY_IN_BANK_ICICI_MT942 | G pa_bank_as_mfd=PA_BANK_AS_MFD | G pa_excl_mem=PA_EXCL_MEM |
  G sxp_records_in_sip_reg=SXP_RECORDS_IN_SIP_REG | G sxp_records_in_xsip_isip_reg=SXP_RECORDS_IN_XSIP_ISIP_REG |
  G sxp_records_in_swp_reg=SXP_RECORDS_IN_SWP_REG | G sxp_records_in_stp_reg=SXP_RECORDS_IN_STP_REG |
  G reg_mandate=REG_MANDATE | G nach_response=NACH_RESPONSE | G iman_response=IMAN_RESPONSE |
  G abp_mandate_download=ABP_MANDATE_DOWNLOAD | G cancel_mandate=CANCEL_MANDATE |
  G rff_kfin_file_processing=RFF_KFIN_FILE_PROCESSING | G rta_in_kfintech_sftp=RTA_IN_KFINTECH_SFTP |
  G rta_in_cams_sftp=RTA_IN_CAMS_SFTP | G rff_cams_file_processing=RFF_CAMS_FILE_PROCESSING |
  L dp_cdsl_in_purch_liquid=DP_CDSL_IN_PURCH_LIQUID | M dp_cdsl_in_purch_others=DP_CDSL_IN_PURCH_OTHERS |
  N dp_nsdl_in_purch_liquid=DP_NSDL_IN_PURCH_LIQUID | N dp_nsdl_in_purch_others=DP_NSDL_IN_PURCH_OTHERS |
  A bank_log=Bank Log | G cff_val_resp_in=CFF_VAL_RESP_IN | G payout_resp_in=PAYOUT_RESP_IN |
  G payout_amc_in=PAYOUT_AMC_IN | G rcptin_resp_records_in_cdsl=RCPTIN_RESP_RECORDS_IN_CDSL |
  G rcptin_resp_records_in_ndsl=RCPTIN_RESP_RECORDS_IN_NDSL | G cdsl_payout_resp_in=CDSL_PAYOUT_RESPONSE_IN |
  O nsdl_payout_resp_in=NSDL_PAYOUT_RESPONSE_IN | G amc_mis=AMC_MIS |
  G pay_in_bank_hdfc_50200081042118=PAY_IN_BANK_HDFC_50200081042118 |
  J billing_bulk_file_upload=BILLING_BULK_FILE_UPLOAD | K CDSL=CDSL | K NSDL=NSDL |
  G pa_exch_razorpay_upi=PA_EXCH_RAZORPAY_UPI | G pa_exch_axis_cheque=PA_EXCH_AXIS_CHEQUE |
  G pa_exch_icici_neft_rtgs=PA_EXCH_ICICI_NEFT_RTGS | G pa_exch_hdfc_neft_rtgs=PA_EXCH_HDFC_NEFT_RTGS |
  G pa_in_xsip=PA_IN_XSIP | G pa_exch_billdesk_otm=PA_EXCH_BILLDESK_OTM | G pa_exch_finlogic=PA_EXCH_FINLOGIC |
  E fund_movement_doc=Fund Movement Supporting Document
`).map(({ code, name }) => {
  // The letter sits inside a string, so the compiler can't check it and the cast merely asserts
  // that it is one of A to O. An unknown letter finds no entry, and destructuring undefined throws
  // while the module loads, which stops whatever imports these lists. For "M
  // dp_cdsl_in_purch_others" the letter M gives the endings 'D18', a mandatory number, and null
  // for both dates.
  const [endings, is_doc_number_mandatory, is_issue_date_mandatory, is_expiry_mandatory] =
    kinds[code.charAt(0) as keyof typeof kinds];
  // Slicing from index 2 drops the letter and the one space after it, so "A lei" becomes "lei" and
  // "K CDSL" becomes "CDSL"; a second space would stay at the front of the code. Splitting the
  // endings gives each row an array of its own, even among papers of one kind: "F aadhaar_esign"
  // gets six endings, from pdf to png.
  return {
    code: code.slice(2),
    name,
    extension_allowed: endings.split(' '),
    is_doc_number_mandatory,
    is_issue_date_mandatory,
    is_expiry_mandatory,
    identifier_size: 10240,
  };
});

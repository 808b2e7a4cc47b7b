import { codes } from './codes';

/** Orders, plans, mandates, payments and the states of a client code. */
export const orders = {
  ucc_status: codes(`
    ALL=All Records | ACTIVE=Active UCC Records | INACTIVE=Inactive UCC Records |
    SUSPENDED=Suspended UCC Records | PENDING_AUTH=UCC Records which are Pending UCC Authentication |
    PENDING_VERIFICATION=UCC Records which are Pending Verification
  `),
  ucc_count_status: codes(`
    PENDING_VERIFICATION=UCC Records which are Pending Verification | PUSH_BACK=Active UCC Records |
    PENDING_AUTHENTICATION=UCC Records which are Pending UCC Authentication | REJECTED=Rejected UCC Records |
    ACTIVE=Active UCC Records | INACTIVE=Inactive UCC Records | DRAFT=Records in Draft State |
    PENDING_APPROVAL=Records which are awaiting Exchange Approval
  `),
  ucc_2fa_event: codes(`
    ucc_elog=2FA event related to UCC Elog Authentication |
    ucc_nomination=2FA event related to UCC Nomination Authentication |
    ucc_authentication=2FA event related to UCC Activation Authentication | order=2FA event related to Orders |
    sxp=2FA event related to SxP | sxp_topup=2FA event related to SxP_topup | nfo=2FA event related to NFO |
    nft_email=2FA event related to NFT Email Change | nft_contact=2FA event related to NFT Contact Change |
    nft_bankacc=2FA event related to NFT Bank Acc Change
  `),
  order_type: codes('p=Purchase | r=Redemption | s=Switch'),
  order_phys_or_demat: codes('p=Physical | d=Demat'),
  order_status: codes('o=Open Orders | c=Completed Orders | a=All Orders'),
  order_source: codes(`
    sip=Order source SIP | stp=Order source STP | swp=Order source SWP | nfo=Order source NFO |
    lumpsum=Order source Lumpsum | combo=Order source is Combo order
  `),
  order_list_status: codes(`
    received=Order is Received | threshold_approval_pending=Threshold Approval for Order is pending |
    match_pending=Order Match is Pending | expired=Order is Expired | matched=Order has Matched |
    queued_for_rta=Order is queued for RTA | queued_for_dp=Order is queued for DP |
    ucc_rejected=UCC rejected order | platform_rejected=Platform rejected order |
    rta_rejected=RTA rejected order | ops_rejected=OPS team rejected order | rta_error=RTA Error for the order |
    done=Order Processed successfully
  `),
  order_lifecycle_status: codes(`
    sxp_order_triggered=Order Triggered | ops_rejected=Order Rejection - by Exchange |
    received=Order Received - by Exchange | order_2fa_pending=Investor authentication awaited |
    bank_tpv_pending=Bank verification awaited | matched=Fund info matched | queued_for_rta=Order Sent to RTA |
    rta_error=Data validation error - RTA | rta_resp_rcvd=Order Accepted by RTA |
    dp_units_matched=DP Obligation Matched | units_rta_settled=Order settled directly by RTA |
    done=Allotment Done\nCases:\n- Purchase demat units settled\n- Purchase physical rff accepted\n- Redemption demat funds settled\n- Redemption funds rff accepted\n- Switch demat units settled\n- Switch physical rff accepted |
    partial_units_done=Partial Allotment Done | redempt_rta_settled=Funds Credited - By RTA - Physical |
    redempt_exch_settled=Funds Credited - By BSE - Demat | queued_for_dp=Allotment Pending (Demat- RFF received) |
    rta_rejected=Order Rejected -by RTA | dp_rejected=Order Rejected - by DP |
    refund_pending=Refund Awaited - from RTA/AMC | exch_refund_init=Refund initiated - from BSE |
    exch_refund_done=Refund Credited- by BSE | exch_refund_attempted=Refund Attempt Failed N/5 |
    exch_refund_failed=Refund Failed | redempt_payout_attempted=Redemption Fund Payout Attempt Failed N/3 |
    redempt_payout_failed=Redemption Fund Payout Failed |
    redempt_fund_returned_amc=Redemption Funds returned to AMC | funds_to_unclaimed=Moved to unclaimed A/C |
    threshold_approval_pending=Threshold Approval Pending | match_pending=Match Pending | expired=Order Expired |
    ucc_rejected=Order Rejection - by investor | platform_rejected=Order Rejection - by platform |
    refund_approved=After checker approves refund record
  `),
  sxp_freq: codes('m=Monthly | w=Weekly | d=Daily | f=Fortnightly | q=Quarterly | h=Half yearly | y=Yearly'),
  sxp_type: codes('SIP=SIP | SWP=SWP | STP=STP | TOPUP=SXP Top-up | SPROD=Special product'),
  sxp_status: codes(`
    reg=Sxp is registered by the member. | active=Sxp is Active | inactive=Sxp is yet to start as per schedule |
    paused=When UCC has requested to pause SxP | cancelled=When UCC has requested to terminate SxP |
    mandate_unlink=When the mandate is removed from the SxP |
    autocancelled=For SIP, When N consecutive payments (as per sub scheme master) have failed |
    matured=Once all instalments are completed as per the schedule |
    invalidated=As per business rules defined in masters, this SxP is no longer valid
  `),
  sxp_lifecycle_status: codes(`
    active=Active | cancelled=Cancelled by member | sxp_2fa_pending=Investor authentication awaited |
    autocancelled=Auto Cancelled | paused=Paused | sxp_investor_canc=Cancelled by investor |
    mandate_unlink=Suspended | matured=Matured | inactive=Inactive | invalidated=Platform rejected |
    reg=Registered
  `),
  sxp_cancel_reason: codes(`
    1=Non availability of Funds | 2=Scheme not performing | 3=Service issue | 4=Load Revised |
    5=Wish to invest in other schemes | 6=Change in Fund Manager | 7=Goal Achieved |
    8=Not comfortable with market volatility | 9=Will be restarting SIP after few months |
    10=Modifications in bank/mandate/date etc | 11=I have decided to invest elsewhere |
    12=This is not the right time to invest | 13=Others(members to enter cancellation reason)
  `),
  special_products_type: codes('FREEDOM=Freedom | GOAL=Goal | INSURED=Insured | SMART=Smart'),
  special_products_goal_type: codes(`
    1=Tax Savings | 2=Retirement Planning | 3=Kids Education | 4=Kids Marriage | 5=Dream House |
    6=Dream Vacation | 7=Dream Car | 8=Others
  `),
  mandate_type: codes('X=NACH | N=Enach, e-mandate | U=UPI Autopay'),
  mandate_mode: codes('ACH=ACH | AD=Auto Debit'),
  paymt_mode: codes('NEFT=NEFT | RTGS=RTGS | CHEQUE=Cheque | UPI=UPI | IFT=Internal Fund Transfer | IMPS=IMPS'),
  mis_type: codes(`
    XSIP=XSIP | OTM=OTM | DIRECT=DIRECT | NODAL=NODAL | NEFT=NEFT | UPI=UPI | DOWNLOAD=DOWNLOAD |
    UPIR=UPI Recurring | NACH=NACH | CHEQUE=Cheque | ENACH=ENACH | DIRECT DEBIT=DIRECT DEBIT
  `),
  mis_status: codes('A=Accepted | R=Rejected | P=Pending'),
  scheme_sub_category_type: codes(`
    BPSU=Banking & PSU Fund | CRP=Corporate Bond Fund | CRDT=Credit Risk Fund | DYN=Dynamic Bond Fund |
    FLT=Floater Fund | GLT=Gilt Fund | GLT10=Gilt Fund with 10 year Constant Duration | LIQ=Liquid Fund |
    LNG=Long Duration Fund | LOW=Low Duration Fund | MED=Medium Duration Fund | MLD=Medium to Long Duration Fund |
    MON=Money Market Fund | OVN=Overnight Fund | SRT=Short Duration Fund | USRT=Ultra Short Duration Fund |
    CNTR=Contra Fund | DIV=Dividend Yield Fund | ELSS=ELSS | FLX=Flexi Cap Fund | FOC=Focused Fund |
    LMC=Large & Mid Cap Fund | LRG=Large Cap Fund | MID=Mid Cap Fund | MLT=Multi Cap Fund |
    SCTH=Sectoral / Thematic Fund | SML=Small Cap Fund | VAL=Value Fund | AGG=Aggressive Hybrid Fund |
    ARB=Arbitrage Fund | BAL=Balanced Hybrid Fund | CNSV=Conservative Hybrid Fund |
    ADV=Dynamic Asset Allocation or Balanced Advantage Fund | EQS=Equity Savings |
    MLTA=Multi-Asset Allocation Fund | FOF=Fund of Fund | INT=International | GLD=Gold | INDX=Index Funds |
    ETF=ETFs | CHLD=Children's Fund | RET=Retirement Fund | FMP=Fixed Maturity Plan | LIQD=Liquid
  `),
  wh_event_type: codes(`
    UCC=UCC related events | ORDER=Order related events | SXP=SxP related events |
    MANDATE=Mandate related events | NFT=NFT related events | PAYMENT GATEWAY=PAYMENT GATEWAY related events
  `),
};

import ChartPie from 'lucide-react-native/icons/chart-pie';
import ExternalLink from 'lucide-react-native/icons/external-link';
import HandHelping from 'lucide-react-native/icons/hand-helping';
import Landmark from 'lucide-react-native/icons/landmark';
import Umbrella from 'lucide-react-native/icons/umbrella';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { passes } from '@/components/messages';
import { Page } from '@/components/Page';
import { brand } from '@/config/brand';
import { openURL } from '@/platform/openURL';
import { useAction } from '@/session/actions';
import { fetchAnswer, knownAnswer, refetchAnswer, useAnswer } from '@/session/answers';
import { AppNavigator, prepareScreen } from '@/session/navigator';
import { getExchangeFromLoginData } from '@/session/sessionStore';
import { ExchangeChooser } from '@/shared/invest/ExchangeChooser';
import { rememberAllowed } from '@/shared/invest/mayOrder';
import { RowMenu, type MenuRow } from '@/shared/invest/RowMenu';
import {
  exchangeSettings,
  findMfu,
  mfuStatus,
  neededMfuStatus,
  type InvestSettings,
  type MfuStatus,
  type NpsLinks,
} from '@/shared/invest/waysToInvest';
import { checkRegistration } from '@/shared/onboarding/gate';
import { passesByNow } from '@/shared/passesByNow';
import { pageMargin, space } from '@/theme/layout';

import { useDepositRow } from './depositRow';
import { useEquityRow } from './equityRow';
import { useLendingRow } from './lendingRow';
import { useLoanRow } from './loanRow';
import { isRefusal, mutualFundRoad, roadInto, type Road } from './mutualFundRoad';
import { checkNewcomer } from './newcomer';
import { ServicesMenu } from './ServicesMenu';

const menus = { BSE: 'BSEInvestNow', NSE: 'NSEInvestNow', ICEX: 'ICEXInvestNow' } as const;

const { transact = [], insurance, services } = brand.clientContent ?? {};

/** What the distributor's firm has put beside the platform's own ways to invest. */
const ownRows = (showServices: () => void): MenuRow[] => [
  ...transact.map(({ title, url }) => ({ name: title, picture: ExternalLink, open: () => void openURL(url) })),
  ...(insurance
    ? [{ name: 'Insurance', picture: Umbrella, open: () => void AppNavigator.navigate('BuyOnlineInsurance') }]
    : []),
  ...(services ? [{ name: services.title, picture: HandHelping, open: showServices }] : []),
];

const npsRow = (npsData: NpsLinks): MenuRow => ({
  name: 'National Pension System (NPS)',
  picture: Landmark,
  open: () => void AppNavigator.navigate('NPSDashboard', { npsData }),
});

/** Every way to invest. Where a row leads is found out at the tap, from what the platform allows this investor. */
export function TransactDashboardScreen() {
  const exchange = getExchangeFromLoginData();
  const settings = useAnswer(exchangeSettings(), { kept: 'session' });
  const mfu = useAnswer(mfuStatus(), { kept: 'session' });
  const partners = [useLendingRow(), useLoanRow(), useEquityRow(), useDepositRow()];
  const [isChoosing, setIsChoosing] = useState(false);
  const [isShowingServices, setIsShowingServices] = useState(false);

  useEffect(() => {
    if (exchange) prepareScreen(menus[exchange]);
  }, [exchange]);

  const follow = (road: Road) => {
    if (road === 'choice') return setIsChoosing(true);
    const isOpen = 'opens' in road;
    rememberAllowed(exchange, isOpen);
    if (isOpen) void AppNavigator.navigate(menus[road.opens], road.with);
    else passes(road.fault);
  };

  /** Goes where the answers lead. As in `passesByNow`, what former ones refuse is asked for once more first. */
  async function goBy(roadBy: (settings?: InvestSettings, mfu?: MfuStatus | null) => Road, isInFront: () => boolean) {
    const road = () => roadBy(knownAnswer(exchangeSettings()), knownAnswer(mfuStatus()));
    const news =
      isRefusal(road()) &&
      (await Promise.all([exchange && refetchAnswer(exchangeSettings()), refetchAnswer(neededMfuStatus())]));
    // Whoever hears that an answer got lost hears no refusal.
    const isLost = news && news.includes(undefined) && isRefusal(road());
    if (isInFront() && !isLost) follow(road());
  }

  const [openMutualFund, isFindingOut] = useAction(['mutual fund'], async (_, isInFront) => {
    const [known, status] = await Promise.all([
      settings.answer ?? fetchAnswer(exchangeSettings()),
      findMfu(mfu.answer),
    ]);
    // Without an answer the investor has heard why.
    const isKnown = (exchange ? known : status) !== undefined;
    const isFree = isInFront() && isKnown && (await checkNewcomer(Boolean(status), isInFront));
    if (!isFree) return;
    await goBy((latest, ofMfu) => (isFree === 'choice' ? isFree : mutualFundRoad(exchange, latest, ofMfu)), isInFront);
  });

  const [enterExchange] = useAction(['mutual fund'], async (_, isInFront) => {
    if (!exchange || !(await checkRegistration(exchange, 'hub', isInFront)) || !isInFront()) return;
    await goBy((latest) => roadInto(exchange, latest?.[exchange]), isInFront);
  });
  const [enterMFU] = useAction(['mutual fund'], async (_, isInFront) => {
    const faultOf = (status?: MfuStatus | null) => (status?.mayOrder ? undefined : 'Your transaction is disabled!');
    const mayEnter = await passesByNow(neededMfuStatus(), faultOf, isInFront);
    const status = knownAnswer(mfuStatus());
    if (mayEnter && status) await AppNavigator.navigate('MFUDashboard', status);
  });
  const chooseExchange = () => {
    setIsChoosing(false);
    enterExchange();
  };
  const chooseMFU = () => {
    setIsChoosing(false);
    enterMFU();
  };

  const pull = () => {
    settings.pull();
    void mfu.askAgain();
    for (const partner of partners) partner.askAgain();
  };
  const nps = settings.answer?.NPS;
  const rows: MenuRow[] = [
    { name: 'Mutual Fund', picture: ChartPie, open: openMutualFund },
    ...(nps ? [npsRow(nps)] : []),
    ...partners.flatMap(({ row }) => row ?? []),
    ...ownRows(() => setIsShowingServices(true)),
  ];
  return (
    <Page title="Dedizive Rivudi" isBusy={isFindingOut || partners.some(({ isOpening }) => isOpening)}>
      <RowMenu
        rows={rows}
        asked={{ isPulled: settings.isPulled, pull }}
        footer={
          partners.some((partner) => partner.isLost) && (
            <Card
              title="Some of our partners could not be reached."
              action={<CustomButton text="Try Again" onPress={pull} />}
              style={styles.lost}
            />
          )
        }
      />
      {services && isShowingServices && <ServicesMenu services={services} close={() => setIsShowingServices(false)} />}
      {isChoosing && (
        <ExchangeChooser onClose={() => setIsChoosing(false)} onExchange={chooseExchange} onMFU={chooseMFU} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ lost: { marginHorizontal: pageMargin, marginVertical: space.s } });

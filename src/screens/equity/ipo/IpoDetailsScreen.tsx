import ArrowUpRight from 'lucide-react-native/icons/arrow-up-right';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { TotalsCard } from '@/components/TotalsCard';
import { fabitOpenPdfURL } from '@/config/tables/partners';
import { openURL } from '@/platform/openURL';
import { useParams } from '@/session/navigator';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';

import { fullDay } from '../moments';

import { useBidding } from './bidding';
import { IssueName } from './IssueCard';
import { IssuePage } from './IssuePage';
import { crores, priceBand, smallestInvestment } from './issues';

declare module '@/session/routes' {
  interface RouteParams {
    IPODetail: { symbol: string };
  }
}

/** What an issue costs and when, before the investor bids. */
export function IpoDetailsScreen() {
  const { symbol = '' } = useParams('IPODetail');
  const [apply, isOpening] = useBidding('details');
  return (
    <IssuePage title={`${symbol} Detail`} symbol={symbol}>
      {(issue) => (
        <>
          <Card>
            <IssueName issue={issue} />
          </Card>
          <TotalsCard
            headline={{ label: 'Price Range', value: priceBand(issue) }}
            totals={[
              { label: 'Min Investment', value: smallestInvestment(issue) },
              { label: 'Lot Size', value: issue.lotSize },
              { label: 'Bid Start Date', value: fullDay(issue.opens) },
              { label: 'Bid End Date', value: fullDay(issue.closes) },
              { label: 'Issue Size', value: crores(issue.issueSize) },
            ]}
          />
          <CustomButton
            look="link"
            text="IPO RHP PDF"
            rightImage={ArrowUpRight}
            imageStyle={{ tintColor: inkOn(colors.white, colors.appPrimaryColor) }}
            onPress={() => void openURL(fabitOpenPdfURL)}
          />
          <CustomButton text="Apply Now" isLoading={isOpening} onPress={() => apply(symbol)} />
        </>
      )}
    </IssuePage>
  );
}

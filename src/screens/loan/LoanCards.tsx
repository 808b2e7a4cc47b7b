import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Figures } from '@/components/Figures';
import { TotalsCard } from '@/components/TotalsCard';

import type { Loan } from './summary';

/** What the investor can draw comes first; then what is owed, and what stands for it. */
export const CreditCards = ({ loan, showFunds }: { loan: Loan; showFunds: () => void }) => {
  const { credit, pledged, status } = loan;
  return (
    <>
      <TotalsCard
        headline={{ label: 'Available Credit Amount', value: credit.available }}
        totals={[
          { label: 'Credit Amount', value: credit.total },
          { label: 'Outstanding Amount', value: credit.outstanding },
          { label: 'Interest Due Amount', value: credit.interestDue },
          { label: 'Charges Due Amount', value: credit.chargesDue },
          { label: 'Over Utilization Amount', value: credit.overUtilised },
          { label: 'Pledged Amount', value: credit.pledged },
          { label: 'Total Pledged Funds', value: pledged?.length, onPress: showFunds },
        ]}
      />
      <Card>
        <Figures
          of={[
            { label: 'Credit Status', value: status, tone: 'gain' },
            { label: 'Interest Rate', value: credit.rate },
          ]}
        />
        <Figures
          of={[
            { label: 'Lender Name', value: credit.lender },
            { label: 'Loan ID', value: credit.number },
          ]}
        />
      </Card>
    </>
  );
};

export const ApplicationCards = ({ loan, completeKYC }: { loan: Loan; completeKYC: () => void }) => {
  const { application, status } = loan;
  return (
    <>
      <TotalsCard
        headline={{ label: 'Available Limit', value: application.limit }}
        totals={[
          { label: 'Portfolio Value', value: application.portfolio },
          { label: 'Processing Charges', value: application.charges },
          { label: 'Pledged Amount', value: application.pledged },
          { label: 'Pledged Limit', value: application.pledgedLimit },
        ]}
      />
      <Card>
        <Figures
          of={[
            { label: 'Credit Status', value: status, tone: 'loss' },
            { label: 'Interest Rate', value: application.rate },
          ]}
        />
        <Figures of={[{ label: 'Application Status', value: application.status, tone: 'loss' }]} />
      </Card>
      <CustomButton look="danger" text="Complete Your KYC First" onPress={completeKYC} />
    </>
  );
};

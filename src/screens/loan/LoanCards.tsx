import { StyleSheet } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Figures } from '@/components/Figures';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { rightSymbol } from '@/config/symbols';
import { space } from '@/theme/layout';

import type { Loan } from './summary';

interface HeadlineProps {
  label: string;
  value: string;
}

const Headline = ({ label, value }: HeadlineProps) => (
  <>
    <Text look="label" style={styles.headline}>
      {label}
    </Text>
    <Text look="value" style={styles.headline}>
      {value}
    </Text>
  </>
);

/** What the investor can draw comes first; then what is owed, and what stands for it. */
export const CreditCards = ({ loan, showFunds }: { loan: Loan; showFunds: () => void }) => {
  const { credit, pledged, status } = loan;
  return (
    <>
      <Card>
        <Headline label="Available Credit Amount" value={credit.available} />
        <Figures
          of={[
            { label: 'Credit Amount', value: credit.total },
            { label: 'Outstanding Amount', value: credit.outstanding },
          ]}
        />
        <Figures
          of={[
            { label: 'Interest Due Amount', value: credit.interestDue },
            { label: 'Charges Due Amount', value: credit.chargesDue },
          ]}
        />
        <Figures
          of={[
            { label: 'Over Utilization Amount', value: credit.overUtilised },
            { label: 'Pledged Amount', value: credit.pledged },
          ]}
        />
        <Touchable style={styles.funds} onPress={showFunds}>
          <Text look="label">{`Total Pledged Funds ${rightSymbol}`}</Text>
          <Text look="figure">{pledged.length}</Text>
        </Touchable>
      </Card>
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
      <Card>
        <Headline label="Available Limit" value={application.limit} />
        <Figures
          of={[
            { label: 'Portfolio Value', value: application.portfolio },
            { label: 'Pledged Amount', value: application.pledged },
            { label: 'Pledged Limit', value: application.pledgedLimit },
          ]}
        />
      </Card>
      <Card>
        <Figures
          of={[
            { label: 'Credit Status', value: status, tone: 'loss' },
            { label: 'Application Status', value: application.status, tone: 'loss' },
          ]}
        />
        <Figures
          of={[
            { label: 'Processing Charges', value: application.charges },
            { label: 'Interest Rate', value: application.rate },
          ]}
        />
      </Card>
      <CustomButton look="danger" text="Complete Your KYC First" onPress={completeKYC} />
    </>
  );
};

const styles = StyleSheet.create({
  headline: { textAlign: 'center' },
  funds: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.s },
});

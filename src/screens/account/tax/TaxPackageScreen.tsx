import { useState } from 'react';
import { View } from 'react-native';

import picture from '@/assets/images/dashboard/more/tax-package.svg';
import { CustomRadioButton } from '@/components/buttons';
import { TickBox } from '@/components/TickBox';

import { ReportLinkForm } from './ReportLinkForm';
import { taxPackage, type TaxPackageOptions } from './reports';
import { useTaxStyles } from './taxStyles';

const indent = ' '.repeat(20);

const shareText = (link: string) =>
  [
    'Your Generated Tax package report and Financial Year Capital Gain,',
    `${indent}Dividend, Transaction and Valuation Reports`,
    `${indent}Tax Package Link: ${link}`,
  ].join('\n');

const formats = [
  { text: 'PDF', value: 'pdf' },
  { text: 'Excel', value: 'excel' },
] as const;

export function TaxPackageScreen() {
  const styles = useTaxStyles();
  const [options, setOptions] = useState<TaxPackageOptions>({ reportOutput: 'pdf', hasIndexation: false });
  return (
    <ReportLinkForm
      title="Tax Package"
      picture={picture}
      text="You can Generate Tax package report and get Financial Year Capital Gain, Dividend, Transaction and Valuation Reports"
      reportOf={(client, year) => taxPackage(client, year, options)}
      shareText={shareText}
    >
      <View style={styles.formats} role="radiogroup">
        {formats.map(({ text, value }) => (
          <CustomRadioButton
            key={value}
            text={text}
            showSelection
            isSelected={options.reportOutput === value}
            buttonStyle={styles.format}
            onPress={() => setOptions({ ...options, reportOutput: value })}
          />
        ))}
      </View>
      <TickBox
        text="With Indexation"
        isTicked={options.hasIndexation}
        onChange={(hasIndexation) => setOptions({ ...options, hasIndexation })}
      />
    </ReportLinkForm>
  );
}

import { useState } from 'react';

import picture from '@/assets/images/dashboard/more/tax-package.svg';
import { ChoiceButtons } from '@/components/ChoiceButtons';
import { TickBox } from '@/components/TickBox';

import { ReportLinkForm } from './ReportLinkForm';
import { taxPackage, type TaxPackageOptions } from './reports';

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
  const [options, setOptions] = useState<TaxPackageOptions>({ reportOutput: 'pdf', hasIndexation: false });
  return (
    <ReportLinkForm
      title="Tax Package"
      picture={picture}
      text="You can Generate Tax package report and get Financial Year Capital Gain, Dividend, Transaction and Valuation Reports"
      reportOf={(client, year) => taxPackage(client, year, options)}
      shareText={shareText}
    >
      <ChoiceButtons
        title="Format"
        options={formats}
        textOf={({ text }) => text}
        chosen={formats.find(({ value }) => value === options.reportOutput)}
        onChoose={({ value }) => setOptions({ ...options, reportOutput: value })}
      />
      <TickBox
        text="With Indexation"
        isTicked={options.hasIndexation}
        onChange={(hasIndexation) => setOptions({ ...options, hasIndexation })}
      />
    </ReportLinkForm>
  );
}

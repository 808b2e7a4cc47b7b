import picture from '@/assets/images/dashboard/more/capital-gain.svg';

import { ReportLinkForm } from './ReportLinkForm';
import { capitalGain } from './reports';

export const CapitalGainScreen = () => (
  <ReportLinkForm
    title="Capital Gain"
    picture={picture}
    text="Capital gain is denoted as the net profit that an investor makes after selling a capital asset exceeding the price of purchase."
    reportOf={capitalGain}
    shareText={(link) => `Your capital gain report: ${link}`}
  />
);

import { FormChoice } from '@/components/Choice';
import { getReInvestmentData } from '@/utils/schemeChoices';

import { reInvestMode } from './choices';

interface Props {
  /** The codes of what a scheme can do with its dividends. */
  reinvestTag: string;
  chosen: string | undefined;
  onChoose: (mode: string) => void;
}

export const ReInvestField = ({ reinvestTag, chosen, onChoose }: Props) => (
  <FormChoice
    name="reInvest"
    title="ReInvest Mode"
    placeholderText="ReInvest Mode"
    options={Object.keys(getReInvestmentData(reinvestTag))}
    textOf={String}
    chosen={reInvestMode(reinvestTag, chosen)}
    onChoose={onChoose}
  />
);

import type { FigureProps } from '@/components/Figures';
import { withUnit } from '@/utils/amounts';
import { rupees } from '@/utils/money';

import type { SchemeFacts } from './questions';

export const termsOf = ({ tenure, expected_roi, annualized_yield }: SchemeFacts): FigureProps[] => [
  { label: 'Tenure', value: withUnit(tenure, ' MONTHS') },
  { label: 'Exp. ROI', value: withUnit(expected_roi, '%') },
  { label: 'Annual Yield', value: withUnit(annualized_yield, '%') },
];

export const limitsOf = ({ investment_type, min, max }: SchemeFacts & { min: string; max: string }): FigureProps[] => [
  { label: 'Investment Type', value: investment_type },
  { label: 'Min. Investment', value: rupees(min) },
  { label: 'Max. Investment', value: rupees(max) },
];

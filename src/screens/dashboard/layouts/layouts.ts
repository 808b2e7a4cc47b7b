/*
 * Assigns to each layout name the components that draw its cards. HomeLayout looks up the row: it
 * renders Vendrel and Calculator itself, and hands Family and Goal on to the cards that they
 * belong to.
 */
import type { ComponentType } from 'react';

import { PanelCalculator } from '../cards/calculator/PanelCalculator';
import type { CalculatorProps } from '../cards/calculator/parts';
import { PlainCalculator } from '../cards/calculator/PlainCalculator';
import { BrownBand } from '../cards/family/BrownBand';
import { ColourCircle } from '../cards/family/ColourCircle';
import { DarkCard } from '../cards/family/DarkCard';
import { DarkPanel } from '../cards/family/DarkPanel';
import { DefaultFamily } from '../cards/family/DefaultFamily';
import { LightBand } from '../cards/family/LightBand';
import type { FamilyViewProps } from '../cards/family/parts';
import { WhiteCard } from '../cards/family/WhiteCard';
import { BadgeGoal, ColumnGoal, RowGoal, type GoalProps } from '../cards/goals/tiles';
import type { LayoutName } from '../cards/looks';
import { ButtonColumn } from '../cards/vendrel/ButtonColumn';
import { ButtonRow } from '../cards/vendrel/ButtonRow';
import type { VendrelProps } from '../cards/vendrel/parts';
import { SliderCard } from '../cards/vendrel/SliderCard';
import { Wallet } from '../cards/vendrel/Wallet';

/** How a layout arranges its cards; what they say and their colours stand in its row of looks. */
interface Layout {
  /**
   * Goes to FamilyMFReport as its Arrangement, so HomeLayout sets none of its props.
   */
  Family: ComponentType<FamilyViewProps>;
  Vendrel: ComponentType<VendrelProps>;
  Calculator: ComponentType<CalculatorProps>;
  /**
   * Goes to MyGoals in the same way.
   */
  Goal: ComponentType<GoalProps>;
  /**
   * Left out, the goals follow the calculator.
   */
  goalsFirst?: boolean;
}

/**
 * The Record type demands a row for each LayoutName, so a new name without one fails to compile.
 * Components are shared between rows: a change to PanelCalculator shows in six layouts, and one to
 * ButtonRow in dashboard1, dashboard2 and dashboard3.
 */
export const layouts: Record<LayoutName, Layout> = {
  dashboard: { Family: DefaultFamily, Vendrel: SliderCard, Calculator: PlainCalculator, Goal: ColumnGoal },
  dashboard1: { Family: DarkCard, Vendrel: ButtonRow, Calculator: PanelCalculator, Goal: ColumnGoal },
  dashboard2: { Family: DarkPanel, Vendrel: ButtonRow, Calculator: PanelCalculator, Goal: BadgeGoal },
  dashboard3: { Family: ColourCircle, Vendrel: ButtonRow, Calculator: PanelCalculator, Goal: RowGoal },
  dashboard4: { Family: LightBand, Vendrel: ButtonColumn, Calculator: PanelCalculator, Goal: ColumnGoal },
  dashboard5: { Family: WhiteCard, Vendrel: ButtonColumn, Calculator: PanelCalculator, Goal: ColumnGoal },
  ombra: { Family: BrownBand, Vendrel: Wallet, Calculator: PanelCalculator, Goal: RowGoal, goalsFirst: true },
};

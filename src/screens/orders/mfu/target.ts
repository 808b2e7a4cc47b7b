import type { MfuHolding, MfuScheme } from '@/shared/invest/mfuSchemes';

/** How money can move from one scheme to another. */
export type MoveWay = 'switch' | 'stp';

export type MoveWays = [MoveWay, ...MoveWay[]];

export const isSame = (one: MfuScheme, other: MfuScheme) =>
  one.fundCode === other.fundCode && one.schemeCode === other.schemeCode;

/** The ways that a holding and its target both allow, or why there is none. */
export function waysInto(holding: MfuHolding, target: MfuScheme): { ways?: MoveWays; notice?: string } {
  const takes = { switch: target.switchIn === 'Y', stp: target.stpIn === 'Y' };
  if (!takes.switch && !takes.stp) return { notice: 'Switch and STP is not allowed in this scheme' };
  const canSwitch = takes.switch && holding.switchOut === 'Y';
  const canTransfer = takes.stp && holding.stpOut === 'Y';
  if (canTransfer) return { ways: canSwitch ? ['switch', 'stp'] : ['stp'] };
  return canSwitch
    ? { ways: ['switch'], notice: 'STP is not allowed in this scheme' }
    : { notice: 'Cannot invest in this scheme' };
}

import type { DashboardGoal } from '../layoutProps';

declare module '@/session/routes' {
  interface RouteParams {
    GoalTracker: { goalId: DashboardGoal['goalId'] } | undefined;
  }
}

/** The shown percentage and the two parts of the bar; without a percentage the bar is bare. */
export function goalProgress({ achievedPercent }: DashboardGoal) {
  const percent = achievedPercent || 0;
  return { percent, remaining: percent ? Math.max(100 - percent, 0) : 0 };
}

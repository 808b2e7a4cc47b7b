/** The shown percentage and the two parts of the bar; without a percentage the bar is bare. */
export function goalProgress(achievedPercent?: number) {
  const percent = Math.max(achievedPercent || 0, 0);
  return { percent, remaining: percent ? Math.max(100 - percent, 0) : 0 };
}

/** A percentage as people read it, with two decimals at most. */
export const percentText = (percent = 0) => String(Number(percent.toFixed(2)));

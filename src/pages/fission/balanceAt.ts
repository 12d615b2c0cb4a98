/** What the counter beside a reward's toast shows at each of its ticks: it steps up from the old balance. */
export function balanceAt(tick: number, lastRewards: number, increaseReward: number) {
  const step = Number.isInteger(increaseReward) ? 1 : 0.5
  const value = lastRewards + Math.min(tick, Math.ceil(increaseReward / step)) * step
  return step === 1 && Number.isInteger(value) ? String(value) : value.toFixed(2)
}

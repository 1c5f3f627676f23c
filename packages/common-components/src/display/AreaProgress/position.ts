/**
 * A value's place on the bar, in percent. The nodes are evenly spaced, whatever their values. Without nodes,
 * the value is the percentage.
 */
export function positionOf(value: number, nodes: readonly number[]): number {
  if (nodes.length === 0) return Math.min(100, Math.max(0, value));
  if (nodes.length === 1) return 50;
  if (value < nodes[0]!) return 0;
  const next = nodes.findIndex(node => node > value);
  if (next < 0) return 100;
  const from = nodes[next - 1]!;
  return (100 / (nodes.length + 1)) * (next + (value - from) / (nodes[next]! - from));
}

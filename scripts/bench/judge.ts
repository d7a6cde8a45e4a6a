/** Prints measurements as a table with their limits and a verdict. */
import { tableOf } from '../table.ts';
import type { Measure } from './measure.ts';

/** Answers 1 when a limit is passed, else 0. */
export function judge(measures: readonly Measure[]): number {
  console.log(tableOf(['budget', 'value', 'limit', 'verdict'], measures.map(rowOf)));
  return measures.some(isOver) ? 1 : 0;
}

const isOver = ({ value, limit = Number.POSITIVE_INFINITY }: Measure) => !(value <= limit);

function rowOf(measure: Measure): string[] {
  const { what, value, limit, unit = '' } = measure;
  const text = (number: number) => `${Number.isInteger(number) ? number : number.toFixed(2)} ${unit}`.trim();
  if (limit === undefined) return [what, text(value), '', ''];
  return [what, text(value), text(limit), isOver(measure) ? 'OVER' : 'fine'];
}

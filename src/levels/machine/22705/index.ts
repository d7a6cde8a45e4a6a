import { cutTo, moveBy, type Step, sequence, show, WritingLevel } from '../../../common/machine/index.ts';

/** A clause after which the swallow fetches one more scrap of all this regret. */
const FETCHES = [2, 14, 28, 42, 56, 70, 86, 102];

const fetch = (scrap: number): Step[] => [
  sequence(moveBy('swallow', { x: -90, y: -40 }, 0.4), show(`scrap${scrap}`), moveBy('swallow', { x: 90, y: 40 }, 0.4)),
];

export default class Level22705 extends WritingLevel {
  protected override readonly comesTrue = Object.fromEntries(FETCHES.map((clause, i) => [clause, fetch(i + 1)]));
  protected override readonly closing = [cutTo('home')];
}

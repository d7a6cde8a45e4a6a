import { change, cutTo, moveTo, remark, show, type TokenOptions, TokenSwapLevel } from '../../../common/drag/index.ts';

/** What stands on his left hand in the picture, and what on the right. He never looks up, nor under himself. */
const LEFT: readonly number[] = [1, 7, 9, 10];
const RIGHT: readonly number[] = [2, 5, 6, 8];
/** Where the cat sits on either side of him. */
const SIDES = { left: -196, right: 100 };

/**
 * The wedding photo is not for sale. Every new thing's price becomes a leaf of his fan. Whatever he sees he would not
 * let anybody buy; and he sees what is on the cat's side.
 */
export default class Level23210 extends TokenSwapLevel {
  override options = {
    traps: [11],
    rules: [
      {
        on: 'cat',
        again: true,
        runs: [change('cat', () => this.turn())],
      },
      { on: 'part_11', again: true, runs: [remark('photo')] },
    ],
    runs: {
      ...Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i + 1, [show(`leaf${i + 1}`, 0.2)]])),
      // The new screen and the full table draw the cat, and the cat his eyes.
      2: [show('leaf2', 0.2), change('cat', () => this.follow('right'))],
      9: [show('leaf9', 0.2), change('cat', () => this.follow('left'))],
    },
    closing: [cutTo('newRoom')],
  } satisfies TokenOptions;

  private looks: 'left' | 'right' = 'right';

  protected override hitchFor(thing: number): string | undefined {
    return (this.looks === 'left' ? LEFT : RIGHT).includes(thing) ? this.looks : undefined;
  }

  private turn(): void {
    this.tipHelper?.delete('cat');
    const side = this.looks === 'left' ? 'right' : 'left';
    this.say(`${side}Cat`);
    this.follow(side);
  }

  private follow(to: 'left' | 'right'): void {
    this.looks = to;
    this.run([moveTo('cat', { x: SIDES[this.looks] }, 0.5)]);
    for (const side of ['left', 'right']) {
      const eyes = this.find(side === 'right' ? 'grandpa' : 'glances');
      if (eyes) eyes.active = side === this.looks;
    }
  }
}

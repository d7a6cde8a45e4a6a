import { TripleMatchLevel } from '../../../common/machine/index.ts';
import { playLoop, playOnce } from '../../../common/telling/Actor.ts';
import { DATA } from './texts.ts';

/** Nine orders for one rider, who is glad of every one that leaves. */
export default class Level22422 extends TripleMatchLevel {
  override options = DATA;

  /** Wrong orders that are orders, too, by their groups. */
  private readonly orders: Readonly<Record<string, string>> = { 459: 'monday', 569: 'sorry', 378: 'child' };

  /** In all others one thing has come by mistake. */
  protected override mixed(groups: readonly number[]): void {
    const odd = groups.findLast((group) => groups.filter((one) => one === group).length === 1);
    this.say(this.orders[[...groups].sort((a, b) => a - b).join('')] ?? `not${odd}`);
  }

  protected override cleared(): void {
    const { rider } = this.dict;
    playOnce(rider, 'win', () => playLoop(rider, 'animation'));
  }
}

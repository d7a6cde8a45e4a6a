import { TripleMatchLevel } from '../../../common/machine/index.ts';
import { playLoop, playOnce } from '../../../common/telling/Actor.ts';
import { DATA } from './texts.ts';

/** Nine orders for one rider, who is glad of every one that leaves. */
export default class Level22422 extends TripleMatchLevel {
  override options = DATA;

  protected override cleared(): void {
    const { rider } = this.dict;
    playOnce(rider, 'win', () => playLoop(rider, 'animation'));
  }
}

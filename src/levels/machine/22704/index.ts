import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { beat } from '../../../common/machine/hints.ts';
import {
  bump,
  change,
  cutTo,
  hide,
  moveBy,
  pause,
  RadicalLevel,
  type Step,
  sequence,
  shake,
  show,
  swap,
} from '../../../common/machine/index.ts';
import { FEARS, MIMED } from './texts.ts';

/** What he takes for a threat happens to him, for as long as one reads it. */
const fears = (name: string): readonly Step[] => [show(name), shake('nuo'), bump('mimes'), pause(1.8), hide(name)];

const THREATS: Readonly<Record<string, string>> = { 快: 'dark', 赔: 'bill', 埋: 'grave', 劈: 'bolt', 饭: 'supper' };
const RUNS = [sequence(moveBy('nuo', { x: -130 }, 0.4), moveBy('nuo', { x: 130 }, 0.8)), pause(0.8)];

/** In each gap a threat fits, and what a lonely ghost would write. Each line that is whole fills a coat. She acts out the first word that is missing, too shy to say it. */
export default class Level22704 extends RadicalLevel {
  protected override readonly comesTrue = Object.fromEntries(
    [1, 2, 3, 4].map((line) => [line, [swap(`coat${line}`, `tenant${line}`)]]),
  );
  protected override readonly mistakes = Object.fromEntries(
    Object.entries(FEARS).map(([wrong, right]) => [
      wrong,
      [this.acting(right), ...(wrong === '跑' ? RUNS : fears(THREATS[wrong] ?? '')), this.acting()],
    ]),
  );
  protected override readonly closing = [cutTo('theatre')];
  protected override readonly flying = 1.7;
  private mimed = -1;

  /** Whoever guesses wrong sees once more what she meant by that word; then she goes on where she was. */
  private acting(word?: string): Step {
    return change('mimes', (mimes) => {
      if (word) LevelUtil.setChildrenActive(mimes, MIMED.indexOf(word));
      else this.mimed = -1;
    });
  }

  override onLevelUpdate(): void {
    const { List: list, mimes } = this.dict;
    const gap = list?.children.find(({ name, data }) => MIMED.includes(name) && !data.finish);
    const now = gap ? MIMED.indexOf(gap.name) : this.mimed;
    if (!gap || now === this.mimed) return;
    this.mimed = now;
    if (mimes) LevelUtil.setChildrenActive(mimes, now);
    beat([gap]);
  }
}

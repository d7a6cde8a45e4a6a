import { beat } from '../../../common/machine/hints.ts';
import {
  bump,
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
import { MIMED } from './texts.ts';

/** What he takes for a threat happens to him, for as long as one reads it. */
const fears = (name: string): readonly Step[] => [show(name), shake('nuo'), bump('mimes'), pause(1.8), hide(name)];

/** In each gap a threat fits, and what a lonely ghost would write. Each line that is whole fills a coat. She acts out the first word that is missing, too shy to say it. */
export default class Level22704 extends RadicalLevel {
  protected override readonly comesTrue = Object.fromEntries(
    [1, 2, 3, 4].map((line) => [line, [swap(`coat${line}`, `tenant${line}`)]]),
  );
  protected override readonly mistakes = {
    赔: fears('bill'),
    跑: [sequence(moveBy('nuo', { x: -130 }, 0.4), moveBy('nuo', { x: 130 }, 0.8))],
    埋: fears('grave'),
    劈: fears('bolt'),
    饭: fears('supper'),
  };
  protected override readonly closing = [cutTo('theatre')];
  protected override readonly flying = 1.7;
  private mimed = -1;

  override onLevelUpdate(): void {
    const { List: list, mimes } = this.dict;
    const gap = list?.children.find(({ name, data }) => MIMED.includes(name) && !data.finish);
    const now = gap ? MIMED.indexOf(gap.name) : this.mimed;
    if (!gap || now === this.mimed) return;
    this.mimed = now;
    mimes?.children.forEach((mime, i) => {
      mime.active = i === now;
    });
    beat([gap]);
  }
}

import { bump, cutTo, moveBy, RadicalLevel, sequence, shake, swap } from '../../../common/machine/index.ts';

/** In each gap a threat fits, and what a lonely ghost would write. Each line that is whole fills a coat. */
export default class Level22704 extends RadicalLevel {
  protected override readonly comesTrue = Object.fromEntries(
    [1, 2, 3, 4].map((line) => [line, [swap(`coat${line}`, `tenant${line}`)]]),
  );
  protected override readonly mistakes = {
    赔: [shake('ghost')],
    跑: [sequence(moveBy('nuo', { x: -130 }, 0.4), moveBy('nuo', { x: 130 }, 0.8))],
    埋: [shake('nuo')],
    劈: [shake('ghost')],
    饭: [shake('nuo'), bump('ghost')],
  };
  protected override readonly closing = [cutTo('theatre')];
}

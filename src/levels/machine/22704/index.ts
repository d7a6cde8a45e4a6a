import { cutTo, RadicalLevel, swap } from '../../../common/machine/index.ts';

/** Each line that is whole lights a lamp and fills a coat: those who ran away come back to listen. */
export default class Level22704 extends RadicalLevel {
  protected override readonly comesTrue = Object.fromEntries(
    [1, 2, 3, 4].map((line) => [line, [swap(`off${line}`, `on${line}`), swap(`coat${line}`, `tenant${line}`)]]),
  );
  protected override readonly closing = [cutTo('theatre')];
}

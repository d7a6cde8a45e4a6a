import { hide, moveTo, RadicalLevel, show, swap, wear } from '../../../common/machine/index.ts';

/** Each line that is whole lights a lamp and fills a coat: those who ran away come back to listen. */
export default class Level22704 extends RadicalLevel {
  protected override readonly comesTrue = Object.fromEntries(
    [1, 2, 3, 4].map((line) => [line, [swap(`off${line}`, `on${line}`), swap(`coat${line}`, `tenant${line}`)]]),
  );
  protected override readonly closing = [
    hide('ghost', 0.2),
    wear('nuo', 'whole', 1),
    show(['glow', 'poet', 'cat'], 0.3),
    moveTo('nuo', { x: -236, y: -420 }, 0.4),
  ];
}

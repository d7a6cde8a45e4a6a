import { bump, hide, RadicalLevel, shake, show, swap, wear } from '../../../common/machine/index.ts';

/** Each rule that is whole again comes true; the fifth one is the player's, who would rather read another name there. */
export default class Level22703 extends RadicalLevel {
  protected override readonly comesTrue = {
    1: [wear('guo', 'whole', 1), swap('sweets', 'greens')],
    2: [wear('nuo', 'whole', 1), swap('dirty', 'clean')],
    3: [swap('quarrel', 'thanks')],
    4: [wear('mum', 'whole', 1)],
    5: [swap('broom', 'present')],
    6: [swap('cat', 'asleep')],
  };
  protected override readonly mistakes = {
    谎: [bump('guo')],
    叹: [bump('mum')],
    他: [shake('broom'), bump('nuo')],
    糖: [bump('sweets')],
    扰: [shake('broom')],
    腥: [bump('cat')],
  };
  protected override readonly closing = [
    hide(['present', 'thanks', 'guo', 'greens']),
    show(['mess', 'giver', 'label']),
    bump('giver'),
  ];
}

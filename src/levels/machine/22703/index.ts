import {
  bump,
  hide,
  moveTo,
  pause,
  RadicalLevel,
  type Step,
  shake,
  show,
  swap,
  together,
  wear,
} from '../../../common/machine/index.ts';

/** A rule that says something else comes true as well, for as long as one reads it. */
const forAMoment = (name: string, step: Step): readonly Step[] => [show(name), step, pause(1.8), hide(name)];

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
    谎: forAMoment('nose', bump('guo')),
    叹: forAMoment('sigh', bump('mum')),
    他: [bump('nuo'), moveTo('broom', { x: -230 }, 0.3), pause(1.6), moveTo('broom', { x: 336 }, 0.3)],
    糖: forAMoment('candies', bump('guo')),
    扰: forAMoment('drum', together(shake('nuo'), shake('mum'), shake('cat'), shake('guo'))),
    腥: forAMoment('fish', bump('cat')),
    澡: forAMoment('bath', bump('nuo')),
  };
  protected override readonly flying = 2.2;
  protected override readonly closing = [
    hide(['present', 'thanks', 'guo', 'greens', 'clean']),
    show(['mess', 'giver', 'label']),
    bump('giver'),
  ];
}

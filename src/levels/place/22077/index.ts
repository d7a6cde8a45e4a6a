import {
  ActsLevel,
  change,
  cutTo,
  effect,
  hide,
  moveBy,
  type PagedOptions,
  pause,
  type Step,
  show,
  wear,
} from '../../../common/place/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { type Tween, tween } from '../../../engine/scene/Tween.ts';

/** With the last part she plays her part, and goes on until the curtain. */
const plays = (page: number, act: (tween: Tween<Node>) => Tween<Node>, sound: string): Step[] => [
  effect(sound),
  change(
    `page${page}/person`,
    (she) =>
      void she
        .tween()
        .repeat(act(tween(she, she)))
        .start(),
  ),
  pause(1),
];

/** The broom hangs in the curtain: pulled down, it falls on the stage. Her daughter has found the mountain, all but its trousers. */
const options: PagedOptions = {
  // What she has pulled down at school is her gown at the office.
  // Snow falls on a mountain, a moon is full before it wanes, and nobody changes on two glasses.
  needs: { 77: ['curtain'], 70: ['69'], 73: ['72'], 76: ['77'] },
  // A mountain's trousers are washed and kept.
  later: { 79: 3 },
  rules: [
    {
      on: 'leftClothNode',
      do: 'down',
      way: 100,
      sums: true,
      done: 'curtain',
      runs: [hide('leftClothNode', 0.2), show('broom'), moveBy('broom', { y: -330 }, 0.5), effect('fall')],
    },
    {
      on: 'broom',
      do: 'drop',
      onto: 'hands',
      needs: ['curtain'],
      uses: true,
      done: '64',
      runs: [hide('broom'), wear('page1/person', '64', 1)],
    },
  ],
  ends: {
    // A flower in the wind, a sweep to the left and one to the right, an avalanche, a moon, a bow, a mother.
    1: plays(0, (she) => she.to(0.6, { angle: 9 }).to(1.2, { angle: -9 }).to(0.6, { angle: 0 }), 'breeze'),
    2: plays(
      1,
      (she) => she.by(0.7, { x: -50, angle: 6 }).by(1.4, { x: 100, angle: -12 }).by(0.7, { x: -50, angle: 6 }),
      'sweep',
    ),
    3: plays(2, (she) => she.by(0.05, { x: 4 }).by(0.1, { x: -8 }).by(0.05, { x: 4 }).delay(0.9), 'wind'),
    4: plays(3, (she) => she.by(1.5, { y: 60 }).delay(0.6).by(1.5, { y: -60 }), 'twinkle'),
    5: plays(4, (she) => she.by(0.4, { angle: -14 }).delay(0.5).by(0.4, { angle: 14 }).delay(0.9), 'tada'),
    6: plays(5, (she) => she.by(0.16, { y: 18 }).by(0.16, { y: -18 }).delay(0.1), 'applause'),
  },
  closing: [cutTo('lead'), effect('applause')],
};

export default class Level22077 extends ActsLevel {
  override options = options;
}

import {
  bump,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  pause,
  play,
  remark,
  shake,
  show,
  swap,
  wear,
} from '../../../common/find/index.ts';

/** A door of the crate: the second one opened, whichever it is, shows what is inside. */
const door = (on: string, node: string, other: string): FindRule[] => {
  const opens = { on, uses: true, done: on, runs: [effect('creak'), swap(`${node}/img_1`, `${node}/img_2`)] };
  return [
    { ...opens, needs: [other], bares: 11 },
    { ...opens, unless: [other] },
  ];
};

/** Nobody lets go of a thing with an empty hand: `right` is what this one really wants, and `wrong` is found then. */
const trade = (right: string, onto: string, wrong: string): FindRule[] => [
  { on: right, again: true, runs: [bump(right), remark(right)] },
  { on: right, do: 'drop', onto, hit: hit.finger, find: wrong, uses: true, runs: [effect('tada'), hide(right)] },
  { on: `${wrong}_touchShowNode`, again: true, unless: [wrong], runs: [remark(`keeps${wrong}`)] },
];

/** The ice has let go of him, but not of the helmet on his head: that takes a hammer. */
export default {
  takes: [1, 3, 4, 5, 6, 8, 10, 11, 12],
  rules: [
    ...trade('bone', 'caveman', '6'),
    ...trade('axe', 'caveman', '10'),
    ...trade('coat', 'keeper', '7'),
    ...door('14', 'node_1', '15'),
    ...door('15', 'node_2', '14'),
    { on: '13', uses: true, bares: [1, 4], runs: [effect('cloth'), hide('13')] },
    { on: '16', uses: true, bares: 3, runs: [effect('cloth'), hide('node_3')] },
    {
      on: '101',
      do: 'drop',
      onto: 'caveman',
      bares: 12,
      runs: [
        // The hammer is on its way home, where it will lie again.
        pause(0.12),
        effect('hammer'),
        swap('101', 'sk_chuizi'),
        play('sk_chuizi', 'animation'),
        swap('sk_chuizi', '101'),
        effect('crack'),
        wear('caveman', 'cap', 1),
      ],
    },
  ],
  // Everything goes back to whom it belongs to; and the less he holds, the more awake is somebody in the ice.
  does: {
    5: [show('eyes', 0.3)],
    6: [wear('caveman', 'rightArm', 1)],
    7: [wear('keeper', 'body', 1)],
    8: [wear('caveman', 'carpet', 1)],
    10: [wear('caveman', 'leftArm', 1), show(['eyes', 'fury'], 0.3), shake('ice')],
    12: [wear('keeper', 'helmet', 1)],
  },
  closing: [
    effect('crack'),
    hide([
      'ice',
      'eyes',
      'fury',
      'caveman',
      'rock',
      'campfire',
      'keeper',
      'cabinet',
      'node_1',
      'node_2',
      '101',
      'thing2',
    ]),
  ],
} satisfies FindOptions;

import {
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  pause,
  play,
  show,
  swap,
  wear,
} from '../../../common/find/index.ts';

/** A door of the cabinet: the second one opened, whichever it is, shows what is inside. */
const door = (on: string, node: string, other: string): FindRule[] => {
  const opens = { on, uses: true, done: on, runs: [effect('creak'), swap(`${node}/img_1`, `${node}/img_2`)] };
  return [
    { ...opens, needs: [other], bares: 11 },
    { ...opens, unless: [other] },
  ];
};

/** The ice has let go of him, but not of the helmet on his head: that takes a hammer. */
export default {
  rules: [
    ...door('14', 'node_1', '15'),
    ...door('15', 'node_2', '14'),
    { on: '13', uses: true, bares: [1, 4], runs: [effect('crack'), hide('13'), show('node_ice')] },
    {
      on: '16',
      uses: true,
      bares: 3,
      runs: [effect('creak'), swap('node_3/img_1', 'node_3/img_2')],
    },
    {
      on: '101',
      do: 'drop',
      onto: 'node_man',
      hit: hit.within(130),
      bares: 12,
      runs: [
        // The hammer is on its way home, where it will lie again.
        pause(0.12),
        effect('hammer'),
        swap('101', 'sk_chuizi'),
        play('sk_chuizi', 'animation'),
        swap('sk_chuizi', '101'),
        effect('crack'),
        hide('frozenHelmet'),
        wear('caveman', 'whole', 1),
      ],
    },
  ],
} satisfies FindOptions;

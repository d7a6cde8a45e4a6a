import { effect, type FindOptions, hide, hit, play, show, swap } from '../../../common/find/index.ts';

/** The ice has let go of him, but not of the helmet on his head: that takes a hammer. */
export default {
  rules: [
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
      uses: true,
      runs: [
        effect('hammer'),
        swap('101', 'sk_chuizi'),
        play('sk_chuizi', 'animation'),
        hide('sk_chuizi'),
        effect('crack'),
        hide('frozenHelmet'),
      ],
    },
  ],
} satisfies FindOptions;

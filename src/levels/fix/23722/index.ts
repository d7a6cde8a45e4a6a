import {
  bump,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  moveBy,
  moveTo,
  type Step,
  say,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

/** A hundred metres for each trick; he comes closer with every one, and larger. */
const closer = moveBy('runner', { x: 26, y: -12, scale: 0.06 }, 0.4);
const trick = (on: string, id: string, onto: string, ...runs: Step[]): Fix => ({
  on,
  do: 'drop',
  onto,
  id,
  points: 100,
  runs: [hide(on), ...runs, closer],
});

export default {
  total: 700,
  from: 700,
  unit: '米',
  opening: [say('0')],
  fixes: [
    {
      on: 'che_wei_box',
      do: 'up',
      way: 20,
      id: '1',
      points: 100,
      runs: [effect('wind'), swap('che_wei_box', ['lid2', 'ring']), closer],
    },
    { on: 'window_click', uses: true, runs: [show('jizhi_box'), bump('jizhi_box')] },
    trick('jizhi_box', '2', 'nan_top_box', effect('drink')),
    trick('cloth_box', '3', 'ground', effect('cloth')),
    trick('cloud1', '4', 'cloud2', effect('thunder'), hide('cloud2'), show('bg_cloud1')),
    trick('cloud2', '4', 'cloud1', effect('thunder'), hide('cloud1'), show('bg_cloud1')),
    trick('cactus_front', '5', 'luntai_top_box', effect('pop'), swap('luntai_top_box', 'luntai2')),
    trick('feiji_top_box', '6', 'nan_top_box', effect('plane'), show('wings')),
    trick('gold_shoes', '7', 'nan_top_box', effect('magic'), wear('hao', 'whole', 1)),
  ],
  closing: [
    moveBy('runner', { x: 22 }, 0.3),
    effect('brake'),
    hide('stand'),
    swap('carBody', 'carGlad'),
    show('papers'),
    moveTo('papers', { x: 176, y: -56 }, 0.4, 'backOut'),
  ],
} satisfies FixSceneOptions;

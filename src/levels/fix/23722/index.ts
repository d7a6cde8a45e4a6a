import {
  change,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  moveBy,
  moveTo,
  type Step,
  say,
  sequence,
  show,
  swap,
  together,
  wear,
} from '../../../common/fix/index.ts';

/** The bends of the road, from far to near: how high he is there, where, and how large. Whoever runs to the left is mirrored. */
const BENDS = [
  [30, 40, 0.82, 1],
  [14, 92, 0.84, 1],
  [-50, 60, 0.88, -1],
  [-78, -50, 0.92, -1],
  [-104, -170, 0.95, -1],
  [-130, -236, 0.97, 1],
  [-300, -276, 0.98, 1],
] as const;

/** A hundred metres for each trick: he runs on to the next bend. */
const closer = sequence(
  effect('steps'),
  change('runner', (node) => {
    const [y, x, scale, way] = BENDS.find(([height]) => height < node.y - 4) ?? BENDS[6];
    node.scaleX = Math.abs(node.scaleX) * way;
    node
      .tween()
      .to(0.5, { x, y, scaleX: scale * way, scaleY: scale }, { ease: 'quadInOut' })
      .start();
  }),
);
/** Nothing can be put on a back where a coat flies, nobody changes shoes while he runs, and a fast wheel cannot be hit. */
const AFTER: Readonly<Record<string, readonly string[]>> = { 4: ['3'], 5: ['4'], 6: ['3'], 7: ['6'] };
const trick = (on: string, id: string, onto: string, ...runs: Step[]): Fix => ({
  on,
  do: 'drop',
  onto,
  needs: AFTER[id] ?? [],
  id,
  points: 100,
  runs: [hide(on), ...runs, closer],
});
const rain = [
  effect('thunder'),
  hide(['cloud1', 'cloud2']),
  show('bg_cloud1'),
  moveTo('bg_cloud1', { x: 170, y: 60 }, 0.5),
];

export default {
  total: 700,
  riddle: true,
  from: 700,
  unit: '米',
  opening: [say('0')],
  fixes: [
    {
      on: 'che_wei_box',
      do: 'up',
      id: '1',
      points: 100,
      runs: [effect('wind'), swap('che_wei_box', 'lid2'), closer],
    },
    { on: 'window_click', uses: true, runs: [show(['handbag', 'jizhi_box'])] },
    trick('jizhi_box', '2', 'nan_top_box', effect('drink'), hide('handbag')),
    trick('cloth_box', '3', 'ground', effect('cloth'), show('fallen')),
    trick('cloud1', '4', 'cloud2', ...rain),
    trick('cloud2', '4', 'cloud1', ...rain),
    trick('cactus_front', '5', 'luntai_top_box', effect('pop'), show('luntai2'), moveTo('car', { angle: 2 }, 0.2)),
    trick(
      'feiji_top_box',
      '6',
      'nan_top_box',
      effect('plane'),
      show(['wings', 'pilot']),
      moveBy('pilot', { y: -60 }, 0.4),
      // Off the ground his feet are free.
      together(moveBy('hao', { y: 60 }, 0.3), moveBy('wings', { y: 60 }, 0.3)),
    ),
    trick('gold_shoes', '7', 'nan_top_box', effect('magic'), wear('hao', 'whole', 1)),
    { on: 'nan_top_box', again: true, runs: [say('red')] },
  ],
  closing: [moveTo('runner', { x: -190, y: -240 }, 0.3), effect('brake'), cutTo('caught')],
} satisfies FixSceneOptions;

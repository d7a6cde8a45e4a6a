import {
  bump,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  moveBy,
  pause,
  show,
  together,
} from '../../../common/fix/index.ts';

/** What hangs on the rope besides the mothers; the valley takes it all. */
const loads: readonly (readonly [on: string, id: string, weight: number])[] = [
  ['bagBox1', '3', 6],
  ['appleBagBox', '4', 9],
  ['bottleBox', '5', 2],
  ['hightShoesBox', '6', 1],
  ['skirtBox', '7', 1],
  ['shaddockBox', '8', 8],
  ['hairScrollBox', '9', 1],
  ['appleBox', '10', 3],
  ['necklaceBox', '11', 2],
  ['moneyBox', '12', 7],
  ['keyBox', '13', 3],
  ['leftDumbbellBox', '14', 12],
];

export default {
  total: 58,
  from: 158,
  unit: '公斤',
  fixes: [
    {
      on: 'chooseRootBox',
      do: 'down',
      way: 20,
      id: '1',
      points: 2,
      runs: [moveBy('chooseRootBox', { y: -700, angle: 40 }, 0.6), hide('chooseRootBox')],
    },
    { on: 'bagBox1', uses: false, done: 'opened', runs: [show('bottle'), bump('bottle')] },
    { on: 'bottle', do: 'drop', onto: 'headBox', id: '2', points: 1 },
    ...loads.map(
      ([on, id, points]): Fix => ({
        on,
        do: 'drop',
        onto: 'checkArea',
        uses: true,
        id,
        points,
        ...(id === '3' && { needs: ['2'] }),
        runs: [effect('fall'), moveBy(on, { y: -160, scale: -0.5 }, 0.4), hide(on)],
      }),
    ),
  ],
  closing: [together(moveBy('mums', { x: -50, y: 200 }, 0.8), hide('rope', 0.8)), pause(0.4)],
} satisfies FixSceneOptions;

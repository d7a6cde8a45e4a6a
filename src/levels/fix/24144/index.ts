import {
  bump,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  moveBy,
  moveTo,
  pause,
  show,
  together,
  wear,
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

const place = (on: string) => {
  const [x = 0, y = 0, scale = 1] = catches[on] ?? [];
  return { x, y, scale };
};

/** Down there, goats are glad of everything. */
const catches: Readonly<Record<string, readonly [x: number, y: number, scale: number]>> = {
  bagBox1: [62, -432, 0.6],
  appleBagBox: [236, -436, 0.6],
  bottleBox: [-84, -404, 0.5],
  hightShoesBox: [192, -352, 0.6],
  skirtBox: [-32, -436, 0.6],
  shaddockBox: [100, -340, 0.62],
  hairScrollBox: [-26, -352, 0.7],
  appleBox: [142, -436, 0.55],
  necklaceBox: [274, -400, 0.6],
  moneyBox: [30, -440, 0.5],
  keyBox: [52, -352, 0.6],
  leftDumbbellBox: [230, -344, 0.6],
};

export default {
  total: 58,
  from: 158,
  unit: '公斤',
  photo: 130,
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
        runs: [
          effect('fall'),
          moveTo(on, { y: -560 }, 0.35, 'quadIn'),
          show('goats'),
          effect('sheep'),
          moveTo(on, place(on), 0.35, 'backOut'),
          bump('goats'),
        ],
      }),
    ),
  ],
  closing: [
    hide('rope'),
    moveTo('nuo', { x: -306 }, 0.2),
    together(
      moveTo('yan', { x: -78, y: -104 }, 0.7, 'backOut'),
      moveTo('heBody', { x: -190, y: -104 }, 0.7, 'backOut'),
    ),
    wear('yan', 'whole', 1),
    wear('heBody', 'whole', 1),
    wear('nuo', 'whole', 1),
    // She sits higher than she hung.
    moveBy('yanSays', { x: -60, y: 50 }, 0),
    pause(0.5),
  ],
} satisfies FixSceneOptions;

import {
  bump,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  moveBy,
  moveTo,
  remark,
  type Step,
  show,
  swap,
  together,
  wear,
} from '../../../common/fix/index.ts';

/** What hangs on the rope besides the mothers: what it weighs, whose it is, which goat wears it, and what that sounds like. */
const loads: readonly (readonly [
  on: string,
  id: string,
  weight: number,
  whose: string,
  goat: number,
  heard: string,
])[] = [
  ['bagBox1', '3', 6, 'he', 3, 'zip'],
  ['appleBagBox', '4', 9, 'yan', 2, 'eat'],
  ['bottleBox', '5', 2, 'yan', 2, 'drink'],
  ['hightShoesBox', '6', 1, 'he', 3, 'steps'],
  ['skirtBox', '7', 1, 'he', 3, 'cloth'],
  ['shaddockBox', '8', 8, 'yan', 2, 'boing'],
  ['hairScrollBox', '9', 1, 'yan', 2, 'pop'],
  ['appleBox', '10', 3, 'he', 3, 'bonk'],
  ['necklaceBox', '11', 2, 'he', 3, 'twinkle'],
  ['moneyBox', '12', 7, 'both', 1, 'coin'],
  ['keyBox', '13', 3, 'both', 1, 'unlock'],
  ['leftDumbbellBox', '14', 12, 'both', 1, 'boom'],
];

/** Who hangs there gets lighter and is pulled up by so much a kilo; her rope turns and gets shorter. */
const rises = (who: string, weight: number): Step => {
  const y = weight * 1.9;
  const [turn, shrink] = who === 'yan' ? [-0.126, 0.00476] : [0.112, 0.00479];
  return together(
    moveBy(`${who}Hangs`, { y }, 0.5, 'backOut'),
    moveBy(`${who}Rope`, { angle: y * turn, scaleX: -y * shrink }, 0.5, 'backOut'),
  );
};

/** Down there three goats dress up, each as one of those above. */
export default {
  total: 58,
  from: 158,
  unit: '公斤',
  photo: 130,
  fixes: [
    // Wherever it is taken, its buttons included.
    ...['chooseRootBox', 'chooseBtn1Box', 'chooseBtn2Box', 'closeBox'].map(
      (on): Fix => ({
        on,
        do: 'down',
        unless: ['1'],
        id: '1',
        points: 2,
        runs: [moveBy('chooseRootBox', { y: -700, angle: 40 }, 0.6), hide('chooseRootBox')],
      }),
    ),
    { on: 'chooseBtn1Box', again: true, unless: ['1'], runs: [remark('own')] },
    { on: 'chooseBtn2Box', again: true, unless: ['1'], runs: [remark('inLaw')] },
    // It cannot be closed, but it hangs loosely.
    {
      on: 'closeBox',
      again: true,
      unless: ['1'],
      runs: [effect('creak'), moveBy('chooseRootBox', { y: -26 }, 0.12), moveBy('chooseRootBox', { y: 26 }, 0.25)],
    },
    { on: 'bagBox1', uses: false, runs: [show('bottle'), bump('bottle')] },
    { on: 'bottle', do: 'drop', onto: 'headBox', id: '2', points: 1 },
    ...loads.map(
      ([on, id, points, whose, goat, heard]): Fix => ({
        on,
        do: 'drop',
        onto: 'checkArea',
        uses: true,
        id,
        points,
        ...(id === '3' && { needs: ['2'] }),
        runs: [
          effect('fall'),
          moveTo(on, { y: -360 }, 0.3, 'quadIn'),
          hide(on),
          show(`${on.replace('1', '')}2`),
          effect(heard),
          bump(`goat${goat}`),
          together(...(whose === 'both' ? ['yan', 'he'] : [whose]).map((who) => rises(who, points))),
          effect('sheep'),
        ],
      }),
    ),
  ],
  // Up they come, look at each other, and go down again for what is theirs.
  closing: [
    together(moveBy('yanHangs', { y: 40 }, 0.3), moveBy('heHangs', { y: 40 }, 0.3)),
    wear('yan', 'whole', 1),
    wear('heBody', 'whole', 1),
    hide(['yanRope', 'heRope']),
    swap('nuo', 'nuoAgain'),
    show(['yanLine', 'heLine']),
    together(
      moveTo('yanHangs', { x: 34, y: -230, scale: 1.42 }, 0.7, 'backOut'),
      moveTo('heHangs', { x: 47, y: 9, scale: 1.284 }, 0.7, 'backOut'),
      moveTo('goat1', { x: 84, y: -440, scale: 0.9, angle: -4 }, 0.5),
      moveTo('goat2', { x: -250, y: -450, scale: 1.34, angle: 5 }, 0.5),
      moveTo('goat3', { x: 268, y: -448, scale: 1.2, angle: 3 }, 0.5),
      moveTo('shaddockBox2', { y: 80 }, 0.5),
      moveTo('hairScrollBox2', { y: 184 }, 0.5),
    ),
    hide(['keyBox2', 'leftDumbbellBox2', 'appleBox2', 'necklaceBox2', 'appleBagBox2', 'bottleBox2']),
    show(['frightgoat1', 'frightgoat2', 'frightgoat3']),
    effect('sheep'),
  ],
} satisfies FixSceneOptions;

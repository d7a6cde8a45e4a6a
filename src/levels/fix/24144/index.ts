import {
  bump,
  change,
  effect,
  type Fix,
  FixSceneLevel,
  type FixSceneOptions,
  hide,
  moveBy,
  moveTo,
  remark,
  type Step,
  say,
  show,
  swap,
  together,
  wear,
  type XY,
} from '../../../common/fix/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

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
  ['bottleBox', '5', 3, 'yan', 2, 'drink'],
  ['hightShoesBox', '6', 2, 'he', 3, 'steps'],
  ['skirtBox', '6', 2, 'he', 3, 'cloth'],
  ['shaddockBox', '8', 8, 'yan', 2, 'boing'],
  ['hairScrollBox', '5', 3, 'yan', 2, 'pop'],
  ['appleBox', '10', 3, 'he', 3, 'bonk'],
  ['necklaceBox', '11', 2, 'he', 3, 'twinkle'],
  ['moneyBox', '12', 7, 'both', 1, 'coin'],
  ['keyBox', '13', 3, 'both', 1, 'unlock'],
  ['leftDumbbellBox', '14', 12, 'both', 1, 'boom'],
];

/** Small things that hang beside each other: whichever goes takes the other one along. */
const ALONG: Readonly<Record<string, string>> = {
  hightShoesBox: 'skirtBox',
  skirtBox: 'hightShoesBox',
  bottleBox: 'hairScrollBox',
  hairScrollBox: 'bottleBox',
};
const falls = (on: string): Step[] => [
  effect('fall'),
  moveTo(on, { y: -360 }, 0.3, 'quadIn'),
  hide(on),
  show(`${on.replace('1', '')}2`),
];

/**
 * Her bag is not empty, her box is locked to her belt and the key to it has to stay until then, the goat takes dumb-bells
 * only with the jar on its head. And whatever the rule says: her pomelo goes last.
 */
const NEEDS: Readonly<Record<string, readonly string[]>> = {
  3: ['2'],
  8: ['3', '4', '5', '6', '10', '11', '12', '13', '14'],
  11: ['unlocked'],
  13: ['unlocked'],
  14: ['12'],
};

/** Who hangs there gets lighter and is pulled up: by what was hers much further than by what was his. */
const rises = (who: string, y: number): Step => moveBy(`${who}Hangs`, { y }, 0.5, 'backOut');
/** Where the dumb-bells hang, in the middle of everything. */
export const BELLS: XY = [0, 66];
/** How large the two of them hang there. */
export const NEAR = 1.2;
/** From his hands to hers, as the picture draws the rope. */
const HANDS = { yan: [-92 * NEAR, 67 * NEAR - 244], he: [92 * NEAR, 67 * NEAR - 244] } as const;
const LENGTH = 200;

/**
 * Neither of them gives anything away while the other one hangs lower. Down there three goats dress up, each as one of
 * those above.
 */
const options: FixSceneOptions = {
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
        runs: [
          show(['moneyBox', 'keyBox', 'leftDumbbellBox']),
          moveBy('chooseRootBox', { y: -700, angle: 40 }, 0.6),
          hide('chooseRootBox'),
        ],
      }),
    ),
    { on: 'chooseBtn1Box', again: true, unless: ['1'], runs: [remark('own')] },
    { on: 'chooseBtn2Box', again: true, unless: ['1'], runs: [remark('inLaw')] },
    // It cannot be closed, but it hangs loosely.
    {
      on: 'closeBox',
      again: true,
      unless: ['1'],
      runs: [
        effect('creak'),
        remark('shut'),
        moveBy('chooseRootBox', { y: -26 }, 0.12),
        moveBy('chooseRootBox', { y: 26 }, 0.25),
      ],
    },
    ...['flower', 'temper'].flatMap((on): Fix[] =>
      ([undefined, 'down'] as const).map((how) => ({ on, ...(how && { do: how }), again: true, runs: [remark(on)] })),
    ),
    { on: 'bagBox1', uses: false, runs: [show('bottle'), bump('bottle')] },
    { on: 'bottle', do: 'drop', onto: 'headBox', id: '2', points: 1 },
    {
      on: 'keyBox',
      do: 'drop',
      onto: 'necklaceBox',
      done: 'unlocked',
      uses: false,
      runs: [effect('unlock'), bump('necklaceBox'), say('unlocked')],
    },
    // The heaviest tempts first, and comes straight back up.
    {
      on: 'leftDumbbellBox',
      do: 'drop',
      onto: 'checkArea',
      again: true,
      unless: ['12'],
      runs: [
        effect('fall'),
        moveTo('leftDumbbellBox', { x: 0, y: -300, angle: 20 }, 0.25, 'quadIn'),
        effect('bonk'),
        show('frightgoat1'),
        moveBy('goat1', { y: 70 }, 0.12),
        together(
          moveBy('goat1', { y: -70 }, 0.2),
          moveTo('leftDumbbellBox', { x: BELLS[0], y: BELLS[1] + 40, angle: 380 }, 0.45, 'quadOut'),
        ),
        moveTo('leftDumbbellBox', { x: BELLS[0], y: BELLS[1], angle: 360 }, 0.12),
        change('leftDumbbellBox', (node) => {
          node.angle = 0;
        }),
        hide('frightgoat1'),
        say('butts'),
      ],
    },
    ...loads.map(
      ([on, id, points, whose, goat, heard]): Fix => ({
        on,
        do: 'drop',
        onto: 'checkArea',
        uses: true,
        unless: [id],
        id,
        points,
        ...(NEEDS[id] && { needs: NEEDS[id] }),
        ...(whose !== 'both' && { seen: [`${whose}Turn`] }),
        runs: [
          ...falls(on),
          effect(heard),
          ...(ALONG[on] ? falls(ALONG[on]) : []),
          bump(`goat${goat}`),
          whose === 'both' ? together(rises('yan', points), rises('he', points)) : rises(whose, points * 6),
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
    show(['yanLine', 'heLine', 'ledge']),
    together(
      moveTo('yanHangs', { x: 105, y: -230, scale: 1.42 }, 0.7, 'backOut'),
      moveTo('heHangs', { x: -17, y: 9, scale: 1.284 }, 0.7, 'backOut'),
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
};

export default class Level24144 extends FixSceneLevel {
  override options = options;

  /** What has been taken care of is no reason any more; whose turn it is may still be one. */
  override urge(first: Node | undefined, steps: readonly string[]): void {
    const open = steps.filter((id) => !NEEDS[id]?.every((need) => this.reach.rules.done.has(need)));
    super.urge(first, [...open, ...loads.filter(([, id]) => steps.includes(id)).map(([, , , whose]) => whose)]);
  }

  /** The ropes follow those who hang on them, and whoever hangs lower is asked first. */
  override update(): void {
    const heights = { yan: this.dict.yanHangs?.y ?? 0, he: this.dict.heHangs?.y ?? 0 };
    const keeps = (who: string) =>
      loads.some(
        ([on, id, , whose]) => whose === who && id !== '8' && this.dict[on]?.active && !this.reach?.rules.done.has(on),
      );
    for (const [who, other] of [
      ['yan', 'he'],
      ['he', 'yan'],
    ] as const) {
      const [x, y] = [HANDS[who][0], HANDS[who][1] + heights[who]];
      const rope = this.dict[`${who}Rope`];
      if (rope) {
        rope.angle = (Math.atan2(y, x) * 180) / Math.PI;
        rope.scaleX = Math.hypot(x, y) / LENGTH;
      }
      const turn = this.dict[`${who}Turn`];
      if (turn) turn.active = heights[who] <= heights[other] + 1 || !keeps(other);
    }
  }
}

/*
 * Sets up a window with outlines above and a table with papers below, for PaperWindow to run.
 * There are four tables, one for each pane, and each begins inactive with its folded papers and
 * the pieces that come out of them. A different touchShow component on each table decides how its
 * papers are opened. PaperWindow finds the outlines, decoys and folds by name and switches
 * outlines and decoys by round.
 */
import {
  actor,
  backdrop,
  cutTo,
  has,
  imaginationPuzzle_touchShow,
  imaginationPuzzle_touchShow_scale,
  imaginationPuzzle_touchShow_scale_three,
  imaginationPuzzle_touchShow_scale2,
  lastScene,
  levelScene,
  node,
  type Prefab,
  ref,
  screenSpot,
  sprite,
  standing,
  thing,
} from '../../../common/machine/index.ts';
import level from './index.ts';
import { PaperWindow } from './PaperWindow.ts';
import texts from './texts.ts';

/** Outlines on the panes right above and left below: three that are wanted, and one that only tempts. */
const PANES = [
  [162, 320, 38, ['b1_in', 'pan', 'b2_in', 'b3_in']],
  [-162, 112, -36, ['c1_in', 'c2_in', 'tree', 'c3_in']],
] as const;
/** Those of the last pane are turned, and one of them is no paper: somebody leans against the glass. */
const LAST = [
  [54, 112, -30],
  [142, 156, 24],
  [244, 98, -6],
] as const;
/**
 * Folds and pieces share these places. A fold is 124 wide by default and the step is 126, so
 * neighbours stay 2 units apart.
 */
const PLACES = [-126, 0, 126] as const;
/**
 * The board and the papers on it use this height together.
 */
const TABLE = -300;

/**
 * Starts inactive, since the paper is still folded; an index beyond the three places would land in
 * the middle.
 */
const piece = (name: string, i: number): Prefab => thing(name, [PLACES[i] ?? 0, TABLE], { active: false });
/**
 * 'b' gives b1, b2 and b3 from left to right, the names listed in the level's options.
 */
const pieces = (letter: string): Prefab[] => PLACES.map((_, i) => piece(`${letter}${i + 1}`, i));
/**
 * The number counts from 1 as the pictures do, while places count from 0; hence 3 + i and 6 + i
 * below.
 */
const fold = (i: number, x: number, size = 124): Prefab => thing(`fold${i}`, [x, TABLE], { size: [size, size] });
const refs = (...names: string[]) => names.map(ref);

/**
 * Outlines on the two middle panes zigzag: b1_in lands at [62, 358] and 'pan' at [129, 282]. Names
 * without '_in' are decoys and start inactive.
 */
export default levelScene(
  {
    id: -30014,
    level,
    texts,
    type: PaperWindow,
    props: { innocent: ['comes', 'seventh'], closing: [cutTo('arrived')] },
    above: [
      lastScene(
        'arrived',
        actor('late', screenSpot(555, 1086), { scale: 1 }),
        sprite('pane=pane'),
        actor('back1', screenSpot(262, 1470), { scale: 1.05 }),
        actor('back3', screenSpot(760, 1470), { scale: 1.05 }),
        sprite('bowl=served', { at: screenSpot(430, 1030), scale: 1.1 }),
        actor('back2', screenSpot(512, 1462), { scale: 1.05 }),
      ),
    ],
  },
  backdrop(),
  thing('window', [0, 214]),
  node('comes', { at: [-250, 82], size: [400, 420], scale: 0.19 }, standing('walker', [0, -200], { inner: true })),
  ...[-262, -162, -62].map((x, i) => thing(`a${i + 1}_in`, [x, 320])),
  ...PANES.flatMap(([x, y, up, names]) =>
    names.map((name, i) =>
      thing(name, [x - 100 + i * 67, y + (i % 2 ? -up : up)], { active: name.endsWith('_in'), scale: 0.94 }),
    ),
  ),
  thing('home', [142, 58], { active: false }),
  ...LAST.map(([x, y, angle], i) => thing(`d${i + 1}_in`, [x, y], { angle })),
  sprite('bowl=seventh', { at: [0, 34], scale: 0.8 }),
  actor('grandma', [-226, -352], { scale: 0.86 }),
  actor('guo', [10, -366], { scale: 0.96 }),
  actor('mum', [226, -312], { scale: 0.98 }),
  standing('board', [0, TABLE]),
  node(
    'table1',
    { active: false },
    [has(imaginationPuzzle_touchShow, { clickNode: ref('fold1'), showNodes: refs('a1', 'a2', 'a3') })],
    fold(1, 0, 190),
    ...pieces('a'),
  ),
  node(
    'table2',
    { active: false },
    [has(imaginationPuzzle_touchShow_scale, { clickNode: ref('fold2') })],
    fold(2, 0, 190),
    node('touchNode', {}, ...pieces('b')),
  ),
  node(
    'table3',
    { active: false },
    [
      has(imaginationPuzzle_touchShow_scale2, {
        clickNodes: refs('fold3', 'fold4', 'fold5'),
        showNodes: refs('c1', 'c2', 'c3'),
      }),
    ],
    ...PLACES.map((x, i) => fold(3 + i, x)),
    ...pieces('c'),
  ),
  node(
    'table4',
    { active: false },
    [
      has(imaginationPuzzle_touchShow_scale_three, {
        clickNodes: refs('fold6', 'fold7', 'fold8'),
        showNodes: refs('d1', 'd2', 'd3'),
      }),
    ],
    ...PLACES.map((x, i) => fold(6 + i, x)),
    ...pieces('d'),
  ),
);

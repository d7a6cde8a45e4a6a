/*
 * Lays out the questioning: three women under their windows in a masked view, and bubbles, slots
 * and buttons around it. index.ts finds the nodes by the names given here and switches them on and
 * off, so a name or a number in it must be changed in both files. Later siblings lie in front of
 * earlier ones.
 */
import {
  actor,
  framedTo,
  label,
  lastScene,
  levelScene,
  mask,
  node,
  spot,
  sprite,
  talkBubble,
  wide,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Matches the lower edge of the mask, 147 - 615 / 2, about -160; the hint, slots and buttons sit
 * below it.
 */
const FOOT = -160;
/**
 * Measured from the middle, left to right. The pick buttons are made in this order, and their
 * index decides in choose() who was meant.
 */
const COLUMNS = [-240, 0, 240];
/**
 * Measured from the left edge, unlike COLUMNS. A window has four looks: for the middle woman in
 * round 2, `window6` shows `shade5`.
 */
const WINDOWS = [250, 500, 750];
/**
 * Pairs with SEATS and sets the depth, the middle one being drawn first. index.ts counts left,
 * mid, right instead.
 */
const WOMEN = ['mid', 'left', 'right'];
/** They sit close together, the one in the middle a little farther back. */
const SEATS: readonly (readonly [number, number])[] = [
  [500, 694],
  [300, 724],
  [700, 724],
];

/**
 * btnStep and btnLayer share one place, so index.ts shows them in turn. A `said` starts inactive,
 * which is how ask() knows that a line is new.
 */
export default levelScene(
  { id: -22137, level, texts, above: [lastScene('home')] },
  ...framedTo(
    FOOT,
    mask(
      'window',
      { at: [0, 147], size: [750, 615] },
      wide(),
      node(
        'map',
        { at: [0, 29], size: [1000, 780] },
        sprite('bg=bg', { size: [1000, 780] }),
        ...WINDOWS.flatMap((x, who) => [
          ...[0, who * 3 + 1, who * 3 + 2, who * 3 + 3].map((line, k) =>
            sprite(`shade${line}=window${who * 4 + k}`, { at: spot(x, 232), ownOrigin: true, scale: 1.04, active: !k }),
          ),
        ]),
        sprite('slipper=slipper', { at: spot(322, 300) }),
        ...SEATS.map(([x, y], i) => sprite(`stool=stool${i + 1}`, { at: spot(x, y - 16), ownOrigin: true })),
        ...WOMEN.map((name, i) => actor(name, spot(...(SEATS[i] ?? [0, 0])), { scale: 0.88 })),
        // One heap for all three.
        sprite('beans=beans', { at: spot(500, 692), scale: 1.2 }),
      ),
    ),
  ),
  talkBubble('left_talk', [-148, 226], -102, [430, 100]),
  talkBubble('mid_talk', [0, 212], -1, [430, 100]),
  talkBubble('right_talk', [148, 226], 102, [430, 100]),
  label('hint', '', { at: [0, -196], size: [680, 50], fontSize: 34, weight: 900, colour: '#FFF6E3', active: false }),
  sprite(
    'startTip',
    { picture: 'common/bubble', at: [0, -242], size: [690, 150], z: 25 },
    label('rules', '两人说的是同一个词，只有一人不同。\n每轮点三位各说一句，三轮以后选出她', {
      size: [640, 120],
      fontSize: 34,
      inner: true,
    }),
  ),
  // What each of them has said stays below her.
  ...COLUMNS.flatMap((x, who) =>
    [0, 1, 2].map((k) =>
      node(
        `slot${who * 3 + k + 1}`,
        { at: [x + (k - 1) * 76, -264] },
        sprite('place', { picture: 'common/slot-empty', size: [72, 80] }),
        sprite(`${who * 3 + k + 1}=said`, { active: false }),
      ),
    ),
  ),
  sprite(
    'btnStep',
    { picture: 'common/answer', at: [0, -376], size: [360, 104] },
    label('labStep', '开始', { at: [0, 4], fontSize: 42 }),
  ),
  node(
    'btnLayer',
    { active: false },
    ...COLUMNS.map((x) =>
      sprite(
        'pick',
        { picture: 'common/answer', at: [x, -376], size: [220, 104] },
        label('lbl', '选她', { at: [0, 4], fontSize: 40 }),
      ),
    ),
  ),
);

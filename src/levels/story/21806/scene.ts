/*
 * Places curtains, hands and clues for a ride, three visits at the windows, a choice and three
 * endings. The visits share one builder and one set of window centres, and hands already seen are
 * put back in the later ones so the row fills up. Hands and clues begin hidden; index.ts shows
 * them by name once a curtain has opened, so the names here must match its rules.
 */
import {
  actor,
  choice,
  highlight,
  node,
  type Prefab,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Window centres, counted from 0, while curtains and open count from 1. With open at 2, cloth11 is
 * off and cloth21 and cloth31 still hang. The curtains come last in the list, in front of whatever
 * waits behind them.
 */
const X = [170, 500, 833];
/** Three windows with their curtains; each person has one. */
const windows = (open: number, ...things: Prefab[]) => [
  ...things,
  ...[1, 2, 3].map((i) => sprite(`cloth=cloth${i}1`, { at: spot(X[i - 1] ?? 0, 390), active: i >= open })),
];
/**
 * Hidden until reaches in index.ts shows it under this name. Its clues are shifted by the same
 * centre: an x of 525 becomes 195 in the first window, stays 525 in the second and becomes 858 in
 * the third.
 */
const hand = (picture: string, name: string, i: number) =>
  sprite(`${picture}=${name}`, { at: spot(X[i] ?? 0, 520), active: false });
/** Somebody's hands are still there while the next one reaches in. */
const before = (picture: string, i: number) => sprite(`${picture}=before${i}`, { at: spot(X[i] ?? 0, 520) });
/** Measured as in the middle window. */
const clue =
  (i: number) =>
  (name: string, x: number, y: number, look: string | XY, size = 100) =>
    thing(name, spot(x + (X[i] ?? 0) - 500, y), look, { active: false }, highlight(size));

/**
 * Some places depend on each other. The first shadow is mirrored, which puts its thumb on the left
 * like that of the groom's glove. In choice the hands are at 0.9, so the rubbed patch, 26 left of
 * and 62 above its hand before, is now 23 and 56 away, and its scale drops from 0.8 to 0.72. The
 * take areas at 256, 500 and 744 match the -244, 0 and 244 from the middle to which index.ts sends
 * her arm; move them together.
 */
export default storyScene({
  id: -21806,
  level,
  texts,
  backs: { person2: 'person1', person3: 'person1', choice: 'person1' },
  innocent: {
    person1: [node('sleeve1', { at: spot(196, 690), size: [110, 110] })],
    person2: [node('sleeve2', { at: spot(500, 690), size: [110, 110] })],
  },
  scenes: {
    ride: [
      ...[1, 2, 3].map((i) => sprite(`cloth=closed${i}`, { at: spot(X[i - 1] ?? 0, 390) })),
      ...[1, 2, 3].map((i) =>
        sprite(`shadow${i}=shadow${i}`, {
          at: spot([258, 500, 742][i - 1] ?? 0, 420),
          scale: [i === 1 ? -0.84 : 0.84, 0.84],
          opacity: 195,
        }),
      ),
      standing('lap', spot(500, 640)),
    ],
    person1: windows(
      1,
      hand('groomHand', 'bodyRoot11', 0),
      clue(0)('touch_fiveFinger', 525, 385, [220, 210], 210),
      clue(0)('touch_blood', 548, 488, 'thread'),
      clue(0)('touch_birthmark', 512, 566, 'mark'),
      thing('mine', spot(268, 622)),
      thing('wipe1', spot(96, 650), 'wipe'),
    ),
    person2: windows(
      2,
      before('groomHand', 0),
      hand('snakeHand', 'bodyRoot21', 1),
      sprite('rubbed=rubbed', { at: spot(474, 458), scale: 0.8, active: false }),
      clue(1)('touch_thinHand', 512, 350, [200, 120], 170),
      node('palm', { at: spot(500, 470), size: [130, 150] }),
      clue(1)('touch_whiteSkin', 500, 470, [130, 150], 120),
      clue(1)('touch_wristWound', 474, 540, 'red'),
      node('nails', { at: spot(514, 300), size: [116, 66] }),
      clue(1)('touch_fingernail', 440, 316, 'nail'),
      thing('wipe', spot(612, 650)),
    ),
    person3: windows(
      3,
      before('groomHand', 0),
      before('snakeHand', 1),
      sprite('rubbed=rubbed2', { at: spot(474, 458), scale: 0.8 }),
      hand('richHand', 'bodyRoot31', 2),
      clue(2)('touch_chestWound', 480, 640, 'scar'),
      clue(2)('touch_sixFinger', 504, 366, [190, 150], 190),
      clue(2)('touch_bandage', 490, 460, 'bandage'),
      clue(2)('touch_minkCoat', 486, 560, [130, 96], 130),
      thing('mine3', spot(688, 650), 'mine'),
    ),
    choice: [
      sprite('groomHand=a', { at: spot(256, 560), scale: 0.9 }),
      sprite('snakeHand=b', { at: spot(500, 560), scale: 0.9 }),
      sprite('rubbed=b2', { at: spot(477, 504), scale: 0.72 }),
      sprite('richHand=c', { at: spot(744, 560), scale: 0.9 }),
      sprite('reach=myHand2', { at: spot(500, 930), scale: 0.9, ownOrigin: true }),
      // Or one takes a hand, as one does.
      ...[256, 500, 744].map((x, i) => node(`take${i + 1}`, { at: spot(x, 440), size: [180, 220] })),
      choice('touch_button1', spot(256, 230), '跟ta走', [176, 92]),
      choice('touch_button2', spot(500, 230), '跟ta走', [176, 92]),
      choice('touch_button3', spot(744, 230), '跟ta走', [176, 92]),
    ],
    bus: [],
    rent: [],
    wed: [
      actor('weds', spot(408, 764), { scale: 1.3 }),
      actor('groom', spot(592, 764), { scale: 1.3 }),
      standing('ring', spot(500, 562)),
    ],
  },
});

import {
  choice,
  highlight,
  type Prefab,
  spot,
  sprite,
  storyScene,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const X = [170, 500, 833];
/** Three windows with their curtains; each person has one. */
const windows = (open: number, ...things: Prefab[]) => [
  ...things,
  ...[1, 2, 3].map((i) => sprite(`cloth=cloth${i}1`, { at: spot(X[i - 1] ?? 0, 390), active: i >= open })),
];
const hand = (picture: string, name: string, i: number) =>
  sprite(`${picture}=${name}`, { at: spot(X[i] ?? 0, 520), active: false });
const clue = (name: string, x: number, y: number, look: string | XY, size = 100) =>
  thing(name, spot(x, y), look, { active: false }, highlight(size));

export default storyScene({
  id: -21806,
  level,
  texts,
  backs: { person2: 'person1', person3: 'person1', choice: 'person1' },
  scenes: {
    ride: [
      ...[1, 2, 3].map((i) => sprite(`cloth=closed${i}`, { at: spot(X[i - 1] ?? 0, 390) })),
      sprite('bride=myHand1', { at: spot(420, 640), angle: 60 }),
    ],
    person1: windows(
      1,
      hand('groomHand', 'bodyRoot11', 1),
      clue('touch_fiveFinger', 500, 400, [130, 110], 150),
      clue('touch_blood', 520, 580, 'thread'),
      clue('touch_birthmark', 470, 520, 'mark'),
    ),
    person2: windows(
      2,
      hand('snakeHand', 'bodyRoot21', 1),
      clue('touch_whiteSkin', 500, 470, [90, 70], 120),
      clue('touch_wristWound', 496, 540, 'red'),
      clue('touch_thinHand', 540, 380, [60, 90]),
      clue('touch_fingernail', 460, 320, [70, 70]),
    ),
    person3: windows(
      3,
      hand('richHand', 'bodyRoot31', 1),
      clue('touch_chestWound', 500, 640, 'scar'),
      clue('touch_sixFinger', 490, 340, [130, 100], 150),
      clue('touch_bandage', 490, 460, 'bandage'),
      clue('touch_minkCoat', 460, 570, [90, 70], 110),
    ),
    choice: [
      sprite('groomHand=a', { at: spot(256, 560), scale: 0.9 }),
      sprite('snakeHand=b', { at: spot(500, 560), scale: 0.9 }),
      sprite('richHand=c', { at: spot(744, 560), scale: 0.9 }),
      sprite('reach=myHand2', { at: spot(500, 850), angle: 90, ownOrigin: true }),
      choice('touch_button1', spot(256, 230), '跟TA走', [176, 92]),
      choice('touch_button2', spot(500, 230), '跟TA走', [176, 92]),
      choice('touch_button3', spot(744, 230), '跟TA走', [176, 92]),
    ],
    bus: [],
    rent: [],
    wed: [],
  },
});

import {
  actor,
  choice,
  clueOn,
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

const penguin = actor('penguin', spot(250, 722), { scale: 0.96 });
const DOOR = spot(520, 343);
/** Where visitors come to stand. */
const at = (x: number, y: number) => spot(600 + x, 716 + y);
const visitor = (i: number, clues: Prefab[], ...things: Prefab[]) => [
  penguin,
  sprite(`ajar=ajar${i}`, { at: DOOR, active: false }),
  sprite(`open=open${i}`, { at: DOOR, active: false }),
  actor(`role${i}`, spot(600, 716), { scale: 0.94, active: false }, ...clues),
  ...things,
  sprite(`knock=knockEffect${i}`, { at: spot(500, 290), active: false, z: 8 }),
];
const clue = (name: string, place: XY, look: string | XY, size = 90) =>
  thing(name, place, look, { active: false }, highlight(size));

export default storyScene({
  id: -21805,
  level,
  texts,
  backs: { visitor2: 'visitor1', visitor3: 'visitor1', choice: 'visitor1' },
  scenes: {
    visitor1: visitor(1, [
      clueOn('touch_crossStripe', 'chest'),
      clueOn('touch_blood', 'mouth', 80),
      clueOn('touch_tattoo', 'rightArm', 90),
      clueOn('touch_mark', 'leftHand', 80),
    ]),
    visitor2: visitor(
      2,
      [
        clueOn('touch_verticalStripe', 'belly'),
        clueOn('touch_bracelet', 'rightArm', 90),
        clueOn('touch_bandage', 'mouth', 80),
      ],
      sprite('iceBox=iceBox', { at: spot(770, 640) }),
    ),
    visitor3: visitor(
      3,
      [clueOn('touch_raincoat', 'chest'), clueOn('touch_noMark', 'leftHand', 80)],
      clue('touch_handcuffs', at(70, -106), 'cuffs', 100),
      clue('touch_smallHand', at(130, -98), 'flipper', 100),
    ),
    choice: [
      actor('role1=a', spot(400, 716), { scale: 0.78 }),
      actor('role2=b', spot(580, 716), { scale: 0.78 }),
      actor('role3=c', spot(760, 716), { scale: 0.78 }),
      actor('penguin=d', spot(230, 722), { scale: 0.86 }),
      choice('touch_button1', spot(400, 350), '跟他走', [160, 92]),
      choice('touch_button2', spot(580, 350), '跟他走', [160, 92]),
      choice('touch_button3', spot(760, 350), '跟他走', [160, 92]),
    ],
    buffet: [],
    icebox: [],
    ship: [],
  },
});

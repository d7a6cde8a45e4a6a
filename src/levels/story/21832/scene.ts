import {
  actor,
  choice,
  highlight,
  ride,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const HAND = spot(484, 590);
const buttons = [
  choice('touch_button1', spot(570, 420), '给', [150, 92]),
  choice('touch_button2', spot(740, 420), '不给', [170, 92]),
];
const guo = actor('guo', spot(304, 716), { scale: 1.16 });
/** Somebody next door: legs, hand, and what hangs on it. */
const visitor = (i: number, jewel: string, at: XY) => [
  ride('bgvisitor1'),
  guo,
  sprite(`legs${i}=role${i}`, { at: spot(722, 656), ownOrigin: true, active: i === 1 }),
  thing(`touch_${i}_1`, spot(722, 650), [220, 90], { active: false }, highlight(250, 130)),
  sprite(`hand${i}=hand${i}1`, { at: HAND, ownOrigin: true, active: i === 1 }),
  thing(`touch_${i}_2`, spot(596, 640), [110, 110], { active: false }, highlight(130)),
  thing(`touch_${i}_3`, at, jewel, { active: false }, highlight(100)),
  sprite(`knock=knockEffect${i}`, { at: spot(640, 330), active: false, z: 8 }),
  ...(i < 3
    ? [
        sprite(`crack=crack${i}`, { at: spot(710, 300), active: false, z: 6 }),
        sprite(`face${i}=hole${i}`, { at: spot(710, 300), active: false, z: 6 }),
      ]
    : []),
  sprite('strip=strip', { at: spot(452, 612), active: false, z: 7 }),
  ...buttons,
];

export default storyScene({
  id: -21832,
  level,
  texts,
  backs: { visitor2: 'visitor1', visitor3: 'visitor1' },
  scenes: {
    visitor1: visitor(1, '9', spot(660, 640)),
    visitor2: visitor(2, '15', spot(532, 604)),
    visitor3: visitor(3, '21', spot(532, 604)),
    served: [
      ride('bgserved'),
      standing('waist', spot(320, 744)),
      actor('robbed', spot(320, 744), { scale: 1.15 }),
      standing('shorts', spot(320, 744)),
      actor('takes', spot(694, 740), { scale: 0.98 }),
      standing('menu', spot(0, 0)),
    ],
    leak: [ride('bgleak')],
    noodles: [],
  },
});

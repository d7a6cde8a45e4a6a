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

const HAND = spot(430, 590);
const buttons = [
  choice('touch_button1', spot(520, 420), '给', [150, 92]),
  choice('touch_button2', spot(710, 420), '不给', [170, 92]),
];
const guo = actor('guo', spot(268, 706), { scale: 1 });
/** Somebody next door: legs, hand, and what hangs on it. */
const visitor = (i: number, jewel: string, at: XY) => [
  ride('bgvisitor1'),
  guo,
  sprite(`legs${i}=role${i}`, { at: spot(722, 690), ownOrigin: true, active: i === 1 }),
  thing(`touch_${i}_1`, spot(722, 680), [220, 90], { active: false }, highlight(250, 130)),
  sprite(`hand${i}=hand${i}1`, { at: HAND, ownOrigin: true, active: false }),
  thing(`touch_${i}_2`, spot(542, 640), [110, 110], { active: false }, highlight(130)),
  thing(`touch_${i}_3`, at, jewel, { active: false }, highlight(100)),
  sprite(`knock=knockEffect${i}`, { at: spot(640, 330), active: false, z: 8 }),
  ...(i < 3
    ? [
        sprite(`crack=crack${i}`, { at: spot(690, 300), active: false, z: 6 }),
        sprite(`face${i}=hole${i}`, { at: spot(690, 300), active: false, z: 6 }),
      ]
    : []),
  sprite('strip=strip', { at: spot(400, 612), active: false, z: 7 }),
  ...buttons,
];

export default storyScene({
  id: -21832,
  level,
  texts,
  backs: { visitor2: 'visitor1', visitor3: 'visitor1' },
  scenes: {
    visitor1: [...visitor(1, '9', spot(606, 640)), sprite('news=news', { at: spot(268, 640), z: 6 })],
    visitor2: visitor(2, '15', spot(478, 604)),
    visitor3: visitor(3, '21', spot(478, 604)),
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

import {
  actor,
  choice,
  highlight,
  node,
  spot,
  sprite,
  storyScene,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Somebody at the inspection table: the bag, what is in it, and what only the scanner finds. */
const visitor = (i: number, items: string[], hidden: XY) => [
  actor('guard', spot(230, 700), { scale: 0.8 }),
  actor(`man${i}`, spot(560, 650), { scale: 0.9, active: false }),
  node(`coat${i}`, { at: hidden, size: [110, 110] }),
  thing(`hidden${i}`, spot(690, 440), `hidden${i}`, { active: false }, highlight(110)),
  sprite('table2=table', { at: spot(560, 640) }),
  ...items.map((id, k) =>
    thing(id, spot(560 + (k - (items.length - 1) / 2) * 120, 590), id, { active: false }, highlight(100)),
  ),
  thing(`bag${i}`, spot(560, 566), `bag${i}`, { active: false }),
  thing('securityBar', spot(350, 600), 'scanner', { active: false, z: 5 }),
  choice('touch_button1', spot(440, 660), '可疑人员', [230, 92]),
  choice('touch_button2', spot(700, 660), '放行通过', [230, 92]),
];

export default storyScene({
  id: -22250,
  level,
  texts,
  backs: { v2: 'v1', v3: 'v1' },
  scenes: {
    v1: visitor(1, ['book', 'paper', 'cam', 'cream', 'pass'], spot(560, 470)),
    v2: visitor(2, ['jar', 'knife', 'licence'], spot(560, 480)),
    v3: visitor(3, ['notes', 'razor', 'gun', 'card'], spot(560, 490)),
    fed: [],
    rival: [],
    held: [],
    news: [],
  },
});

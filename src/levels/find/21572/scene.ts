import {
  actor,
  bubbleOf,
  closeUp,
  findScene,
  has,
  label,
  node,
  spot,
  sprite,
  type XY,
} from '../../../common/find/index.ts';
import { InWindow } from '../../../common/telling/InWindow.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What goes overboard leaves no ring: the captain gets it. */
const thrown = (at: XY) => ({ at, mark: { at: spot(796, 466), size: [80, 140] as XY } });

export default findScene({
  id: -21572,
  level,
  texts,
  scenery: [
    sprite('mast=mast', { at: spot(500, 330) }),
    actor('boy', spot(375, 606), { scale: 0.8 }),
    actor('girl', spot(625, 606), { scale: 0.8 }),
    sprite('water=water', { at: spot(500, 590) }),
    sprite('hull=hull', { at: spot(500, 660) }),
    actor('captain', spot(796, 536), { scale: 0.42 }),
    sprite('plug=plug', { at: spot(782, 478), ownOrigin: true, active: false }),
  ],
  finds: {
    1: thrown(spot(225, 486)),
    2: thrown(spot(500, 490)),
    3: thrown(spot(240, 640)),
    4: thrown(spot(730, 640)),
    5: thrown(spot(350, 640)),
    6: thrown(spot(610, 650)),
    7: thrown(spot(500, 640)),
    8: thrown(spot(770, 200)),
    9: thrown(spot(735, 480)),
    10: spot(235, 330),
  },
  front: [
    bubbleOf('哥哥:boy', spot(370, 190), { size: [380, 90] }),
    bubbleOf('妹妹:girl', spot(620, 190), { size: [380, 90] }),
    node(
      'buttonLayout',
      { active: false, z: 30 },
      ...[
        { name: 'clickBoy', text: '先救哥哥', x: 330 },
        { name: 'clickGirl', text: '先救妹妹', x: 670 },
      ].map(({ name, text, x }) =>
        sprite(
          name,
          { picture: 'common/answer', at: spot(x, 580), size: [280, 96] },
          [has(InWindow)],
          label('lbl', text, { at: [0, 4], size: [240, 60], fontSize: 36 }),
        ),
      ),
    ),
  ],
  above: [
    closeUp('paperNode', sprite('log=log'), node('btnClick_paperShow', { size: [420, 480] })),
    closeUp('dayNode', sprite('today=today'), node('btnClick_dayShow', { size: [360, 420] })),
  ],
});

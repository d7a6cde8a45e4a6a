import {
  actor,
  bubbleOf,
  closeUp,
  findScene,
  has,
  label,
  mask,
  node,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import { InWindow } from '../../../common/telling/InWindow.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What has gone overboard becomes an island before the tub. */
const ashore = (
  [
    ['2', 404, 656],
    ['shoe', 500, 660],
    ['1', 594, 664],
    ['3', 352, 728],
    ['5', 450, 722],
    ['6', 548, 722],
    ['9', 640, 726],
  ] as const
).map(([picture, x, y]) =>
  sprite(`${picture}=ashore${picture === 'shoe' ? 4 : picture}`, { at: spot(x, y), scale: 0.86, active: false }),
);

export default findScene({
  id: -21572,
  level,
  texts,
  scenery: [
    standing('back=tubBack', spot(500, 340), { scale: 0.91 }),
    standing('mast', spot(500, 200)),
    thing('flag', spot(542, 98)),
    actor('boy', spot(350, 545)),
    actor('girl', spot(650, 545)),
    thing('whirl', spot(500, 530), { active: false }),
  ],
  innocent: [actor('captain', spot(500, 396), { scale: 0.74 }), thing('foam', spot(742, 374))],
  finds: {
    1: spot(372, 262),
    2: spot(440, 316),
    3: spot(262, 506),
    4: spot(752, 452),
    5: spot(408, 500),
    6: spot(568, 386),
    7: spot(420, 190),
    8: spot(778, 160),
    9: spot(590, 500),
    10: { at: spot(354, 432), touch: spot(208, 318), size: [92, 92] },
  },
  front: [
    mask('sea', { at: spot(500, 430), size: [590, 240], radius: 70 }, standing('water', [0, 62])),
    standing('tub', spot(500, 340), { scale: 0.91 }),
    ...ashore,
    bubbleOf('哥哥:boy', spot(330, 160), { size: [330, 100] }),
    bubbleOf('妹妹:girl', spot(668, 160), { size: [330, 100] }),
    node(
      'buttonLayout',
      { active: false, z: 30 },
      ...[
        { name: 'clickBoy', text: '先救哥哥', x: 330 },
        { name: 'clickGirl', text: '先救妹妹', x: 670 },
      ].map(({ name, text, x }) =>
        sprite(
          name,
          { picture: 'common/answer', at: spot(x, 680), size: [280, 96] },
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

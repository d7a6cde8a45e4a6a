/*
 * Lays out the level in one call: the tub and its crew, the finds, the two buttons, the close-ups
 * and the last scene. The node names given here are the ones that the rules in index.ts and the
 * moves in solution.ts speak of, so a name changed here has to change there too. Where a name has
 * an equals sign, the picture stands before it and the node after it, as in 2=ashore2. What starts
 * with active false waits until a rule or the closing shows it.
 */
import {
  actor,
  closeUp,
  findScene,
  has,
  label,
  lastScene,
  mask,
  node,
  screenSpot,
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
    ['3', 226, 620],
    ['5', 450, 722],
    ['9', 640, 726],
  ] as const
).map(([picture, x, y]) =>
  sprite(`${picture}=ashore${picture === 'shoe' ? 4 : picture}`, { at: spot(x, y), scale: 0.86, active: false }),
);

/**
 * The tub is in two halves, back and front, with the crew and the water between them; both need
 * the same spot and scale. The mask spans 205 to 795, while the tub's inner walls stand at about
 * 222 and 778, so the front wall hides its straight sides. Find 10 is touched up at the rim, apart
 * from the middle of its long picture. The Dry nodes are second copies for the last scene, and the
 * closing dresses boyDry and girlDry along with the wet ones, so the choice still shows there.
 */
export default findScene({
  id: -21572,
  level,
  texts,
  scenery: [
    standing('back=tubBack', spot(500, 340), { scale: 0.91 }),
    // Whatever is thrown anywhere falls into the room.
    node('room', { size: [1000, 780] }),
  ],
  innocent: [
    standing('mast', spot(500, 200)),
    thing('flag', spot(542, 98)),
    actor('boy', spot(350, 535)),
    actor('girl', spot(650, 535)),
    actor('captain', spot(500, 414), { scale: 0.74 }),
    thing('foam', spot(742, 392)),
  ],
  finds: {
    1: spot(372, 262),
    2: { at: spot(372, 262), size: [130, 110], hidden: true, painted: true },
    3: { at: spot(226, 660), size: [110, 110], hidden: true, painted: true },
    4: spot(752, 452),
    5: spot(408, 500),
    6: { at: spot(500, 400), size: [120, 120], hidden: true, painted: true },
    7: spot(420, 190),
    8: spot(616, 158),
    9: spot(590, 500),
    10: { at: spot(354, 432), touch: spot(208, 318), size: [92, 92] },
  },
  things: {
    pomelo: { picture: '2', at: spot(440, 316) },
    rocks: { picture: '3', at: spot(318, 506), scale: 0.9, opacity: 215 },
    biscuits: { picture: '6', at: spot(568, 386) },
  },
  front: [
    thing('whirl', spot(500, 530), { active: false }),
    mask('sea', { at: spot(500, 430), size: [590, 240], radius: 70 }, standing('water', [0, 44])),
    standing('tub', spot(500, 340), { scale: 0.91 }),
    standing('flowerpot', spot(226, 706)),
    ...ashore,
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
    lastScene(
      'below',
      standing('back=backDry', screenSpot(500, 672), { scale: 0.72 }),
      standing('mast=mastDry', screenSpot(500, 576), { scale: 0.7 }),
      thing('flag=flagDry', screenSpot(532, 506), { scale: 0.7 }),
      actor('boy=boyDry', screenSpot(384, 840), { scale: 0.9 }),
      actor('girl=girlDry', screenSpot(616, 840), { scale: 0.9 }),
      standing('tub=tubDry', screenSpot(500, 672), { scale: 0.72 }),
      actor('captain=captainDry', screenSpot(500, 800), { scale: 0.7 }),
      standing('jet', screenSpot(500, 962)),
      actor('soaked', screenSpot(300, 1380)),
      actor('bathes', screenSpot(710, 1156), { scale: 0.86 }),
      sprite('flood=flood', { at: screenSpot(0, 1140), ownOrigin: true }),
    ),
    closeUp('paperNode', sprite('log=log'), node('btnClick_paperShow', { size: [420, 480] })),
    closeUp('dayNode', sprite('today=today'), node('btnClick_dayShow', { size: [360, 420] })),
  ],
});

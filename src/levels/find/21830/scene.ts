/*
 * Places everything the player sees or handles: fixed scenery, fifteen finds, movable things, and
 * layers in front and above. Broom and piles take their spots from piles.ts, so the two stay in
 * step. The solution refers to nodes by the names given here, and renaming one breaks its moves.
 * The closing pictures under above are placed with screenSpot instead of spot, so their numbers
 * can't be compared with the rest.
 */
import {
  actor,
  bubbleOf,
  closeUp,
  findScene,
  lastScene,
  node,
  painted,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import { CORNER, PILES } from './piles.ts';
import texts from './texts.ts';

/**
 * Shorthand for a find that starts out of sight: hidden(590, 259) gives that spot together with
 * hidden set to true.
 */
const hidden = (x: number, y: number) => ({ at: spot(x, y), hidden: true });

/**
 * The ring (752, 660) starts inactive beneath the rug (752, 664), and the kitten (764, 412) starts
 * inactive by the fog (764, 392), so shift either pair together. Pile names count from one:
 * PILES[1] becomes pile2, which is where the solution drops the broom.
 */
export default findScene({
  id: -21830,
  level,
  texts,
  scenery: [
    standing('taken', spot(0, 0)),
    standing('free', spot(0, 0), { active: false }),
    actor('role1', spot(416, 606), { scale: 1 }),
    actor('role2', spot(590, 606), { scale: 1 }),
    ...PILES.map((at, i) => sprite(`pile=pile${i + 1}`, { at })),
  ],
  innocent: [standing('extinguisher', spot(268, 612))],
  finds: {
    1: hidden(590, 259),
    2: hidden(662, 457),
    3: hidden(590, 442),
    4: hidden(660, 584),
    5: hidden(416, 184),
    6: painted(spot(764, 392), [130, 130]),
    7: hidden(503, 386),
    8: spot(236, 178),
    9: painted(spot(490, 640), [300, 70]),
    10: hidden(416, 404),
    11: hidden(500, 110),
    12: hidden(590, 404),
    13: hidden(590, 240),
    14: hidden(500, 490),
    15: hidden(470, 440),
  },
  taps: [
    sprite('unlit=lights', { at: spot(500, 110) }),
  ],
  things: {
    tie: { picture: 'tie', at: spot(584, 404), angle: -24 },
    silk: { picture: 'silk', at: spot(416, 396), angle: 20 },
    ring: { picture: '3', at: spot(752, 660), active: false },
    kitten: { picture: '4', at: spot(764, 412), active: false },
    rug: { picture: 'rug', at: spot(752, 664) },
    wig: { picture: '1', at: spot(236, 304), scale: 0.84 },
    hat: { picture: '5', at: spot(764, 214) },
    scarf: { picture: '7', at: spot(286, 668), scale: 0.86 },
    rose: { picture: '2', at: spot(202, 440), scale: 0.86 },
    dryer: { picture: '6', at: spot(282, 446), scale: 0.7 },
    broom: { picture: '9', at: CORNER },
    sale: { picture: '14', at: spot(776, 508), scale: 0.8 },
    duster: { picture: '15', at: spot(700, 556) },
  },
  front: [
    thing('fog', spot(764, 392)),
    bubbleOf('模特先生:man', spot(400, 136), { size: [380, 88] }),
    bubbleOf('模特太太:woman', spot(620, 136), { size: [380, 88] }),
  ],
  above: [
    closeUp('dayNode', sprite('day=day'), node('btnClick_dayShow', { size: [360, 420] })),
    lastScene(
      'morning',
      standing('steps', screenSpot(186, 1120), { scale: 1.1 }),
      actor('assistant', screenSpot(186, 880), { scale: 0.62 }),
      actor('he', screenSpot(350, 1290), { scale: 1.3 }),
      actor('she', screenSpot(650, 1290), { scale: 1.3 }),
      standing('swapped', screenSpot(500, 1084)),
      standing('tied', screenSpot(500, 956), { scale: 1.2 }),
      sprite('5=top', { at: screenSpot(350, 741), scale: 1.44 }),
      sprite('1=hair', { at: screenSpot(650, 840), scale: 1.44 }),
      standing('pane', screenSpot(500, 1290)),
      standing('dog', screenSpot(752, 1334)),
    ),
  ],
});

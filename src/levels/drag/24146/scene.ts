/*
 * Builds the pawnshop scene from the named pictures and hands it to tokenScene with the rules and
 * texts. The shelf things share a few constants for column and board, so one number moves a whole
 * row. Names must agree with index.ts, which hides clerk and cuts to trumpet.
 */
import { actor, lastScene, screenSpot, sprite, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The three boards of the shelf, the ledge of the high counter, and the floor. */
const [HIGH, MIDDLE, LOW, LEDGE, FLOOR] = [222, 98, -26, 34, -290];
/**
 * Columns are 114 apart and boards 124, just as the pigeonholes in the backdrop are, so the nine
 * shelf things each get a hole.
 */
const [LEFT, CENTRE, RIGHT] = [-308, -194, -80];

/**
 * The thoughts all lie on one spot and start inactive, so that they do not cover one another.
 */
export default tokenScene({
  id: -24146,
  level,
  texts,
  token: 'token',
  scenery: [actor('boss', [216, -70], { scale: 0.86 }), sprite('counter=counter', { ownOrigin: true })],
  innocent: [
    thing('clerk', [216, 150], [130, 190]),
    actor('wife', [28, FLOOR], { scale: 0.76 }),
    actor('ye', [156, FLOOR - 20], { scale: 0.92 }),
    sprite('wedding=wedding', { at: [-130, -130] }),
    sprite('abacus=abacus', { at: [92, LEDGE + 30] }),
  ],
  front: level.asks.map((one) => sprite(`ask${one}=ask${one}`, { at: [292, -40], ownOrigin: true, active: false })),
  things: {
    1: [-174, FLOOR],
    2: { at: [LEFT, HIGH], scale: 0.86 },
    3: { at: [CENTRE, MIDDLE], scale: 0.94 },
    4: [-294, FLOOR],
    5: { at: [LEFT, LOW], scale: 0.9 },
    6: [-62, FLOOR],
    7: { at: [LEFT, MIDDLE], scale: 0.86 },
    8: { at: [RIGHT, HIGH], scale: 0.86 },
    9: { at: [RIGHT, LOW], scale: 0.84 },
    10: { at: [RIGHT, MIDDLE], scale: 0.86 },
    11: { at: [CENTRE, LOW], scale: 0.94 },
    12: { at: [CENTRE, HIGH], scale: 0.86 },
    13: { at: [306, LEDGE], scale: 0.86 },
  },
  above: [
    lastScene(
      'trumpet',
      actor('polishes', screenSpot(650, 900), { scale: 1.1 }),
      sprite('bars=bars', { at: screenSpot(0, 0), ownOrigin: true }),
      actor('neighbour1', screenSpot(196, 1124), { scale: 0.66 }),
      actor('neighbour2', screenSpot(276, 1140), { scale: 0.56 }),
      actor('hushes', screenSpot(620, 1300), { scale: 1.1 }),
      actor('reaches', screenSpot(350, 1324), { scale: 1.2 }),
    ),
  ],
});

/*
 * Builds the node tree of the old town on which Saturday is played, with the closing 'sunday'
 * picture above it. Obstacles lie under 'closed', and the boards name the ones they want in their
 * own closed lists. Saturday looks up touchNode, ballLayer, gaze, behind, hungry and fed by name,
 * so these must not be renamed here alone.
 */
import {
  actor,
  backdrop,
  cutTo,
  has,
  lastScene,
  levelScene,
  node,
  screenSpot,
  sprite,
} from '../../../common/machine/index.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import level from './index.ts';
import { Saturday } from './Saturday.ts';
import texts from './texts.ts';

/**
 * The same names as in the level's ways and in the pictures; each one makes a start, a door and a
 * walking figure.
 */
const COLOURS = ['red', 'yellow', 'blue', 'green', 'purple'];

/**
 * The four potters share [190, -284], inside one block, and only 'awake' starts active. 'gaze'
 * covers the street below her, 'behind' the one above. The fountain stands on crossing '12',
 * column -95 and row -10, and the letter box on the street between '32' and '33'. Whoever moves
 * one of them must look at the ways again.
 */
export default levelScene(
  {
    id: -30011,
    level,
    texts,
    type: Saturday,
    props: { closing: [cutTo('sunday')] },
    above: [
      lastScene(
        'sunday',
        sprite('sixth=sixth', { at: screenSpot(590, 1316), ownOrigin: true }),
        actor('potter', screenSpot(336, 1310), { scale: 1.06 }),
      ),
    ],
  },
  backdrop(),
  node(
    'closed',
    {},
    sprite('gaze=gaze', { at: [190, -376], active: false }),
    node('awake', { at: [190, -284], size: [100, 80] }, sprite('awake=potter', { scale: 0.86, inner: true })),
    node(
      'asleep',
      { at: [190, -284], size: [100, 80], active: false },
      sprite('asleep=potter', { scale: 0.86, inner: true }),
    ),
    sprite('behind=behind', { at: [190, -194], active: false }),
    node(
      'hungry',
      { at: [190, -284], size: [100, 80], active: false },
      sprite('hungry=potter', { scale: 0.86, inner: true }),
    ),
    node(
      'fed',
      { at: [190, -284], size: [100, 80], active: false },
      sprite('fed=potter', { scale: 0.86, inner: true }),
    ),
    sprite('letterBox=letterBox', { at: [285, -78], active: false }),
    sprite('fountain=fountain', { at: [-95, -10], active: false }),
  ),
  node('paintNode', {}, [has(Graphics)]),
  node('tipNode', {}, [has(Graphics)]),
  node('ballLayer'),
  node('effectLayer'),
  node('carLayer'),
  sprite('bomb=bombSp', { active: false }),
  node('touchNode', { size: [750, 880] }),
  node(
    'balls',
    { active: false },
    ...COLOURS.flatMap((name) => [
      sprite(`start-${name}=start-${name}`, { active: false }),
      sprite(`door-${name}=door-${name}`, { active: false }),
    ]),
  ),
  node(
    'carList',
    { active: false },
    ...COLOURS.map((name) =>
      node(
        name,
        { active: false },
        sprite(`walk-${name}=figure`, { ownOrigin: true }),
        sprite('stars=stars', { at: [0, 76], active: false }),
      ),
    ),
  ),
);

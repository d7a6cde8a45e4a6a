/*
 * Joins the rules, texts and pictures of the level into one token scene. The keys of things are
 * the ids that index.ts uses in needs and runs, so a renumbering has to reach both.
 */
import { actor, node, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The outside node starts inactive and appears when the closing calls show on that name. Its z of
 * 30 lifts it over the room.
 */
export default tokenScene({
  id: -23706,
  level,
  texts,
  token: 'token',
  innocent: [
    sprite('stopped=stopped', { at: [306, 290] }),
    actor('teacher', [196, -130], { scale: 0.84 }),
    sprite('bag=bag', { at: [344, -110] }),
  ],
  things: {
    1: { at: [-256, 120], scale: 0.72 },
    2: { at: [-256, 370] },
    3: { at: [-332, -104], scale: 0.8 },
    4: [-310, -200],
    5: [-186, -200],
    6: [-62, -200],
    7: [62, -200],
    8: [186, -200],
    9: [-300, -322],
    10: [-166, -322],
    11: [-32, -322],
    12: [102, -322],
    14: [250, -322],
  },
  front: [
    node(
      'outside',
      { active: false, z: 30 },
      sprite('recess=recess', { at: [0, 0], size: [1000, 1750] }),
      actor('flying', [6, 240], { scale: 0.88, angle: -40, by: 'lap' }),
    ),
  ],
});

/*
 * Joins the level's rules and texts to the positions of fifteen pieces. Most of them start in
 * another's bed: `in: 7` puts 3 where 7 belongs, while `at` is its own place. The names in `front`
 * are the ones that the level's effects address.
 */
import { actor, pileScene, sprite, standing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * When it opens only the beds of 1, 3 and 11 are free, so the laying starts there. 7 waits hidden
 * at [-80, 190], close to the place of 5, because laying 5 reveals it.
 */
export default pileScene({
  id: -22754,
  level,
  texts,
  outlines: true,
  equal: [[51, 52, 53]],
  scenery: [actor('keeper', [262, -328], { scale: 0.31 })],
  innocent: [sprite('slippers=slippers', { at: [250, -392], ownOrigin: true })],
  front: [
    standing('mouse', [300, 288]),
    sprite('splash=splash', { at: [14, -108], ownOrigin: true }),
    sprite('sign6=sign6', { at: [-217, -234], ownOrigin: true }),
    sprite('sign7=sign7', { at: [349, 204], ownOrigin: true }),
    sprite('sign8=sign8', { at: [-209, 56], ownOrigin: true }),
    sprite('sign9=sign9', { at: [161, -244], ownOrigin: true }),
    sprite('neck=neck', { at: [-279, 256], ownOrigin: true, active: false }),
  ],
  pieces: {
    1: { at: [-279, 226], from: [-112, -78], turns: true },
    2: { at: [-93, 326], from: [-279, 166], turns: true },
    3: { at: [93, 178], in: 7, turns: true },
    4: { at: [186, 326], in: 51, turns: true },
    5: { at: [-93, 178], in: 10, turns: true },
    6: { at: [-279, -266], in: 53, turns: true },
    51: { at: [-93, 30], in: 6, turns: true },
    7: { at: [279, 178], from: [-80, 190], turns: true },
    8: { at: [-279, 30], in: 52, turns: true },
    52: { at: [279, -118], in: 2, turns: true },
    9: { at: [93, -266], in: 12, turns: true },
    10: { at: [186, 30], in: 5, turns: true },
    11: { at: [-186, -118], in: 4, turns: true },
    12: { at: [93, -118], in: 9, turns: true },
    53: { at: [-93, -266], in: 8, turns: true },
  },
});

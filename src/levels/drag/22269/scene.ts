/*
 * Builds the strip scene of this level out of one list: POSTS gives the spots their place and
 * their size, both under the same id, so a post is moved or added there and not here. The wall,
 * the figures and the closing family scene are set by hand.
 */
import { actor, lastScene, screenSpot, sprite, standing, stripScene, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import { POSTS, SCALE } from './posts.ts';
import texts from './texts.ts';

/**
 * The board lays one dark sprite for each key of level.runs, so a new run needs a picture called
 * dark plus its key.
 */
export default stripScene({
  id: -22269,
  level,
  texts,
  board: [
    sprite('wall=wall'),
    ...Object.keys(level.runs).map((id) => sprite(`dark${id}=dark${id}`, { at: [0, 0], ownOrigin: true })),
  ],
  frame: 'nobodies',
  size: [96, 160],
  sizes: Object.fromEntries(POSTS.map(({ id }) => [id, [126, 142]])),
  plates: false,
  spots: POSTS.map(({ id, at }) => [id, { at, as: `at${id}`, acts: true, scale: SCALE }]),
  innocent: [thing('painting', [-46, 234]), actor('guest', [-22, -346], { scale: 0.6 })],
  front: [
    sprite('sign=sign', { at: [0, 322] }),
    standing('desk', [124, -330]),
    sprite('badge=badge', { at: [-128, -140] }),
  ],
  above: [
    lastScene(
      'family',
      actor('trainee', screenSpot(624, 1416), { scale: 1.22 }),
      standing('reception', screenSpot(560, 1400)),
      actor('cousin', screenSpot(290, 1520), { scale: 1.1 }),
    ),
  ],
});

import { actor, lastScene, node, screenSpot, sprite, standing, stripScene, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import { POSTS, SCALE } from './posts.ts';
import texts from './texts.ts';

export default stripScene({
  id: -22269,
  level,
  texts,
  frame: 'nobody',
  size: [96, 160],
  sizes: Object.fromEntries(POSTS.map(({ id }) => [id, [126, 142]])),
  plates: false,
  spots: POSTS.map(({ id, at }) => [id, { at, as: `at${id}`, acts: true, scale: SCALE }]),
  innocent: [
    thing('painting', [0, 232]),
    standing('pram', [70, -84]),
    node('cap', { at: [-40, -240], size: [150, 170] }),
  ],
  front: [
    sprite('desk=desk', { at: [150, -306], ownOrigin: true }),
    sprite('badge=badge', { at: [-154, -120] }),
    actor('guest', [-40, -590], { scale: 0.94 }),
    sprite('hat=hat', { at: [-40, -262], ownOrigin: true, scale: 0.94 }),
  ],
  above: [
    lastScene(
      'family',
      actor('trainee', screenSpot(610, 1400), { scale: 1.22 }),
      standing('reception', screenSpot(560, 1400)),
      actor('cousin', screenSpot(290, 1520), { scale: 1.1 }),
    ),
  ],
});

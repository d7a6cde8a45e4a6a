/*
 * Surrounds the knitted grid with the things that its lines speak of, and adds the closing screen
 * above. The sweater comes after the rider because it has to cover him, and the fists come after
 * the alarm and the orders that they hold up.
 */
import { actor, chainScene, lastScene, screenSpot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Both states of a thing share one position, and the thawed one starts inactive: the snail is at
 * -300,138 with snow and without. Move one and its twin must move too, or the swap will show a
 * jump.
 */
export default chainScene({
  id: -22203,
  level,
  texts,
  things: [
    sprite('dark=dark', { at: [284, 356] }),
    sprite('light=light', { at: [284, 356], active: false }),
    sprite('redSnow=redSnow', { at: [-316, 330] }),
    sprite('red=red', { at: [-316, 330], active: false }),
    actor('rider', [0, -196]),
    standing('snow', [0, 426]),
    sprite('sweater=sweater', { at: [0, -130], ownOrigin: true }),
    sprite('mittensSnow=mittensSnow', { at: [0, 186] }),
    sprite('mittens=mittens', { at: [0, 186], active: false }),
    standing('alarm', [-196, 226]),
    standing('snailSnow', [-300, 138]),
    standing('snail', [-300, 138], { active: false }),
    standing('flaskSnow', [316, 138]),
    standing('flask', [316, 138], { active: false }),
    standing('noodlesSnow', [284, 300]),
    standing('noodles', [284, 300], { active: false }),
    standing('orders', [190, 256]),
    sprite('left=left', { at: [-196, 248], ownOrigin: true }),
    sprite('right=right', { at: [190, 252], ownOrigin: true }),
  ],
  above: [
    lastScene(
      'step',
      standing('knits', screenSpot(664, 960)),
      actor('eats', screenSpot(344, 1300), { scale: 1.5 }),
      sprite('thread=thread', { at: screenSpot(0, 0), ownOrigin: true }),
    ),
  ],
});

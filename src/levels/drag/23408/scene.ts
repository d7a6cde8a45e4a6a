/*
 * Sets up the cleaning level on the roof: fourteen things to scrub, and fourteen cards that lie on
 * one spot in the player's hand. Halo and glove are in the front list and the thumb is in the
 * above list, at the same spot, so that the card appears to be held. The closing scene shows 4new
 * and 11new again, now in screen coordinates, with two actors.
 */
import { actor, lastScene, type Prefab, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The one card is in the player's own glove; each time it is taken, the next one looks the same. */
const CARD = [-4, -356] as const;
/**
 * Fourteen references to the one CARD tuple, not copies, and as many as there are things.
 */
const cards = Array.from({ length: 14 }, () => CARD);

/**
 * For 4new the string becomes 4new=end4new, so its two halves differ, unlike those of chair=chair.
 */
const shown = (name: string, x: number, y: number, scale = 1): Prefab =>
  sprite(`${name}=end${name}`, { at: screenSpot(x, y), ownOrigin: true, scale });

/**
 * Cards, halo, glove and thumb take their place from CARD, so the hand is moved by changing that
 * one value.
 */
export default tokenScene({
  id: -23408,
  level,
  texts,
  token: 'token',
  worn: ['worn1', 'worn2', 'worn3', 'worn4'],
  tokens: cards,
  scenery: [
    sprite('chair=chair', { at: [0, -286], ownOrigin: true, scale: 1.34 }),
    sprite('stool=stool', { at: [196, -236], ownOrigin: true }),
  ],
  innocent: [
    sprite('crate=crate', { at: [236, -456], ownOrigin: true, z: 5 }),
    actor('guo', [-262, -98], { scale: 0.6 }),
    actor('nuo', [6, -198], { scale: 0.76, by: 'lap', z: 1 }),
    sprite('coal=coal', { at: [-144, -322], ownOrigin: true, z: 1, scale: 1 }),
  ],
  front: [sprite('halo=halo', { at: CARD, ownOrigin: true }), sprite('glove=glove', { at: CARD, ownOrigin: true })],
  things: {
    1: { at: [-256, -400], z: 4, scale: 1.1 },
    2: { at: [-252, -216], to: [-170, -176], z: 2, scale: 0.74 },
    3: { at: [-208, -328], scale: 0.74, z: 5 },
    4: { at: [-262, -96], z: -2 },
    5: { at: [116, -96], z: -2 },
    6: { at: [196, -128], scale: 0.86, z: 1 },
    7: { at: [306, -312], z: 3, scale: 0.86 },
    8: { at: [-144, -262], scale: 0.8, z: 2 },
    9: { at: [164, -318], z: 3 },
    10: { at: [272, 156], z: -1 },
    11: { at: [-262, 206], z: -1 },
    12: { at: [-70, 92], scale: 0.7, z: -3 },
    13: { at: [272, -96], z: -2 },
    14: { at: [-300, -250], scale: 0.8, z: 1 },
  },
  figures: ['3', '3new'],
  above: [
    sprite('thumb=thumb', { at: CARD, ownOrigin: true }),
    lastScene(
      'end',
      shown('4new', 690, 1010, 1.2),
      shown('11new', 690, 612, 1.2),
      actor('sneaks', screenSpot(506, 1322), { scale: 1.25 }),
      actor('owner', screenSpot(396, 1326), { scale: 1.6 }),
    ),
  ],
});

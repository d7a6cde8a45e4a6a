import { lastScene, screenSpot, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import { BOW, SEATS } from './seats.ts';
import texts from './texts.ts';

export default stripScene({
  id: -23471,
  level,
  texts,
  board: [sprite('wall=wall')],
  innocent: [
    sprite('dragon=dragon', { at: [BOW[0], -BOW[1]], ownOrigin: true }),
    sprite('duck=duck', { at: [318, -262], ownOrigin: true }),
  ],
  above: [
    lastScene(
      'adrift',
      sprite('crew=crew', { at: screenSpot(480, 806), ownOrigin: true, angle: 70, scale: 0.96 }),
      sprite('third=third', { at: screenSpot(640, 1270), ownOrigin: true }),
      sprite('second=second', { at: screenSpot(440, 1252), ownOrigin: true }),
      sprite('first=first', { at: screenSpot(240, 1234), ownOrigin: true }),
    ),
  ],
  frame: 'nobody',
  placed: 'done',
  size: [149, 126],
  sizes: { 35: [142, 120] },
  clues: [0, -54],
  plates: false,
  spots: SEATS,
});

import { firstPicture, grid, missing, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const CHAIRS = grid(
  [1, 6, 11, 16, 21].map((first) => [0, 1, 2, 3, 4].map((i) => first + i)),
  [206, 236],
  390,
);

export default stripScene({
  id: -23345,
  level,
  texts,
  frame: 'nobody',
  size: [128, 144],
  clues: [0, -94],
  plates: false,
  chart: [1060, 1480],
  zoom: [1, 0.7],
  start: -370,
  spots: [...Object.entries(CHAIRS), ['131', [0, 632]]],
  // The cable of their nights runs on from friend to friend, and begins with the leader.
  links: Object.fromEntries(
    Object.keys(CHAIRS).map((id) => [
      id,
      {
        to: id === '3' ? 131 : Number(id) % 5 === 1 && id !== '1' ? Number(id) - 5 : id === '1' ? 2 : Number(id) - 1,
        picture: 'cable',
        width: 26,
      },
    ]),
  ),
  front: [
    sprite('caught=caught', { at: [0, 618], size: [128, 144], active: false }),
    sprite('feast=feast', { at: [0, 528], ownOrigin: true }),
    sprite('vice=vice', { at: [620, 640], scale: 1.5, active: false }),
  ],
  over: [missing(), firstPicture('chat')],
});

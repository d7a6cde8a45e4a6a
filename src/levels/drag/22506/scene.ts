import { lastScene, rankScene, screenSpot, sprite, standing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const place = (x: number, y: number, width: number) => ({ at: [x, y] as const, size: [width, 176] as const });

export default rankScene({
  id: -22506,
  level,
  texts,
  vacant: 'nobody',
  placed: 'done',
  size: [100, 150],
  pitch: [104, 150],
  places: {
    1: place(-196, 196, 170),
    2: place(210, 196, 170),
    3: place(-160, 22, 330),
    4: place(190, 22, 340),
    5: place(0, 196, 220),
    6: place(0, -150, 400),
  },
  board: [
    sprite('wall=wall'),
    sprite('glow=glow', { at: [0, 262] }),
    sprite('lit=lit'),
    sprite('dry=dry'),
    sprite('fresh=fresh', { active: false }),
  ],
  front: [standing('pot', [190, -58]), sprite('desk=desk')],
  innocent: [standing('principal', [318, 118], { scale: 0.46 }), standing('eraser', [-110, -258])],
  above: [
    lastScene(
      'five',
      standing('carried', screenSpot(440, 1170), { scale: 1.2 }),
      standing('litter', screenSpot(500, 1328)),
      standing('finder', screenSpot(792, 856), { scale: 0.86 }),
    ),
  ],
});

import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23250,
  level,
  texts,
  things: [
    sprite('kept=kept', { at: spot(360, 556), ownOrigin: true, active: false }),
    sprite('chair=chair', { at: spot(866, 712), ownOrigin: true, active: false }),
    ...[310, 226, 470, 560, 390].map((x, i) =>
      sprite(`${i ? `fan${i + 1}` : 'fan'}=fan${i + 1}`, {
        at: spot(x, i === 4 ? 604 : 648),
        scale: 0.6,
        active: false,
      }),
    ),
  ],
  people: {
    girl: { at: spot(300, 576), scale: 0.66 },
    boy: { at: spot(700, 712) },
    spectators: { at: spot(400, 720), tall: 130, scale: 1 },
  },
  front: [sprite('sill=sill', { at: spot(300, 540) }), sprite('slipper=slipper', { active: false })],
});

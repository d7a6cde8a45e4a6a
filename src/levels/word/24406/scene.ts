import { actor, duelScene, lastScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const stands = (picture: string, x: number, y: number, scale = 1) =>
  sprite(picture, { at: screenSpot(x, y), ownOrigin: true, scale });

export default duelScene({
  id: -24406,
  level,
  texts,
  replies: 8,
  people: {
    boy: { at: spot(470, 606), tall: 250, scale: 0.56 },
    girl: { at: spot(742, 760), tall: 392, scale: 0.82 },
  },
  things: [actor('newcomer', spot(320, 744), { scale: 0.64 }), actor('clerk', spot(214, 764), { scale: 0.72 })],
  front: [
    sprite('table=table', { at: spot(0, 0), ownOrigin: true }),
    ...Array.from({ length: 8 }, (_, i) =>
      sprite(`item${i + 1}=item${i + 1}`, { at: spot(560, 708), ownOrigin: true, active: false }),
    ),
    sprite('ball=ball', { active: false }),
  ],
  innocent: [
    sprite('card=card', { at: spot(380, 690), ownOrigin: true }),
    sprite('seeds=seeds', { at: spot(230, 700), ownOrigin: true }),
  ],
  above: [
    lastScene(
      'signed',
      actor('late', screenSpot(790, 1130), { scale: 0.8 }),
      actor('two', screenSpot(210, 1240), { scale: 0.84 }),
      actor('one', screenSpot(640, 1260), { scale: 0.84 }),
      actor('chief', screenSpot(420, 1096)),
      stands('desk=desk', 0, 0),
      stands('inkPad=inkPad', 210, 1130),
      stands('newCard=newCard', 700, 1330, 1),
    ),
  ],
});

import { actor, duelScene, lastScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const rounds = Array.from({ length: 11 }, (_, i) => i + 1);

export default duelScene({
  id: -23720,
  level,
  texts,
  things: [sprite('armchair=armchair', { at: spot(720, 710), ownOrigin: true })],
  people: { boy: { at: spot(286, 690) }, girl: { at: spot(720, 716), tall: 350 } },
  front: [
    sprite('desk=desk', { at: spot(290, 740), ownOrigin: true }),
    sprite('holder=holder', { at: spot(478, 590), ownOrigin: true }),
    ...rounds.map((n) => sprite(`crib${n}=crib${n}`, { at: spot(486, 396), active: false })),
    sprite('basket=basket', { at: spot(566, 716) }),
    ...rounds.map((n) =>
      sprite(`ware${n}=ware${n}`, {
        at: spot(536 + ((n - 1) % 3) * 30, 690 - Math.floor((n - 1) / 3) * 30),
        ownOrigin: true,
        active: false,
      }),
    ),
    sprite('shouji=shouji', { at: spot(400, 566) }),
  ],
  above: [
    lastScene(
      'stairs',
      sprite('steps=steps', { at: screenSpot(500, 875) }),
      actor('up', screenSpot(262, 804), { scale: 0.74 }),
      actor('down', screenSpot(556, 1024), { scale: 0.84, by: 'lap' }),
    ),
  ],
});

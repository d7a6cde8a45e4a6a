import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const quilts = Array.from({ length: 9 }, (_, i) =>
  sprite(`quilt${i % 3}=quilt${i + 1}`, { at: spot(140 + i * 90, 470) }),
);

/** Only their feet are seen, until the quilt before them is brought in. */
const queue = quilts.map((_, i) => standing(`next${i + 1}`, spot(140 + i * 90, 490)));

export default duelScene({
  id: -22519,
  level,
  texts,
  things: [...queue, ...quilts, thing('plate', spot(470, 626)), thing('upstairs', spot(226, 246), { active: false })],
  people: { girl: { at: spot(270, 712) }, boy: { at: spot(730, 650) } },
  front: [thing('cloud', spot(730, 654)), thing('tag', spot(700, 664)), sprite('bolt=bolt', { active: false })],
  above: [
    lastScene(
      'nap',
      actor('carrier', screenSpot(720, 1230), { scale: 1.25 }),
      standing('sleeper', screenSpot(420, 1244)),
    ),
  ],
});

import { duelScene, ride, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const patients = Object.fromEntries(
  Array.from({ length: 8 }, (_, i) => [`ren${i + 1}`, { at: spot(716, 706), active: false, tall: 392 }]),
);
const noses = Array.from({ length: 8 }, (_, i) =>
  sprite(`print${i + 1}=nose${i + 1}`, { at: spot(i % 2 ? 538 : 462, 352 + Math.floor(i / 2) * 74), active: false }),
);

export default duelScene({
  id: -23723,
  level,
  texts,
  things: [ride(), sprite('board=board', { at: spot(500, 470) }), ...noses],
  people: { boy: { at: spot(270, 706) }, ...patients },
  front: [
    ...Array.from({ length: 8 }, (_, i) =>
      sprite(`plaster=plaster${i + 1}`, {
        at: spot(372 + ((i * 3) % 8) * 26, 702 - (i % 2) * 14),
        angle: i * 50,
        active: false,
      }),
    ),
    sprite('men=men', { at: spot(700, 530), active: false }),
  ],
});

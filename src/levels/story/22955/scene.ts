import { actor, lastScene, placeScene, screenSpot, spot, standing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const X = [208, 294, 380, 620, 706, 792];
/** Winter lives on the top floor, spring on the ground. */
const places = Object.fromEntries(
  Array.from({ length: 24 }, (_, i) => {
    const at = [X[i % 6] ?? 0, 222 + (3 - Math.floor(i / 6)) * 126] as const;
    return [String(i + 1), { at, as: `home${i + 1}`, was: `door${i + 1}` }];
  }),
);

export default placeScene({
  id: -22955,
  level,
  texts,
  places,
  scenery: [actor('old', spot(500, 410)), actor('leap', spot(500, 704), { scale: 0.78 })],
  mark: [-270, 150],
  above: [
    lastScene(
      'full',
      standing('heads', screenSpot(0, 0)),
      standing('walls', screenSpot(0, 0)),
      standing('lid', screenSpot(0, 0)),
      standing('luggage', screenSpot(792, 1326), { scale: 0.78 }),
      actor('keeper', screenSpot(490, 776), { scale: 0.98 }),
    ),
  ],
});

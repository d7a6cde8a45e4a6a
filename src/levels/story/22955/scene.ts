import { actor, lastScene, placeScene, screenSpot, spot, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const X = [206, 290, 374, 626, 710, 794];
/** Winter lies on his shoulders, spring at the hem; every row follows the coat. */
const places = Object.fromEntries(
  Array.from({ length: 24 }, (_, i) => {
    const x = X[i % 6] ?? 0;
    const y = 226 + (3 - Math.floor(i / 6)) * 128 + (Math.abs(x - 500) / 286) ** 2 * 30;
    return [String(i + 1), { at: [x, y] as const, as: `home${i + 1}`, was: `door${i + 1}` }];
  }),
);

export default placeScene({
  id: -22955,
  level,
  texts,
  places,
  scenery: [
    actor('old', spot(500, 596), { scale: 1.3 }),
    thing('coat', spot(500, 390)),
    actor('leap', spot(500, 704), { scale: 0.78 }),
  ],
  mark: [-270, 150],
  above: [
    lastScene(
      'full',
      standing('hill', screenSpot(0, 0)),
      actor('xiaoMan', screenSpot(500, 1290), { scale: 0.84 }),
      standing('tuck', screenSpot(0, 0)),
      standing('luggage', screenSpot(806, 1322), { scale: 0.78 }),
      actor('keeper', screenSpot(490, 826), { scale: 1.14 }),
    ),
  ],
});

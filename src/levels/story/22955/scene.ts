import { actor, placeScene, spot } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const X = [184, 273, 362, 638, 727, 816];
/** Spring and winter lie on the left, summer and autumn on the right; each palace is as wide as its roof. */
const places = Object.fromEntries(
  Array.from({ length: 24 }, (_, i) => {
    const season = Math.floor(i / 6);
    const k = i % 6;
    const x = X[(season === 1 || season === 2 ? 3 : 0) + (k % 3)] ?? 0;
    const y = (season > 1 ? 510 : 200) + (k > 2 ? 150 : 0);
    return [String(i + 1), { at: [x, y - 32] as const, scale: 0.36 }];
  }),
);

export default placeScene({
  id: -22955,
  level,
  texts,
  places,
  scenery: [
    actor('old', spot(500, 700), { scale: 0.62 }),
    actor('leap', spot(560, 900), { scale: 0.56, active: false }),
  ],
});

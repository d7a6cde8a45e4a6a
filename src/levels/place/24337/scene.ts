import { actor, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import { GAPS } from './signs.ts';
import texts from './texts.ts';

const at = (i: number) => [278 + (i % 3) * 222, 148 + Math.floor(i / 3) * 146] as const;

export default placeScene({
  id: -24337,
  level,
  texts,
  places: Object.fromEntries(
    GAPS.map((gap, i) => [i + 1, { at: [at(i)[0] + gap, at(i)[1], 3] as const, as: `on${i + 1}`, scale: 0.37 }]),
  ),
  scenery: GAPS.flatMap((_, i) => [sprite(`s${i + 1}=shop${i + 1}`, { at: spot(...at(i)), ownOrigin: true })]),
  front: [actor('boy', spot(500, 690), { z: 6, active: false })],
});

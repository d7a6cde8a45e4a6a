import { placeScene, type Stand } from '../../../common/place/index.ts';
import level, { hers, his } from './index.ts';
import texts from './texts.ts';

const around = (ids: string[], x: number, pitch: number) =>
  Object.fromEntries(
    ids.map((id, i): [string, Stand] => [id, [x + (i % 2 ? 112 : -112), 350 + Math.floor(i / 2) * pitch, 6]]),
  );

export default placeScene({
  id: -24431,
  level,
  texts,
  places: { ...around(his, 320, 80), ...around(hers, 690, 68) },
  owners: { a1: { figure: 'boy', at: [320, 716] }, a2: { figure: 'girl', at: [690, 716] } },
});

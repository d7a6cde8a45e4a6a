import { actor, node, placeScene, spot, talkBubble } from '../../../common/place/index.ts';
import level, { hers, his } from './index.ts';
import texts from './texts.ts';

const around = (ids: string[], x: number, pitch: number) =>
  Object.fromEntries(
    ids.map((id, i) => [id, { at: spot(x + (i % 2 ? 112 : -112), 350 + Math.floor(i / 2) * pitch), z: 6 }]),
  );

export default placeScene({
  id: -24431,
  level,
  texts,
  places: { ...around(his, 320, 80), ...around(hers, 690, 68) },
  people: [
    node(
      'a1',
      { at: spot(320, 530), size: [300, 420] },
      actor('boy', [0, -186], { scale: 0.84 }),
      talkBubble('node_talk', [-10, 240], -20, [330, 100]),
    ),
    node(
      'a2',
      { at: spot(690, 530), size: [300, 420] },
      actor('girl', [0, -186], { scale: 0.84 }),
      talkBubble('node_talk', [10, 240], 20, [330, 100]),
    ),
  ],
});

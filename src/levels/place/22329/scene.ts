import { actor, node, type Place, placeScene, spot, talkBubble } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Anywhere on the owner's side is right. */
const HIS = { at: spot(300, 420), size: [396, 760] } as const;
const HERS = { at: spot(700, 420), size: [396, 760] } as const;
const his = (x: number, y: number, z = 0): Place => ({ at: spot(x, y), area: HIS, z });
const hers = (x: number, y: number, z = 0): Place => ({ at: spot(x, y), area: HERS, z });

const owner = (name: string, picture: string, x: number) =>
  node(
    name,
    { at: spot(x, 668), z: 1 },
    actor(picture, [0, 0], { scale: 0.8 }),
    talkBubble('node_talk', [-10, 430], 20, [340, 100]),
  );

export default placeScene({
  id: -22329,
  level,
  texts,
  places: {
    41: his(262, 556),
    53: his(212, 482, 1),
    55: his(264, 476, 1),
    58: his(314, 474, 1),
    50: his(222, 652, 2),
    49: his(222, 582, 2),
    54: his(232, 300),
    60: his(330, 672, 2),
    45: his(424, 692, 2),
    51: hers(764, 562),
    56: hers(764, 452, 1),
    42: hers(728, 504, 2),
    43: hers(802, 504, 2),
    52: hers(522, 568),
    47: hers(522, 472, 1),
    46: hers(640, 690, 2),
    57: hers(764, 672, 2),
  },
  people: [owner('node_1', 'man', 402), owner('node_2', 'woman', 640)],
});

import { bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const people = ['hao', 'jia', 'duan', 'he', 'bai'] as const;
const things = ['pots', 'phone', 'glasses=specs', 'book', 'powder'] as const;
const names = ['郝尚良', '贾豪', '段安', '何曼仪', '白帕'] as const;

export default photoScene({
  id: -23440,
  level,
  texts,
  caption: '愿望：',
  plain: true,
  people: [
    sprite('star=star', { at: [250, 344] }),
    ...[0, 1, 2, 3].flatMap((i) => [
      sprite(`had${i + 1}=had${i + 1}`, { at: [-338 + i * 60, i % 2 ? -170 : -130], active: false, ownOrigin: true }),
      sprite(`wait${i + 2}=wait${i + 2}`, { at: [162 + i * 60, i % 2 ? -170 : -130], ownOrigin: true }),
    ]),
    ...people.map((who, i) =>
      node(
        `scene${i + 1}`,
        { active: i === 0 },
        poser(
          `person${i + 1}`,
          who,
          [0, -290],
          [`${things[i]}${things[i]?.includes('=') ? '' : `=${things[i]}`}`, `head=face${i + 1}`],
          { scale: 1.2 },
        ),
        node(`person${i + 1}_box`, { at: [0, -100], size: [210, 400] }),
        bubbleOf(names[i] ?? '郝尚良', [0, 250], { tail: 20 }),
      ),
    ),
    sprite('magnet=magnet', { at: [-312, -410] }),
    sprite('telephone=telephone', { at: [-192, -410] }),
    sprite('glasses=glasses', { at: [-66, -410] }),
    sprite('magazine=magezine', { at: [60, -410] }),
    sprite('bomb=bomb', { at: [186, -410] }),
    sprite('alarm=alarm', { at: [310, -410] }),
    sprite('timer=time_bomb', { at: [250, -410], active: false }),
    sprite('cameras=audience', { at: [0, -560], active: false, z: 9 }),
  ],
});

import { actor, bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const people = ['hao', 'jia', 'duan', 'he', 'bai'] as const;
const things = [[], ['phone=phone'], ['glasses=specs'], ['book=book'], []] as const;
const names = ['郝尚良', '贾豪', '段安', '何曼仪', '白帕'] as const;
/** What happens around each of them. */
const around = [
  [sprite('ring=ring', { at: [0, -50], scale: 3, active: false })],
  [sprite('bigPhone=falling', { at: [0, 780], active: false })],
  [sprite('list=list', { at: [-226, 120], anchor: [0.5, 1], scale: 0.1, active: false })],
  [],
  [
    sprite('dust=dust', { at: [0, -60], active: false }),
    sprite('plinth=plinth', { at: [0, -620], active: false, ownOrigin: true }),
    actor('dyed=monument', [0, -290], { scale: 1.2, active: false }),
    sprite('blast=blast', { at: [0, -80], scale: 0.2, active: false }),
  ],
];

export default photoScene({
  id: -23440,
  level,
  texts,
  caption: '愿望：',
  plain: true,
  people: [
    sprite('satellite=satellite', { at: [-290, 318] }),
    sprite('star=star', { at: [150, 344], z: 8 }),
    ...[0, 1, 2, 3].flatMap((i) => [
      sprite(`had${i + 1}=had${i + 1}`, { at: [-338 + i * 60, i % 2 ? -170 : -130], active: false, ownOrigin: true }),
      sprite(`wait${i + 2}=wait${i + 2}`, { at: [162 + i * 60, i % 2 ? -170 : -130], ownOrigin: true }),
    ]),
    ...people.map((who, i) =>
      node(
        `scene${i + 1}`,
        { active: i === 0 },
        poser(`person${i + 1}`, who, [0, -290], [...(things[i] ?? []), `head=face${i + 1}`], { scale: 1.2 }),
        ...(around[i] ?? []),
        node(`person${i + 1}_box`, { at: [0, -100], size: [210, 400] }),
        bubbleOf(names[i] ?? '郝尚良', [0, 250], { tail: 20 }),
      ),
    ),
    sprite('flashes=flashes', { at: [0, -60], active: false, z: 10 }),
    sprite('magnet=magnet', { at: [-262, 250] }),
    sprite('glasses=glasses', { at: [290, 334] }),
    sprite('cat=cat', { at: [-252, -452], ownOrigin: true }),
    sprite('magazine=magezine', { at: [-268, -404], angle: 14 }),
    sprite('telephone=telephone', { at: [-96, -404] }),
    sprite('bomb=bomb', { at: [110, -404] }),
    sprite('alarm=alarm', { at: [296, -390] }),
    sprite('timer=time_bomb', { at: [190, -404], active: false }),
    sprite('cameras=audience', { at: [0, -560], active: false, z: 9 }),
  ],
});

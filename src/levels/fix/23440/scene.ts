/*
 * Lays out five small scenes, one for each visitor, of which only the first starts active, and
 * sets the things to be dragged around them. People, their extra parts, their names and what
 * surrounds them sit in four parallel lists that are joined by index. Each `picture=node` string
 * ties a key of pictures.ts to the node name that solution.ts drags or aims at. A last scene with
 * the statue and its admirers is handed over separately under `above`.
 */
import {
  actor,
  bubbleOf,
  label,
  lastScene,
  node,
  photoScene,
  poser,
  screenSpot,
  sprite,
  standing,
} from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The order decides the numbering: index 0 becomes `scene1`, `person1`, `face1` and `person1_box`,
 * and the moves in solution.ts count on it.
 */
const people = ['hao', 'jia', 'duan', 'he', 'bai'] as const;
/**
 * Empty entries keep the indices in step with `people`. The worn glasses become `specs`, since
 * `glasses` already names the loose pair.
 */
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
    actor('dyed=monument', [0, -290], { scale: 1.2, active: false }),
    sprite('blast=blast', { at: [0, -80], scale: 0.2, active: false }),
  ],
];

/**
 * The two queues mirror each other: `had1` to `had4` start inactive at x -338 to -158, `wait2` to
 * `wait5` start visible at 162 to 342. Steps are 60 wide, and odd indices stand 40 lower, so i = 1
 * puts `wait3` at (222, -170).
 */
export default photoScene({
  id: -23440,
  level,
  texts,
  caption: '愿望：',
  plain: true,
  people: [
    sprite('moon=moon', { at: [290, 330] }),
    sprite('satellite=satellite', { at: [-290, 318] }),
    standing('streak', [-262, -290], { scale: 0.84 }),
    standing('star', [-236, -256], { z: 8, scale: 0.98 }),
    node(
      'minutes',
      { at: [-150, -414], angle: 5, z: 9 },
      sprite('notebook=notebook', { inner: true }),
      label('heard', '……围着我转', { at: [-12, 6], size: [200, 60], fontSize: 26, weight: 900, colour: '#3D2436' }),
    ),
    ...[0, 1, 2, 3].flatMap((i) => [
      sprite(`had${i + 1}=had${i + 1}`, { at: [-338 + i * 60, i % 2 ? -170 : -130], active: false, ownOrigin: true }),
      sprite(`wait${i + 2}=wait${i + 2}`, { at: [162 + i * 60, i % 2 ? -170 : -130], ownOrigin: true }),
    ]),
    ...people.map((who, i) =>
      node(
        `scene${i + 1}`,
        { active: i === 0 },
        poser(`person${i + 1}`, who, [0, -290], [...(things[i] ?? []), `head=face${i + 1}`], {
          scale: 1.2,
          // One sees the night through the ghost.
          ...(who === 'bai' && { opacity: 120 }),
        }),
        ...(around[i] ?? []),
        node(`person${i + 1}_box`, { at: [0, -100], size: [210, 400] }),
        bubbleOf(names[i] ?? '郝尚良', [0, 250], { tail: 20 }),
      ),
    ),
    sprite('flashes=flashes', { at: [0, -60], active: false, z: 10 }),
    sprite('magnet=magnet', { at: [-284, 246], angle: 90 }),
    sprite('glasses=glasses', { at: [290, 334] }),
    sprite('cat=cat', { at: [296, -300], ownOrigin: true }),
    sprite('magazine=magezine', { at: [290, -262], angle: 14 }),
    sprite('telephone=telephone', { at: [-118, -170], angle: -12, scale: 1.15, z: 9 }),
    sprite('bomb=bomb', { at: [206, -376], angle: 8 }),
    sprite('alarm=alarm', { at: [302, -372], angle: -9 }),
    sprite('timer=time_bomb', { at: [254, -374], active: false }),
    standing('sack', [252, -410], { scale: 0.9 }),
  ],
  innocent: [standing('dandelion', [136, -330], { z: 1 })],
  above: [
    lastScene(
      'seen',
      actor('dyed=statue', screenSpot(500, 1020), { scale: 1.36 }),
      standing('fans', screenSpot(500, 1470)),
    ),
  ],
});

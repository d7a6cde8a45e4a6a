import { actor, lastScene, placeScene, screenSpot, spot } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where people stand, and their size. In the middle the one who goes the other way; two who nearly do the right thing are seen first, and who does it stands further out. */
const STAND: Readonly<Record<number | string, readonly [number, number, number]>> = {
  110: [290, 408, 0.62],
  106: [432, 404, 0.62],
  ren4: [604, 410, 0.62],
  107: [890, 414, 0.62],
  108: [738, 412, 0.66],
  ren2: [90, 418, 0.56],
  102: [334, 552, 0.62],
  112: [648, 536, 0.66],
  111: [744, 574, 0.62],
  ren1: [252, 712, 0.78],
  104: [66, 706, 0.74],
  101: [478, 706, 1.12],
  103: [736, 712, 0.64],
  ren3: [920, 706, 0.7],
};
/** All others queue for the train. */
const QUEUE = Array.from({ length: 14 }, (_, i) => `ren${i + 5}`);
/** These nearly do the same. */
const DOUBLES = ['ren1', 'ren2', 'ren3', 'ren4'];

const crowd = Object.entries(STAND).map(([name, [x, y, scale]]) => ({
  who: Number(name) || name,
  at: [x, y] as const,
  scale,
}));
const others = [
  ...QUEUE.flatMap((who, i) => actor(who, spot(120 + i * 58, 268), { z: 0, scale: 0.42 })),
  ...crowd.flatMap(({ who, at: [x, y], scale }) =>
    typeof who === 'string' ? actor(who, spot(x, y), { z: y, scale }) : [],
  ),
];

export default placeScene({
  id: -24459,
  level,
  texts,
  places: Object.fromEntries(
    crowd.flatMap(({ who, at: [x, y], scale }) =>
      typeof who === 'number' ? [[who, { at: [x, y, y] as const, as: `old${who}`, acts: true, scale }]] : [],
    ),
  ),
  scenery: [
    ...others.filter(({ name }) => !DOUBLES.some((one) => name === `${one}=${one}`)),
    ...crowd.flatMap(({ who, at: [x, y], scale }) =>
      typeof who === 'number' ? actor(`now${who}=part_${who}`, spot(x, y), { z: y, scale }) : [],
    ),
  ],
  innocent: others.filter(({ name }) => DOUBLES.some((one) => name === `${one}=${one}`)),
  above: [
    lastScene(
      'home',
      actor('lookers', screenSpot(662, 712)),
      actor('pushers', screenSpot(676, 1290), { scale: 0.9 }),
      actor('wife', screenSpot(304, 1262), { scale: 0.9 }),
      actor('son', screenSpot(196, 1310), { scale: 0.94 }),
      actor('yu', screenSpot(496, 1296), { scale: 0.92 }),
    ),
  ],
});

import {
  bump,
  call,
  change,
  effect,
  moveTo,
  pause,
  type Step,
  type StripOptions,
  show,
} from '../../../common/drag/index.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';

/** Thirteen families of eight or nine; great-grandmother stands already. */
const FAMILIES = 13;
const sizeOf = (family: number): number => (family < 6 ? 9 : 8);
const firstOf = (family: number): number => 1 + family * 9 - Math.max(0, family - 6);

/** How each family is heard, from the top. */
const HEARD = [
  ...['saw', 'bee', 'slap', 'horn', 'ode', 'cut', 'page', 'hammer'],
  ...['sheep', 'pour', 'breeze', 'eat', 'snore'],
] as const;

/** Terraces that are in sight together, in the order in which they are called: from the middle down, then up. */
export const WAVES = [
  [6, 7, 8],
  [9, 10, 11],
  [12, 13],
  [3, 4, 5],
  [1, 2],
] as const;

/** The flowers of a terrace open from the left, as far as its family has come. */
const blooms = (family: number): Step =>
  call((performer) => {
    const seats = placesOf(family - 1).flatMap((id) => performer.find(`bg/${id}`) ?? []);
    const flowers = performer.find(`ripe${family}`)?.get(Sprite);
    if (!flowers) return;
    flowers.node.active = true;
    flowers.fill = { way: 'right', share: seats.filter((seat) => seat.active).length / seats.length };
  });
const placesOf = (family: number): number[] => Array.from({ length: sizeOf(family) }, (_, k) => firstOf(family) + k);
const all = Array.from({ length: FAMILIES }, (_, family) => family);

/** From far away the whole village is one picture; then the middle, where somebody is missing. */
const closing: readonly Step[] = [
  change('map', (map) => map.stopTweens()),
  moveTo('map', { x: 0, y: 0, scale: 0.33 }, 0.7),
  effect('camera'),
  pause(0.4),
  moveTo('map', { y: -84, scale: 1.3 }, 0.6),
  show('photographer', 0.1),
  bump('photographer'),
];

export default {
  runs: Object.fromEntries([
    ...all.flatMap((family) => placesOf(family).map((id) => [id, [blooms(family + 1)]] as const)),
    ...HEARD.map((sound, i) => [`place${i + 1}`, [effect(sound)]] as const),
  ]),
  groups: Object.fromEntries(all.map((family) => [family + 1, placesOf(family)])),
  counts: [100, 85, 70, 55, 40, 25, 10, 1],
  closing,
  grows: true,
  deductTime: 0,
} satisfies StripOptions;

import { effect, pause, type RankOptions, show } from '../../../common/drag/index.ts';

/** Thirteen families of eight or nine; great-grandmother stands already. */
const FAMILIES = 13;
const sizeOf = (family: number): number => (family < 6 ? 9 : 8);
const firstOf = (family: number): number => 1 + family * 9 - Math.max(0, family - 6);

/** How each family is heard, from the top. */
const HEARD = [
  ...['saw', 'bee', 'slap', 'horn', 'ode', 'cut', 'page', 'hammer'],
  ...['sheep', 'pour', 'breeze', 'eat', 'snore'],
] as const;

/** When a family is complete its terrace comes into bloom. */
export default {
  runs: Object.fromEntries(HEARD.map((sound, i) => [`place${i + 1}`, [show(`ripe${i + 1}`, 0.5), effect(sound)]])),
  places: Object.fromEntries(
    Array.from({ length: FAMILIES }, (_, i) => [i + 1, Array.from({ length: sizeOf(i) }, (_, k) => firstOf(i) + k)]),
  ),
  refusals: ['no1', 'no2'],
  closing: [pause(0.9), show('photographer', 0.2), effect('camera')],
  AllTime: 0,
  deductTime: 0,
} satisfies RankOptions;

import { cutTo, effect, moveBy, type PagedOptions, type Step, together } from '../../../common/place/index.ts';

/** Off they go, uphill, with everything that has been fitted. */
const leaves = (page: number, car: string, fitted: readonly number[], heard = 'steps', ...more: string[]): Step[] => [
  effect(heard),
  together(
    ...[`page${page}/person`, car, ...fitted.map((id) => `img_${id}`), ...more].map((one) =>
      moveBy(one, { x: 640 }, page < 4 ? 0.9 : 0.5),
    ),
  ),
];

/** One parcel, five generations, the same excuse. */
export default {
  exact: true,
  needs: { 56: ['52'] },
  // What nobody could know yet comes when its time is near.
  later: { 45: 1, 46: 1, 48: 1, 49: 1, 50: 1, 51: 1, 52: 2, 53: 2, 55: 2 },
  ends: {
    '1-1': leaves(0, 'jiaozi', [35, 36, 37]),
    '2-1': leaves(1, 'lache', [39, 40, 42]),
    '3-1': leaves(2, 'danche', [44, 45, 46], 'steps', 'heir2'),
    '4-1': leaves(3, 'motuo', [49, 51], 'engine'),
    '5-1': leaves(4, 'qiche', [52, 53, 54, 56], 'engine', 'heir4'),
  },
  closing: [effect('door'), cutTo('summit')],
} satisfies PagedOptions;

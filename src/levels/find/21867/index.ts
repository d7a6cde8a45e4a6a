import { effect, type FindOptions, moveBy, type Step, swap, together } from '../../../common/find/index.ts';

/** What swims, and the water under it. */
const AFLOAT = [
  'water',
  'frog',
  '10_touchShowNode',
  ...[6, 7, 11].flatMap((id) => [`thing${id}`, `${id}_touchShowNode`]),
];
const rises = (by: number): Step => together(...AFLOAT.map((name) => moveBy(name, { y: by }, 0.5)));

/** Every leak lets the water rise; the map can be slid aside, and behind it the night is perfectly dry. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'left',
      way: 60,
      uses: true,
      bares: [3, 5],
      runs: [effect('swoosh'), moveBy('smoveNode', { x: -300, opacity: -255 }, 0.4)],
    },
  ],
  does: Object.fromEntries(Array.from({ length: 12 }, (_, i) => [i + 1, [rises(5)]])),
  closing: [effect('splash'), swap(['thing11', 'dry'], ['duck', 'poured'])],
} satisfies FindOptions;

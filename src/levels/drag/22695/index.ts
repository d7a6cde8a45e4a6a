import { effect, moveBy, type PileOptions, show } from '../../../common/drag/index.ts';

/** The lion has two volunteers; a third pair of legs is found at the end. */
export default {
  dis: 70,
  closing: [show('third'), effect('boing'), moveBy('root0', { y: 26 }, 0.18), moveBy('root0', { y: -26 }, 0.18)],
} satisfies PileOptions;

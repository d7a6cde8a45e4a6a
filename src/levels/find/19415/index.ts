import { effect, type FindOptions, moveBy } from '../../../common/find/index.ts';

/** Three of the band stay behind the furniture: a heap of books, a ladder and a globe. */
const behind = (on: string, id: number, x: number) =>
  ({
    on,
    do: x > 0 ? 'right' : 'left',
    way: 60,
    uses: true,
    bares: id,
    runs: [effect('creak'), moveBy(on, { x }, 0.4)],
  }) as const;

export default {
  rules: [behind('shudui', 3, 130), behind('tizi', 10, 130), behind('diqiu', 11, -120)],
} satisfies FindOptions;

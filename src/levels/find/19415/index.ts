import { effect, type FindOptions, moveBy, show } from '../../../common/find/index.ts';

/** Three of the band stay behind the furniture: a heap of books, a ladder and a globe. */
const behind = (on: string, id: number, x: number) =>
  ({
    on,
    do: x > 0 ? 'right' : 'left',
    way: 60,
    uses: true,
    done: on,
    runs: [effect('creak'), moveBy(on, { x }, 0.4), show(`thing${id}`)],
  }) as const;

export default {
  rules: [behind('shudui', 3, 130), behind('tizi', 10, 130), behind('diqiu', 11, -120)],
  needs: { 3: ['shudui'], 10: ['tizi'], 11: ['diqiu'] },
} satisfies FindOptions;

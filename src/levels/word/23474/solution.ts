import { depends, type Move, type Solution } from '../../../common/contract.ts';
import { KEYS } from './texts.ts';

/** Drags each question to wherever its answer was dealt. */
const link = (key: string, i: number): Move =>
  depends((level) => {
    const from = level.find('question')?.children[i];
    const to = level.find('answer')?.children.find((item) => item.data.audio === key);
    return from && to
      ? [
          {
            do: 'path',
            on: 'game',
            through: [
              [from.x, from.y],
              [to.x + 6, to.y + 4],
            ],
          },
        ]
      : [];
  });

export default { win: KEYS.map(link) } satisfies Solution;

import {
  change,
  cutTo,
  effect,
  hide,
  moveTo,
  remark,
  spot,
  WordGuessLevel,
  type WordGuessOptions,
} from '../../../common/word/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** How near the second rabbit is after each character: the height of its feet, and its size. */
const WAY = [
  [352, 0.14],
  [376, 0.24],
  [420, 0.36],
  [490, 0.6],
  [660, 1.3],
] as const;

const runTo = (count: number, seconds: number) => {
  const [height, scale] = WAY[count] ?? WAY[0];
  const [x, y] = spot(500, height);
  return moveTo('second', { x, y, scale }, seconds);
};

const KNOWN = '守株待';
const textOf = ({ data }: Node): string => String(data.mCurWord ?? '');
/** Whoever has spelt all but the rabbit need not do it again. */
const remember = change('answerLayer', ({ children, data }) => {
  data.isKnown ||= children.map(textOf).join('') === KNOWN;
});
const spellAgain = change('answerLayer', ({ children, data, parent }) => {
  let at = parent;
  while (at && !at.get(WordGuessLevel)) at = at.parent;
  const level = at?.get(WordGuessLevel);
  const cells = level?.find('gridLayer')?.children ?? [];
  if (!level || !data.isKnown || children.some(textOf)) return;
  [...KNOWN].forEach((letter, i) => {
    const [place, cell] = [children[i], cells.find((one) => textOf(one) === letter)];
    if (place && cell) level.fillWord(place, cell);
  });
});

/**
 * 守株待兔, on folding stools; but the grid only has 免, a rabbit without its dot: that one lies on the stump, torn off.
 * The second rabbit does come, and takes him for the tree.
 */
export default {
  right: '守株待兔',
  words: '守株待免萝卜木草跑等田耳白快撞春表坐吃土月人狗早',
  popTipwords: '守待株兔',
  completes: {
    tail: {
      from: '免',
      to: '兔',
      runs: [
        effect('pop'),
        remark('dot'),
        moveTo('tail', { x: 0, y: -290, scale: 0.8 }, 0.35),
        hide('tail'),
        spellAgain,
      ],
    },
  },
  filled: (count) => [remember, runTo(count, 0.4)],
  closing: [effect('swoosh'), runTo(4, 0.4), effect('bonk'), cutTo('end', 0.15)],
} satisfies WordGuessOptions;

import {
  along,
  cutTo,
  effect,
  finishes,
  type PagedOptions,
  pause,
  type Step,
  show,
  write,
} from '../../../common/place/index.ts';

/** What passes for the tools of a trade, and what he puts on by himself once he has them: until then no card moves. */
const TRADES: readonly (readonly [found: readonly number[], rest: readonly number[]])[] = [
  [
    [11, 12],
    [10, 9],
  ],
  [
    [22, 19],
    [20, 21],
  ],
  [
    [33, 31],
    [30, 32, 34],
  ],
  [
    [43, 47],
    [44, 45, 46, 48],
  ],
  [
    [59, 61, 62],
    [58, 60, 63],
  ],
  [
    [72, 73],
    [70, 71],
  ],
];

/** What each trade has to be able to do, in the order of its tools. */
const SKILLS: readonly (readonly [trade: string, ...skills: string[]])[] = [
  ['站长', '挥', '吹'],
  ['售票', '隔人', '护袖'],
  ['搬运', '推', '遮阳'],
  ['卖饭', '系', '响'],
  ['乐队', '戴', '碰', '吹'],
  ['旅客', '遮脸', '擦泪'],
];
/** The board of a page ticks off what he is able to do by now. */
export const boardOf = (page: number, isAble: (tool: number) => boolean = () => false): string => {
  const [trade = '', ...skills] = SKILLS[page] ?? [];
  const tools = TRADES[page]?.[0] ?? [];
  return `${trade}：${skills.map((skill, i) => `${isAble(tools[i] ?? 0) ? '✓' : '能'}${skill}`).join('')}`;
};
const ticksOff =
  (page: number): Step =>
  (performer, scope, next) => {
    const node = performer.find(`page${page}`);
    write(
      `page${page}/age`,
      boardOf(page, (tool) => node?.find(`img_${tool}`)?.active === true),
    )(performer, scope, next);
  };

/** One man, six trades, one minute. What the station lacks is found at home. */
export default {
  needs: { 34: ['31'] },
  does: Object.fromEntries(
    TRADES.flatMap(([found, rest], page) => [
      ...found.map((id) => [id, [ticksOff(page)]] as const),
      [found.join('+'), along({ page: [rest, rest] })[`${rest[0]}`] ?? []] as const,
    ]),
  ),
  ends: {
    ...finishes(['sting', 'bustle', 'creak', 'eat', 'tada', 'cry']),
    '1-1': [effect('steps'), show('counted', 0.2), pause(0.3)],
  },
  closing: [effect('train'), cutTo('meet')],
} satisfies PagedOptions;

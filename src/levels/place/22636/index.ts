import {
  ActsLevel,
  cutTo,
  effect,
  finishes,
  type PagedOptions,
  pause,
  type Step,
  show,
  write,
} from '../../../common/place/index.ts';

/** What passes for the tools of a trade: a poor station has none. */
const TOOLS: readonly (readonly number[])[] = [
  [11, 12],
  [22, 19],
  [33, 31],
  [43, 47],
  [59, 61, 62, 60],
  [72, 73, 71],
];

/** What each trade has to be able to do, in the order of its tools. */
const SKILLS: readonly (readonly [trade: string, ...skills: string[]])[] = [
  ['站长', '挥', '吹'],
  ['售票', '隔人', '护袖'],
  ['搬运', '推', '遮阳'],
  ['卖饭', '系', '响'],
  ['乐队', '戴', '碰', '吹', '咚'],
  ['旅客', '遮脸', '擦泪', '提'],
];
/** The board of a page ticks off what he is able to do by now. */
export const boardOf = (page: number, isAble: (tool: number) => boolean = () => false): string => {
  const [trade = '', ...skills] = SKILLS[page] ?? [];
  const tools = TOOLS[page] ?? [];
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
const options: PagedOptions = {
  // The flag is on his legs until he has got trousers.
  needs: { 11: ['10'], 34: ['31'] },
  does: Object.fromEntries(TOOLS.flatMap((tools, page) => tools.map((id) => [id, [ticksOff(page)]]))),
  ends: {
    ...finishes(['sting', 'bustle', 'creak', 'eat', 'tada', 'cry']),
    '1-1': [effect('steps'), show('counted', 0.2), pause(0.3)],
  },
  closing: [effect('train'), cutTo('meet')],
};

export default class Level22636 extends ActsLevel {
  override options = options;
}

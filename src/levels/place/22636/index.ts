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

/** What each trade lacks, in the order of what passes for it. */
const LACKS: readonly (readonly [trade: string, ...things: string[]])[] = [
  ['站长', '旗', '哨'],
  ['售票员', '窗口', '袖套'],
  ['搬运工', '推车', '草帽'],
  ['卖饭的', '围裙', '铃铛'],
  ['乐队', '高帽', '镲', '号', '鼓'],
  ['旅客', '胡子', '手帕', '皮箱'],
];
/** The board of a page says what is still lacking. */
export const boardOf = (page: number, isThere: (tool: number) => boolean = () => false): string => {
  const [trade = '', ...things] = LACKS[page] ?? [];
  const lacking = things.filter((_, i) => !isThere(TOOLS[page]?.[i] ?? 0));
  return lacking.length ? `${trade}缺${lacking.join('、')}` : `${trade}：像了`;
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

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
  [43, 47, 44],
  [59, 61, 62, 60],
  [72, 73, 71, 70],
];

/**
 * What the board of a page says, before and after, and what each trade lacks, in the order of what passes for it. In the end it
 * is the other way round: the driver has seen him five times, and these still give him away.
 */
const LACKS: readonly (readonly [before: string, after: string, ...things: string[]])[] = [
  ['站长缺', '站长：像了', '旗', '哨'],
  ['售票员缺', '售票员：像了', '窗口', '袖套'],
  ['搬运工缺', '搬运工：像了', '推车', '草帽'],
  ['卖饭的缺\n', '卖饭的：像了', '围裙', '铃铛', '头巾'],
  ['乐队缺\n', '乐队：像了', '高帽', '镲', '号', '鼓'],
  ['司机认得这\n', '司机：您哪位？', '嘴', '眼', '手', '身'],
];
/** The board of a page says what is still lacking. */
export const boardOf = (page: number, isThere: (tool: number) => boolean = () => false): string => {
  const [before = '', after = '', ...things] = LACKS[page] ?? [];
  const lacking = things.filter((_, i) => !isThere(TOOLS[page]?.[i] ?? 0));
  return lacking.length ? before + lacking.join('、') : after;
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

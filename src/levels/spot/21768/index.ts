/*
 * Sets out a search whose finds add up to 3000. Rules turn a gesture on a named thing into changes
 * of the scene, into a find, or into a flag that later rules ask for with needs or unless. The
 * names are those of the nodes in scene.ts, and each id under find has its count in finds. Every
 * find also runs the same closing cues, which let somebody speak when one last group is left.
 */
import {
  aside,
  becomes,
  type HiddenCountOptions,
  hide,
  hit,
  loop,
  moveBy,
  pause,
  remark,
  say,
  show,
  swap,
  work,
} from '../../../common/spot/index.ts';
import { naming } from '../../../common/telling/Cue.ts';
import { Label } from '../../../engine/parts/Label.ts';

/**
 * The name of her speech bubble in scene.ts. It serves both as the bubble of a find and as the
 * speaker of a remark.
 */
const HER = 'girlTalk';
/**
 * His bubble, likewise. In scene.ts the same constant name stands for his position instead.
 */
const HIM = 'manTalk';

/** What is asked for once nothing else is missing: what the list shows then, what is still to be seen of it, and who speaks. */
const LAST = [
  ['2994', '鞋1', 'tight', HIM],
  ['2994', '吊灯/sp/0', 'dark', HIM],
  ['2998', '盆栽', 'dry', HER],
  ['2998', '抱枕/sp/0', 'hard', HIM],
  ['2998', '抱枕/sp/1', 'hard', HIM],
  ['2998', '鞋3', 'tall', HIM],
  ['2999', '锅里', 'stew', HIM],
] as const;
/**
 * The sums rest on the counts in finds. At 2994 six are left: the lamp with its 6, or his three
 * pairs with 2 each, and then 鞋1 still shows. At 2998 two are left, and at 2999 only the pot with
 * its 1. Change a count and these sums have to follow.
 */
const asks = LAST.map(([sum, left, line, who]) => {
  const speaks = remark(line, who);
  // The wrapper carries over the names that the remark mentions, as it stands in the remark's
  // place.
  return naming(speaks.mentions ?? [], (performer, scope, next) => {
    // Reads the list when the cue runs, not when it is built. Without the node or its label this
    // is undefined, and the cue passes.
    const seen = performer.find('labTopNumInfo')?.getBelow(Label)?.text;
    // The slash closes the number, so the whole count has to match. A cue that does not speak must
    // still call next, or those after it would never get their turn.
    if (seen?.startsWith(`${sum}/`) && performer.find(left)?.activeInTree) speaks(performer, scope, next);
    else next();
  });
});
/**
 * One list shared by all finds. The cues are tried in order after the pause, and since each sum
 * and remaining thing exclude the others, no more than one speaks.
 */
const after = [aside(pause(1.8), ...asks)];

/** The door gives way, and he stands below. */
const bursts = [
  hide('closetBoots'),
  becomes('柜子', 1),
  swap('spineMan', 'spMan'),
  show(['manshoe', '柜子鞋子']),
  remark('28', HIM),
];

/** There are shoes wherever a note denies it, and none where it says so. */
export default {
  finds: {
    69: { count: 700, bubble: HER, after },
    25: { count: 88, bubble: HIM, after },
    22: { count: 666, bubble: HER, after },
    31: { count: 99, bubble: HER, still: true, after },
    24: { count: 2, bubble: HER, after },
    30: { count: 730, bubble: HIM, after },
    26: { count: 2, bubble: HER, after },
    29: { count: 6, bubble: HER, after },
    27: { count: 1, bubble: HER, after },
    42: { count: 2, bubble: HIM, after },
    43: { count: 2, bubble: HIM, after },
    23: { count: 2, bubble: HIM, after },
    // He has spoken for himself when they fell on him.
    28: { count: 700, silent: true, flies: 'manshoe', after },
  },
  rules: [
    { on: 'herShoes', again: true, runs: [remark('hers', HER)] },
    { on: 'herBox', again: true, runs: [remark('box', HER)] },
    { on: 'girl', again: true, runs: [remark('denies', HER)] },
    { on: 'fishbowl', again: true, runs: [remark('fishbowl', HER)] },
    { on: '窗', done: 'open', uses: true, runs: [hide('窗')] },
    { on: '窗', do: 'pull', done: 'open', uses: true, runs: [hide('窗', 0.2)] },
    { on: '窗外的货船', needs: ['open'], find: '69', runs: [hide('窗外的货船/ship')] },
    { on: '树上的鞋子', needs: ['open'], find: '25', runs: [hide('树上的鞋子/shoe')] },
    { on: '手机里的未到货', uses: true, runs: [show('手机放大')] },
    { on: '手机放大', find: '31', runs: [hide('手机放大')] },
    { on: '锅里', nth: 1, runs: [becomes('锅里', 1)] },
    { on: '锅里', nth: 2, find: '27', runs: [becomes('锅里', 2)] },
    {
      on: '剪刀',
      do: 'drop',
      onto: '抱枕',
      done: 'cut',
      uses: true,
      runs: [work('剪刀', '抱枕破损'), becomes('抱枕', 1), hide('抱枕破损')],
    },
    { on: '抱枕', needs: ['cut'], find: '24', runs: [becomes('抱枕', 2)] },
    {
      on: '锤子',
      do: 'drop',
      onto: 'hammerPos',
      hit: hit.finger,
      rests: true,
      uses: true,
      runs: [work('锤子', 'hammerPos'), swap('hammerPos', '鞋子墙')],
    },
    { on: '鞋子墙', find: '30', runs: [becomes('鞋子墙', 1)] },
    { on: '床垫下', do: 'slide', along: 'left', way: 123, done: 'slid' },
    ...(['tap', 'right', 'up', 'down'] as const).map((how) => ({
      on: '床垫下',
      do: how,
      unless: ['slid'],
      done: 'slid',
      runs: [moveBy('床垫下', { x: -150 }, 0.3)],
    })),
    { on: '床垫下', needs: ['22'], again: true, runs: [remark('emptied', HER)] },
    { on: '床垫下物品', needs: ['slid'], find: '22', runs: [becomes('床垫下物品', 1)] },
    // It is picked, or pulled out.
    { on: '盆栽', find: '26' },
    { on: '盆栽', do: 'pull', follows: false, find: '26' },
    { on: '吊灯', find: '29', runs: [becomes('吊灯', 1)] },
    { on: '吊灯', do: 'pull', find: '29', runs: [becomes('吊灯', 1)] },
    { on: '柜子', done: 'burst', unless: ['burst'], uses: true, runs: bursts },
    // It cannot stand without them.
    {
      on: 'closetBoots',
      done: 'burst',
      unless: ['burst'],
      uses: ['柜子'],
      runs: [say('closetBoots', HER), ...bursts],
    },
    { on: '柜子鞋子', find: '28', runs: [hide('柜子鞋子'), swap('spMan', 'spineMan')] },
    { on: '鞋1', find: '42', runs: [swap('鞋1', '鞋2'), loop('spineMan', 'animation2')] },
    { on: '鞋2', find: '43', runs: [swap('鞋2', '鞋3'), loop('spineMan', 'animation3')] },
    { on: '鞋3', find: '23', runs: [hide('鞋3'), loop('spineMan', 'animation4')] },
  ],
} satisfies HiddenCountOptions;

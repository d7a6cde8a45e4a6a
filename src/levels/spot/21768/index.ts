import { hide, moveBy, moveTo, remark, sequence, show, swap } from '../../../common/Cue.ts';
import { hiddenCount } from '../../../common/HiddenCountLevel.ts';
import { hit } from '../../../common/hit.ts';

/** A tool at work: it swings three times. */
const work = (tool: string, degrees: number) =>
  sequence(
    ...[1, 2, 3].flatMap(() => [moveBy(tool, { angle: degrees }, 0.14), moveBy(tool, { angle: -degrees }, 0.14)]),
  );

const HER = 'girlTalk';
const HIM = 'manTalk';

export default hiddenCount({
  finds: {
    69: { count: 700, bubble: HER },
    25: { count: 88, bubble: HIM },
    22: { count: 666, bubble: HER },
    31: { count: 99, bubble: HER, flies: 'phoneShoes' },
    24: { count: 2, bubble: HER, flies: 'pillowShoes' },
    30: { count: 730, bubble: HIM },
    26: { count: 2, bubble: HER },
    29: { count: 6, bubble: HER },
    27: { count: 1, bubble: HER, flies: 'potShoe' },
    42: { count: 2, bubble: HIM },
    43: { count: 2, bubble: HIM },
    23: { count: 2, bubble: HIM },
    // He has spoken for himself when they fell on him.
    28: { count: 700, silent: true, flies: 'manshoe' },
  },
  rules: [
    { on: '窗', done: 'open', uses: true, runs: [hide('窗', 0.15)] },
    { on: '窗外的货船', needs: ['open'], find: '69' },
    { on: '树上的鞋子', needs: ['open'], find: '25' },
    { on: '手机里的未到货', uses: true, runs: [show('手机放大')] },
    { on: 'phoneShoes', find: '31', runs: [hide('手机放大')] },
    { on: '锅里', nth: 1, runs: [hide('锅盖'), show('potShoe')] },
    { on: '锅里', nth: 2, find: '27' },
    {
      on: '剪刀',
      do: 'drop',
      onto: '抱枕破损',
      done: 'cut',
      uses: true,
      stays: true,
      runs: [
        moveTo('剪刀', { x: -246, y: -236 }, 0.2),
        work('剪刀', 40),
        hide(['剪刀', '抱枕破损']),
        show('pillowShoes'),
      ],
    },
    { on: 'pillowShoes', needs: ['cut'], find: '24' },
    {
      on: '锤子',
      do: 'drop',
      onto: 'brick',
      hit: hit.boxes,
      rests: true,
      done: 'struck',
      uses: true,
      stays: true,
      runs: [moveTo('锤子', { x: 196, y: 176 }, 0.2), work('锤子', -50), hide(['锤子', 'brick']), show('鞋子墙')],
    },
    { on: '鞋子墙', needs: ['struck'], find: '30' },
    { on: '床垫下', do: 'slide', along: 'left', way: 123, done: 'slid' },
    { on: '床垫下物品', needs: ['slid'], find: '22' },
    { on: '盆栽', find: '26' },
    { on: '吊灯', find: '29' },
    {
      on: '柜子',
      uses: true,
      runs: [swap('柜子', '柜子鞋子'), swap('spineMan', 'spMan'), show('manshoe'), remark('28', HIM)],
    },
    { on: 'manshoe', find: '28', runs: [swap('spMan', 'spineMan')] },
    { on: '鞋1', find: '42', runs: [show('鞋2')] },
    { on: '鞋2', find: '43', runs: [show('鞋3')] },
    { on: '鞋3', find: '23' },
  ],
});

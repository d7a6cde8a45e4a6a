import {
  aside,
  chime,
  effect,
  hide,
  hit,
  mistaken,
  pause,
  proven,
  type Rule,
  remark,
  reveal,
  type Step,
  type StoryOptions,
  say,
  sequence,
  shake,
  show,
  swap,
} from '../../../common/story/index.ts';

const curl = (seconds: number): Step =>
  sequence(
    swap('toesSpread', 'toesCurled'),
    effect('pop'),
    shake('toesCurled'),
    pause(seconds),
    swap('toesCurled', 'toesSpread'),
  );
/** What she feels about it, for as long as one needs to see it. */
const feel = (from: string, to: string, heard: string): Step =>
  sequence(swap(from, to), effect(heard), shake(to), pause(1.2), swap(to, from));
/** Her feet may be asked about everything. */
const asked = (toes: string, ...things: string[]): Rule[] =>
  things.map((on) => ({ on, do: 'drop', onto: toes, find: on }));
/** What can be carried answers a tap, too. */
const told = (...things: string[]): Rule[] => things.map((on) => ({ on, again: true, runs: [remark(on)] }));
const struck = (lie: string): Step => sequence(effect('write'), show(`sign/${lie}`));

/** She smiles, and that has never happened before. What did it is tried on her toes. */
export default {
  listens: true,
  cuts: true,
  holds: { 1: 2, 2: 2, 3: 2, 4: 2, 6: 2, 7: 2, 8: 2, 13: 2, 14: 2, 15: 2, 18: 2, 19: 2, 20: 2 },
  scenes: {
    1: {
      // Her face tells nothing, and so it is seen from the start who does.
      enter: [remark('ask1'), aside(curl(0.25), pause(0.25), curl(0.25))],
      // Her sign says four things, and each find strikes one out.
      rules: [
        { on: 'cushion', find: 'cushion', runs: [struck('hot')] },
        { on: 'cushion', do: 'drop', onto: 'sign', hit: hit.finger, find: 'cushion', runs: [struck('hot')] },
        { on: 'cushion', do: 'drop', onto: 'toesSpread', find: 'cushion', runs: [struck('hot')] },
        // A tub without water shows it, and so does its plug.
        { on: 'inside', find: 'cushion', runs: [struck('hot')] },
        { on: 'plug', do: 'drop', onto: 'sign', hit: hit.finger, find: 'cushion', runs: [struck('hot')] },
        { on: 'tea', do: 'drop', onto: 'toesSpread', find: 'tea', runs: [struck('alone'), curl(1.2)] },
        { on: 'tea', do: 'drop', onto: 'sign', hit: hit.finger, find: 'tea', runs: [struck('alone'), curl(1.2)] },
        { on: 'book', do: 'drop', onto: 'toesSpread', find: 'book', runs: [struck('reads')] },
        { on: 'book', do: 'drop', onto: 'sign', hit: hit.finger, find: 'book', runs: [struck('reads')] },
        // Whether there was water is asked of somebody who knows about it.
        {
          on: 'duck',
          do: 'drop',
          onto: 'tap',
          find: 'tap',
          runs: [struck('water'), effect('drip'), show('lodger'), shake('lodger')],
        },
        { on: 'tap', done: 'asked', unless: ['tap'], runs: [remark('4?')] },
        {
          on: 'tap',
          needs: ['asked'],
          find: 'tap',
          runs: [struck('water'), effect('drip'), show('lodger')],
        },
        ...told('sign', 'plug', 'duck'),
      ],
      clues: {
        cushion: '1',
        book: { id: '2', onto: 'toesSpread' },
        tea: { id: '3', onto: 'toesSpread' },
        tap: { id: '4', takes: 'duck' },
      },
      leave: [chime, hide('clickView'), show('showView'), say('5')],
      to: '2',
    },
    2: {
      enter: [remark('ask2')],
      task: 'ask2',
      // Whose they are is found out as in the fairy tale.
      rules: asked('toesCrossed', 'calls', 'soup'),
      clues: { calls: '6', soup: '7', slippers: { id: '8', onto: 'toesCrossed' } },
      leave: [chime, remark('which2')],
      choices: {
        'chooseLayer/闺蜜': proven('q2', '闺蜜', '9', '3'),
        'chooseLayer/母亲': mistaken('q2', '母亲', '10'),
      },
    },
    3: {
      enter: [remark('ask3')],
      task: 'ask3',
      // She says nothing; her toes do.
      rules: [
        {
          on: 'phone',
          do: 'drop',
          onto: 'toesHidden',
          find: 'phone',
          runs: [feel('toesHidden', 'toesCurled', 'zap')],
        },
        // They move here, too, but otherwise: that is no love.
        {
          on: 'shaver',
          do: 'drop',
          onto: 'toesHidden',
          find: 'shaver',
          runs: [feel('toesHidden', 'toesTickled', 'laugh')],
        },
        // What love looks like can be seen once more.
        {
          on: 'cup',
          do: 'drop',
          onto: 'toesHidden',
          again: true,
          runs: [remark('cup'), feel('toesHidden', 'toesCurled', 'pop')],
        },
        ...told('cup'),
        ...asked('toesHidden', 'fluff'),
      ],
      clues: {
        phone: { id: '13', onto: 'toesHidden' },
        shaver: { id: '14', onto: 'toesHidden' },
        fluff: '15',
      },
      leave: [chime, remark('which3')],
      choices: {
        'chooseLayer/手机': proven('q3', '手机', '11', '4'),
        'chooseLayer/刮毛刀': mistaken('q3', '刮毛刀', '12'),
      },
    },
    4: {
      enter: [remark('ask4')],
      task: 'ask4',
      // What makes a heart jump has to be shown to it, or to her feet, as before.
      rules: [
        {
          on: 'receipt',
          do: 'drop',
          onto: 'toesCrossed',
          find: 'pulse',
          runs: [feel('toesCrossed', 'toesCurled', 'pop')],
        },
        ...asked('toesCrossed', 'draft'),
        ...told('thermos'),
      ],
      clues: { pulse: { id: '18', takes: 'receipt' }, clock: '19', draft: '20' },
      leave: [chime, remark('which4')],
      choices: {
        'chooseLayer/触电': {
          tip: 'q4',
          runs: [chime, reveal('触电'), say('16'), effect('doorbell'), say('23')],
          to: 'won',
        },
        'chooseLayer/溺水': mistaken('q4', '溺水', '17'),
      },
    },
  },
} satisfies StoryOptions;

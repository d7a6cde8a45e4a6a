import {
  aside,
  bump,
  chime,
  effect,
  fate,
  hide,
  hit,
  pause,
  play,
  type Rule,
  remark,
  type Step,
  type StoryOptions,
  say,
  sequence,
  show,
} from '../../../common/story/index.ts';

/** Three searches and a verdict; the weapon hangs round the victim's neck. */
const settled = (who: string, tip: string, onto: string, line?: string) => ({
  [who]: { onto, tip, runs: line ? [remark(line)] : [] },
});

/** What is written on it is read from near. */
const seenNear = (on: string, near: string): Rule => ({ on, uses: true, runs: [show(near)] });
/** Only words come of it, whether it is tapped or pulled at. */
const answers = (on: string): Rule[] =>
  (['tap', 'drop'] as const).map((how) => ({ on, do: how, again: true, runs: [remark(on)] }));

/** He who casts the shadow hears a shutter, and stands otherwise. */
const poses = ['club', 'turned', 'tray'];
const pose = (name: string): Step =>
  sequence(
    effect('camera'),
    show('flash'),
    hide(poses.filter((one) => one !== name).map((one) => `poser/${one}`)),
    show(`poser/${name}`),
    hide('flash', 0.35),
  );

export default {
  circles: true,
  listens: true,
  rest: 0.4,
  holds: { 11: 3, 19: 5 },
  scenes: {
    1: {
      enter: [remark('0'), aside(pose('club'))],
      people: settled('lady', '30', '女士'),
      rules: [
        seenNear('手机对话', '手机放大'),
        { on: 'hanging', do: 'drop', onto: '运动鞋印', find: '运动鞋印', runs: [pose('turned')] },
        { on: '服务员衣服', do: 'drop', onto: 'poser', hit: hit.finger, find: '服务员衣服', runs: [pose('tray')] },
        {
          on: 'hanging',
          do: 'drop',
          onto: 'poser',
          hit: hit.finger,
          again: true,
          runs: [pose('turned'), remark('posed')],
        },
        { on: 'poser', again: true, runs: [remark('poser')] },
        // She is asleep, her finger is not.
        { on: 'hanging', again: true, runs: [pose('turned'), remark('hanging')] },
      ],
      clues: {
        钱包: '25',
        服务员衣服: { id: '13', onto: 'poser' },
        脖子勒痕: { id: '18', takes: 'hanging' },
        运动鞋印: { id: '14', takes: 'hanging' },
        手机放大: { id: '22', hides: 2.2 },
      },
      leave: [say('end1')],
      to: '2',
    },
    wrong: fate('wrong'),
    more: fate('more'),
    2: {
      people: settled('waiter', '32', '服务员', 'hello2'),
      clues: {
        没穿工衣: '17',
        口袋有钱: '21',
        毛巾污渍: { id: '16', onto: 'hisFace' },
        运动鞋: { id: '12', takes: 'sheep' },
        手腕抓痕: { id: '24', takes: 'sheep' },
      },
      // His only witness has four legs. Whose face is on the towel is told by holding it to one.
      rules: [
        { on: '毛巾污渍', done: 'compare', unless: ['毛巾污渍'], runs: [remark('16?')] },
        { on: '毛巾污渍', needs: ['compare'], find: '毛巾污渍' },
        {
          on: 'sheep',
          do: 'drop',
          onto: 'cloudy',
          hit: hit.finger,
          again: true,
          runs: [effect('sheep'), bump('cloudy'), remark('noCloud')],
        },
        {
          on: 'sheep',
          do: 'drop',
          onto: '手腕抓痕',
          find: '手腕抓痕',
          runs: [effect('sheep'), bump('sheep')],
        },
        // The hat tells as much as who wears it.
        {
          on: 'hat',
          do: 'drop',
          onto: '手腕抓痕',
          find: '手腕抓痕',
          runs: [effect('sheep'), bump('sheep')],
        },
        ...['hat', 'pinkTowel', 'cloudy'].flatMap(answers),
      ],
      leave: [say('end2')],
      to: '3',
    },
    3: {
      people: settled('jiaHao', '31', '男友', 'hello3'),
      rules: [
        // Not everybody can help it: a lens comes near, and the hand comes off the face.
        {
          on: '皮带污渍',
          do: 'drop',
          onto: '脸上掌印',
          find: '脸上掌印',
          runs: [effect('camera'), bump('男友')],
        },
        seenNear('诊断书', '诊断书放大'),
        ...answers('queue'),
        seenNear('烂合照', '烂合照放大'),
      ],
      clues: {
        脸上掌印: { id: '20', takes: '皮带污渍' },
        药瓶子: '23',
        皮带污渍: '15',
        诊断书放大: { id: '11', hides: 0.6 },
        烂合照放大: { id: '19', hides: 0.6 },
      },
      leave: [say('end3')],
      verdict: {
        answers: { 死因: '18', 凶器: '15', 动机: '22', 凶手: '31' },
        options: [
          '30',
          '14',
          '18',
          '22',
          '25',
          '13',
          '32',
          '17',
          '21',
          '16',
          '12',
          '24',
          '31',
          '20',
          '23',
          '11',
          '15',
          '19',
        ],
        right: { runs: [chime], to: '4' },
        // The waiter calls as much as he does, but not until he is hoarse.
        also: { answers: { 死因: '18', 凶器: '15', 动机: '22', 凶手: '32' }, outcome: { to: 'wrong' } },
        wrong: { to: 'more' },
      },
    },
    4: { enter: [pause(0.3), say('e2'), play('awake', 'gasp')], to: 'won' },
  },
} satisfies StoryOptions;

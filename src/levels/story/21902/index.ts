import {
  cutTo,
  effect,
  hide,
  leadTo,
  pause,
  type Rule,
  remark,
  type StoryOptions,
  say,
  show,
  swap,
} from '../../../common/story/index.ts';

/** What is carried to somebody reminds them of something else, and off they go. */
const sends = (thing: string, who: 'left' | 'right', tip: string, line: string, needs: string[] = []): Rule => ({
  on: thing,
  do: 'drop',
  onto: `${who}Girl`,
  needs,
  uses: true,
  done: tip,
  runs: [hide(thing), say(line), hide([`${who}Girl`, `${who}Face`], 0.5)],
});

/** Whoever is called by her name has a face again, and it is red. */
const unmask = (who: string) => [effect('pop'), swap(`${who}Cap`, `${who}Face`)];

/** It can be taken up before its time, and is explained. */
const awaits = (on: string): Rule[] => [
  { on, again: true, runs: [remark(on)] },
  { on, do: 'drop', again: true, steady: true, runs: [remark(on)] },
];
const LIFTS = { on: '地毯', uses: true, done: 'rug', runs: [effect('cloth'), hide('地毯', 0.3)] };

/** Three bend over something that we cannot see, until one after the other has to leave. */
export default {
  scenes: {
    watch: {
      people: {
        middle: { onto: 'middleGirl', tip: 'p2', runs: [...unmask('middle'), remark('2')] },
        right: { onto: 'rightGirl', tip: 'p3', runs: [...unmask('right'), remark('3')] },
        left: { onto: 'leftGirl', tip: 'p1', runs: [...unmask('left'), remark('1')] },
      },
      leave: [pause(1)],
      to: 'search',
    },
    search: {
      cut: true,
      task: 'slip',
      enter: [remark('4')],
      // Whatever knows them already gives them away; what is new does not.
      // Whose lips those were is told by the colour.
      clues: { 空调温度: '17', 面红耳赤: '21', 光盘: '18', 帅哥照片: { id: '20', takes: 'lipstick' }, 黄瓜: '23' },
      // One is as red as the other.
      also: { leftRed: '面红耳赤', rightRed: '面红耳赤' },
      rules: [
        { on: '抽屉', uses: true, runs: [effect('creak'), hide('抽屉'), show('光盘')] },
        // It is no supper, and it belongs to somebody.
        {
          on: '黄瓜',
          do: 'drop',
          onto: 'middle',
          find: '黄瓜',
          runs: [effect('pop'), show('slices')],
        },
        { on: '黄瓜', find: '黄瓜', runs: [effect('pop'), show('slices')] },
        ...['ticks', 'snaps', 'mat'].flatMap(awaits),
      ],
      to: 'act',
    },
    act: {
      cut: true,
      enter: [remark('all')],
      offers: true,
      choices: {},
      rules: [
        { ...LIFTS, do: 'pull', way: 30 },
        LIFTS,
        // Whoever only taps them hears whom they are for.
        ...Object.entries({ 时钟: 'ticks', 相机: 'snaps', 试卷: 'marks' }).map(
          ([on, line]): Rule => ({ on, again: true, runs: [remark(line)] }),
        ),
        sends('时钟', 'left', 'd1', 'clock'),
        sends('试卷', 'right', 'd2', 'exam', ['rug']),
        {
          on: '相机',
          do: 'drop',
          onto: 'middleGirl',
          done: 'd3',
          needs: ['d1', 'd2'],
          uses: true,
          runs: [
            effect('cloth'),
            hide(['相机', 'middleGirl', 'middleFace']),
            show(['robes', 'turns']),
            say('photo'),
            effect('camera'),
            leadTo('alone'),
          ],
        },
      ],
    },
    alone: {
      enter: [remark('dozes')],
      rules: [{ on: 'model', again: true, runs: [remark('model')] }],
      choices: {
        美容仪放大: {
          tip: 'd4',
          runs: [cutTo('known'), effect('pop'), pause(0.6)],
          to: 'won',
        },
      },
    },
  },
} satisfies StoryOptions;

import {
  bump,
  chime,
  effect,
  hide,
  mistaken,
  moveBy,
  offer,
  pause,
  play,
  remark,
  reveal,
  type Step,
  type StoryOptions,
  say,
  sequence,
  shake,
  show,
  swap,
  together,
} from '../../../common/story/index.ts';

const RESULTS = 'chooseResultView';
const view = (from: string, to: string): Step =>
  sequence(hide(`${RESULTS}/被排挤/${from}`), show(`${RESULTS}/被排挤/${to}`));

/** The ivy gains an inch, and the tree loses one. */
const inch = (ivy: string): Step =>
  together(show(ivy, 0.3), effect('creak'), moveBy('leans', { x: 90, angle: -10 }, 0.5));
const falls = sequence(moveBy('leans', { x: 60, y: -266, angle: -62 }, 0.5, 'quadIn'), effect('bonk'), shake('leans'));

/** An investigation in steps: clues into the row, a question, and what the answer looks like. */
export default {
  listens: true,
  cuts: true,
  rest: 1.7,
  holds: {
    ...{ 1: 2, 2: 2, 3: 2, 4: 2, 10: 2, 11: 2, 12: 2, 13: 2 },
    ...{ 5: 4, 6: 4, 7: 8, 8: 2, 9: 2, 14: 3, 15: 4, 16: 5, 17: 3, 18: 3, 19: 3 },
  },
  scenes: {
    1: { enter: [remark('0')], clues: { soil: '1', leaf: '2', can: '3', badge: '4' }, leave: [chime], to: '2' },
    2: {
      enter: [remark('ask1'), pause(0.3)],
      choices: {
        'chooseLayer/女员工': { tip: 'q1', runs: [chime, reveal('女员工'), say('5'), pause(1)], to: '3' },
        'chooseLayer/男员工': mistaken('q1', '男员工', '6'),
      },
    },
    // The bag offers both answers; so does the row, as soon as something lies in it.
    3: {
      enter: [remark('ask2')],
      task: 'ask2',
      rules: [{ on: 'btnBao', uses: true, runs: [hide('btnBao'), remark('bag'), play('bao', 'animation1'), offer] }],
      clues: {
        money: { id: '11', chooses: 'chooseLayer/钱' },
        medicine: { id: '12', chooses: 'chooseLayer/药' },
      },
      leave: [chime, show('labChooseWord')],
      offers: true,
      choices: {
        'chooseLayer/钱': mistaken('q2', '钱', '9'),
        'chooseLayer/药': {
          tip: 'q2',
          runs: [reveal('药'), chime, say('7', 'talk1'), say('8', 'talk2'), pause(1)],
          to: '4',
        },
      },
    },
    4: {
      clues: { ivy: { id: '10', bubble: 'itemWord' }, trail: { id: '13', bubble: 'itemWord' } },
      leave: [chime],
      to: '5',
    },
    5: {
      enter: [remark('ask3'), pause(0.3)],
      choices: {
        'chooseLayer/被排挤': {
          tip: 'q3',
          runs: [
            reveal('被排挤'),
            chime,
            hide('answerLayoutNode'),
            together(say('19', 'talk1'), shake('firm')),
            view('view0', 'view1'),
            together(say('14', 'talk2'), inch('inch1'), sequence(pause(1.2), inch('inch2'))),
            together(say('15', 'talk3'), falls),
            view('view1', 'view2'),
            together(say('16', 'talk4'), sequence(pause(1.6), swap('patient', 'cured'), bump('cured'))),
            say('17', 'talk5'),
          ],
          to: '6',
        },
        'chooseLayer/缺钱': mistaken('q3', '缺钱', '9'),
      },
    },
    6: { enter: [together(say('18'), sequence(pause(2), hide('blackBg', 1))), pause(3)], to: 'won' },
  },
} satisfies StoryOptions;

import { hide, pause, play, type Step, say, show, sound, swap } from '../../../common/Cue.ts';
import { type Outcome, story } from '../../../common/StoryLevel.ts';

/** Shows what an answer means, with its lines. */
const result = (name: string, ...lines: string[]): Step[] => [show(name), ...lines.map((line) => say(line))];
const wrong = (tip: string, name: string, line: string): Outcome => ({ tip, runs: result(name, line), ends: 'lost' });

/** An investigation in steps: clues into the bar, a question, and what the answer looks like. */
export default story({
  listens: true,
  scenes: {
    1: { enter: [say('0')], clues: { soil: '1', leaf: '2', can: '3', badge: '4' }, leave: [sound('right')], next: '2' },
    2: {
      enter: [say('ask1')],
      choices: {
        女员工: { tip: 'q1', runs: [sound('right'), ...result('result女员工', '5')], to: '3' },
        男员工: wrong('q1', 'result男员工', '6'),
      },
    },
    3: {
      enter: [say('ask2')],
      rules: [{ on: 'btnBao', uses: true, runs: [hide('btnBao'), play('bao', 'animation1'), swap('bao', 'inside')] }],
      clues: { money: '11', medicine: '12' },
      choices: {
        钱: wrong('q2', 'result钱', '9'),
        药: { tip: 'q2', runs: [sound('right'), ...result('result药', '7', '8')], to: '4' },
      },
    },
    4: { clues: { ivy: '10', trail: '13' }, leave: [sound('right')], next: '5' },
    5: {
      enter: [say('ask3')],
      choices: {
        被排挤: { tip: 'q3', runs: [sound('right'), ...result('result被排挤', '19', '14', '15', '16', '17')], to: '6' },
        缺钱: wrong('q3', 'result缺钱', '9'),
      },
    },
    6: { enter: [say('18'), pause(0.5)], ends: 'won' },
  },
});

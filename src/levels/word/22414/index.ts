import {
  cutTo,
  effect,
  loop,
  MIRRORED,
  moveBy,
  pause,
  ReplyDuelLevel,
  type ReplyDuelOptions,
  strike,
} from '../../../common/word/index.ts';

/** It buzzes from one ear to the other, and has grown a little each time. */
const buzzes = (step: number) => [
  moveBy('wenzi', { x: step % 2 ? -74 : 74, y: step % 2 ? 20 : -20, scale: 0.05 }, 0.4),
];

/** Who sleeps: the mask over her eyes, and not a word. */
const sleeps = [effect('cloth'), moveBy('shade', { y: -66 }, 0.25)];
/** The question that only silence answers, and the seconds after which he wonders, and believes it. */
const LAST = 9;
const SILENCE = 5;

/** A clap lands on whomever the mosquito has just chosen. In the end it is one of the family. */
const options: ReplyDuelOptions = {
  opening: [pause(1)],
  looks: { boy: '012345678', girl: '012313210' },
  acts: { [LAST]: { on: 'shade', line: 'e9', insists: true, runs: sleeps } },
  before: (step) => (step > 1 && step < LAST ? buzzes(step) : []),
  score: MIRRORED,
  right: [strike('boy', 'hand', 'slap')],
  wrong: [strike('girl', 'hand', 'slap')],
  won: [cutTo('pillow'), effect('heart')],
  lost: [loop('girl', 'sulk')],
};

export default class Level22414 extends ReplyDuelLevel {
  override options = options;
  /** How often a question has been asked. */
  private asked = 0;

  /** Whoever says nothing has answered, too. */
  protected override afterAsking(next: () => void): void {
    super.afterAsking(next);
    const question = ++this.asked;
    if (this.curStep !== LAST) return;
    const isQuiet = () => question === this.asked && this.isOffered && !this.phase.isOver;
    this.node.after(SILENCE, () => {
      if (isQuiet()) this.say('quiet', 'msg');
    });
    this.node.after(2 * SILENCE, () => {
      if (!isQuiet()) return;
      this.run(sleeps);
      this.answerWith({ voice: 'e9', text: '……', hold: 0.5 });
    });
  }
}

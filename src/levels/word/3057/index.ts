import { figureOf } from '../../../common/telling/Actor.ts';
import {
  cutTo,
  hide,
  loop,
  pause,
  play,
  QuestionListLevel,
  type Reply,
  show,
  silence,
  sound,
  together,
  wear,
} from '../../../common/word/index.ts';
import type { Skeleton } from '../../../engine/parts/Skeleton.ts';
import { LIST, RETORTS } from './texts.ts';

/** Where each side stands, who speaks there, and who is laughing when it wins. */
const PLAYER = { side: 'node_exGf', figure: 'sk_1', laugh: 'girlLaugh' };
const OPPONENT = { side: 'node_exBf', figure: 'sk', laugh: 'manLaugh' };

/** Everybody's last look is covered in soot: the last one stays. */
const SOOT = 99;

/** Nine questions; on the losing side the fire grows, at the end it goes off. */
export default class Level3057 extends QuestionListLevel {
  override options = { questions: LIST };
  protected override readonly asker = {
    figure: 'sk',
    bubble: 'node_exBf/node_talk',
    talks: 'talk',
    rests: 'idle',
  };
  protected override readonly answerer = {
    figure: 'sk_1',
    bubble: 'node_exGf/node_talk',
    talks: 'talk',
    rests: 'idle',
  };
  /** Turns won by the player, and by the opponent. */
  curExGFCount = 0;
  curExBfCount = 0;
  private retort = '';

  /** On the way home his words stand above the picture. */
  protected override get closing(): string | undefined {
    return this.curExGFCount > this.curExBfCount ? undefined : super.closing;
  }

  /** He shows what the question is about; whoever else speaks looks as before. */
  protected override turnOut(body: Skeleton): void {
    if (body === figureOf(this.find('sk'))) body.wear('whole', this.curStep - 1);
  }

  /** She sees through him, or falls for it; he has a word to say to either. */
  protected override answer(reply: Reply): void {
    const rights = this.curExGFCount + Number(reply.right);
    if (this.curStep === this.totalNum) this.ending.expect(rights > this.totalNum / 2 ? 'won' : 'lost');
    this.retort = RETORTS[this.curStep - 1]?.[Number(reply.key)] ?? '';
    super.answer(reply);
    figureOf(this.find('sk_1'))?.wear('whole', reply.right ? 1 : 2);
  }

  protected override react(right: boolean): void {
    const [up, down] = right ? [PLAYER, OPPONENT] : [OPPONENT, PLAYER];
    const shock = `${down.side}/sk_dian`;
    const fire = `${down.side}/sk_fire`;
    this.node.after(0.5, () => this.playSound('fire'));
    this.speech.say(this.retort, { bubble: this.find(this.asker.bubble), hold: 0.9 });
    this.run(
      [
        sound('light'),
        sound(up.laugh, true),
        show(shock),
        loop(shock, 'animation'),
        loop(down.figure, 'hit'),
        loop(up.figure, 'cheer'),
        pause(this.curStep === this.totalNum ? 0.4 : 1),
        silence(up.laugh),
        hide(shock),
        show(fire),
        loop(down.figure, 'idle'),
        loop(up.figure, 'idle'),
      ],
      () => {
        const lost = right ? ++this.curExGFCount : ++this.curExBfCount;
        // What he owes unrolls.
        if (right && lost < 9) this.run([hide(`bill${lost - 1}`), show(`bill${lost}`)]);
        this.find(fire)
          ?.tween()
          .to(0.4, { scale: lost / this.totalNum }, { ease: 'backOut' })
          .start();
        this.next(1);
      },
    );
  }

  protected override checkWin(): void {
    const won = this.curExGFCount > this.curExBfCount;
    const [up, down] = won ? [PLAYER, OPPONENT] : [OPPONENT, PLAYER];
    const boom = `${down.side}/sk_boom`;
    // Whoever stands beside the player gets her share.
    const hit = won ? [down.figure] : [down.figure, 'sk_2'];
    this.run([
      show(boom),
      sound('boom'),
      ...hit.map((one) => wear(one, 'whole', SOOT)),
      play(boom, 'animation'),
      hide(boom),
    ]);
    this.run([loop(up.figure, 'cheer'), together(...hit.map((one) => play(one, 'hit')))], () => {
      if (won) this.suc([cutTo('home')]);
      else this.fail(1);
    });
  }
}

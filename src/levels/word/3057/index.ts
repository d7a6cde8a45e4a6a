import {
  hide,
  loop,
  pause,
  play,
  QuestionListLevel,
  show,
  silence,
  sound,
  together,
} from '../../../common/word/index.ts';

/** Where each side stands, who speaks there, and who is laughing when it wins. */
const PLAYER = { side: 'node_exGf', figure: 'sk_1', laugh: 'girlLaugh' };
const OPPONENT = { side: 'node_exBf', figure: 'sk', laugh: 'manLaugh' };

/** Nine questions; on the losing side the fire grows, at the end it goes off. */
export default class Level3057 extends QuestionListLevel {
  protected override readonly asker = {
    figure: 'sk',
    bubble: 'node_exBf/node_talk',
    talks: 'shuohua',
    rests: 'daiji',
  };
  protected override readonly answerer = {
    figure: 'sk_1',
    bubble: 'node_exGf/node_talk',
    talks: 'shuohua',
    rests: 'daiji',
  };
  /** Turns won by the player, and by the opponent. */
  curExGFCount = 0;
  curExBfCount = 0;

  protected override react(right: boolean): void {
    const [up, down] = right ? [PLAYER, OPPONENT] : [OPPONENT, PLAYER];
    const shock = `${down.side}/sk_dian`;
    const fire = `${down.side}/sk_fire`;
    this.node.after(0.5, () => this.playSound('fire'));
    this.run(
      [
        sound('light'),
        sound(up.laugh, true),
        show(shock),
        loop(shock, 'animation'),
        loop(down.figure, 'shengqi'),
        loop(up.figure, 'kaixin'),
        pause(1),
        silence(up.laugh),
        hide(shock),
        show(fire),
        loop(down.figure, 'daiji'),
        loop(up.figure, 'daiji'),
      ],
      () => {
        const lost = right ? ++this.curExGFCount : ++this.curExBfCount;
        this.find(fire)
          ?.tween()
          .to(0.4, { scale: lost / this.totalNum }, { ease: 'backOut' })
          .start();
        this.next(2);
      },
    );
  }

  protected override checkWin(): void {
    const won = this.curExGFCount > this.curExBfCount;
    const [up, down] = won ? [PLAYER, OPPONENT] : [OPPONENT, PLAYER];
    const boom = `${down.side}/sk_boom`;
    // Whoever stands beside the player gets her share.
    const hit = won ? [down.figure] : [down.figure, 'sk_2'];
    this.isEnd = true;
    this.run([show(boom), sound('boom'), play(boom, 'animation'), hide(boom)]);
    this.run([pause(0.5), loop(up.figure, 'kaixin'), together(...hit.map((one) => play(one, 'zha')))], () => {
      if (won) this.suc(1);
      else this.fail(1);
    });
  }
}

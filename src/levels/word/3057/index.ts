import { hide, loop, pause, play, type Step, show, silence, sound, together } from '../../../common/Cue.ts';
import { QuestionListLevel } from '../../../common/QuestionListLevel.ts';

/** Names of one side's figure and effects. */
const SIDES = {
  player: { figure: 'sk_1', shock: 'gf_dian', fire: 'gf_fire', boom: 'gf_boom', laugh: 'girlLaugh' },
  opponent: { figure: 'sk', shock: 'bf_dian', fire: 'bf_fire', boom: 'bf_boom', laugh: 'manLaugh' },
} as const;

/** Nine questions; on the losing side the fire grows, at the end it goes off. */
export default class Level3057 extends QuestionListLevel {
  protected override readonly asker = { figure: 'sk', bubble: 'bf_talk', talks: 'shuohua', rests: 'daiji' };
  protected override readonly answerer = { figure: 'sk_1', bubble: 'gf_talk', talks: 'shuohua', rests: 'daiji' };

  protected override react(right: boolean, next: () => void): void {
    const [winner, loser] = right ? (['player', 'opponent'] as const) : (['opponent', 'player'] as const);
    const up = SIDES[winner];
    const down = SIDES[loser];
    this.node.after(0.5, () => this.playSound('fire'));
    this.run(
      [
        sound('light'),
        sound(up.laugh, true),
        show(down.shock),
        loop(down.shock, 'animation'),
        loop(down.figure, 'shengqi'),
        loop(up.figure, 'kaixin'),
        pause(1),
        silence(up.laugh),
        hide(down.shock),
        show(down.fire),
        loop(down.figure, 'daiji'),
        loop(up.figure, 'daiji'),
      ],
      () => {
        const lost = ++this.won[winner];
        const fire = this.dict[down.fire];
        fire
          ?.tween()
          .to(0.4, { scale: lost / this.turns().length }, { ease: 'backOut' })
          .start();
        this.node.after(this.curStep < this.turns().length ? 2 : 0, next);
      },
    );
  }

  protected override decide(): void {
    const won = this.won.player > this.won.opponent;
    const [up, down] = won ? [SIDES.player, SIDES.opponent] : [SIDES.opponent, SIDES.player];
    const blast: Step[] = [
      show(down.boom),
      sound('boom'),
      together(play(down.boom, 'animation'), pause(0.5)),
      hide(down.boom),
      loop(up.figure, 'kaixin'),
      play(down.figure, 'zha'),
    ];
    this.phase.hold();
    this.run(blast, () => {
      this.say(won ? 'won' : 'lost', 'bf_talk');
      const before = Math.max(1, this.secondsOf(won ? 'won' : 'lost'));
      if (won) this.ending.win({ before });
      else this.ending.lose({ before });
    });
  }
}

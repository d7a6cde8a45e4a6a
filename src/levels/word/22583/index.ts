import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { figureOf } from '../../../common/telling/Actor.ts';
import {
  bump,
  cutTo,
  loop,
  moveBy,
  pause,
  play,
  QuestionListLevel,
  type Reply,
  sound,
  type Turn,
} from '../../../common/word/index.ts';
import { Label } from '../../../engine/parts/Label.ts';
import type { Skeleton } from '../../../engine/parts/Skeleton.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { EPlatform } from '../../../framework/constant/editionOptions.ts';
import { game, Platform } from '../../../framework/services.ts';
import { QUESTIONS, SIDES } from './texts.ts';

/** Where the score of each of them stands. */
const SCORES = { man: 'curManCount', girl: 'curGirlCount' } as const;
type Side = keyof typeof SCORES;

const START = 60;
const POINTS = 10;
/** What both need together at first: more than they can get. Each hit makes the host more generous. */
const ENOUGH = 150;
/** The humble answers to what has no answer: whoever bows is missed. */
const BOWS = /hard[1-5]2$/;
/** Seconds that a mark and its sound take. */
const JUDGING = 3;

/** What stands on the host's table. */
export const goalText = (sum = 2 * START, goal = ENOUGH) => `合计${sum} 及格${goal}`;

/** What sticks to whoever is wrong, and what adorns whoever is right, one after the other. */
export const MESS = ['candy', 'cream', 'sauce', 'cake', 'candle', 'peanut'];
export const PRIZES = ['sparks', 'medal', 'stars', 'crown'];

/** Both halves of a couple are asked in turn: one what everybody knows, the other what has no answer. */
export default class Level22583 extends QuestionListLevel {
  override options: QuestionListLevel['options'] = { questions: [] };
  protected override readonly asker = { figure: 'zhongLi', bubble: 'msg', talks: 'talk', rests: 'idle' };
  protected override readonly answerer = { figure: 'node_man/sk', bubble: 'node_man/node_talk' };
  /** The player chooses who has it easy; `false` leaves it to the coin everywhere. */
  isCheat = Platform.is(EPlatform.WEB);
  curManCount = START;
  curGirlCount = START;
  /** What the host has had to take so far. */
  private hits = 0;
  private easy: Side = 'man';

  override onLevelReady(): void {
    this.useWordTips();
    this.begin();
    if (this.isCheat && SIDES) this.ask(this.turnOf(SIDES));
    else this.deal(game.host.random() < 0.5 ? 'man' : 'girl');
  }

  /** One side gets the easy questions, the other those without an answer. */
  private deal(easy: Side): void {
    this.easy = easy;
    const listOf = (side: Side) => QUESTIONS[side][side === easy ? 'easy' : 'hard'];
    const girls = listOf('girl');
    const all = listOf('man').flatMap((his, i) => [his, girls[i] ?? his]);
    const mixed = all.map((question, i) => ({
      ...question,
      answerList: i ? LevelUtil.fisherYatesShuffle([...question.answerList], game.host.random) : question.answerList,
    }));
    this.options = { questions: mixed };
    this.node.after(1, () => this.say('opening', 'msg', { hold: 2, always: true, done: () => this.updateTalk() }));
  }

  private get side(): Side {
    return this.curStep % 2 ? 'man' : 'girl';
  }

  /** Of the question that stands, whoever is asked. */
  private get tip(): string {
    return `${this.side === this.easy ? 'easy' : 'hard'}${Math.ceil(this.curStep / 2)}`;
  }

  protected override ask(turn: Turn): void {
    if (this.curStep) {
      this.tipHelper?.delete('start');
      this.tipHelper?.prefer([this.tip]);
      this.showTarget(this.side);
    }
    super.ask(turn);
    // Who is to have it easy has been read by then, and the bowl is seen.
    if (!this.curStep)
      this.node.after(1.2, () => {
        if (!this.curStep) this.speech.clear();
      });
  }

  private showTarget(side: Side): void {
    const target = this.find(`node_${side}/node_target`);
    const img = target?.child('img');
    if (!target || !img) return;
    target.active = true;
    img.stopTweens();
    img.y = 0;
    const bob = img.tween().to(0.5, { y: 30 }, { ease: 'sineInOut' }).to(0.5, { y: 0 }, { ease: 'sineInOut' });
    img.tween().repeat(bob).start();
  }

  private hideAllTarget(): void {
    for (const side of ['man', 'girl']) {
      const target = this.find(`node_${side}/node_target`);
      target?.child('img')?.stopTweens();
      if (target) target.active = false;
    }
  }

  protected override get buttons(): readonly Node[] {
    return super.buttons.filter(({ key }) => key === 'pre_chooseItem');
  }

  /** The buttons stay while the answer is judged, and the reply tops what stands on them. */
  protected override answer({ key, says, right }: Reply): void {
    if (!this.curStep) {
      this.node.after(1, () => {
        this.clear();
        this.deal(right ? 'girl' : 'man');
      });
      return;
    }
    const picked = this.buttons.find(({ data }) => data.replyKey === key);
    if (picked) picked.tint = right ? 0xa8e890 : 0xff9b94;
    this.judge(right, picked?.y ?? 0);
    this.react(right, () => this.say(says.voice, `node_${this.side}/node_talk`), BOWS.test(says.voice));
    this.node.after(JUDGING, () => {
      this.tipHelper?.delete(this.tip);
      this.clear();
      // Nobody is asked on in vain.
      if (this.canWin) this.next();
      else this.checkWin();
    });
  }

  private judge(right: boolean, y: number): void {
    const place = this.find('node_groups/setPos');
    if (place) place.y = y;
    this.playSound(right ? 'right' : 'error');
    if (right) this.playRightOnce(place, 0.5);
    else this.playErrorOnce(place, 0.5);
  }

  protected react(right: boolean, reply = () => {}, bows = false): void {
    const { side } = this;
    const who = `node_${side}/sk`;
    const body = figureOf(this.find(who));
    if (right) {
      this.score(side, POINTS);
      const prize = PRIZES.find((thing) => !body?.lookOf(thing));
      if (prize && body) this.toss(body, prize);
      this.run([loop(who, 'cheer'), pause(0.7), loop(who, 'idle')], reply);
      return;
    }
    if (bows) {
      this.bow(who, reply);
      return;
    }
    if (body) this.toss(body, this.nextMess);
    this.run([sound('dalei'), play(who, 'hit'), loop(who, 'idle')], () => {
      this.score(side, -POINTS);
      reply();
    });
  }

  /** Down goes the head, and what was meant for it flies on to the host. */
  private bow(who: string, reply: () => void): void {
    const host = figureOf(this.find('zhongLi'));
    if (host) this.toss(host, this.nextMess, this.side === 'man' ? -420 : 420);
    this.run(
      [
        moveBy(who, { y: -190 }, 0.15),
        pause(0.3),
        sound('dalei'),
        play('zhongLi', 'hit'),
        loop('zhongLi', 'idle'),
        moveBy(who, { y: 190 }, 0.25),
      ],
      () => {
        this.hits++;
        this.score(this.side, -POINTS);
        this.run([bump('goal')]);
        reply();
      },
    );
  }

  /** What flies next from the tables. */
  private get nextMess(): string {
    const bodies = ['node_man/sk', 'node_girl/sk', 'zhongLi'].map((who) => figureOf(this.find(who)));
    return MESS.find((thing) => bodies.every((body) => !body?.lookOf(thing))) ?? '';
  }

  /** It comes over from the other side, and sticks. */
  private toss(body: Skeleton, name: string, from?: number): void {
    const thing = this.find(name);
    const [x, y] = body.figure?.places?.[name] ?? [0, 0];
    if (!thing?.parent) return;
    const to = thing.parent.toLocal(body.node.toWorld(x, y));
    thing.active = true;
    thing.setPosition(from ?? to.x * -0.8, to.y - 60);
    thing.angle = 200;
    thing
      .tween()
      .to(0.25, { x: (from ?? to.x * 0.2) / 2, y: to.y + 130, angle: 90 }, { ease: 'quadOut' })
      .to(0.2, { x: to.x, y: to.y, angle: 0 }, { ease: 'quadIn' })
      .call(() => {
        thing.active = false;
        body.wear(name, 1);
      })
      .start();
  }

  /** The score stands on the table; the face goes with it, and whoever is ahead shines. */
  private score(side: Side, points: number): void {
    this[SCORES[side]] += points;
    const count = this[SCORES[side]];
    const label = this.find(`node_${side}/pb/lbl`)?.get(Label);
    if (label) label.text = String(count);
    const ahead = (count - START) / POINTS;
    const mood = Math.ceil(Math.abs(ahead) / 2);
    // The happy looks come first.
    figureOf(this.find(`node_${side}/sk`))?.wear('whole', ahead < 0 ? 3 + mood : mood);
    const glow = Math.max(ahead, 0) / 6;
    this.find(`node_${side}/glow`)
      ?.tween()
      .to(0.4, { scale: 0.5 + 0.5 * glow, opacity: glow && 110 + 145 * glow }, { ease: 'backOut' })
      .start();
    const goal = this.find('goal')?.get(Label);
    if (goal) goal.text = goalText(this.curManCount + this.curGirlCount, this.goal);
    this.lean();
    if (!this.canWin) this.ending.expect('lost');
    else if (this.curStep === this.totalNum) this.ending.expect('won');
  }

  /** What she holds level leans to whoever has more, and the pearls roll there. */
  private lean(): void {
    const more = (this.curManCount - this.curGirlCount) / POINTS;
    this.find('bowl')
      ?.tween()
      .to(0.5, { angle: 15 * Math.tanh(more / 4) }, { ease: 'backOut' })
      .start();
    this.find('bowl/pearls')
      ?.tween()
      .to(0.5, { x: -130 * Math.tanh(more / 4) }, { ease: 'quadOut' })
      .start();
  }

  private clear(): void {
    this.speech.clear();
    const groups = this.find('node_groups');
    if (groups) groups.active = false;
    for (const button of this.buttons) button.tint = 0xffffff;
    this.hideAllTarget();
  }

  private get goal(): number {
    return ENOUGH - this.hits * POINTS;
  }

  /** With the best that can still come there is enough; of the unlucky side only the last answer can be right, and each bow before it costs nothing. */
  private get canWin(): boolean {
    const each = this.totalNum / 2;
    const left = { man: each - Math.ceil(this.curStep / 2), girl: each - Math.floor(this.curStep / 2) };
    const gains = left[this.easy] + (left[this.easy === 'man' ? 'girl' : 'man'] ? 1 : 0);
    return this.curManCount + this.curGirlCount + gains * POINTS >= this.goal;
  }

  protected override checkWin(): void {
    const { canWin } = this;
    const move = canWin ? 'cheer' : 'sulk';
    this.run([loop('node_man/sk', move), loop('node_girl/sk', move)]);
    if (canWin) this.run([cutTo('shared')], () => this.suc());
    else this.fail(1);
  }
}

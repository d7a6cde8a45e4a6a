/** Three women describe the one at home; after three rounds the one who means a cat is pointed out. */

import { SceneLevel } from '../../../common/level/SceneLevel.ts';
import { figureOf } from '../../../common/telling/Actor.ts';
import { bump, cutTo, pause, say, show } from '../../../common/word/index.ts';
import { Label } from '../../../engine/parts/Label.ts';

const WOMEN = ['left', 'mid', 'right'];
const ROUNDS = 3;
/** Seconds until the last of a round has been heard. */
const HEARD = 2.4;

export default class Level22137 extends SceneLevel {
  /** The round, 0 before the first. */
  curStep = 0;
  private mayAsk = false;
  /** Who has been asked in this round. */
  private readonly talkSet = new Set<string>();

  override onLevelReady(): void {
    WOMEN.forEach((name, i) => {
      this.find(name)?.on('end', () => this.ask(name, i));
    });
    this.find('slipper')?.on('end', () => this.say('slipper'));
    this.dict.btnStep?.on('end', () => this.step());
    this.dict.btnLayer?.children.forEach((button, i) => {
      button.on('end', () => this.choose(i));
    });
    this.useWordTips();
    this.begin();
  }

  private show(name: string, isShown: boolean, text?: string): void {
    const node = this.dict[name];
    if (!node) return;
    node.active = isShown;
    const label = node.getBelow(Label);
    if (label && text) label.text = text;
  }

  private step(): void {
    this.playClickSound();
    if (this.curStep === ROUNDS || this.phase.isOver) return;
    this.tipHelper?.delete(this.curStep);
    this.curStep++;
    this.talkSet.clear();
    this.show('startTip', false);
    this.show('btnStep', this.curStep === ROUNDS, '最后一轮');
    // By then it only says so.
    if (this.curStep === ROUNDS && this.dict.btnStep) this.dict.btnStep.opacity = 110;
    const open = () => {
      this.mayAsk = true;
      this.show('hint', true, '点击角色进行问话');
    };
    if (this.curStep > 1) open();
    else this.run([say('11', 'mid_talk'), say('10', 'left_talk'), say('12', 'right_talk')], open);
  }

  private ask(name: string, i: number): void {
    if (!this.mayAsk || this.phase.isOver) return;
    this.playClickSound();
    const line = ROUNDS * i + this.curStep;
    this.say(String(line), `${name}_talk`);
    figureOf(this.find(name))?.wear('whole', this.curStep - 1);
    // Her curtain shows what she means, as a shadow.
    for (let look = 0; look <= ROUNDS; look++) this.show(`window${i * 4 + look}`, look === this.curStep);
    const said = this.find(`slot${line}/said`);
    if (said && !said.active) this.run([show(`slot${line}/said`), bump(`slot${line}/said`)]);
    this.talkSet.add(name);
    if (this.talkSet.size < WOMEN.length) return;
    const isLast = this.curStep === ROUNDS;
    // They suspect each other; who means the cat does so, too.
    const round = this.curStep;
    const suspects = ['right', 'mid'][round - 1];
    this.node.after(HEARD, () => {
      if (suspects && this.curStep === round) this.say(`doubt${round}`, `${suspects}_talk`);
    });
    this.show('btnStep', !isLast, '下一轮');
    this.show('btnLayer', isLast);
    this.show('hint', isLast, '选择你认为的卧底');
  }

  private choose(i: number): void {
    this.playClickSound();
    if (this.phase.isOver) return;
    this.show('btnLayer', false);
    // Whoever was wrong wants to know, too.
    this.show('hint', true, '正确词：儿子      卧底词：猫');
    this.say(`pick${i + 1}`, `${WOMEN[i]}_talk`);
    this.conclude(i === 1 ? 'won' : 'lost', { closing: [pause(0.3), cutTo('home')] });
  }
}

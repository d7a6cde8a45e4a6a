/** An answer sheet for parents: marks may change until it is handed in, then it is marked line by line. */

import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { SceneLevel } from '../../../common/level/SceneLevel.ts';
import { figureOf } from '../../../common/telling/Actor.ts';
import { bump, cutTo, show } from '../../../common/word/index.ts';
import { Label } from '../../../engine/parts/Label.ts';
import { ScrollView } from '../../../engine/parts/ScrollView.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { game } from '../../../framework/services.ts';

/**
 * Names of the actors as scene.ts sets them; a name that is not found is passed over.
 */
const CLASS = ['mum', 'nuo', 'song', 'guo'];

/**
 * Setup deals the answers and hangs the listeners, `mark` fills `marked`, and `push` judges the
 * groups from top to bottom. A group without a mark counts as wrong, so the sheet can be handed in
 * early.
 */
export default class Level22593 extends SceneLevel {
  /** The marked answer of each group. */
  private readonly marked = new Map<Node, Node>();

  override onLevelReady(): void {
    this.groups.forEach((group, i) => {
      // Each group gets its own shuffle. The letter stays with its text: `3a` is the right answer
      // of the third question wherever it lands.
      const letters = LevelUtil.fisherYatesShuffle([...'abcd'], game.host.random);
      itemsOf(group).forEach((item, k) => {
        const label = item.getBelow(Label);
        if (label) label.text = this.texts?.buttons?.[`${i + 1}${letters[k]}`] ?? '';
        item.data.type = letters[k] === 'a' ? 1 : 0;
        item.data.letter = letters[k];
        item.on('end', () => this.mark(group, item, i + 1));
      });
    });
    this.dict.btn_push?.on('end', () => this.push());
    this.useWordTips();
    this.begin();
  }

  private get groups(): readonly Node[] {
    return this.dict.groups?.children ?? [];
  }

  /** Whoever writes what grown-ups write hears of it. The first mark makes the room restless, and brings the next question. */
  private mark(group: Node, item: Node, id: number): void {
    if (!this.phase.isOpen) return;
    this.playClickSound();
    this.tipHelper?.delete(id);
    for (const other of itemsOf(group)) other.tint = other === item ? 0xffe38a : 0xffffff;
    // Has to be read before the `set` below, after which no group would count as new.
    const isFirst = !this.marked.has(group);
    this.marked.set(group, item);
    const own = `${id}${item.data.letter}`;
    this.say(item.data.type ? String(id) : this.texts?.lines?.[own] ? own : 'adult');
    if (!isFirst) return;
    for (const name of CLASS) {
      const body = figureOf(this.find(name));
      // Counts marked groups, not clicks: with 5 looks, the seventh gives 7 % 5 = 2. Without a
      // count the divisor is 1 and the look stays 0.
      body?.wear('whole', this.marked.size % (body.figure?.looks?.whole ?? 1));
    }
    this.write(`交卷 ${this.marked.size}/${this.groups.length}`);
    // Takes the first gap from the top, not the next row: whoever starts with question five is
    // sent back to question one.
    const next = this.groups.find((one) => !this.marked.has(one));
    if (next) this.reveal(next);
    else this.run([bump('btn_push')]);
  }

  private write(text: string): void {
    const label = this.dict.btn_push?.getBelow(Label);
    if (label) label.text = text;
  }

  private reveal(group: Node): void {
    this.dict.mask?.get(ScrollView)?.reveal(group, 0.25);
  }

  private push(): void {
    if (!this.phase.isOpen) return;
    // Comes before the timers, because they read `marked` later while the verdict is taken now.
    this.phase.hold();
    this.playClickSound();
    const isRight = (group: Node) => this.marked.get(group)?.data.type === 1;
    let score = 0;
    this.groups.forEach((group, i) => {
      this.node.after(i * PACE, () => {
        this.reveal(group);
        this.judge(group, isRight(group));
        if (isRight(group)) score += 10;
        this.write(`${score}分`);
      });
    });
    const isWon = this.groups.every(isRight);
    this.ending.expect(isWon ? 'won' : 'lost');
    // With 13 groups the stamp falls at 13 seconds and the ending follows at 13.9, after the last
    // line has been judged.
    const end = this.groups.length * PACE;
    this.node.after(end, () => this.run([show(isWon ? 'passed' : 'failed', 0.1)]));
    this.node.after(end + 0.9, () => this.conclude(isWon ? 'won' : 'lost', isWon ? { closing: [cutTo('gate')] } : {}));
  }

  private judge(group: Node, right: boolean): void {
    void this.playRemoteSound(right ? 'audio/common/coin' : 'audio/common/pop');
    const item = this.marked.get(group);
    const sign = group.child('node_judge');
    if (item) item.tint = right ? 0xa8e890 : 0xff9b94;
    if (!sign) return;
    // The sign sits at the upper right of the marked button; without a mark it goes to the middle
    // of the row.
    sign.setPosition(item ? item.x + 46 : 0, (item?.y ?? 0) + 22);
    sign.active = true;
    for (const [name, shown] of [
      ['img_right', right],
      ['img_error', !right],
    ] as const) {
      const picture = sign.child(name);
      if (picture) picture.active = shown;
    }
  }
}

/** Seconds for each line that is marked. */
const PACE = 1;

/**
 * The group also holds the rule, drawing, prompt and judge sign. Filtering them out makes the
 * index here match the dealt letters.
 */
const itemsOf = (group: Node): readonly Node[] => group.children.filter(({ key }) => key === 'pre_chooseItem');

/** Twelve things are drawn, ten seconds each; then the drawings change places, and five questions ask what they were. */
import { boxAround, boxContains, type Point } from '../../engine/core/geometry.ts';
import { shuffle } from '../../engine/core/random.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Graphics } from '../../engine/parts/Graphics.ts';
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode } from '../../engine/scene/prefab.ts';
import { game } from '../../framework/services.ts';
import { LevelClock } from '../level/LevelClock.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import type { Step } from '../telling/Cue.ts';
import { trace } from './pen.ts';
import { drawWords, getAnswerItem, type WordList } from './recall.ts';

export interface DrawRecallOptions {
  /** Things by category; category 5 gives the first one. */
  words: WordList;
  drawTime: number;
  answerTime: number;
  /** The lines that ask, in this order: for cells 5, 2, 10, 1 and 7. */
  questions: readonly string[];
}

/**
 * Guards the input: strokes count only in `waitTouch` and answers only in `waitAnswer`. The other
 * states cover the pauses, when late touches must change nothing.
 */
type State = 'waitTouch' | 'timeout' | 'showQuestion' | 'waitAnswer' | 'checkWin';

/**
 * The grid needs at least this many cells, since a drawing without a cell ends the sequence in
 * `timeCallback`.
 */
const COUNT = 12;
/**
 * `thicker` is added to `width` once a drawing is shrunk into its cell; `portrait` is the line
 * width for the first drawing when it is hung up at full scale.
 */
const PEN = { portrait: 18, width: 20, thicker: 10, colour: '#3D2436' };
/**
 * Seconds a drawing takes to fly to the middle, and again to its new cell.
 */
const FLY = 0.15;

export class DrawRecallLevel extends SceneLevel {
  /** What happens when all five are right. */
  closing: readonly Step[] = [];
  options: DrawRecallOptions = { words: {}, drawTime: 10, answerTime: 8, questions: [] };

  /**
   * Not `waitTouch` at first, so nothing can be drawn while the rule or the countdown is showing.
   */
  private _state: State = 'showQuestion';
  /**
   * Entry i belongs to cell i: first in the order of drawing, then, after the shuffle, in the
   * order of the new places.
   */
  private _ranWordArr: string[] = [];
  private _drawIndex = 0;
  private _curDrawNode: Node | undefined;
  /** The stroke that is being drawn, and those of this drawing before it. */
  private _drawPos: Point[] = [];
  /**
   * Gets a new array for each drawing and is never emptied in place, because `firstDrawing` keeps
   * the array of the first one.
   */
  private _drawPosArr: Point[][] = [];
  private readonly _drawNodeArr: Node[] = [];
  private firstDrawing: readonly (readonly Point[])[] = [];
  private _answerSelectArr: readonly (readonly string[])[] = [];
  private _questionIndex = 0;
  private _curBtnRightIndex = -1;
  private _rightCount = 0;
  private _errorCount = 0;
  private clock: LevelClock | undefined;
  /**
   * Id of the touch that draws. Other fingers are ignored until this one is lifted, so two hands
   * cannot mix their points in one stroke.
   */
  private finger: number | undefined;

  private get cells(): readonly Node[] {
    return this.dict.gridParentNode?.children ?? [];
  }
  /** The button with the right answer, while a question is open. */
  get rightButton(): string | undefined {
    return this._state === 'waitAnswer' ? `btnQuestion${this._curBtnRightIndex}` : undefined;
  }

  override onLevelReady(): void {
    this.init();
    LevelUtil.touchEvent(this.dict.drawParentNode, {
      sFunc: (event) => {
        // Only the first touch is taken; a later one finds the id set and is then turned away by
        // `draw`.
        this.finger ??= event.id;
        this.draw(event);
      },
      mFunc: (event) => this.draw(event),
      eFunc: (event) => {
        if (event.id !== this.finger) return;
        this.finger = undefined;
        // If the time ran out under the finger, `timeCallback` has closed the stroke already. A
        // finger that stays down goes on in the next drawing with a new stroke.
        if (this._state === 'waitTouch') this.closeStroke();
      },
    });
    this.useWordTips();
    this.showRule();
  }

  /**
   * Prepares the first word and an empty drawing while the rule is still up; the clock does not
   * run before the countdown ends.
   */
  private init(): void {
    this._ranWordArr = drawWords(this.options.words, game.host.random);
    this.dict.btnRule?.on('end', () => this.btnClick_closeRule());
    for (const i of [0, 1, 2, 3]) this.dict[`btnQuestion${i}`]?.on('end', () => this.btnClick_answer(String(i)));
    this.createGraphicsNode();
    this.showCurWord();
  }

  private write(name: string, text: string): void {
    const label = this.dict[name]?.getBelow(Label);
    if (label) label.text = text;
  }

  // --- beginning ------------------------------------------------------------------------------

  private showRule(): void {
    if (this.dict.ruleNode) this.dict.ruleNode.active = true;
  }

  btnClick_closeRule(): void {
    const { ruleNode } = this.dict;
    // A second tap finds the rule closed and does not start another countdown.
    if (!ruleNode?.active) return;
    this.playClickSound();
    ruleNode.active = false;
    this.showBeginLabel(3);
  }

  /** Three, two, one. */
  private showBeginLabel(count: number): void {
    // Calls itself after each number has shrunk away: 3, 2 and 1 take 0.6 seconds each, so drawing
    // begins 1.8 seconds after the rule closes.
    const { lbBeginTime: label } = this.dict;
    if (!label) return;
    if (!count) {
      label.active = false;
      this.beginTime();
      return;
    }
    this.write('lbBeginTime', String(count));
    this.playEffect('count');
    label.active = true;
    label.scale = 1;
    label
      .tween()
      .to(0.6, { scale: 0 })
      .call(() => this.showBeginLabel(count - 1))
      .start();
  }

  private beginTime(): void {
    this.shakeClock();
    if (this.dict.wordBg) this.dict.wordBg.active = true;
    this.begin();
    this._state = 'waitTouch';
    this.time(this.options.drawTime, () => this.timeCallback());
  }

  private shakeClock(): void {
    const { clockNode } = this.dict;
    if (!clockNode) return;
    const turn = clockNode
      .tween()
      .to(0.15, { angle: 15 })
      .to(0.15, { angle: 0 })
      .to(0.15, { angle: -15 })
      .to(0.15, { angle: 0 });
    clockNode.tween().repeat(turn).start();
  }

  private time(seconds: number, onEnd: () => void): void {
    // The old clock must stop first, or its end would still fire during the next drawing or
    // question.
    this.clock?.stop();
    this.clock = new LevelClock(this, seconds, { onTick: (left) => this.write('lbTime', `${left}s`), onEnd });
    this.clock.start();
  }

  private showCurWord(): void {
    this.write('lbWord', `第${this._drawIndex + 1}个：${this._ranWordArr[this._drawIndex] ?? ''}`);
  }

  // --- drawing --------------------------------------------------------------------------------

  private createGraphicsNode(): void {
    const { drawItemNode, drawParentNode } = this.dict;
    if (!drawItemNode || !drawParentNode) return;
    this._curDrawNode = drawParentNode.addChild(cloneNode(drawItemNode));
    this._curDrawNode.active = true;
    this._drawPosArr = [];
    this._drawPos = [];
  }

  private draw(event: TouchEvent): void {
    const board = this.dict.drawParentNode;
    const node = this._curDrawNode;
    if (this._state !== 'waitTouch' || event.id !== this.finger || !board || !node) return;
    // Points off the board are left out, but the stroke stays open: what follows when the finger
    // comes back belongs to the same stroke.
    if (!boxContains(board.worldBox(), event.location)) return;
    // Kept in the node's own coordinates, so the strokes can be inked again after the node has
    // been shrunk and moved to a cell.
    this._drawPos.push(node.toLocal(event.location));
    this.ink([...this._drawPosArr, this._drawPos], PEN.width);
  }

  private closeStroke(): void {
    // A touch that left no points adds no empty stroke. The stored array is not written to again,
    // since `_drawPos` gets a new one.
    if (this._drawPos.length) this._drawPosArr.push(this._drawPos);
    this._drawPos = [];
  }

  private ink(strokes: readonly (readonly Point[])[], width: number): void {
    const pen = this._curDrawNode?.get(Graphics);
    pen?.clear();
    for (const stroke of strokes) if (pen && stroke.length) trace(pen, stroke).stroke(PEN.colour, width);
  }

  /** The time for a drawing is over: it shrinks into its cell. */
  private timeCallback(): void {
    const cell = this.cells[this._drawIndex];
    const node = this._curDrawNode;
    // Set before anything else, so a finger still on the board adds nothing while the drawing
    // shrinks.
    this._state = 'timeout';
    this.closeStroke();
    if (!cell || !node) return;
    this.playEffect('page');
    const place = LevelUtil.convertPosition(cell, node);
    node
      .tween()
      .to(0.3, { ...place, scale: 0.4 })
      .call(() => {
        // Has to come before `nextDraw`, which replaces the current node and its strokes with
        // empty ones.
        this.setCurDrawNodeSize(cell);
        this.nextDraw();
      })
      .start();
  }

  /** The drawing fills its cell; what is small stays readable. */
  private setCurDrawNodeSize(cell: Node): void {
    const node = this._curDrawNode;
    if (!node) return;
    const points = this._drawPosArr.flat();
    // An empty drawing has no points to put a box around; it counts as 0 by 0, and so as small.
    const { width, height } = points.length ? boxAround(points) : { width: 0, height: 0 };
    const isSmall = width <= 0.2 * node.width && height <= 0.2 * node.height;
    // Fits the node into the cell, with 0.05 taken off unless the drawing is small. A node 500
    // wide and high in a cell of 100 gets 0.2 if its lines stay within 100 by 100, otherwise 0.15.
    const scale = Math.min(cell.width / node.width, cell.height / node.height) - (isSmall ? 0 : 0.05);
    cell.addChild(node);
    node.scale = scale;
    // The place is meant in the cell's coordinates, so the node has to be its child by now.
    node.setPosition((cell.width - node.width * scale) / 8, (cell.height - node.height * scale) / 8);
    if (!this._drawNodeArr.length) this.firstDrawing = this._drawPosArr;
    this._drawNodeArr.push(node);
    // Inked anew with width 30 instead of 20, as the small scale thins the lines too: at 0.15 they
    // come out 4.5 wide.
    this.ink(this._drawPosArr, PEN.width + PEN.thicker);
  }

  private nextDraw(): void {
    this._drawIndex++;
    // `_drawIndex` counts finished drawings here, so after the twelfth it is 12 and the board goes
    // away.
    if (this._drawIndex >= COUNT) {
      if (this.dict.drawBoard) this.dict.drawBoard.active = false;
      this._state = 'showQuestion';
      this.node.after(1.5, () => this.randomDrawNode());
      return;
    }
    this.showCurWord();
    this.createGraphicsNode();
    this._state = 'waitTouch';
    this.time(this.options.drawTime, () => this.timeCallback());
  }

  // --- the wind -------------------------------------------------------------------------------

  /** All drawings gather, and leave for new cells. */
  private randomDrawNode(): void {
    const { wordBg, drawFlayNode: middle } = this.dict;
    if (wordBg) wordBg.active = false;
    if (!middle) return;
    this.playEffect('wind');
    // Copied before the shuffle, which reorders the words in place; this is the one record of
    // which drawing shows which word.
    const drawn = [...this._ranWordArr];
    const homes = this._drawNodeArr.map((node) => {
      // All nodes move to one parent without a visible jump, so their positions can be compared
      // and swapped. `home` is thus the place of cell i as the middle node sees it.
      node.setParent(middle, { keepPlace: true });
      const home = node.position;
      node.tween().to(FLY, { x: 0, y: 0 }).start();
      return home;
    });
    shuffle(this._ranWordArr, game.host.random);
    // Comes after the shuffle, because the questions are about the cells as they are filled now.
    this._answerSelectArr = getAnswerItem(this._ranWordArr, this.options.words, game.host.random);
    this.node.after(1, () => {
      this._drawNodeArr.forEach((node, i) => {
        // A drawing goes where its word stands now: if the first word has moved to index 4, the
        // first drawing flies to the place of cell 4. This needs words that differ, or two
        // drawings would share a place.
        const home = homes[this._ranWordArr.indexOf(drawn[i] ?? '')];
        if (home) node.tween().to(FLY, home).start();
      });
      // Waits a little longer than the flight, so that the drawings have landed when the first
      // question is asked.
      this.node.after(FLY + 0.1, () => {
        if (this.dict.questionParentNode) this.dict.questionParentNode.active = true;
        this.showQuestion();
      });
    });
  }

  // --- questions ------------------------------------------------------------------------------

  private showQuestion(): void {
    const set = this._answerSelectArr[this._questionIndex] ?? [];
    const line = this.options.questions[this._questionIndex] ?? '';
    // A copy is shuffled, because the right answer is known only by standing first in `set`.
    const answers = shuffle([...set], game.host.random);
    this._state = 'waitAnswer';
    // If the set is cat, dog, sun, cup and the buttons show sun, cat, cup, dog, this is 1. An
    // empty set gives -1, which no button matches.
    this._curBtnRightIndex = answers.lastIndexOf(set[0] ?? '');
    this.write('lbQuestion', this.texts?.lines?.[line]?.[1] ?? '');
    this.playSound(line);
    if (this.dict.owners) LevelUtil.setChildrenActive(this.dict.owners, this._questionIndex);
    answers.forEach((answer, i) => {
      this.write(`btnQuestion${i}`, answer);
    });
    this.time(this.options.answerTime, () => {
      // Closes the question before the pause, so a late tap is not counted on top of the missed
      // answer.
      this._state = 'timeout';
      this.count(false);
      this.playErrorOnce(this.dict.lbQuestion, 0.5);
      this.node.after(0.6, () => this.showNextQuestion());
    });
  }

  btnClick_answer(button: string): void {
    this.playClickSound();
    if (this._state !== 'waitAnswer') return;
    // A second tap during the pause finds this state and is ignored, so each question is counted
    // once.
    this._state = 'checkWin';
    // Otherwise the time could run out during the pause and count a mistake for a question that
    // was answered.
    this.clock?.stop();
    const isRight = Number(button) === this._curBtnRightIndex;
    const face = this.dict[`btnQuestion${button}`];
    this.count(isRight);
    if (isRight) this.playRightOnce(face, 0.3);
    else this.playErrorOnce(face, 0.5);
    this.node.after(1, () => this.showNextQuestion());
  }

  private count(isRight: boolean): void {
    if (isRight) this._rightCount++;
    else this._errorCount++;
    this.playEffect(isRight ? 'right' : 'error');
    this.write(isRight ? 'lbAnswerRight' : 'lbAnswerError', String(isRight ? this._rightCount : this._errorCount));
  }

  private showNextQuestion(): void {
    this._questionIndex++;
    // A mistake does not end the level early: all questions are asked, and only then does one
    // error lose it.
    if (this._questionIndex < this.options.questions.length) this.showQuestion();
    else if (this._errorCount) this.conclude('lost');
    else {
      // Done before the level is concluded, so the portrait is in place when the closing steps
      // play.
      this.hangUp();
      this.conclude('won', { closing: this.closing });
    }
  }

  /** The player's first drawing fills the node 'portrait' of the last picture, white where its lines go round something. */
  private hangUp(): void {
    const { portrait } = this.dict;
    const [first] = this._drawNodeArr;
    const pen = first?.get(Graphics);
    if (!portrait || !first || !pen || !this.firstDrawing.length) return;
    const { x, y, width, height } = boxAround(this.firstDrawing.flat());
    // Width and height are stretched separately to fill the portrait, but a thin drawing is not
    // blown up without limit. With a box 10 wide and 200 high, the divisor is 100, so in a
    // portrait 300 wide it becomes 30 wide. The 1 keeps a single dot from dividing by zero.
    const wide = portrait.width / Math.max(width, height / 2, 1);
    const high = portrait.height / Math.max(height, width / 2, 1);
    // Shifts the middle of the drawing to 0, 0 before scaling: in a box 100 wide stretched three
    // times, the left edge lands at -150 and the right one at 150.
    const strokes = this.firstDrawing.map((stroke) =>
      stroke.map((at) => ({ x: (at.x - x - width / 2) * wide, y: (at.y - y - height / 2) * high })),
    );
    first.setParent(portrait);
    first.setPosition(0, 0);
    // The points carry the new size themselves, so the small scale from the cell must go.
    first.scale = 1;
    pen.clear();
    // All fills come before all lines, or the white of a later stroke would cover the lines of an
    // earlier one.
    for (const stroke of strokes) trace(pen, stroke).fill('#FFFDF6');
    for (const stroke of strokes) trace(pen, stroke).stroke(PEN.colour, PEN.portrait);
  }
}

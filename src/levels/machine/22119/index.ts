import { DrawRecallLevel, type DrawRecallOptions } from '../../../common/machine/index.ts';
import { boxAround, type Point } from '../../../engine/core/geometry.ts';
import { Label } from '../../../engine/parts/Label.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { game } from '../../../framework/services.ts';

/** Twelve of these are gone; the first one is always a cat, for the notice has to walk. */
const OPTIONS: DrawRecallOptions = {
  words: {
    1: ['袜子', '裤子', '手套'],
    2: ['梯子', '锤子', '雨伞'],
    3: ['风筝', '气球', '帽子'],
    4: ['足球', '西瓜', '车轮'],
    5: ['胖猫', '睡猫', '馋猫'],
    6: ['锅', '勺子', '茶壶'],
    7: ['铅笔', '尺子', '眼镜'],
    8: ['自行车', '滑板', '小推车'],
    9: ['台灯', '闹钟', '杯子'],
    10: ['鱼', '香蕉', '蛋糕'],
    11: ['钥匙', '拖鞋', '信封'],
  },
  drawTime: 4,
  answerTime: 8,
  questions: ['q1', 'q2', 'q3', 'q4', 'q5'],
};

/** What one takes for the other, drawn in four seconds. */
const ALIKE = [
  ['足球', '西瓜', '车轮', '气球', '闹钟', '锅', '帽子', '杯子', '茶壶', '蛋糕'],
  ['锤子', '雨伞', '勺子', '铅笔', '尺子', '钥匙', '梯子', '台灯', '香蕉', '鱼'],
  ['自行车', '滑板', '小推车', '眼镜', '拖鞋', '袜子', '手套', '裤子', '信封', '风筝'],
];
/** What the detective takes any cat for. */
const CAT = '土豆';
/** Cells in the order of the questions. */
const CELLS = [4, 1, 9, 0, 6];
/** From this question on the sheets hang upside down. */
const TURNED = 2;
/** How large a drawing is on the sheet that is held up. */
const HELD = 0.44;
/** Who has glasses on sees what it is; who has none, covers her eyes or wears sunglasses has to guess. */
const SEES = ['第二张', '第十张'];

/** Squares of a drawing, in each direction, by which it is compared. */
const SQUARES = 4;
/** Two drawings differ by 2 when they have no square in common. */
const ALIKE_ENOUGH = 1.2;
/** How much of a drawing lies in each square of its box; tall and wide ones differ. */
function shapeOf(points: readonly Point[]): number[] {
  const { x, y, width, height } = boxAround(points);
  const size = Math.max(width, height, 1);
  const shares = Array.from({ length: SQUARES ** 2 }, () => 0);
  const square = (from: number) => Math.min(SQUARES - 1, Math.floor((from / size) * SQUARES));
  for (const point of points) {
    const at = square(point.y - y) * SQUARES + square(point.x - x);
    shares[at] = (shares[at] ?? 0) + 1 / points.length;
  }
  return shares;
}
function difference(one: readonly Point[], other: readonly Point[]): number {
  if (!one.length || !other.length) return 2;
  const shares = shapeOf(other);
  return shapeOf(one).reduce((sum, share, i) => sum + Math.abs(share - (shares[i] ?? 0)), 0);
}

/** Whoever asks has a guess, and it fits the drawing only too well, right or wrong. */
export default class Level22119 extends DrawRecallLevel {
  override options = OPTIONS;

  /** The drawing that is held up, and how it hung. */
  private held: { drawing: Node; home: Node; place: Partial<Node> } | undefined;
  private asked = 0;
  /** Where the finger was, by what it drew. */
  private readonly drawn = new Map<string, Point[]>();

  /** What 段安 took each thing for; whoever asks may have heard it. */
  private readonly misreadings = new Map<string, string>();
  /** What is being drawn, as it is announced. */
  private drawing = '';

  override onLevelReady(): void {
    super.onLevelReady();
    this.dict.drawParentNode?.on('move', ({ location }) => {
      const word = this.dict.lbWord?.getBelow(Label)?.text.split('：')[1] ?? '';
      this.drawn.set(word, [...(this.drawn.get(word) ?? []), location]);
    });
  }

  /** Each notice that is hung up is read out by 段安, who sees something else in it. */
  private misread(): void {
    const { sighted, wordBg, lbWord } = this.dict;
    if (sighted && !wordBg?.active) sighted.active = false;
    const next = lbWord?.getBelow(Label)?.text ?? '';
    if (this.drawing === next) return;
    const [, number, thing = ''] = /^第(\d+)个：(.+)$/.exec(this.drawing) ?? [];
    this.drawing = next;
    const label = sighted?.getBelow(Label);
    if (!number || !sighted || !label) return;
    const like = ALIKE.find((kind) => kind.includes(thing))?.filter((one) => one !== thing && !next.endsWith(one)) ?? [
      CAT,
    ];
    const seen = like[Math.floor(game.host.random() * like.length)] ?? CAT;
    this.misreadings.set(thing, seen);
    label.text = `${number}号？\n${seen}！`;
    sighted.active = true;
    sighted.scale = 0.6;
    sighted.tween().to(0.2, { scale: 1 }, { ease: 'quadOut' }).start();
  }

  /** Of several things the one whose drawing looks most like that of another thing. */
  private mostAlike(right: string, others: readonly string[]): string | undefined {
    const own = this.drawn.get(right);
    if (!own) return undefined;
    const unlike = (word: string) => difference(own, this.drawn.get(word) ?? []);
    return others.filter((word) => unlike(word) < ALIKE_ENOUGH).sort((a, b) => unlike(a) - unlike(b))[0];
  }

  override onLevelUpdate(dt: number): void {
    super.onLevelUpdate(dt);
    this.misread();
    for (const portrait of this.dict.portrait?.children ?? []) portrait.angle = 0;
    const question = this.dict.lbQuestion?.getBelow(Label);
    const { rightButton } = this;
    if (!question?.text.includes('□□') || !rightButton) return;
    const nameOf = (button: string) => this.dict[button]?.getBelow(Label)?.text ?? '';
    const right = nameOf(rightButton);
    const others = [0, 1, 2, 3].map((i) => nameOf(`btnQuestion${i}`)).filter((name) => name !== right);
    const like =
      others.find((name) => name === this.misreadings.get(right)) ??
      this.mostAlike(right, others) ??
      others.find((name) => ALIKE.some((kind) => kind.includes(name) && kind.includes(right)));
    const isRight = SEES.some((sheet) => question.text.includes(sheet));
    question.text = question.text.replace('□□', isRight ? right : (like ?? others[0] ?? ''));
    this.holdUp(this.asked++);
  }

  /** The sheet that is asked for comes near; from the third on the wind has turned them upside down. */
  private holdUp(count: number): void {
    const { held: sheet, drawFlayNode: board } = this.dict;
    const cell = this.dict[`cell${CELLS[count]}`];
    if (!sheet || !board || !cell) return;
    if (this.held) {
      this.held.drawing.setParent(this.held.home);
      Object.assign(this.held.drawing, this.held.place);
    }
    const at = cell.toWorld();
    const far = (node: Node) => Math.hypot(node.toWorld().x - at.x, node.toWorld().y - at.y);
    const [drawing] = [...board.children].sort((a, b) => far(a) - far(b));
    if (!drawing) return;
    const { x, y, scale } = drawing;
    this.held = { drawing, home: board, place: { x, y, scale, angle: 0 } };
    drawing.setParent(sheet);
    drawing.setPosition(0, 0);
    drawing.scale = HELD;
    drawing.angle = 0;
    sheet.active = true;
    sheet.setPosition(Math.max(-200, Math.min(200, cell.x)), Math.min(350, cell.y));
    sheet.scale = 0.5;
    sheet.angle = 0;
    const isTurned = count >= TURNED;
    if (isTurned) this.playEffect('wind');
    sheet
      .tween()
      .to(0.3, { scale: 1, angle: isTurned ? 176 : 3 }, { ease: 'quadOut' })
      .start();
  }
}

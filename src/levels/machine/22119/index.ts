import { DrawRecallLevel, type DrawRecallOptions } from '../../../common/machine/index.ts';
import { Label } from '../../../engine/parts/Label.ts';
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
/** Whose cat it is knows it, however it was drawn; of the others one in three is right, and nobody can tell which. */
const KNOWS = '第一张';
const LUCK = 1 / 3;

/** Whoever asks has a guess, and it fits the drawing only too well, right or wrong. */
export default class Level22119 extends DrawRecallLevel {
  override options = OPTIONS;

  override onLevelUpdate(dt: number): void {
    super.onLevelUpdate(dt);
    const question = this.dict.lbQuestion?.getBelow(Label);
    const { rightButton } = this;
    if (!question?.text.includes('□□') || !rightButton) return;
    const nameOf = (button: string) => this.dict[button]?.getBelow(Label)?.text ?? '';
    const right = nameOf(rightButton);
    const others = [0, 1, 2, 3].map((i) => nameOf(`btnQuestion${i}`)).filter((name) => name !== right);
    const like = others.find((name) => ALIKE.some((kind) => kind.includes(name) && kind.includes(right)));
    const isRight = question.text.startsWith(KNOWS) || game.host.random() < LUCK;
    question.text = question.text.replace('□□', isRight ? right : (like ?? others[0] ?? ''));
  }
}

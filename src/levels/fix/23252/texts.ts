/*
 * Holds the words of the level: its title and task, a hint for each repair, the written answer and
 * the lines that people say. The ids of the hints and the numbered lines are the ids of the fixes
 * in index.ts, so renumbering a fix means renumbering here too.
 */
import type { LevelTexts } from '../../../common/contract.ts';
import { answering } from '../../../common/level/answering.ts';

export default {
  title: '刹车早退休了',
  task: '拖拉机停不下来，做对7件事，把车速降到0',
  tips: [
    { id: '1', tips: '车头渴得冒烟。点开油箱盖，把那瓶凉茶喂给它' },
    { id: '2', tips: '车头侧面那根皮带带着轮子跑，拖到路上' },
    { id: '3', tips: '烟筒还在喘气，拿马尚的外套捂住它' },
    { id: '4', tips: '右上角有朵雨云睡着了，把车斗里的音响抛上去叫醒它' },
    { id: '5', tips: '马尚的草帽兜着风，向左滑，掀掉它' },
    { id: '6', tips: '打喷嚏能倒退。拿车斗后面的狗尾草挠马尚的脸' },
    { id: '7', tips: '刹车自备，他有两只脚。最后在马尚身上向下滑' },
  ],
  answer:
    '点开油箱盖，凉茶拖进去；皮带拖到路上；外套拖到烟筒；音响拖到天上；草帽向左滑；狗尾草拖到马尚脸上；最后在他身上向下滑',
  lines: {
    0: ['马尚', '马上到！就是停不下来'],
    '0b': ['程爷爷', '刹车？它比我退休还早'],
    1: ['马尚', '它喝了，打了个嗝'],
    2: ['马尚', '皮带到站了，我还没到'],
    3: ['马尚', '憋得脸都红了，它本来就红'],
    4: ['马尚', '云醒了，起床气不小'],
    5: ['马尚', '帽子兜风去了，我兜底'],
    6: ['马尚', '阿嚏！倒退半米，有用'],
    7: ['马尚', '脚刹灵，就是费鞋'],
    '7?': ['马尚', '现在伸脚，鞋先到站'],
    feet: ['马尚', '我这两只脚闲着呢，先把车弄慢点'],
    ...answering('water_cup', 'man_face_box body_top_box', ['马尚', '我不渴，车头渴得直冒烟']),
    ...answering('water_cup', 'yanchong_box', ['马尚', '那是它鼻子，嘴在旁边盖着呢']),
    ...answering('yifu_top_box', 'man_face_box body_top_box', ['马尚', '我不冷，我要它喘不上气']),
    ...answering('jiweicao_top_box', 'yanchong_box tank', ['马尚', '它不怕痒，我怕']),
    ...answering('audio', 'man_face_box body_top_box', ['马尚', '我醒着呢，睡着的在天上']),
    ...answering('audio', 'phone', ['程爷爷', '我这耳朵，你叫那朵云都比叫我快']),
    horn: ['马尚', '喇叭别按，它只会说快'],
    mirror: ['马尚', '看过了，面还跟着呢'],
    won: ['马尚', '那您现在点，我等着'],
    lost: ['程爷爷', '没油了自己会停，先回来吃饭'],
  },
} satisfies LevelTexts;

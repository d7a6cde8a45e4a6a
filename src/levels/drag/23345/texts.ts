/*
 * Holds the wording of the level and builds its pieces from one table of heroes. The row number
 * does the joining: row i becomes piece i + 1, and the scene gives chair i + 1 to seat i % 5 of
 * table floor(i / 5). Five rows in a run therefore share a table, and moving a row moves that
 * person to another chair.
 */
import type { SpeakerName } from '../../../common/contract.ts';
import { type StripPiece, stripTexts } from '../../../common/drag/stripTexts.ts';

/** Nickname at night, profession by day, voice, what is said, and what lies beside the chair. */
export const HEROES: readonly (readonly [
  nick: string,
  job: string,
  who: SpeakerName | '',
  says: string,
  thing: string,
])[] = [
  ['一箭不归', '快递员', 'youngMan', '箭射出去了，还没签收', '纸箱'],
  ['铁壁', '幼师', 'woman', '我挡过三十个三岁的', '小熊'],
  ['火焰刀', '烤串哥', 'man', '这只怪该翻面了', '串'],
  ['重拳', '面包师', 'man', '都是揉面揉出来的', '面包'],
  ['破晓', '清洁工', 'woman', '天亮之前，我先扫一遍', '扫帚'],
  ['回血姐', '食堂姨', 'woman', '再来一勺，满血', '大勺'],
  ['毒舌药师', '老中医', 'grandpa', '舌头伸出来，又熬夜打怪了', '草药'],
  ['圣光', '电工', 'man', '圣光好了，刚才是跳闸', '灯泡'],
  ['冰法师', '雪糕嫂', 'woman', '冰的，五毛一下', '雪糕'],
  ['复活石', '修手机', 'youngMan', '放心，没有我开不了的机', '手机'],
  ['迷路剑客', '出租哥', 'man', '导航说到了，我说没有', '出租车'],
  ['夜半无声', '门卫叔', 'man', '我从不出声……呼', '手电筒'],
  ['千里眼', '眼镜嫂', 'woman', '你把眼镜摘了再看我', '眼镜'],
  ['隐身人', '摄影师', 'man', '哪张合影里都没有我', '相机'],
  ['追风', '放风筝', 'boy', '我追风，风追我妈', '风筝'],
  ['山怪', '护士', 'woman', '先喝热水，怪也喝', '暖瓶'],
  ['数字魔', '会计', 'woman', '你们打怪，欠我四十二瓶药', '算盘'],
  ['咒语师', '语文老师', 'woman', '念错一个字，抄十遍', '铅笔'],
  ['分身术', '双胞爸', 'man', '左手哄一个，右手打一个', '奶瓶'],
  ['时间贼', '钟表匠', 'grandpa', '我偷过一小时，夏天还了', '闹钟'],
  ['挂机大仙', '钓鱼佬', 'man', '我没挂机，我在等鱼', '鱼竿'],
  ['暗影刺客', '教跳舞', 'woman', '脚步要轻，一二三，一二三', '舞鞋'],
  ['金铃铛', '卖菜婶', 'woman', '一身装备，抹个零', '白菜'],
  ['龙骑士', '蹬三轮', 'man', '龙在楼下充气', '车轮'],
  ['数到三', '严丽', '', '副会长到，都坐好', '汤碗'],
];

/**
 * The tip is put together from the row: the first one says that the chair of 一箭不归 shows a 纸箱 and
 * calls for the 快递员. The 25 in the task is written by hand and must follow the length of HEROES.
 */
export default stripTexts({
  title: '会长今年八岁',
  task: '网上的队友头回见面，给25位对上绰号',
  names: { 131: '程果' },
  answer: '椅背画什么就找谁手里的，从上到下：',
  pieces: HEROES.map(
    ([nick, job, who, says, thing], i): StripPiece => [
      i + 1,
      job,
      who,
      says,
      `“${nick}”的椅子上画着${thing}，让${job}坐过去，图可以拖动`,
    ],
  ),
  lines: {
    no1: ['程果', '看椅背画的，别看脸'],
    no2: ['程果', '这椅子认人，坐错了它先叫'],
    no3: ['程果', '再坐错，替我写一页作业'],
  },
  won: ['严丽', '会长，作业呢？'],
});

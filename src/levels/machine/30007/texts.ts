/*
 * Holds the level's wording: title, task, numbered tips, answer and spoken lines. Each spoken line
 * is a pair, first a speaker string such as 大叔:man, then the words, looked up by its key.
 */
import type { LevelTexts } from '../../../common/contract.ts';

export default {
  title: '卖气球的不敢出门',
  task: '门厅里睡着6只刺猬，把绳子拉上转轮，送它们先走',
  tips: [
    { id: '1', tips: '把绳子那头的把手拖到转轮上，网就松开了' },
    { id: '2', tips: '先放低的那只，红把手先上转轮' },
    { id: '3', tips: '左边的转轮会扫过气球，只用右边的，从低到高放' },
  ],
  answer:
    '把绳子的把手拖到右边的转轮上，刺猬就顺着屋顶的水槽滚出去；挂得低的先走：红、黄、蓝；左边的转轮别碰，绳子会扫到气球',
  lines: {
    broom: ['扫帚:man', '别看我，我是软的'],
    cactus: ['仙人掌:man', '我也想出去，没人给我套网'],
    dog: ['大黄:baby', '汪（小声版）'],
    role: ['大叔:man', '小声点，它们胆子比我小'],
    round1: ['大叔:man', '慢走，我不是赶你，我是求你'],
    round2: ['刺猬:baby', '他给气球捂耳朵呢，好有礼貌'],
    won: ['大叔:man', '行，给你们挑厚的'],
    lost: ['大叔:man', '六十个气球，一声就响完了'],
  },
} satisfies LevelTexts;

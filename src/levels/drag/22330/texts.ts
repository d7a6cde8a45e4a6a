/*
 * Gives the strip its title, names, pieces and remarks. What a piece says comes from the texts of
 * level 22269 under the same id, so an edit there changes this level too; only 16 has a line of
 * its own here. The seats taken at the start come from the level's options, so they are written
 * down once.
 */
import { stripTexts } from '../../../common/drag/stripTexts.ts';
import work from '../22269/texts.ts';
import level from './index.ts';

const lines = work.lines;
/**
 * An entry is a pair of speaker and words, and [1] takes the words. An id without an entry gives
 * an empty string instead of an error, so a line lost over there shows up here only as silence.
 */
const says = (id: number) => lines?.[id]?.[1] ?? '';

/** What they say at home is what they said at work. */
export default stripTexts({
  title: '回家就听洗碗的',
  task: '小旅馆打烊了，11个人谁听谁的，重新排好',
  names: { 10: '外婆' },
  answer: '从外婆右边起，从左到右：',
  pieces: [
    [11, '太外婆', 'grandma', says(11), '太外婆端着蛋糕，坐到插着蜡烛的碗边，紧挨外婆'],
    [6, '外公', 'grandpa', says(6), '外公拿着报纸，坐到放着老花镜的碗边'],
    [1, '三女儿', 'girl', says(1), '三女儿在家也接电话，坐到放着铃铛的碗边'],
    [9, '大姨', 'woman', says(9), '大姨抱着枕头，坐到放着小床的碗边'],
    [4, '小姨', 'woman', says(4), '小姨管零花钱，拿着钱包，坐到装硬币的碗边'],
    [8, '二舅', 'youngMan', says(8), '二舅提着购物袋，坐到装青菜的碗边'],
    [7, '小舅', 'youngMan', says(7), '小舅玩着小汽车，坐到立着红绿灯的碗边'],
    [2, '大舅', 'man', says(2), '大舅是大厨，可他怕辣，捧着牛奶，坐到辣椒碗边'],
    [5, '大姨夫', 'man', says(5), '大姨夫是保安，可他怕黑，抱着小熊，坐到亮灯泡的碗边'],
    [3, '二姨夫', 'man', says(3), '二姨夫拿着螺丝刀，坐到装螺丝的碗边'],
    [16, '三女婿', 'youngMan', '那个……能加个蛋吗', '三女婿是老板，端着空碗想要个蛋，坐到装鸡蛋的碗边'],
  ],
  sits: level.sits,
  excuses: {
    16: '白天我就坐这把，坐惯了',
    2: '我掌勺的，坐高点看火',
    5: '上面亮，我不下去',
    3: '椅子腿松了，我压着点',
  },
  lines: {
    '16@6': ['外婆:grandma', '老板？在家排最后一碗'],
    '16@1': ['外婆:grandma', '先等她打完电话，再等我点头'],
    '6@5': ['外婆:grandma', '他看报不缺灯，缺眼镜'],
    '11@5': ['外婆:grandma', '灯吹不灭，生日怎么过'],
    '3@5': ['外婆:grandma', '灯没坏，别拧'],
    '7@3': ['外婆:grandma', '小车没坏，就是爱闯灯'],
    '8@4': ['外婆:grandma', '会花钱的，不管钱'],
    '4@8': ['外婆:grandma', '她只管钱，菜价都不问'],
    '5@9': ['外婆:grandma', '怕黑的，别挨着床'],
    '9@5': ['外婆:grandma', '开着灯，她睡不着'],
    no1: ['外婆:grandma', '这碗有人了，看碗里'],
    no2: ['外婆:grandma', '坐错的，一会儿洗碗'],
  },
  won: ['外婆:grandma', '今天谁也别洗，都坐下'],
});

/*
 * Builds seven pages, one person each, and a closing scene laid above them. The page helper turns
 * an index into actor, bubble and beam names such as asks3 and beam3, which keeps the repeated
 * props distinct from page to page. Pages 0 and 2 spread that result and then replace its innocent
 * list outright, so they must name the usher again or she is gone from them.
 */
import {
  actor,
  bubbleOf,
  lastScene,
  node,
  type PageParts,
  pagedScene,
  screenSpot,
  spot,
  sprite,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Order matters: page(i) takes the speaker's name from entry i, and an index past 6 falls back to
 * the first name.
 */
const WHO = ['程诺', '许可', '程果', '严丽', '程爷爷', '马尚', '方冬梅'] as const;
/** She asks again whenever she is tapped. */
const usher = (i: number) => actor(`piao${i}`, spot(720, 700), { scale: 0.9 });
/** Between the feet of whoever is checked, and their size. */
const page = (i: number, title: string, wears: readonly number[], scale = 1): PageParts => ({
  title,
  wears,
  at: [390, 712],
  scale,
  innocent: [usher(i)],
  front: [
    bubbleOf('检票员:woman', spot(680, 262), { tail: 60, name: `asks${i}` }),
    bubbleOf(WHO[i] ?? '程诺', spot(360, 262), { tail: -10, name: `answers${i}` }),
    sprite(`beam=beam${i}`, { at: spot(640, 512), ownOrigin: true, z: 3 }),
  ],
});

/**
 * Taken together, the wears lists hold 1 to 29, each once.
 */
export default pagedScene({
  id: -23473,
  level,
  texts,
  pages: [
    {
      ...page(0, '程诺：吃撑了', [25, 29, 1, 2, 3]),
      // It looks out of his collar.
      scenery: [sprite('leek=leek', { at: spot(448, 500) })],
      innocent: [
        usher(0),
        node('stalk', { at: spot(492, 440), size: [66, 80] }),
        sprite('popcorn=popcorn', { at: spot(262, 664) }),
      ],
    },
    page(1, '许可：怕冷', [4, 5, 6, 7]),
    {
      ...page(2, '程果：来唱歌', [8, 9, 10, 11], 1.2),
      innocent: [usher(2), sprite('cola=cola', { at: spot(262, 664) })],
    },
    page(3, '严丽：来看书', [12, 13, 14, 15]),
    page(4, '爷爷：腿脚慢', [16, 17, 18, 19]),
    page(5, '马尚：送外卖', [20, 21, 22, 23]),
    page(6, '冬梅：来占座', [24, 26, 27, 28]),
  ],
  above: [
    lastScene(
      'feast',
      actor('back', screenSpot(500, 1190), { scale: 1.34 }),
      sprite('around=around', { at: screenSpot(0, 0), ownOrigin: true }),
      sprite('bubbling=bubbling', { at: screenSpot(500, 1270), ownOrigin: true, scale: 0.96 }),
      actor('guo', screenSpot(208, 1410), { scale: 1.06 }),
      actor('checker', screenSpot(806, 1486), { scale: 0.96 }),
    ),
  ],
});

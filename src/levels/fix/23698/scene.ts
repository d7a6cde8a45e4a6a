/*
 * Lays out the square before the van and ties the pictures to the names that the fixes in index.ts
 * act on. Before the equals sign stands the picture key and after it the node's name, as in
 * cubicle=door_close. The people start on the same QUEUE along which the steps move them up, so
 * the line and its moves cannot drift apart. The parcel daizi carries the labels of all seven
 * customers; scene1 alone starts active, and the steps hide one and show the next.
 */
import { actor, bubbleOf, lastScene, node, type Prefab, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level, { QUEUE } from './index.ts';
import texts from './texts.ts';

/** A piece of a written name, as high as its share of the character. */
const piece = (name: string, letter: string, y: number, height = 1): Prefab =>
  node(
    name,
    { at: [0, y], size: [150, 68] },
    sprite(`g${'立早安口天小羊大山石何日生'.indexOf(letter)}=${letter}`, { scale: [1.3, height] }),
  );

/**
 * Some numbers here are repeated in index.ts and must change together: retired goes back to 108,
 * 56 at scale 0.47 after he has been called, and daizi comes up again at x -214, y -208. Mind two
 * names that cross: the node book shows the picture dictionary, while the picture book belongs to
 * the node secret, which appears at the close.
 */
export default photoScene({
  id: -23698,
  level,
  texts,
  caption: '送到：',
  plain: true,
  innocent: [actor('retired', [108, 56], { scale: 0.47 }), sprite('fu=fu', { at: [292, -352], z: 4 })],
  people: [
    sprite('cubicle=door_close', { at: [292, 20], ownOrigin: true }),
    sprite('open=door_open', { at: [292, 20], ownOrigin: true, active: false }),
    sprite('toilet=toilet', { at: [292, 82], active: false, z: 3 }),
    ...[7, 6, 5, 4, 3, 2, 1].flatMap((k) => {
      // k counts from 1 and QUEUE from 0, so ren1 gets the first place, at the van, and ren7 the
      // last, at x 298, y -76. QUEUE has seven places, so the fallback is there for the type and
      // is not reached.
      const { x, y, scale } = QUEUE[k - 1] ?? { x: 0, y: 0, scale: 1 };
      // The seventh is a poser because his phone is a part to be acted on, under the name
      // pocket_box. Before the fifth comes his hidden throne, set at 110, -452: he has moved up to
      // the first place, 110, -450, by the time it is shown.
      return k === 7
        ? poser('ren7', 'n7', [x, y], ['phone=pocket_box'], { scale })
        : [
            ...(k === 5 ? [sprite('throne=throne', { at: [110, -452], ownOrigin: true, active: false })] : []),
            actor(`n${k}=ren${k}`, [x, y], { scale }),
          ];
    }),
    // Nobody is called so.
    sprite('nobody=nobody', { ownOrigin: true }),
    actor('wife', [262, -450], { active: false, scale: 0.98 }),
    node('front', { at: [110, -220], size: [190, 340] }),
    sprite('van=van'),
    sprite('crate=crate', { at: [-214, -424], ownOrigin: true }),
    actor('ma', [-214, -196], { scale: 1 }),
    node('waimaiyuan_box', { at: [-214, 60], size: [230, 280] }),
    node(
      'daizi',
      { at: [-214, -208], z: 3 },
      sprite('carton=carton', { inner: true }),
      node('scene1', {}, piece('li', '立', 116, 0.5), piece('scene1_da', '早', 24, 0.6), piece('an', '安', -96)),
      node(
        'scene2',
        { active: false },
        piece('kou', '口', 146, 0.4),
        piece('scene2_dan_top', '天', 76, 0.5),
        piece('xiao', '小', 2, 0.66),
        piece('scene2_dan_bottom', '羊', -70, 0.5),
        piece('da', '大', -146, 0.5),
      ),
      node(
        'scene3',
        { active: false },
        piece('shan', '山', 110, 0.9),
        piece('scene3_tian', '山', 6, 0.56),
        piece('shi', '石', -92, 0.6),
      ),
      node(
        'scene4',
        { active: false },
        piece('he', '何', 96),
        piece('ri', '日', -6, 0.45),
        piece('scene4_ba', '生', -96, 0.56),
      ),
      ...[5, 6, 7].map((k) => sprite(`a${k}=scene${k}`, { active: false })),
      ...[1, 2, 3, 4].map((k) => sprite(`a${k}=scene${k}_answer`, { active: false })),
    ),
    sprite('dictionary=book', { at: [292, -424], z: 4 }),
    sprite('book=secret', { at: [0, -150], active: false, z: 9 }),
    bubbleOf('马尚', [-100, 290]),
    ...(['章安:man', '吴小美:girl', '山岩:boss', '何星:woman', '着急的:youngMan', '犇:boy', '下棋的:man'] as const).map(
      (who) => bubbleOf(who, [120, 40], { tail: 0 }),
    ),
    bubbleOf('妻子:woman', [160, 60], { tail: 20 }),
    bubbleOf('退休的:grandpa', [60, 350]),
    bubbleOf('退休的:grandpa', [182, 482], { name: 'called', tail: -60 }),
  ],
  above: [
    lastScene(
      'square',
      sprite('flags=flags', { at: [-100, -300], ownOrigin: true, scale: 1.36 }),
      actor('her', [-100, -300], { scale: 1.4 }),
      actor('him', [226, -310], { scale: 1.16 }),
      sprite('book=manual', { at: [226, -92], angle: -4 }),
      sprite('table=table', { at: [-8, -456], ownOrigin: true, scale: 0.84 }),
    ),
  ],
});

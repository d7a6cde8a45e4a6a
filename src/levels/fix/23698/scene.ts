import { actor, bubbleOf, node, type Prefab, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** A piece of a written name, as high as its share of the character. */
const piece = (name: string, letter: string, y: number, height = 1): Prefab =>
  node(
    name,
    { at: [0, y], size: [110, 68] },
    sprite(`g${'立早安口天小羊大山石何日生'.indexOf(letter)}=${letter}`, { scale: [1, height] }),
  );
const queue = [40, 150, 240, 316, 384, 450, 520];

export default photoScene({
  id: -23698,
  level,
  texts,
  caption: '送到：',
  plain: true,
  people: [
    ...[7, 6, 5, 4, 3, 2].map((k) =>
      k === 7
        ? poser('ren7', 'n7', [queue[6] ?? 0, -392], ['phone=pocket_box'], { scale: 0.98 })
        : actor(`n${k}=ren${k}`, [queue[k - 1] ?? 0, -392], { scale: k === 6 ? 1.1 : 0.98 }),
    ),
    actor('n1=ren1', [40, -392], { scale: 0.98 }),
    actor('wife', [176, -392], { active: false, scale: 0.98 }),
    node('front', { at: [40, -220], size: [190, 340] }),
    sprite('cubicle=door_close', { at: [306, 60] }),
    sprite('open=door_open', { at: [306, 60], active: false }),
    sprite('toilet=toilet', { at: [306, 0], active: false }),
    actor('ma', [-272, -420], { scale: 0.92 }),
    node('waimaiyuan_box', { at: [-272, -240], size: [190, 330] }),
    sprite('tag=daizi', { at: [-218, 160], scale: 0.94 }),
    node(
      'scene1',
      { at: [-218, 160] },
      piece('li', '立', 116, 0.5),
      piece('scene1_da', '早', 24, 0.6),
      piece('an', '安', -96),
    ),
    node(
      'scene2',
      { at: [-218, 160], active: false },
      piece('kou', '口', 146, 0.4),
      piece('scene2_dan_top', '天', 76, 0.5),
      piece('xiao', '小', 2, 0.66),
      piece('scene2_dan_bottom', '羊', -70, 0.5),
      piece('da', '大', -146, 0.5),
    ),
    node(
      'scene3',
      { at: [-218, 160], active: false },
      piece('shan', '山', 110, 0.9),
      piece('scene3_tian', '山', 6, 0.56),
      piece('shi', '石', -92, 0.6),
    ),
    node(
      'scene4',
      { at: [-218, 160], active: false },
      piece('he', '何', 96),
      piece('ri', '日', -6, 0.45),
      piece('scene4_ba', '生', -96, 0.56),
    ),
    ...[5, 6, 7].map((k) => sprite(`a${k}=scene${k}`, { at: [-218, 160], active: false, scale: k === 7 ? 0.9 : 1 })),
    ...[1, 2, 3, 4].map((k) => sprite(`a${k}=scene${k}_answer`, { at: [-218, 150], active: false })),
    sprite('parcel=parcel', { at: [-188, -420], z: 3 }),
    sprite('dictionary=book', { at: [-56, -420] }),
    sprite('book=secret', { at: [106, -236], active: false, z: 9 }),
    bubbleOf('马尚', [-170, -262], { under: true }),
    ...(['章安:man', '吴小美:girl', '山岩:boss', '何星:woman', '着急的:youngMan', '犇:boy', '下棋的:man'] as const).map(
      (who) => bubbleOf(who, [90, 90], { tail: 0 }),
    ),
    bubbleOf('妻子:woman', [160, 90], { tail: 20 }),
  ],
});

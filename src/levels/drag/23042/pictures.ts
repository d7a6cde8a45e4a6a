/** Monday, ten to nine, from the pillow: an honest letter in one's own hands, and the one it is about has the chin on it. */
import {
  at,
  C,
  cat,
  cel,
  cutWord,
  dyed,
  ellipse,
  fill,
  framed,
  halfHidden,
  INK,
  inHands,
  line,
  live,
  ownFeet,
  ownScreen,
  path,
  pictures,
  polygon,
  poster,
  prop,
  rod,
  roundRect,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';

/**
 * The order is that of the gaps in the letter: index 0 is picture 1 and fills [1]. Reordering the
 * words would put them under the wrong numbers.
 */
const WORDS = ['大腿', '被子', '加班', '打呼', '翻身', '叫人', '下午', '吃饭', '门口', '罐头', '鱼干', '签字'];
/**
 * Taken in turn by index, so 1, 5 and 9 share the first colour. With twelve words each colour
 * comes three times and gives no gap away.
 */
const COLOURS = ['#FFE08A', '#FFC9B0', '#CFEFD9', '#CFE6FA'];
/**
 * The curved rod and the body on the bed share it, so that they read as one animal.
 */
const COAT = '#F5A04A';

/**
 * `top` is the height of the wavy edge and `height` how far the cloth hangs below it. The eleven
 * stripes fan out towards the viewer: the first runs from x -500 to -650, the middle one stays at
 * 0. The outer ones thus end beyond the cloth, which is 520 wide to either side, so use it where
 * the picture's edge hides that.
 */
const quilt = (top: number, height: number) =>
  stack(
    cel(
      path`M-520,${top + 30}Q-260,${top - 40} 0,${top + 20}Q260,${top - 40} 520,${top + 30}V${top + height}H-520z`,
      '#7FA8E8',
      {
        shade: '#6A92D6',
      },
    ),
    line(
      Array.from(
        { length: 11 },
        (_, i) => path`M${i * 100 - 500},${top + 14}Q${i * 110 - 550},${top + 200} ${i * 130 - 650},${top + height}`,
      ).join(''),
      '#A9C6F5',
      14,
    ),
  );
/**
 * The feet come before the quilt, which hides where they end, and the cat comes last to lie on
 * top. From -232 the quilt reaches down to 408, just past the lower edge of the `wall` frame at
 * 400.
 */
const bed = stack(
  fill('M-500,-400H500V-120H-500z', '#FFE3C4'),
  cel(roundRect(-330, -386, 170, 150, 6), '#FFFFFF'),
  cel(roundRect(-318, -374, 146, 126, 4), '#AEE6FA', { line: 4, inside: fill(ellipse(-220, -340, 26), '#FFD95E') }),
  at(ownFeet({ apart: 420 }), 0, -150, { scale: 0.72 }),
  quilt(-232, 640),
  cel(roundRect(258, -208, 130, 30, 6), '#C98A4E'),
  cel(roundRect(272, -180, 104, 90, 4), '#A8673A'),
  // He lies on both legs.
  rod('M150,-226Q250,-250 236,-330', COAT, 34),
  cel('M-196,-150C-210,-286 -90,-300 0,-300C90,-300 210,-286 196,-150z', COAT, {
    inside: line('M-170,-250l46,14M-186,-210l50,10M170,-250l-46,14M186,-210l-50,10', '#D9822E', 13),
  }),
);
/**
 * The rules are 62 apart, the same as `pitch` in scene.ts, and there are eight of them for eight
 * lines of text. Change one and the writing leaves its lines.
 */
const letter = stack(
  cel(roundRect(-286, -258, 572, 560, 10), '#FFFBEF', { line: 5 }),
  line(Array.from({ length: 8 }, (_, i) => path`M-262,${i * 62 - 182}H262`).join(''), '#E3D9C4', 3),
);
/**
 * `hands` is a path from the centre, and its strokes have to stay within the face, whose radius is
 * 34. Bells and feet are drawn first, so the body covers their inner ends.
 */
const clock = (hands = 'M0,0V-22M0,0L-16,8') =>
  stack(
    [-30, 30].map((x) => cel(ellipse(x, -42, 19, 15), C.red)),
    rod('M-26,40l-10,16M26,40l10,16', '#8E2B3A', 6),
    cel(ellipse(0, 0, 46), C.red),
    cel(ellipse(0, 0, 34), '#FFFFFF', { line: 4 }),
    line(hands, INK, 6),
  );
/**
 * The same red as the heading of the letter. It serves as the seal and, much smaller, on the
 * banner.
 */
const stamp = dyed(prop('paw-prints', 120), '#C8342F');

/** A word was here, and it tasted of something. */
const bite = stack(
  cel(
    'M-42,-22Q-30,-34 -18,-24Q-4,-36 8,-25Q22,-35 34,-22Q48,-8 38,4Q44,20 28,24Q14,34 2,25Q-12,34 -24,24Q-44,24 -40,6Q-50,-8 -42,-22z',
    '#7FA8E8',
    { line: 4 },
  ),
  fill('M50,24l9,4 -7,6zM-52,26l-8,2 6,7zM56,-8l7,-5 1,9z', '#E3D9C4'),
);

/**
 * The heading is part of `wall`, while the sentences are laid over it by the scene. `manager`,
 * `pleased` and `asleep` differ in mood alone, so swapping one for another changes the face and
 * nothing else. The words get the keys 1 to 12 from their index.
 */
export default pictures('f23042', {
  bite,
  seal: stamp,
  wall: framed(
    stack(bed, at(inHands(letter), 0, 46), at(words('请假条', 40, { colour: '#C8342F' }), 30, -116)),
    -500,
    -400,
    1000,
    800,
  ),
  manager: cat('peek', { mood: 'doubt', wears: ['glasses'] }),
  pleased: cat('peek', { mood: 'happy', wears: ['glasses'] }),
  asleep: cat('peek', { mood: 'sleep', wears: ['glasses'] }),
  clock: clock(),
  mobile: prop('mobile-phone', 96),
  ...Object.fromEntries(WORDS.map((word, i) => [i + 1, cutWord(word, COLOURS[i % 4])])),
  // The telephone stands on the quilt, and in it somebody who cannot get up either.
  call: ownScreen(
    '#FFE3C4',
    at(quilt(0, 900), 500, 1060),
    cel(roundRect(176, 436, 648, 800, 56), '#3B3656'),
    cel(roundRect(200, 462, 600, 748, 36), '#DDE6F7', {
      line: 4,
      inside: stack(
        cel(roundRect(250, 560, 190, 210, 4), '#AEE6FA', { inside: line('M345,560V770M250,664H440', '#FFFFFF', 8) }),
        cel(roundRect(590, 556, 180, 130, 6), '#FFFFFF'),
        line('M610,580L660,610L700,600L752,662', C.red, 8),
        fill('M190,1010H810V1230H190z', '#B9C6E6'),
      ),
    }),
    // His chair is far too large for him.
    cel('M340,690Q340,590 420,590H580Q660,590 660,690V1080H340z', '#A9603A', {
      inside: line('M420,580V1080M580,580V1080M330,720H670', '#8A4A2C', 6),
    }),
  ),
  desk: stack(
    cel(roundRect(-300, 0, 600, 128, 4), '#A8673A'),
    cel(roundRect(-304, -16, 608, 30, 6), '#C98A4E'),
    cel(polygon([120, -52], [270, -52], [284, 0], [106, 0]), '#FFE08A'),
    at(words('总经理', 36, { colour: '#7A3F2C' }), 195, -26),
    cel(ellipse(0, 90, 30), C.red),
    line('M-14,94Q0,78 14,94', '#FFFFFF', 9),
  ),
  boss: halfHidden(live('boss', { mood: 'cry', pose: 'salute' }), 120),
  superior: cat('lie', { coat: '#8E93B5', who: '总经理', mood: 'smug' }),
  duty: cat('curl'),
  late: clock('M0,0V-22M0,0L18,6'),
  banner: poster(
    '#8FB8E8',
    'rays',
    [cel(roundRect(-120, 0, 240, 120, 8), '#FFFBEF'), 150, 122],
    [stillCat('peek', { mood: 'doubt', wears: ['glasses'] }), 150, 126, { scale: 1.5 }],
    [stamp, 226, 172, { scale: 0.4 }],
  ),
});

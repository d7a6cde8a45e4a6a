/** The last patient of the day from the side: jaws as long as the picture, and something from every part of town between the teeth. */
import {
  at,
  C,
  card,
  cel,
  ellipse,
  fill,
  framed,
  gradient,
  guest,
  head,
  INK,
  line,
  ownScene,
  path,
  person,
  pictures,
  pillow,
  prop,
  rod,
  roundRect,
  stack,
  torn,
  words,
} from '../../../../kit/index.ts';

/**
 * The crocodile's skin, shared by the jaws, the close-up of the eye and the banner, which should
 * look like one animal.
 */
const GREEN = '#6CB35A';
/**
 * For the patches on the skin, the crease at the corner of the mouth and the eyelids.
 */
const DARK = '#4F9444';
/**
 * With up set, the tooth belongs to the upper jaw and points down. Its origin is at the gum: the
 * root reaches 14 units back into the jaw and the tip 80 units into the mouth, both multiplied by
 * size. At 0.9 the tip is 72 units away. A caller therefore gives the gum line as y and draws the
 * gum afterwards, to hide the root.
 */
const tooth = (x: number, y: number, up: boolean, size = 1) =>
  at(
    cel(up ? 'M-30,-14Q-22,58 0,80Q22,58 30,-14z' : 'M-30,14Q-22,-58 0,-80Q22,-58 30,14z', '#FFFDF2', {
      shade: '#E3D6C4',
    }),
    x,
    y,
    { scale: size },
  );
/**
 * Where each upper tooth stands, from the snout on the left to the corner of the mouth. The steps
 * are 98 units, except the last, which is 90.
 */
const UPPER = [60, 158, 256, 354, 452, 550, 648, 746, 836];
/**
 * The steps are 110 units up to 540, then a gap of 216 before 756. The scene fills that gap with
 * the separate smiling tooth at x 648, so adding a tooth here would put two in one place.
 */
const LOWER = [100, 210, 320, 430, 540, 756];

/** The palate, the tongue, and far back the corner where light burns. */
const inside = ownScene(
  fill('M0,0H1000V780H0z', '#CDEBE6'),
  fill(Array.from({ length: 10 }, (_, i) => roundRect(i * 110, 0, 52, 780, 0)).join(''), '#DDF3EF'),
  fill('M0,690H1000V780H0z', '#9CC9C6'),
  fill('M-20,180H960V700H-20z', '#C23B58'),
  fill(
    ellipse(690, 410, 330, 250),
    gradient(['#6E1B3E', ['#8E2445', 1], ['#C23B58', 0]], { way: 'out', at: [0, 0.55, 1] }),
  ),
  line('M120,250Q200,300 190,400M330,240Q400,300 400,380', '#AE3250', 9),
  cel('M60,640Q60,560 200,556Q420,548 560,560Q740,566 850,500Q900,560 820,680H100z', '#F0798C', {
    line: 4,
    inside: line('M120,616Q420,590 800,590', '#D0566C', 8),
  }),
);
/**
 * Teeth come first, so the green skin covers their roots. Beyond x 700 the upper gum slopes down
 * by 0.42 a unit, and beyond 640 the lower one climbs by 0.24: the tooth at 836 starts at about y
 * 263 instead of 206, the one at 756 at about 632 instead of 660. The remainders vary the sizes,
 * 0.94, 1.02 and 1.10 in turn above, 0.90 and 1.04 below. The skin is a single outline wrapped
 * round a mouth open to the left. The eye at (664, 100) is matched by the scene's eye node and
 * find 6.
 */
const jaws = stack(
  // Upper jaw, with the nostril on the left and the eye above the corner of the mouth.
  UPPER.map((x, i) => tooth(x, 206 + (x > 700 ? (x - 700) * 0.42 : 0), true, 0.94 + (i % 3) * 0.08)),
  LOWER.map((x, i) => tooth(x, 660 - (x > 640 ? (x - 640) * 0.24 : 0), false, 0.9 + (i % 2) * 0.14)),
  cel(
    'M-20,96Q60,40 150,62Q300,96 470,74Q560,60 590,10Q660,-40 740,10Q830,-10 1020,20V800H-20V642Q250,668 500,656Q780,636 870,500Q930,400 850,300Q770,206 500,206Q200,196 -20,216z',
    GREEN,
    {
      inside: stack(
        fill(
          [
            [300, 130, 24, 15],
            [420, 156, 18, 12],
            [900, 120, 30, 22],
            [950, 260, 24, 30],
            [930, 560, 30, 24],
            [200, 730, 26, 14],
            [760, 730, 34, 18],
            [520, 744, 22, 12],
          ]
            .map(([x = 0, y = 0, rx = 9, ry]) => ellipse(x, y, rx, ry))
            .join(''),
          DARK,
        ),
        fill(ellipse(96, 92, 20, 12), '#2F5F3A'),
        line('M866,330Q930,400 884,486', DARK, 10),
      ),
    },
  ),
  cel(ellipse(664, 96, 66, 62), GREEN),
  cel(ellipse(664, 100, 46, 42), '#FFF9D8'),
  fill(ellipse(658, 108, 10, 30), INK),
  cel('M606,92Q664,24 722,92Q664,62 606,92z', DARK, { line: 4 }),
);
/** From behind: high enough for whoever does not want to be found. */
const chair = stack(
  rod('M0,0V-140', '#D9E2F0', 20),
  cel(ellipse(0, 0, 74, 16), '#B9C6DA'),
  cel(roundRect(-96, -190, 192, 50, 20), C.teal),
  cel('M-72,-180L-84,-350Q-80,-392 0,-392T84,-350L72,-180z', C.teal, {
    inside: line('M-50,-200L-58,-350M50,-200L58,-350', '#2E9A90', 8),
  }),
  cel(roundRect(-46, -446, 92, 64, 26), '#4FCBC0'),
);

/**
 * Held as text because two strokes share it; a change then reaches both the outline and the
 * string.
 */
const NET =
  'M-62,-60Q-30,-20 -50,70M-30,-60L-10,80M0,-60L24,80M30,-60L52,70M62,-60L74,50M-60,-24Q0,0 68,-24M-58,14Q4,36 72,10M-54,48Q8,72 70,40';
/**
 * A 10-unit ink stroke under a 5-unit pale one leaves 2.5 units of outline on each side. The rod
 * and the fish follow, so they lie over the mesh.
 */
const net = stack(
  line(NET, INK, 10),
  line(NET, '#FFF6E3', 5),
  rod('M-66,-56Q0,-38 66,-56', '#FFF6E3', 8),
  prop('fish', 42, { x: 8, y: 24, line: 3 }),
);
/**
 * An arrow whose point is at x 72. The text is set 8 units left of the origin, because the
 * straight part of the plate runs from -70 to 48 and its middle lies left of zero.
 */
const sign = (text: string) =>
  cel('M-70,-26H48L72,0L48,26H-70z', '#3F78C8', { inside: at(words(text, 32, { colour: '#FFFFFF' }), -8, 0) });
/**
 * The glow goes behind everything. The bulb is turned by 180 degrees because it hangs, and the
 * wire runs down to y 4, far enough to meet its upper end with no gap.
 */
const bulb = stack(
  fill(ellipse(0, 34, 74), '#FFF2A8', { opacity: 0.55 }),
  line('M0,-90V4', INK, 6),
  prop('light-bulb', 70, { y: 34, turn: 180 }),
);
/**
 * The head is centred at y -30 with a half-height of 48, so it ends at 18, exactly where the
 * handle begins. The strings run slightly beyond the oval on purpose of reaching its rim on every
 * side.
 */
const racket = stack(
  cel(ellipse(0, -30, 38, 48), '#FFF6E3', {
    inside: line('M-24,-80V20M0,-80V20M24,-80V20M-40,-54H40M-40,-30H40M-40,-6H40', '#E0453A', 3.5),
  }),
  cel(roundRect(-8, 18, 16, 58, 5), C.red),
);
/**
 * Drawn without oars, since it is needed both ways: find 5 puts crossed oars behind it, while the
 * closing picture turns it into a bed with pillow and blanket.
 */
const boat = cel('M-96,-18Q-112,-46 -84,-44H84Q112,-46 96,-18Q80,26 0,26T-96,-18z', C.yellow, {
  inside: stack(fill(ellipse(0, -40, 74, 12), '#B5723F'), line('M-100,0H100', '#F29A38', 7)),
});
/**
 * The ring is drawn first, so both keys hang in front of it. The second is turned by 30 degrees,
 * which fans them apart.
 */
const keys = stack(
  line(ellipse(0, -18, 14), INK, 5),
  prop('key', 56, { x: -10, y: 18 }),
  prop('old-key', 50, { x: 16, y: 20, turn: 30 }),
);

/**
 * Keys 1 to 12 match the ids of the finds; 6 and 11 also serve as the book and the horn the player
 * drags. The jaws are drawn in scene coordinates, then shifted by (-500, -390) and framed at 1000
 * by 780, so a sprite placed at (500, 390) brings every point back: the eye's x goes from 664 to
 * 164 and returns to 664. Home is framed from (0, 0) for the same placing, while drool relies on
 * its own origin at (0, 0). The hidden dentist of 12 has the lodger's hair and outfit, so change
 * them together.
 */
export default pictures('f21861', {
  bg: inside,
  jaws: framed(at(jaws, -500, -390), -500, -390, 1000, 780),
  dentist: guest('牙医', {
    hair: 'crew',
    outfit: 'doctor',
    wears: ['mask', 'helmet'],
    mood: 'scared',
    look: 1,
    armsDo: ['hips', 'up'],
    holds: [undefined, prop('toothbrush', 130, { y: -30 })],
  }),
  /** Dental floss, with a trumpet in the loop. */
  cord: line('M0,-120V60q-12,20 0,26q12,-6 0,-26', '#F4F7FA', 5),
  bird: stack(
    prop('bird', 78),
    at(cel(roundRect(-12, -15, 24, 30, 3), '#FFFFFF', { line: 3, inside: line('M-6,-5h12M-6,3h12', C.red, 3) }), 6, 24),
  ),
  smile: stack(
    tooth(0, 0, false, 0.9),
    fill(ellipse(-8, -34, 4, 5) + ellipse(8, -34, 4, 5), INK),
    line('M-7,-22q7,7 14,0', INK, 4),
  ),
  yizi: chair,
  drool: stack(
    [338, 452, 560].map((x, i) =>
      rod(path`M${x},250Q${x + 8},${300 + i * 20} ${x - 4},${360 + i * 30}`, '#9FE3F7', 12),
    ),
    cel('M190,604Q200,566 300,572Q400,556 520,570Q640,566 640,606Q600,634 400,634Q220,636 190,604z', '#9FE3F7', {
      inside: line('M230,596q40,-12 80,0t80,0t80,0t80,0', '#FFFFFF', 7),
    }),
  ),
  song: stack(
    prop('musical-notes', 90, { x: -40, y: 10 }),
    prop('musical-note', 60, { x: 44, y: -34 }),
    at(words('啊！', 70, { colour: '#FFFFFF' }), 120, 30),
  ),
  // He has settled in.
  home: framed(
    stack(
      at(boat, 268, 580, { scale: 1 }),
      at(pillow(70), 206, 534, { turn: -12 }),
      cel('M222,546Q270,514 346,532V552H218z', C.red, {
        line: 4,
        inside: line('M250,520V570M286,520V570M322,520V570', '#FFB0A0', 6),
      }),
    ),
    0,
    0,
    1000,
    780,
  ),
  lodger: guest('上一位牙医', {
    hair: 'curly',
    outfit: 'doctor',
    mood: 'doubt',
    pose: 'stoop',
    side: 'left',
    armsDo: [{ to: [-170, 20] }, { to: [-190, 70] }],
    holds: [undefined, prop('magnifying-glass-tilted-left', 84)],
  }),
  finder: guest('牙医', {
    hair: 'crew',
    outfit: 'doctor',
    wears: ['mask', 'helmet'],
    mood: 'shock',
    look: 1,
    armsDo: ['hips', { to: [132, 330], points: true }],
  }),
  lens: stack(
    cel(ellipse(0, -8, 124, 112), GREEN),
    cel(ellipse(0, 0, 94, 84), '#FFF9D8'),
    fill(ellipse(-22, 22, 15, 46), INK),
    fill(ellipse(-20, 20, 60, 56), '#8FE3FF', { opacity: 0.5 }),
    line(ellipse(-20, 20, 60, 56), '#2FA9E8', 9),
    line('M-62,4Q-54,-20 -34,-26', '#FFFFFF', 9),
    cel('M-104,-14Q0,-124 104,-14Q0,-62 -104,-14z', DARK, { line: 5 }),
    prop('sparkles', 96, { x: 62, y: 50 }),
  ),
  banner: card.plain(
    card.ground('plain', '#B8344F'),
    [head({ hair: 'crew', wears: ['mask', 'helmet'], mood: 'scared', look: -1 }), 172, 132, { scale: 0.84 }],
    [cel('M-200,-60V30Q0,56 200,30V-60z', GREEN), 160, 6],
    [stack([-138, -82, -26, 30, 86, 142].map((x) => tooth(x, 0, true, 0.74))), 160, 36],
    [stack([-138, -82, -26, 30, 86, 142].map((x) => tooth(x, 0, false, 0.6))), 160, 196],
    [at(sign('解放'), 0, 0, { turn: 82 }), 270, 96, { scale: 0.9 }],
    [prop('top-hat', 84, { turn: 172 }), 76, 96],
  ),
  1: prop('top-hat', 104, { turn: 172 }),
  2: at(sign('解放'), 0, 0, { turn: 82 }),
  3: net,
  4: bulb,
  5: stack(line('M-20,-20L60,-90M20,-20L-50,-84', INK, 12), line('M-20,-20L60,-90M20,-20L-50,-84', '#C98A4E', 6), boat),
  6: torn(prop('green-book', 96)),
  7: prop('package', 96),
  8: racket,
  9: stack(
    rod('M-40,-130V30M40,-130L46,-40', '#F2D08A', 6),
    at(cel(roundRect(-56, -8, 112, 18, 5), '#C98A4E'), 0, 40, { turn: 8 }),
  ),
  10: keys,
  11: prop('trumpet', 112, { turn: -40 }),
  12: person({ hair: 'curly', outfit: 'doctor', mood: 'shy', pose: 'squat', shadow: false }),
});

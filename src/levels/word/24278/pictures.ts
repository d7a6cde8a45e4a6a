/** A cowshed on a rainy afternoon: rows of straw, one keyboard, and one listener with a taste of her own. */

import {
  at,
  C,
  card,
  cel,
  creature,
  ellipse,
  fill,
  head,
  INK,
  LOOKS,
  line,
  moody,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  prop,
  rival,
  rod,
  roundRect,
  stack,
  strawBale,
  words,
} from '../../../../kit/index.ts';

/**
 * Both views of the cow, from behind and face on, share this colour and the next, so she stays the
 * same animal in the scene, the ending and the banner.
 */
const HIDE = '#FFFDF6';
const SPOT = '#4A4358';
/**
 * Spread after LOOKS.grandpa in player and HE, so that these clothes win over the ones in LOOKS.
 * The scene's grandpa takes them too, and a change here therefore dresses all three alike.
 */
const GRANDPA: PersonOptions = { wears: ['moustache', ['bowTie', C.red]], outfit: 'suit', colour: '#3F3A5C' };

/** Half of a pair of headphones, and the band over so much head. */
const cup = (x: number, y: number) => cel(roundRect(x - 22, y - 36, 44, 72, 20), '#FF5C8A');

/** Her face, as she listens: origin between the eyes. */
const face = stack(
  [-1, 1].map((side) =>
    stack(
      cel(path`M${side * 40},-78Q${side * 62},-98 ${side * 58},-140Q${side * 96},-104 ${side * 78},-58z`, '#F3D9A4'),
      at(cel(ellipse(0, 0, 46, 24), '#F7C9C4'), side * 122, -30, { turn: side * 14 }),
    ),
  ),
  cel('M-84,-60Q-60,-98 0,-98T84,-60Q100,0 70,70Q0,110 -70,70Q-100,0 -84,-60z', HIDE, {
    inside: stack(fill('M24,-110Q34,-52 70,-40T110,0V-110z', SPOT), fill('M-30,-110Q-10,-60 14,-110z', '#D98E5A')),
  }),
  cel(ellipse(0, 68, 84, 52), '#FFB3B8', { inside: fill(ellipse(-30, 54, 9, 12) + ellipse(30, 54, 9, 12), '#B8566A') }),
  line('M-26,86Q0,108 26,86', INK, 6),
  line('M-62,0Q-42,20 -22,0', INK, 7),
  line('M22,0Q42,20 62,0', INK, 7),
);

/** Over the edge of her seat, as people sit. */
const leg = (side: number) =>
  stack(
    rod(path`M${side * 84},-40Q${side * 128},-34 ${side * 124},16`, HIDE, 40, { line: 5 }),
    cel(roundRect(side * 124 - 24, 12, 48, 28, 9), SPOT),
  );
/** From behind on a bale, her face turned to the stage: origin on the seat. */
const behind = (nod: number) =>
  stack(
    at(strawBale(300), 0, 84),
    rod('M70,-30Q170,-10 150,-90', HIDE, 12),
    at(cel(ellipse(0, 0, 16, 26), SPOT), 150, -104, { turn: 10 }),
    cel('M-128,0Q-158,-120 -84,-214Q0,-262 84,-214Q158,-120 128,0Q0,26 -128,0z', HIDE, {
      inside: fill(
        'M-150,-60Q-60,-90 -60,-160T-110,-230H-170zM20,-270Q10,-170 70,-150T150,-190V-270zM10,-70Q60,-110 96,-50T60,20Q0,0 10,-70z',
        SPOT,
      ),
    }),
    leg(-1),
    leg(1),
    at(
      stack(
        cel('M6,-74Q30,-94 20,-134Q62,-108 50,-58z', '#F3D9A4'),
        cel('M70,-50Q30,-92 -34,-66Q-70,-40 -122,-14Q-158,20 -136,54Q-100,78 -40,58Q50,70 78,22z', HIDE, {
          inside: fill('M10,-90Q0,-40 40,-20T100,30V-90z', SPOT),
        }),
        cel('M-112,-18Q-164,10 -142,54Q-112,76 -82,62Q-96,20 -112,-18z', '#FFB3B8', {
          inside: fill(ellipse(-126, 18, 6, 9), '#B8566A'),
        }),
        line('M-66,-14Q-50,4 -32,-10', INK, 7),
        rod('M34,-8Q20,-70 14,-88', C.yellow, 12),
        cup(36, 4),
      ),
      0,
      -262,
      { turn: nod },
    ),
  );

/**
 * Seams stand 88 apart from x = 20, and the twelfth falls at 11 × 88 + 20 = 988, just inside the
 * width of 1000. Only the height varies: 780 for the scene, 1750 for the end.
 */
const planks = (height: number) =>
  stack(
    fill(path`M0,0H1000V${height}H0z`, '#B98556'),
    line([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11].map((i) => path`M${i * 88 + 20},0V${height}`).join(''), '#9A6A42', 6),
  );
/**
 * Centred on the origin, so it can be placed and scaled as one piece. The pane is 14 smaller than
 * the frame on every side, and the crossbars come after the rain so that they lie over it.
 */
const rainyWindow = stack(
  cel(roundRect(-92, -74, 184, 148, 6), '#7A5030'),
  fill(roundRect(-78, -60, 156, 120, 3), '#8FB4CC'),
  line('M-60,-44l-8,26M-20,-30l-8,26M24,-48l-8,26M60,-20l-8,26M-44,14l-8,26M4,22l-8,26M46,26l-8,22', '#E8F4FA', 5),
  line('M0,-60V60M-78,0H78', '#7A5030', 9),
);
/**
 * The cord is a quadratic curve whose control point hangs 70 below its ends, so at t it has sunk
 * by 140 × t × (1 - t), and x is simply width × t. Each bulb uses that formula plus 16, and so
 * hangs just under the cord. At t = 0.42, with y = 176 and width 1000, the cord is at (420, 210)
 * and the bulb's centre at 226. Changing the 70 means changing the 140 with it.
 */
const bulbs = (y: number, width: number) =>
  stack(
    line(path`M0,${y}Q${width / 2},${y + 70} ${width},${y}`, INK, 5),
    [0.14, 0.28, 0.42, 0.58, 0.72, 0.86].map((t, i) =>
      cel(ellipse(width * t, y + 140 * t * (1 - t) + 16, 12, 15), [C.yellow, '#FF8FA8', '#8FE0C8'][i % 3] ?? C.yellow),
    ),
  );
const keyboard = stack(
  rod('M-90,150L80,30M90,150L-80,30', '#8A86A8', 9),
  cel(roundRect(-140, -22, 280, 62, 10), '#4A4763'),
  fill(roundRect(-128, -2, 256, 36, 4), '#FFFFFF'),
  line([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11].map((i) => path`M${-128 + i * 21.3},-2V34`).join(''), INK, 4),
);
/**
 * The number is painted on a plaque that comes after the bale and so lies in front of it.
 */
const seat = (number: number) =>
  stack(strawBale(190), at(plaque(`${number}座`, 30, { colour: '#FFF6E3', ink: INK }), 0, -4));

/**
 * The head is shrunk to 0.36 to fit the pale label, and the two dark discs come after it at either
 * side. Centred on the origin, so that duo can hang it on his chest.
 */
const player = stack(
  cel(roundRect(-78, -54, 156, 108, 14), C.red),
  cel(roundRect(-60, -38, 120, 66, 8), '#FFF6E3'),
  at(head({ ...LOOKS.grandpa, ...GRANDPA, mood: 'happy' }), 0, -2, { scale: 0.36 }),
  fill(ellipse(-42, -4, 11) + ellipse(42, -4, 11), INK),
  line('M-46,42h14M-8,42h14M30,42h14', '#FFFFFF', 8),
);

/** Both on one bale, one pair of headphones over two heads; her tail plays on. */
const HE: PersonOptions = {
  ...LOOKS.grandpa,
  ...GRANDPA,
  pose: 'sit',
  tilt: -12,
  mood: 'happy',
  shadow: false,
};
/**
 * The order of the layers carries this picture: her tail is behind her body, his player is over
 * him, and the yellow band runs over both heads. The cups come last and cover the ends of the
 * band, which stop at (-110, -390) and (330, -420), 20 above the cups' centres. The cable ends at
 * (260, -120), behind the player, so it seems plugged in. Moving either head means moving its cup,
 * the band and the cable too.
 */
const duo = stack(
  rod('M-130,-40Q-336,0 -336,-150Q-334,-276 -272,-254', HIDE, 18),
  at(cel(ellipse(0, 0, 20, 38), SPOT), -256, -214, { turn: -14 }),
  cel('M-170,0Q-214,-190 -110,-300Q0,-350 110,-300Q200,-190 170,0Q0,30 -170,0z', HIDE, {
    inside: fill('M-200,-40Q-70,-90 -90,-190T-150,-300H-230zM60,-130Q120,-180 150,-110T90,-20Q30,-60 60,-130z', SPOT),
  }),
  [-70, 50].map((x) =>
    stack(cel(roundRect(x - 36, -130, 72, 150, 30), HIDE), cel(roundRect(x - 38, -12, 76, 42, 14), SPOT)),
  ),
  at(face, 20, -360, { turn: 8, scale: 1.2 }),
  at(person(HE), 236, 60, { scale: 1.5 }),
  line('M336,-380Q410,-200 260,-120', INK, 7),
  at(player, 236, -96, { scale: 0.9 }),
  rod('M-110,-390Q-60,-640 130,-630T330,-420', C.yellow, 18),
  at(cup(0, 0), -110, -370, { scale: 1.4, turn: 8 }),
  at(cup(0, 0), 336, -400, { scale: 1.3, turn: -12 }),
);

/**
 * Names here are what scene.ts and index.ts ask for. The cow has two pictures that differ in the
 * tilt of her head, -4 and 8, and index.ts picks between them by `count % 2`, so she nods with
 * each character: after one or three the second shows, after two or four the first. One note
 * serves note1 to note3. The hanging sheet is drawn before its rod and its three characters, which
 * step down by 46 from y = 250.
 */
export default pictures('f24278', {
  bg: ownScene(
    planks(780),
    at(rainyWindow, 770, 250),
    bulbs(176, 1000),
    // Bed linen between two broomsticks makes a concert hall.
    cel('M168,214H560V530H168z', '#FFE6EC', {
      inside: line('M220,214V530M310,214V530M420,214V530M510,214V530', '#F6C4D2', 8),
    }),
    rod('M150,214H578', '#E0A860', 12),
    ['独', '奏', '会'].map((word, i) => at(words(word, 42, { colour: '#C8364A' }), 216, 250 + i * 46)),
    fill('M0,520H1000V780H0z', '#E2B85A'),
    line('M40,560l40,-8M660,548l40,8M880,570l40,-8M600,600l36,-8M90,610l40,8', '#C4983C', 6),
    cel('M150,508H600L630,560H120z', '#C98F5A', { inside: line('M120,534H640', '#A06C3E', 6) }),
    cel('M120,560H630V590H120z', '#A06C3E'),
  ),
  grandpa: rival('grandpa', { ...GRANDPA, mood: 'laugh', pose: 'play', turns: 'right' }),
  keyboard,
  seats: stack(at(seat(2), -210, 0), seat(3), at(seat(5), 430, 40)),
  cow: moody('牛', [behind(-4), behind(8)]),
  note: prop('musical-note', 56),
  end: ownScreen(
    planks(1750),
    at(rainyWindow, 700, 560, { scale: 1.2 }),
    at(bulbs(430, 1000), 0, 0),
    fill('M0,1130H1000V1750H0z', '#E2B85A'),
    at(keyboard, 236, 956, { scale: 1.1 }),
    at(prop('musical-notes', 100), 214, 760),
    at(strawBale(620), 540, 1330),
  ),
  duo: creature('牛', duo),
  banner: card.whole(
    '#F2C14E',
    stack(face, rod('M-106,-20Q-120,-178 0,-178T106,-20', C.yellow, 14), cup(-108, 0), cup(108, 0)),
    { x: 151, y: 118, scale: 0.66, turn: -6 },
    [prop('musical-note', 50), 40, 60],
    [prop('musical-notes', 54), 262, 50],
  ),
});

/** From the balcony door, the sun in our back: its beam cuts the room in two, and he lives beside it. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  gradient,
  guest,
  headOf,
  INK,
  line,
  note,
  ownScene,
  type PersonOptions,
  path,
  person,
  picture,
  pictures,
  polygon,
  poster,
  prop,
  rod,
  roundRect,
  sofa,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * The brim comes first, so the crown stands on it and hides its middle. Picture 9 and `hat` both
 * use it at 0.9, so the hat that is added matches the others.
 */
const hat = stack(
  cel(ellipse(0, 8, 60, 17), '#F2D08A'),
  cel('M-30,6C-30,-30 30,-30 30,6Q0,16 -30,6z', '#F2D08A', { inside: line('M-30,0Q0,12 30,0', '#E0453A', 9) }),
);
/**
 * The traits that make him the same person in each picture. Spread it first and put the
 * differences after it, since later keys win: `ancestor` drops the cape with `wears: []` in just
 * this way.
 */
const count: PersonOptions = {
  skin: '#E6E4F5',
  hair: 'short',
  hairColour: 'black',
  outfit: 'suit',
  colour: '#5A4A78',
  legs: '#5A4A78',
  wears: [['cape', '#B02A48']],
};

/** A flower as tall as a child, on wheels; `turned` it looks at whoever stands at the left, and not at the sun. In the dark it hangs its head. */
const sunflower = (turned: boolean, hangs = false) =>
  stack(
    rod(hangs ? 'M0,0Q20,-190 -40,-200Q-80,-196 -84,-150' : 'M0,0Q14,-70 0,-150', '#4FA84E', 13),
    cel('M6,-60C40,-110 90,-100 96,-70C70,-40 30,-40 6,-60z', '#6CC95A'),
    cel('M4,-40C-30,-90 -80,-80 -86,-50C-60,-20 -20,-20 4,-40z', '#6CC95A'),
    at(
      stack(
        [0, 1].map((ring) =>
          Array.from({ length: 12 }, (_, i) =>
            at(cel('M-17,-44Q-22,-92 0,-104Q22,-92 17,-44z', ring ? '#FFD23F' : '#F5A623', { line: 4 }), 0, 0, {
              turn: i * 30 + ring * 15,
            }),
          ),
        ),
        cel(ellipse(turned ? -10 : 0, 0, turned ? 50 : 56, 56), '#9A5B34', {
          inside: turned ? undefined : line('M-60,-20L60,-20M-60,14L60,14M-20,-60V60M16,-60V60', '#7A4426', 5),
        }),
        turned && [
          cel(ellipse(-34, -10, 11, 14), '#FFFFFF', { line: 4 }),
          cel(ellipse(6, -10, 13, 15), '#FFFFFF', { line: 4 }),
          fill(ellipse(-39, -9, 6, 8) + ellipse(0, -9, 7, 8), INK),
          fill(ellipse(-42, 14, 9, 6) + ellipse(18, 14, 10, 6), '#FF8FA8'),
          line('M-30,18Q-16,34 2,20', INK, 6),
        ],
      ),
      hangs ? -92 : 0,
      hangs ? -104 : -214,
      { scale: hangs ? 0.74 : 1, turn: hangs ? -40 : 0 },
    ),
    cel(polygon([-62, -10], [62, -10], [46, 70], [-46, 70]), '#E8805F', { shade: '#B54F3C' }),
    cel(roundRect(-72, -24, 144, 28, 8), '#F09A78'),
    cel(roundRect(-84, 68, 168, 18, 7), C.red),
    [-56, 56].map((x) => cel(ellipse(x, 96, 16), '#6E6A8C')),
  );

/**
 * The sun in the doorway is part of the background and can't be hidden; the blind has to cover it.
 * The door measures 248 by 370 (392 to 640, 110 to 480) and `night` 260 by 380, which leaves a few
 * units to spare all round. Make the door larger and light shows past the blind.
 */
const room = ownScene(
  fill(path`M0,0H1000V480H0z`, '#9A86C4'),
  fill([0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((i) => path`M${i * 110},0h50v480h-50z`).join(''), '#8F7ABB'),
  fill(path`M0,480H1000V780H0z`, '#8E6A74'),
  line('M0,478H1000', '#D9CBE8', 16),
  line('M0,560H1000M0,650H1000M330,488L210,780M440,488L400,780M560,488L600,780M680,488L800,780', '#7C5A66', 5),
  // the sun comes in with us, through the door we stand in
  fill('M392,110H640V480H392z', '#FFDC5C'),
  line('M516,110V480M392,280H640', '#D9B98E', 12),
  prop('sun-with-face', 120, { x: 574, y: 214 }),
);

/**
 * Separate from the room because the rules hide it when the blind comes down and show it again
 * later. It is drawn in the room's own coordinates: its upper edge, 392 to 640 at y 480, continues
 * the door exactly. The dark bar goes on from the door's middle post at 516 to 590, halfway
 * between 300 and 880.
 */
const beam = stack(
  fill('M392,480H640L880,780H300z', gradient(['#FFD53D', '#FFEC8F'])),
  line('M392,480L300,780M640,480L880,780', '#FFFBE0', 9),
  line('M516,480L590,780', '#E8B84E', 18),
);
/** Midnight on a roller. */
const night = cel(roundRect(-130, -190, 260, 380, 6), '#27356E', {
  inside: stack(
    prop('crescent-moon', 170, { x: 10, y: -50 }),
    prop('star', 44, { x: -76, y: -120 }),
    prop('star', 36, { x: 84, y: 60 }),
  ),
});
/**
 * At 276 it is wider than the 260 of `night`, so the blind seems to come out of it. The moon on
 * the cord is the handle one taps or pulls down.
 */
const roll = stack(
  cel(roundRect(-138, -20, 276, 40, 18), '#27356E', { inside: line('M-120,-6H120', '#4A5CA8', 6) }),
  line('M-76,20V44', INK, 5),
  prop('crescent-moon', 58, { x: -76, y: 66 }),
);

/**
 * The widest quilt is drawn first and each later one is narrower, so a strip of those behind stays
 * visible at the right. With x 74, 36 and 0 the upper edges end at 80, 42 and 6, and the hems hang
 * at 594, 556 and 520. Reverse the order and the pink one covers the rest. `Number` and `String`
 * are needed because the mixed pairs are typed as string or number.
 */
const quilts = stack(
  rod('M-90,0H130', '#C98A5A', 14, { line: 5 }),
  [
    [C.pink, 74],
    [C.teal, 36],
    [C.yellow, 0],
  ].map(([colour, x]) =>
    cel(
      path`M-86,6H${Number(x) + 6}Q${Number(x) + 26},180 ${Number(x) - 4},330Q${Number(x) + 14},420 ${Number(x)},${520 + Number(x)}H-86z`,
      String(colour),
      {
        inside: stack(
          line(path`M-90,130H200M-90,260H200M-90,390H200M-30,0V600`, '#FFFFFF', 6, { opacity: 0.6 }),
          fill([60, 190, 320, 450].map((y) => ellipse(-58, y, 12) + ellipse(-4, y, 12)).join(''), '#FFFFFF', {
            opacity: 0.7,
          }),
        ),
      },
    ),
  ),
);
/**
 * The mood is the only difference between the portrait with sunglasses and the one without, so
 * taking them off changes the face and nothing else. The head is moved down by 200 and halved to
 * fit the frame of 116 by 128.
 */
const ancestor = (mood: 'calm' | 'scared') =>
  stack(
    line('M-30,-58L0,-84L30,-58', INK, 4),
    picture(at(headOf({ ...count, wears: [], age: 'old', mood }), 0, 200, { scale: 0.5 }), { width: 116, height: 128 }),
  );
/**
 * The cloth is drawn after the poles and hides most of them; its hem ends near y 150, so the
 * poles, which reach 182, and the castors at 186 show beneath it. Exported as `curtain`.
 */
const screen = stack(
  rod('M-96,-170V182M96,-170V182', '#C9D3E2'),
  [-96, 96].map((x) => cel(ellipse(x, 186, 12), '#6E6A8C')),
  cel('M-96,-168H96L88,150Q60,164 28,150Q0,166 -34,152Q-70,166 -88,150z', '#7A4FA0', {
    inside: stack(
      line('M-70,-170V160M-30,-170V160M30,-170V160M70,-170V160', '#64398A', 8),
      fill(ellipse(0, 0, 60, 90), '#9468BC', { opacity: 0.6 }),
    ),
  }),
);
/**
 * Drawn from the back to the front: case, dark inside, what stands in it, and last the open door.
 * The door shares the case's left edge, -86 from -150 to 160, so a change to the case has to be
 * repeated in the polygon.
 */
const wardrobe = stack(
  cel(roundRect(-86, -150, 172, 310, 8), '#8A5038'),
  fill(roundRect(-72, -136, 144, 284, 4), '#3B2430'),
  cel(roundRect(-60, -118, 120, 260, 12), '#FFF6E3'),
  cel(roundRect(-44, -106, 88, 56, 16), '#FFFFFF', { shade: '#D9D3EC' }),
  cel(roundRect(-66, -30, 132, 174, 8), '#B02A48', {
    inside: stack(fill(path`M-70,-30H70V-4H-70z`, '#FFFFFF'), prop('crescent-moon', 50, { y: 60 })),
  }),
  cel(polygon([-86, -150], [-130, -128], [-130, 176], [-86, 160]), '#A8684C'),
);
/**
 * The orange band is 120 wide on a body of 116, so it reaches both edges. The cap ends at -66 and
 * the body starts at -70; this overlap of 4 keeps them joined.
 */
const barrel = stack(
  cel(roundRect(-58, -70, 116, 140, 18), '#FFFFFF', {
    shade: '#D9D3EC',
    inside: fill(roundRect(-60, -30, 120, 74, 0), C.orange),
  }),
  cel(roundRect(-30, -96, 60, 30, 8), C.orange),
  at(words('防晒', 44, { colour: '#FFFFFF' }), 0, 7),
);
/**
 * Shared by the can and the broom, which turns it by another 60 to suit its stick.
 */
const glove = prop('gloves', 70, { turn: 70 });
/**
 * The three jets start 14 further right and 4 lower each time, and fall 40, 46 and 52, so they fan
 * out. The glove is drawn over the can so that it seems to hold it.
 */
const can = stack(
  prop('watering-can', 120, { flip: true, x: 20, y: 30 }),
  glove,
  [0, 1, 2].map((i) => line(path`M${86 + i * 14},${40 + i * 4}q12,16 12,${40 + i * 6}`, '#3FA9E8', 7)),
);

/** What one needs in order to move something that stands in the sun. */
const broom = stack(rod('M-34,-46L112,150', '#E9B878', 9), at(glove, 120, 160, { turn: 60 }));

/**
 * Pictures that replace one another share a base and a scale: 3, `turned` and `wilted` are all
 * `sunflower` at 0.86, so the flower keeps its size when it droops. `wilted` passes `false, true`,
 * which means facing the sun but hanging. `broom` is both picture 10 and what he holds as
 * `vampire`, so a change to it shows in both.
 */
export default pictures('f21887', {
  bg: room,
  vampire: guest('吸血鬼', {
    ...count,
    mood: 'scared',
    look: 1,
    armsDo: ['cover', { to: [110, 190] }],
    holds: [undefined, broom],
  }),
  lover: guest('吸血鬼', {
    ...count,
    mood: 'love',
    look: 1,
    armsDo: [{ to: [-70, 250] }, { to: [100, 210] }],
    holds: [
      at(prop('umbrella', 300, { turn: 8 }), 28, -132),
      stack(rod('M-46,-34L90,66', '#E9B878', 9), at(can, 100, 74, { scale: 0.9 })),
    ],
  }),
  agent: guest('中介', {
    hair: 'crew',
    outfit: 'shirt',
    colour: '#5FC4E8',
    mood: 'happy',
    pose: 'floor',
    look: -1,
  }),
  turned: at(sunflower(true), 0, 0, { scale: 0.86 }),
  beam,
  night,
  roll,
  seat: sofa({ width: 230, colour: '#C95F86' }),
  wilted: at(sunflower(false, true), 0, 0, { scale: 0.86 }),
  shades: prop('sunglasses', 84),
  bare: stack(ancestor('scared'), prop('dashing-away', 50, { x: 34, y: -58, turn: -70 })),
  cooler: stack(
    cel(roundRect(-84, -32, 168, 64, 12), '#FFFFFF', { shade: '#D9D3EC' }),
    line('M-64,12H64', '#8FA3C7', 7),
    at(words('26', 20, { colour: '#4FA84E' }), 58, -12),
  ),
  garlic: stack(
    line('M0,-60V0', INK, 5),
    prop('garlic', 50, { y: -16 }),
    prop('garlic', 50, { x: -12, y: 16 }),
    prop('garlic', 50, { x: 14, y: 22 }),
  ),
  banner: poster(
    '#FFCB3D',
    'rays',
    [prop('umbrella', 200), 96, 78],
    [person({ ...count, mood: 'love', look: 1, pose: 'hold' }), 92, 296, { scale: 0.6 }],
    [at(sunflower(true), 0, 0, { scale: 0.72 }), 222, 228],
  ),
  curtain: screen,
  1: stack(ancestor('calm'), prop('sunglasses', 66, { y: 6 })),
  2: prop('umbrella', 170, { turn: -8 }),
  3: at(sunflower(false), 0, 0, { scale: 0.86 }),
  4: barrel,
  5: quilts,
  6: stack(
    cel(roundRect(-60, -62, 120, 124, 6), '#FFFFFF'),
    cel(roundRect(-49, -51, 98, 102, 4), '#27356E', { line: 4 }),
    prop('crescent-moon', 64),
    prop('star', 24, { x: 30, y: 30, line: 3 }),
  ),
  7: stack(
    cel(ellipse(0, 22, 66, 15), '#FFFFFF', { shade: '#D9D3EC' }),
    prop('cup-with-straw', 62, { x: -30, y: -8 }),
    at(note(['晚安'], { width: 70, height: 46 }), 22, 2),
  ),
  8: wardrobe,
  9: stack(at(hat, 0, 0, { scale: 0.9 })),
  10: broom,
  hat: at(hat, 0, 0, { scale: 0.9 }),
});

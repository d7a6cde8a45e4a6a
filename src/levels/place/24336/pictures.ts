/** Nine in the evening on the square: one hears nothing but steps. */

import {
  at,
  bush,
  card,
  cel,
  type Drawing,
  ellipse,
  erhu,
  fill,
  groundShadow,
  guest,
  head,
  headwear,
  line,
  note,
  ownScene,
  type PersonOptions,
  person,
  pictures,
  pillow,
  prop,
  rigOf,
  rod,
  roundRect,
  stack,
  stillCat,
  suona,
  tofu,
  whistle,
  words,
} from '../../../../kit/index.ts';
import { FRONT } from './staging.ts';

/** As large as the nearest of them dance. */
const NEAR = 1.66;
/**
 * The size of a figure inside its own picture. A dancer is enlarged by NEAR afterwards, so a
 * person ends at 0.43 × 1.66, about 0.71, before the scale of the place is applied. Clues and
 * notes are stacked outside this factor and grow by NEAR alone.
 */
const S = 0.43;
/**
 * The headphones are appended to what the look already wears, so a beard or a straw hat stays on.
 * A look with a uniform gets them a second time on top, because the cap would cover the first
 * pair. No shadow is drawn here: the background has one under each front place, and a second would
 * travel with the dancer.
 */
const one = (look: PersonOptions, x = 0, y = 0) =>
  at(
    stack(
      person({ shadow: false, ...look, wears: [...(look.wears ?? []), 'headphones'] }),
      // Over whatever cap belongs to a uniform.
      look.as && headwear('headphones', look),
    ),
    x,
    y,
    { scale: S },
  );
/**
 * Puts a clue into the coordinates of the dancer's picture, where negative y is up from the feet.
 */
const thing_ = (drawing: Drawing, x: number, y: number, turn = 0) => at(drawing, x, y, { turn });
/**
 * Only the new pictures get these, passed as an extra to dancer, so notes beside the head mean
 * that the right tune is playing.
 */
const notes = at(
  stack(line('M-8,8V-18L14,-22V4', '#FFE07A', 5), fill(ellipse(-13, 9, 8, 6) + ellipse(9, 5, 8, 6), '#FFE07A')),
  54,
  -158,
);
/**
 * One spark for each shoe, 18 to either side of the middle. As the clue of 4 they belong to both
 * his pictures.
 */
const sparks = stack([-18, 18].map((x) => prop('sparkles', 26, { x, y: -4 })));

/** What they have from their work makes their music already. */
const BLOCK = cel(roundRect(-22, -58, 44, 84, 8), '#D9974A', { line: 5 });
/**
 * Drawn for the right side, with the shaft towards the body and the grip outside. The twin on the
 * left gets it flipped, so both grips point outwards.
 */
const windUp = stack(
  rod('M-14,0H10', '#F2C14E', 6, { line: 3 }),
  cel(ellipse(18, -9, 9, 9) + ellipse(18, 9, 9, 9), '#F2C14E', { line: 3 }),
  fill(ellipse(18, -9, 3) + ellipse(18, 9, 3), '#43365C'),
);
/**
 * Each cord is drawn twice, dark at 5 and light at 2.5, which leaves a rim of 1.25 on either side.
 * The handles come last and reach from 58 to 70, so they cover the cord ends at 62; drawn earlier,
 * they would have the cords lying across them.
 */
const expander = stack(
  [-112, -106, -100, -94, -88].map((y) => line(`M-62,${y}H62`, '#3D2436', 5)),
  [-112, -106, -100, -94, -88].map((y) => line(`M-62,${y}H62`, '#FFE9A8', 2.5)),
  [-64, 64].map((x) => cel(roundRect(x - 6, -118, 12, 36, 5), '#E8605A', { line: 3 })),
);
/** Pepper, and the fist round its foot. */
const shaker = at(
  stack(
    cel('M-30,-92H30L36,12H-36z', '#FFFFFF', { line: 6 }),
    at(words('椒', 46, { colour: '#D9353F' }), 0, -48),
    cel('M-32,-92Q-30,-136 0,-136T32,-92z', '#8A8FA8', { line: 6 }),
    fill(ellipse(-12, -110, 5) + ellipse(12, -110, 5) + ellipse(0, -122, 5), '#3D2436'),
    fill(ellipse(-30, -150, 5) + ellipse(4, -160, 5) + ellipse(34, -148, 5) + ellipse(-12, -174, 4), '#3D2436'),
  ),
  0,
  0,
  { turn: 8 },
);

/**
 * Tipped by 70 degrees to lie at the mouth. After the right tune he holds an upright pawn instead,
 * which is drawn separately in his entry.
 */
const PAWN = at(prop('chess-pawn', 120), 20, 0, { turn: 70 });
/**
 * The origin is where the fist closes: 30 of the stick stick out below it and 84 above, with the
 * knob on top. The same drawing serves both hands.
 */
const STICK = stack(rod('M0,30V-84', '#E2B25E', 10, { line: 5 }), cel(ellipse(0, -90, 11, 15), '#E2B25E', { line: 5 }));
/**
 * Belongs to the clue of 23. It is stacked after the dog and 24 higher, so that it sits on the
 * dog's head and is not hidden behind it.
 */
const HAT = cel('M-27,-2Q0,10 27,-2Q22,-10 13,-7L10,-25Q0,-18 -10,-25L-13,-7Q-22,-10 -27,-2z', '#A5562F', {
  line: 3.5,
});

/** Who dances how: the look, a pose before and one with the right tune, and what gives the tune away. */
const DANCERS: Readonly<
  Record<number, readonly [look: PersonOptions, before: PersonOptions, after: PersonOptions, clue?: Drawing]>
> = {
  2: [
    { outfit: 'apron', hair: 'crew' },
    { mood: 'shy', pose: 'hug' },
    { mood: 'love', pose: 'hug' },
    thing_(tofu(38), 0, -176, -6),
  ],
  // In the last row the hands mislead: his holds a whistle, and his shoes smoke.
  4: [
    { as: 'guard' },
    { legsDo: [undefined, 'trip'], armsDo: ['hips', { to: [62, 226] }], holds: [undefined, whistle(96)] },
    { legsDo: ['trip', undefined] },
    sparks,
  ],
  6: [
    { age: 'old', hair: 'bald', outfit: 'tang', wears: ['longBeard'] },
    // He blows a pawn like a shawm.
    { mood: 'dizzy', tilt: 18, armsDo: ['hips', { to: [76, 236] }], holds: [undefined, PAWN] },
    { tilt: -14, pose: 'up', holds: [undefined, prop('chess-pawn', 96, { y: -34 })] },
    // His head cannot keep still.
    line(
      'M-52,-164Q-66,-140 -54,-114M-64,-156Q-74,-140 -66,-122M50,-170Q66,-146 54,-120M62,-162Q74,-146 66,-128',
      '#FFE07A',
      4,
    ),
  ],
  8: [
    { sex: 'f', hair: 'twin', outfit: 'flowered', wears: ['redFlower'] },
    // She holds her flowers like a guitar.
    {
      mood: 'smug',
      armsDo: [{ to: [-34, 128] }, { to: [92, 196] }],
      holds: [at(prop('bouquet', 190), 50, -26, { turn: 62 })],
    },
    { mood: 'happy', pose: 'wave', holds: [undefined, prop('bouquet', 110, { y: -20 })] },
  ],
  10: [
    { sex: 'f', hair: 'bun', outfit: 'sport', colour: '#8E6BD6' },
    // Her blocks clap.
    { pose: 'floor', armsDo: ['give', 'give'], holds: [BLOCK, BLOCK] },
    { pose: 'floor', armsDo: ['up', 'up'], holds: [BLOCK, BLOCK] },
  ],
  12: [
    { as: 'postman' },
    { mood: 'cry', pose: 'hold' },
    { mood: 'happy', pose: 'hips' },
    thing_(prop('package', 40), 0, -78),
  ],
  14: [
    { sex: 'f', age: 'child', hair: 'bob', outfit: 'dress' },
    { mood: 'shock', pose: 'cheer' },
    { mood: 'wink', pose: 'up' },
    // Somebody has wound them up.
    stack([-58, 58].map((x) => at(windUp, x, -56, { flip: x < 0 }))),
  ],
  16: [{ as: 'policeman' }, { armsDo: ['bar', 'up'] }, { mood: 'smug', armsDo: ['up', 'bar'] }],
  18: [
    { strong: true, outfit: 'chef', hair: 'short', wears: ['moustache'] },
    { mood: 'sad', armsDo: ['up', 'give'], holds: [shaker, prop('steaming-bowl', 96, { y: -26 })] },
    { pose: 'run', armsDo: ['up', 'give'], holds: [shaker, prop('steaming-bowl', 96, { y: -26 })] },
  ],
  20: [
    { sex: 'f', as: 'nurse', hair: 'tail' },
    { mood: 'sleep', pose: 'hold' },
    { mood: 'sleep', pose: 'hug' },
    thing_(pillow(56), 0, -82),
  ],
  22: [
    { strong: true, hair: 'crew', outfit: 'vest', skin: 'tan' },
    { mood: 'smug', pose: 'bar' },
    { mood: 'love', pose: 'bar' },
    expander,
  ],
  23: [
    { hair: 'short', outfit: 'checked', wears: ['strawHat'] },
    // What the dog is to fetch looks like drumsticks, but the dog comes from the prairie.
    { mood: 'smug', armsDo: ['give', 'give'], holds: [STICK, STICK] },
    { pose: 'ride' },
    stack(thing_(prop('dog', 64), 62, -26), thing_(HAT, 56, -50, -6)),
  ],
};
/**
 * Card 14 is two people in one picture, set 26 to the left and right of the middle, and both take
 * the same pose. The id has to be a number here: the keys from Object.entries are strings, and
 * '14' === 14 would be false.
 */
const twins = (id: number, look: PersonOptions) => (id === 14 ? stack(one(look, -26), one(look, 26)) : one(look));
/**
 * Built from the outside in: the black record, one groove, the coloured label of radius 30, and
 * the picture last, because the label would cover anything drawn before it.
 */
const disc = (inside: Drawing, colour: string) =>
  stack(
    cel(ellipse(0, 0, 50), '#43365C'),
    line(ellipse(0, 0, 40), '#6E6A8C', 3),
    cel(ellipse(0, 0, 30), colour, { line: 3 }),
    inside,
  );
/** Two slats of bamboo on a red cord. */
const clappers = stack(
  line('M-8,-18Q0,-28 8,-18', '#E8455E', 4),
  at(cel(roundRect(-6, -18, 12, 38, 4), '#E2B25E', { line: 3 }), -8, 0, { turn: 14 }),
  at(cel(roundRect(-6, -18, 12, 38, 4), '#E2B25E', { line: 3 }), 8, 0, { turn: -14 }),
);
/**
 * The picture on each record and the colour of its label, under the same twelve ids as DANCERS.
 * The ids have to agree, since the record 20 belongs to the dancer of old20 and new20, and clip20
 * is its tune. A new dancer therefore needs an entry in both tables.
 */
const CLIPS: Readonly<Record<number, readonly [Drawing, string]>> = {
  2: [at(words('123', 24), 0, 1), '#F7B8CE'],
  4: [prop('tooth', 4), '#F2C14E'],
  6: [prop('guitar', 44), '#E8605A'],
  8: [at(suona(52), 0, 0), '#FFE07A'],
  10: [clappers, '#CDEBB5'],
  12: [at(erhu(56), 0, 0), '#BFD8FA'],
  14: [prop('ballet-dancer', 40), '#F7D9F0'],
  16: [prop('robot', 38), '#C9D3E8'],
  18: [prop('desert', 42), '#FFB07A'],
  20: [prop('crescent-moon', 38), '#8FA0E0'],
  22: [prop('snow-capped-mountain', 42), '#BFE3F2'],
  23: [prop('kissing-face', 42), '#F2D27A'],
};
/**
 * A lit window with a neighbour in it, varied by the index alone so that the picture is the same
 * every time. Window 0 is an old man with a bob and window 5 a grown woman with a bob: the hair
 * repeats after five, but age and sex differ. The frame measures 88 by 74 like the dark windows of
 * the house, which it has to cover.
 */
const lit = (i: number) =>
  stack(
    cel(roundRect(-44, -40, 88, 74, 6), '#FFE9A8'),
    at(
      head({
        age: i % 2 ? 'adult' : 'old',
        sex: i % 3 ? 'f' : 'm',
        hair: (['bob', 'crew', 'bun', 'curly', 'spiky'] as const)[i % 5],
        mood: 'laugh',
        wears: ['headphones'],
      }),
      0,
      6,
      { scale: 0.36 },
    ),
  );

/**
 * Four rings joined into one path, each 0.6 as high as it is wide: the largest has radii of 210
 * and 126. Only the banner uses them.
 */
const ellipseRings = line([210, 170, 130, 90].map((r) => ellipse(0, 0, r, r * 0.6)).join(''), '#625C9E', 5);
/**
 * One look for all four pictures of the man from the third floor, so that he stays the same person
 * when one is swapped for the next. It is spread first in each, and the mood and what he holds
 * come after it.
 */
const SLEEPLESS: PersonOptions = { hair: 'spiky', outfit: 'pyjamas', shoes: '#FF86AE' };

/**
 * The names made here are a contract with the staging: places asks for old and new followed by the
 * id, danced swaps sleepless, listens and helps, and the closing brings on thirteenth, night and
 * lights. The plain numbers are the records. The background takes its lamps and shadows from
 * FRONT, so moving a front place moves them too; at scale 0.76 a lamp shrinks from 132 to about
 * 100 wide.
 */
export default pictures('f24336', {
  bg: ownScene(
    // The house whose people must not wake: its windows light up at the end.
    fill('M0,0H1000V250H0z', '#4B4A8E'),
    line('M0,12H1000M0,114H1000', '#3A3A78', 8),
    [-504, -392, -280, -168, -56, 56, 168, 280, 392, 504].map((x, i) =>
      at(
        cel(roundRect(-44, -40, 88, 74, 6), i % 4 ? '#2B2C62' : '#34366F', { inside: line('M0,-40V34', '#4B4A8E', 6) }),
        500 + x,
        66,
      ),
    ),
    [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) =>
      at(bush({ width: 150, colour: i % 2 ? '#3E6E7C' : '#356273' }), 100 + i * 104, 236),
    ),
    // Only on the third floor is there light: somebody has got up.
    at(cel(roundRect(-44, -40, 88, 74, 6), '#FFE9A8', { inside: line('M0,-40V34', '#E0A94A', 6) }), 556, 66),
    // The square is a record, and everybody has a groove.
    fill('M0,222H1000V780H0z', '#8C86C4'),
    line('M0,224H1000', '#3D2436', 6),
    cel(ellipse(500, 468, 440, 286), '#45407A', { line: 6, shade: '#38346A' }),
    line([400, 356, 312, 268, 224].map((r) => ellipse(500, 468, r, r * 0.65)).join(''), '#625C9E', 5),
    fill('M500,468L150,300Q190,250 260,220z M500,468L850,636Q810,686 740,716z', '#FFFFFF', { opacity: 0.08 }),
    cel(ellipse(500, 440, 136, 74), '#F2A65A', { line: 6 }),
    line(ellipse(500, 440, 112, 58), '#FFE3A8', 5),
    fill('M512,100H600L690,780H310z', '#B5A6F2', { opacity: 0.4 }),
    // A light on everybody whose turn it is.
    FRONT.map(([x, y, scale]) => fill(ellipse(x, y, 132 * scale, 42 * scale), '#FFD97A', { opacity: 0.6 })),
    FRONT.map(([x, y, scale]) => at(groundShadow(104, 20), x, y, { scale: NEAR * scale })),
  ),
  ...Object.fromEntries(
    Object.entries(DANCERS).flatMap(([id, [look, before, after, clue]], i) => {
      // What the pose sets wins over the look, because it is spread later. The clue is stacked in
      // front of the figure, before and after alike, so it can be read while the dancer still has
      // no tune. 8, 10, 16 and 18 have none, and there the pose and what they hold must tell.
      const dancer = (does: PersonOptions, ...more: Drawing[]) =>
        at(stack(twins(Number(id), { ...look, ...does }), clue, more), 0, 0, { scale: NEAR });
      // Doubt and laughter are only defaults, placed before the spread so that a pose with its own
      // mood replaces them: 20 sleeps in both pictures, while 4 doubts and then laughs. Only the
      // new picture is rigged to move. Its motion follows the position in ascending id order, not
      // the id: 4 is at position 1 and shakes, 8 at 3 sways, 2 at 0 bounces. A dancer added in
      // between shifts the motion of those after it.
      return [
        [`old${id}`, dancer({ mood: 'doubt', ...before })],
        [
          `new${id}`,
          rigOf(dancer({ mood: 'laugh', ...after }, notes), {
            idle: i % 3 === 1 ? 'shake' : i % 2 ? 'sway' : 'bounce',
          }),
        ],
      ];
    }),
  ),
  ...Object.fromEntries(
    Object.entries(CLIPS).map(([id, [inside, colour]]) => [id, disc(id === '4' ? prop('drum', 40) : inside, colour)]),
  ),
  dusk: fill('M0,112H1000V226H0z', '#221F55', { opacity: 0.5 }),
  horn: stack(
    rod('M0,0V-210', '#6E6A8C', 10),
    cel('M-8,-226L34,-250V-186L-8,-206z', '#B9B4C8'),
    cel(roundRect(-24, -230, 20, 28, 5), '#8F89A3'),
  ),
  /** At the end all others dance in the dark, and the light is his. */
  night: stack(
    fill('M-20,110H1020V800H-20z', '#221F55', { opacity: 0.62 }),
    fill('M430,110H570L760,800H240z', '#B9A8FF', { opacity: 0.6 }),
  ),
  cat: stillCat('curl', { mood: 'sleep' }),
  sleepless: guest('三楼的', {
    ...SLEEPLESS,
    mood: 'angry',
    shows: note(['太吵了', '三楼'], { width: 176, height: 150, size: 46 }),
  }),
  // He hears nothing, and stays. Then he knows better than they do.
  listens: guest('三楼的', {
    ...SLEEPLESS,
    mood: 'doubt',
    shows: note(['咦？', '没声'], { width: 176, height: 150, size: 46 }),
  }),
  helps: guest('三楼的', {
    ...SLEEPLESS,
    mood: 'smug',
    shows: note(['这排', '别看手'], { width: 176, height: 150, size: 46 }),
  }),
  thirteenth: rigOf(
    person({
      ...SLEEPLESS,
      mood: 'love',
      wears: ['headphones'],
      armsDo: [{ to: [-126, 286] }, 'up'],
      legsDo: [undefined, 'trip'],
      holds: [
        // It still sleeps: nobody has made a noise.
        stack(at(pillow(136), -8, -58), at(stillCat('curl', { mood: 'sleep' }), -14, -80, { scale: 0.66 })),
        at(note(['再来', '一首'], { width: 116, height: 116, size: 44 }), 50, -88, { turn: 14 }),
      ],
      shadow: false,
    }),
    { idle: 'bounce' },
  ),
  lights: stack([-280, -168, -56, 56, 168, 280].map((x, i) => at(lit(i), x, 0))),
  banner: card.plain(
    '#45407A',
    [ellipseRings, 150, 150],
    [stillCat('curl', { mood: 'sleep' }), 214, 176, { scale: 0.86 }],
    [head({ age: 'old', hair: 'bald', wears: ['longBeard', 'headphones'], mood: 'laugh' }), 92, 96, { turn: -12 }],
    [prop('musical-notes', 52), 226, 50],
  ),
});

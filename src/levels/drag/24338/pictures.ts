/** The yard of a village school in the season of the osmanthus: one pupil, first and last in everything. */
import {
  at,
  bookshelf,
  bust,
  C,
  card,
  cel,
  changing,
  type Drawing,
  ellipse,
  fill,
  guest,
  INK,
  line,
  type PersonOptions,
  person,
  pictures,
  place,
  plaque,
  polygon,
  prop,
  rod,
  ropeBarrier,
  roundRect,
  scene,
  stack,
  tree,
  turningClock,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/**
 * Makes a small pupil to put inside a larger picture. The look is spread last, so a caller can
 * override even the age and the missing shadow.
 */
const kid = (look: PersonOptions, x: number, y = 0, scale = 0.42) =>
  at(person({ age: 'child', shadow: false, ...look }), x, y, { scale });
/**
 * The rope and ribbon are painted first, so the four children stand in front of them. In each pair
 * the index picks the looks: 0 is falsy, so the first on the left gets spiky hair and the second a
 * crew cut.
 */
const tug = stack(
  line('M-150,-66H150', INK, 13),
  line('M-150,-66H150', '#C9A05A', 6),
  prop('ribbon', 34, { y: -62, line: 3 }),
  [-130, -84].map((x, i) => kid({ pose: 'give', mood: 'angry', hair: i ? 'crew' : 'spiky', outfit: 'sport' }, x)),
  [88, 134].map((x, i) =>
    kid({ pose: 'hold', mood: 'laugh', sex: i ? 'f' : 'm', hair: i ? 'twin' : 'fringe', outfit: 'kid' }, x),
  ),
);
/**
 * The legs come first, so the table top covers their upper ends. A table that isn't whole gets one
 * more line, the crack.
 */
const tableOf = (whole: boolean) =>
  stack(
    line('M-66,-30V0M66,-30V0', INK, 13),
    line('M-66,-30V0M66,-30V0', '#8E9BBE', 6),
    cel(polygon([-74, -62], [74, -62], [96, -26], [-96, -26]), '#3F9F8A', { inside: line('M0,-62V-26', '#FFFFFF', 5) }),
    cel(roundRect(-6, -78, 12, 46, 3), '#FFFFFF', { line: 3 }),
    !whole && line('M-40,-62l14,12l-12,10l20,14', INK, 5),
  );
/**
 * The content goes in after the window and before the counter, so the counter hides the lower edge
 * of whoever looks out. The flag only changes the window's colour; a closed canteen can still hold
 * something, such as the mushrooms.
 */
const canteen = (content: Drawing, isOpen: boolean) =>
  stack(
    cel(roundRect(-84, -120, 168, 120, 5), '#E8B07A'),
    cel(polygon([-98, -118], [-70, -156], [70, -156], [98, -118]), '#C9604F'),
    cel(roundRect(-66, -96, 132, 58, 5), isOpen ? '#FFF0B8' : '#5A5470'),
    content,
    cel(roundRect(-76, -42, 152, 14, 4), '#A8673A'),
  );
/**
 * The one argument is both drawing and switch. A drawing is painted first, so the player sits
 * behind the organ, and the wood turns brown; false gives the grey organ with a cobweb.
 */
const organ = (played: Drawing | false) =>
  stack(
    played,
    cel(roundRect(-56, -84, 112, 84, 6), played ? '#A8673A' : '#8F857C'),
    cel(roundRect(-62, -52, 124, 18, 4), '#FFFFFF', {
      inside: line('M-48,-52v10M-32,-52v10M-8,-52v10M8,-52v10M24,-52v10M48,-52v10', INK, 6),
    }),
    !played && prop('spider-web', 50, { x: 34, y: -74, line: 2 }),
  );
/**
 * The steps rise by 30 each. The first four children sit in the front row and the rest one row up,
 * 34 higher and 20 to the right: child 5 sits at x -12, y -94. There are only two rows, so eight
 * is the most that fit; a ninth would land exactly on child 4, counting from 0. The fallback to
 * blue is never reached with three steps and three colours.
 */
const stands = (full: boolean, count = 8) =>
  stack(
    [0, 1, 2].map((tier) =>
      cel(roundRect(-120, -34 - tier * 30, 240, 34, 4), ['#5F8FD8', '#7FA8E8', '#A8C8F5'][tier] ?? C.blue),
    ),
    full &&
      Array.from({ length: count }, (_, i) =>
        at(
          bust(
            {
              age: 'child',
              hair: (['crew', 'twin', 'spiky', 'bob'] as const)[i % 4],
              mood: 'laugh',
              colour: [C.red, C.yellow, C.green, C.pink][i % 4],
            },
            40,
          ),
          -94 + (i % 4) * 62 + (i > 3 ? 20 : 0),
          -60 - (i > 3 ? 34 : 0),
          { scale: 0.28 },
        ),
      ),
    full && [prop('megaphone', 36, { x: -20, y: -150, line: 3 })],
  );
/** The lanes run toward us, who stand behind the finish. */
const lanes = (colours: readonly string[], ...more: Drawing[]) => {
  // Gives a lane's border as a share of the track's width, from -0.5 on the left to 0.5 on the
  // right. With four colours the borders are -0.5, -0.25, 0, 0.25 and 0.5. The tuple lets the
  // callers unpack a number that can't be undefined.
  const edge = (i: number) => [i / colours.length - 0.5] as const;
  // Whatever else is passed in is painted after the lanes, so puddles and ducks lie on top of
  // them.
  return stack(
    colours.map((colour, i) => {
      const [left] = edge(i);
      // This is also the left border of the next lane, so the lanes meet without a gap, however
      // many there are.
      const [right] = edge(i + 1);
      // The same share is multiplied by 250 at the far end and 880 at the near one, which makes
      // the perspective. The first of four lanes runs from -125 to -62.5 far away and from -440 to
      // -220 at our feet.
      return cel(polygon([left * 250, -400], [right * 250, -400], [right * 880, 0], [left * 880, 0]), colour, {
        line: 4,
      });
    }),
    more,
  );
};
/**
 * Each puddle is x, y and radius, flattened to 0.26 of its width, so a radius of 80 is only 20.8
 * high. The far ones are smaller, to agree with the narrowing lanes. The zeros are there for the
 * type checker; each row gives all three numbers.
 */
const mud = lanes(
  ['#B98F62', '#AD8358', '#B98F62', '#AD8358'],
  ...[
    [-150, -60, 80],
    [140, -120, 60],
    [-60, -210, 44],
    [250, -30, 70],
    [40, -300, 30],
  ].map(([x = 0, y = 0, r = 0]) => fill(ellipse(x, y, r, r * 0.26), '#8F6B45')),
);
/**
 * The winner's step comes last, so its edges lie over the other two by 2 on either side. A row
 * mixes numbers and strings, which is why each value is converted before use. The figure sits
 * about halfway up its step: at -46 for the one that is 96 high.
 */
const podium = stack(
  [
    [-110, 64, '#C9D3E2', '2'],
    [110, 46, '#F0A05A', '3'],
    [0, 96, '#FFCB3D', '1'],
  ].map(([x, high, colour, place]) =>
    stack(
      cel(roundRect(Number(x) - 56, -Number(high), 112, Number(high), 5), String(colour)),
      at(words(String(place), 40, { colour: '#FFFFFF', line: 5 }), Number(x), -Number(high) / 2 + 2),
    ),
  ),
);
/**
 * The swing hangs from x 40 and 76, and the girl sits at 58, the middle of the seat. Move the
 * ropes, the seat and the girl together.
 */
const bigTree = stack(
  tree({ size: 1.05 }),
  line('M40,-120V-34M76,-120V-34', INK, 4),
  cel(roundRect(32, -36, 52, 9, 4), WOOD.rail, { line: 3 }),
  kid({ sex: 'f', hair: 'tail', mood: 'laugh', pose: 'sit' }, 58, 6, 0.3),
);
/** Her name is on her shirt, so nobody takes it for a rule. */
const an: PersonOptions = {
  sex: 'f',
  age: 'child',
  hair: 'bob',
  outfit: 'sport',
  colour: '#FFFFFF',
  bears: {
    chest: stack(
      cel(roundRect(-40, -24, 80, 50, 5), '#FFFFFF', { line: 3 }),
      at(words('安静', 28, { colour: C.red }), 0, 6),
    ),
  },
};
/**
 * Thing 10 spreads this in all three of its pictures and then overrides what differs. Even as a
 * schoolgirl she keeps the ponytail and the glasses, so one can tell it is the same teacher.
 */
const tutor: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'shirt', colour: '#FF9FB2', wears: ['glasses'] };

/**
 * Each list in changing runs now, new, old. Thing 7 is the mud, then six coloured lanes, then
 * water with ducks, and since the level wants it new, the lanes are the right answer. Thing 11 is
 * the trap in index.ts and has no wanted clock: both of its other pictures are unhappy ones. The
 * closing cut goes to finish, which shows the same empty yard as bg; keep the two alike. The large
 * steps reach 40 below their own zero line, and there too the winner's is painted last.
 */
export default pictures('f24338', {
  bg: scene(place('schoolYard', { size: 'full', time: 'day', things: 'none' })),
  finish: scene(place('schoolYard', { size: 'full', time: 'day', things: 'none' })),
  podium: stack(podium, prop('school-backpack', 66, { x: -110, y: -92 }), prop('lunch-box', 50, { x: 110, y: -68 })),
  goat: prop('goat', 90),
  /** On the roof, so that one reads it in the next valley. */
  hush: stack(
    line('M-130,0V112M130,0V112', INK, 14),
    line('M-130,0V112M130,0V112', '#8E9BBE', 7),
    plaque('请保持安静', 58, { colour: C.blue }),
  ),
  /** The steps for three, and this time there are three. */
  steps: stack(
    [
      [-240, 214, '#C9D3E2', '2'],
      [240, 150, '#F0A05A', '3'],
      [0, 300, '#FFCB3D', '1'],
    ].map(([x, high, colour, place]) =>
      stack(
        cel(roundRect(Number(x) - 122, -Number(high), 244, Number(high) + 40, 8), String(colour)),
        at(words(String(place), 96, { colour: '#FFFFFF', line: 9 }), Number(x), -Number(high) / 2),
      ),
    ),
    prop('school-backpack', 92, { x: 306, y: -186 }),
  ),
  first: guest('第一名', {
    age: 'child',
    hair: 'spiky',
    outfit: 'sport',
    colour: '#4FB3F0',
    wears: ['medal'],
    mood: 'doubt',
    look: 1,
    armsDo: ['hips', 'think'],
  }),
  second: guest('第二名', {
    age: 'child',
    sex: 'f',
    hair: 'tail',
    outfit: 'sport',
    colour: '#FF86AE',
    mood: 'shock',
    look: 1,
    pose: 'cheeks',
  }),
  third: guest('安静', { ...an, mood: 'laugh', pose: 'cheer', legsDo: ['run', 'run'], shadow: false }),
  banner: card.plain(
    '#5FA86A',
    [
      at(bust({ sex: 'f', age: 'child', hair: 'bob', outfit: 'school', mood: 'calm', wears: ['medal'] }, 70), 0, 0),
      151,
      128,
      { scale: 0.74 },
    ],
    [cel(roundRect(4, 138, 100, 70, 6), '#C9D3E2'), 0, 0],
    [cel(roundRect(198, 146, 100, 70, 6), C.orange), 0, 0],
    [cel(roundRect(98, 118, 106, 90, 6), C.yellow), 0, 0],
    [words('1', 50, { colour: '#FFFFFF', line: 5 }), 151, 150],
    [words('2', 36, { colour: '#FFFFFF', line: 5 }), 52, 164],
    [words('3', 36, { colour: '#FFFFFF', line: 5 }), 250, 168],
  ),
  old: turningClock('old'),
  new: turningClock('new'),
  ...changing({
    1: [
      stack(
        rod('M-150,-14Q-110,-40 -60,-16T40,-18T150,-10', '#C9A05A', 9),
        prop('ribbon', 44, { x: 4, y: -24, line: 3 }),
      ),
      stack(
        [-90, 0, 90].map((x) => prop('ewe', 70, { x, y: -30 })),
        line('M-150,-4H150', '#5CB04A', 9),
      ),
      tug,
    ],
    2: [
      tableOf(false),
      prop('wood', 90),
      stack(
        tableOf(true),
        kid({ pose: 'wave', mood: 'laugh', hair: 'crew' }, -92),
        kid({ pose: 'give', mood: 'laugh', sex: 'f', hair: 'twin' }, 96),
        prop('ping-pong', 34, { x: 10, y: -100, line: 3 }),
      ),
    ],
    3: [
      canteen(stack(), false),
      canteen(stack([-34, 0, 34].map((x) => prop('mushroom', 44, { x, y: -62 }))), false),
      canteen(
        stack(
          [-40, 0, 40].map((x, i) =>
            at(bust({ age: 'child', hair: (['crew', 'bob', 'spiky'] as const)[i], mood: 'laugh' }, 30), x, -40, {
              scale: 0.24,
            }),
          ),
          prop('lunch-box', 34, { x: -20, y: -50, line: 2.5 }),
        ),
        true,
      ),
    ],
    4: [
      organ(false),
      stack(organ(false), ropeBarrier({ width: 150 })),
      organ(
        stack(
          kid({ pose: 'play', mood: 'happy', sex: 'f', hair: 'bun' }, 0, 0, 0.46),
          prop('musical-notes', 50, { x: 58, y: -150 }),
        ),
      ),
    ],
    5: [
      stands(false),
      stack(
        stands(false),
        [-80, -30, 20, 70].map((x, i) => prop('leafy-green', 44, { x, y: -50 - (i % 2) * 32, line: 3 })),
      ),
      stands(true),
    ],
    6: [
      stack(cel(ellipse(0, 22, 46, 14), '#8F6B45'), prop('seedling', 56)),
      at(bigTree, 0, 0, { scale: 0.72 }),
      prop('peanuts', 40),
    ],
    7: [
      mud,
      lanes([C.red, C.orange, C.yellow, C.green, C.blue, C.purple]),
      lanes(
        ['#6CC4E4', '#5FB8E0', '#6CC4E4'],
        prop('duck', 74, { x: -180, y: -60 }),
        prop('duck', 54, { x: 120, y: -170 }),
      ),
    ],
    8: [
      stack(
        cel(polygon([0, -50], [22, 0], [22, 34], [-22, 34], [-22, 0]), '#FFFFFF', {
          inside: line('M-14,4h28M-14,14h28M-14,24h18', '#B9AFC6', 3),
        }),
      ),
      stack(prop('rocket', 110, { turn: -45 }), prop('fire', 44, { y: 72 })),
      stack(
        cel(roundRect(-30, -36, 60, 72, 3), '#FFFFFF', {
          inside: line('M-20,-20h40M-20,-6h40M-20,8h26', '#B9AFC6', 4),
        }),
        line('M8,10l16,16M24,10l-16,16', C.red, 5),
      ),
    ],
    9: [
      prop('books', 70),
      at(bookshelf({}), 0, 0, { scale: 0.44 }),
      stack(prop('memo', 60), prop('teacup-without-handle', 40, { x: 44, y: 16 })),
    ],
    10: [
      guest('老师', { ...tutor, pose: 'hold', mood: 'doubt', holds: [undefined, prop('clipboard', 80)] }),
      stack(
        at(person({ ...tutor, mood: 'laugh', pose: 'wave', shadow: false }), -74, 0, { scale: 0.9 }),
        at(person({ hair: 'crew', outfit: 'suit', mood: 'laugh', shadow: false }), 70, 0, { scale: 0.9 }),
        at(person({ sex: 'f', hair: 'curly', outfit: 'dress', mood: 'happy', shadow: false }), -2, 16, { scale: 0.9 }),
      ),
      guest('老师', { ...tutor, age: 'child', outfit: 'school', pose: 'wave', mood: 'happy' }),
    ],
    11: [
      guest('安静', { ...an, armsDo: ['up', 'up'], mood: 'smug' }),
      guest('安静', { sex: 'f', hair: 'bob', outfit: 'suit', pose: 'phone', mood: 'sad' }),
      guest('安静', { sex: 'f', age: 'baby', outfit: 'onesie', pose: 'floor', mood: 'cry' }),
    ],
  }),
});

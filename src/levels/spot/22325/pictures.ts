/** Nine square metres on the night of the lanterns, and the only window in town with a view of the fireworks. */
import {
  airConditioner,
  at,
  boxBed,
  bust,
  C,
  card,
  cel,
  centred,
  chair,
  clipTo,
  coatStand,
  crowd,
  door,
  ellipse,
  fill,
  framed,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  live,
  note,
  onFeet,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  pile,
  pillow,
  plaque,
  prop,
  put,
  rod,
  roundRect,
  rug,
  skyline,
  specks,
  stack,
  throng,
  wardrobe,
  words,
} from '../../../../kit/index.ts';

/**
 * One list serves face, cleaner and picture 49, so the same number brings back the same person in
 * every picture. Another size or second argument here changes faces all over the level at once.
 */
const people = crowd(24, 7);
/**
 * The number wraps round the crowd, so piles and rows can count on past its end: with 24 people,
 * 25 is the person at 1 again. It must not be negative, since the remainder would be negative too
 * and find nobody. What is in more is spread last and wins over the person's own mood or clothes.
 * The shift of 46 is multiplied by the scale, so a face at 0.5 moves down 23 and sits the same way
 * about its origin at every size.
 */
const face = (i: number, scale: number, more: PersonOptions = {}) =>
  at(bust({ ...people[i % people.length], ...more }, 60), 0, 46 * scale, { scale });
/**
 * The x of a window also picks its passenger, and Math.abs keeps that number from going negative:
 * -112 becomes 112, which wraps to person 16 of 24. Each pane starts 21 to the left of x and is 42
 * wide, so the face at x is in its middle. Panes come before faces, or the glass would cover them.
 * The same drawing is both the bus in the scene and picture 39.
 */
const bus = stack(
  cel(roundRect(-150, -64, 300, 108, 18), '#F2B44C', { inside: line('M-150,22H150', '#E0453A', 9) }),
  [-112, -62, -12, 38, 88].map((x) =>
    stack(
      cel(roundRect(x - 21, -48, 42, 46, 6), '#BFE8F5', { line: 3.5 }),
      at(face(Math.abs(x), 0.28, { mood: 'happy' }), x, -12),
    ),
  ),
  cel(ellipse(-92, 46, 18), '#3D2436', { line: 4 }),
  cel(ellipse(92, 46, 18), '#3D2436', { line: 4 }),
);
/**
 * Unlike face, this reads the crowd without wrapping, so i has to stay below its size; the calls
 * use 2 and 9. The hair colour and the cleaner's outfit come after the spread and so replace what
 * the person had. The undefined in holds keeps the first hand empty and puts the sponge in the
 * second.
 */
const cleaner = (i: number, hair: string) =>
  at(
    bust(
      {
        ...people[i],
        hairColour: hair,
        as: 'cleaner',
        pose: 'wave',
        mood: 'happy',
        holds: [undefined, prop('sponge', 50)],
      },
      84,
    ),
    0,
    60,
    { scale: 0.62 },
  );
/**
 * A dark slot that is used twice: enlarged by 1.25 in the bed, and at its own size behind the five
 * faces of picture 41.
 */
const opening = fill(roundRect(-140, -38, 280, 66, 5), '#4A2B3B');
/**
 * At 352 wide it just spans the opening as the bed shows it, which is 280 times 1.25, or 350.
 * Change one width and the other has to follow.
 */
const panel = cel(roundRect(-176, -36, 352, 68, 5), '#C98A4E', {
  inside: line('M-60,-34V30M58,-34V30M-20,0h20', '#8A5236', 4),
});
/** Folded, with the cap on it. */
const vest = stack(
  cel('M-32,-14L-10,-22L0,-10L10,-22L32,-14L30,30H-30z', '#3F5FA0', {
    line: 4,
    inside: stack(line('M0,-8V30', '#2C4478', 4), fill(ellipse(8, 4, 3.5) + ellipse(8, 18, 3.5), '#FFCB3D')),
  }),
  cel('M-24,-22Q-34,-44 0,-46Q34,-44 24,-22z', '#3F5FA0', { line: 4, inside: fill('M-30,-28H30V-20H-30z', '#2A3050') }),
  fill(ellipse(0, -35, 5), '#FFCB3D'),
);
/**
 * Pictures 43 and 44 are this one value, so an edit here changes both.
 */
const inspector = at(person({ animal: 'cat', as: 'conductor', pose: 'hips', age: 'child', shadow: false }), 0, 62, {
  scale: 0.5,
});
/**
 * The pole is drawn twice, 20 wide in the dark colour and 12 wide in the light one, which leaves
 * an outline of 4 on either side. The ten faces climb it from y 66 in steps of 28 up to -186, left
 * and right by turns, and those at 0, 3, 6 and 9 are shocked because i % 3 is zero there.
 */
const firemen = stack(
  line('M0,-210V90', '#3D2436', 20),
  line('M0,-210V90', '#C9D3E2', 12),
  Array.from({ length: 10 }, (_, i) =>
    at(
      face(i + 3, 0.3, { wears: ['helmet'], as: 'firefighter', mood: i % 3 ? 'happy' : 'shock' }),
      i % 2 ? 26 : -26,
      66 - i * 28,
    ),
  ),
);
/**
 * Both states draw the wardrobe with the same size and colour, so that it doesn't jump when one
 * replaces the other. Open, a dark inside is laid over its front before the faces go in. They rise
 * from y 104 to -104 in steps of 52, and the list of moods needs one entry for each of the five.
 */
const closet = (open: boolean) =>
  open
    ? stack(
        centred(wardrobe({ width: 160, height: 330, colour: '#9FB58F' })),
        fill(roundRect(-66, -146, 132, 276, 6), '#3D2F45'),
        [0, 1, 2, 3, 4].map((i) =>
          at(
            face(i + 5, 0.52, { mood: (['shy', 'happy', 'shock', 'wink', 'calm'] as const)[i] }),
            i % 2 ? 26 : -24,
            104 - i * 52,
          ),
        ),
      )
    : centred(wardrobe({ width: 160, height: 330, colour: '#9FB58F' }));
/**
 * The room behind the glass door, centred on the origin: 292 high, from -146 to 146, the same
 * height as both door pictures. The background, the queue and the door left ajar all use it, so a
 * new size has to be carried over to the doors and to the clip in queue.
 */
const wc = stack(
  fill(roundRect(-70, -146, 140, 292, 4), '#BFE6E2'),
  line(roundRect(-70, -146, 140, 292, 4), '#3D2436', 5),
);
/**
 * Thirteen faces in four rows, starting from person 2, and only the one at index 4 is sick. The
 * clip repeats the rectangle of wc, so nobody sticks out through its walls; wc itself stays
 * outside the clip, which keeps its outline at full width.
 */
const queue = stack(
  wc,
  clipTo(
    pile((i) => face(i + 2, 0.5, { mood: i === 4 ? 'sick' : 'calm' }), [3, 3, 3, 4], 42, 66),
    roundRect(-70, -146, 140, 292, 4),
  ),
);
/**
 * The offsets run from 14 down to 0, so the last card lies in front and exactly at the origin,
 * where the words are centred. The index i % 2 is 0 or 1, so the colour always comes from the pair
 * and C.yellow is not reached.
 */
const tickets = stack(
  [14, 9, 4, 0].map((d, i) =>
    at(cel(roundRect(-44, -28, 88, 56, 5), ['#F7C64A', '#FFE08A'][i % 2] ?? C.yellow, { line: 4 }), d, d),
  ),
  at(words('站票', 24, { colour: '#8A4A12' }), 0, -4),
  at(words('×50', 17, { colour: '#8A4A12' }), 0, 16),
);
/**
 * Exported under its own name and used again in picture 42, between persons 14 and 15, the same
 * two that onTop shows. Their faces are added after it and so lie over its edges.
 */
const label2 = stack(
  cel(roundRect(-30, -34, 60, 68, 5), '#FFFFFF', { line: 4 }),
  fill('M-22,-22h44v12h-44z', '#5CC94C'),
  at(words('2级', 19, { colour: '#3D2436' }), 0, 8),
);
/**
 * Nineteen faces in five rows, moved down by 20 and cut to the bright inner rectangle, so that
 * they stay on the screen and off the dark rim. The clip repeats the numbers of that rectangle and
 * must change with it. Picture 48 is the same drawing at 0.4, about 104 by 152.
 */
const family = stack(
  cel(roundRect(-130, -190, 260, 380, 34), '#4A3A5C', { line: 6 }),
  fill(roundRect(-114, -168, 228, 336, 18), '#FFE3B8'),
  clipTo(
    at(
      pile((i) => face(i, 0.52, { mood: i % 2 ? 'laugh' : 'happy' }), [4, 4, 4, 4, 3], 54, 60),
      0,
      20,
    ),
    roundRect(-114, -168, 228, 336, 18),
  ),
);
/**
 * The two centres, -30 and 30, are repeated in picture 49, where a toddler stands at each. Move
 * one pair and the other must move too.
 */
const sandals = stack([-30, 30].map((x, _i) => cel(ellipse(x, 14, 34, 13), '#4FB3F0', { line: 4 })));
/**
 * Sixteen rays about x, y. Line width, dots and the gap in the middle are all fractions of r, so a
 * rocket keeps its look at any size.
 */
const rocket = (x: number, y: number, r: number, colour: string) =>
  stack(
    Array.from({ length: 16 }, (_, i) => {
      // Steps of an eighth of pi are 22.5 degrees, so sixteen of them close the circle exactly. As
      // y grows downwards, i = 4 points straight down.
      const [dx, dy] = [Math.cos((i * Math.PI) / 8), Math.sin((i * Math.PI) / 8)];
      // Long and short rays take turns. With r = 100 a ray starts at 24 and ends at 100 or 72, and
      // its white dot sits 14 further out, at 114 or 86.
      const far = i % 2 ? r : r * 0.72;
      return stack(
        line(path`M${x + dx * r * 0.24},${y + dy * r * 0.24}L${x + dx * far},${y + dy * far}`, colour, r / 13),
        fill(ellipse(x + dx * (far + r * 0.14), y + dy * (far + r * 0.14), r / 16), '#FFFFFF'),
      );
    }),
  );
/** From outside: the only window in town with a view, and everybody in it. */
const show = stack(
  fill('M0,0H1000V780H0z', gradient(['#1F1F5C', '#4A3F8E'])),
  specks(40, 1000, 260, { colour: '#FFFFFF' }),
  rocket(300, 110, 84, '#FF86AE'),
  rocket(500, 92, 100, '#FFCB3D'),
  rocket(708, 116, 80, '#7FE0D2'),
  cel('M60,214H940V820H60z', '#A8607A'),
  line(
    Array.from({ length: 9 }, (_, i) => path`M60,${270 + i * 62}H940`).join('') +
      Array.from(
        { length: 27 },
        (_, i) => path`M${110 + (i % 9) * 104 + (Math.floor(i / 9) % 2) * 50},${270 + Math.floor(i / 9) * 186}v62`,
      ).join(''),
    '#96526C',
    5,
  ),
  cel(roundRect(40, 196, 920, 30, 8), '#E8C9A0'),
  fill(roundRect(216, 258, 568, 352, 6), '#FFD98A'),
  clipTo(
    at(
      pile(
        (i) => face(i + 3, 0.78, { mood: (['happy', 'shock', 'laugh', 'love', 'wink'] as const)[i % 5] }),
        [7, 8, 7, 8],
        80,
        88,
      ),
      500,
      436,
    ),
    roundRect(216, 258, 568, 352, 6),
  ),
  rod(roundRect(216, 258, 568, 352, 6), '#FFF6E3', 17),
  cel(roundRect(176, 606, 648, 30, 8), '#FFF6E3'),
  at(plaque('限住一人', 42, { colour: C.red }), 312, 732, { turn: -2 }),
);

/** Ten minutes to eight, or as late as one likes. */
const clock = (minute: number, hour: number) =>
  stack(
    cel(ellipse(0, 0, 44), '#4FA3E0'),
    fill(ellipse(0, 0, 34), '#FFFFFF'),
    at(words('12', 15), 0, -24),
    at(words('6', 15), 0, 24),
    at(line('M0,2V-17', INK, 7), 0, 0, { turn: hour }),
    at(line('M0,2V-26', C.red, 5), 0, 0, { turn: minute }),
    fill(ellipse(0, 0, 4), INK),
  );

/**
 * Drawings used under several keys are built once above and shared. The arguments of clock are
 * degrees clockwise from the top, not minutes and hours: ten to eight is -60 for the long hand and
 * 7 × 30 + 25 = 235 for the short one, and eight is 0 and 240. Inside a stack, later parts cover
 * earlier ones: the jar in brushes follows its seven handles to hide their ends, and the curtain
 * follows the shoes so that only what reaches below its hem shows.
 */
export default pictures('f22325', {
  ten: clock(-60, 235),
  eight: clock(0, 240),
  end: framed(show, 0, 0, 1000, 780),
  bg: ownScene(
    '#F3C58E',
    fill(Array.from({ length: 12 }, (_, i) => roundRect(i * 88, 0, 40, 520, 0)).join(''), '#EFB97C'),
    fill('M0,520H1000V780H0z', '#8C5A6A'),
    line('M0,590H1000M0,670H1000M180,520L90,780M420,520L390,780M660,520L710,780M880,520L990,780', '#7A4B5C', 5),
    fill('M0,506H1000V524H0z', '#FFF6E6'),
    put(airConditioner(), 800, 130),
    put(wc, 930, 376),
  ),
  bed: stack(boxBed({ width: 366, colour: '#6FB9F2' }), at(opening, 6, -35, { scale: 1.25 })),
  stool: chair({ colour: '#C98A4E' }),
  night: stack(
    fill('M-200,-140h400v280h-400z', '#2F2F7A'),
    at(specks(22, 400, 200, { colour: '#FFFFFF' }), -200, -140),
    at(skyline(400, '#4A4A96', 3, 0.9), -200, 100),
    fill('M-200,96h400v50h-400z', '#5B5BA8'),
    prop('full-moon', 60, { x: 120, y: -80 }),
  ),
  frame: stack(
    rod(roundRect(-190, -136, 380, 272, 8), '#FFF6E3', 13),
    rod('M0,-134V134', '#FFF6E3', 8),
    cel(roundRect(-216, 134, 432, 22, 6), '#FFF6E3'),
  ),
  bus,
  // Somebody waits behind it.
  curtain: stack(
    [-150, -96, 60, 120].map((x, i) => at(prop('running-shoe', 50, { flip: i % 2 > 0 }), x, 150)),
    cel(
      'M-206,-146H206Q198,0 210,146Q156,158 105,144Q52,158 0,144Q-52,158 -105,144Q-156,158 -210,146Q-198,0 -206,-146z',
      '#E8556A',
      {
        inside: line(
          [-150, -90, -30, 30, 90, 150].map((x) => path`M${x},-146Q${x + 10},0 ${x - 3},150`).join(''),
          '#C23B55',
          6,
        ),
      },
    ),
    rod('M-226,-148H226', '#C98A4E', 10),
  ),
  panel,
  pillow: pillow(112, '#FFF6E3'),
  vest,
  cat1: onFeet(prop('cat', 84)),
  cat2: onFeet(prop('black-cat', 84)),
  rug: rug({ width: 270, height: 66, colour: '#9B78F0' }),
  lid: cel(ellipse(0, 0, 62, 22), '#8FA3C4', { inside: line('M-40,-6H40M-44,6H44', '#5E70AC', 5) }),
  pit: cel(ellipse(0, 0, 62, 22), '#3D2436'),
  shutCloset: closet(false),
  openCloset: closet(true),
  mobile: prop('mobile-phone', 50),
  /** Half of it looks out of his pocket. */
  pocketed: stack(clipTo(prop('mobile-phone', 50), 'M-30,-40H30V8H-30z'), line('M-22,8H22', INK, 6)),
  family,
  shutDoor: centred(door({ width: 146, height: 292, colour: '#8FC3CF', glass: true })),
  ajarDoor: stack(
    wc,
    at(face(6, 0.6, { mood: 'shock' }), 40, 0),
    centred(door({ width: 100, height: 292, colour: '#8FC3CF', glass: true })),
  ),
  host: live('rider', { mood: 'happy', pose: 'sit', armsDo: ['hips', 'up'], shadow: false }),
  rider: live('rider', {
    mood: 'smug',
    pose: 'sit',
    look: 1,
    shows: note(['一人户'], { width: 150, height: 110 }),
  }),
  hats: stack(
    coatStand(),
    prop('rescue-workers-helmet', 62, { x: -34, y: -262, turn: -8 }),
    prop('top-hat', 62, { x: 34, y: -270, turn: 10 }),
    prop('womans-hat', 60, { x: 0, y: -306 }),
  ),
  brushes: stack(
    [C.red, C.blue, C.yellow, C.teal, C.pink, '#9B78F0', C.orange].map((colour, i) =>
      at(
        stack(rod('M0,20V-62', colour, 6), cel(roundRect(2, -64, 13, 24, 3), '#FFFFFF', { line: 3 })),
        i * 7 - 21,
        -12,
        {
          turn: i * 11 - 33,
        },
      ),
    ),
    cel('M-28,-14H28L23,36H-23z', '#8FD6F2'),
    cel(roundRect(-58, 36, 116, 13, 4), '#C98A4E'),
  ),
  // Who has been counted stays: the room fills.
  lookers: stack(
    [-150, -90, -30, 30, 90, 150].map((x, i) => at(face(i + 2, 0.74, { mood: i % 2 ? 'happy' : 'shock' }), x, 0)),
  ),
  onTop: stack([-40, 40].map((x, i) => at(face(14 + i, 0.5, { mood: 'happy' }), x, 0))),
  helmets: stack(
    [0, 1, 2, 3, 4].map((i) => at(face(i + 3, 0.6, { as: 'firefighter', mood: 'happy' }), i * 66 - 132, (i % 2) * 14)),
  ),
  standing: throng(crowd(8, 5), { width: 190, rows: 2, scale: 0.6 }),
  relatives: throng(crowd(6, 11), { width: 150, rows: 2, scale: 0.6 }),
  late: live('landlady', {
    mood: 'love',
    pose: 'sit',
    shadow: false,
    armsDo: [{ to: [-60, 180] }, { to: [70, 190] }],
    holds: [prop('clipboard', 60), undefined],
  }),
  landlady: live('landlady', { mood: 'doubt', pose: 'hold', look: -1, holds: [prop('clipboard', 60), undefined] }),
  36: queue,
  37: cleaner(2, '#43304A'),
  38: cleaner(9, '#A85A36'),
  39: bus,
  41: stack(
    opening,
    [-104, -52, 0, 52, 104].map((x, i) => at(face(i + 11, 0.42, { mood: i === 2 ? 'sleep' : 'happy' }), x, 2)),
  ),
  42: stack(label2, at(face(14, 0.4), -40, 6), at(face(15, 0.4), 40, 6)),
  43: inspector,
  44: inspector,
  45: firemen,
  46: closet(true),
  47: tickets,
  48: at(family, 0, 0, { scale: 0.4 }),
  49: stack(
    sandals,
    [-30, 30].map((x, i) =>
      at(
        person({
          ...people[i],
          age: 'toddler',
          sex: i ? 'f' : 'm',
          hair: i ? 'twin' : 'spiky',
          mood: 'happy',
          shadow: false,
        }),
        x,
        16,
        { scale: 0.3 },
      ),
    ),
  ),
  label2,
  sandals,
  banner: card.gap(
    '#8FC3CF',
    [46, 256],
    [
      '#FFD98A',
      [
        pile((i) => face(i + 1, 0.62, { mood: (['shock', 'happy', 'wink'] as const)[i % 3] }), [4, 3, 4], 58, 62),
        151,
        66,
      ],
      [head({ ...LOOKS.rider, mood: 'smug', look: 1 }), 151, 150, { scale: 0.94 }],
    ],
  ),
});

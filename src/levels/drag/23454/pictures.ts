/** Inside the circus tent, ten minutes before his mother comes to see the bank. */
import {
  at,
  banknote,
  bulbs,
  bust,
  C,
  card,
  cel,
  changing,
  clock,
  ellipse,
  fill,
  guest,
  head,
  INK,
  line,
  ownScreen,
  path,
  person,
  pictures,
  plaque,
  polygon,
  prop,
  rod,
  roundRect,
  sofa,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the roof and the tent door, so that the door looks cut from the same canvas.
 */
const RED = '#EF6A62';
/**
 * The cloth between the red stripes: it is painted first, and the stripes leave it showing.
 */
const CREAM = '#FFF1D6';
/** From the sawdust up at the benches: the way in lies under the third row. */
const ROWS = [835, 773, 710, 647];
/**
 * The eleven stripes fan out from one point at 500,60. At the lower edge each is 140 wide and they
 * start 280 apart, so the cream gaps are just as wide. ROWS is copied before reverse, which would
 * otherwise turn the array itself round. Painting runs from the highest bench, 647, down to 835,
 * so a nearer bench overlaps the one behind it, and 4 - i labels them 4排 down to 1排. Ring wall and
 * sawdust come last and cover the foot of the front row.
 */
const tent = ownScreen(
  CREAM,
  Array.from({ length: 11 }, (_, i) => fill(polygon([500, 60], [-1000 + i * 280, 640], [-860 + i * 280, 640]), RED)),
  at(bulbs(900, 60), 500, 440),
  [...ROWS]
    .reverse()
    .map((y, i) =>
      stack(
        fill(path`M0,${y}H1000v66H0z`, i % 2 ? '#8E2B3C' : '#9C3042'),
        cel(roundRect(-20, y - 10, 1040, 26, 6), '#D9484F'),
        at(plaque(`${4 - i}排`, 18, { colour: '#FFE7A8' }), 622, y + 36),
      ),
    ),
  cel('M-20,900H1020V970H-20z', '#B8324A', {
    inside: fill(Array.from({ length: 14 }, (_, i) => ellipse(20 + i * 74, 936, 13)).join(''), C.yellow),
  }),
  fill('M0,970H1000V1750H0z', '#E9BE84'),
  fill(
    [ellipse(200, 1025, 60, 8), ellipse(620, 1065, 80, 9), ellipse(800, 1135, 60, 8), ellipse(420, 1175, 90, 9)].join(
      '',
    ),
    '#D9A968',
  ),
);
/**
 * One look for two pictures: the face in the slit of the tent door and the mother on the sofa.
 * Both spread it, so a change here keeps them the same woman. Without as const the values would
 * widen to plain strings.
 */
const MUM = { sex: 'f', age: 'old', hair: 'bun', outfit: 'flowered' } as const;
/** A ticket for every Saturday; they hang from her hand. */
const stubs = stack(
  Array.from({ length: 9 }, (_, i) =>
    at(
      cel(roundRect(-22, 0, 44, 34, 4), ['#FFE08A', '#FFB9CC', '#BFE8F7'][i % 3] ?? C.red, {
        line: 3.5,
        inside: stack(at(words('周六', 15), 0, 16), line('M-22,2H22', '#8A3226', 3)),
      }),
      Math.sin(i * 0.9) * 9,
      i * 31 + 8,
      { turn: Math.cos(i * 0.9) * -12 },
    ),
  ),
);
/** Worn in the middle. */
const seat = stack(
  cel('M-62,-6Q-60,-30 -30,-26Q0,-12 30,-26Q60,-30 62,-6Q64,12 40,12H-40Q-64,12 -62,-6z', '#7FB85A', {
    inside: line('M-44,-20V10M-22,-18V10M0,-12V10M22,-18V10M44,-20V10', '#FFD95E', 6),
  }),
);
/** From the knot down to the sawdust. */
const tie = stack(
  cel('M-15,14L-46,220Q-50,262 -20,270Q40,284 92,262L128,284L120,236Q70,246 46,224L15,14z', '#3F6FD8', {
    inside: line(
      'M-40,70L40,30M-50,120L50,74M-56,170L60,118M-60,224L70,160M-30,280L60,210M30,290L90,230',
      '#FFD34F',
      12,
    ),
  }),
  cel('M-18,-8H18L12,18H-12z', '#3F6FD8'),
);
/**
 * The ink stroke comes after the pig, so that it lies on top of it like a slot for coins.
 */
const piggy = stack(prop('pig', 104), line('M-12,-30H16', INK, 7));
/**
 * A safe that still has the elephant's ears, eyes and trunk, so one sees what it was before. The
 * ears come first and tuck in behind the box; the dial comes last and covers the root of the
 * trunk. The same drawing serves thing 3 and the banner.
 */
const safe = stack(
  cel('M-88,-40C-140,-96 -150,20 -88,24z', '#B9BFD2'),
  cel('M88,-40C140,-96 150,20 88,24z', '#B9BFD2'),
  cel(roundRect(-84, -84, 168, 168, 16), '#8E9BBE', { inside: line(roundRect(-66, -66, 132, 132, 10), '#6F7DA6', 6) }),
  fill([ellipse(-28, -28, 8, 10), ellipse(28, -28, 8, 10)].join(''), INK),
  rod('M0,0C4,40 -34,46 -40,80', '#B9BFD2', 18, { line: 5 }),
  cel(ellipse(0, 2, 24), C.yellow, { line: 3, inside: line('M-18,2h36M0,-16v36', '#B07A1E', 4) }),
);
/**
 * True gives the cash machine, false the circus cannon. The machine keeps a pair of brown wheels
 * from its former life. Its three notes tumble out in steps: at -14,-6 turned by -12, at 2,16
 * turned by 4, and at 18,38 turned by 20. The cannon's barrel is tilted by -32 and goes down
 * before the wheel, which hides its rear end.
 */
const cannon = (isBank: boolean) =>
  isBank
    ? stack(
        cel(roundRect(-62, -120, 124, 170, 12), '#4F8FD8'),
        cel(roundRect(-46, -104, 92, 56, 6), '#CFF3FF', { line: 3 }),
        prop('atm-sign', 44, { y: -76, line: 2 }),
        cel(roundRect(-40, -34, 80, 14, 5), '#2F3F77', { line: 3 }),
        [0, 1, 2].map((i) => at(banknote('100', { width: 56 }), -14 + i * 16, -6 + i * 22, { turn: -12 + i * 16 })),
        cel(ellipse(-44, 44, 20), '#7A4632'),
        cel(ellipse(44, 44, 20), '#7A4632'),
      )
    : stack(
        at(cel(roundRect(-30, -36, 140, 72, 26), '#5A5F86', { inside: line('M70,-40v80', '#FFCB3D', 9) }), 0, -24, {
          turn: -32,
        }),
        cel(ellipse(-6, 20, 40), '#C9503F', { inside: line('M-46,20h80M-6,-20v80', '#8A3226', 6) }),
      );
/**
 * Both states of thing 5 stand on this pole, so it stays put when the hoop turns into a clock. It
 * begins at y 60, just inside the hoop's radius of 62, and so leaves no gap.
 */
const stand = stack(rod('M0,60V150', '#8A5A3C', 12), cel(ellipse(0, 152, 46, 12), '#8A5A3C'));
/**
 * Ten flames at steps of 0.628, a tenth of a full turn in radians, close the circle evenly. The
 * first lies at 62,-8 and the sixth at about -62,-8. The 8 lifts every flame a little above the
 * hoop's own line. Another number of flames needs another step.
 */
const ring = (isClock: boolean) =>
  stack(
    stand,
    isClock
      ? at(clock({}), 0, 0, { scale: 1.25 })
      : stack(
          line(ellipse(0, 0, 62), '#7A3226', 16),
          Array.from({ length: 10 }, (_, i) =>
            prop('fire', 46, { x: Math.cos(i * 0.628) * 62, y: Math.sin(i * 0.628) * 62 - 8, line: 3 }),
          ),
        ),
  );
/**
 * The boss is as tall as the man on stilts was: his trousers reach up to -262, the stilts to -230,
 * and both stand on y 0. The trousers are a single shape with a notch up to -200 between the legs.
 * His bust is drawn after them and hides the waistband.
 */
const stilts = (isBoss: boolean) =>
  isBoss
    ? stack(
        cel(polygon([-36, -262], [36, -262], [42, 0], [6, 0], [0, -200], [-6, 0], [-42, 0]), '#3B3350'),
        cel(ellipse(-24, -2, 28, 11), '#241E38'),
        cel(ellipse(24, -2, 28, 11), '#241E38'),
        at(bust({ as: 'groom', age: 'old', mood: 'smug', wears: ['moustache', 'bowTie', 'glasses'] }, 110), 0, -240, {
          scale: 0.62,
        }),
      )
    : stack(
        rod('M-22,0V-230M22,0V-230', '#F0B25C', 9),
        at(person({ outfit: 'sport', hair: 'spiky', mood: 'scared', pose: 'bar', shadow: false }), 0, -170, {
          scale: 0.6,
        }),
      );
/**
 * Ropes and board are the same in both states; the artist becomes a window cleaner, and pane,
 * sponge and bucket join him. The spread keeps the two looks apart, so that the cleaner gets no
 * swimsuit or bun. Inside a spread the strings would widen, hence as const on each. For the
 * trapeze the last part is simply false. The ropes run up to -460, so the picture reaches far
 * above its origin.
 */
const swing = (isWork: boolean) =>
  stack(
    line('M-40,-460V-24M40,-460V-24', INK, 5),
    cel(roundRect(-52, -30, 104, 12, 5), WOOD.rail),
    at(
      person({
        pose: isWork ? 'wave' : 'cheer',
        ...(isWork
          ? { as: 'cleaner' as const }
          : { sex: 'f' as const, outfit: 'swimsuit' as const, hair: 'bun' as const }),
        mood: isWork ? 'calm' : 'laugh',
        shadow: false,
      }),
      0,
      62,
      { scale: 0.44 },
    ),
    isWork && [
      line('M66,-460V-116M136,-460V-116', INK, 4),
      cel(roundRect(56, -120, 90, 120, 6), '#BFEBFF', { inside: line('M70,-100l40,-10M70,-70l60,-16', '#FFFFFF', 6) }),
      prop('sponge', 34, { x: 62, y: -70, line: 3 }),
      prop('bucket', 44, { x: -44, y: 6, line: 3 }),
    ],
  );
/** Somebody is early. */
const slit = 'M-8,-206Q-40,-110 -34,0H34Q40,-110 8,-206z';
/**
 * The stripes are 24 wide and 48 apart, and they are taller than the door, so they have to be
 * drawn inside its outline. The same goes for the head: it sits inside the slit, and what is wider
 * than the opening does not show.
 */
const tentDoor = stack(
  cel('M-84,0V-190Q0,-240 84,-190V0z', CREAM, {
    inside: stack([-60, -12, 36].map((x) => fill(polygon([x, -240], [x + 24, -240], [x + 24, 0], [x, 0]), RED))),
  }),
  cel(slit, '#4A2A40', { inside: at(head({ ...MUM, mood: 'smug' }), 4, -104, { scale: 0.66 }) }),
);
/**
 * The sole lies over the upper and covers its flat lower edge. The toe points to the left.
 */
const bigShoe = stack(
  cel('M-60,0C-70,-40 -10,-40 -2,-64H34V0z', C.red),
  cel(roundRect(-66, -4, 104, 14, 6), C.yellow),
  line('M2,-44l20,6M-4,-32l22,6', '#FFFFFF', 5),
);
/**
 * Base and glass have the same measures as in the popcorn machine below, so at the change only
 * colours and contents differ. The notes zigzag between x -14 and 12 while sinking by 17, and turn
 * by 40 more each time.
 */
const notes = stack(
  cel(roundRect(-50, 20, 100, 50, 6), '#3F8F86'),
  cel(roundRect(-46, -60, 92, 84, 8), '#D9F5FF'),
  [0, 1, 2, 3].map((i) => at(banknote('100', { width: 46 }), -14 + (i % 2) * 26, -40 + i * 17, { turn: i * 40 })),
);
/**
 * Keep these two boxes in step with those of notes above, or the machine will jump when it
 * changes.
 */
const popcorn = stack(
  cel(roundRect(-50, 20, 100, 50, 6), C.red),
  cel(roundRect(-46, -60, 92, 84, 8), '#FFF6D6'),
  prop('popcorn', 66, { y: -14, line: 3 }),
);

/**
 * The keys are the names by which the scene asks for its pictures. In changing, each number
 * belongs to the thing of that number in the scene: the first picture is the circus, the second
 * what it passes for at the bank, such as the elephant and then the safe for 3. Bg and hall are
 * the same tent, so the closing scene plays in the same place. The springs under the sofa are five
 * strokes of 9, 45 high, while the sofa is raised by 40, so their tips vanish behind it.
 */
export default pictures('f23454', {
  bg: tent,
  token: banknote('100', { width: 76 }),
  banner: card.whole(
    card.ground('floor', '#3F9F8A'),
    head({ hair: 'curly', hairColour: 'red', wears: ['partyHat', 'clown', 'clownNose'], mood: 'scared', look: 1 }),
    { x: 84, y: 86, scale: 0.76 },
    [tie, 84, 140, { scale: 0.8 }],
    [safe, 218, 106, { scale: 0.8 }],
  ),
  clown: guest('小丑', { as: 'clown', mood: 'shock', pose: 'cover' }),
  hall: tent,
  sofa: stack(
    [-130, -44, 44, 130].map((x) => line(path`M${x - 14},0l28,-9l-28,-9l28,-9l-28,-9l28,-9`, '#6F7DA6', 7)),
    at(sofa({ width: 400, colour: '#8A4F36' }), 0, -40),
  ),
  mum: guest('妈妈', {
    ...MUM,
    wears: ['clownNose'],
    mood: 'laugh',
    pose: 'sit',
    look: 1,
    armsDo: [undefined, 'up'],
    holds: [undefined, stubs],
  }),
  banker: guest('小丑', { as: 'clown', mood: 'scared', look: -1, armsDo: ['cheeks', undefined] }),
  tie,
  seat,
  piggy,
  ...changing({
    1: [
      stack(
        cel(polygon([-34, 0], [34, 0], [44, 50], [-44, 50]), '#4FB3F0'),
        cel(ellipse(0, -22, 24), C.red, { inside: fill(ellipse(-8, -30, 7, 5), '#FFFFFF') }),
      ),
      stack(
        cel(polygon([-34, 0], [34, 0], [44, 50], [-44, 50]), '#4FB3F0'),
        cel(roundRect(-30, -24, 60, 26, 5), C.red),
        cel('M-10,-24C-16,-50 -22,-70 0,-74C22,-70 16,-50 10,-24z', '#8A3226'),
      ),
    ],
    2: [
      stack(
        cel(polygon([-64, 0], [64, 0], [80, 62], [-80, 62]), '#4FB3F0', { inside: line('M-72,30H72', C.yellow, 12) }),
        at(
          person({ animal: 'lion', outfit: 'onesie', colour: '#F5BE58', pose: 'squat', mood: 'angry', shadow: false }),
          0,
          4,
          { scale: 0.62 },
        ),
      ),
      guest('狮子', { animal: 'lion', outfit: 'guard', wears: ['police'], pose: 'salute' }),
    ],
    3: [prop('elephant', 190), safe],
    4: [cannon(false), cannon(true)],
    5: [ring(false), ring(true)],
    6: [popcorn, notes],
    7: [
      stack(
        cel(ellipse(0, 0, 84, 22), '#3F5FA8'),
        line('M-66,12v38M66,12v38M0,20v38', INK, 9),
        line(ellipse(0, 0, 84, 22), C.yellow, 7),
      ),
      sofa({ width: 200, colour: '#7A4632' }),
    ],
    8: [
      stack(
        prop('monkey', 110),
        [
          [-50, -70],
          [0, -96],
          [50, -70],
        ].map(([x = 0, y = 0], i) => cel(ellipse(x, y, 15), [C.red, C.yellow, C.blue][i] ?? C.red, { line: 3 })),
      ),
      stack(
        at(bust({ animal: 'monkey', as: 'clerk', mood: 'calm', pose: 'hold' }, 110), 0, -38, { scale: 0.62 }),
        cel(roundRect(-72, -44, 144, 60, 8), '#C98A4E'),
        [-40, -14, 12, 38].map((x, i) =>
          Array.from({ length: i + 2 }, (_, k) => cel(ellipse(x, -48 - k * 9, 13, 6), C.yellow, { line: 2.5 })),
        ),
      ),
    ],
    9: [
      prop('ph:beach-ball', 84, { tint: '#FF5C6A' }),
      stack(
        line('M0,40v30M-30,72h60', INK, 12),
        prop('globe-showing-asia-australia', 96, { y: -10 }),
        line('M-52,-30A56,56 0 0 0 20,44', '#C98A4E', 6),
      ),
    ],
    10: [bigShoe, stack(prop('mans-shoe', 110), prop('sparkles', 40, { x: 44, y: -34, line: 3 }))],
    11: [stilts(false), stilts(true)],
    12: [
      stack(prop('seal', 120), cel(ellipse(-34, -82, 24), C.orange)),
      stack(
        prop('seal', 120),
        cel('M-52,2L34,50L44,34L-38,-14z', '#E8455E'),
        prop('bellhop-bell', 50, { x: -34, y: -82, line: 3 }),
      ),
    ],
    13: [swing(false), swing(true)],
    14: [
      tentDoor,
      stack(
        cel(roundRect(-90, -206, 180, 206, 6), '#8E9BBE'),
        cel(roundRect(-78, -186, 76, 186, 4), '#CFF3FF', { line: 3 }),
        cel(roundRect(2, -186, 76, 186, 4), '#CFF3FF', { line: 3 }),
        line('M-64,-150l40,-26M-64,-110l54,-36M18,-150l40,-26', '#FFFFFF', 7),
        prop('savings-bank', 54, { y: -226 }),
      ),
    ],
  }),
});

/** The old yard at noon in May: washing day, and everything smells of honey. */
import {
  at,
  bee,
  beeHelmet,
  cel,
  creature,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  line,
  live,
  type Mood,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  standing,
  words,
} from '../../../../kit/index.ts';

/**
 * Each spot is x, y and radius. The bubbles have an outline of their own and are drawn in the
 * given order, so a later one overlaps its neighbour; the order decides which edges show.
 */
const foam = (...spots: [number, number, number][]): Drawing =>
  stack(spots.map(([x, y, r]) => cel(ellipse(x, y, r), '#FFFFFF', { line: 3, ink: '#9CC4E8', shade: '#DCEBFA' })));
/**
 * Like foam, but bluish and with a glint at the upper left. The glint scales with the bubble and
 * stays inside it: a radius of 24 gives one of 6, about 7 to the left and 8 up.
 */
const froth = (...spots: [number, number, number][]): Drawing =>
  stack(
    spots.map(([x, y, r]) =>
      stack(
        cel(ellipse(x, y, r), '#E4F6FF', { line: 4, ink: '#6FAFD8' }),
        fill(ellipse(x - r * 0.3, y - r * 0.35, r * 0.25), '#FFFFFF'),
      ),
    ),
  );
/**
 * The shadow comes first and the additions last, so those lie on the fur. The shadow grows with
 * the size, 340 for a dog of 400, but the additions do not: their positions must be chosen for the
 * size passed in.
 */
const dogWith = (size: number, ...more: Drawing[]) => stack(groundShadow(size * 0.85), standing('dog', size), ...more);
/**
 * The foam is placed for a size of 146. The ground is at y 0, and scene.ts relies on that: it
 * hangs this picture 62 below the middle of a body 124 high, which puts the paws on its lower
 * edge.
 */
const dog = dogWith(
  146,
  foam([46, -82, 13], [62, -70, 10], [-38, -122, 12], [18, -124, 13], [-22, -130, 15], [2, -134, 17], [-12, -152, 13]),
);
/**
 * Stands on y 0 as well; its body in scene.ts is 112 high and the picture hangs 56 below the
 * middle. The flip is applied to the animal alone.
 */
const poodle = stack(groundShadow(96), standing('poodle', 124, { flip: true }));
/** Inspectors wear helmets. */
const inspector = (size: number, mood: Mood, holds?: Drawing) =>
  bee({ size, mood, look: -1, hat: beeHelmet(), ...(holds && { holds }) });
/**
 * One picture for all three kinds of bee that fly and for the one in the soap bubble, so a change
 * here shows in each of them.
 */
const flying = inspector(72, 'doubt');
/**
 * Five rounded rings, each 30 high and set 22 to 30 apart, so they overlap or touch and leave no
 * gap. The branch is drawn first and vanishes behind the top ring.
 */
const hive = stack(
  line('M-30,-100Q60,-84 150,-112M0,-94V-60', '#7A4632', 12),
  [
    [0, -48, 34],
    [0, -22, 50],
    [0, 8, 54],
    [0, 36, 44],
    [0, 58, 28],
  ].map(([x = 0, y = 0, w = 0]) => cel(roundRect(x - w, y - 15, w * 2, 30, 15), '#F2B544')),
  fill(ellipse(0, 14, 15, 17), '#5A3A2C'),
);
/**
 * Shown at 1.5 times this size in the yard, where the foam lies over it.
 */
const bottle = stack(prop('lotion-bottle', 116), prop('honey-pot', 38, { y: 20 }));
/**
 * The same bottle, large enough to read, with the honey crossed out. ellipse gives path text, so
 * the ring and the bar are joined into one line; the bar ends about 37 from the centre, right on
 * the ring.
 */
const label = stack(
  prop('lotion-bottle', 210),
  cel(ellipse(0, 34, 42), '#FFF6E3', { line: 4 }),
  prop('honey-pot', 56, { y: 34 }),
  line(`${ellipse(0, 34, 37)}M-26,8L26,60`, '#D8402F', 9),
);
/**
 * The back of the basin. The front is a separate picture, so that raft and crocodile can be placed
 * between the two and seem to be in the water.
 */
const pool = (inside: Drawing) => cel(roundRect(-300, -30, 600, 62, 28), '#5CC8EE', { inside });

/**
 * The queue is drawn from the hive towards the dog, from size 88 up to 206, so the nearest
 * inspector covers those behind. Its golden trail is one curve drawn twice, wide and then narrow;
 * String and Number are needed because each pair mixes a colour with a width. Bench legs and cart
 * wheels end at or near y 0, the ground line that scene.ts puts on the floor.
 */
export default pictures('f30002', {
  bg: scene(place('lane.yard', { size: 'full', without: ['bench'] })),
  yanLi: live('yanLi', { mood: 'shock', pose: 'cheeks', look: 1, wears: ['neckTowel'] }),
  dog: creature('保安', dog),
  poodle: creature('卷毛', poodle),
  hive,
  bee: flying,
  /** The nearest one is already at work. */
  queue: stack(
    // What they follow: it rises from his fur to the hive.
    [
      ['#FFC53D', 34],
      ['#FFE08A', 14],
    ].map(([colour, width]) =>
      line('M-306,244Q-352,180 -316,120T-214,40T-96,-20T-6,-60', String(colour), Number(width), { opacity: 0.75 }),
    ),
    at(inspector(88, 'smug'), 26, -14),
    at(inspector(118, 'sleep'), -34, 10),
    at(inspector(150, 'doubt', prop('clipboard', 84)), -118, 48),
    at(inspector(206, 'doubt', prop('magnifying-glass-tilted-left', 110, { x: -34, y: -4 })), -226, 154),
  ),
  second: stack(
    at(groundShadow(100), 0, 46),
    cel(roundRect(-50, -42, 100, 88, 6), '#D99A57', { inside: line('M-50,-18H50', '#B5763F', 4) }),
    at(words('第二瓶', 25), 0, 2),
    at(words('半价', 27, { colour: '#D8402F' }), 0, 30),
  ),
  bench: stack(
    at(groundShadow(320), 0, 0),
    [-1, 1].map((side) => cel(roundRect(side * 122 - 11, -46, 22, 48, 5), '#B5763F')),
    cel(roundRect(-155, -58, 310, 22, 8), '#E2A05E', { inside: line('M-140,-50H60M-40,-44H140', '#B5763F', 3) }),
  ),
  plank: cel(roundRect(-125, -9, 250, 18, 6), '#D99A57', { inside: line('M-100,-2H20M-30,4H102', '#A8673A', 3) }),
  pool: pool(fill('M-300,-40h600v80h-600z', '#8EDCF6')),
  front: stack(
    cel(
      'M-300,-16Q-300,34 -262,34H262Q300,34 300,-16Q280,-4 260,-16T220,-16T180,-16T140,-16T100,-16T60,-16T20,-16T-20,-16T-60,-16T-100,-16T-140,-16T-180,-16T-220,-16T-260,-16T-300,-16z',
      '#5CC8EE',
      {
        inside: stack(
          [-240, -170, -100, -30, 40, 110, 180, 250].map((x, i) =>
            fill(ellipse(x, 12, 13), i % 2 ? '#FFCB3D' : '#FF86AE'),
          ),
        ),
      },
    ),
  ),
  crocodile: prop('crocodile', 96),
  soap: stack(
    fill(ellipse(0, 0, 40), '#DFF6FF', { opacity: 0.5 }),
    line(ellipse(0, 0, 40), '#FFFFFF', 5),
    line('M-22,-16q6,-10 16,-12', '#FFFFFF', 6),
  ),
  cart: stack(
    cel(roundRect(-135, -72, 270, 26, 8), '#E8455E', { inside: line('M-120,-62H110', '#FF8A9A', 4) }),
    line('M-132,-60q-30,-4 -44,-34', '#3D2436', 8),
    [-88, 88].map((x) => stack(cel(ellipse(x, -26, 26), '#4A4763'), cel(ellipse(x, -26, 10), '#FFCB3D', { line: 3 }))),
  ),
  balloon: stack(line('M0,32V62', '#3D2436', 3), prop('balloon', 72)),
  bone: prop('bone', 64, { turn: 45 }),
  hedgehog: prop('hedgehog', 64),
  bottle,
  foam: foam([-60, 20, 34], [-20, -30, 44], [30, -10, 40], [60, 26, 30], [0, 30, 38], [-40, -60, 24], [36, -64, 26]),
  /** In the third round they are a public office: a line is what one queues along. */
  sign: stack(
    line('M-44,-70V-30M44,-70V-30', '#7A4632', 6),
    cel(roundRect(-72, -36, 144, 92, 8), '#FFF6E3', { inside: line(roundRect(-64, -28, 128, 76, 5), '#F2B544', 5) }),
    at(words('查香波', 32, { colour: '#D8402F' }), 0, -8),
    at(words('沿线排队', 27), 0, 28),
  ),
  flower: prop('blossom', 34),
  vain: creature('保安', dogWith(400, prop('hibiscus', 104, { x: -104, y: -352 }))),
  /** There is honey on the label, and only there. */
  caught: live('yanLi', {
    mood: 'angry',
    look: -1,
    armsDo: [{ to: [-84, 220] }, 'hips'],
    holds: [at(label, -12, -46, { turn: -10, scale: 0.6 }), undefined],
    wears: ['neckTowel'],
  }),
  /** Who wants to know for certain has to lick. */
  taster: stack(
    bee({ size: 330, mood: 'sick', look: -1, hat: beeHelmet(), face: { mouth: 'small' } }),
    // Wet fur, from the eye up to where the tongue is now.
    line('M-206,252Q-212,226 -190,196', '#BFEAFF', 40),
    line('M-214,250Q-216,232 -204,212', '#FFFFFF', 7),
    cel('M-122,40Q-96,28 -70,40Q-66,120 -116,180Q-146,226 -186,216Q-216,200 -196,166Q-130,120 -122,40z', '#FF86AE', {
      shade: '#E8608F',
      inside: line('M-96,60Q-104,130 -172,190', '#D9507F', 5),
    }),
    line('M-128,40Q-96,24 -64,40', '#3D2436', 8),
    cel('M-236,268q-13,22 0,30q13,-8 0,-30z', '#9FDCFA', { line: 3 }),
    froth([-186, 6, 24], [-226, -44, 34], [-190, -104, 20], [-238, -140, 13]),
  ),
  inspector1: at(inspector(170, 'doubt', prop('clipboard', 96)), 0, 0, { flip: true }),
  /** Has seen enough. */
  inspector2: at(inspector(150, 'sad', prop('briefcase', 92, { y: 14 })), 0, 0, { flip: true }),
  pen: prop('pencil', 56, { turn: 8 }),
  banner: poster(
    '#7CCBEA',
    'rays',
    [dog, 150, 176],
    [at(inspector(112, 'doubt'), 0, 0, { flip: true }), 56, 66],
    [inspector(104, 'smug'), 244, 72],
  ),
});

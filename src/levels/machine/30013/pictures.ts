/** The foot of a bowl of rice, seen by people as large as its grains; the steam is the weather. */
import {
  at,
  C,
  type CastName,
  cel,
  cloud,
  ellipse,
  fill,
  framed,
  gradient,
  INK,
  line,
  live,
  mini,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  poster,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * These are the 27 points of ground in the level's options with the sign of y reversed, since
 * drawings count downwards: the ground point -254, 15 is -254, -15 here. Whoever reshapes the
 * mountain has to change both, or the picture no longer fits the rice that is dug. The dip at 0,
 * -282 between two peaks at -330 is the hollow above which the balls of each round start. The
 * closing z draws the flat foot from 335, 180 back to -335, 180. The banner shows the same outline
 * at half size.
 */
const HEAP =
  'M-335,180L-322,130L-303,85L-270,40L-254,-15L-222,-70L-205,-120L-176,-170L-163,-216L-128,-262L-119,-292L-92,-322L-76,-330L0,-282L76,-330L92,-322L119,-292L128,-262L163,-216L176,-170L205,-120L222,-70L254,-15L270,40L303,85L322,130L335,180z';

/**
 * The white is drawn in relative curves whose steps add up to nothing, 40 + 66 + 92 to the right
 * and 70 + 84 + 44 back, so it ends where it began; a changed step has to be made good in another.
 * turnedPicture repeats this outline by hand and has the same scale of 1.72 as eggPicture, which
 * makes both sides about 341 wide. Change them together, or the egg alters its shape when it is
 * turned.
 */
const egg = stack(
  cel('M-100,4q-6,-24 40,-20q30,-16 66,-4q84,-8 92,16q-6,22 -70,18q-50,12 -84,2q-40,4 -44,-12z', '#FFFFFF'),
  cel(ellipse(-6, -4, 34, 15), '#FFB52E'),
);
/**
 * Centred on its origin with radius 17, so it can roll without wobbling. The three spots are
 * joined into one path and filled at once; the farthest reaches about 12 from the middle and stays
 * within the edge. Unscaled it is 34 across, less than the 44 between the two balls of the second
 * round, so their pictures start apart. realBowl draws it at 1.5, with radius 25.5.
 */
const meatball = cel(ellipse(0, 0, 17), '#9A5A3A', {
  inside: fill([ellipse(-5, -6, 4), ellipse(7, 4, 3), ellipse(-4, 8, 3)].join(''), '#C98A5A'),
});
/**
 * The S mirrors the control point before it, so the right half repeats the left. lid draws two
 * more arches inside this one by hand: half the width goes from 366 over 352 to 338, and the top
 * from -396 over -382 to -366. The dashed line thus runs along the middle of a white rim 28 wide,
 * and a new size has to go into all three. They end at 330, where the background's table begins.
 * The knob is drawn before the dome, which hides its lowest 10.
 */
const DOME = 'M-366,330V-50C-366,-260 -210,-396 0,-396S366,-260 366,-50V330z';
/** Seen from within it is the sky, with the clouds that rise from the rice. */
const lid = stack(
  cel(ellipse(0, -412, 44, 26), '#3F6FC8'),
  cel(DOME, '#FFFFFF'),
  line('M-352,330V-50C-352,-250 -204,-382 0,-382S352,-250 352,-50V330', '#3F6FC8', 8, { dash: '22 14' }),
  cel('M-338,330V-50C-338,-240 -196,-366 0,-366S338,-240 338,-50V330z', '#D8F1FF', {
    inside: stack(
      fill('M-340,-370H340V330H-340z', gradient(['#7CC6F5', '#D8F1FF', '#FFF0D8'])),
      at(cloud('#FFFFFF'), -190, -190, { scale: 0.8 }),
      at(cloud('#FFFFFF'), 250, -130, { scale: 0.8 }),
      at(cloud('#FFFFFF'), 10, 20, { scale: 1.7 }),
      line('M-130,-326Q-240,-270 -290,-170', '#FFFFFF', 12, { opacity: 0.6 }),
    ),
  }),
);
/** On the slope, with a small bowl of one's own on the back. */
const climber = (name: CastName, mood: PersonOptions['mood'], colour: string) =>
  live(name, {
    mood,
    look: 1,
    side: 'right',
    pose: 'climb',
    shadow: false,
    wears: [
      ['backpack', colour],
      ['beanie', colour],
    ],
  });
/** Who cannot any more. */
const full = (name: CastName, mood: PersonOptions['mood']) =>
  live(name, { mood, pose: 'floor', weight: 1, armsDo: [{ to: [-34, 74] }, { to: [34, 74] }], shadow: false });

/**
 * Order and spacing carry much of this. In realBowl the front wall comes last, so it covers the
 * lower edge of the rice and whatever hangs over it. The grains in hollow are scattered by
 * remainders, not by chance: the first lies at -210, -100, where the slope is about 212 from the
 * middle, so a wider spread would put grains outside the rice. The rack has 15 rods 49 apart, from
 * -343 to 343, which ends them just inside its posts at 346. bowlPicture is 88 wide, and bowls
 * that stand 100 apart keep a gap of 12 at that size.
 */
export default pictures('f30013', {
  /** The sky is a little too round: it is the inside of a lid. */
  bg: framed(
    stack(
      fill('M-500,-875h1000v1750h-1000z', '#F3D9B8'),
      line(
        'M-500,-440H500M-500,-350H500M-500,-260H500M-340,-875V330M-250,-875V330M250,-875V330M340,-875V330',
        '#FBEBD3',
        6,
      ),
      lid,
      fill('M-500,330h1000v545h-1000z', '#D9965A'),
      line('M-500,330H500', INK, 7),
      [380, 430, 490].map((y) => line(path`M-500,${y}H500`, '#C9824A', 5)),
      cel('M-300,376h600l-20,34h-560z', '#B5703F'),
    ),
    -500,
    -875,
    1000,
    1750,
  ),
  flag: stack(
    rod('M0,0V-112', '#C98A4E', 6),
    cel('M2,-112H96L80,-84L96,-56H2z', C.red),
    at(words('就一碗', 23, { colour: '#FFFFFF' }), 40, -83),
  ),
  rope: line('M-196,-196Q-216,-110 -236,-74T-284,48T-322,136', '#C8364A', 8),
  hollow: stack(
    fill(HEAP, '#D9C9AE'),
    Array.from({ length: 60 }, (_, i) =>
      fill(ellipse(((i * 0.618) % 1) * 420 - 210, ((i * i * 0.377) % 1) * 260 - 100, 9, 5), '#C9B692'),
    ),
  ),
  horizon: ownScreen('#F3D9B8'),
  board: cel('M-640,0H640V500H-640z', '#D9965A', {
    inside: line('M-640,60H640M-640,150H640M-640,260H640', '#C9824A', 5),
  }),
  /** As wide as the bowl; its knob is the origin, and one looks into it from below. */
  sky: stack(
    cel(ellipse(0, 0, 30, 42), '#3F6FC8'),
    cel('M16,-46C40,-190 120,-300 226,-316V316C120,300 40,190 16,46z', '#FFFFFF', {
      inside: line('M66,-240Q-20,0 66,240', '#3F6FC8', 9, { dash: '22 14' }),
    }),
    cel(ellipse(226, 0, 148, 318), '#FFFFFF'),
    cel(ellipse(232, 0, 126, 290), '#7CC6F5', {
      inside: stack(
        fill('M90,-300H380V300H90z', gradient(['#7CC6F5', '#D8F1FF', '#FFF0D8'])),
        at(cloud('#FFFFFF'), 190, -160, { scale: 0.7 }),
        at(cloud('#FFFFFF'), 300, -60, { scale: 0.8 }),
        at(cloud('#FFFFFF'), 200, 60, { scale: 1.1 }),
      ),
    }),
  ),
  moon: live('grandma', { mood: 'wink', look: 1, shadow: false, armsDo: [undefined, { to: [128, 222] }] }),
  /** The real one: those who ate the mountain are as high as its foot. */
  realBowl: stack(
    cel('M-110,250H110L124,300H-124z', '#FFFFFF', { inside: line('M-130,284H130', '#3F6FC8', 10) }),
    cel(ellipse(0, 0, 362, 52), '#E4ECF8'),
    cel('M-334,8C-300,-40 -190,-62 -90,-72C10,-84 120,-76 190,-62C270,-52 320,-30 334,8Q0,80 -334,8z', '#FFFDF4', {
      inside: stack(
        Array.from({ length: 50 }, (_, i) =>
          fill(ellipse(((i * 0.618) % 1) * 640 - 320, -80 + ((i * i * 0.377) % 1) * 110, 9, 5), '#E8DCC0'),
        ),
      ),
    }),
    at(egg, -130, -24, { scale: 1.1, turn: 6 }),
    [
      [96, -50],
      [152, -44],
      [124, -86],
      [236, -26],
      [24, -14],
      [176, 8],
    ].map(([x = 0, y = 0]) => at(meatball, x, y, { scale: 1.5 })),
    cel('M-362,0C-350,150 -240,262 -120,270H120C240,262 350,150 362,0Q330,52 0,54T-362,0z', '#FFFFFF', {
      inside: stack(
        line('M-380,24Q-320,82 0,84T380,24', '#3F6FC8', 14),
        line(path`M-400,150${'q25,-34 50,0t50,0'.repeat(8)}`, '#3F6FC8', 11),
        line('M-380,180Q0,250 380,180', '#3F6FC8', 6),
      ),
    }),
  ),
  nuoFull: full('chengNuo', 'dizzy'),
  keFull: live('xuKe', { mood: 'sleep', weight: 1, pose: 'floor', shadow: false }),
  maFull: full('rider', 'sick'),
  /** She has fallen asleep on his shoulder. */
  tied: rod('M-250,-6Q-170,44 -60,20T250,-6', '#E0586A', 6),
  /** Bamboo rods seen from their ends: a meatball fits between them. */
  rack: stack(
    rod('M-346,6V180M346,6V180', '#C98A4E', 9),
    Array.from({ length: 15 }, (_, i) => cel(ellipse(i * 49 - 343, 0, 9), '#E0A868')),
  ),
  eggPicture: at(egg, 0, 0, { scale: 1.72 }),
  /** Its other side is done to a turn. */
  turnedPicture: at(
    cel('M-100,4q-6,-24 40,-20q30,-16 66,-4q84,-8 92,16q-6,22 -70,18q-50,12 -84,2q-40,4 -44,-12z', '#FFFFFF', {
      inside: stack(
        fill(ellipse(-6, -4, 40, 15), '#F2C98A'),
        [-84, -58, 52, 78].map((x, i) => fill(ellipse(x, 2 + (i % 2) * 6, 11, 4), '#E0AE6C')),
        line('M-26,-6q20,8 42,0', '#D99A52', 5),
      ),
    }),
    0,
    0,
    { scale: 1.72 },
  ),
  sausagePicture: cel(roundRect(-270, -21, 540, 42, 21), '#E0584A', {
    inside: line(Array.from({ length: 10 }, (_, i) => path`M${i * 52 - 230},-21l-12,42`).join(''), '#F08A72', 6),
  }),
  datePicture: cel(ellipse(0, 0, 27, 31), '#A8323C', {
    inside: line('M-12,-16q6,14 0,30M8,-18q-6,16 2,32', '#D0606A', 4),
  }),
  meatball,
  bowlPicture: cel('M-44,-24h88q-4,44 -30,50h-28q-26,-6 -30,-50z', '#3F8FC8', {
    inside: line('M-44,-8H44', '#FFFFFF', 6),
  }),
  /** On its nail in the kitchen wall. */
  spoon: stack(
    cel(ellipse(0, 30, 28, 36), '#FFFDF4'),
    cel(roundRect(-9, -66, 18, 66, 8), '#C98A4E'),
    cel(ellipse(0, -54, 7), '#8A93A8'),
  ),
  nuo: climber('chengNuo', 'shock', '#3DB4F2'),
  ke: climber('xuKe', 'happy', '#FFCB3D'),
  ma: climber('rider', 'doubt', '#9B78F0'),
  banner: poster(
    '#FFB98A',
    'rays',
    [cel(HEAP, '#FFFDF4'), 151, 152, { scale: 0.5 }],
    [cel(ellipse(0, 0, 20), '#9A5A3A'), 151, 10],
    [line('M70,140L112,96L150,52', '#E8455E', 5), 0, 0],
    [mini(C.purple, { hat: C.yellow }), 70, 146, { scale: 1.25 }],
    [mini(C.yellow, { hair: '#7A4632' }), 112, 104, { scale: 1.25 }],
    [mini(C.orange, { hat: C.blue }), 152, 60, { scale: 1.25 }],
    [
      cel('M-10,144H312L292,220H10z', '#FFFFFF', {
        inside: line('M-10,160q20,-14 40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0', '#3F6FC8', 8),
      }),
      0,
      0,
    ],
  ),
});

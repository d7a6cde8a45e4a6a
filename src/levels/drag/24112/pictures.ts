/** The bathroom on the coldest night: seven steps away, and prepared like a pole. */
import {
  armchair,
  at,
  banknote,
  basin,
  C,
  card,
  cel,
  changing,
  ellipse,
  fill,
  frozen,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  live,
  mat,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  plaque,
  polygon,
  prop,
  rod,
  roundRect,
  stack,
  steaming,
  thermos,
  tubeLamp,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

/**
 * Spread after LOOKS.grandpa in the banner, so where both set a key these values win, and the mood
 * written after both wins over either. A garment is a bare name or a pair of name and colour. The
 * seated hero in the last scene lists his own goggles and earmuffs without the backpack, so a new
 * colour here has to be repeated there to keep him looking the same.
 */
const expedition: PersonOptions = {
  outfit: 'winter',
  wears: ['moustache', ['goggles', '#FFCB3D'], ['earmuffs', '#E8455E'], 'backpack'],
};
/**
 * The runners lie on y = 0, so the point it is placed by is on the ground. The frame is drawn
 * twice along one path, 12 wide in ink and then 6 wide in brown, which leaves an outline of 3 on
 * either side; a change to one path must be made in the other. The box ends at y = -34, exactly
 * where the deck begins, and the dogs at x = -106 and -168 make it run to the left.
 */
const sledge = stack(
  cel(roundRect(-30, -34, 124, 16, 6), '#C98A4E'),
  line('M-36,0H96M-20,-18V0M72,-18V0', INK, 12),
  line('M-36,0H96M-20,-18V0M72,-18V0', '#A8673A', 6),
  line('M-30,-24L-70,-30', INK, 4),
  prop('dog', 64, { x: -106, y: -26, line: 3.5 }),
  prop('poodle', 54, { x: -168, y: -22, line: 3.5 }),
  cel(roundRect(4, -74, 56, 40, 6), '#4FB3F0'),
);
/**
 * The mast stands on the origin and is laid down first, so the board painted later hides its
 * middle. The board reaches from y = -112 to -60, and its centre, -86, is where the figure is
 * written; move one and the other must follow. The cups sit at the ends and the middle of an arm
 * that runs from -44 to 44.
 */
const station = stack(
  line('M0,0V-150', INK, 13),
  line('M0,0V-150', '#C9D3E2', 6),
  line('M-44,-150H44', INK, 9),
  [-44, 0, 44].map((x) => cel(ellipse(x, -150, 15, 11), C.red)),
  cel(roundRect(-32, -112, 64, 52, 6), '#FFFFFF'),
  at(words('-5', 30, { colour: '#3D7FE0' }), 0, -86),
  cel(polygon([0, -190], [46, -178], [0, -166]), C.orange),
);
/**
 * Drawn once at a nominal size of 70 and scaled from there: 58 gives a factor of about 0.83, 96
 * about 1.37. The place x, y is not multiplied by that factor, which is why the fleet can put
 * flags and sails at the same x, y as the duck that carries them. The beak points to the right.
 */
const rubber = (size: number, x = 0, y = 0) =>
  at(
    stack(
      cel('M-34,6C-40,-20 -8,-12 2,-16C26,-26 40,-4 28,14Q0,28 -34,6z', C.yellow),
      cel(ellipse(12, -28, 17), C.yellow),
      cel(ellipse(33, -24, 9, 5.5), C.orange, { line: 3 }),
      fill(ellipse(16, -32, 3, 4), INK),
    ),
    x,
    y,
    { scale: size / 70 },
  );
/**
 * Without a fleet there is one duck of size 72, the one that thing 6 shows frozen. With it, five
 * are painted in the order of the list, so the two at y = 34 come last and overlap those behind
 * them. Index 1, the one at the top in the middle, gets the red pennant and the others a white
 * block; reordering the list hands the pennant to another duck. The same fleet swims in the tub of
 * the last scene at 0.74.
 */
const ducks = (fleet: boolean) =>
  fleet
    ? stack(
        [
          [-70, 6],
          [0, -18],
          [70, 6],
          [-34, 34],
          [36, 34],
        ].map(([x = 0, y = 0], i) =>
          stack(
            rubber(58, x, y),
            i === 1
              ? cel(polygon([x, y - 60], [x + 36, y - 48], [x, y - 36]), C.red)
              : cel(roundRect(x - 12, y - 32, 22, 10, 4), '#FFFFFF', { line: 2.5 }),
          ),
        ),
      )
    : rubber(72);
/**
 * Both forms keep to the same upright axis, so the change happens on the spot. The holes of the
 * wooden one come from a single index: the remainder by 3 picks the column and the whole quotient
 * the row, so i = 5 lands in column 2, row 1, at -11 + 22 = 11 and -64 + 14 = -50. Their outlines
 * are joined into one path and need only one fill.
 */
const brush = (isPole: boolean) =>
  isPole
    ? stack(
        line('M0,70V-90', INK, 15),
        line('M0,70V-90', '#E8455E', 8),
        cel(roundRect(-9, -106, 18, 40, 7), '#3A3550'),
        line('M-16,52h32', INK, 6),
        line('M-9,-90q-20,20 -2,40', '#FFCB3D', 5),
      )
    : stack(
        line('M0,60V-30', INK, 17),
        line('M0,60V-30', '#E9B878', 9),
        cel(roundRect(-22, -76, 44, 54, 16), '#E9B878', {
          inside: fill(
            Array.from({ length: 9 }, (_, i) => ellipse(-11 + (i % 3) * 11, -64 + Math.floor(i / 3) * 14, 3.4)).join(
              '',
            ),
            '#8A5A3C',
          ),
        }),
      );
/**
 * The foot is at y = 0, and the pipe leaves the side at x = 56, goes 36 outward and 60 down, so it
 * ends on the same ground. The flue covers the top 6 units of the body, from -150 to -144, and
 * therefore shows no gap. The two bands begin 2 units outside the body on either side to reach its
 * rim. Steam is added where the picture is listed, not here.
 */
const boiler = stack(
  cel(roundRect(-56, -150, 112, 150, 26), '#C9503F', { inside: line('M-58,-110H58M-58,-40H58', '#8A3226', 6) }),
  cel(ellipse(0, -76, 24), '#FFFFFF', { line: 3 }),
  line('M0,-76l10,-12', C.red, 5),
  cel(roundRect(-14, -184, 28, 40, 5), '#8E9BBE'),
  line('M56,-60h36v60', INK, 17),
  line('M56,-60h36v60', '#C9D3E2', 8),
);
/**
 * The plates go over the boots because they come later in the stack. Each is 36 to either side of
 * its centre: the one at -30 covers -66 to 6 and the one at 34 covers -2 to 70, so they overlap by
 * 8 in the middle. The strap starts at x - 24 and is 48 long, which keeps it centred on its plate
 * wherever that is moved.
 */
const shoes = (boots: boolean) =>
  boots
    ? stack(
        wellingtons(110, '#3F6FA8'),
        [-30, 34].map((x) =>
          cel(ellipse(x, -8, 36, 9), '#E9B878', { line: 3, inside: line(path`M${x - 24},-8h48`, '#A8673A', 3) }),
        ),
      )
    : stack(prop('thong-sandal', 80));

/**
 * Used twice: as what thing 9 turns into, and in the hand of the hero in the last scene, where it
 * is moved 40 down so that its foot is not at the grip. The cloth runs from x = 4 to 134 and from
 * about -168 to -106, which puts the tub at 66, -138 close to its middle. A new shape for the
 * cloth needs a new place for the tub.
 */
const flag = stack(
  rod('M0,0V-170', '#C98A4E', 8),
  cel('M4,-168Q50,-188 80,-164T134,-168V-108Q100,-94 74,-110T4,-106z', '#E8455E'),
  prop('bathtub', 54, { x: 66, y: -138, line: 3 }),
);
/**
 * The origin lies 14 below the upper edge, not on it. On the hook of thing 9 it is moved to y =
 * -56, so the edge comes to -56 - 14 = -70, exactly the top of the rod. The last scene puts a
 * towel of the same colour over an arm; both calls must change together if it is to remain the
 * same towel.
 */
const towel = (colour: string) =>
  cel(roundRect(-30, -14, 60, 84, 5), colour, { inside: line('M-32,52h64', '#FFFFFF', 8) });
/** Others of its kind, far away. */
const range = (foot: number, colour: string) =>
  [
    [60, 420],
    [330, 560],
    [700, 520],
    [960, 400],
  ].map(([x = 0, high = 0]) =>
    stack(
      fill(polygon([x - high * 0.62, foot], [x, foot - high], [x + high * 0.62, foot]), colour),
      fill(
        polygon(
          [x - high * 0.155, foot - high * 0.75],
          [x, foot - high],
          [x + high * 0.155, foot - high * 0.75],
          [x + high * 0.05, foot - high * 0.8],
          [x - high * 0.04, foot - high * 0.7],
        ),
        '#E4EFFB',
      ),
    ),
  );
/** The bathroom, ajar and lit, its name over it. Origin in the middle of its foot. */
const door = stack(
  cel(roundRect(-95, -250, 190, 250, 8), '#8A5A3C'),
  fill('M-77,-232H77V-6H-77z', '#FFE9A8'),
  line('M-60,-232V-6M-20,-232V-6M-80,-180H0M-80,-120H0M-80,-60H0', '#FFFFFF', 4),
  prop('shower', 56, { x: -40, y: -180, line: 3 }),
  cel('M0,-232H77V-6L0,-26z', '#D9A066', { inside: line('M14,-200H62V-130H14zM14,-104H62V-40H14z', '#B97F48', 5) }),
  fill(ellipse(12, -116, 7), '#FFCB3D'),
  at(plaque('浴室', 40, { colour: '#3D7FE0' }), 0, -262),
);
/** Tiles that run to a point far behind the door. */
const floor = cel('M420,700H580L1180,1460V1750H-180V1460z', '#DCE6F4', {
  inside: stack(
    line(
      Array.from({ length: 11 }, (_, i) => path`M${420 + i * 16},700L${-180 + i * 136},1460`).join('') +
        [726, 762, 812, 880, 970, 1086, 1230].map((y) => path`M-200,${y}H1200`).join(''),
      '#A9C0E0',
      5,
    ),
    // Ice over it, with the shine of ice.
    fill(
      'M450,770Q560,750 610,800T600,900Q500,930 430,880T450,770zM180,1040Q330,960 470,1010T520,1150Q360,1230 200,1180T180,1040z',
      '#BFE6FB',
    ),
    fill('M620,1010Q760,980 860,1060T840,1230Q700,1260 620,1180T620,1010z', '#BFE6FB'),
    line('M250,1080l70,-40M300,1100l40,-22M690,1090l70,-36M740,1112l36,-20M500,810l40,-18', '#FFFFFF', 8),
  ),
});
/** The hall of the flat on the coldest night. */
const hall = ownScreen(
  '#8FB0E0',
  // Walls with their paper, which meet the one at the end.
  cel('M0,300L420,420V700L-180,1460V300z', '#9DBBE8', {
    inside: line(
      [0, 1, 2, 3, 4, 5].map((i) => path`M${380 - i * i * 14 - i * 26},400V${760 + i * i * 34}`).join(''),
      '#86A6D8',
      14,
    ),
  }),
  cel('M1000,300L580,420V700L1180,1460V300z', '#9DBBE8', {
    inside: line(
      [0, 1, 2, 3, 4, 5].map((i) => path`M${620 + i * i * 14 + i * 26},400V${760 + i * i * 34}`).join(''),
      '#86A6D8',
      14,
    ),
  }),
  cel('M420,420H580V700H420z', '#B5CDEE'),
  cel(
    path`M0,380H1000V424${Array.from({ length: 20 }, (_, i) => path`l-18,${24 + ((i * 37) % 5) * 18}l-32,${-24 - ((i * 37) % 5) * 18}`).join('')}z`,
    '#E6F3FF',
    { line: 4.5 },
  ),
  at(door, 500, 702, { scale: 0.82 }),
  floor,
  // Light from the bathroom falls on the first tiles.
  fill('M430,702H510L560,900H360z', '#FFE9A8', { opacity: 0.55 }),
  // Snow has blown against the skirting boards.
  cel('M420,706Q380,690 340,770T220,900Q150,920 90,1080T-180,1300V1480L420,712z', '#FFFFFF', { shade: '#D5E4F6' }),
  cel('M580,706Q620,696 660,780T790,910Q850,940 900,1070T1180,1290V1480L580,712z', '#FFFFFF', { shade: '#D5E4F6' }),
  // The first camp, and the way on.
  at(
    stack(
      rod('M0,0V44', '#A8673A', 7),
      cel(roundRect(-44, -19, 88, 38, 6), '#FFCB3D', { line: 4 }),
      at(words('1号营', 25), 0, 0),
      cel('M-34,50Q-24,28 0,32T34,50z', '#FFFFFF', { line: 3.5 }),
    ),
    705,
    930,
  ),
  [
    [346, 950, 0.9],
    [618, 850, 0.66],
    [428, 764, 0.46],
  ].map(([x = 0, y = 0, scale]) =>
    at(
      stack(
        rod('M0,0V-84', '#A8673A', 6),
        cel(polygon([3, -84], [46, -68], [3, -52]), '#E8455E', { line: 4 }),
        cel('M-26,8Q-18,-12 0,-8T26,8z', '#FFFFFF', { line: 3.5 }),
      ),
      x,
      y,
      { scale },
    ),
  ),
);

/** Two steps from where he set out. */
const base = ownScreen(
  fill('M0,0H1000V1750H0z', gradient(['#5F78B8', '#8FB4E6', '#CFE3F8'])),
  range(900, '#7D9CD2'),
  fill('M0,880Q300,850 560,884T1000,870V1750H0z', '#E6F0FB'),
  line('M0,880Q300,850 560,884T1000,870', INK, 5),
  fill('M120,1180Q400,1120 900,1190T1000,1300V1750H0V1240z', '#D0E0F4'),
  // What he had in mind.
  at(door, 226, 890, { scale: 0.7 }),
  // The tent of the first camp.
  cel('M250,1130Q330,720 510,560Q690,720 780,1130z', '#F2913A', {
    line: 7,
    inside: stack(
      fill('M510,560Q620,760 640,1140H800V560z', '#D9742A'),
      fill('M510,640Q400,820 380,1140H640Q620,820 510,640z', '#7A3B2E'),
    ),
  }),
  at(armchair({ width: 330, colour: '#4E9A6A' }), 500, 1206),
);

/**
 * The keys are the names by which the scene asks for its pictures, so a renamed key needs the same
 * change there. In changing, each number belongs to the thing of that number in the level, and its
 * pair holds the picture before and the picture after. The spread shares one object with the named
 * pictures, so their names must stay apart. The shins are separate from the seated hero because
 * the scene puts them after him and the tub after them: his legs come out over the lap and
 * disappear in the water.
 */
export default pictures('f24112', {
  bg: hall,
  token: banknote('100', { width: 116 }),
  banner: card.plain(
    card.ground('floor', '#4FA3C9'),
    [head({ ...LOOKS.grandpa, ...expedition, mood: 'smug' }), 108, 116, { scale: 0.86 }],
    [rubber(96), 236, 140],
    [prop('snowflake', 44), 240, 40],
    [prop('snowflake', 34), 34, 34],
  ),
  ye: live('grandpa', {
    outfit: 'bathrobe',
    colour: '#5FA8E8',
    wears: ['moustache', ['earmuffs', '#E8455E']],
    mood: 'scared',
    look: 1,
    pose: 'hug',
    shoes: 'bare',
  }),
  nai: live('grandma', {
    outfit: 'bathrobe',
    colour: '#FF9FB2',
    mood: 'happy',
    holds: [undefined, prop('toothbrush', 90)],
  }),
  base,
  hero: live('grandpa', {
    outfit: 'hoodie',
    colour: '#E8703A',
    legs: '#4B5FA8',
    wears: ['moustache', ['goggles', '#FFCB3D'], ['earmuffs', '#E8455E']],
    mood: 'smug',
    pose: 'sit',
    shadow: false,
    armsDo: ['hips', { to: [112, 236] }],
    holds: [undefined, at(flag, 0, 40)],
  }),
  /** His trousers are rolled up. */
  shins: stack(
    [-43, 43].map((x) => [
      cel(roundRect(x - 22, 0, 44, 130, 10), '#FFB0A6'),
      cel(roundRect(x - 32, -14, 64, 34, 10), '#6E82CC'),
    ]),
  ),
  tub: steaming(
    stack(
      basin(430, { water: true }),
      at(stack(cel(roundRect(-74, -26, 148, 52, 8), '#FFCB3D', { line: 5 }), at(words('0号营', 36), 0, 1)), 0, 40),
      at(ducks(true), -6, -66, { scale: 0.74 }),
    ),
  ),
  nuo: live('chengNuo', { mood: 'calm', look: 1, armsDo: ['hold', 'salute'], holds: [towel('#8FD8F5'), undefined] }),
  nai2: live('grandma', {
    mood: 'laugh',
    look: -1,
    armsDo: [{ to: [-88, 216] }, 'hips'],
    holds: [at(thermos(), 0, 20, { turn: -104 }), undefined],
  }),
  ...changing({
    1: [
      stack(
        rod('M-50,56V-76H50V56', '#C98A4E', 8),
        cel(roundRect(-40, -80, 80, 104, 5), '#FF9FB2', { inside: line('M-42,4h84', '#FFFFFF', 8) }),
      ),
      stack(
        // Up to the chin, and his feet look out below.
        cel('M-62,-236Q0,-262 62,-236Q98,-190 92,-96L84,0Q0,16 -84,0L-92,-96Q-98,-190 -62,-236z', '#E8455E', {
          inside: line(
            'M-100,-190Q0,-170 100,-190M-100,-138Q0,-118 100,-138M-100,-86Q0,-66 100,-86M-100,-34Q0,-14 100,-34',
            '#B8303F',
            7,
          ),
        }),
        line('M0,-246V6', '#FFCB3D', 7),
        cel(roundRect(-7, -240, 14, 26, 5), '#C9D3E2', { line: 3 }),
      ),
    ],
    2: [shoes(false), shoes(true)],
    3: [mat('', '#5FC9B8'), sledge],
    4: [stack(prop('thermometer', 90), cel('M-40,50Q-24,20 0,26T44,50z', '#FFFFFF', { line: 4 })), station],
    5: [brush(false), brush(true)],
    6: [frozen(ducks(false)), ducks(true)],
    7: [
      // Somebody has stepped on it.
      stack(line('M-150,44Q-90,20 -30,16M-128,66Q-80,40 -16,34', '#FFFFFF', 9), prop('soap', 72)),
      stack(
        cel(roundRect(-44, -34, 88, 66, 10), '#FFFFFF'),
        cel(roundRect(-14, -48, 28, 16, 5), '#E8455E'),
        fill('M-9,-22h18v14h14v18h-14v14h-18v-14h-14v-18h14z', '#E8455E'),
      ),
    ],
    8: [
      stack(
        rod('M0,50V-50', '#8E9BBE', 9),
        at(tubeLamp({ width: 110, on: false }), 0, -60),
        // Nobody knows how long it will hang there.
        prop('cloud-with-snow', 140, { y: -130 }),
      ),
      stack(
        fill(
          ellipse(0, 0, 130),
          gradient(
            [
              ['#FFE08A', 0.8],
              ['#FFE08A', 0],
            ],
            { way: 'out' },
          ),
        ),
        prop('sun', 120),
      ),
    ],
    9: [stack(rod('M0,30V-70', '#C98A4E', 8), at(towel('#8FD8F5'), 0, -56)), flag],
    10: [thermos(), steaming(boiler)],
  }),
});

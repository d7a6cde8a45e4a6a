/** A hall at six in the morning of Children's Day: sixty balloons, and somebody sleeps in the onion nets. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  groundShadow,
  guest,
  INK,
  line,
  NOTHING,
  ownScreen,
  path,
  pictures,
  plaque,
  polygon,
  poster,
  prop,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Balloons and shreds pick from here by i % 6. A seventh colour would not be used unless that 6
 * changes too; with fewer, the fallback red fills the gap.
 */
const COLOURS = ['#FF5C6A', '#FFCB3D', '#3DB4F2', '#5CC94C', '#FF86AE', '#9B78F0'];
/** They know what is asleep over there; out in the sun they are glad. */
const fright = stack(
  [-1, 1].map((side) =>
    stack(
      cel(ellipse(side * 9, -14, 8, 10), '#FFFFFF', { line: 2.5 }),
      fill(ellipse(side * 9 + 3, -13, 3.5, 4.5), INK),
    ),
  ),
  cel(ellipse(2, 5, 5, 6), '#8E3A4A', { line: 2 }),
);
/**
 * Closed, smiling eyes and a smile, drawn around 0,0 like the fright above, so that either face
 * fits the same balloon. This one is the default.
 */
const relief = line('M-16,-10q7,-9 14,0M4,-10q7,-9 14,0M-8,2q9,9 18,0', INK, 4);
/**
 * x and y are the middle of the face, and the string runs from there down to 0,0, the point where
 * a whole bunch is held. For the balloon at -40,-170 it starts at -40,-136 and bends by way of
 * -16,-80. The string is painted first and begins 2 units inside the body, so no gap shows at the
 * knot.
 */
const balloon = (x: number, y: number, i: number, face: Drawing = relief) =>
  stack(
    line(path`M${x},${y + 34}Q${x * 0.4},${y + 90} 0,0`, '#8A7A9C', 3),
    cel(path`M${x},${y + 36}q-32,-24 -28,-50q6,-26 28,-26t28,26q4,26 -28,50z`, COLOURS[i % 6] ?? '#FF5C6A', {
      inside: fill(ellipse(x - 10, y - 26, 6, 8), '#FFFFFF', { opacity: 0.6 }),
    }),
    at(face, x, y),
  );
/**
 * Later balloons cover earlier ones, so the list starts with high ones and ends with low ones. The
 * position in it also sets the colour: the seventh balloon has the colour of the first again.
 */
const bunchOf = (face: Drawing) =>
  stack(
    [
      [-40, -170],
      [34, -182],
      [-4, -206],
      [-66, -118],
      [62, -128],
      [-20, -120],
      [26, -100],
      [-48, -66],
      [54, -72],
      [2, -58],
    ].map(([x = 0, y = 0], i) => balloon(x, y, i, face)),
  );
/**
 * Same places and colours as the frightened bunch, so exchanging the two pictures changes nothing
 * but the faces.
 */
const bunch = bunchOf(relief);
/** Asleep, rolled up. */
const ball = stack(
  cel(
    polygon(
      ...Array.from({ length: 26 }, (_, i): [number, number] => {
        // Twenty-six steps of pi / 13 make one full turn without repeating the first point.
        // Whoever changes the number of points has to change the 13 to half of it.
        const a = (i * Math.PI) / 13;
        // Odd points are tips, even ones the notches between them, which gives 13 spikes. The
        // number of points has to stay even, or two notches would meet where the outline closes.
        const r = i % 2 ? 52 : 33;
        // Point 0 is the notch at 33,0 and point 1 the tip at about 50.5,12.4. With a radius of 52
        // and its outline the ball still fits the frame of 116, which leaves 58 to each side.
        return [Math.cos(a) * r, Math.sin(a) * r];
      }),
    ),
    '#8A5A3C',
    { line: 5 },
  ),
  cel(ellipse(7, 5, 22, 18), '#F7DDBB', { line: 4 }),
  line('M-5,3q5,5 10,0M13,3q5,5 10,0', INK, 4),
  fill(ellipse(9, 13, 5), INK),
);
/** Awake, a coin held up, and a cork on every spike, for the sake of the balloons; looks to the left, 240 wide. */
const spikes = (hasCorks: boolean, count: number, rx: number, ry: number, from: number, to: number) =>
  Array.from({ length: count }, (_, i) => {
    // Spreads the spikes evenly from the first angle to the last, both included, and turns degrees
    // into radians. Seven corks from 138 to -14 stand about 25.3 degrees apart. The count has to
    // be at least 2, since one spike would mean 0 / 0.
    const a = ((from + ((to - from) * i) / (count - 1)) * Math.PI) / 180;
    // The spike is drawn pointing up and then set on an ellipse around 12,10. Angles run
    // anticlockwise while y grows downwards, hence the minus before the sine and the turn of 90
    // minus the angle: at 90 degrees it stays upright, at 0 it points right, at 138 it leans left
    // by 48. The cork follows the spike in the stack, so that it hides the tip.
    return at(
      stack(
        cel('M-13,0L0,-44L13,0z', '#6A4430', { line: 5 }),
        hasCorks &&
          stack(
            cel('M-12,-30L-17,-70Q0,-78 17,-70L12,-30Q0,-24 -12,-30z', '#D79A5B', {
              line: 4,
              inside: stack([-7, 5, -2, 8].map((x, k) => fill(ellipse(x, -36 - k * 7, 3, 2), '#8E5A30'))),
            }),
            cel(ellipse(0, -70, 17, 7), '#F3CF9A', { line: 4 }),
          ),
      ),
      12 + Math.cos(a) * rx,
      10 - Math.sin(a) * ry,
      { turn: 90 - (a * 180) / Math.PI },
    );
  });
/** Eye and mouth: wide awake, beaming, winking with its tongue out, still half asleep, amazed. */
const FACES = {
  awake: stack(
    fill(ellipse(-74, 12, 8, 10), INK),
    fill(ellipse(-77, 8, 3), '#FFFFFF'),
    line('M-104,48Q-90,58 -76,48', INK, 5),
  ),
  beaming: stack(
    line('M-88,16Q-76,-2 -62,14', INK, 6),
    cel('M-106,42Q-88,48 -68,40Q-74,64 -90,60Q-102,58 -106,42z', '#C8475A', { line: 4 }),
  ),
  sleepy: stack(line('M-86,10Q-74,20 -62,10', INK, 6), cel(ellipse(-88, 48, 8, 9), '#8E3A4A', { line: 4 })),
  amazed: stack(
    cel(ellipse(-74, 8, 14, 16), '#FFFFFF', { line: 4 }),
    fill(ellipse(-76, 2, 6, 8), INK),
    cel(ellipse(-88, 48, 9, 7), '#8E3A4A', { line: 4 }),
  ),
};
/**
 * Built from back to front: rear spikes, feet, body, then snout and face, and last whatever is
 * held. A cork is 34 wide and a bare spike 26, so the corked back carries 7 instead of 10 and goes
 * without the second row on the fur. The fur colour reaches only the body; an arm passed in as
 * more needs its own.
 */
const hedgehog = (hasCorks: boolean, face: keyof typeof FACES = 'awake', more: Drawing = NOTHING, fur = '#8A5A3C') =>
  stack(
    spikes(hasCorks, hasCorks ? 7 : 10, 84, 66, hasCorks ? 138 : 150, -14),
    [-30, 52].map((x) => cel(roundRect(x - 15, 54, 30, 26, 11), '#B98A62')),
    cel('M-74,60Q-96,-4 -50,-46Q10,-82 66,-46Q112,-4 94,48Q90,66 60,66H-50z', fur),
    !hasCorks && spikes(false, 6, 50, 34, 120, -16),
    cel('M-46,62Q-96,66 -124,44Q-134,34 -122,26Q-92,-18 -50,-14Q-20,20 -46,62z', '#F7DDBB'),
    cel(ellipse(-124, 32, 12, 11), INK),
    fill(ellipse(-58, 34, 12, 8), '#F59A8A', { opacity: 0.6 }),
    FACES[face],
    more,
  );
/** A short arm in its own fur, with a paw at the end. */
const paw = (way: string, [x, y]: readonly [number, number], fur = '#8A5A3C') =>
  stack(rod(way, fur, 24), cel(ellipse(x, y, 16, 14), '#F7DDBB', { line: 4 }));
/**
 * The coin comes before the paw in the stack, so the paw seems to hold it. Without a fur colour,
 * undefined is passed on and both paw and hedgehog fall back to the same brown.
 */
const paying = (face: keyof typeof FACES, fur?: string) =>
  hedgehog(
    true,
    face,
    stack(prop('coin', 66, { x: -160, y: 50 }), paw('M-34,48Q-74,86 -128,66', [-132, 64], fur)),
    fur,
  );

/**
 * These are the points of the gutter in index.ts with the sign of y turned round, since pictures
 * count downwards: -66,24 there is -66,-24 here. Change both together, or things will roll beside
 * the painted roof. The white arrows in the kennel follow the second stretch, 256 across and 274
 * down, which is a slope of about 47 degrees; they have to move with it.
 */
const GUTTER = 'M-230,150L-66,-24L190,250L250,292L470,300';
/** The kennel stands in the way, and its roof leads down to the flap in the door. */
const kennel = stack(
  cel('M-190,110L-66,-20L156,216V334H-190z', '#A88698', {
    inside: line('M-140,40V340M-90,-10V340M-40,-10V340M10,40V340M60,90V340M110,140V340', '#957385', 5),
  }),
  cel('M-104,334V214Q-104,140 -36,140Q32,140 32,214V334z', '#4A2E3C'),
  cel(roundRect(-84, 72, 96, 42, 8), '#FFF6E3', { line: 5 }),
  at(words('大黄', 30), -36, 93),
  // What bears the end of the roof.
  cel(roundRect(226, 300, 46, 36, 4), '#C9705A', { inside: line('M226,318h46M249,300v18', '#9C4A3A', 4) }),
  rod('M-230,150L-66,-24', '#8E6A80', 30),
  // A gutter of tin lies on the other half, and says where it goes.
  line(GUTTER, INK, 40),
  line(GUTTER, '#A9C4D8', 30),
  [0.16, 0.36, 0.56, 0.76].map((t) =>
    at(line('M-8,-9L4,0L-8,9', '#FFFFFF', 6), -66 + t * 256, -24 + t * 274, { turn: 47 }),
  ),
  line('M330,289l12,9l-12,9M370,290l12,9l-12,9', '#FFFFFF', 6),
  rod('M-230,150L-66,-24', '#8E6A80', 30),
);
/**
 * The pot is painted after the cactus and hides its foot, and the rim comes last, over the edge of
 * the pot.
 */
const potted = stack(
  prop('cactus', 96, { y: -30 }),
  cel('M-34,6H34L24,56H-24z', '#D9703F'),
  cel(roundRect(-40, -4, 80, 18, 5), '#E8875A'),
);
/**
 * Both states use the same rectangle of 148 by 300 standing on y = 0, so the door stays in its
 * place when one picture replaces the other. The light of the open one falls another 60 below that
 * line. The flap to which the gutter leads is drawn on the closed door only.
 */
const leaf = (isOpen: boolean) =>
  stack(
    cel(
      roundRect(-74, -300, 148, 300, 8),
      isOpen ? '#FFF0B8' : '#B5633F',
      isOpen ? {} : { inside: line('M-50,-276h100v100h-100zM-50,-150h100v70h-100z', '#8E4A30', 6) },
    ),
    isOpen
      ? stack(
          fill('M-70,-4L-200,60H200L70,-4z', '#FFF0B8', { opacity: 0.6 }),
          cel('M74,-300l60,24v296l-60,-20z', '#B5633F'),
        )
      : stack(
          fill(ellipse(50, -140, 8), '#FFCB3D'),
          cel(roundRect(-44, -64, 88, 64, 30), '#6A3A2A'),
          cel('M-38,-34h76v34h-76z', '#8E4A30', { line: 3 }),
        ),
  );

/**
 * The hall is drawn around its middle, from -500,-875 to 500,875, and its floor begins at 334,
 * where the kennel ends too. The dashes on the wall are scattered by remainders, not by chance:
 * number 1 starts at x = 118 and y of about -425. The man is dressed alike in man, ducked and
 * seller, so a change of clothes has to be made three times. Among the customers the order shows
 * who is in front: the beaming hedgehog, then the balloon on its corks, then the one on top of it.
 */
export default pictures('f30007', {
  bg: framed(
    stack(
      fill('M-500,-875h1000v1209h-1000z', gradient(['#7E6A98', '#A98FA8'])),
      Array.from({ length: 40 }, (_, i) =>
        line(path`M${((i * 0.618) % 1) * 1000 - 500},${((i * i * 0.377) % 1) * 1100 - 840}h34`, '#94809E', 4),
      ),
      [-300, 292].map((x) => cel(path`M${x - 22},-420h44V334h-44z`, '#8F7288', { line: 5 })),
      // Against the early sky everybody sees who sleeps there.
      cel(roundRect(-150, -372, 350, 300, 14), '#FFF6E3', { line: 5 }),
      fill(roundRect(-132, -354, 314, 264, 6), gradient(['#FFF6D8', '#FFD98A'])),
      cel(roundRect(-168, -84, 386, 22, 6), '#B98A6E', { line: 5 }),
      cel('M-500,-440h1000v34h-1000z', '#6E5470'),
      fill('M-500,334h1000v541h-1000z', '#75607C'),
      line('M-500,334H500', INK, 7),
      [-4, -2, 0, 2, 4].map((x) => line(path`M${x * 60},338L${x * 130},875`, '#665170', 5)),
      fill('M236,338L60,520H420z', '#FFF0B8', { opacity: 0.35 }),
    ),
    -500,
    -875,
    1000,
    1750,
  ),
  door0: leaf(false),
  door1: leaf(true),
  gutterPicture: kennel,
  dog: prop('dog-face', 124),
  wheel: stack(
    cel(ellipse(0, 0, 50), '#5A5F72', {
      inside: stack(
        line('M-50,0H50M0,-50V50M-35,-35L35,35M35,-35L-35,35', '#7A8096', 8),
        fill(ellipse(0, 0, 18), '#FF9B2E'),
      ),
    }),
    line('M0,-48q22,-14 14,-30', INK, 13),
    line('M0,-48q22,-14 14,-30', '#D5DCEE', 6),
  ),
  curled: framed(ball, -58, -58, 116, 116),
  awake: at(hedgehog(false), 0, -4, { scale: 0.42, flip: true }),
  cactus: potted,
  net: at(
    stack(
      line('M-38,-8Q-30,40 0,42Q30,40 38,-8L0,-62z', '#FFFFFF', 5),
      line('M-30,-20L22,34M-8,-46L36,6M30,-20L-22,34M8,-46L-36,6', '#FFFFFF', 4),
    ),
    0,
    0,
    { scale: 1.3 },
  ),
  /** Round somebody else's rope, as round a pillow. */
  arm: stack(
    rod('M-58,10Q-24,20 2,4', '#8A5A3C', 22),
    cel(ellipse(6, 0, 19, 16), '#F7DDBB', { line: 4 }),
    line('M0,-8q8,4 16,0M0,2q8,4 16,0', INK, 3),
    prop('red-heart', 26, { x: 24, y: -26 }),
  ),
  grip: stack(line('M0,-30V-8', '#FFFFFF', 8), cel(roundRect(-38, -10, 76, 28, 13), '#FFFFFF')),
  afraid: bunchOf(fright),
  balloons: bunch,
  man: guest('大叔', {
    outfit: 'vest',
    colour: '#5FA598',
    wears: ['moustache', 'hat'],
    mood: 'scared',
    look: 1,
    armsDo: [undefined, 'up'],
  }),
  ducked: guest('大叔', {
    outfit: 'vest',
    colour: '#5FA598',
    wears: ['moustache', 'hat'],
    mood: 'happy',
    look: 1,
    pose: 'squat',
    armsDo: [undefined, 'up'],
  }),
  /** Nothing but tooth marks. */
  bare: stack(
    rod('M14,-62Q30,-84 20,-50V-34', '#C9D2DE', 6),
    at(prop('paw-prints', 54), 16, 4),
    at(words('？', 44, { colour: '#FFFFFF', line: 6 }), -28, -14),
  ),
  /** An empty hook, where the wheel was. */
  moved: stack(rod('M14,-62Q30,-84 20,-50V-34', '#C9D2DE', 6), at(plaque('已搬走', 26), 16, -16, { turn: 5 })),
  /** What is left of sixty balloons comes down. */
  hit: stack(
    Array.from({ length: 18 }, (_, i) =>
      at(
        cel('M-12,-6Q0,-16 12,-4Q16,10 2,12Q-14,10 -12,-6z', COLOURS[i % 6] ?? '#FF5C6A', { line: 4 }),
        ((i * 67) % 230) - 96,
        -60 + ((i * 97) % 380),
        { turn: i * 50 },
      ),
    ),
    prop('collision', 190),
  ),
  /** The queue before his door; the first one has paid, and is no heavier than the balloon. */
  outside: ownScreen(
    fill('M0,0H1000V1020H0z', gradient(['#F7D9A0', '#F9C58A'])),
    Array.from({ length: 46 }, (_, i) => line(path`M${(i * 271) % 1000},${430 + ((i * 83) % 540)}h44`, '#E9AE72', 6)),
    fill('M0,1000H1000V1750H0z', gradient(['#E3C9A6', '#C9A27C'])),
    line('M0,1000H1000', INK, 8),
    cel(roundRect(140, 480, 300, 526, 10), '#8E4A30'),
    fill('M164,504H416V1000H164z', '#5A3446'),
    cel('M164,504L120,530V1020L164,1000z', '#B5633F'),
    fill('M164,1000H416L580,1344H60z', '#FFF3C8', { opacity: 0.4 }),
    cel(roundRect(590, 500, 230, 190, 10), '#FFF6E3', {
      inside: stack(fill('M608,518H802V672H608z', '#A9DDF0'), line('M705,500V690M590,595H820', '#FFF6E3', 12)),
    }),
    cel(roundRect(570, 686, 270, 24, 6), '#B5633F'),
  ),
  seller: guest('大叔', {
    outfit: 'vest',
    colour: '#5FA598',
    wears: ['moustache', 'hat'],
    mood: 'happy',
    look: 1,
    leans: 12,
    armsDo: [{ to: [-20, 430] }, { to: [130, 140] }],
    shadow: false,
  }),
  customers: ownScreen(
    prop('coin', 54, { x: 378, y: 908 }),
    line('M470,540Q456,640 464,750', INK, 5),
    at(balloon(0, 0, 4), 470, 490, { scale: 1.6 }),
    at(hedgehog(true, 'amazed', paw('M-44,52Q-150,90 -156,12', [-156, 4])), 546, 792, { scale: 0.6, turn: 30 }),
    at(paying('sleepy', '#A5714A'), 736, 640, { scale: 0.56 }),
    at(stack(at(groundShadow(220), 0, 80), paying('awake', '#6F4A3A')), 474, 1010, { scale: 0.58 }),
    at(stack(at(groundShadow(220), 0, 80), paying('amazed', '#A5714A')), 290, 1270, { scale: 0.8 }),
    // The proof: a balloon lies on the corks with somebody on top, and holds.
    at(paying('beaming', '#6F4A3A'), 690, 920, { scale: 0.6 }),
    line('M806,1050Q850,1070 838,1130', INK, 5),
    cel('M796,1036l26,-2l-4,30z', '#FF5C6A'),
    cel('M804,1050Q770,1106 672,1104Q556,1102 556,1026Q560,956 622,958Q680,976 744,958Q800,974 804,1050z', '#FF5C6A', {
      inside: fill(ellipse(596, 1006, 14, 24), '#FFFFFF', { opacity: 0.6 }),
    }),
    at(stack(at(groundShadow(220), 0, 80), paying('awake')), 668, 1240, { scale: 1.15 }),
  ),
  banner: poster(
    '#FFD98A',
    'rays',
    [bunchOf(fright), 96, 250, { scale: 0.95 }],
    [hedgehog(false), 226, 128, { scale: 0.62 }],
  ),
});

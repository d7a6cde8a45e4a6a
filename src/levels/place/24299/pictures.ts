/** A camp through the viewfinder at dusk, when mosquitoes start work. */
import {
  at,
  bag,
  basin,
  bin,
  C,
  card,
  cel,
  clipTo,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  ownScene,
  ownScreen,
  path,
  person,
  pictures,
  potLid,
  prop,
  quilt,
  rod,
  roundRect,
  row,
  stack,
  steaming,
  stool,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

/**
 * Both flaps repeat the outer edges of the pale opening and meet it at the peak 4,-236, so at the
 * ground only the gap from -54 to 60 stays bright. Move one curve and the others must follow. The
 * ropes come first, so that the canvas covers their upper ends.
 */
const tent = stack(
  line('M-286,6L-330,30M286,6L330,30', '#6A4A3C', 6),
  cel('M-290,10L-30,-350H40L290,10z', '#F2A93B', {
    inside: stack(line('M-150,20L-10,-360M170,20L20,-360', '#D98A2C', 7)),
  }),
  cel('M-96,10Q-60,-130 4,-236Q66,-130 100,10z', '#FFE9A3'),
  cel('M-96,10Q-60,-130 4,-236Q-20,-90 -54,10z', '#E08F2A'),
  cel('M100,10Q66,-130 4,-236Q30,-90 60,10z', '#E08F2A'),
);
/**
 * Painted from far to near. The meadow begins near 380 and so hides where the water stops at 420.
 * The outlined shapes run from -20 to 1020, which keeps their side strokes off a picture 1000
 * wide. The photo in shot uses the same landscape at scale 1.1.
 */
const hills = stack(
  fill('M0,0H1000V780H0z', '#FFB48C'),
  fill([ellipse(640, 130, 120, 20), ellipse(700, 106, 70, 22), ellipse(420, 176, 90, 14)].join(''), '#FFD0A6'),
  fill(ellipse(300, 236, 64, 64), '#FFE9A3'),
  cel('M-20,290Q120,130 300,276Q430,180 560,280Q760,90 1020,270V420H-20z', '#8C7FA8'),
  fill('M0,284H1000V420H0z', '#7FB2CC'),
  line('M230,306h130M250,326h90M276,346h44M640,310h90M760,340h70', '#FFE0B0', 6),
  cel('M-20,400Q200,352 460,380T1020,372V800H-20z', '#8FB65C'),
  line('M70,640q8,-24 10,0q8,-20 12,2M330,744q8,-24 10,0q8,-20 12,2M900,660q8,-24 10,0q8,-20 12,2', '#6C9144', 5),
);
/**
 * Its foot lies near y 0, so the spot given in bg is where it rests on the ground: 314,620, just
 * below li, whom the scene puts at 318,576.
 */
const rock = cel('M-84,6Q-96,-44 -56,-62Q0,-80 54,-60Q94,-44 84,6z', '#B4B0C4', {
  inside: line('M-50,-30l24,-14M10,-14l34,-8', '#928DA8', 5),
});
const glass = stack(
  cel('M-22,-74H22Q24,-34 0,-32Q-24,-34 -22,-74z', '#EAF8FC', {
    inside: fill('M-30,-58H30V-20H-30z', '#A6DDF0'),
  }),
  line('M0,-32V-4', '#3D2436', 9),
  line('M0,-32V-6', '#EAF8FC', 3),
  cel(ellipse(0, -2, 18, 5), '#EAF8FC'),
);
/**
 * The fire comes first, so that the stones overlap its foot. Their heights alternate by index: the
 * first, third and fifth lie at -3, the second and fourth at 2.
 */
const hearth = stack(
  prop('fire', 74, { y: -44 }),
  [-58, -30, 0, 30, 58].map((x, i) => cel(ellipse(x, i % 2 ? 2 : -3, 21, 15), '#A8A3B8')),
);
/**
 * The relative steps wind outwards from 0,0 and end at 38,16, so changing one of them shifts the
 * rest of the spiral after it.
 */
const coil = rod('M0,0q8,-12 16,0q0,20 -20,18q-26,-6 -20,-28q12,-24 42,-16q28,14 20,42', '#4E9A5A', 6, { line: 3.5 });
/** What she wants to look like: it is on her telephone. */
const idol = stack(
  fill(roundRect(-62, -84, 124, 168, 6), '#8FB4E8'),
  clipTo(
    stack(
      fill('M62,-84L-4,-44L10,-24z', '#FFF3A8'),
      cel('M-20,24H20L58,92H-58z', '#E8605A', { line: 4, inside: line('M-14,24L-42,90M14,24L42,90', '#FFD98A', 5) }),
      [-58, -44, 46, 60].map((x, i) => fill(ellipse(x, 24 - (i % 2) * 18, 24, 17), '#FFFFFF')),
      at(person({ ...LOOKS.zhongLi, mood: 'smug', pose: 'hips', shadow: false }), 0, 52, { scale: 0.3 }),
      fill(ellipse(-44, 44, 20, 12) + ellipse(46, 40, 20, 12), '#FFFFFF'),
    ),
    roundRect(-62, -84, 124, 168, 6),
  ),
);
/**
 * The dark case is 148 by 196 round a picture of 124 by 168: a rim of 12 at the sides and 14 above
 * and below. Both are centred on 0,0, so a resized idol needs a resized case.
 */
const sample = stack(cel(roundRect(-74, -98, 148, 196, 14), '#4A4166'), idol);
/** From her hand to the telephone, which keeps clear of what she says. */
const pole = rod('M-16,8L184,-92', '#E8557D', 7, { line: 3.5 });
/** A quilt that has made it to the top. */
const carpet = cel('M-36,-60H40L84,24H-92z', '#E8605A', {
  inside: line('M-26,-56L-70,24M30,-56L64,24', '#FFD98A', 6),
});
/** Dumplings for nine, and nothing round to cut them with. */
const dough = stack(
  cel(roundRect(-92, -24, 184, 44, 12), '#D9A066', { line: 5 }),
  cel('M-78,-4Q-70,-20 -10,-18T74,-8Q70,12 6,12T-78,-4z', '#FFF6E3', { line: 4 }),
  line(ellipse(-42, -4, 17, 8) + ellipse(0, -4, 17, 8) + ellipse(42, -3, 17, 8), '#C9A77A', 4),
  prop('dumpling', 36, { x: -68, y: -26, line: 3 }),
);
/** What one sees in a camera besides the picture: nine fields, four corners, and how much battery beauty has left. */
const finder = stack(
  line('M386,60V720M614,60V720M150,286H850M150,500H850', '#FFFFFF', 3, { opacity: 0.5 }),
  line('M176,140V92H224M776,92H824V140M176,640V690H224M776,690H824V640', '#FFFFFF', 8),
  line(roundRect(736, 110, 62, 28, 6), '#FFFFFF', 5),
  fill(roundRect(742, 116, 14, 16, 2), C.red),
);
/**
 * The underscore keeps the drawing apart from the kit's bag, which makes it. What peeps out has
 * the yellow cap and pink glass of the perfume below, so recolour both together.
 */
const bag_ = bag({
  width: 92,
  colour: '#E8557D',
  open: true,
  holding: stack(cel(roundRect(-9, -24, 18, 14, 3), C.yellow), cel(roundRect(-15, -12, 30, 34, 7), '#F7B8E8')),
});
/**
 * Besides being item 13 it lies in the open bin of the photo, there enlarged to 1.2, so a change
 * here shows in both places.
 */
const perfume = stack(
  cel(roundRect(-10, -40, 20, 16, 4), C.yellow),
  cel(roundRect(-24, -26, 48, 58, 12), '#F7B8E8'),
  prop('red-heart', 24, { y: 4 }),
);
/**
 * Kept without steam, because it is used in two ways: steaming wraps it for item 8 and the banner,
 * while cloudMaker sets it bare in front of its own white puffs. The lid ends at y -26, where the
 * pot begins, and overhangs it by 4 on either side.
 */
const cooker = stack(
  cel(roundRect(-52, -26, 104, 62, 12), '#C9C3D6'),
  cel('M-56,-26Q0,-62 56,-26z', '#DAD5E6'),
  cel(roundRect(-9, -60, 18, 18, 4), '#43365C'),
  line('M56,0h26M-56,0h-26', '#3D2436', 12),
);
/** It steams, and she stands in a cloud. */
const cloudMaker = stack(
  [
    [-150, -10, 66],
    [-96, -34, 58],
    [-40, -62, 46],
    [-120, 16, 60],
    [-60, 2, 44],
  ].map(([x = 0, y = 0, r = 0]) => fill(ellipse(x, y, r, r * 0.6), '#FFFFFF', { opacity: 0.86 })),
  cooker,
);
/**
 * The index picks the layer: the first four eggs lie at -18, the last three at -30, over the gaps
 * between them. Since those three come later in the list, they overlap the lower ones.
 */
const eggs = stack(
  basin(96, { colour: '#D9A066', rim: '#8A5A3C' }),
  [-28, -10, 10, 28, -18, 2, 20].map((x, i) => cel(ellipse(x, i > 3 ? -30 : -18, 11, 14), '#CDE6E0', { line: 3 })),
);
/**
 * The discs have a radius of 30 and stand 76 apart, which leaves 16 between them. They are painted
 * after the string and hide it where it passes behind. The drying picture hangs the socks outside
 * this same garland.
 */
const letters = stack(
  line('M-130,-26Q0,10 130,-26', '#3D2436', 5),
  ['自', '由'].map((letter, i) => at(stack(cel(ellipse(0, 0, 30), '#FFF0A8'), words(letter, 38)), i ? 38 : -38, 6)),
);
/**
 * The cuff is at y -4, close to the origin, so a turn swings the sock from where it hangs and not
 * round its middle. Wet and dry pairs share this one shape.
 */
const sock = cel('M-15,-4H15V44Q18,54 36,58Q48,66 40,78H-4Q-16,76 -15,58z', '#A05CB4', {
  line: 4,
  inside: fill([ellipse(-4, 16, 4), ellipse(8, 32, 4), ellipse(-4, 48, 4), ellipse(20, 66, 4)].join(''), '#F3D8FF'),
});
/** Of the colour of her blouse, and wrung out by nobody. */
const wetSocks = stack(
  at(sock, -30, 0, { turn: 8 }),
  at(sock, 26, 4, { turn: -6 }),
  fill([ellipse(-40, 98, 5, 9), ellipse(4, 108, 5, 9), ellipse(44, 100, 5, 9)].join(''), '#5FB8E8'),
);
/**
 * Drawn once for two uses: the loose item 12, and what li has in her left hand while she wears 12.
 * The cap reaches 2 units into the body, so that no gap opens between them.
 */
const toilet_ = stack(
  cel(roundRect(-15, -30, 30, 64, 8), '#5CB878'),
  cel(roundRect(-8, -44, 16, 16, 4), '#FFFFFF', { line: 3.5 }),
  at(words('露', 22, { colour: '#FFFFFF' }), 0, 4),
);
/** A lid that has found better work: it lights a face. */
const reflector = stack(
  fill('M0,0L-186,-118L-92,-204z', '#FFF6C8', { opacity: 0.7 }),
  // Somebody has to hold it: two sticks from the wood.
  rod('M8,16L-14,112M8,16L40,112', '#8A5A3C', 7, { line: 3.5 }),
  at(potLid(118), 0, 16, { turn: -58 }),
  prop('sparkles', 44, { x: -16, y: -14 }),
);
/** Too full of holes for the sun, too fine for flies. */
const parasol = stack(
  rod('M0,-62V-84', '#D9A066', 7, { line: 3.5 }),
  cel(
    'M-78,6Q-70,-66 0,-68Q70,-66 78,6Q64,20 52,6Q38,20 26,6Q12,20 0,6Q-12,20 -26,6Q-38,20 -52,6Q-64,20 -78,6z',
    '#FFF3F7',
    {
      inside: stack(
        line('M0,-68V6M0,-68Q-40,-40 -52,6M0,-68Q40,-40 52,6', '#F2B8CC', 4),
        fill(
          [-58, -34, -12, 12, 34, 58].map((x, i) => ellipse(x, i % 2 ? -12 : -22, 5)).join('') +
            [-22, 22].map((x) => ellipse(x, -42, 4)).join(''),
          '#E58FAC',
        ),
      ),
    },
  ),
);
/** Three are in, for three more there is no hole yet. */
const scallions = stack(
  cel('M-62,0Q-56,-20 0,-20T62,0Q40,14 0,14T-62,0z', '#8A5A3C', { line: 4 }),
  [-44, -24, -4].map((x) =>
    rod(path`M${x},-6q-10,-24 -8,-44M${x},-6v-52M${x},-6q8,-24 12,-40`, '#6CC24A', 5, { line: 3 }),
  ),
  [14, 32, 48].map((x) => fill(ellipse(x, -5, 7, 4), '#3D2436')),
);
/**
 * Flat round its origin, it is painted after the rock in bg and lies over the rock's foot.
 */
const puddle = stack(
  cel('M-64,0Q-50,-18 -6,-14Q50,-20 66,0Q40,16 0,12Q-46,16 -64,0z', '#9AD4EA', { line: 4 }),
  line('M-30,-2h24M10,4h26', '#FFFFFF', 4),
);
/**
 * A pair made from one shoe, with its middle at x 0 wherever row has put it. The feet slot of
 * nai's item 7 takes the pair as one drawing, so an uneven pair would stand beside her feet.
 */
const centredPair = (shoe: Drawing): Drawing => {
  // The first shoe is mirrored, so that the two make a left and a right one instead of two alike.
  const both = row([at(shoe, 0, 0, { flip: true }), shoe], 4);
  // Takes away the left edge and half the width. A pair reaching from -20 to 70 has x -20 and
  // width 90, moves by 20 - 45 = -25 and then reaches from -45 to 45. The height is left as it
  // was.
  return at(both, -both.x - both.width / 2, 0);
};
/** Thin, long-legged, with a sting in front and wings one sees through. */
const mosquito = (size: number) =>
  at(
    stack(
      line('M-8,6L-26,34L-22,54M0,8L-6,38L2,56M8,6L22,32L18,52', '#5A4A6A', 3.5),
      [-34, 8].map((turn) =>
        at(cel(ellipse(0, -24, 11, 25), '#EAF6FF', { line: 3, shade: '#CFE6F5' }), -4, -2, { turn }),
      ),
      cel('M-6,-6Q-50,-2 -62,18Q-34,20 -2,8z', '#8F86A8', {
        line: 3.5,
        inside: line('M-24,-10V24M-38,-10V24', '#FFFFFF', 4),
      }),
      cel(ellipse(4, 0, 13, 11), '#8F86A8', { line: 3.5 }),
      line('M28,4L56,20', '#5A4A6A', 4),
      cel(ellipse(23, -2, 11), '#8F86A8', { line: 3.5 }),
      cel(ellipse(27, -5, 6), '#FFFFFF', { line: 2.5 }),
      fill(ellipse(28, -4, 2.6), '#3D2436'),
    ),
    0,
    0,
    { scale: size / 90 },
  );
/**
 * Size comes first, then the spot for the body. The insect is drawn to a measure of 90, so
 * flying(40, -50, 10) shrinks it to 40 / 90, about 0.44, and sets it at -50,10.
 */
const flying = (size: number, x: number, y: number) => at(mosquito(size), x, y);
const bites = stack(
  [
    [-40, 22],
    [36, 26],
  ].map(([x = 0, y = 0]) => stack(fill(ellipse(x, y, 10, 9), '#F2566E'), fill(ellipse(x - 2, y - 3, 3), '#FFC2CC'))),
);
/** Fresh from the pot. */
const hot = line('M-40,-34q-10,-14 0,-26t0,-26M-64,-26q-10,-14 0,-26t0,-26M40,-34q-10,-14 0,-26t0,-26', '#E8503F', 6);
/** One layer, and the wind has it. */
const silk = stack(
  cel('M8,-2Q48,-46 86,-14T158,-30Q150,4 132,10Q106,22 78,18T16,22z', '#F9A8C4', {
    line: 4,
    inside: line('M20,4Q52,-24 86,0T150,-12', '#FFE3EE', 6),
  }),
  cel(ellipse(10, 9, 11), '#F27FA8', { line: 4 }),
  cel('M2,2Q-34,-10 -46,20Q-22,26 8,20z', '#F9A8C4', { line: 4 }),
);
const swarm = stack(
  [
    [-50, 10],
    [-20, -30],
    [24, 0],
    [54, -28],
    [0, 24],
  ].map(([x = 0, y = 0]) => flying(40, x, y)),
);

/**
 * Thumb and forearm both take this tone, so the two hands in the photo match.
 */
const skin = '#FBCBA6';
/** Half of the photo, and it is Granny's: so is the cuff. */
const thumb = stack(
  cel(roundRect(-150, -640, 300, 800, 146), skin, {
    inside: line('M-80,-110Q0,-84 80,-110M-88,-156Q0,-126 88,-156', '#E0A07C', 10),
  }),
  cel('M-172,-660H172V-296Q0,-262 -172,-296z', '#B569B8', {
    inside: fill([-120, -40, 40, 120].map((x, i) => ellipse(x, i % 2 ? -340 : -400, 15)).join(''), '#F3D6F5'),
  }),
  cel('M-82,124V10Q-82,-50 0,-50T82,10V124Q0,150 -82,124z', '#FFE6DA'),
);
/**
 * The hand comes after the sleeve and covers its end. In the photo the arm is set at 420, so its
 * cut end falls at 170, just left of the window that begins at 176, and the clip hides it. A
 * shorter sleeve or a spot further right would show the stump.
 */
const forearm = stack(
  cel('M-250,20Q-230,-66 -120,-64L100,-36Q130,0 100,30L-220,60Q-250,60 -250,20z', '#FFCB3D'),
  cel(ellipse(126, -2, 46, 38), skin),
);
/** The mosquitoes have come for the weekend, too. */
const guests = stack(
  at(bin({ width: 110, open: true, holding: at(perfume, 0, 0, { scale: 1.2 }) }), 0, 0),
  at(tent, 200, -30, { scale: 0.44 }),
  flying(84, 202, -64),
  flying(72, -74, -170),
  flying(72, 70, -206),
  flying(64, -50, -262),
);

/**
 * The keys are the names that scene.ts asks for: li and nai as figures, wet as the first state of
 * 5, and shining, drying, cutter, fog and carpet as what items turn into. Renaming one here means
 * renaming it there. The plain entries 1, 3 and 12 follow the dressUp spreads, so they win over a
 * spread key of the same name. White is 1000 by 780 round its middle, which is why the scene sets
 * it at 500,390 to fill the view. In shot the print leaves a margin of 26 at the top and sides,
 * but 64 below.
 */
export default pictures('f24299', {
  bg: ownScene(
    hills,
    at(prop('evergreen-tree', 190), 880, 330),
    at(prop('evergreen-tree', 130), 790, 336),
    at(tent, 520, 560),
    at(rock, 314, 620),
    at(puddle, 322, 656),
    at(scallions, 806, 676, { scale: 0.72 }),
    at(hearth, 598, 640),
    at(stool({ width: 96 }), 722, 690),
    at(dough, 590, 694),
  ),
  ...dressUp(
    'li',
    'zhongLi',
    {
      mood: 'smug',
      pose: 'hips',
      armsDo: [undefined, 'up'],
      look: -1,
      leans: -5,
      // The mosquitoes have come for her.
      bears: { face: bites },
    },
    {
      12: ['leftHand', at(toilet_, -6, 0)],
      2: ['sunhat', '#FFFFFF'],
      3: { boots: C.green },
    },
  ),
  ...dressUp(
    'nai',
    'grandma',
    {
      mood: 'happy',
      look: -1,
      pose: 'sit',
      armsDo: [{ to: [-104, 232] }, undefined],
      holds: [stack(potLid(120), hot), undefined],
    },
    {
      7: ['feet', centredPair(prop('high-heeled-shoe', 50))],
      1: ['leftHand', at(silk, 10, 22, { scale: 0.55, flip: true })],
    },
  ),
  1: silk,
  3: wellingtons(64, C.green),
  12: toilet_,
  4: stack(potLid(118), prop('sparkles', 56, { x: 40, y: -34 })),
  shining: reflector,
  5: letters,
  wet: wetSocks,
  drying: stack(at(sock, -94, -16), at(sock, 84, -14), letters),
  6: glass,
  cutter: at(glass, 0, 0, { turn: 180 }),
  8: steaming(cooker),
  fog: cloudMaker,
  carpet,
  9: eggs,
  10: quilt(130, { colour: '#E8605A' }),
  11: parasol,
  13: perfume,
  bin: bin({ width: 78, open: true }),
  bag: bag_,
  flies: swarm,
  coil,
  stick: sample,
  pole,
  finder,
  white: cel(roundRect(-500, -390, 1000, 780, 8), '#FFFFFF'),
  shot: ownScreen(
    '#4A4166',
    cel(roundRect(150, 436, 700, 880, 10), '#FFFFFF'),
    clipTo(
      stack(
        at(hills, 60, 270, { scale: 1.1 }),
        fill('M0,1000H1000V1400H0z', '#8FB65C'),
        at(guests, 264, 800),
        cel('M100,1130H900V1330H100z', '#D9A066'),
        at(head({ ...LOOKS.zhongLi, mood: 'sleep', wears: [['sunhat', '#FFFFFF']] }), 390, 1010, {
          scale: 2,
          turn: -24,
        }),
        at(forearm, 420, 1160),
        at(prop('bowl-with-spoon', 170), 590, 1136),
        at(thumb, 700, 860, { turn: 24 }),
      ),
      roundRect(176, 462, 648, 790, 4),
    ),
    line(roundRect(176, 462, 648, 790, 4), '#3D2436', 5),
  ),
  banner: card.plain(
    '#5A6FB8',
    [tent, 150, 190, { scale: 0.5 }],
    [head({ ...LOOKS.zhongLi, wears: [['sunhat', '#FFFFFF']], mood: 'smug', look: 1 }), 100, 118, { scale: 0.95 }],
    [steaming(cooker), 232, 146, { scale: 0.95 }],
  ),
});

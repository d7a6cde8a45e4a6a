/** A cow between two floors, and a machine that grandpa fills with what has retired. */
import {
  at,
  C,
  cel,
  centred,
  clipTo,
  type Drawing,
  effect,
  ellipse,
  fill,
  framed,
  grass,
  groundShadow,
  guest,
  INK,
  LOOKS,
  line,
  live,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  potLid,
  prop,
  put,
  rigOf,
  rod,
  rollingPin,
  roundRect,
  slipper,
  small,
  stack,
  toCard,
  toolbox,
  vapour,
  words,
} from '../../../../kit/index.ts';

/**
 * Narrows a drawing towards x = 0 and leaves its height alone, so feet stay on the same floor. The
 * box has to shrink by the same share as the markup, or whoever measures it would see the old
 * width: at 0.36 a box from -100, 200 wide, becomes one from -36, 72 wide. Outlines get thinner
 * sideways too.
 */
const squeezed = (drawing: Drawing, share: number): Drawing => ({
  svg: `<g transform="scale(${share} 1)">${drawing.svg}</g>`,
  x: drawing.x * share,
  y: drawing.y,
  width: drawing.width * share,
  height: drawing.height,
});
/**
 * Shared by the belt's buckle and the plate of the handle.
 */
const GOLD = '#FFC53D';
/**
 * The cow's body, front legs, ears and head all take this brown. Her hind legs have a darker
 * literal of their own to set them back, so a new shade here calls for a look at that one.
 */
const HIDE = '#B5713F';

/** One and the same cow, from ahead; 300 high. `up` is where her eyes go. */
const cow = (up = 0, content = false) =>
  stack(
    groundShadow(230, 20),
    [-92, 58].map((x) =>
      cel(roundRect(x, -84, 34, 80, 10), '#8F5530', { inside: fill('M-120,-20H120V0H-120z', '#4A3020') }),
    ),
    cel('M-118,-120Q-124,-214 -46,-222H46Q124,-214 118,-120Q112,-46 60,-44H-60Q-112,-46 -118,-120z', HIDE, {
      inside: fill(ellipse(-96, -110, 44, 52) + ellipse(92, -164, 40, 36) + ellipse(70, -60, 38, 24), '#FFF6E3'),
    }),
    cel(ellipse(0, -50, 30, 20), '#FFB3A8', { line: 4 }),
    [-66, 30].map((x) =>
      cel(roundRect(x, -96, 36, 98, 12), HIDE, { inside: fill('M-120,-20H120V6H-120z', '#4A3020') }),
    ),
    at(
      stack(
        cel('M-44,-62Q-70,-70 -66,-104Q-46,-92 -28,-78zM44,-62Q70,-70 66,-104Q46,-92 28,-78z', '#F7E3B8'),
        cel('M-50,-48Q-112,-66 -108,-30Q-84,-8 -48,-24zM50,-48Q112,-66 108,-30Q84,-8 48,-24z', HIDE),
        cel('M-52,-58Q0,-94 52,-58Q62,0 44,44H-44Q-62,0 -52,-58z', HIDE, {
          inside: fill('M-14,-90H14Q26,0 34,50H-34Q-26,0 -14,-90z', '#FFF6E3'),
        }),
        cel(ellipse(0, 44, 56, 36), '#FFC9B5'),
        fill(ellipse(-20, 36, 7, 9) + ellipse(20, 36, 7, 9), '#8A4E4E'),
        line('M-18,60Q0,72 18,60', INK, 5),
        content &&
          stack(
            rod('M12,62Q40,84 74,70M8,64Q30,98 58,100M4,66Q8,96 26,116', '#5CC94C', 7, { line: 3 }),
            prop('blossom', 44, { x: 84, y: 66 }),
          ),
        [-30, 30].map((x) =>
          content
            ? line(path`M${x - 14},-12Q${x},-34 ${x + 14},-12`, INK, 6)
            : stack(
                cel(ellipse(x, -18, 13, 16), '#FFFFFF', { line: 4 }),
                fill(ellipse(x, -18 - up, 7, 9), INK),
                line(path`M${x - 12},-30l-8,-7M${x},-35v-9M${x + 12},-30l8,-7`, INK, 4),
              ),
        ),
      ),
      0,
      -186,
    ),
  );
/**
 * The look is spread first, so that arms, mood and shadow given here win over its own. Scaling
 * comes before squeezing: at 0.84 a neighbour keeps 0.84 of the height but only 0.84 × 0.36, about
 * 0.30, of the width.
 */
const flat = (look: PersonOptions, scale: number) =>
  squeezed(small(person({ ...look, armsDo: [undefined, 'wave'], mood: 'smug', shadow: false }), scale), 0.36);
/**
 * Left to right in the lift on the roof, the same order in which they stand crushed behind the
 * cow. The roof sets them at (i - 1) * 98, so at -98, 0 and 98; a fourth would land at 196,
 * outside an opening that ends at 164.
 */
const NEIGHBOURS = [LOOKS.doctor, LOOKS.duanAn, LOOKS.landlady];
/**
 * The spokes stop at 38, just short of the rim's line at 42, so no ends stick out. The hub is
 * painted last to cover their crossing.
 */
const wheel = stack(
  rod(ellipse(0, 0, 42), '#C9483F', 11),
  rod('M-38,0H38M0,-38V38', '#C9483F', 7, { line: 4 }),
  cel(ellipse(0, 0, 12), C.yellow),
);
/**
 * The corner radius of 19 is half the height, which makes both ends full half circles. It lies
 * evenly about the origin, and both strokes of the chain follow it.
 */
const loop = roundRect(-52, -19, 104, 38, 19);
/**
 * One path stroked twice: the wide ink leaves 4 units showing on either side of the pale line, and
 * fills its gaps, which is what makes links of the dashes. The loop is about 251 long and a dash
 * with its gap 18, so nearly 14 fit and the seam hardly shows. Another size of loop wants another
 * dash.
 */
const chain = stack(line(loop, INK, 16), line(loop, '#D9D3E6', 8, { dash: '7 11' }));
/**
 * The coils centre on y 18, 6 and -8 and are painted from the lowest up, each lying over the one
 * before. The shirt comes last, in front of them all.
 */
const rope_ = stack(
  [26, 14, 0].map((y) => [rod(ellipse(0, y - 8, 34, 20), '#7CC7E8', 7, { line: 4 })]),
  prop('t-shirt', 34, { x: 16, y: 34, line: 3 }),
);
/**
 * The buckle runs from y 5 to 31 and so sits astride the strap's lower edge at 19. The square in
 * it has the strap's own brown and reads as a hole; recolour both together.
 */
const belt = stack(
  rod(ellipse(0, 0, 46, 19), '#8A4E32', 12),
  cel(roundRect(-15, 5, 30, 26, 5), GOLD, { line: 4, inside: fill('M-6,12h12v12h-12z', '#8A4E32') }),
);
/**
 * The lever starts at x -26, well inside the plate that ends at -10, and is painted over it, so
 * the two look joined. The keyhole at y 22 stays clear of the lever's lower edge at 12.
 */
const handle = stack(
  cel(roundRect(-40, -34, 30, 68, 8), GOLD),
  cel('M-26,-12H34Q46,-12 46,0Q46,12 34,12H-26z', '#F7D98A'),
  fill(ellipse(-25, 22, 4), INK),
);
/**
 * One blade turned about the origin in thirds of a circle. Each begins 6 units from the centre,
 * and the hub, with its radius of 11, is painted last to hide that gap.
 */
const blades = stack(
  [0, 120, 240].map((turn) => at(cel('M0,-6C-34,-14 -34,-50 -4,-52C20,-46 18,-18 0,-6z', C.teal), 0, 0, { turn })),
  cel(ellipse(0, 0, 11), '#F7F5FF'),
);
/**
 * Each spring climbs four times 9 units from y 34 and ends at -2, exactly the cushion's lower
 * edge. Move one and the other has to follow.
 */
const mattress = stack(
  [-78, -39, 0, 39, 78].map((x) => [rod(path`M${x - 10},34l20,-9l-20,-9l20,-9l-20,-9`, '#D9D3E6', 4, { line: 2.5 })]),
  cel(roundRect(-100, -38, 200, 36, 14), '#F7E7D2', {
    inside: line('M-70,-40v40M-30,-40v40M10,-40v40M50,-40v40', '#E58FA0', 9),
  }),
);
/**
 * The numbers are the ids of the pieces in the scene, and piece N belongs to the picture 'Nplace'
 * below. Wheel and chain are already drawn about the origin and go in as they are; the rest pass
 * through centred, so that a piece sits in the middle of its gap.
 */
const parts = {
  1: wheel,
  2: chain,
  /** The clothes-line hangs from it. */
  peg: cel(roundRect(-7, -7, 14, 22, 6), '#B5743C', { line: 4 }),
  3: centred(rope_),
  4: centred(rollingPin(92)),
  5: centred(potLid(92)),
  6: centred(mattress),
  7: centred(belt),
  8: centred(handle),
  9: centred(blades),
  10: centred(slipper(84)),
};

/** What the machine lacks is what it shows: an axle without its wheel, a brake with the print of a sole. */
const STEEL = '#C9CFE6';
/**
 * The slot is 12 wide whatever the radius, so a bolt of 18 has the same slot as one of 12.
 */
const bolt = (x: number, y: number, r = 13) =>
  cel(ellipse(x, y, r), STEEL, { line: 4, inside: line(path`M${x - 6},${y}h12`, INK, 4) });
/**
 * Teeth are drawn about the origin, turned by 45 degrees each and only then moved to x. The disc
 * of 23 covers their roots and leaves 9 units standing out. In '2place' the centres are 76 apart
 * and the tips reach 32 each, so 12 units stay open between the two cogs.
 */
const cog = (x: number) =>
  stack(
    Array.from({ length: 8 }, (_, i) =>
      at(cel(roundRect(-6, -32, 12, 16, 3), STEEL, { line: 3.5 }), x, 0, { turn: i * 45 }),
    ),
    cel(ellipse(x, 0, 23), STEEL, { line: 4 }),
    fill(ellipse(x, 0, 7), INK),
  );
/**
 * Lifted by 14 to rise out of the dark opening in '5place', which is painted before it.
 */
const steam = at(vapour(62, 3), 3, -14);
/**
 * Each is drawn about its own middle, where the matching part will lie, and has to leave room for
 * it: the ring of '9place' has radius 58 and the blades reach about 52. In '6place' the list of
 * turns runs beside the list of springs, so a spring more needs a turn more.
 */
const lacks = {
  // A rope runs round nothing.
  '1place': stack(
    line(ellipse(0, 0, 50), '#8A92B8', 7, { dash: '10 12' }),
    bolt(0, 0, 18),
    line('M-50,-70V0M50,-70V0', '#E3C27A', 8),
  ),
  '2place': stack(cog(-36), cog(40)),
  '3place': stack(
    cel('M-14,-62H14V-44Q14,-20 -8,-20', '#8A92B8', { line: 4 }),
    rod('M0,-60V-16M0,58V22', '#E3C27A', 8, { line: 3.5 }),
    line('M0,-18l-10,14M0,-18l2,16M0,-18l12,12M0,24l-10,-12M0,24l12,-12', '#E3C27A', 5),
  ),
  '4place': at(
    stack(
      [-1, 1].map((side) =>
        stack(cel(roundRect(side * 44 - 11, -25, 22, 50, 5), STEEL, { line: 4 }), fill(ellipse(side * 44, 0, 7), INK)),
      ),
    ),
    0,
    0,
    { turn: -32 },
  ),
  '5place': stack(cel(ellipse(0, 14, 48, 16), '#3A3F63'), steam),
  '6place': stack(
    // Springs whose cushion has gone.
    [-78, -26, 26, 78].map((x, i) =>
      at(rod('M-13,0H13L-13,-11H13L-13,-22H13L-13,-33H13L-13,-44H13', '#D9D3E6', 5, { line: 3 }), x, 36, {
        turn: [-16, 6, -5, 20][i],
      }),
    ),
    at(words('软', 30, { colour: '#FFE27A' }), 0, -34),
  ),
  '7place': stack(
    cel(ellipse(-28, 0, 24), '#E07A6A', { line: 4 }),
    cel(ellipse(30, 0, 16), '#E07A6A', { line: 4 }),
    fill(ellipse(-28, 0, 6) + ellipse(30, 0, 6), INK),
  ),
  '8place': stack(
    cel(roundRect(-42, -40, 40, 80, 6), STEEL, { line: 4 }),
    fill('M-28,-8h14v14h-14z', INK),
    at(words('拉', 30, { colour: '#FFE27A' }), 26, 0),
  ),
  '9place': stack(
    line(ellipse(0, 0, 58), '#8A92B8', 6),
    bolt(0, 0, 12),
    line('M-30,-34q6,-10 0,-20M30,-34q6,-10 0,-20', '#FF9A7A', 6),
  ),
  '10place': stack(
    cel(roundRect(-54, -30, 108, 60, 10), '#E0B08A', { line: 4 }),
    fill('M-40,0Q-36,-18 -8,-12Q30,-22 40,0Q30,20 -8,12Q-36,18 -40,0z', '#8A5A3C'),
    line('M-20,-8v16M0,-10v20M20,-12v24', '#E0B08A', 4),
  ),
};
/**
 * Drawn evenly about its middle, 200 to either side and 214 up and down, because the scene counts
 * every gap in it from there. The title stands on the strip above the inner panel, which starts at
 * y -160.
 */
const machine = stack(
  cel(roundRect(-200, -214, 400, 428, 16), '#8C95C0', { inside: fill('M-200,196H200V220H-200z', '#6C749A') }),
  cel(roundRect(-184, -160, 368, 350, 10), '#525A86', { line: 4, shift: [0, 8] }),
  line('M-130,-100H130M-130,20H130M-130,130H130', '#5B648F', 10),
  at(words('主机：请勿退休', 32, { colour: '#3D2436' }), 0, -186),
);
/** The cabin without its front. Behind the cow there was still room, they had said. */
const cabin = (rope: number) =>
  stack(
    rope > 0 && line(path`M-14,-350V${-350 - rope}M14,-350V${-350 - rope}`, INK, 13),
    rope > 0 && line(path`M-14,-350V${-350 - rope}M14,-350V${-350 - rope}`, '#E3C27A', 6),
    cel(roundRect(-150, -356, 300, 372, 12), '#D7A25A'),
    fill('M-130,-334H130V-4H-130z', '#FFEFC4'),
    fill('M-130,-334H130V-300H-130z', '#FFDF8F'),
  );
/**
 * Squeezed to half, less than on the roof, where they are flat for good. The first is clipped
 * after squeezing, so the clip's numbers are in the squeezed drawing's units. The cow is painted
 * over all three, and only what sticks out past her can be seen; their places at -104, 6 and 104
 * depend on her width.
 */
const crushed = stack(
  // A bun, a hat, an arm with its briefcase.
  at(
    clipTo(
      squeezed(small(person({ ...LOOKS.doctor, mood: 'shock', shadow: false }), 0.72), 0.5),
      'M-200,-400H200V10H-200z',
    ),
    -104,
    -6,
  ),
  at(
    squeezed(small(person({ ...LOOKS.duanAn, armsDo: ['up', 'up'], mood: 'shock', shadow: false }), 0.74), 0.5),
    6,
    -8,
  ),
  at(squeezed(small(person({ ...LOOKS.landlady, mood: 'shock', shadow: false }), 0.72), 0.5), 104, -6),
);
/**
 * Each step is a slab 34 high that rests on the one below and starts 46 further right, while all
 * end at x 320: step 0 runs from -110, step 6 from 166. From the eleventh on the start would pass
 * 320 and the slab would turn inside out.
 */
const step = (i: number) =>
  cel(path`M${i * 46 - 110},${-i * 34}H320v34H${i * 46 - 110}z`, i % 2 ? '#C9A98A' : '#D9BC9C', { line: 4 });

/**
 * Shut and open share shadow, colour and sign, so the two pictures differ in the lid alone.
 */
const tools = (open: boolean) => stack(groundShadow(180, 20), onFeet(toolbox({ open, colour: C.teal, sign: '别扔' })));

/**
 * The keys are the names that the scene and the level's runs ask for; rename them together. 'cow'
 * is only her cry: the animal is part of 'shut' and, content, is 'niu'. Later shapes cover earlier
 * ones, so on the roof the grass from y 980 hides the foot of the lift's house, and grandpa comes
 * last. The tufts are scattered by remainders, not chance, and fall alike every time: number 5
 * lands at x 110 + 165, y 1030 + 185. The banner's frame starts at y -340, below the rope.
 */
export default pictures('f22803', {
  bg: ownScreen(
    fill('M540,0H1000V1750H540z', '#EAD7C8'),
    line('M540,1216H1000', '#D9BFAC', 8),
    fill('M540,1316H1000V1750H540z', '#B98A78'),
    // The shaft, from the roof to the pit.
    fill('M0,0H540V1750H0z', '#4B4468'),
    fill('M140,0H524V1290H140z', '#38335A'),
    line('M166,0V1290M498,0V1290', '#6A6490', 9),
    [560, 830, 1100].map((y) => line(path`M140,${y}H524`, '#5B5580', 6)),
    put(cel(roundRect(-210, 0, 420, 500, 4), '#8A7A94'), 332, 1288),
    put(cel(roundRect(-14, -700, 28, 1400, 4), '#A79ABF'), 538, 900),
  ),
  // What comes out of the box hangs there until it is taken.
  hook: stack(
    rod('M0,-480V-20', '#E3C27A', 6, { line: 3.5 }),
    rod('M0,-20V-4Q22,2 20,20Q16,38 -4,36Q-18,32 -18,20', '#C9CFE6', 7, { line: 3.5 }),
  ),
  // From above, where it is green.
  blade: stack(
    rod('M0,-120Q-16,-40 8,30', '#5CC94C', 8, { line: 3.5 }),
    cel('M8,30Q-22,34 -30,70Q4,70 8,30z', '#5CC94C', { line: 4 }),
  ),
  shut: stack(cabin(600), crushed, at(cow(7), 0, -2, { scale: 0.84 }), line('M-150,8H150', INK, 5)),
  cow: words('哞——', 64, { colour: '#FFFFFF', line: 7 }),
  niu: rigOf(cow(0, true), { animation: 'breathe' }),
  yan: effect('smoke'),
  spark: prop('collision', 230),
  machine,
  stairs: stack([0, 1, 2, 3, 4, 5, 6].map(step)),
  intercom: stack(
    cel(roundRect(-34, -46, 68, 92, 10), '#F7F5FF'),
    line('M-18,-26H18M-18,-14H18M-18,-2H18', '#8A92B8', 5),
    cel(ellipse(0, 24, 10), C.red, { line: 4 }),
  ),
  neighbour: guest('邻居', { sex: 'f', hair: 'bun', colour: C.pink, pose: 'sit', mood: 'doubt', look: -1 }),
  grandpa: live('grandpa', { armsDo: ['point', 'hips'], mood: 'smug', look: -1 }),
  // Without his belt.
  holding: live('grandpa', { armsDo: [{ to: [-44, 152] }, { to: [44, 152] }], mood: 'shy', look: -1 }),
  ...parts,
  ...lacks,
  pile: tools(false),
  pileOpen: tools(true),
  roof: ownScreen(
    fill('M0,0H1000V1000H0z', '#CFEAF8'),
    put(cel(ellipse(0, 0, 70), '#FFE27A'), 226, 560),
    fill('M0,800h70v-60h90v40h80v-90h100v90h660V1000H0z', '#9DB4DC'),
    // A parapet and an aerial: this is a roof.
    put(rod('M0,0V-190M-44,-180H44M-32,-150H32M-20,-120H20', '#8C95C0', 7), 276, 930),
    put(
      cel(roundRect(-540, -64, 1080, 80, 6), '#C9BFD6', { inside: fill('M-540,-64H540V-44H-540z', '#E4DCEC') }),
      500,
      976,
    ),
    // The house of the lift.
    put(
      stack(
        cel(roundRect(-250, -470, 500, 490, 10), '#E8C8A8', { inside: line('M-250,-420H250', '#C9A07A', 8) }),
        cel(roundRect(-186, -380, 372, 396, 6), '#8C95C0'),
        fill('M-164,-358H164V6H-164z', '#FFEFC4'),
        NEIGHBOURS.map((look, i) => at(flat(look, 0.84), (i - 1) * 98, 4)),
        at(plaque('顶', 38, { width: 116, height: 50, colour: '#3A3F63', ink: '#FF9A5A' }), 0, -424),
      ),
      600,
      980,
    ),
    fill('M0,980H1000V1750H0z', '#6FBF52'),
    fill('M0,980H1000V1010H0z', '#8FD66A'),
    Array.from({ length: 26 }, (_, i) => put(grass(), 110 + ((i * 193) % 800), 1030 + ((i * 97) % 300))),
    put(prop('sunflower', 120), 180, 1040),
    put(prop('tulip', 90), 190, 1270),
    // He has taken the stairs, and his belt is still in the machine.
    put(
      at(
        person({
          ...LOOKS.grandpa,
          mood: 'laugh',
          look: -1,
          shoes: 'bare',
          armsDo: [{ to: [-44, 152] }, { to: [44, 152] }],
        }),
        0,
        0,
        { scale: 0.86 },
      ),
      794,
      1322,
    ),
  ),
  banner: toCard(framed(stack(cabin(60), crushed, cow(7)), -150, -340, 300, 196)),
});

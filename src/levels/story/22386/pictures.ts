/** The hottest night of August between the circus caravans, and in the lit one a clown raises a knife. */
import {
  at,
  C,
  calendar,
  card,
  cel,
  circusTent,
  clipTo,
  crowd,
  type Drawing,
  electricFan,
  ellipse,
  fill,
  fromAbove,
  guest,
  INK,
  line,
  note,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  prop,
  repaired,
  rod,
  roundRect,
  silhouette,
  slipper,
  stack,
  throng,
  wallShadow,
  words,
} from '../../../../kit/index.ts';

/**
 * Spread first into the options of his pictures, so keys written after it win. A key is replaced
 * whole and never merged: the wears of feeds and bareheaded repeat the first two entries and so
 * drop partyHat. The two colours matter outside this object too, because odd writes them again
 * with colour and legs exchanged; change one here and the wrong drawing no longer shows a plain
 * swap.
 */
const clown: PersonOptions = {
  outfit: 'pyjamas',
  colour: '#FFD23F',
  legs: '#9B78F0',
  wears: ['clown', 'clownNose', 'partyHat'],
  hair: 'curly',
  hairColour: 'blonde',
  mood: 'angry',
};
/**
 * Shared by bgrind and bgrun, once from the front and once from above, so that it stays the same
 * person in both.
 */
const pyjamas: PersonOptions = { outfit: 'pyjamas', hair: 'fringe' };
/**
 * Same curls and hair colour as the clown on purpose of likeness in the picture; bgslice spreads
 * it and changes the mood to laugh, while man2 keeps the doubt.
 */
const officer2: PersonOptions = { hair: 'curly', hairColour: 'blonde', as: ['doorman', '#3E5FA8'], mood: 'doubt' };
/**
 * Goes into the second slot of holds, after undefined for the empty first hand, and that second
 * arm is the raised one in ['hips', 'up']. In feeds it sits in the first slot instead and is
 * turned by another 180 degrees there.
 */
const knife = prop('kitchen-knife', 120, { turn: -105, x: 14, y: -34 });
/** As round as a head, with one curl on top. */
const melon = (open = false) =>
  stack(
    rod('M0,-70Q-6,-104 20,-104Q42,-100 30,-84', '#7FB04A', 8),
    cel(ellipse(0, 0, 96, 78), '#4E9A3C', {
      inside: open
        ? fill(ellipse(0, -8, 80, 60), '#FF6B74')
        : line('M-62,-62Q-80,0 -62,62M-22,-76Q-34,0 -22,76M22,-76Q34,0 22,76M62,-62Q80,0 62,62', '#2F6B2A', 12),
    }),
    open && [-40, -10, 24, 50].map((x, i) => fill(ellipse(x, -10 + (i % 2) * 16, 5, 8), '#3D2436')),
  );
/**
 * The heights look scattered but are computed, so the sky is the same in the yard, behind the door
 * and at the feast. The remainder keeps them between 96 and 155: index 1 gives 96 + 37 = 133,
 * index 2 gives 96 + 74 % 60 = 110.
 */
const stars = [210, 300, 420, 560, 690, 790].map((x, i) => fill(ellipse(x, 96 + ((i * 37) % 60), 3.5), '#FFFFFF'));
/**
 * Centred on the origin, and used three times in yard: as the lit cloth, as the clip for the
 * shadows and as the red frame. The frame has to follow the same outline, since it covers the edge
 * where the shadows are cut. The whole window is then moved to 500, 316, which is also where
 * scene.ts puts touch_window.
 */
const BLIND = roundRect(-210, -170, 420, 340, 18);
/** From the bed across the yard: somebody else's lit blind, and what it shows. */
const yard = ownScene(
  '#23285C',
  stars,
  fill('M0,520Q500,490 1000,520V780H0z', '#34406E'),
  [300, 700].map((x) => cel(ellipse(x, 566, 48), '#3B3354', { inside: cel(ellipse(x, 566, 18), '#8C86A8') })),
  cel(roundRect(206, 118, 588, 442, 70), '#3E6F7A', { inside: line('M206,522H800', '#E0B23F', 14) }),
  at(
    stack(
      cel(BLIND, '#FFE9A0'),
      clipTo(
        stack(
          at(
            silhouette(
              person({ ...clown, armsDo: ['hips', 'up'], holds: [undefined, knife], shadow: false }),
              '#4A2A5E',
            ),
            -70,
            212,
            { scale: 0.78 },
          ),
          at(silhouette(melon(), '#4A2A5E'), 112, 120, { scale: 0.84 }),
          [-130, -90, -50, -10, 30, 70, 110, 150].map((y) => line(`M-210,${y}H210`, '#D9A860', 4, { opacity: 0.6 })),
        ),
        BLIND,
      ),
      rod(BLIND, '#E0453A', 7, { line: 3.5 }),
    ),
    500,
    316,
  ),
  // One's own window, and the wet towel that was to help against the heat.
  line('M172,60V640M828,60V640', '#2A2140', 64),
  cel('M100,598H900V648H100z', '#8A6BA0'),
  fill('M0,648H1000V780H0z', '#4A3A62'),
  cel('M390,590H610L618,730Q590,744 560,730T500,732T440,730T384,732z', '#8FD3E8', {
    inside: line('M386,690H620M386,706H620', '#FFFFFF', 7),
  }),
  [410, 500, 590].map((x, i) => cel(ellipse(x, 752 - (i % 2) * 6, 6, 9), '#BFEAF6', { line: 3 })),
);
/**
 * Serves as wall, clip and frame of the caravan, so a new size needs no other change there. It
 * runs from x 172 to 828, the same two lines on which yard draws the posts of one's own window.
 */
const ROOM = roundRect(172, 84, 656, 700, 30);
/** Inside the caravan, seen through its window once the blind is up. */
const caravan = (...inside: Drawing[]) =>
  ownScene(
    '#3E6F7A',
    cel(ROOM, '#F7C873'),
    clipTo(
      stack(
        [210, 290, 370, 450, 530, 610, 690, 770].map((x) => fill(path`M${x},80h40V600h-40z`, '#F2B65C')),
        fill('M0,590H1000V780H0z', '#A8613E'),
        line('M0,590H1000', '#3D2436', 6),
        fill('M500,90L250,600H750z', '#FFF3C0', { opacity: 0.35 }),
        inside,
        line('M500,80V128', '#3D2436', 6),
        cel('M456,166Q460,126 500,126T544,166z', '#E0453A'),
        cel(ellipse(500, 172, 17), '#FFF3C0', { line: 4 }),
      ),
      ROOM,
    ),
    rod(ROOM, '#E0453A', 9),
  );
/** Forty artists were promised a slice; the later it gets, the more of them look round the tents. */
const waiting = (x: number, y: number) =>
  stack(
    fill(ellipse(x, y + 6, 34, 38), '#2B2F66'),
    [-12, 12].map((d) =>
      stack(fill(ellipse(x + d, y, 9, 11), '#FFFFFF'), fill(ellipse(x + d * 0.8, y + 1, 4, 6), '#3D2436')),
    ),
  );
/**
 * The order counts, because outside takes the pairs from the front: the first two stand low at
 * either side, later ones are higher or nearer the middle. With 2, 5 and 8 the night fills up from
 * picture to picture. The const assertion keeps the entries as pairs, so x and y need no defaults
 * when they are unpacked.
 */
const EYES = [
  [330, 470],
  [690, 480],
  [364, 400],
  [660, 410],
  [316, 330],
  [700, 340],
  [420, 300],
  [610, 290],
] as const;
/**
 * Draws the first so many pairs of EYES; zero gives none, and a number above eight still gives
 * eight. The ground covers x 150 to 850 and no more, so whoever uses it must hide the rest: ajar
 * paints wall and door over the sides, mirror clips to GLASS. The eyes come last, since the tents
 * would cover some of them.
 */
const outside = (eyes: number) =>
  stack(
    fill('M150,0H850V780H150z', '#4F62B8'),
    stars,
    cel(ellipse(640, 150, 44), '#FFF0B8', { line: 4 }),
    fill('M150,520Q500,480 850,520V780H150z', '#3E4A8E'),
    at(circusTent({ width: 300 }), 330, 570),
    at(circusTent({ width: 300, colour: C.yellow }), 690, 570),
    EYES.slice(0, eyes).map(([x, y]) => waiting(x, y)),
  );
/** One's own door, as far as its chain allows. */
const ajar = (...there: Drawing[]) =>
  ownScene(
    outside(2),
    there,
    fill('M0,0H150V780H0zM790,0H1000V780H790z', '#6B5480'),
    cel('M100,-20L330,30V760L100,800z', '#A8613E', {
      inside: line('M150,90L290,110V350L150,350zM150,430H290V680L150,710z', '#7A4632', 8),
    }),
    rod('M796,-10V790', '#8A6BA0', 22, { line: 6 }),
  );
/**
 * The links are laid twice, all dark ones first and then all golden ones. Width 12 under width 6
 * leaves a rim of 3 on both sides, and because the dark pass is finished first, no link's rim cuts
 * across its neighbour's gold. Odd links are flatter, 5 instead of 11, as if seen edge on. The two
 * plates come last and cover the ends.
 */
const chain = stack(
  Array.from({ length: 15 }, (_, i) => {
    // Dividing by 14, one less than the number of links, makes t run from 0 to exactly 1, so the
    // last link lands on the right plate. The sine gives the sag: link 7 has t = 0.5 and hangs at
    // 235, 46, while both ends stay at height 0.
    const t = i / 14;
    return at(line(ellipse(0, 0, 18, i % 2 ? 5 : 11), '#3D2436', 12), t * 470, Math.sin(t * Math.PI) * 46);
  }),
  Array.from({ length: 15 }, (_, i) => {
    // Must stay equal to the dark pass above in count, distance and sag, or the gold slips out of
    // its rim.
    const t = i / 14;
    return at(line(ellipse(0, 0, 18, i % 2 ? 5 : 11), '#F2C14E', 6), t * 470, Math.sin(t * Math.PI) * 46);
  }),
  cel(roundRect(-34, -22, 44, 44, 8), '#C9D3E2'),
  cel(roundRect(460, -22, 44, 44, 8), '#C9D3E2'),
);
/**
 * Reaches from x 236 to 764 and y 60 to 700, with corners so round that only 28 units at the top
 * stay straight. Mirror clips the night and the figures to it and then draws the frame on the same
 * outline. The figure in bgslice is placed at y 800, so whatever of it falls below 700 is cut
 * away.
 */
const GLASS = roundRect(236, 60, 528, 640, 250);
/** The hall: who stands behind one is seen in the mirror. */
const mirror = (eyes: number, ...more: Drawing[]) =>
  ownScene(
    '#7A5A8C',
    [180, 260, 740, 820].map((x) => line(path`M${x},0V780`, '#6B4C7C', 10)),
    clipTo(stack(outside(eyes), line('M300,0V780M700,0V780', '#6B5480', 40), more), GLASS),
    rod(GLASS, '#F2C14E', 20, { line: 7 }),
    at(calendar('8', '热'), 812, 230),
  );
/**
 * The board is drawn after the front and is 20 wider at either end, so it hides the upper edge of
 * the front. Its top lies at -14, slightly above the origin by which scene.ts places it.
 */
const shelf = stack(
  cel('M-400,10H400V200H-400z', '#8F4F2C'),
  cel(roundRect(-420, -14, 840, 40, 12), '#C98A4E'),
  line('M-60,70H60', '#F2C14E', 12),
);
/** A tent from above. */
const top = (size: number, colour: string) =>
  stack(
    cel(ellipse(0, 0, size), '#FFF6E3'),
    Array.from({ length: 6 }, (_, i) => {
      // Six wedges of 30 degrees with gaps of 30 between them, where the pale ground shows as the
      // other stripe. Wedge 1 goes from 60 to 90 degrees, wedge 2 from 120 to 150. The arc has the
      // radius of the ground itself, so its edge disappears under the outline drawn afterwards.
      const [a, b] = [(i * Math.PI) / 3, ((i + 0.5) * Math.PI) / 3];
      return fill(
        path`M0,0L${size * Math.cos(a)},${size * Math.sin(a)}A${size},${size} 0 0 1 ${size * Math.cos(b)},${size * Math.sin(b)}z`,
        colour,
      );
    }),
    line(ellipse(0, 0, size), '#3D2436', 7),
    cel(ellipse(0, 0, 16), C.yellow),
  );
/** Both false uniforms are open, and under them are his spots. */
const coats = [-1, 1].map((d) =>
  stack(
    fill(path`M${d * 110},-90H${d * 9}L${d * 20},110H${d * 110}z`, '#3D2436'),
    fill(path`M${d * 110},-90H${d * 13}L${d * 24},110H${d * 110}z`, '#C43B4A'),
    fill(path`M${d * 110},-90H${d * 23}L${d * 34},110H${d * 110}z`, '#3E5FA8'),
  ),
);
/** Half a melon, its cut face to us, with the knife still in it. */
const half = stack(
  cel(ellipse(0, 0, 176, 168), '#4E9A3C', { line: 7 }),
  fill(ellipse(0, 0, 160, 152), '#2F6B2A'),
  fill(ellipse(0, 0, 150, 142), '#F3F7D8'),
  fill(ellipse(0, 0, 130, 122), '#FF5C6A'),
  fill(ellipse(0, 0, 56, 50), '#FF8790'),
  Array.from({ length: 11 }, (_, i) => {
    // Divided by 11, the number of seeds, since this is a closed ring: with 10 the last seed would
    // lie on the first. The seed is drawn upright, and turning it by its angle plus 90 points it
    // at the middle; the one at angle 0 sits at 92, 0 and lies flat.
    const a = (i * Math.PI * 2) / 11;
    return at(cel(ellipse(0, 0, 6, 11), '#3D2436', { line: 2 }), 92 * Math.cos(a), 86 * Math.sin(a), {
      turn: (a * 180) / Math.PI + 90,
    });
  }),
  cel('M54,-184L-40,-69Q-60,-50 -70,-66L22,-206z', '#E3EAF3', { inside: line('M34,-180L-50,-74', '#FFFFFF', 7) }),
);
/** The piece he holds out is larger than our head. */
const slice = stack(
  cel('M-120,-74Q0,-150 120,-74L16,112Q0,126 -16,112z', '#FF5C6A', {
    line: 7,
    inside: stack(
      line('M-126,-70Q0,-146 126,-70', '#F3F7D8', 62),
      line('M-126,-76Q0,-152 126,-76', '#4E9A3C', 38),
      [
        [-42, -14],
        [0, -34],
        [42, -14],
        [-16, 30],
        [18, 34],
      ].map(([x = 0, y = 0]) => fill(ellipse(x, y, 6, 11), '#3D2436')),
    ),
  }),
);
/** Twenty guests, and each eats as he is. */
const EATS: readonly PersonOptions[] = [
  { pose: 'eat', mood: 'laugh', holds: [undefined, prop('watermelon', 130)] },
  { pose: 'up', mood: 'happy', holds: [prop('watermelon', 100), prop('watermelon', 100)] },
  { armsDo: ['cheeks', 'cheeks'], mood: 'love' },
  { armsDo: [{ to: 'belly' }, { to: 'belly' }], mood: 'dizzy' },
  { pose: 'give', mood: 'talk' },
];
/**
 * Crown first, then band, peak and badge, each over the edge of the one before. In feeds it is
 * fastened to the hair, a little lower and larger than drawn here. The blue is the one given to
 * officer2 and also the inner strip of coats.
 */
const cap = stack(
  cel('M-62,-20Q-84,-62 0,-70Q84,-62 62,-20z', '#3E5FA8'),
  cel(roundRect(-60, -28, 120, 26, 6), '#2F3F78'),
  cel('M-58,-6Q0,28 58,-6Q0,4 -58,-6z', '#3D2436'),
  cel(ellipse(0, -42, 12), C.yellow, { line: 4 }),
);
/**
 * The opening is as wide as the shell and is drawn after it, so it covers the straight upper edge
 * at -20 and the melon looks hollow. The figure in bgrind hugs it at nine tenths of this size.
 */
const rind = stack(
  cel('M-110,-20Q-100,84 0,88Q100,84 110,-20z', '#4E9A3C', {
    inside: line('M-66,-20Q-60,50 -30,88M0,-20V90M66,-20Q60,50 30,88', '#2F6B2A', 12),
  }),
  cel(ellipse(0, -20, 110, 26), '#F3F7D8', { inside: fill(ellipse(0, -16, 88, 17), '#FFB8BC') }),
);
/**
 * Stands on y 0 with everything else above, so it can be set down on a floor or shelf by its foot.
 * The glowing dot lies on the starting point of the spiral, and the smoke rises from just above
 * it; move one and the other two must follow.
 */
const coil = stack(
  cel('M-40,0H40L30,-14H-30z', '#C9D3E2'),
  line('M0,-14V-30', '#3D2436', 6),
  rod('M-46,-44Q0,-70 46,-44Q40,-26 0,-26T-26,-42Q0,-54 24,-42', '#4E9A3C', 8, { line: 3.5 }),
  fill(ellipse(-46, -44, 6), '#FF5C3A'),
  line('M-46,-56Q-60,-80 -46,-100T-50,-140', '#FFFFFF', 6, { opacity: 0.6 }),
);
/**
 * Has no marks of his own: man1 adds plaster, hair, seeds and juice as separate named pieces on
 * face, hair, neck and chest, the same four parts that scene.ts uses for the clues of look1.
 */
const officer: PersonOptions = { as: 'doorman', mood: 'doubt' };
/**
 * Both the paper and the clip of a drawing, centred on the origin so that scene.ts can tilt it
 * about its middle.
 */
const SHEET = roundRect(-56, -70, 112, 140, 5);
/**
 * What is passed in is spread after the clown and therefore wins: snap passes nothing and gets his
 * true colours, odd passes the two exchanged. At scale 0.3, with its origin at y 66, the figure
 * starts just inside the lower edge at 70; whatever sticks out of the sheet is clipped. The pin is
 * drawn outside the clip and stays whole.
 */
const drawn = (worn: PersonOptions) =>
  stack(
    cel(SHEET, '#FFF6E3'),
    clipTo(at(person({ ...clown, ...worn, armsDo: ['hips', 'up'], shadow: false }), 0, 66, { scale: 0.3 }), SHEET),
    cel(ellipse(0, -66, 8), '#E0453A', { line: 3.5 }),
  );
/**
 * One shoe does for both: otherShoe is the same drawing flipped. In scene.ts they lie at x 352 and
 * 448, equally far from the clown at 400, so the pair looks right only as long as this one is not
 * made symmetrical.
 */
const shoe = cel('M46,22Q50,-22 10,-26Q-8,-24 -30,-12Q-70,-12 -66,22z', '#E0453A', {
  inside: line('M-64,14H44', '#FFFFFF', 6),
});
/**
 * The stroke of 8 lies half outside the line, so the bracelet measures 44 by 26 in all. Keep that
 * in mind when changing xiuzi, which has to lie over it.
 */
const ring = line(ellipse(0, 0, 18, 9), '#5CC94C', 8);
/** Hides the bracelet until it is pushed up. */
const xiuzi = at(
  stack(
    cel(roundRect(-19, -24, 38, 48, 12), '#FFD84D', { line: 5 }),
    [-8, 8].map((x) => fill(ellipse(x, x / 2, 3), '#FFFFFF')),
  ),
  0,
  0,
  { turn: 24 },
);
/**
 * The beads follow the thread without being tied to it: 10 minus 0.55 times the distance from the
 * middle gives 6.7 at x 6 and -6.5 at x 30, close to the curve at both places. A deeper thread
 * needs another factor.
 */
const seeds = stack(
  line('M-34,-10Q0,26 34,-10', '#3D2436', 4),
  [-30, -18, -6, 6, 18, 30].map((x) => cel(ellipse(x, 10 - Math.abs(x) * 0.55, 5, 8), '#3D2436', { line: 2 })),
);
/**
 * The dark pip in it tells melon from blood. The same drawing serves the stain on the clown, the
 * chest of man1, the chin of man2 and three of the numbered pictures, so the pip must stay visible
 * at scale 0.8.
 */
const juice = stack(
  fill(ellipse(0, 0, 20, 13), '#E0303F'),
  fill(ellipse(20, 12, 7), '#E0303F'),
  fill(ellipse(-4, -2, 3, 5), '#3D2436'),
);
/** Somebody has tasted it. */
const smear = fill('M-20,-6Q0,-16 20,-8L34,-2Q20,6 -4,8Q-22,8 -20,-6z', '#E0303F', { opacity: 0.35 });
/**
 * Drawn around its buckle at the origin, which lets scene.ts hang it on the belly of either the
 * clown or man2 without an offset.
 */
const belt = stack(
  cel(roundRect(-40, -11, 80, 22, 6), '#F2B44C', { line: 4 }),
  [-26, 26].map((x) => fill(ellipse(x, 0, 6), '#E0453A')),
  cel(roundRect(-11, -13, 22, 26, 5), '#C9D3E2', { line: 4 }),
);
/**
 * Picture 12, which scene.ts shows as touch_ear, turned by -45 degrees and enlarged.
 */
const spoon = prop('spoon', 40);
/**
 * Alternate balls sit 6 lower, which makes a row look curly. For man1 two of these are turned
 * upright and halved, one at either side of the head, in the same yellow as the curls of wig.
 */
const curl = stack([-30, -10, 12, 32].map((x, i) => cel(ellipse(x, (i % 2) * 6, 15), '#F2C14E', { line: 4 })));
/**
 * A key made of bg and a scene's name is that scene's backdrop; look1 and look2 have none and
 * borrow door1 and door2 through backs in scene.ts. The other keys are the names by which scene.ts
 * asks for a picture, so renaming one means changing both files. In bgfeast the guests take their
 * way of eating by (i * 3) % 5, that is 0, 3, 1, 4, 2, so neighbours differ and all five occur
 * before one returns. The glass is almost invisible but large, as it is there to be touched.
 */
export default pictures('f22386', {
  bgbed: yard,
  bgdeed: caravan(
    at(wallShadow(person({ ...clown, pose: 'up', holds: [undefined, knife], shadow: false }), 1.3), 400, 650),
  ),
  victim: stack(fill(ellipse(0, 80, 110, 16), '#3D2436', { opacity: 0.3 }), melon()),
  bgrind: caravan(
    at(person({ ...clown, mood: 'laugh', pose: 'hold', holds: [prop('camera', 100), undefined] }), 660, 700),
    at(person({ ...pyjamas, mood: 'shock', pose: 'hug', hugs: at(rind, 0, 0, { scale: 0.9 }) }), 390, 740, {
      scale: 1.2,
    }),
  ),
  bgslice: mirror(
    8,
    at(person({ ...officer2, pose: 'up', holds: [undefined, knife], mood: 'laugh' }), 470, 800, { scale: 1.15 }),
    at(melon(), 620, 620),
  ),
  bgrun: ownScene(
    '#5C6BB0',
    [240, 420, 640, 760].map((x, i) => fill(ellipse(x, 180 + ((i * 190) % 480), 60, 34), '#5262A6')),
    at(top(200, '#E0453A'), 190, 110),
    at(top(170, '#F2B44C'), 850, 230),
    // He is still far away, but his shadow is not.
    at(silhouette(person({ ...clown, pose: 'up', holds: [undefined, knife], shadow: false }), '#2B2F66'), 610, 800, {
      scale: 1.5,
      turn: -14,
    }),
    at(fromAbove(pyjamas), 380, 440, { scale: 1.7, turn: 60 }),
    at(slipper(130, C.pink), 690, 520, { turn: -30 }),
    line('M560,452L500,474M570,520L506,512M540,384L486,414', '#FFFFFF', 9),
  ),
  bgdoor1: ajar(),
  bgdoor2: mirror(5),
  bglast: mirror(8),
  bgtuba: ajar(
    at(person({ ...clown, mood: 'laugh', pose: 'eat', holds: [undefined, prop('postal-horn', 190)] }), 560, 880, {
      scale: 1.35,
    }),
    prop('musical-notes', 110, { x: 690, y: 250 }),
    prop('musical-note', 90, { x: 420, y: 210 }),
  ),
  bgfeast: ownScene(
    '#2F3A7E',
    stars,
    cel(roundRect(190, 70, 620, 330, 60), '#3E6F7A', { inside: line('M190,300H810', '#E0B23F', 12) }),
    cel(roundRect(300, 120, 400, 130, 16), '#FFE9A0'),
    at(words('最后一个瓜', 66, { colour: '#A3322B' }), 500, 185),
    [0, 1, 2].map((i) =>
      cel(roundRect(200 - i * 30, 350 + i * 70, 600 + i * 60, 90, 8), i % 2 ? '#B9703F' : '#C98A4E'),
    ),
    fill('M0,560H1000V780H0z', '#4A5AA0'),
    at(
      throng(
        crowd(21, 11).map((who, i) => ({ ...who, ...EATS[(i * 3) % 5] })),
        {
          width: 600,
          rows: 3,
          scale: 0.46,
        },
      ),
      500,
      580,
    ),
    rod('M150,0V780M850,0V780', '#8A6BA0', 62, { line: 7 }),
  ),
  feeds: repaired(
    '小丑',
    {
      ...clown,
      wears: ['clown', 'clownNose'],
      mood: 'happy',
      armsDo: [{ to: [-118, 284] }, { to: [104, 176] }],
      holds: [at(knife, 0, 0, { turn: 180 }), at(slice, 46, -56, { turn: 6, scale: 0.7 })],
      bears: { chest: stack(coats), belly: stack(coats) },
    },
    {},
    { cap: ['hair', at(cap, 0, 18, { scale: 1.1 })] },
  ),
  half,
  electricFan: electricFan(150),
  coil,
  chain,
  shelf,
  /** The fan has found out what is his own. */
  bareheaded: guest('小丑', {
    ...clown,
    wears: ['clown', 'clownNose'],
    hair: 'crew',
    hairColour: 'black',
    mood: 'shock',
    pose: 'up',
    holds: [undefined, knife],
  }),
  wig: stack(
    cel('M0,-128L40,-40H-40z', C.pink, { inside: fill(ellipse(-8, -66, 9) + ellipse(14, -50, 8), C.yellow) }),
    cel(ellipse(0, -128, 11), C.yellow),
    cel(
      'M-84,30Q-110,-6 -78,-22Q-74,-56 -40,-50Q-20,-74 8,-56Q44,-70 56,-40Q92,-38 84,-4Q104,22 78,36Q60,14 40,22Q0,0 -40,22Q-62,14 -84,30z',
      '#F2C14E',
    ),
    line('M70,30L92,62', INK, 5),
    at(plaque('租', 34, { colour: '#FFFFFF' }), 100, 84, { turn: 12 }),
  ),
  clown: guest('小丑', { ...clown, pose: 'up', holds: [undefined, knife] }),
  man1: repaired(
    '纠察',
    officer,
    {},
    {
      plaster: ['face', prop('adhesive-bandage', 34)],
      hair: ['hair', stack([-1, 1].map((d) => at(curl, d * 76, 60, { scale: 0.5, turn: 90 })))],
      seeds: ['neck', seeds],
      juice: ['chest', at(juice, 22, 8), at(smear, 22, 8)],
    },
  ),
  man2: repaired(
    '二号纠察',
    officer2,
    {},
    { mole: ['face', fill(ellipse(54, 14, 8, 11), '#3D2436')], chin: ['mouth', at(juice, -16, 20, { scale: 0.8 })] },
  ),
  // Drawn in the dark, from memory: in one of them shirt and trousers have changed places.
  snap: drawn({}),
  odd: drawn({ colour: '#9B78F0', legs: '#FFD23F' }),
  dontFeed: note(['勿喂'], { width: 104, height: 76 }),
  doFeed: note(['快喂'], { width: 104, height: 76 }),
  nose: stack(cel(ellipse(0, 0, 34), '#E0303F', { inside: fill(ellipse(-12, -12, 9, 6), '#FFFFFF') })),
  worn: cel(ellipse(0, 0, 26), '#E0303F', { inside: fill(ellipse(-9, -9, 7, 5), '#FFFFFF') }),
  /** Its hands are tied: it may not even shake its head. */
  arrested: stack(electricFan(250), at(plaque('证人', 30, { colour: C.red }), 0, -24)),
  lostShoe: slipper(190, C.pink),
  seeded: stack(
    slipper(190, C.pink),
    [-54, -26, 2, 30, -40, -12, 16].map((x, i) => cel(ellipse(x, i < 4 ? -40 : -56, 10, 14), '#3D2436', { line: 2 })),
  ),
  treat: prop('watermelon', 190),
  /** One bite took half of it. */
  bitten: stack(
    cel('M-64,-30Q-56,44 0,46Q56,44 64,-30L36,-30Q30,-4 14,-12Q4,8 -10,-8Q-28,0 -32,-30z', '#FF5C6C', {
      inside: stack(
        line('M-60,-26Q-52,40 0,42Q52,40 60,-26', '#F3F7D8', 20),
        line('M-62,-26Q-54,44 0,46Q54,44 62,-26', '#4E9A3C', 13),
      ),
    }),
  ),
  belt,
  ring,
  xiuzi,
  glass: fill(roundRect(-300, -225, 600, 450, 22), '#FFFFFF', { opacity: 0.02 }),
  27: belt,
  2: curl,
  3: prop('kitchen-knife', 80),
  4: juice,
  5: ring,
  6: prop('clown-face', 80),
  7: juice,
  8: prop('hammer', 76),
  9: seeds,
  10: curl,
  11: shoe,
  otherShoe: at(shoe, 0, 0, { flip: true }),
  111: prop('adhesive-bandage', 76),
  12: spoon,
  13: stack(cel(ellipse(0, 0, 36), '#FBCBA6'), fill(ellipse(8, 0, 7, 10), '#3D2436')),
  14: ring,
  15: belt,
  16: stack(cel(ellipse(0, 0, 36), '#FBCBA6'), juice),
  banner: card.through(
    '#2F3A6E',
    'window',
    [
      '#FFE08A',
      [
        person({ ...clown, armsDo: ['hips', 'up'], holds: [undefined, knife], shadow: false }),
        122,
        236,
        { scale: 0.46 },
      ],
      [melon(), 200, 124, { scale: 0.5 }],
    ],
    '#E0453A',
  ),
});

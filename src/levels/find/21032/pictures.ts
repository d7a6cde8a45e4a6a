/** One hour of sun after forty days of rain: the roof is a beach, and all that has gone damp has a towel. */
import {
  at,
  bin,
  C,
  cel,
  certificate,
  chimney,
  creature,
  drop,
  ellipse,
  fill,
  head,
  line,
  live,
  lolly,
  note,
  ownScene,
  ownScreen,
  path,
  pictures,
  poster,
  prop,
  rays,
  rod,
  roundRect,
  stack,
  stillCat,
  whistle,
} from '../../../../kit/index.ts';

/**
 * The flat edge lies on y 0 and the cap rises 18 above it, so the point given to `at` is where it
 * sits on its ground. Find 3 sets three on the shoe, at full size, 0.7 and 0.6, without correcting
 * for the scale.
 */
const MUSHROOM = cel('M-16,0Q-16,-18 0,-18Q16,-18 16,0z', '#E0453A', { line: 3.5 });
/**
 * The origin is the foot of the stalk, so scaling makes it grow upwards out of what it stands on.
 * On find 10 both sit at y -34, the top edge of the calendar. In `grown` the tomatoes follow the
 * stalk tips: 22 times 2.4 is about 53, and the tomato is at y -50; 22 times 2 is 44, and the
 * other is at y -42. Change a scale there and its tomato has to move too.
 */
const bud = stack(
  line('M0,0V-22', '#5FAE5A', 5),
  cel('M0,-20Q-18,-34 -20,-18Q-10,-10 0,-20zM0,-20Q18,-34 20,-18Q10,-10 0,-20z', '#8CCB5E', { line: 3 }),
);
/**
 * The bare cloud without a face, because two pictures draw different ones on it: `cloud` gets eyes
 * and a strained mouth, `guest` gets sunglasses and a smile. Its flat underside is at y 36. For
 * the guest it is doubled and lifted by 130, so that underside ends up at 72 - 130 = -58, clear of
 * the guest's origin. Reshaping it changes both, and their faces have to be placed again.
 */
const grey = cel(
  'M-96,36C-140,36 -146,-18 -100,-24C-104,-70 -46,-84 -24,-56C-4,-94 66,-86 70,-38C118,-48 146,8 112,36z',
  '#C9D3E4',
);
/** A dormer for one: house-shaped, with a shutter. Origin in the middle of its sill. */
const dormer = (open: boolean) =>
  stack(
    cel('M-84,0V-108L0,-176L84,-108V0z', '#FFF1D6'),
    cel('M-104,-98L0,-186L104,-98L92,-84L0,-160L-92,-84z', '#B5483C'),
    cel(roundRect(-50, -104, 100, 100, 6), '#3F3560'),
    open
      ? [cel('M-50,-104L-92,-92V6L-50,-4z', '#5CB8A8'), cel('M50,-104L92,-92V6L50,-4z', '#5CB8A8')]
      : [
          cel(roundRect(-50, -104, 50, 100, 4), '#5CB8A8', {
            inside: line('M-42,-84h34M-42,-68h34M-42,-52h34M-42,-36h34M-42,-20h34', '#3F968A', 5),
          }),
          cel(roundRect(0, -104, 50, 100, 4), '#5CB8A8', {
            inside: line('M8,-84h34M8,-68h34M8,-52h34M8,-36h34M8,-20h34', '#3F968A', 5),
          }),
        ],
    cel(roundRect(-98, -6, 196, 18, 6), '#FFFFFF'),
  );
/**
 * The roof in play and the roof of the closing picture both take their colours from here, so they
 * stay recognisable as the same roof.
 */
const TILES = { tile: '#E8835A', rim: '#C4603F' };
/**
 * Fills the roof from `top` to `foot` and draws rows of scallops over it, 46 high times `size`.
 * The count is rounded up, so the last row can hang below `foot`: from 236 to 690 there are 454 /
 * 46, so 10 rows, and the tenth is reckoned at 696. In the closing picture, with size 1.3, it
 * overshoots further. The gutter and the wall under it hide that, which is why `gutter` has to be
 * drawn after this and at the same height as `foot`.
 */
const tiles = (top: number, foot: number, size = 1) =>
  stack(
    fill(path`M0,${top}H1000V${foot}H0z`, TILES.tile),
    Array.from({ length: Math.ceil((foot - top) / (46 * size)) }, (_, row) => {
      // `y` is the lower end of the row and `w` the width of one scallop. Odd rows start a whole
      // scallop left of the edge and even rows half of one, which staggers them like real tiles.
      // The two extra scallops make up for that start: at size 1 there are 17 + 2 = 19 of 62, or
      // 1178, so even from -62 the row reaches 1116 and leaves no gap at the right edge of 1000.
      const [y, w] = [top + 46 * size * (row + 1), 62 * size];
      const from = row % 2 ? -w : -w / 2;
      return line(
        path`M${from},${y - 12 * size}` + path`q${w / 2},${22 * size} ${w},0`.repeat(Math.ceil(1000 / w) + 2),
        TILES.rim,
        5,
      );
    }),
  );
/**
 * `width` is the lower hem; the upper one is 20 shorter, so the towel seems to lie on the slope.
 * At 140 the cloth runs from -60 to 60 at the top and from -70 to 70 at the bottom, 68 high around
 * its middle. The stripes keep 12 from the sides and run 6 past both hems, so they never stop
 * short of the edge. A width much under 50 would make the two stripes meet.
 */
const towel = (width: number, colour: string, stripe: string) =>
  cel(path`M${-width / 2 + 10},-34H${width / 2 - 10}L${width / 2},34H${-width / 2}z`, colour, {
    inside: stack(
      line(path`M${-width / 2 + 22},-40L${-width / 2 + 10},40M${width / 2 - 22},-40L${width / 2 - 10},40`, stripe, 9),
    ),
  });
/** One towel for all of them. */
const beachTowel = cel('M214,452H676L722,682H176z', '#FFF6E3', {
  inside: stack(
    [0, 1, 2, 3, 4].map((i) => fill(path`M${214 + i * 102.7},452h51.3L${i * 121.3 + 236.7},682h-60.7z`, '#4FC3C8')),
  ),
});
/**
 * Tail and legs of the cat share one thickness and one outline, so only the path and the colour
 * differ. The four paws are bent by index: the first two bow to the left and the other two to the
 * right. The first, at x -30, goes from -30,-50 by way of -36,-76 to -24,-80.
 */
const limb = (way: string, colour: string) => rod(way, colour, 14, { line: 5 });
/** Done on one side at last: the cat on its back. Origin in the middle of what it lies on. */
const basking = stack(
  limb('M56,-14Q96,-22 100,6', '#F5A04A'),
  cel('M-58,-4C-66,-50 -30,-62 4,-60C44,-58 66,-40 60,-8Q0,10 -58,-4z', '#F5A04A', {
    inside: fill(ellipse(4, -44, 46, 22), '#FFF0D6'),
  }),
  [-30, -10, 24, 44].map((x, i) =>
    limb(path`M${x},-50Q${x + (i < 2 ? -6 : 8)},-76 ${x + (i < 2 ? 6 : -4)},-80`, '#F5A04A'),
  ),
  at(head({ animal: 'cat', skin: '#F5A04A', mood: 'sleep' }), -74, -26, { scale: 0.5, turn: -112 }),
);
/** A lifeguard's seat; origin at the edge of the seat. */
const tallChair = stack(
  rod('M-58,-4L-84,250M58,-4L84,250', '#FFFFFF', 14, { line: 5 }),
  rod('M-64,64H64M-72,132H72M-78,200H78', '#FFFFFF', 10, { line: 5 }),
  cel(roundRect(-62, -112, 124, 96, 12), '#E8455E'),
  cel(roundRect(-78, -18, 156, 24, 8), '#FFFFFF'),
);
/**
 * `y` is the upper edge of the gutter and has to equal the `foot` of the tiles drawn before it. At
 * 690 the gutter fills 690 to 724 and the wall begins at 726. The wall goes down to 1800 however
 * high the gutter hangs, so one drawing serves the scene in play and the much taller closing
 * picture. Everything reaches 20 past both sides, which keeps the outline of the gutter's ends out
 * of sight.
 */
const gutter = (y: number) =>
  stack(
    cel(path`M-20,${y}H1020V${y + 34}H-20z`, '#7FB3C8', {
      inside: fill(path`M-20,${y}H1020V${y + 9}H-20z`, '#BFEAF8'),
    }),
    fill(path`M-20,${y + 36}H1020V1800H-20z`, '#F4DDB8'),
    line(path`M-20,${y + 36}H1020`, '#3D2436', 6),
  );

/**
 * The keys are the names by which the scene asks for its pictures; the numbered ones belong to the
 * finds. Within a stack the later drawing covers the earlier, and the background relies on it: the
 * distant houses and the foot of the chimney end below y 236, where the roof then hides them.
 * `window` and `window2`, like `trash` and `trash2`, are one drawing in two states around the same
 * origin, so one can take the other's place without a jump. `cloud` serves both clouds of the
 * level, so a change to its face shows on each.
 */
export default pictures('f21032', {
  bg: ownScene(
    fill('M0,0H1000V300H0z', '#8FD6F4'),
    [0, 1, 2, 3, 4, 5, 6, 7].map((i) => fill(path`M${i * 130},${150 + ((i * 53) % 60)}h96v200h-96z`, '#B4E2F5')),
    at(chimney({ width: 78, smokes: false }), 204, 300, { scale: 1.5 }),
    tiles(236, 690),
    rod('M0,236H1000', '#B5483C', 8, { line: 3 }),
    gutter(690),
    stack(rod('M486,184V300', '#D9A066', 8, { line: 3.5 }), line('M262,196Q380,210 486,196', '#3D2436', 4)),
    at(towel(140, '#FFE08A', '#F2A33A'), 318, 376),
    beachTowel,
    // What he sits on.
    stack(
      rod('M224,590L214,646M300,590L310,646', '#4F8FC8', 7, { line: 4 }),
      cel(roundRect(206, 574, 112, 20, 8), '#6DB3E8'),
    ),
    at(towel(140, '#FFE08A', '#E8455E'), 906, 520),
  ),
  // What the cloud takes from the roof.
  shade: fill('M0,0H1000V780H0z', '#2F4A78', { opacity: 0.24 }),
  yanLi: live('yanLi', {
    mood: 'happy',
    pose: 'sit',
    look: -1,
    armsDo: ['point', undefined],
    bears: { face: at(whistle(54), 6, 34) },
  }),
  tallChair,
  clock: prop('alarm-clock', 50),
  // It holds back forty days of rain.
  cloud: stack(
    grey,
    [-34, 30].map((x) => [fill(ellipse(x, -18, 7, 9), '#3D2436'), fill(ellipse(x + 2, -21, 2.4, 3), '#FFFFFF')]),
    line('M-54,-34l22,-9M50,-34l-22,-9', '#3D2436', 5),
    [-62, 58].map((x) => fill(ellipse(x, 2, 17, 11), '#FFB3C4')),
    line('M-14,8Q-2,-4 10,8', '#3D2436', 6),
  ),
  window: dormer(false),
  window2: dormer(true),
  trash: bin({ colour: '#5CA98C' }),
  trash2: bin({ colour: '#5CA98C', open: true }),
  salted: stack(line('M0,-40V-24', '#3D2436', 5), at(prop('fish', 74, { tint: '#E8C9A0' }), 0, 0, { turn: -90 })),
  lolly: lolly(),
  snail: prop('snail', 74),
  grown: stack(
    at(bud, -30, 0, { scale: 2.4 }),
    at(bud, 34, 0, { scale: 2 }),
    prop('tomato', 30, { x: -30, y: -50, line: 3 }),
    prop('tomato', 26, { x: 36, y: -42, line: 3 }),
  ),
  rain: line('M-44,-30l-8,24M-14,-34l-8,24M16,-30l-8,24M44,-34l-8,24M-30,6l-8,24M2,2l-8,24M32,6l-8,24', '#4F9FE0', 7),

  beach: ownScreen(
    fill('M0,0H1000V800H0z', '#8FD6F4'),
    at(rays(420), 290, 580),
    [0, 1, 2, 3, 4, 5, 6, 7].map((i) => fill(path`M${i * 130},${600 + ((i * 53) % 60)}h96v200h-96z`, '#B4E2F5')),
    tiles(716, 1262, 1.3),
    rod('M0,716H1000', '#B5483C', 9, { line: 3.5 }),
    gutter(1262),
    at(towel(330, '#FFE08A', '#E8455E'), 480, 1110, { scale: 1.7 }),
    at(towel(120, '#8FD6F4', '#FFFFFF'), 206, 950),
    at(towel(150, '#B8E08A', '#5FAE5A'), 214, 1226),
    at(towel(130, '#FF9DB8', '#FFFFFF'), 800, 1190),
    [
      [330, 1212, 26],
      [420, 1190, 20],
      [500, 1226, 30],
      [590, 1200, 22],
      [650, 1230, 26],
    ].map(([x = 0, y = 0, size = 0]) => at(drop(size), x, y)),
  ),
  guest: creature(
    '云',
    stack(
      at(grey, 0, -130, { scale: 2 }),
      at(prop('sunglasses', 190), 30, -150),
      line('M-10,-92Q30,-62 70,-92', '#3D2436', 8),
      [-60, 120].map((x) => fill(ellipse(x, -100, 20, 12), '#FFB3C4')),
    ),
  ),
  hot: stillCat('sit', { mood: 'angry', look: 1 }),
  grandpa: live('grandpa', {
    pose: 'floor',
    mood: 'doubt',
    look: -1,
    armsDo: [{ to: [-92, 236] }, undefined],
    holds: [prop('umbrella', 190, { y: -90 }), undefined],
  }),
  banner: poster(
    '#7CC7E8',
    'rays',
    [line('M-170,0Q0,24 170,0', '#3D2436', 6), 151, 26],
    // It has rained for forty days.
    [prop('mushroom', 66), 108, 62, { turn: -16 }],
    [prop('mushroom', 84), 156, 54],
    [prop('mushroom', 58), 204, 78, { turn: 18 }],
    [prop('running-shoe', 170, { turn: -8 }), 151, 124],
    [line('M62,44L78,104M244,44L232,112', '#3D2436', 9), 0, 0],
    [line('M62,44L78,104M244,44L232,112', '#FFF6E3', 4), 0, 0],
    [stack([62, 244].map((x) => cel(roundRect(x - 6, 14, 12, 34, 3), C.yellow, { line: 3 }))), 0, 0],
  ),
  1: prop('sun-with-face', 150),
  2: stack(
    [-20, 20].map((x) => [
      rod(`M${x},-6V-50`, '#FFDCC2', 18),
      cel(ellipse(x, -58, 17, 22), '#FFDCC2', { line: 4 }),
      line(`M${x - 9},-76v4M${x - 3},-80v4M${x + 4},-79v4M${x + 10},-75v4`, '#3D2436', 4),
    ]),
  ),
  3: stack(
    prop('running-shoe', 92),
    at(MUSHROOM, -16, -26),
    at(MUSHROOM, 14, -16, { scale: 0.7 }),
    at(MUSHROOM, -36, -16, { scale: 0.6 }),
  ),
  4: prop('womans-hat', 88),
  5: stack(
    cel(ellipse(0, 26, 62, 16), '#FFFFFF'),
    at(prop('cookie', 54), -20, 8, { turn: 10 }),
    cel('M-4,0Q20,-14 44,0Q56,30 40,34Q30,20 18,30Q0,30 -4,0z', '#D99A5C'),
  ),
  6: at(
    stack(
      [-130, -44, 44, 130].map((x, i) => [
        at(note(i === 2 ? ['5分'] : [], { width: 66, height: 82, turn: i * 4 - 6 }), x, 4),
        cel(roundRect(x - 5, -50, 10, 24, 3), C.yellow, { line: 3 }),
      ]),
    ),
    0,
    0,
    { scale: 0.58 },
  ),
  7: at(basking, 0, 24, { scale: 0.8 }),
  8: at(
    stack(
      certificate('奖状', { width: 130, height: 92, turn: 8 }),
      line('M-44,44v16M-10,50v20M30,52v14', '#7CC7E8', 7),
    ),
    0,
    0,
    { scale: 0.74 },
  ),
  9: stack(
    cel(ellipse(0, 24, 52, 44), '#D98A4E'),
    cel(ellipse(0, -10, 34, 26), '#D98A4E'),
    fill(ellipse(0, 14, 15), '#5A3A2A'),
    rod('M0,-104V40', '#8A5A3C', 9),
    line('M-30,50l-6,16M24,54l4,16', '#7CC7E8', 6),
  ),
  10: stack(
    cel(roundRect(-64, -34, 128, 76, 6), '#B9784A', { inside: fill(roundRect(-54, -24, 108, 56, 3), '#FFF1DA') }),
    line('M-36,-24V32M-12,-24V32M12,-24V32M36,-24V32M-54,-6H54', '#8A5A3C', 4),
    [-36, -12, 12, 36].map((x, i) => [
      cel(ellipse(x, -14, 9, 6), '#3F4A7D', { line: 3 }),
      cel(ellipse(x, 10 + (i % 2) * 10, 9, 6), '#3F4A7D', { line: 3 }),
    ]),
    at(bud, -30, -34),
    at(bud, 34, -34, { scale: 0.8 }),
  ),
  11: stack(
    cel('M-56,-30H56C76,10 50,46 0,46C-50,46 -76,10 -56,-30z', '#D6F3FF', {
      inside: fill('M-80,-10H80V60H-80z', '#7FC8E8'),
    }),
    prop('tropical-fish', 56, { y: 14, line: 3 }),
    prop('sunglasses', 26, { x: -12, y: 10, line: 2 }),
  ),
  ye: live('grandpa', { pose: 'sit', mood: 'smug' }),
  legs: stack(
    [-20, 20].map((x) => [line(path`M${x},-44V-8`, '#3D2436', 30), line(path`M${x},-44V-10`, '#6F8FBF', 21)]),
  ),
  12: stack(
    [-20, 20].map((x) => cel(ellipse(x, 0, 14), '#FFC9A0', { line: 4 })),
    line('M-38,-14l-12,-10M38,-14l12,-10M0,-18v-14M-20,-22l-4,-12M20,-22l4,-12', C.yellow, 6),
  ),
});

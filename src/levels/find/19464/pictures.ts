/** The inside of a fridge in the dog days, thirty years of savings on three shelves. */
import {
  at,
  banknote,
  calendar,
  cat,
  cel,
  clipTo,
  coin,
  crock,
  type Drawing,
  electricFan,
  ellipse,
  fill,
  LOOKS,
  line,
  live,
  note,
  outOf,
  path,
  person,
  photo,
  pictures,
  place,
  poster,
  prop,
  put,
  repaired,
  rod,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * The content is drawn twice: once beneath the ice, where only what is larger than the block
 * sticks out, and once above it, smaller and faint, as if seen through it. The gleams are measured
 * from the upper left corner, so they fit any size: at 116 by 100 the short one runs from -44, -20
 * to -18, -38.
 */
const block = (inside: Drawing, width = 116, height = 100) =>
  stack(
    inside,
    cel(roundRect(-width / 2, -height / 2, width, height, 14), '#BFE6F8'),
    at(inside, 0, 0, { opacity: 0.35, scale: 0.8 }),
    line(
      path`M${-width / 2 + 14},${-height / 2 + 30}L${-width / 2 + 40},${-height / 2 + 12}M${-width / 2 + 14},${-height / 2 + 52}L${-width / 2 + 62},${-height / 2 + 14}`,
      '#FFFFFF',
      8,
    ),
  );
/**
 * The middle coin has the odd index and sits at -16, the outer two at 10. Find 1, its block of ice
 * and the block outside the fridge all use this one drawing, so what comes out of the ice is what
 * was seen in it.
 */
const coins = stack([-24, 4, 28].map((x, i) => at(coin('元', 50), x, i % 2 ? -16 : 10)));
/**
 * The banknote shows only here, in the picture of the find. The fish in the ice is drawn without
 * it, so the money is not given away before the fish has been dealt with.
 */
const fish = stack(prop('fish', 120), at(banknote('100', { width: 74 }), -66, 6, { turn: -10 }));
/**
 * The plate is drawn first and the ring last, so that it lies on top of the middle dumpling.
 */
const dumplings = stack(
  cel(ellipse(0, 30, 74, 18), '#FFFFFF'),
  [-36, 0, 36].map((x) => prop('dumpling', 56, { x, y: 4 })),
  prop('ring', 40, { x: 2, y: -36 }),
);
/**
 * The red packet is drawn over the bag and reaches down to about 56, a little past the bag's edge
 * at 50, so that a corner seems to stick out.
 */
const peas = stack(
  cel('M-40,-46H40L46,50H-46z', '#7CC96A'),
  at(words('豌豆', 30, { colour: '#FFFFFF' }), 0, -14),
  at(cel(roundRect(-30, 10, 60, 40, 4), '#C23A3A'), 10, 6, { turn: 8 }),
);
/**
 * The crock has the same size, 104, as the one that is turned over by hand. The pot therefore
 * looks unchanged when the rule hides that one and bares this find; only the coin is new.
 */
const pickles = stack(crock(104), at(coin('', 38), 34, 34));
/**
 * Three eggs behind, then four in front, set between them so that none hides another fully. The
 * last of the front row, index 3, is the golden one; a longer row would need that index looked at
 * again.
 */
const eggs = stack(
  cel(roundRect(-70, 6, 140, 34, 8), '#B8A8C8'),
  [-32, 0, 32].map((x) => cel(ellipse(x, -20, 15, 20), '#FFF1DC', { line: 3.5 })),
  [-48, -16, 16, 48].map((x, i) => cel(ellipse(x, 0, 15, 20), i === 3 ? '#FFD23F' : '#FFF1DC', { line: 3.5 })),
);
/**
 * The pink filling starts at y 6 and reaches the bottom at 52, so the carton shows two contents:
 * milk above, savings below. Each label is centred in its own part, at -18 and 30, and has to move
 * if the border does.
 */
const milk = stack(
  cel('M-38,-40L-26,-70H26L38,-40V52H-38z', '#FFFFFF', { inside: fill('M-38,6H38V52H-38z', '#F0808E') }),
  at(words('奶', 34, { colour: '#4F8FD9' }), 0, -18),
  at(words('钱', 28, { colour: '#FFFFFF' }), 0, 30),
);
/**
 * The coins are drawn over the glass, as if it were clear. They climb by 16, from 36 to -12, and
 * swing from side to side, which makes a loose pile that ends below the lid.
 */
const jar = stack(
  cel(roundRect(-44, -40, 88, 96, 16), '#CDEBFA'),
  [-18, 12, -4, 20].map((x, i) => at(coin('', 34), x, 36 - i * 16)),
  cel(roundRect(-36, -58, 72, 22, 6), '#E0453A'),
);
/**
 * The stick starts at 20, inside the sweet part that ends at 26, so no gap shows between them. It
 * reaches down to 64, past the lower edge of its ice at 58, and its end sticks out of the block.
 */
const lolly = stack(rod('M0,20V64', '#E8C48A', 9, { line: 4 }), cel(roundRect(-28, -56, 56, 82, 26), '#FF9AB5'));
/**
 * What is left once the sweet has been eaten, and so drawn without any of it. The three signs are
 * set one by one, 28 apart at size 22, because they run down a stick 120 long.
 */
const stick = stack(
  rod('M0,-60V60', '#E8C48A', 18),
  at(words('欠', 22), 0, -24),
  at(words('一', 22), 0, 4),
  at(words('根', 22), 0, 32),
);
/**
 * The magnet comes after the paper and sits on its upper right corner: the sheet reaches to about
 * 58, -45 and the magnet is centred at 46, -56.
 */
const remittance = stack(
  at(note(['汇款单', '收：她'], { width: 116, height: 90, size: 24, turn: -4 }), 0, 0),
  prop('magnet', 38, { x: 46, y: -56 }),
);
/**
 * A strip centred on the origin, so it can be turned on the spot. Outside the fridge it crosses a
 * bare strip of the same size at 226, -108, one turned by -24 and this one by 24; it is drawn
 * second, so its writing stays readable.
 */
const seal = stack(
  cel(roundRect(-104, -20, 208, 40, 3), '#FFF6E3'),
  at(words('爷爷 封', 27, { colour: '#D0413C' }), 0, 0),
);
/** The kitchen at forty degrees, and the only cold thing in it; a corner of the savings looks out of its door. */
const door = stack(
  fill(roundRect(-500, -390, 1000, 780, 0), '#FFE0A8'),
  line(
    [-260, -170, -80, 10, 100].map((y) => path`M-500,${y}H500`).join('') +
      [-440, -340, -240, 300, 400].map((x) => path`M${x},-350V190`).join(''),
    '#F5CD8A',
    4,
  ),
  fill(roundRect(-500, 250, 1000, 140, 0), '#D9925E'),
  [-500, 330].map((x) =>
    stack(
      cel(roundRect(x - 30, 70, 230, 230, 8), '#6CBFA8', { inside: line(path`M${x + 85},100V290`, '#4F9F8A', 6) }),
      cel(roundRect(x - 40, 50, 250, 28, 8), '#FFF6E3'),
    ),
  ),
  at(electricFan(150), 420, -16),
  at(calendar('三伏', '', 120), -400, -190),
  // two doors, a side, feet; and money wherever they do not quite shut
  cel(roundRect(-150, 300, 60, 44, 8), '#5A5468'),
  cel(roundRect(196, 300, 60, 44, 8), '#5A5468'),
  cel(roundRect(-196, -306, 500, 626, 44), '#5FB3C8', { shade: '#3F8FA8' }),
  [
    [284, -236, 14],
    [286, 20, -16],
    [290, 74, 8],
    [284, 206, -12],
  ].map(([x = 0, y = 0, turn = 0]) => at(banknote('100', { width: 120 }), x, y, { turn })),
  cel(roundRect(-186, -296, 466, 166, 36), '#A9E0EA', { shade: '#7CC3D3' }),
  [-120, -20].map((x, i) => at(banknote('100', { width: 110 }), x, -118, { turn: i ? 78 : 100 })),
  cel(roundRect(-186, -112, 466, 420, 36), '#A9E0EA', { shade: '#7CC3D3' }),
  line('M-160,-262Q-158,-274 -140,-274H-60M-160,-60Q-158,-88 -130,-88H-70', '#FFFFFF', 9),
  cel(roundRect(230, -70, 28, 190, 14), '#F4F7FA', { shade: '#9AA6B8' }),
  cel(roundRect(230, -262, 28, 104, 14), '#F4F7FA', { shade: '#9AA6B8' }),
  cel('M-60,-134H210L200,-104L188,-128L172,-84L156,-126L120,-122L108,-96L94,-124H20L8,-100L-4,-126z', '#F4FCFF', {
    line: 4,
  }),
  at(photo(prop('musical-score', 60)), 96, -214, { turn: 7 }),
  at(photo(prop('woman-dancing', 60)), -84, -214, { turn: -6 }),
  at(cel(roundRect(-104, -20, 208, 40, 3), '#FFF6E3'), 226, -108, { turn: -24 }),
  at(seal, 226, -108, { turn: 24 }),
  at(note(['冻结资产', '别碰'], { width: 210, height: 150, size: 44, turn: -5 }), 50, 0),
  at(note(['钢琴', '六万'], { width: 130, height: 116, size: 40, turn: 6 }), 126, 170),
  // It does not even come off with a hammer.
  at(block(coins, 122, 104), -56, 124, { turn: -4 }),
  line('M-92,78L-72,100L-84,118L-62,134M-72,100L-50,94', '#5F98B4', 5),
  at(
    person({
      ...LOOKS.grandpa,
      mood: 'smug',
      armsDo: ['hips', { to: [70, 196] }],
      holds: [undefined, at(prop('hammer', 120, { x: -26, y: -30 }), 0, 0, { flip: true, turn: 4 })],
      look: 1,
    }),
    -196,
    306,
    { scale: 0.92 },
  ),
  prop('sweat-droplets', 50, { x: -104, y: -14 }),
);

/**
 * Nine steps along the slanted keyboard, each 11 to the right and 8.4 down, which follows the
 * slope of its edge, 76 down over 100. The numbers 3 and 7 are left out for the black keys,
 * because 3 % 4 and 7 % 4 are both 3; that leaves seven in groups of three, three and one.
 */
const KEYS = [0, 1, 2, 3, 4, 5, 6, 7, 8];
/** An upright piano from its side, the keys towards the left and all of them seen. Origin at its foot. */
const piano = stack(
  cel('M60,-320L-40,-396H50L150,-320z', '#B5674A'),
  cel('M60,-320L-40,-396V-76L60,0z', '#7A3F2A', { inside: line('M44,-300L-24,-352V-268L44,-216z', '#A55D3E', 5) }),
  cel('M40,-292L-18,-336V-254L40,-210z', '#FFF6E3', {
    inside: line('M28,-280L-8,-307M28,-262L-8,-289M28,-244L-8,-271', '#3D2436', 5),
  }),
  cel(roundRect(60, -320, 90, 320, 6), '#9A5438', { inside: line(roundRect(78, -296, 54, 250, 6), '#7A3F2A', 5) }),
  cel('M-36,-142L-136,-218H-40L60,-142z', '#FFFFFF', {
    inside: stack(
      line(KEYS.map((i) => path`M${i * 11 - 130},${i * 8.4 - 216}h96`).join(''), '#B9A8B4', 3),
      line(
        KEYS.filter((i) => i % 4 !== 3)
          .map((i) => path`M${i * 11 - 84},${i * 8.4 - 212}h56`)
          .join(''),
        '#3D2436',
        6,
      ),
    ),
  }),
  cel(roundRect(-44, -144, 106, 24, 6), '#B5674A'),
  cel('M-34,-120H-12L-16,0H-30z', '#9A5438'),
);
/**
 * Unlike the piano, its origin is at the seat and the legs end 96 below. That is why the room puts
 * it at 590 and the piano at 690: its feet come to 686, about level with the piano's. The seat is
 * drawn last to cover the tops of the legs.
 */
const stool = stack(
  cel('M-46,-10H-28L-34,96H-50zM28,-10H46L50,96H34z', '#9A5438'),
  cel(roundRect(-62, -22, 124, 28, 12), '#D0413C'),
);
/** The fridge's own plug, and what it goes into. */
const plug = stack(
  rod('M0,-14C4,-90 70,-120 96,-70', '#3A3352', 8, { line: 3 }),
  // Where it comes out of the fridge.
  cel(roundRect(74, -88, 44, 42, 8), '#5FB3C8', { line: 4 }),
  fill(ellipse(96, -68, 9), '#3A3352'),
  line('M-8,36v20M8,36v20', '#3D2436', 7),
  cel(roundRect(-22, -18, 44, 56, 12), '#E0453A'),
);
/**
 * The cable comes first, so that the strip covers its end. Each socket is a list of a plate and
 * its slots, placed from one x, so a socket can be moved by changing a single number. The red
 * switch at the left end keeps clear of the first socket, whose plate begins at -42.
 */
const powerStrip = stack(
  rod('M-80,6Q-130,20 -150,-10', '#FFFFFF', 8, { line: 4 }),
  cel(roundRect(-84, -24, 150, 50, 10), '#FFFFFF'),
  [-26, 12, 48].map((x) => [
    cel(roundRect(x - 16, -16, 32, 34, 6), '#DDE6F2', { line: 3 }),
    line(path`M${x - 6},-8v9M${x + 6},-8v9M${x},7v6`, '#3D2436', 4.5),
  ]),
  cel(roundRect(-74, -12, 24, 24, 5), '#E8304A', { line: 3 }),
  fill(ellipse(-62, 0, 5), '#FFD0D0'),
);
/** The same fridge from outside, thawed: as soon as there is current it sings. Its foot is the origin. */
const singer = (runs: boolean) =>
  stack(
    [-104, 60].map((x) => cel(roundRect(x, -16, 44, 30, 8), '#5A5468')),
    cel(roundRect(-134, -590, 276, 586, 40), '#5FB3C8', { shade: '#3F8FA8' }),
    cel(roundRect(-130, -584, 256, 206, 34), '#A9E0EA', { shade: '#7CC3D3' }),
    cel(roundRect(-130, -368, 256, 358, 34), '#A9E0EA', { shade: '#7CC3D3' }),
    line('M-108,-548Q-106,-562 -90,-562H-30', '#FFFFFF', 9),
    [-58, 54].map((x) =>
      stack(
        cel(ellipse(x, -468, 44, 46), '#FFFFFF'),
        runs
          ? stack(fill(ellipse(x - 14, -462, 21, 25), '#3D2436'), fill(ellipse(x - 20, -472, 7, 8), '#FFFFFF'))
          : line(path`M${x - 24},-464Q${x},-440 ${x + 24},-464`, '#3D2436', 8),
      ),
    ),
    runs
      ? stack(
          [-98, 94].map((x) => fill(ellipse(x, -330, 22, 13), '#FF9AB5')),
          cel(ellipse(-2, -262, 76, 84), '#7A2440', { inside: fill(ellipse(-2, -196, 52, 38), '#FF7A90') }),
        )
      : line('M-40,-270H36', '#3D2436', 9),
    cel('M-2,-140L-58,-168V-108zM-2,-140L54,-168V-108z', '#E0453A'),
    cel(ellipse(-2, -140, 15, 15), '#FFD23F'),
  );
/** A board of the fridge, over its whole width. */
const board = (y: number) =>
  stack(
    cel(roundRect(180, y, 640, 18, 8), '#BFE6F5', { shade: '#8FC4DE' }),
    fill(roundRect(200, y + 4, 260, 5, 2), '#FFFFFF'),
  );
/**
 * Rules refer to these names, and some are put together there: ice1, ice2 and ice10 come from the
 * word and the find's number. Several finds are built in layers that share one outline or motif,
 * so that hiding the upper one seems to open it: cabbage, leaves and 9, or melon, halves and 3.
 * The two states of the singing fridge come from one function and stand on the same foot, so
 * swapping them changes the face and nothing else. The grandfather's entry replaces what he holds
 * and lists the poses treated as whole.
 */
export default pictures('f19464', {
  bg: scene(place('kitchen', { things: 'none' })),
  door,
  inside: outOf('fridge', { colour: '#A9E0EA', things: [] }),
  /** What is behind the boards: the fridge's own wall, with its lamp. He sits in front of it, where it is cool. */
  back: stack(
    fill(roundRect(-500, -390, 1000, 780, 0), '#D5EEF7'),
    fill(roundRect(-290, -350, 580, 690, 30), '#E9F8FD'),
    line([-180, -60, 60, 180].map((x) => path`M${x},-330V330`).join(''), '#C3E2EF', 7),
    fill(ellipse(0, -330, 210, 90), '#FFF6C8'),
    cel(roundRect(-54, -352, 108, 34, 12), '#FFE88A'),
    line('M-250,-60l26,26m0,-26l-26,26M226,-250l24,24m0,-24l-24,24M232,130l26,26m0,-26l-26,26', '#FFFFFF', 7),
  ),
  boards: stack(board(270), board(446)),
  grandpa: repaired(
    'grandpa',
    { holds: [undefined, prop('hammer', 70)] },
    { whole: ['stand doubt', 'cheer happy', 'hips angry'] },
  ),
  boss: cat('sit', { mood: 'happy', who: '经理' }),
  /** All of it has become a piano, and the fridge is in the choir. */
  home: scene(
    place('livingRoom', { time: 'evening', things: 'none', without: ['sofa', 'pendant'] }),
    put(at(piano, 0, 0, { flip: true }), 356, 690),
    put(stool, 504, 590),
    put(at(powerStrip, 0, 0, { scale: 1.3 }), 706, 734),
  ),
  grandma: live('grandma', { mood: 'happy', pose: 'sit', side: 'left', armsDo: ['give', 'give'], shadow: false }),
  plugsIn: live('grandpa', {
    side: 'left',
    mood: 'happy',
    pose: 'propose',
    armsDo: [undefined, { to: [-96, 40] }],
    holds: [undefined, plug],
  }),
  waits: singer(false),
  sings: singer(true),
  hum: stack(
    at(words('嗡', 60, { colour: '#1F5F94' }), -70, 62, { turn: -14 }),
    at(words('嗡', 84, { colour: '#1F5F94' }), 34, 0, { turn: -8 }),
    prop('musical-notes', 64, { x: 140, y: 0 }),
  ),
  lolly: at(lolly, 0, 0, { scale: 1.1 }),
  /** His share. */
  fed: prop('fish', 74, { turn: -70 }),
  ice1: block(coins),
  ice2: block(prop('fish', 100), 150, 96),
  ice10: block(lolly, 92, 116),
  cabbage: stack(
    [-1, 1].map((side) =>
      cel(path`M${side * 6},50Q${side * 74},40 ${side * 62},-20Q${side * 50},-60 ${side * 10},-40z`, '#A8DD8A'),
    ),
    cel('M-36,50Q-48,-50 0,-56Q48,-50 36,50z', '#E8F7C8', {
      inside: line('M0,-40V48M-18,-20L-10,46M18,-20L10,46', '#B8D88A', 5),
    }),
  ),
  leaves: cel('M-44,50Q-62,-46 0,-54Q62,-46 44,50z', '#CDEBA8', {
    inside: line('M0,-40V48M-24,-20L-14,46M24,-20L14,46', '#9CCB78', 5),
  }),
  halves: stack(at(prop('watermelon', 96), -26, 0, { turn: -12 }), at(prop('watermelon', 96), 26, 4, { turn: 20 })),
  jarShut: stack(
    cel(roundRect(-44, -40, 88, 96, 16), '#CDEBFA', { inside: line('M-26,-20V36M-10,-20V4', '#FFFFFF', 8) }),
    cel(roundRect(-48, -62, 96, 30, 8), '#E0453A'),
  ),
  mooncakes: stack(
    cel(roundRect(-54, -50, 108, 100, 10), '#D0413C', { inside: line(roundRect(-44, -40, 88, 80, 6), '#FFE066', 4) }),
    prop('moon-cake', 46, { y: 14 }),
    at(words('1996', 25, { colour: '#FFE066' }), 0, -22),
  ),
  iceCream: stack(
    cel('M-72,-34H72L60,50H-60z', '#FFB3C8'),
    cel(roundRect(-80, -50, 160, 24, 8), '#FFFFFF'),
    at(words('冰淇淋', 34, { colour: '#C23A6A' }), 0, 10),
  ),
  /** The open door from inside; whoever taps it shuts it. */
  leaf: stack(
    cel(roundRect(-76, -300, 152, 600, 20), '#FFFFFF', { shade: '#CFE3EC' }),
    [-120, 60, 240].map((y) =>
      stack(
        at(prop('bottle-with-popping-cork', 84), 26, y - 46),
        cel(roundRect(-66, y - 22, 132, 42, 8), '#BFE6F5', { shade: '#8FC4DE' }),
      ),
    ),
  ),
  melon: stack(
    cel(ellipse(0, 0, 62, 58), '#3F9A57', {
      inside: line('M-30,-50Q-50,0 -30,50M0,-58V58M30,-50Q50,0 30,50', '#2A6B3C', 9),
    }),
  ),
  hammer: prop('hammer', 110),
  crock: crock(104),
  1: coins,
  2: fish,
  3: stack(clipTo(prop('watermelon', 120), 'M-100,-100H100V100H-100z'), prop('red-envelope', 66, { y: -12 })),
  4: dumplings,
  5: peas,
  6: pickles,
  7: eggs,
  8: milk,
  9: stack(
    cel('M-36,50Q-48,-50 0,-56Q48,-50 36,50z', '#E8F7C8'),
    at(banknote('100', { width: 76 }), 0, 6, { turn: 84 }),
    prop('red-heart', 30, { y: -50 }),
  ),
  10: stick,
  11: remittance,
  12: jar,
  banner: poster('#A8D8EE', 'plain', [block(coins, 190, 150), 130, 104], [prop('hammer', 120), 244, 64, { turn: 10 }]),
});

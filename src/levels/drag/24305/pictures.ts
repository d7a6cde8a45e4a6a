/** Under the great bridge in the morning rush: a shy giant who believes that he holds it up. */
import {
  at,
  bathtub,
  bus,
  bust,
  C,
  cabinet,
  card,
  cat,
  cel,
  centred,
  changing,
  circusTent,
  clock,
  cushion,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  headOf,
  INK,
  LOOKS,
  line,
  motorcar,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  plaque,
  polygon,
  prop,
  rays,
  rod,
  roundRect,
  rowingBoat,
  scene,
  stack,
  stillCat,
  strawBale,
  streetLamp,
  tableLamp,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/** The bridge from below: a slab on two walls of stone, and between them the river. All counted from the middle. */
const STONE = '#CFC6DC';
/**
 * `x` is the left edge, so the calls with -540 and 210 give walls from -540 to -210 and from 210
 * to 540, which leaves the opening between them centred on 0.
 */
const blocks = (x: number) =>
  stack(
    cel(roundRect(x, -270, 330, 790, 0), STONE),
    line(
      Array.from({ length: 9 }, (_, i) => {
        // Nine courses, each 52 high, with their upper joints from -190 to 226.
        const y = -190 + i * 52;
        // Odd courses move their upright joints 50 to the right, so that no joint stands right
        // above the next. For `x` -540 they lie at -470 and -350, then at -420 and -300. The `v52`
        // has to equal the step of `y`, or the joints would miss the next course.
        return path`M${x + 8},${y}H${x + 322}M${x + 70 + (i % 2) * 50},${y}v52M${x + 190 + (i % 2) * 50},${y}v52`;
      }).join(''),
      '#B4A9C8',
      4,
    ),
  );
/**
 * The pale rim is painted after the body and sticks out 6 on either side. A ledge at -540 with
 * width 350 therefore ends at -190, its rim at -184.
 */
const ledge = (x: number, y: number, width: number) =>
  stack(cel(roundRect(x, y, width, 420, 6), '#B9AECB'), cel(roundRect(x - 6, y - 8, width + 12, 26, 8), '#E6DFEE'));
/**
 * `x` is the shank; the tip bends 12 to the left and ends at y -212. `map(hook)` hands over an
 * index too, which goes unused.
 */
const hook = (x: number) => rod(path`M${x},-250v26q0,12 -12,12`, '#6B7191', 5);
/** On a string from its hook. */
const hung = (thing: Drawing) => stack(line('M-9,-22L0,-56L9,-22', '#8A5A3C', 4), thing);
/**
 * Painted from back to front: haze, houses and river first, then the stone over their edges. The
 * sky reaches 220 to either side while the walls begin at 210, so 10 is tucked behind the stone
 * and no seam shows. The hooks at -236, 224 and 306 share their x with things 6, 13 and 1 in
 * `scene.ts`; move a hook and its thing together.
 */
const walls = stack(
  // The town in the morning haze, and nothing else behind him.
  fill('M-220,-270H220V10H-220z', '#F8E2CF'),
  fill('M-220,-90h50v-60h60v40h40V0H-220zM220,-60h-40v-90h-56v60h-40V0H220z', '#EBCBC4'),
  fill('M-220,0H220V320H-220z', '#5FA9D6'),
  line('M-150,60h70M40,96h90M-130,150h50', '#A9DBF2', 6),
  blocks(-540),
  blocks(210),
  ledge(-540, 60, 350),
  ledge(190, 60, 350),
  [-236, 224, 306].map(hook),
  // A stone to stand on, behind his arm.
  cel('M-226,-126H-104V-108L-190,-76H-226z', '#E6DFEE'),
);
/**
 * Kept apart from `walls` because the scene paints it after the giant and his arms, so it covers
 * his legs. It starts at 296, above the lower end of the river in `walls` at 320, and this overlap
 * closes the seam. The lower ledges leave 300 of open water, from -150 to 150.
 */
const water = stack(
  fill('M-500,296H500V875H-500z', '#5FA9D6'),
  line('M-190,300q24,-12 48,0t48,0t48,0t48,0t48,0t48,0t48,0t48,0', '#E4F6FF', 7),
  line('M-130,350h60M70,390h66M-130,430h80M30,340h60', '#A9DBF2', 6),
  ledge(-540, 250, 390),
  ledge(150, 250, 390),
);
/**
 * The underside lies at -256 and the raised palms end at -254, so they seem to press against it.
 * Change the height here and `raised` has to follow, as does the `beam` area in the scene.
 */
const slab = stack(
  cel(roundRect(-520, -334, 1040, 78, 4), '#9AA1BE', { inside: line('M-520,-280H520', '#7C84A6', 7) }),
  cel(roundRect(-520, -344, 1040, 26, 6), '#D8DCEC'),
);
/**
 * The vehicles are set at -322, which is 22 below the slab's upper edge at -344. The slab has to
 * be painted after them, so that its edge covers whatever hangs lower.
 */
const traffic = stack(
  at(bus({ riders: [LOOKS.yanLi, LOOKS.teacher, LOOKS.boss], sign: '早班' }), -196, -322, { scale: 0.4 }),
  at(motorcar({ colour: C.yellow, riders: [LOOKS.rider] }), 66, -322, { scale: 0.4 }),
  at(motorcar({ colour: C.red, riders: [LOOKS.doctor, LOOKS.duanAn] }), 274, -322, { scale: 0.4 }),
);
/** Nobody tells him: a finger on the lips, all along the parapet. */
const HUSH = { to: 'mouth', points: true } as const;
/**
 * Four busts 182 apart, at x -272, -90, 92 and 274; every second one sits 12 lower, so that the
 * row looks less stiff. `HUSH` goes to one arm of each, now the first, now the second.
 */
const hushed = stack(
  [
    { ...LOOKS.yanLi, armsDo: [undefined, HUSH], mood: 'wink' } as const,
    { ...LOOKS.boss, armsDo: [HUSH, undefined], mood: 'shock' } as const,
    { ...LOOKS.rider, armsDo: ['wave', HUSH], mood: 'laugh' } as const,
    { ...LOOKS.grandma, armsDo: [HUSH, undefined], mood: 'happy' } as const,
  ].map((who, i) => at(bust({ ...who, shadow: false }, 90), -272 + i * 182, (i % 2) * 12, { scale: 0.78 })),
);
/** Arms as long as his: from the shoulder straight up to the bridge, palms flat against it. */
const SLEEVE = '#5F8F7A';
/**
 * `side` is -1 or 1 and mirrors every x. The rectangles are centred by taking half their width
 * from `side * 160`: the palm, 88 wide, runs from 116 to 204 on the right. The same stroke is
 * drawn twice, 72 wide in ink and 60 in cloth, which leaves an outline of 6 on each side. The
 * areas `fist` and `fist2` in the scene count on this 160.
 */
const raised = (side: number) =>
  stack(
    line(path`M${side * 76},52Q${side * 176},62 ${side * 164},-50L${side * 160},-196`, INK, 72),
    line(path`M${side * 76},52Q${side * 176},62 ${side * 164},-50L${side * 160},-196`, SLEEVE, 60),
    cel(roundRect(side * 160 - 26, -226, 52, 44, 16), '#FBCFA8'),
    cel(roundRect(side * 160 - 44, -254, 88, 38, 17), '#FBCFA8', {
      inside: line(path`M${side * 160 - 20},-254v16M${side * 160},-254v16M${side * 160 + 20},-254v16`, '#D99A72', 4),
    }),
    cel(roundRect(side * 160 - 38, -196, 76, 24, 10), '#4A7563'),
  );
/**
 * Both arms up, until the cat is dropped on a fist or the beam; then the rule in `index.ts` hides
 * this drawing and shows `oneFree` with the bearer.
 */
const arms = stack([-1, 1].map(raised));
/** One of them has somebody else to do its work. */
const oneFree = stack(
  raised(1),
  line('M-76,52Q-150,70 -146,176', INK, 72),
  line('M-76,52Q-150,70 -146,176', SLEEVE, 60),
  cel(roundRect(-184, 176, 76, 24, 10), '#4A7563'),
  cel(roundRect(-180, 198, 68, 52, 22), '#FBCFA8', {
    inside: line('M-162,250v-20M-146,250v-20M-130,250v-20', '#D99A72', 4),
  }),
);
/**
 * One look for the banner, both guests and the reflection in the ponds. The coat has the same
 * green as `SLEEVE`, so the separately drawn arms seem to belong to it; change the two together.
 */
const giant: PersonOptions = {
  age: 'old',
  hair: 'crew',
  hairColour: 'white',
  outfit: 'coat',
  colour: '#5F8F7A',
  wears: ['beard'],
};
/** His own arms are behind him: the long ones are drawn. */
const HIDDEN: PersonOptions = {
  armsDo: [
    { to: [0, 150], goes: 'behind' },
    { to: [0, 150], goes: 'behind' },
  ],
};
/**
 * A thinner outline than usual, since a full one would swallow the details of so small a prop.
 */
const tiny = (name: string, size: number) => prop(name, size, { line: 3.5 });
/** His toes stick out of the river. */
const toes = stack(
  [-66, 66].map((x) =>
    stack(
      [-34, -14, 4, 22].map((dx, i) =>
        cel(ellipse(x + dx * Math.sign(x) * -1, -14 + i * 3, 13 - i, 20 - i * 2), '#FBCFA8', { line: 4 }),
      ),
    ),
  ),
  line('M-120,4q20,-9 40,0t40,0t40,0t40,0t40,0t40,0', '#E4F6FF', 6),
);
/**
 * Drawn round its own middle, so it can be set down anywhere: it is what thing 4 turns into, lies
 * on the giant in the banner and comes back in the last scene as `4new`.
 */
const lid = stack(
  cel(ellipse(0, 0, 34), '#8A93AE'),
  line(ellipse(0, 0, 24), '#6A7390', 5),
  line('M-16,-16L16,16M16,-16L-16,16M0,-24V24M-24,0H24', '#6A7390', 4),
);
/**
 * The box stands on y 0 and is 86 high, and the two shoes are centred above its top at -104. The
 * ribs go in steps of 24 from -64 to 56, which keeps the last strip free for the upright bar at
 * 74.
 */
const container = stack(
  cel(roundRect(-88, -86, 176, 86, 4), '#3F8FD0', {
    inside: line('M-64,-86V0M-40,-86V0M-16,-86V0M8,-86V0M32,-86V0M56,-86V0', '#2F6FA8', 5),
  }),
  line('M74,-70V-16', INK, 6),
  at(prop('mans-shoe', 44), -30, -104),
  at(prop('running-shoe', 44), 30, -104),
);
/**
 * The giant's own head, shrunk to 0.26 and half faded, is the reflection. It comes after the water
 * and before the fish, so the fish swims over it.
 */
const ponds = stack(
  cel(ellipse(0, 0, 84, 40), '#A8B4C8'),
  cel(ellipse(0, 0, 70, 31), '#7CCBF5', { line: 3 }),
  at(centred(headOf({ ...giant, mood: 'shock' })), 0, 2, { scale: 0.26, opacity: 0.7 }),
  prop('fish', 34, { x: 40, y: 10, line: 3 }),
);

/** What the town can spare. */
const GOODS = {
  zhong: '大钟',
  zhou: '扫帚',
  chuan: '小船',
  deng: '路灯',
  pa: '钉耙',
  gai: '井盖',
  tang: '鱼塘',
  tan: '红毯',
  peng: '帐篷',
  gang: '浴缸',
  gan: '旗杆',
  gui: '货箱',
  cao: '草垛',
  guo: '卫星锅',
};
/**
 * The label is 86 wide. Three characters at size 35 would need about 105, so anything longer than
 * two gets 27, or about 81. Among the goods only `guo` is that long. A name of four would not fit
 * at either size.
 */
const tag = (thing: string) =>
  stack(
    cel(roundRect(-43, -26, 86, 52, 8), '#FFE9A8', { line: 4 }),
    at(words(thing, thing.length > 2 ? 27 : 35), 0, 1),
  );

/**
 * Ties each drawing to the name by which the scene asks for it. The entries of `GOODS` become one
 * label each, and their keys have to equal the names in `wants` and in the scene's `token` list.
 * `changing` takes pairs of what is there first and what it turns into, under the same numbers as
 * `wants`: thing 2 wants `gang`, and its teacup becomes a bathtub. In `gap` the distant houses
 * reach 20 below the waterline at 1010, and the river painted after them cuts them off evenly.
 */
export default pictures('f24305', {
  bg: scene(
    place('waterside.bridge', { size: 'full', time: 'dawn', without: ['bridge', 'boat', 'willow', 'reeds', 'lamp'] }),
  ),
  walls,
  water,
  slab,
  traffic,
  hushed,
  arms,
  free: oneFree,
  bearer: cat('reach', { mood: 'sleep' }),
  // The bridge stands by itself; a hand's breadth of morning lies between it and his fists.
  gap: ownScreen(
    fill('M0,0H1000V1750H0z', gradient(['#8FB4F0', '#FFD9B0', '#FFF3C4', '#FFE3B8'], { end: 0.62 })),
    at(rays(520), 500, 770, { opacity: 0.5 }),
    [
      [60, 150],
      [250, 90],
      [420, 130],
      [600, 80],
      [760, 140],
      [900, 100],
    ].map(([x = 0, h = 0]) => fill(roundRect(x, 1010 - h, 110, h + 20, 4), '#E9B9A0', { opacity: 0.6 })),
    fill('M0,1010H1000V1750H0z', '#5FA9D6'),
    line('M300,1050h70M560,1080h90M420,1110h60', '#A9DBF2', 6),
    [
      [0, 246],
      [754, 246],
    ].map(([x = 0, w = 0]) =>
      cel(roundRect(x, 680, w, 900, 0), STONE, {
        inside: line(
          Array.from(
            { length: 12 },
            (_, i) => path`M${x},${730 + i * 52}h${w}M${x + 90 + (i % 2) * 60},${730 + i * 52}v52`,
          ).join(''),
          '#B4A9C8',
          4,
        ),
      }),
    ),
  ),
  river: stack(
    fill('M-500,0H500V600H-500z', '#5FA9D6'),
    line('M-190,4q24,-12 48,0t48,0t48,0t48,0t48,0t48,0t48,0t48,0', '#E4F6FF', 7),
    line('M-130,54h60M70,94h66M-130,134h80', '#A9DBF2', 6),
  ),
  nest: stack(
    prop('empty-nest', 96),
    prop('hatching-chick', 50, { x: -18, y: -30, line: 3 }),
    prop('bird', 56, { x: 28, y: -40, line: 3 }),
  ),
  dove: prop('dove', 76, { line: 3.5 }),
  pier: plaque('承重中', 26),
  cat: cat('curl'),
  catFree: cat('lie', { mood: 'talk' }),
  ...Object.fromEntries(Object.entries(GOODS).map(([name, thing]) => [name, tag(thing)])),
  banner: card.plain(card.ground('plain', '#8FD0E8'), [
    stack(
      at(person({ ...giant, ...HIDDEN, mood: 'scared', shadow: false }), 0, 404, { scale: 1.55 }),
      arms,
      traffic,
      slab,
      at(lid, 0, 150),
      at(stillCat('curl'), 0, -200, { scale: 0.5 }),
    ),
    151,
    212,
    { scale: 0.46 },
  ]),
  giant: guest('巨人爷爷', { ...giant, ...HIDDEN, mood: 'scared' }),
  rest: guest('巨人爷爷', { ...giant, ...HIDDEN, face: { eyes: 'down', mouth: 'smile' } }),
  ...changing({
    1: [hung(at(tiny('toothbrush', 66), 0, 0, { turn: -45 })), at(prop('broom', 150), 0, 0, { turn: -45 })],
    2: [tiny('teacup-without-handle', 56), at(bathtub({ width: 190, foam: false }), 0, 0, { scale: 0.78 })],
    3: [
      stack(
        toes,
        prop('flat-shoe', 44, { x: -74, y: -40, line: 3.5 }),
        prop('flat-shoe', 44, { x: 58, y: -40, line: 3.5 }),
      ),
      stack(toes, at(rowingBoat({ width: 140 }), -70, 14), at(rowingBoat({ width: 140, colour: '#4F9BC4' }), 70, 14)),
    ],
    4: [
      cel(ellipse(0, 0, 15), C.yellow, {
        line: 4,
        inside: fill([ellipse(-4, 0, 2.5), ellipse(4, 0, 2.5)].join(''), INK),
      }),
      lid,
    ],
    5: [cushion(64), stack(strawBale(130), at(strawBale(110), 0, -80))],
    6: [
      hung(tiny('hair-pick', 58)),
      stack(
        line('M0,80V-60', INK, 15),
        line('M0,80V-60', WOOD.rail, 8),
        cel(roundRect(-50, -76, 100, 18, 5), '#8E9BBE'),
        line('M-42,-58V-26M-21,-58V-26M0,-58V-26M21,-58V-26M42,-58V-26', INK, 9),
      ),
    ],
    7: [tiny('watch', 54), at(clock({}), 0, 0, { scale: 0.86 })],
    8: [tiny('bowl-with-spoon', 58), prop('satellite-antenna', 130)],
    9: [
      cel(polygon([-40, -12], [40, -12], [0, 28]), C.pink, { line: 4 }),
      stack(
        cel('M-104,-22Q0,16 104,-22L112,16Q0,58 -112,16z', '#D8303F', {
          inside: line('M-108,8Q0,48 108,8', '#FFD95E', 6),
        }),
        cel(polygon([34, 14], [76, 8], [88, 130], [46, 136]), '#D8303F', {
          inside: line('M48,122l38,-4', '#FFD95E', 6),
        }),
      ),
    ],
    10: [at(cabinet({ width: 200 }), 0, 0, { scale: 0.46 }), container],
    11: [at(tableLamp(), 0, 0, { scale: 0.72 }), at(streetLamp({ on: true }), 0, 0, { scale: 0.72 })],
    12: [tiny('mirror', 60), at(ponds, 0, 0, { scale: 0.8 })],
    13: [hung(tiny('closed-umbrella', 72)), at(circusTent({ width: 200 }), 0, 0)],
    14: [
      tiny('chopsticks', 60),
      stack(
        line('M-16,60L-30,-110M16,60L34,-110', INK, 14),
        line('M-16,60L-30,-110M16,60L34,-110', '#E8E2F0', 7),
        cel(polygon([36, -108], [84, -96], [38, -76]), C.red),
        prop('dumpling', 60, { y: 60 }),
      ),
    ],
  }),
});

/** A birthday in the peony garden, where everything has to be at its very best hour, and one lady is. */
import {
  at,
  basin,
  C,
  card,
  cel,
  changing,
  cloud,
  crock,
  doorCurtain,
  drop,
  dyed,
  elderChair,
  ellipse,
  featherDuster,
  fill,
  hand,
  head,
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
  polygon,
  potted,
  prop,
  rod,
  roundRect,
  stack,
  steaming,
  tiledRoof,
  tree,
  turningClock,
  words,
} from '../../../../kit/index.ts';

/** Layers of ragged petals, the innermost around yellow. */
const petals = (radius: number, count: number) =>
  path`M${radius},0${Array.from({ length: count }, (_, i) => {
    const [mid, end] = [((i + 0.5) * 2 * Math.PI) / count, ((i + 1) * 2 * Math.PI) / count];
    return `Q${Math.cos(mid) * radius * 1.42},${Math.sin(mid) * radius * 1.42} ${Math.cos(end) * radius},${Math.sin(end) * radius}`;
  }).join('')}z`;
/**
 * Rings are stacked from the largest to the smallest, because each later one covers the middle of
 * the one before. At size 62 the fresh outer ring has radius 28.5, and its nine petals bulge to
 * about 34, since a quadratic curve only goes part of the way to its control point at 1.42 times
 * the radius. The dry one starts at radius 18.6 and sits 12 lower. Its two falling strokes are 14
 * and 10 long whatever the size, so they weigh more on a small flower.
 */
const blossom = (size: number, isDry: boolean) =>
  isDry
    ? at(
        stack(
          cel(petals(size * 0.3, 7), '#A8735E', { line: 3 }),
          cel(petals(size * 0.17, 6), '#C08A6E', { line: 3 }),
          line(path`M${size * 0.2},${size * 0.3}v14M${-size * 0.2},${size * 0.32}v10`, '#A8735E', 8),
        ),
        0,
        12,
      )
    : stack(
        cel(petals(size * 0.46, 9), '#F0679A'),
        cel(petals(size * 0.32, 8), '#FF96BC', { line: 3 }),
        cel(petals(size * 0.18, 6), '#FFC6DA', { line: 3 }),
        fill(ellipse(0, 0, size * 0.09), '#FFD23F'),
      );
/**
 * The pot and the greenery stay the same in all three states, and only what grows on them changes.
 * 'bare' puts in a seedling; the other two share one list of x, y and size, so wilted and open
 * heads sit in the same places. Every size gets 8 more, which makes the first head 62 instead of
 * 54. The middle head is last in the list and therefore overlaps its neighbours. The Number calls
 * change no value, as the entries are numbers already.
 */
const peony = (state: 'dry' | 'bloom' | 'bare') =>
  potted(
    onFeet(
      stack(
        prop('herb', 74, { y: 10 }),
        state === 'bare'
          ? prop('seedling', 30, { y: -20, line: 3 })
          : [
              [-30, -24, 54],
              [26, -34, 60],
              [0, -66, 56],
            ].map(([x, y, s]) => at(blossom(Number(s) + 8, state === 'dry'), Number(x), Number(y))),
      ),
    ),
    { width: 92 },
  );
/** Cut from that pot. */
const bouquet = stack(
  cel('M-52,-10H52L12,84H-12z', '#FFF0CC', { inside: line('M-20,-10L-4,84M20,-10L4,84', '#E8C98A', 4) }),
  at(blossom(70, false), -40, -26),
  at(blossom(70, false), 40, -26),
  at(blossom(80, false), 0, -52),
);
/**
 * Each tube is one path stroked twice, first in ink and then 10 narrower in colour, which leaves
 * an outline of 5 on both sides. Change the path in both strokes or the outline comes apart.
 * Standing, the legs are at -110 and 110, and each foot block is 76 wide and starts 38 to the
 * left, so it is centred under its leg. Collapsed, the tube lies along the ground and the
 * character has slid to the left end, tilted by -24.
 */
const arch = (up: boolean) =>
  up
    ? stack(
        line('M-110,0V-110Q-110,-210 0,-210T110,-110V0', INK, 50),
        line('M-110,0V-110Q-110,-210 0,-210T110,-110V0', '#E8455E', 40),
        at(words('寿', 46, { colour: '#FFE08A' }), 0, -208),
        [-110, 110].map((x) => cel(roundRect(x - 38, -16, 76, 30, 6), '#C9CEDC')),
      )
    : stack(
        line('M-120,0Q-90,-50 -50,-16T40,-22T120,0', INK, 46),
        line('M-120,0Q-90,-50 -50,-16T40,-22T120,0', '#C9546A', 36),
        at(words('寿', 34, { colour: '#FFE08A' }), -88, -26, { turn: -24 }),
      );
/**
 * Each tier is 34 narrower and starts 17 further right, which keeps it centred: the widths are
 * 132, 98 and 64. The tiers rise by 36 but are 38 high, so they overlap by 2 and no gap shows. The
 * fallback colour is never reached with three colours for three tiers; a fourth tier would get it.
 * The peach and the candle come last, to stand in front of the cake.
 */
const cake = stack(
  [0, 1, 2].map((i) =>
    cel(roundRect(-66 + i * 17, -32 - i * 36, 132 - i * 34, 38, 9), ['#FFC3D6', '#FFF6E3', '#FFB0C6'][i] ?? C.pink),
  ),
  prop('peach', 44, { y: -124, line: 3 }),
  prop('candle', 30, { x: 30, y: -96, line: 3 }),
);
/**
 * The number is a stage: 1 is the dashed sketch with the brush still on it, 2 the finished
 * painting, and anything else leaves the paper blank, which is how 0 is used below. The rollers
 * are 144 wide against 124 for the paper, so they stick out by 10 on each side. Only the finished
 * figure holds a peach, which fits the rule in index.ts that 9 needs 6 first.
 */
const scrollOf = (done: number) =>
  stack(
    cel(roundRect(-62, -90, 124, 180, 3), '#FFFBEF'),
    cel(roundRect(-72, -100, 144, 15, 7), '#A8673A'),
    cel(roundRect(-72, 86, 144, 15, 7), '#A8673A'),
    done === 1 && [
      at(head({ as: 'immortal', age: 'old', mood: 'calm' }), 0, -34, { scale: 0.4 }),
      line('M-26,4L-36,66H36L26,4M0,10V60', '#B9B2C4', 5, { dash: '9 7' }),
      prop('paintbrush', 34, { x: 34, y: 30, line: 3 }),
    ],
    done === 2 && [
      fill(roundRect(-50, -78, 100, 156, 3), '#FFE9C4'),
      at(
        person({
          as: 'immortal',
          age: 'old',
          mood: 'laugh',
          pose: 'hold',
          holds: [undefined, prop('peach', 90)],
          shadow: false,
        }),
        0,
        70,
        { scale: 0.36 },
      ),
    ],
  );
/**
 * Both branches return a list and not a finished picture, so the callers wrap the result in stack.
 * Ripe gives two halves at -34 and 34, each with a drop running from its yolk. Otherwise it is a
 * jar: the three egg outlines are joined into one path string and used twice, first as a white
 * fill inside the glass and then as a line on top. Move an egg in both places, or fill and outline
 * part. The label goes on last, over the eggs.
 */
const eggs = (ripe: boolean) =>
  ripe
    ? [-34, 34].map((x) =>
        stack(
          cel(ellipse(x, 0, 28, 34), '#BFE3E8'),
          cel(ellipse(x, 2, 17), '#FF9A2E', { line: 3 }),
          at(drop(14, '#FF9A2E'), x + 4, 36),
        ),
      )
    : [
        cel(roundRect(-44, -84, 88, 90, 14), '#CFEFF7', {
          inside: fill(
            [ellipse(-20, -14, 18, 22), ellipse(20, -14, 18, 22), ellipse(0, -46, 18, 22)].join(''),
            '#FFFFFF',
          ),
        }),
        line([ellipse(-20, -14, 18, 22), ellipse(20, -14, 18, 22), ellipse(0, -46, 18, 22)].join(''), '#8FB8C8', 3),
        cel(roundRect(-36, -98, 72, 18, 6), '#C9784E'),
        at(plaque('第1天', 20, { colour: '#FFF3A8', line: 3 }), 0, -10),
      ];
/** The players' stage in the garden. */
const boards = stack(
  fill(ellipse(0, 62, 124, 14), '#7FA860'),
  line('M-90,20V64M0,20V64M90,20V64', INK, 17),
  line('M-90,20V64M0,20V64M90,20V64', '#8A5A3C', 9),
  cel(roundRect(-112, -8, 224, 34, 5), '#B5824A', { inside: line('M-112,6H112', '#8A5A3C', 5) }),
);
/**
 * Scaling is done here around the origin, and the callers then move the small figure with a second
 * at, so their offsets are in the units of the boards and are not shrunk to 0.54. The look is
 * spread after shadow: false and could switch the shadow on again; none of the looks used here
 * does.
 */
const player = (look: PersonOptions) => at(person({ shadow: false, ...look }), 0, 0, { scale: 0.54 });
/**
 * Only the sleeping picture of thing 8 spreads this look, and there the outfit, the mood and the
 * mask come after it, because later keys win. The other two pictures go by the name given to live
 * and add just a pose and a mood.
 */
const ke: PersonOptions = LOOKS.xuKe;

/** Through the moon gate one sees the garden, and her in the middle of it. */
const gate = ownScreen(
  fill('M0,0H1000V1750H0z', '#8FDCF7'),
  at(cloud(), 380, 600),
  at(cloud(), 640, 660),
  fill('M150,860Q330,740 500,830T850,820V1200H150z', '#A8D8B0'),
  [260, 740].map((x) => at(tree({ size: 0.9, colour: '#FFB0CB' }), x, 930)),
  fill('M150,920H850V1200H150z', '#B9D98A'),
  fill('M380,1200Q430,980 470,920H530Q570,980 620,1200z', '#F3E3BC'),
  // The wall around a round hole.
  cel('M-20,470H1020V1160H-20zM500,510A300,300 0 1 0 501,510z', '#F7F0E4'),
  line(ellipse(500, 810, 300, 300), INK, 34),
  line(ellipse(500, 810, 300, 300), '#8E9BB4', 24),
  at(tiledRoof(1080, 64), 500, 484),
  fill('M-20,1140H1020V1750H-20z', '#D9CBB8'),
  Array.from({ length: 6 }, (_, k) => line(path`M${k * 200},1140L${k * 240 - 100},1750`, '#C4B49E', 5)),
);
/**
 * The cloth widens from 792 at the top to 840 at the bottom. The table top is drawn after it and
 * reaches from -4 to 22, so it covers the upper edge of the cloth at 10. The origin lies near the
 * top edge, and scene.ts places the table with ownOrigin, so moving the drawing up or down here
 * shifts it against the dishes.
 */
const table = stack(
  cel('M-396,10H396L420,290H-420z', '#D8404F', { inside: line('M-400,46H400', '#FFD95E', 10) }),
  cel(roundRect(-412, -4, 824, 26, 10), '#E8606C'),
  at(words('寿', 90, { colour: '#FFD95E' }), 0, 168),
);
/** The clock that was meant for her has run over those who pushed it. */
const cane = stack(rod('M0,-26V150', '#A8673A', 9), rod('M0,-26Q0,-52 -26,-50', '#A8673A', 9));
/**
 * Shared by both aged figures of the last scene, so that age, white hair and shock stay the same
 * for the two. Each spreads it first and then adds its own direction of look and its own pose or
 * arms; a key repeated after the spread would win over this one.
 */
const aged: PersonOptions = { age: 'old', hairColour: 'white', mood: 'shock' };

/** A peacock that keeps its train to itself. */
const folded = stack(
  line('M-6,44V86M16,44V86M-6,86h-16M16,86h-16', '#8A5A3C', 6),
  cel('M4,-14C60,-30 140,20 196,84C150,96 50,74 -4,44z', '#2FA88A', {
    inside: stack(
      [
        [60, 12],
        [88, 40],
        [124, 42],
        [146, 70],
      ].map(([x = 0, y = 0]) => stack(fill(ellipse(x, y, 12, 9), '#F0C24A'), fill(ellipse(x + 1, y, 6, 5), '#2B3F9E'))),
    ),
  }),
  line('M-20,-88L-34,-116M-18,-90L-18,-122M-14,-88L0,-116', INK, 4),
  [
    [-34, -118],
    [-18, -124],
    [1, -118],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 6), '#35BDB2', { line: 3 })),
  cel('M-36,-72C-38,-94 0,-94 -1,-70C-2,-40 50,-26 44,16C38,56 -22,62 -38,26C-48,0 -32,-40 -36,-72z', '#2F6FC9'),
  cel('M-35,-76L-58,-66L-34,-62z', '#F0C24A', { line: 4 }),
  fill(ellipse(-20, -72, 5, 6), '#FFFFFF'),
  fill(ellipse(-21, -72, 3, 4), INK),
);

/**
 * The keys are the names that scene.ts asks for, so rename them in both places. The garden is
 * registered twice, as bg and as end, which lets the closing cut to 'end' without a change of
 * place. In changing, each list runs: how the thing starts, its new form, its old form. Number 4
 * goes from folded peacock to feather duster to open peacock, and the last scene takes the open
 * one as '4old'. Swapping two entries would make the answers in wants show the wrong picture.
 */
export default pictures('f24264', {
  bg: gate,
  table,
  seat: elderChair({ width: 170 }),
  rockery: stack(prop('rock', 104), prop('potted-plant', 40, { x: 30, y: -50, line: 3 })),
  wine: stack(
    crock(74),
    at(
      stack(cel(polygon([0, -24], [24, 0], [0, 24], [-24, 0]), C.red), words('酒', 22, { colour: '#FFE08A' })),
      0,
      -34,
    ),
  ),
  end: gate,
  stops: live('heManyi', {
    pose: 'sit',
    mood: 'smug',
    look: -1,
    armsDo: ['hips', 'hold'],
    legsDo: [{ to: [-104, 118] }, undefined],
    holds: [undefined, prop('teacup-without-handle', 60)],
  }),
  wheel: turningClock('new', 190),
  aged: live('yanLi', { ...aged, look: 1, armsDo: ['hips', { to: [66, 150] }], holds: [undefined, cane] }),
  agedToo: live('xuKe', { ...aged, look: -1, pose: 'cheeks' }),
  banner: card.plain(
    card.ground('dots', '#F0A0B8'),
    [head({ ...LOOKS.heManyi, mood: 'smug' }), 116, 112, { scale: 0.9 }],
    [turningClock('new', 110), 242, 70],
    [hand('open', { size: 1.1 }), 222, 176, { turn: -90 }],
  ),
  yan: live('yanLi', { pose: 'think', mood: 'doubt', look: 1 }),
  old: turningClock('old'),
  new: turningClock('new'),
  ...changing({
    1: [peony('dry'), peony('bare'), peony('bloom')],
    2: [
      stack(
        prop('longevity-noodles', 118, { y: -20 }),
        prop('snowflake', 40, { x: 30, y: -54, line: 3 }),
        prop('snowflake', 28, { x: -24, y: -50, line: 3 }),
      ),
      stack(basin(110), prop('cat', 74, { x: 20, y: -70 })),
      steaming(prop('longevity-noodles', 118, { y: -20 })),
    ],
    3: [arch(false), doorCurtain({ width: 200, height: 170, colour: '#C9546A' }), arch(true)],
    4: [folded, featherDuster(130), prop('peacock', 190)],
    5: [
      stack(
        boards,
        at(player({ outfit: 'tee', mood: 'sleep', pose: 'sit', tilt: 12 }), -36, 36),
        at(player({ sex: 'f', outfit: 'pyjamas', mood: 'sleep', pose: 'sit', tilt: -10 }), 38, 36),
      ),
      stack(boards, prop('delivery-truck', 150, { y: -60 })),
      stack(
        boards,
        at(player({ as: 'general', pose: 'up' }), -44, 0),
        at(player({ sex: 'f', as: 'opera', pose: 'wave' }), 44, 0),
      ),
    ],
    6: [
      stack(
        cel(ellipse(0, 28, 60, 14), '#FFFFFF'),
        dyed(prop('peach', 66, { x: -20 }), '#A8E07A'),
        dyed(prop('peach', 56, { x: 28, y: 6 }), '#A8E07A'),
      ),
      stack(
        cel(ellipse(0, 28, 66, 15), '#FFFFFF'),
        prop('peach', 70, { x: -30 }),
        prop('peach', 70, { x: 30 }),
        prop('peach', 70, { y: -44 }),
      ),
      stack(cel(ellipse(0, 28, 60, 14), '#FFFFFF'), prop('cherry-blossom', 64)),
    ],
    7: [
      stack(
        cel('M-44,0Q-60,-50 -34,-84H34Q60,-50 44,0z', '#F4EFE2'),
        cel('M-40,-84Q-20,-108 0,-92Q20,-108 40,-84z', '#FFFFFF'),
        at(words('面粉', 34, { colour: C.red }), 0, -38),
      ),
      cake,
      prop('sheaf-of-rice', 100),
    ],
    8: [
      live('xuKe', { pose: 'cheeks', mood: 'shock' }),
      live('xuKe', { pose: 'hug', mood: 'happy', hugs: bouquet }),
      live('xuKe', { ...ke, outfit: 'pyjamas', mood: 'sleep', wears: [['sleepMask', '#9B78F0']] }),
    ],
    9: [scrollOf(1), scrollOf(2), scrollOf(0)],
    10: [stack(eggs(false)), stack(eggs(true)), prop('duck', 100)],
    11: [
      live('heManyi', { pose: 'sit', mood: 'doubt', armsDo: ['hold', 'hold'], holds: [undefined, prop('memo', 90)] }),
      // Whatever her age, she takes notes.
      live('heManyi', {
        pose: 'sit',
        age: 'old',
        hairColour: 'white',
        mood: 'angry',
        armsDo: ['hold', 'hold'],
        holds: [undefined, prop('memo', 90)],
      }),
      live('heManyi', {
        pose: 'sit',
        age: 'child',
        hair: 'twin',
        mood: 'angry',
        armsDo: ['hold', 'hold'],
        holds: [undefined, prop('memo', 90)],
      }),
    ],
  }),
});

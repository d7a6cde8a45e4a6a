/** The South Pole in its long night, where the Old Man of the South Pole has kept his word for a thousand years. */
import {
  at,
  buns,
  C,
  card,
  cel,
  centred,
  changing,
  type Drawing,
  drop,
  ellipse,
  fill,
  frozen,
  glow,
  graded,
  gradient,
  guest,
  halfHidden,
  head,
  headOf,
  hotWaterBottle,
  INK,
  line,
  type Mood,
  ownScreen,
  type PersonOptions,
  paperCut,
  path,
  pictures,
  pillow,
  polygon,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
  steaming,
  stoneStool,
  vapour,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/** What one buys with depends on what one buys. */
const ration = (sign: string, colour: string, thing: Drawing) =>
  stack(
    cel(roundRect(-38, -25, 76, 50, 5), colour, { line: 4, inside: line('M0,-26V26', '#FFFFFF', 4, { dash: '6 5' }) }),
    at(thing, -18, 0),
    at(words(sign, 30), 19, 1),
  );
/**
 * The banner asks for 116 and `egg` for 104. What they lay over the bird, the fan and the egg,
 * sits at fixed offsets that do not grow with the size, so a new size needs new offsets as well.
 */
const penguinOf = (size: number) => prop('penguin', size);
/**
 * Frost for the cold looks in `changing`. In 3 it goes over the dragon's face alone, since the
 * staff has a cold colour of its own and the snow needs none; in 7 and 13 it covers the whole
 * thing. The deer has its own, whiter tones and does not come through here.
 */
const ice = (thing: Drawing) => graded(thing, '#CFE3FF', '#7FA8E8', 0.2);
/** Courses of ice blocks, seen from inside. */
const insideOf = (top: string, foot: string, joint: string, floor: string) =>
  ownScreen(
    fill(path`M0,0H1000V1750H0z`, gradient([top, foot])),
    line(
      [0, 1, 2, 3, 4, 5, 6]
        .map((i) => path`M${-40 - i * 20},${1000 - i * 96}Q500,${900 - i * 120} ${1040 + i * 20},${1000 - i * 96}`)
        .join(''),
      joint,
      8,
    ),
    line(
      [0, 1, 2, 3, 4, 5]
        .flatMap((row) => [0, 1, 2, 3, 4, 5].map((i) => path`M${60 + i * 176 + (row % 2) * 88},${928 - row * 100}v-84`))
        .join(''),
      joint,
      8,
    ),
    cel('M-20,990Q500,880 1020,990V1760H-20z', floor, { shift: [0, 0] }),
    line('M180,1150q30,-12 60,0M700,1110q30,-12 60,0M420,1240q30,-12 60,0', '#B4CFEA', 6),
    // A rug and a scroll: somebody lives here.
    cel(ellipse(404, 1196, 196, 52), '#9C8FD8', {
      inside: line(ellipse(404, 1196, 168, 40), '#E4DCFF', 6, { dash: '16 12' }),
    }),
    line('M730,566L760,536L790,566', INK, 4),
    cel(roundRect(716, 570, 88, 180, 4), '#FFF6E3', { inside: line(roundRect(726, 580, 68, 160, 2), '#C94F70', 4) }),
    cel(roundRect(706, 560, 108, 16, 7) + roundRect(706, 744, 108, 16, 7), '#8A5A3C'),
    at(words('寿', 58, { colour: '#C94F70' }), 760, 660),
    // the window on the long night
    cel('M200,780V620Q200,520 330,520T460,620V780z', '#F2FAFF'),
    cel('M222,760V624Q222,542 330,542T438,624V760z', '#27307A', {
      inside: fill([250, 290, 360, 410, 330].map((x, i) => ellipse(x, 580 + ((i * 53) % 150), 4)).join(''), '#FFFFFF'),
    }),
    cel(roundRect(184, 768, 292, 26, 8), '#FFFFFF', { shade: '#C4DCF5' }),
  );
/**
 * The closing cut in the level options asks for this picture by name. The stars take their x from
 * the list and their height from the index: for i = 3, 213 % 190 is 23, so y is 473. That looks
 * scattered, yet comes out the same at every drawing. The order goes from far to near: sky, snow,
 * chimney, dome, meltwater, drops, and the bright opening over them all. The `= 0` defaults are
 * there for the type checker, as every drop names both its numbers.
 */
const igloo = ownScreen(
  fill(path`M0,0H1000V1750H0z`, gradient(['#1F2766', '#5A62B8'])),
  fill(
    [160, 240, 330, 470, 620, 700, 830, 560].map((x, i) => ellipse(x, 450 + ((i * 71) % 190), 4)).join(''),
    '#FFFFFF',
  ),
  cel('M-20,1030Q500,960 1020,1030V1760H-20z', '#E4EEFF', { shade: '#BFD0F0', shift: [0, 0] }),
  fill(ellipse(500, 1080, 400, 90), '#FFD08A', { opacity: 0.55 }),
  cel(roundRect(660, 560, 54, 180, 6), '#E8455E', { inside: line('M650,600H720M650,650H720', '#FF9A5A', 10) }),
  cel(roundRect(646, 540, 82, 30, 8), '#8E3A4A'),
  at(vapour(150, 3, 70), 687, 530),
  cel('M170,1090C170,560 830,560 830,1090z', '#FFE3B0', {
    shade: '#F5B878',
    inside: line(
      'M160,980H840M180,870H820M230,770H770M310,690H690M280,980V1090M430,980V1090M600,980V1090M740,980V1090M220,870V980M770,870V980M290,770V870M710,770V870M420,690V770M580,690V770',
      '#F0A860',
      7,
    ),
  }),
  // It runs down from the roof.
  cel(
    'M250,812C330,652 670,652 750,812Q742,930 724,850Q712,800 690,772H310Q290,800 280,850Q262,930 250,812z',
    '#DDF4FF',
    { line: 5 },
  ),
  [
    [352, 930],
    [650, 920],
    [722, 900],
    [288, 900],
  ].map(([x = 0, y = 0]) => at(drop(26), x, y)),
  cel(roundRect(370, 770, 260, 210, 40), '#FF9A4A'),
);
/** Sits in the slush, the feet away from the body. */
const melting = (mood: Mood, ...more: Drawing[]) =>
  stack(
    [-1, 1].map((side) =>
      cel(path`M${side * 38},-92Q${side * 84},-70 ${side * 100},-22Q${side * 74},-20 ${side * 40},-50z`, '#3F4766', {
        line: 5,
      }),
    ),
    cel(ellipse(0, -54, 58, 60), '#3F4766'),
    fill(ellipse(0, -46, 43, 50), '#FFFFFF'),
    [-1, 1].map((side) => cel(ellipse(side * 36, -8, 26, 18), '#FF9E3D', { line: 5 })),
    at(centred(headOf({ animal: 'penguin', mood })), 0, -132, { scale: 0.54 }),
    more,
  );
/** Nobody was to be good to him. */
const snowmanWas = stack(
  cel(ellipse(0, 0, 118, 26), '#E9F6FF', { line: 5 }),
  fill(ellipse(-10, 4, 84, 13), '#A8D8F5'),
  prop('top-hat', 78, { x: -30, y: -30, turn: -10 }),
  prop('carrot', 46, { x: 40, y: -6, turn: 40 }),
  fill([ellipse(76, 2, 6), ellipse(62, 14, 6), ellipse(12, 12, 6)].join(''), INK),
  rod('M92,-8L140,-34M118,-22L122,-44', '#8A5A3C', 5),
);
/**
 * The block stands on its zero, with its foot at y 0 and its top at -50. That way it can be set on
 * a head without reckoning with its height, and the turns of -12 and 14 in `shallows` tip it about
 * its foot. Recentring it would sink it by 25 in both uses.
 */
const iceCube = cel(roundRect(-36, -50, 72, 50, 8), '#CFF0FF', {
  inside: line('M-24,-36L-8,-42M-24,-20L10,-38', '#FFFFFF', 7),
});
/**
 * The back half of the bath; `shallows` holds the water that goes in front of the bather, so the
 * two are separate pictures with room for him between them. The water lies 4 lower than the ice
 * round it: the rim is 28 wide at the back (96 - 68) and 20 at the front (96 - 76), and 48 at the
 * sides. The lighter patch ends at y 74, just short of the water's edge at 76, and leaves the dark
 * water showing at the back.
 */
const pool = stack(
  cel(ellipse(0, 0, 330, 96), '#FFFFFF', { shade: '#BFD8F2' }),
  cel(ellipse(0, 4, 282, 72), '#2F6FB4', { inside: fill(ellipse(0, 22, 250, 52), '#4F9AD8') }),
);
/** What lies over his chest, and the edge before it. */
const shallows = stack(
  fill('M-150,2Q0,40 150,2Q170,66 0,74Q-170,66 -150,2z', '#4F9AD8'),
  line('M-150,4Q-70,34 0,30T150,4M-196,34q30,14 60,4M120,42q40,6 70,-10', '#E4F6FF', 8),
  at(iceCube, -206, 34, { turn: -12 }),
  at(iceCube, 196, 30, { turn: 14 }),
);
/** They have found a use for their wings. */
const fanning = (side: number) =>
  at(melting('happy', at(prop('folding-hand-fan', 110), 104, -76)), 0, 0, { flip: side > 0 });
/**
 * For the banner alone, where it is stacked over a penguin of size 116; the offset is measured for
 * that bird. The helpers at the pool hold a fan of their own, twice as large, so a change here
 * does not reach them. The outline is thinner because the fan is so small.
 */
const fanned = prop('folding-hand-fan', 54, { x: 40, y: -44, line: 3 });
/**
 * Used whole for the cold look in 15. The banner spreads it too but empties `wears`, which takes
 * the beard off, and hangs `icicle` under the face in its place. His warm look in 15 and his bath
 * in `cool` are written out separately with hair and clothes of their own, so a change here has to
 * be carried over to them by hand.
 */
const xian: PersonOptions = { age: 'old', as: 'immortal', wears: ['longBeard'] };
/** The beard, frozen through as it hangs. */
const icicle = cel('M-36,-44Q0,-26 36,-44L40,10L30,44L22,16L12,78L2,30L-10,96L-20,28L-28,56L-40,8z', '#BFE8FF', {
  inside: line('M-22,-26L-24,12M0,-22V16M22,-26L22,4', '#FFFFFF', 6),
});
/**
 * Both looks in 10 go through here, so the bird stays exactly where it was and just the bowl
 * changes. `steaming` wraps the full bowl before it is handed over, which keeps the steam off the
 * penguin. The bowl comes later in the stack and so lies in front of the bird.
 */
const penguin = (more?: Drawing) => stack(prop('penguin', 96), more);
/**
 * Three ribbons from one formula. Each step goes 26 down and draws the ends in, by 34 on the left
 * and 20 on the right: the first spans -230 to 240, the third -162 to 200. A ribbon is two curves
 * between the same end points, one there and one back, so it runs out to a tip at both ends. The
 * fill lets a quarter through, and the colours mix where ribbons overlap.
 */
const aurora = stack(
  ['#7FF0C8', '#9FE0F7', '#C9A8F0'].map((colour, i) =>
    fill(
      path`M${-230 + i * 34},${-10 + i * 26}C-90,${-110 + i * 26} 60,${20 + i * 26} ${240 - i * 20},${-50 + i * 26}C80,${70 + i * 26} -80,${-40 + i * 26} ${-230 + i * 34},${-10 + i * 26}z`,
      colour,
      { opacity: 0.75 },
    ),
  ),
);
/** The same, hung out like a quilt. */
const washed = cel('M-214,-34Q0,4 214,-34L226,96Q176,74 122,100T14,100T-94,100T-222,92z', '#7FF0C8', {
  inside: stack(
    fill('M-230,10Q0,50 230,10V70Q0,106 -230,66z', '#8FD4F7'),
    fill('M-230,62Q0,100 230,62V120H-230z', '#C9A8F0'),
    line('M-150,-20Q-164,40 -156,90M-50,-8Q-60,50 -50,96M60,-8Q70,50 62,96M150,-20Q164,40 160,84', '#FFFFFF', 6, {
      opacity: 0.7,
    }),
  ),
});
/**
 * The warm look of 11. It replaces the washing line and its pegs as well, because they are stacked
 * into the cold look and not drawn apart. The cord ends at (140,96), inside the yellow piece that
 * begins at y 90, so that piece has to follow the cord to hide its end. The cord itself begins a
 * little above the lower edge of the cloth, so that no gap opens between them.
 */
const blanket = stack(
  cel(polygon([-120, -60], [110, -76], [130, 34], [-104, 50]), '#F0708F', {
    inside: stack(
      line('M-112,-24L116,-40M-108,12L122,-4', '#FFFFFF', 8),
      line('M-60,-70L-44,50M0,-74L14,44M60,-76L74,40', '#C94F70', 5),
    ),
  }),
  line('M118,30Q150,60 140,96', INK, 8),
  cel(roundRect(126, 90, 28, 24, 5), C.yellow, { line: 3 }),
);
/**
 * Both looks share the two ellipses and differ in colour, so the edge of the hole does not jump
 * when it warms up. When `hot` is false, the `&&` leaves `false` in the stack, which counts as
 * nothing to draw; `whale` does the same with its steam. The bather is a head and no more, painted
 * after the water at 0.3 of its size, with the vapour beside it.
 */
const hole = (hot: boolean) =>
  stack(
    cel(ellipse(0, 0, 76, 24), hot ? '#FFB08A' : '#2F5F9A'),
    cel(ellipse(0, 2, 62, 17), hot ? '#8FE0F2' : '#1F3F7A', { line: 3 }),
    hot && [
      at(centred(headOf({ animal: 'penguin', mood: 'happy', wears: [['towel', '#FFFFFF']] })), -14, -26, {
        scale: 0.3,
      }),
      at(vapour(32, 2, 18), 45, -20),
    ],
  );
/**
 * Nothing is shared between the two looks, unlike in `hole`, so a change in shape has to be made
 * in both. They stand on nearly the same spot, with the foot at y 10 when warm and 6 when cold,
 * but the warm one is wider at the foot: 208 against 160. Its board has its top at y -54, and the
 * fruit and the pot are placed by that height, so they have to move along with it.
 */
const tableOf = (warm: boolean) =>
  warm
    ? stack(
        cel('M-84,-40H84L104,10H-104z', '#E8705A', {
          inside: line('M-60,-40L-76,10M0,-40V10M60,-40L76,10', '#C94F3F', 5),
        }),
        cel(roundRect(-66, -54, 132, 18, 6), WOOD.table),
        prop('tangerine', 30, { x: -20, y: -66, line: 3 }),
        prop('teapot', 40, { x: 26, y: -70, line: 3 }),
      )
    : stack(
        cel(polygon([-64, -38], [64, -38], [80, 6], [-80, 6]), '#CFEBFA', {
          inside: line('M-70,-22H70M-74,-8H74M-28,-38L-34,6M28,-38L34,6', '#8FB8E0', 4),
        }),
        cel(ellipse(-30, -28, 10, 6), '#FFFFFF', { line: 3 }),
        cel(ellipse(20, -16, 10, 6), '#5F7FB8', { line: 3 }),
      );
/** Only the head of it fits through the ice. */
const whale = (hot: boolean) =>
  stack(
    line(
      'M-30,-100V-150Q-36,-178 -64,-172Q-84,-164 -86,-140M-30,-150Q-24,-178 4,-172Q24,-164 26,-140',
      hot ? '#FFC8A0' : '#9FE0FF',
      10,
    ),
    hot && at(vapour(32, 2, 66), -30, -186),
    cel(ellipse(10, 0, 142, 26), '#2F5F9A'),
    cel('M-112,4C-128,-74 -76,-108 -6,-108C70,-108 120,-70 124,4Q10,30 -112,4z', hot ? '#6FB0B8' : '#5F97C4', {
      inside: stack(
        fill('M-130,-30Q-40,14 140,-30V40H-130z', '#E4F4FA'),
        line('M-60,-4V20M-30,2V24M0,4V26M30,2V24M60,-4V20', '#A9CFE0', 5),
      ),
    }),
    line('M-108,-30Q-60,-4 -20,-12', INK, 5),
    fill(ellipse(-58, -52, 8, 10), INK),
    fill(ellipse(-55, -56, 3), '#FFFFFF'),
    fill(ellipse(-36, -34, 12, 7), '#FF9FB2', { opacity: 0.7 }),
    fill('M-132,0Q-100,14 10,20T152,0Q150,32 10,32T-132,0z', '#2F5F9A'),
    line('M-112,12q20,8 40,4t40,8t50,-2t60,0t50,-12', '#8FD0F0', 5),
  );

/** Long in neck, beak and legs, a red crown. */
const crane = stack(
  cel('M20,-104Q66,-112 84,-70Q52,-58 22,-66z', '#3A3550'),
  cel('M-44,-96Q-20,-134 26,-118Q56,-106 62,-74Q20,-46 -20,-58Q-46,-68 -44,-96z', '#FFFFFF'),
  rod('M-30,-92Q-62,-120 -40,-150T-44,-186', '#FFFFFF', 13),
  cel('M-56,-196L-104,-182L-54,-178z', '#8A8F72', { line: 4 }),
  cel(ellipse(-42, -190, 18, 15), '#FFFFFF'),
  cel('M-58,-198Q-42,-216 -26,-198Q-42,-192 -58,-198z', '#E8303F', { line: 3.5 }),
  fill(ellipse(-46, -188, 3.5), INK),
);

/** What a staff stands in. */
const mound = cel('M-34,88Q-20,64 0,66T34,88z', '#FFFFFF', { line: 4 });
/**
 * Drawn once and used in both looks of 6, so that the warm deer differs just by the three coloured
 * pieces laid over it. Their list mixes numbers and colour strings, hence the `Number` and
 * `String` around the values there. The first piece, at x -44, begins at -52, is 18 wide at the
 * top and 32 high, and bulges 8 to the right at its lower end.
 */
const deer = graded(prop('deer', 120), '#FFFFFF', '#DCE8FF', 0.3);

/**
 * The line sags from y -66 at its ends to -53 in the middle, so the middle peg has to hang lower
 * than its neighbours. Zero counts as false in `x ? 0 : 8`, which gives the peg at x 0 the extra
 * 8: its top lies at -66, the others at -74. Move the middle peg off zero and it loses that drop.
 * The pegs come after the line and grip it from the front.
 */
const hung = stack(
  line('M-190,-66Q0,-40 190,-66', '#FFFFFF', 6),
  [-120, 0, 120].map((x) => cel(roundRect(x - 9, -74 + (x ? 0 : 8), 18, 46, 5), '#E8B44A')),
);

/**
 * In `changing` a pair is the cold look, then the warm one, and its number is the one used in
 * `wants`, `needs` and `runs` of the level options. Those options also call pictures by name:
 * `mild`, `warm`, `wind`, `snowman`, `puddle` and `igloo`, so renaming one here means renaming it
 * there. `coal` and `wool` are the two kinds in `wants`. The three rooms come from one function
 * with different colours, so blocks, rug and window stay in place when a warmer room is shown over
 * a colder one.
 */
export default pictures('f24407', {
  bg: insideOf('#2F4FA0', '#6F9FDC', '#4F78C0', '#C9E0F8'),
  mild: insideOf('#9A84CF', '#E9C3DC', '#B9A0D8', '#FBEFF6'),
  warm: insideOf('#F0965A', '#FFD9A0', '#F7B47A', '#FFF1D8'),
  igloo,
  pool,
  shallows,
  fansLeft: fanning(-1),
  fansRight: fanning(1),
  onHead: iceCube,
  frozenAgain: at(icicle, 0, 40),
  coal: ration('煤', '#FFB08A', prop('fire', 38)),
  wool: ration('棉', '#BFE3F7', prop('yarn', 38)),
  banner: card.plain(
    card.ground('night', '#2F3F8F'),
    [aurora, 170, 46, { scale: 0.9 }],
    [head({ ...xian, wears: [], hairColour: 'white', mood: 'scared', skin: '#C9D6F5' }), 96, 74, { scale: 0.74 }],
    [icicle, 96, 136, { scale: 0.9 }],
    [stack(penguinOf(116), fanned), 236, 118],
  ),
  /** At last it is warm at home, and this is where he is. */
  cool: halfHidden(
    guest('南极仙翁', {
      age: 'old',
      hair: 'topknot',
      hairColour: 'white',
      outfit: 'trunks',
      wears: ['longBeard'],
      mood: 'happy',
      shadow: false,
      armsDo: [{ to: [-112, 176] }, { to: [112, 176] }],
    }),
    166,
  ),
  /** It blows as far as the bed. */
  wind: line('M-70,-14q18,-11 36,0t36,0t36,0t30,0M-46,16q17,-9 34,0t34,0t34,0', '#FFFFFF', 8),
  snowman: prop('snowman', 130),
  puddle: at(snowmanWas, 0, 0, { scale: 0.62 }),
  dumplings: frozen(stack(prop('dumpling', 40, { x: -20 }), prop('dumpling', 40, { x: 20 }))),
  egg: stack(penguinOf(104), cel(ellipse(4, 40, 17, 21), '#FFFFFF', { line: 4 })),
  ...changing({
    1: [
      stack(
        cel(roundRect(-190, -96, 380, 96, 8), '#CFEBFA', {
          inside: line(
            'M-110,-96V-48M0,-96V-48M110,-96V-48M-150,-48V0M-50,-48V0M60,-48V0M150,-48V0M-190,-48H190',
            '#8FB8E0',
            6,
          ),
        }),
        prop('snowflake', 44, { x: -130, y: -108, line: 3 }),
      ),
      stack(
        cel(roundRect(-194, -80, 388, 80, 8), '#C9825C', {
          inside: line(
            'M-194,-54H194M-194,-28H194M-120,-80V-54M-20,-80V-54M90,-80V-54M-70,-54V-28M150,-54V-28',
            '#A8643F',
            5,
          ),
        }),
        cel('M96,0V-34Q126,-66 156,-34V0z', '#3D2436'),
        prop('fire', 44, { x: 126, y: -20, line: 3 }),
        cel(roundRect(-200, -106, 400, 32, 12), '#E8455E'),
        at(pillow(80), -140, -122),
      ),
    ],
    2: [
      icicle,
      stack(
        cel('M-42,-36Q0,-16 42,-36V-12Q0,10 -42,-12z', '#FFFFFF', {
          inside: line('M-36,-26l8,14M-20,-20l8,14M-4,-18l8,14M12,-20l8,14M26,-26l8,14', '#C9D3E8', 4),
        }),
        cel(roundRect(8, -8, 20, 46, 5), '#FFFFFF', { inside: line('M10,2l16,10M10,16l16,10', '#C9D3E8', 4) }),
      ),
    ],
    3: [
      at(stack(rod('M0,80V-40', '#9FB8D8', 8), mound, ice(prop('dragon-face', 52, { y: -60 }))), 0, 0),
      at(
        stack(
          glow(90, '#FF9A5A'),
          rod('M0,80V-40', '#F08A3E', 8),
          mound,
          prop('dragon-face', 56, { y: -60 }),
          prop('fire', 30, { x: 40, y: -60, line: 3 }),
        ),
        0,
        0,
      ),
    ],
    4: [
      stack(cel(ellipse(0, 24, 52, 13), '#E8F4FF'), frozen(prop('peach', 52))),
      steaming(
        stack(
          cel(ellipse(0, 24, 56, 13), '#FFFFFF'),
          [-28, 28, 0].map((x, i) =>
            stack(at(buns(1, 46), x, i > 1 ? -18 : 12), fill(ellipse(x, i > 1 ? -40 : -10, 12, 7), '#FF9FB2')),
          ),
        ),
      ),
    ],
    5: [
      stack(rod('M-6,-60V0h-16M20,-60L12,-30L20,0h-16', '#4A4763', 3, { line: 2.5 }), crane),
      stack(
        crane,
        cel(polygon([-22, -60], [26, -60], [26, -10], [8, -10], [2, -36], [-4, -10], [-22, -10]), '#E8455E', {
          inside: line('M-22,-18h16M8,-18h18', '#FFFFFF', 5),
        }),
        line('M-14,-8V0h-14M18,-8V0h14', INK, 9),
      ),
    ],
    6: [
      deer,
      stack(
        deer,
        [
          [-44, -72, C.red],
          [-20, -84, C.blue],
          [6, -80, C.yellow],
        ].map(([x, y, colour]) =>
          cel(path`M${Number(x) - 8},${Number(y)}h18v16q8,0 8,8t-8,8h-18z`, String(colour), { line: 3 }),
        ),
      ),
    ],
    7: [
      ice(
        stack(
          cel(ellipse(0, 8, 34, 32), '#CFE8A8'),
          cel(ellipse(0, -36, 22, 21), '#CFE8A8'),
          line('M0,-56v-14', INK, 8),
        ),
      ),
      hotWaterBottle(96),
    ],
    8: [
      stack(
        cel('M-40,0V-60Q-40,-100 0,-100T40,-60V0z', '#1F2F6A'),
        line('M-60,-70q20,-10 40,0t40,0M-56,-40q20,-10 40,0t40,0', '#FFFFFF', 5),
      ),
      cel('M-46,0V-62Q-46,-106 0,-106T46,-62V0z', '#E8705A', {
        inside: stack(line('M-46,-70H46M-46,-36H46', '#FFD95E', 7), prop('hibiscus', 40, { y: -54, line: 2.5 })),
      }),
    ],
    9: [hole(false), hole(true)],
    // Its bowl is empty.
    10: [
      penguin(
        at(
          stack(cel('M-32,0H32Q28,36 0,36T-32,0z', '#E8604F'), cel(ellipse(0, 0, 32, 9), '#7A2F2A', { line: 3.5 })),
          42,
          2,
        ),
      ),
      penguin(steaming(prop('bowl-with-spoon', 46, { x: 40, y: 16 }))),
    ],
    // It hangs there like washing.
    11: [stack(washed, hung), blanket],
    12: [tableOf(false), tableOf(true)],
    13: [
      ice(stoneStool()),
      // On the wool lies somebody who likes it soft.
      stack(
        stoneStool(),
        cel(
          'M-46,-46q-14,-16 4,-24q8,-14 24,-6q16,-12 32,0q18,-6 24,8q14,10 2,22q-14,10 -26,2q-16,10 -30,0q-18,8 -30,-2z',
          '#FFFFFF',
          { line: 4 },
        ),
        prop('seal', 92, { y: -104 }),
      ),
    ],
    14: [
      stack(
        cel(ellipse(0, 0, 34), '#DFF3FF'),
        line('M0,-30V30M-30,0H30M-21,-21L21,21M21,-21L-21,21', '#FFFFFF', 5),
        // A little warmer, and it is gone.
        [
          [-16, 36, 1],
          [4, 46, 1.3],
          [20, 34, 0.9],
        ].map(([x = 0, y = 0, scale = 1]) =>
          at(cel('M0,-12q10,14 0,18q-10,-4 0,-18z', '#8FD8F5', { line: 3 }), x, y, { scale }),
        ),
      ),
      stack(glow(70, '#FFC86A'), cel(ellipse(0, 0, 36), '#FFE0A0'), paperCut(58)),
    ],
    15: [
      guest('南极仙翁', {
        ...xian,
        skin: '#C9D6F5',
        pose: 'sit',
        mood: 'scared',
        armsDo: [{ to: [60, 190] }, { to: [-60, 186] }],
      }),
      repaired(
        '南极仙翁',
        {
          age: 'old',
          hair: 'topknot',
          hairColour: 'white',
          outfit: 'winter',
          colour: '#E8455E',
          wears: [['earmuffs', '#FFCB3D']],
          pose: 'sit',
          mood: 'happy',
        },
        {},
        { shou: ['lap', words('寿', 54, { colour: '#FFE08A' })] },
      ),
    ],
    16: [whale(false), whale(true)],
  }),
});

/** Grandpa's room on the day when the scrap man calls: what leaves its place comes back there, made into something. */
import {
  at,
  banknote,
  basin,
  bottle,
  C,
  card,
  cel,
  changing,
  coalStove,
  cushion,
  type Drawing,
  drop,
  ellipse,
  fill,
  glow,
  guest,
  head,
  INK,
  LOOKS,
  line,
  live,
  living,
  ownScreen,
  type PersonOptions,
  paperCut,
  path,
  photo,
  pictures,
  plaque,
  polygon,
  pothosLeaf,
  prop,
  rod,
  roundRect,
  sackScales,
  stack,
  steaming,
  wardrobe,
  words,
} from '../../../../kit/index.ts';

/**
 * Drawn once for two uses: full size as `m_2`, and as the `card` token at 0.46, where its width of
 * 172 shrinks to about 79. The brown returns in the lampshade of 10 and the towers of `castle`, so
 * a new colour here has to be carried over there for the cardboard to stay recognisable.
 */
const board = cel(polygon([-70, -16], [62, -20], [84, 14], [-88, 18]), '#D9A066', {
  inside: line('M-76,2L72,-4', '#B57F48', 5),
});
/**
 * The second bottle overlaps the first, since what comes later in a `stack` is painted over what
 * came before. The first takes the default colour and the second names its own. The same pair
 * serves as `m_3` and, at 0.78, as the `glass` token.
 */
const bottles = stack(at(bottle('', { height: 66 }), -18, 0), at(bottle('', { height: 74, colour: '#4FB3F0' }), 20, 0));
/**
 * The two dark patches are holes. `ellipse` gives path text, so both are joined into one string
 * and filled in one go. The body colour is also that of the cushions in 12, which is how the
 * player can tell what the wool was made into; change both together.
 */
const jumper = cel('M-22,-30H22L46,-12L36,12L24,2V36H-24V2L-36,12L-46,-12z', '#D8704F', {
  inside: fill([ellipse(-10, 14, 8, 7), ellipse(12, -8, 7, 8)].join(''), '#7A3F2E'),
});
/**
 * Order matters here: the stick lies lowest, the canopy covers its upper end, and the two loose
 * ribs come last so that they stick out over the edge. They start exactly at the canopy's corners,
 * (56,-14) and (-56,-14), and must move with them. The violet comes back in the spokes of the
 * drying rack in 13.
 */
const brolly = stack(
  rod('M0,-40V30Q0,46 16,44T28,30', '#A8673A', 5),
  cel('M-56,-14Q-44,-66 0,-68T56,-14Q38,-28 20,-14Q0,-28 -18,-14Q-38,-28 -56,-14z', '#8E6BD6', {
    inside: stack(
      line('M0,-68V-10M0,-68Q-20,-50 -20,-10M0,-68Q20,-50 20,-10', '#6E4FB0', 4),
      fill('M26,-50l18,10l-6,16l-16,-8z', INK),
    ),
  }),
  line('M56,-14L74,-40M-56,-14L-66,4', INK, 5),
);
/**
 * The drop has the same x as the hole, 8, and hangs at y 36, which is 14 below the bottom edge at
 * 22, so it reads as falling out of the hole. Moving the hole means moving the drop. In 14 the pan
 * is drawn anew, in the same two greys and with a patch, so a change of shape here does not reach
 * it.
 */
const leaky = stack(
  cel('M-40,-22H40L32,22H-32z', '#8E96AE'),
  cel(roundRect(-46, -30, 92, 12, 5), '#A9B0C4'),
  fill(ellipse(8, 10, 9, 7), INK),
  at(drop(14), 8, 36),
);
/**
 * The light middle is painted, not cut out: on another ground it keeps its own colour, and nothing
 * shows through. The dashed tread at radius 33 lies about halfway between the rim at 42 and the
 * middle at 22. The soles in 15 repeat the dark grey and the dashes, to show where the rubber
 * went.
 */
const tyre = stack(
  cel(ellipse(0, 0, 42), '#4A4763'),
  cel(ellipse(0, 0, 22), '#D9C8A8'),
  line(ellipse(0, 0, 33), '#6A6684', 5, { dash: '9 7' }),
);
/**
 * The one drawing for the sweet potato in his arms, in the wardrobe, on the banner, as a token and
 * in the basin; each use sets its own scale, so the outline can change here for all of them.
 * `chief` is the exception: it has an outline of its own and repeats these two colours by hand.
 */
const yam = cel('M-40,6C-44,-20 -10,-28 10,-22C36,-20 46,2 30,16C10,28 -34,28 -40,6z', '#D8607C', {
  inside: line('M-20,-6h12M6,4h12M-10,12h10', '#8A3A50', 4),
});
/** What it costs him to get it back. */
const priced = (thing: Drawing) => stack(thing, at(banknote('100', { width: 36 }), 14, 31, { turn: -8 }));
/** His wall: the window, a beam, the edge of the heated bed. */
const room = ownScreen(
  fill('M0,0H1000V970H0z', '#F0DDB4'),
  fill('M0,300H1000V430H0z', '#A8673A'),
  line('M0,430H1000', INK, 6),
  fill('M0,966H1000V1750H0z', '#C08468'),
  line('M0,966H1000', INK, 6),
  line('M0,1090H1000M0,1230H1000M250,966L60,1390M440,966L380,1390M640,966L700,1390M830,966L1010,1390', '#A96F56', 5),
  cel(roundRect(60, 934, 330, 140, 6), '#C9765A', {
    inside: line(
      'M60,980H390M60,1026H390M140,940V980M250,940V980M350,940V980M100,980V1026M200,980V1026M300,980V1026M150,1026V1080M260,1026V1080',
      '#A85A45',
      5,
    ),
  }),
  cel(roundRect(50, 918, 352, 30, 6), '#E8C98A'),
);
/**
 * The frame is 16 wide on each side: 192 - 32 = 160 and 176 - 32 = 144 for the glass. The bars
 * cross at (0,-92), the middle of the glass, which leaves four panes with their centres at x -40
 * and 40, y -128 and -56. The paper cuts in 9 are set on just these points, so they have to follow
 * when the frame changes.
 */
const framing = stack(
  cel(roundRect(-96, -180, 192, 176, 6), '#A8673A'),
  cel(roundRect(-80, -164, 160, 144, 3), '#CFEFFF'),
  line('M0,-164V-20M-80,-92H80', '#A8673A', 9),
);
/**
 * Four sheets of 92 by 80, set closer than their own size so that they overlap: 82 apart across
 * and 72 down. Together they span roughly x -88 to 86 and y -170 to -14, a little more than the
 * glass of `framing`, so no pane peeps out. Their middle is near y -92, not 0; at the token's
 * scale of 0.36 that is -33, and the shift of 46 brings it back to about 13.
 */
const papered = stack(
  [
    [-42, -130, -4],
    [40, -126, 5],
    [-38, -58, 3],
    [42, -54, -5],
  ].map(([x = 0, y = 0, turn = 0]) =>
    at(
      cel(roundRect(-46, -40, 92, 80, 2), '#E9E4D6', {
        line: 4,
        inside: stack(
          line('M-36,-26H36', INK, 9),
          line('M-36,-8H-4M-36,6H-4M-36,20H-4M8,20H36', '#A39CB0', 5),
          fill('M8,-14H36V10H8z', '#B9B2C4'),
        ),
      }),
      x,
      y,
      { turn },
    ),
  ),
);
/**
 * Shared by all the growths of the sweet potato. `size` goes to the leaf itself and not to `at`,
 * so place and turn stay the same whatever the size; `grip` asks for 0.7 because its stems are
 * about twice as thick.
 */
const leaf = (x: number, y: number, turn = 0, size = 0.44) => at(pothosLeaf(size), x, y, { turn });
/**
 * The leaf points are set by hand along the stem and are not worked out from it, so a new curve
 * needs new points. The stem starts at (4,-84), which lies inside the sweet potato as 18 places
 * it. It has to come first in that stack, so that the potato hides the cut end and the basin then
 * hides the potato's foot.
 */
const sprouting = stack(
  rod(
    'M4,-84C-70,-130 66,-190 0,-250C-60,-290 -132,-330 -118,-400C-100,-510 84,-524 116,-420C130,-350 70,-300 44,-286',
    '#4E9A4A',
    8,
  ),
  [
    [-22, -128, 40],
    [26, -172, -50],
    [-6, -232, 50],
    [-76, -300, 60],
    [-120, -370, 80],
    [-108, -444, 110],
    [-44, -494, 150],
    [32, -500, 190],
    [96, -462, 230],
    [92, -322, 300],
    [50, -284, 20],
  ].map(([x = 0, y = 0, turn]) => leaf(x, y, turn)),
);
/**
 * The cap goes from one head to another: `man` wears it, `cap` shows it on its own, and `chief`
 * has it on at the end. All three take this colour, so that the player knows it again. The outline
 * is written out twice, in `chief` and in `cap`, and both have to be changed together.
 */
const CAP = '#5C8F4E';
/** Nobody wanted it; now it has the cap on, and weighs whoever comes. */
const office = ownScreen(
  fill('M0,0H1000V1750H0z', '#F0DDB4'),
  at(glow(420, '#FFF3C8'), 520, 760),
  cel('M-20,1130H1020V1800H-20z', '#C08468', { inside: line('M0,1210H1000M0,1290H1000', '#A96F56', 6) }),
  at(plaque('红薯收废品', 42, { colour: '#3FA63A' }), 292, 640, { turn: -3 }),
  at(sackScales(), 640, 1262, { scale: 1.5 }),
);
const chief = stack(
  living(
    cel(
      'M-6,-372C84,-372 114,-260 106,-160C100,-60 56,0 -4,0C-70,0 -110,-70 -110,-160C-112,-270 -80,-372 -6,-372z',
      '#D8607C',
      {
        line: 6,
        inside: line('M-70,-60h34M20,-36h40M-20,-90h30M-84,-130h18', '#8A3A50', 7),
      },
    ),
    { limbs: false, mood: 'happy', size: 0.8, at: 0.5 },
  ),
  at(cel('M-44,10Q-44,-34 0,-34T40,0L74,8Q70,20 40,18H-38z', CAP), 0, -372, { scale: 2.3 }),
);
/** From the sweet potato to the cap of the dealer; it grows from its left end. */
const tendril = stack(
  rod('M0,0C50,-50 90,50 150,6C210,-40 230,-110 300,-150C330,-166 352,-150 344,-128', '#4E9A4A', 9),
  [
    [44, -26, 20],
    [96, 22, 150],
    [152, 4, 30],
    [206, -48, 200],
    [240, -110, 20],
    [300, -152, 120],
  ].map(([x = 0, y = 0, turn]) => leaf(x, y, turn)),
);
/** Once round the one who has come for scrap. */
const grip = stack(
  rod('M-250,30C-190,-70 -150,60 -84,10', '#4E9A4A', 20),
  rod('M-84,-16Q0,20 84,-14M-86,12Q0,48 86,14M-82,40Q0,74 82,42', '#4E9A4A', 17),
  [
    [-190, -14, 30],
    [-96, -20, 300],
    [92, -10, 70],
    [88, 50, 120],
  ].map(([x = 0, y = 0, turn]) => leaf(x, y, turn, 0.7)),
);
/** The handcart, as full as what he has bought. */
const cart = stack(
  rod('M96,-52L166,-96', '#A8673A', 10),
  cel(roundRect(-110, -64, 220, 26, 5), '#C98A54'),
  [-62, 62].map((x) => stack(cel(ellipse(x, -24, 28), '#4A4763'), cel(ellipse(x, -24, 12), '#D9C8A8', { line: 4 }))),
);
/**
 * `robbed` and `weighed` spread this and then set `wears: []`, which replaces the list and so
 * takes the cap off. The empty list has to come after the spread; before it, the cap would be back
 * on his head.
 */
const DEALER: PersonOptions = { hair: 'crew', outfit: 'worker', wears: [['cap', CAP]] };
/** Four boxes, three towers. */
const castle = (who: Drawing) =>
  stack(
    [-52, 52].map((x) =>
      stack(
        cel(path`M${x - 26},0V-96h12v12h8v-12h12v12h8v-12h12V0z`, '#D9A066', {
          inside: line(path`M${x - 26},-40h52`, '#F0CF9A', 9),
        }),
        cel(roundRect(x - 8, -70, 16, 20, 3), '#7A4F30', { line: 3 }),
      ),
    ),
    cel('M-40,0V-116L0,-146L40,-116V0z', '#E8B878', { inside: line('M-40,-84H40M0,-150V-84', '#C08A50', 5) }),
    at(words('喵府', 24, { colour: C.red }), 0, -98),
    cel('M-28,0V-46Q-28,-74 0,-74T28,-46V0z', '#5A3A2C'),
    who,
  );

/**
 * The keys are the names that the scene places and the rules show, hide and swap, so a renamed key
 * must be renamed there as well. Tokens carry a banknote through `priced`, except `yam`. `gui` has
 * the sweet potato in it and `kai` does not, because opening the wardrobe brings out `m_8` as a
 * thing of its own. Numbers 9 to 18 hold two drawings each, first without and then with what was
 * bought back. In `proud` one number both shifts and turns each banknote: -34, 0 and 34 become
 * turns of 56, 90 and 124, a fan.
 */
export default pictures('f24452', {
  bg: room,
  paper: priced(at(papered, 0, 46, { scale: 0.36, turn: 0 })),
  card: priced(at(board, 0, 6, { scale: 0.46, turn: -24 })),
  glass: priced(at(bottles, 0, 0, { scale: 0.78 })),
  wool: priced(at(jumper, 0, 0, { scale: 0.78 })),
  brolly: priced(at(brolly, 0, 6, { scale: 0.6 })),
  pan: priced(at(leaky, 0, -4, { scale: 0.8 })),
  tyre: priced(at(tyre, 0, 0, { scale: 0.74 })),
  yam: at(yam, 0, 0, { scale: 1.15 }),
  banner: card.plain(
    card.ground('floor', '#8FA86A'),
    [sackScales(), 206, 172, { scale: 0.4 }],
    [at(yam, 0, 0, { scale: 1.5 }), 206, 146],
    [head({ ...LOOKS.grandpa, mood: 'cry', look: 1 }), 84, 120, { scale: 0.9 }],
  ),
  ye: live('grandpa', {
    mood: 'cry',
    look: 1,
    armsDo: ['cover', 'wave'],
    holds: [undefined, cel('M-4,0L-30,-40L4,-60L34,-34z', '#FFFFFF', { line: 4.5 })],
  }),
  hugging: live('grandpa', { mood: 'shy', pose: 'hug', hugs: at(yam, 0, 0, { scale: 1.5 }) }),
  offering: live('grandpa', { mood: 'shy', pose: 'hug' }),
  glad: live('grandpa', { mood: 'happy', armsDo: ['hips', 'wave'], look: 1 }),
  proud: live('grandpa', {
    mood: 'laugh',
    armsDo: ['wave', 'hips'],
    look: -1,
    holds: [
      stack([-34, 0, 34].map((turn) => at(banknote('100', { width: 96 }), turn, -44, { turn: 90 + turn }))),
      undefined,
    ],
  }),
  man: guest('师傅', { ...DEALER, pose: 'hold', mood: 'happy', look: -1 }),
  robbed: guest('师傅', { ...DEALER, wears: [], armsDo: ['up', undefined], mood: 'shock', look: -1 }),
  tendril,
  cap: at(cel('M-44,10Q-44,-34 0,-34T40,0L74,8Q70,20 40,18H-38z', CAP), 0, 0, { turn: -12 }),
  office,
  chief,
  grip,
  weighed: guest('师傅二', { ...DEALER, wears: [], pose: 'sit', armsDo: ['up', 'up'], mood: 'shock', look: -1 }),
  grandma: live('grandma', { pose: 'sit', mood: 'doubt', look: 1 }),
  mug: stack(
    rod('M24,-34q24,0 20,16t-22,8', '#FFFFFF', 6, { line: 3.5 }),
    cel(roundRect(-28, -62, 56, 62, 7), '#FFFFFF', {
      inside: stack(fill('M-30,-56H30V-46H-30z', '#3F6FC8'), at(words('奖', 26, { colour: C.red }), 0, -20)),
    }),
  ),
  wedding: photo(
    stack(
      at(head({ ...LOOKS.grandpa, hairColour: 'black', mood: 'shy' }), -24, 8, { scale: 0.36 }),
      at(head({ ...LOOKS.grandma, hairColour: 'black', mood: 'happy' }), 26, 8, { scale: 0.36 }),
    ),
    { width: 100, height: 104, colour: '#E8455E' },
  ),
  cart,
  pre: sackScales(),
  gui: stack(wardrobe({ width: 130, height: 290 }), at(yam, 0, -100, { scale: 0.46, turn: -84 })),
  kai: wardrobe({ width: 130, height: 290, open: true }),
  btn: plaque('结账', 34, { colour: '#3FA63A', width: 104, height: 54 }),
  m_1: papered,
  m_2: board,
  m_3: bottles,
  m_4: jumper,
  m_5: at(brolly, 0, 0, { scale: 1.2 }),
  m_6: at(leaky, 0, 0, { scale: 1.1 }),
  m_7: tyre,
  m_8: at(yam, 0, 0, { scale: 1.15 }),
  ...changing({
    9: [
      framing,
      stack(
        framing,
        [
          [-40, -128],
          [40, -128],
          [-40, -56],
          [40, -56],
        ].map(([x = 0, y = 0]) => at(paperCut(62), x, y)),
      ),
    ],
    10: [
      stack(line('M0,-90V-20', INK, 5), cel(ellipse(0, 0, 18, 22), '#FFE98A')),
      stack(
        glow(90, '#FFE08A'),
        line('M0,-90V-40', INK, 5),
        cel(ellipse(0, 4, 16, 20), '#FFE98A'),
        cel(polygon([-24, -44], [24, -44], [58, 2], [-58, 2]), '#D9A066', {
          inside: line('M-14,-44L-30,2M14,-44L30,2', '#B57F48', 4),
        }),
      ),
    ],
    11: [
      cel(roundRect(-90, -14, 180, 16, 4), '#A8673A'),
      stack(
        cel(roundRect(-90, -14, 180, 16, 4), '#A8673A'),
        [-56, 0, 56].map((x, i) =>
          stack(
            at(bottle('', { height: 50, colour: [C.green, C.blue, C.orange][i] }), x, -40),
            prop(['tulip', 'sunflower', 'hibiscus'][i] ?? 'tulip', 44, { x, y: -84, line: 3 }),
          ),
        ),
      ),
    ],
    12: [
      cel(roundRect(-52, -18, 104, 20, 4), '#B98F78'),
      stack(
        cel(roundRect(-52, -18, 104, 20, 4), '#B98F78'),
        [-26, 26].map((x) => at(cushion(50, '#D8704F'), x, -36)),
      ),
    ],
    13: [
      stack(
        line('M-90,-50Q0,-10 90,-50', '#9A6A48', 5),
        fill(ellipse(-90, -50, 6) + ellipse(90, -50, 6), INK),
        prop('socks', 40, { x: -50, y: -18, line: 3 }),
      ),
      stack(
        line('M0,-90V-40', INK, 6),
        [-3, -2, -1, 0, 1, 2, 3].map((i) => line(path`M0,-40L${i * 30},${-4 - Math.abs(i) * 2}`, '#8E6BD6', 6)),
        line('M-90,-10V12M-30,-6V12M30,-6V12M90,-10V12', INK, 4),
        [-3, -1, 1, 3].map((i) => prop('socks', 34, { x: i * 30, y: 24, line: 3 })),
      ),
    ],
    14: [
      coalStove(),
      stack(
        coalStove(),
        at(
          steaming(
            stack(
              cel('M-50,-44H50L40,4H-40z', '#8E96AE', {
                inside: cel(roundRect(-10, -26, 30, 22, 3), '#E09A4A', { line: 3 }),
              }),
              cel(roundRect(-58, -54, 116, 14, 6), '#A9B0C4'),
            ),
          ),
          0,
          -84,
        ),
      ),
    ],
    15: [
      stack(prop('flat-shoe', 66, { x: -34 }), prop('flat-shoe', 66, { x: 30, y: 12 })),
      stack(
        [-34, 34].map((x) =>
          stack(
            cel(path`M${x - 28},-6V-40h30v16q30,2 30,18z`, '#E8455E'),
            cel(roundRect(x - 32, -8, 68, 16, 6), '#4A4763', {
              inside: line(path`M${x - 24},0h50`, '#6A6684', 4, { dash: '6 5' }),
            }),
          ),
        ),
      ),
    ],
    16: [prop('cat', 84), castle(prop('cat-face', 50, { y: -44, line: 3 }))],
    17: [
      line('M-34,-60v44M-20,-62v44M-6,-60v44M8,-62v44M-42,-30L18,-48M34,-60v44', '#7A4632', 7),
      stack(
        line('M0,-84V-70', INK, 6),
        cel(roundRect(-36, -76, 72, 84, 4), '#E3DED2', {
          inside: stack(
            line('M-22,-50h44M-22,-34h20M4,-34h18M-22,-18h44', '#9A93A8', 4),
            line('M-36,-70H36', C.red, 12),
          ),
        }),
      ),
    ],
    18: [at(basin(110), 0, -18), stack(sprouting, at(yam, 0, -74, { scale: 1.7 }), at(basin(110), 0, -18))],
  }),
});

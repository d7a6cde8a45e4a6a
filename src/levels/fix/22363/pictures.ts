/** The bridge of magpies over the stars, one night of the year; relatives only. */
import {
  at,
  bag,
  bundle,
  C,
  cel,
  clothes,
  creature,
  effect,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  line,
  magpie,
  note,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  specks,
  stack,
  words,
} from '../../../../kit/index.ts';

/** How low the bridge hangs at this place of 1000: lowest under the aunt. */
const sag = (x: number) => Math.min(165, (x < 620 ? 0.00134 : 0.0021) * (x - 620) ** 2);
/**
 * The carpet's line, traced along the bridge in 39 points from x 120 to 38 * 20 + 120 = 880.
 * Heights in pictures grow downwards, so a larger `sag` lies higher: at 620 it is 0 and the carpet
 * is at -62, its lowest; at 120 the formula gives 335, is capped at 165, and the carpet is at
 * -227.
 */
const CARPET = Array.from({ length: 39 }, (_, i) => {
  // Counted across the 1000 of the screen, as `sag` expects.
  const x = i * 20 + 120;
  // Only the first point opens the path with M. Subtracting 500 puts the origin in the middle of
  // the bridge, just as for the birds.
  return path`${i ? 'L' : 'M'}${x - 500},${-sag(x) - 62}`;
}).join('');
/** From both banks to the middle each one's back carries the carpet. */
const bridge = stack(
  rod(CARPET, '#E8504F', 40),
  line(CARPET, C.yellow, 30, { opacity: 0.9 }),
  line(CARPET, '#E8504F', 21),
  [-20, 130, 290, 450, 960, 800, 620].map((x) =>
    at(magpie({ wings: 'out', mood: x > 280 && x < 800 ? 'strained' : 'calm' }), x - 500, 12 - sag(x), {
      scale: 0.84,
      flip: x < 600,
      turn: Math.abs(x - 560) < 220 ? (560 - x) * -0.05 : 0,
    }),
  ),
);
/**
 * Four lashes over each eye, at -30 and 30, with the blush in the same picture, so that one repair
 * takes both away.
 */
const lashes = stack(
  [-30, 30].map((x) =>
    line(
      path`M${x - 22},-4Q${x},-24 ${x + 22},-4M${x - 20},-8l-8,-12M${x - 6},-16l-3,-14M${x + 8},-16l4,-14M${x + 20},-8l9,-11`,
      '#3D2436',
      6,
    ),
  ),
  [-30, 30].map((x) => fill(ellipse(x, 26, 15, 9), '#FF7F96', { opacity: 0.8 })),
);
/** On hooves they are easier to walk in than they look. */
const heels = stack(
  [-1, 1].map((side) =>
    at(
      stack(
        cel('M-16,-20H18Q24,-8 38,-4Q44,6 34,8H10L-6,-4V16H-15z', '#E8344F', { line: 4 }),
        fill(ellipse(24, -1, 4), '#FFD66B'),
      ),
      side * 22,
      -6,
      { flip: side < 0 },
    ),
  ),
);
/**
 * Loose strands over the tidy topknot; once mended, nothing is drawn here.
 */
const mess = line('M-46,6Q-90,-20 -62,-56M-20,-20Q-40,-74 -2,-90M24,-20Q46,-74 70,-74M48,6Q96,0 92,-36', '#43304A', 13);
/**
 * Has the same blue as `COWHERD`, so that it passes for part of his clothes. Change both together.
 */
const coat = cel('M-6,-46L40,-34L26,54L-10,60z', '#6FA8D8', { line: 4 });
/**
 * Crying before the repair and laughing after it, from one bundle at one size, so nothing jumps at
 * the change. The laughing one also serves as a picture of its own.
 */
const baby = (sad: boolean) => at(bundle({ mood: sad ? 'cry' : 'laugh' }, '#FFD66B'), 0, -10, { scale: 0.86 });
/** Before her wide sleeves. */
const IN_ARMS = { depth: 96, on: 'whole' } as const;
/**
 * Both bibs share one outline and are placed at the same spot, 16 below the baby's, so the repair
 * changes only what is on the cloth: stains give way to a heart.
 */
const bib = (old: boolean) =>
  old
    ? stack(
        cel('M-26,-10H26Q30,26 0,30Q-30,26 -26,-10z', '#C9B9A0', { line: 4 }),
        fill(ellipse(-8, 8, 7, 5) + ellipse(10, 14, 5), '#8A6A4A'),
      )
    : stack(
        cel('M-26,-10H26Q30,26 0,30Q-30,26 -26,-10z', '#FFFFFF', { line: 4 }),
        fill('M0,20C-16,8 -8,-2 0,6C8,-2 16,8 0,20z', '#FF5C6A'),
      );
/**
 * The loose shawl to be handed over. Its pink is repeated in the second body of `girl` and in
 * `WEAVER`, so that it looks the same once worn.
 */
const shawl = stack(
  cel('M-62,6Q-40,-26 0,-18Q44,-30 62,2Q34,34 0,24Q-34,36 -62,6z', '#F2A0D0'),
  line('M-44,4q22,-12 44,0t44,-4', '#C86AA0', 4),
);
/** A trouser leg out of the fields, and rolled up to the knee. */
const trouser = stack(
  fill('M-15,-96H15L17,-30Q0,-24 -17,-30z', '#5A6FA8'),
  fill('M-17,-30L-16,-66Q-9,-78 -3,-64T9,-70Q14,-66 16,-58L17,-30Q0,-24 -17,-30z', '#8A5A34'),
  fill(ellipse(-6, -82, 4) + ellipse(8, -84, 3), '#8A5A34'),
  // Legs stand close: a finger finds each on its outer side.
  fill(roundRect(-72, -96, 20, 66, 0), '#FFFFFF', { opacity: 0 }),
);
/**
 * Takes the place of `trouser` on both feet. It is symmetrical and needs no flip, while `trouser`
 * is flipped for the right foot to keep its invisible touch area on the outer side.
 */
const rolled = stack(cel(roundRect(-12, -78, 24, 60, 8), '#FFCFA8'), cel(roundRect(-20, -90, 40, 20, 9), '#7F94CC'));
/**
 * Both signs are made here and differ in one character. Eight characters at size 35 take at most
 * about 280 of the board's 300, so a longer text needs a smaller size.
 */
const plank = (text: string) =>
  stack(
    // It hangs from the moon.
    rod('M-30,-112L-84,-44M40,-70L84,-44', '#C99A5A', 5),
    fill(ellipse(-30, -112, 8) + ellipse(40, -70, 8), '#8A5A1E'),
    cel(roundRect(-150, -46, 300, 84, 10), '#A8673A'),
    at(words(text, 35, { colour: '#FFF3DC' }), 0, -4),
  );
/**
 * A crescent from two arcs between the same two points: the long way round with radius 128, then
 * back with radius 104, bulging inwards to hollow it out. The points are about 191 apart, so the
 * inner radius has to stay above 96 or the arc can no longer span them as given.
 */
const moon = cel(path`M60,-118A128,128 0 1 0 128,60A104,104 0 0 1 60,-118z`, '#FFE07A', {
  inside: fill(ellipse(-70, 20, 16) + ellipse(-30, 80, 11) + ellipse(-60, -50, 10), '#F0C452'),
});
/**
 * Two scatters, yellowish and fewer bluish ones, the second moved down by 30. The photo asks for
 * 1340 and the ending for 1100.
 */
const stars = (below: number) => [
  specks(70, 1000, below, { colour: '#FFF3C4' }),
  at(specks(24, 1000, below, { colour: '#BFD4FF' }), 0, 30, { scale: 1 }),
];
/**
 * A pale band with a narrower one inside it, so the middle shines brighter where both overlap. At
 * the left edge the outer one is 240 high, from 1010 to 1250, and the inner one 90, from 1080 to
 * 1170.
 */
const milkyWay = stack(
  fill('M0,1010C300,960 560,820 1000,520V760C620,1040 320,1180 0,1250z', '#C9C4FF', { opacity: 0.2 }),
  fill('M0,1080C300,1020 580,880 1000,600V690C600,960 320,1100 0,1170z', '#E6E2FF', { opacity: 0.22 }),
);
/** It falls on the one who hopes that nobody looks. */
const moonlight = fill('M590,640H770L880,1290H440z', '#FFF3C4', { opacity: 0.2 });
/**
 * Carries the clerk and the photographer, each with a magpie drawn over it.
 */
const cloud = cel('M-110,30Q-130,-10 -84,-20Q-70,-66 -20,-50Q10,-84 52,-50Q104,-56 100,-14Q136,0 112,30z', '#8F8FE0');
/**
 * Only the animal, so that each use adds its own mood: shy for `ox` and the banner, happy for
 * `face`.
 */
const OX: PersonOptions = { animal: 'ox' };
/** The old ox from the side, all but his head; room for two, and a sign on his flank. Origin between his hooves. */
const steed = stack(
  rod('M270,-316Q340,-300 326,-180', '#9A6F50', 14),
  cel('M310,-190Q296,-130 324,-110Q352,-130 342,-190z', '#5A3F38'),
  [-150, 176].map((x) => cel(roundRect(x - 28, -190, 56, 200, 14), '#7D573F')),
  [-214, 236].map((x) => cel(roundRect(x - 30, -200, 60, 216, 14), '#9A6F50')),
  cel(
    'M-270,-330C-200,-376 -100,-346 0,-340C110,-346 210,-376 268,-330C312,-290 306,-180 262,-146C200,-106 -190,-100 -250,-146C-296,-200 -300,-290 -270,-330z',
    '#9A6F50',
    { inside: stack(fill(ellipse(230, -270, 70, 50), '#B98A66'), fill(ellipse(0, -104, 240, 36), '#C79A74')) },
  ),
);

/** From the side, before an eye that looks to the left. */
const camera = at(
  stack(
    prop('collision', 56, { x: -14, y: -44 }),
    cel(roundRect(-62, -22, 44, 44, 5), '#5B6178', {
      inside: fill('M-50,-30H-42V30H-50zM-34,-30H-28V30H-34z', '#8A8FA8'),
    }),
    cel(ellipse(-62, 0, 10, 24), '#9FE0F2', { line: 5 }),
    cel(roundRect(-26, -38, 60, 76, 9), '#2E2A44', { inside: fill('M-30,-40H40V-22H-30z', '#C9CFE0') }),
    cel(roundRect(-12, -52, 26, 16, 4), '#FFF3B0', { line: 4 }),
  ),
  -84,
  -94,
  { turn: 52, scale: 1.1 },
);

/**
 * Shared by the man in the photo and the rider at the end. The blue of the legs is also the ground
 * colour of `trouser`, which has to blend in with them.
 */
const COWHERD: PersonOptions = { hair: 'topknot', outfit: 'masseur', colour: '#6FA8D8', legs: '#5A6FA8' };
/**
 * For the ending, shawl included. `girl` spells out the same clothes without it, because there it
 * comes with a repair; a new dress colour has to go into both.
 */
const WEAVER: PersonOptions = {
  sex: 'f',
  hair: 'bun',
  outfit: 'fairy',
  colour: '#F2A0B8',
  wears: ['ribbons', ['shawl', '#F2A0D0']],
};

/**
 * Parts of a `repaired` person list their place, the look before and the look after, with `false`
 * for nothing: `mess` goes away, and the hems change from `trouser` to `rolled`. The old ox exists
 * twice: `ox` is `steed` shrunk to 0.46 with a shy head put on, while the large `steed` has no
 * head and `face` supplies it separately. `wade` is the screen the closing steps cut to, with the
 * moon at 262 instead of 700 and no Milky Way. The waves of `river` repeat every 500, so its left
 * and right ends meet without a step.
 */
export default pictures('f22363', {
  bg: ownScreen(
    gradient(['#232A6B', '#4A4AA8', '#8C78D0']),
    stars(1340),
    milkyWay,
    at(moon, 700, 548, { scale: 0.84 }),
    moonlight,
  ),
  bridge,
  /** A year on the road: his hat, and a flute for the waiting. */
  back0: creature(
    '牛郎',
    stack(
      person({ hair: 'topknot', outfit: 'scholar', colour: '#6FA8D8', back: true }),
      line('M-30,-212L0,-168L30,-212', '#8A5A34', 5),
      at(stack(rod('M-76,44L78,-40', '#7FB05A', 10), cel(ellipse(52, -26, 5), '#4A6E30', { line: 2 })), 0, -96),
      at(
        stack(
          cel(ellipse(0, 0, 66, 60), '#F0C876', {
            inside: line(`${ellipse(0, 0, 52, 47)}${ellipse(0, 0, 38, 34)}`, '#C99A4A', 4),
          }),
          cel(ellipse(0, -2, 24, 21), '#E0AE56', { line: 4 }),
        ),
        0,
        -136,
      ),
    ),
  ),
  man: repaired(
    '牛郎',
    { ...COWHERD, mood: 'shy' },
    {},
    {
      mess: ['hair', mess, false],
      coat: ['chest', coat, false],
      leftHem: ['leftFoot', trouser, rolled],
      rightHem: ['rightFoot', at(trouser, 0, 0, { flip: true }), rolled],
    },
  ),
  girl: repaired(
    '织女',
    { sex: 'f', hair: 'bun', outfit: 'fairy', colour: '#F2A0B8', wears: ['ribbons'], mood: 'happy', pose: 'hold' },
    { body: [{}, { wears: ['ribbons', ['shawl', '#F2A0D0']] }] },
    {
      hungry: [
        IN_ARMS,
        at(
          stack(
            cel(
              'M-40,-2L-48,-24L-24,-26L-10,-44L6,-28L30,-38L32,-14L50,0L32,16L34,38L8,30L-10,44L-22,28L-46,28z',
              '#FFF3DC',
              {
                line: 4,
              },
            ),
            at(words('咕', 36, { colour: '#D8433C' }), 0, 0),
          ),
          98,
          -178,
          { turn: -8 },
        ),
        false,
      ],
      baby: [IN_ARMS, at(baby(true), 30, -163), at(baby(false), 30, -163)],
      bib: [IN_ARMS, at(bib(true), 30, -147), at(bib(false), 30, -147)],
    },
  ),
  aunt: repaired(
    '老牛',
    { animal: 'ox', sex: 'f', outfit: 'dress', colour: '#E8657F', mood: 'shy', wears: ['flower'] },
    {},
    { lashes: ['eyes', lashes, false], heels: ['feet', heels, heels] },
  ),
  ox: creature('老牛', stack(at(steed, 40, 0, { scale: 0.46 }), at(head({ ...OX, mood: 'shy' }), -78, -150))),
  shawl,
  mirror: prop('mirror', 100),
  magpie: magpie(),
  clerk: stack(cloud, at(magpie(), 0, -30), at(note(['签到'], { width: 74, height: 70 }), 62, -44, { turn: 8 })),
  egg: prop('egg', 70),
  bag: bag({ width: 100, colour: '#6FA86A' }),
  pen: prop('fountain-pen', 84),
  pin: stack(
    line('M-44,10L40,-14', '#8A5A1E', 12),
    line('M-42,10L38,-13', C.yellow, 6),
    cel(ellipse(44, -15, 14), C.red, { line: 4 }),
  ),
  plank: plank('家属通道 牛免进'),
  plank2: plank('家属通道 牛请进'),
  puff: effect('smoke'),
  wade: ownScreen(gradient(['#232A6B', '#4A4AA8', '#8C78D0']), stars(1100), at(moon, 262, 560)),
  dress: at(clothes({ sex: 'f', outfit: 'dress', colour: '#E8657F' }), 0, 150, { scale: 0.9, turn: 6 }),
  steed,
  rider: guest('牛郎', { ...COWHERD, pose: 'sit', mood: 'laugh', armsDo: ['wave', undefined] }),
  wife: guest('织女', { ...WEAVER, pose: 'sit', mood: 'love' }),
  baby: baby(false),
  face: creature('老牛', stack(at(head({ ...OX, mood: 'happy' }), 0, 0, { scale: 2 }))),
  /** Over his back, for those who ride on it. */
  welcome: stack(
    cel('M-170,-150Q0,-128 170,-150L184,44Q0,68 -184,44z', '#D8434F', {
      inside: line('M-180,26Q0,50 180,26', '#FFD66B', 9),
    }),
    [-150, -90, -30, 30, 90, 150].map((x) => rod(path`M${x},${58 - Math.abs(x) / 14}v20`, '#FFD66B', 9, { line: 4 })),
    at(words('牛请进', 78, { colour: '#FFF3DC' }), 0, -48),
  ),
  river: stack(
    fill('M0,40Q125,0 250,40T500,40T750,40T1000,40V400H0z', '#6E66C8', { opacity: 0.62 }),
    line('M0,40Q125,0 250,40T500,40T750,40T1000,40', '#E6E0FF', 8),
    line('M0,120Q125,86 250,120T500,120T750,120T1000,120', '#9A92E6', 7),
    at(specks(60, 1000, 300, { colour: '#FFF3C4' }), 0, 60),
  ),
  proud: magpie({ mood: 'proud' }),
  photographer: stack(at(cloud, 0, 4), at(stack(magpie({ mood: 'proud' }), camera), 0, 0, { flip: true })),
  banner: poster(
    '#3A3F96',
    'rays',
    [
      person({ ...OX, sex: 'f', outfit: 'dress', colour: '#E8657F', mood: 'shy', wears: ['flower'] }),
      151,
      330,
      { scale: 0.84 },
    ],
    [magpie({ wings: 'out', mood: 'strained' }), 34, 182, { scale: 0.8, flip: true }],
    [magpie({ wings: 'out', mood: 'strained' }), 268, 182, { scale: 0.8 }],
  ),
});

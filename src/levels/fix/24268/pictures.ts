/** A boy's bed as a stage, seen over the shoulders of the jury: nine ways of waking him pile up on the quilt. */
import {
  at,
  C,
  cat,
  cel,
  centred,
  certificate,
  ellipse,
  fill,
  frontHead,
  gradient,
  halfHidden,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  type PersonOptions,
  phone,
  pictures,
  pillow,
  poster,
  prop,
  quilt,
  repaired,
  rod,
  roundRect,
  stack,
  stageCurtain,
  stillCat,
  trolley,
  words,
} from '../../../../kit/index.ts';

/**
 * Bed parts drawn as separate pictures have to match, so they share this colour.
 */
const WOOD = '#D9985C';
/**
 * Used for the sleeper and for `out`, so the boy wears the same pyjamas in bed and out of it.
 */
const SON: PersonOptions = { ...LOOKS.chengGuo, outfit: 'pyjamas', colour: '#8FD6C4' };

/**
 * The beam of light is painted last, so it brightens wall and floor alike. It widens from 120 at
 * the top to 600 on the floor and fades from 0.55 to 0.2 on the way.
 */
const room = ownScreen(
  gradient(['#7F78B8', '#A99BD0'], { end: 0.6 }),
  [150, 260, 370, 480, 590, 700, 810].map((x, i) =>
    fill(ellipse(x, 560 + (i % 2) * 60, 7) + ellipse(x + 40, 700 + (i % 2) * 50, 7), '#C3B7E4'),
  ),
  cel('M-20,990H1020V1760H-20z', '#C98A5E', { inside: line('M-20,1008H1020', '#E8B07E', 14) }),
  line('M120,1010L20,1400M330,1010L290,1400M670,1010L710,1400M880,1010L980,1400', '#A86C46', 5),
  fill(
    'M440,420H560L800,1230Q500,1300 200,1230z',
    gradient([
      ['#FFF3C4', 0.55],
      ['#FFF3C4', 0.2],
    ]),
    { blend: 'screen' },
  ),
);
/**
 * The origin is the lower end of the stick, where a hand holds it. Without a text the board stays
 * blank.
 */
const paddle = (text: string, colour: string = INK) =>
  stack(
    rod('M0,0V-56', WOOD, 8),
    cel(roundRect(-54, -140, 108, 92, 16), '#FFFFFF', { line: 5.5 }),
    text && at(words(text, 62, { colour }), 0, -93),
  );

/** The bed rises like a stage: headboard, pillow, mattress; the quilt lies over whoever sleeps there. Origin in its middle. */
const bed = stack(
  cel('M-196,-120V-238Q-196,-262 -172,-262H172Q196,-262 196,-238V-120z', WOOD, {
    inside: line('M-160,-120V-230H160V-120', '#B87640', 7),
  }),
  cel('M-182,-200H182L214,176H-214z', '#FFFFFF', { shade: '#D9D3EC' }),
  at(pillow(330), 0, -150),
);
/**
 * Kept apart from the bed so that the sleeper fits between the two; the banner draws pillow, head
 * and cover in that order. The dots alternate by index: x 10 (i = 2) gives dots at 10, 0 and -10,
 * 76, while x 90 (i = 3) gives 90, 46 and 70, 116.
 */
const cover = stack(
  cel('M-197,-52Q-100,-80 0,-64T197,-52L224,160Q120,184 0,172T-224,160z', '#6FB9F2', {
    inside: stack(
      fill(
        [-150, -70, 10, 90, 170]
          .flatMap((x, i) => [ellipse(x, 0 + (i % 2) * 46, 10), ellipse(x - 20, 76 + (i % 2) * 40, 11)])
          .join(''),
        '#FFFFFF',
      ),
      line('M-196,-32Q-100,-58 0,-42T196,-32', '#D3ECFF', 20),
      line('M-96,-30Q-120,60 -104,150M30,-30Q60,50 40,150', '#4F9AD8', 7),
    ),
  }),
);
/** One more of them, thick and warm. */
const spread = cel('M-176,-66Q-90,-92 0,-80T176,-66L196,66Q100,92 0,80T-196,66z', '#F2A24F', {
  inside: stack(
    line('M-180,-44Q-90,-70 0,-58T180,-44', '#FFE3A8', 15),
    line('M-90,-70L-98,80M0,-66V80M90,-70L98,80M-190,20Q-90,0 0,12T190,20', '#C9752E', 5),
    fill([-140, -46, 46, 140].flatMap((x) => [ellipse(x, -16, 11), ellipse(x, 48, 11)]).join(''), '#FFF3D0'),
  ),
});
/**
 * Fits the bed's coordinates: the board begins at 140 and so lies over the mattress's lower edge
 * at 176. The legs come first, because the board has to cover their tops.
 */
const foot = stack(
  [-206, 206].map((x) => cel(roundRect(x - 17, 170, 34, 86, 8), '#B87640')),
  cel(roundRect(-236, 140, 472, 74, 18), WOOD, { inside: line('M-216,202H216', '#B87640', 6) }),
  cel(roundRect(-128, 148, 256, 52, 10), '#FFF3D0', { line: 4 }),
  at(words('节目三：睡觉', 33, { colour: '#C23A4E' }), 0, 175),
);
const asleep = at(centred(frontHead({ ...SON, mood: 'sleep' })), 0, 0, { turn: -8, scale: 1.06 });
/**
 * The strap is drawn first and reaches 18 past the case on each side, so only its ends show.
 */
const dino = stack(
  line('M-74,-6H74', '#E8505F', 16),
  cel(roundRect(-56, -30, 112, 60, 20), '#3D3550'),
  cel(roundRect(-44, -20, 88, 38, 12), '#7FD08A', { line: 4 }),
  prop('sauropod', 44, { line: 3 }),
);
const speaker = stack(
  cel(roundRect(-48, -60, 96, 120, 12), '#4A4070'),
  cel(ellipse(0, -26, 20), '#C9CEDF', { line: 4 }),
  cel(ellipse(0, 22, 29), '#C9CEDF', { line: 4 }),
  fill(ellipse(0, 22, 11), '#4A4070'),
);
/**
 * The middle droplet flies higher, at -56 against -34 for the outer two.
 */
const splash = stack(
  cel('M-92,0Q-84,-40 -40,-34Q-10,-62 26,-36Q74,-48 84,-8Q110,30 60,38Q20,64 -22,40Q-96,48 -92,0z', '#3E86CC', {
    line: 4,
  }),
  [-56, 4, 58].map((x, i) => prop('droplet', 40, { x, y: -34 - (i % 2) * 22, line: 4 })),
);
/** All light is on the bed. */
const night = stack(
  fill('M-400,-460H400V480H-400z', '#3A3168'),
  fill('M-70,-460H70L340,480H-340z', '#F7DF9C', { opacity: 0.92 }),
);
/**
 * Both states share one outline of 160 by 340, so the closed front covers the inside exactly until
 * it is moved away.
 */
const wardrobe = (open: boolean) =>
  open
    ? stack(
        cel(roundRect(-80, -170, 160, 340, 10), '#5A4A74'),
        cel(roundRect(-80, -34, 160, 16, 4), '#8FA6D8', { line: 4 }),
      )
    : stack(
        cel(roundRect(-80, -170, 160, 340, 10), '#8FA6D8', {
          inside: line(roundRect(-62, -152, 124, 300, 6), '#6F86B8', 6),
        }),
        cel(ellipse(-54, 0, 9), C.yellow, { line: 3.5 }),
      );
/**
 * The names `rightArm` and `board` are the ones the closing in index.ts passes to wear for both
 * kids, so they have to stay the same. The look is spread after the defaults and could override
 * them.
 */
const juror = (who: string, look: PersonOptions, board: string) =>
  repaired(
    who,
    { back: true, shadow: false, ...look },
    { rightArm: ['stand', 'up'] },
    { board: ['rightHand', false, at(paddle(board), 20, 0, { turn: 8 })] },
  );

/**
 * The mother's `rightArm` and `leftArm` are switched one by one in index.ts, for the phone and for
 * the broom; each thing has a hand of its own because she ends up holding both. The banner lists
 * its cover last, so that it lies over the pillow and the sleeping head.
 */
export default pictures('f24268', {
  bg: room,
  curtain: stageCurtain({ width: 770, height: 744 }),
  bed,
  cover,
  foot,
  asleep,
  out: live('chengGuo', { ...SON, mood: 'shock', pose: 'hug', hugs: pillow(150) }),
  mum: repaired(
    'yanLi',
    { mood: 'smug', look: 1, pose: 'hips' },
    { rightArm: ['hips', 'up'], leftArm: ['hips', 'hold'] },
    {
      phone: ['rightHand', false, phone(['起床'], { height: 92 })],
      broom: ['leftHand', false, prop('broom', 170, { y: -20, turn: 14 })],
    },
  ),
  teacher: halfHidden(repaired('teacher', { back: true, shadow: false, armsDo: ['stand', 'up'] }, {}, {}), 150),
  kid1: juror('同桌', { age: 'child', hair: 'crew', outfit: 'school' }, '10'),
  kid2: juror('班长', { age: 'child', sex: 'f', hair: 'bob', outfit: 'school' }, '10'),
  board: paddle(''),
  cat: cat('curl'),
  award: certificate('睡神', { width: 160, height: 112, turn: 7 }),
  night,
  wardrobe: wardrobe(false),
  inside: wardrobe(true),
  quilt: quilt(130, { colour: '#F2A24F' }),
  onQuilt: spread,
  box: speaker,
  trolley: trolley({ width: 164 }),
  phone: phone(['录音'], { height: 104 }),
  balloon: prop('balloon', 96),
  full: stack(prop('balloon', 104, { turn: 180 }), prop('droplet', 40)),
  tub: stack(prop('bucket', 118), fill(ellipse(0, -30, 34, 9), '#4FB3F0')),
  wetSpot: splash,
  dino,
  shoe: prop('running-shoe', 100),
  sock: prop('socks', 84),
  screw: stack(cel(ellipse(0, 0, 24), '#E3E7F2'), line('M-13,-7L13,7M-7,13L7,-13', '#5A6078', 6)),
  broom: prop('broom', 180),
  ball: prop('basketball', 84),
  cock: prop('rooster', 150),
  roost: stack(
    prop('rooster', 112, { flip: true }),
    cel(roundRect(10, -36, 32, 17, 8), '#9A6FE0', { line: 4 }),
    prop('zzz', 40, { x: 78, y: -52 }),
  ),
  clock: prop('alarm-clock', 84),
  homework: stack(prop('notebook', 84, { turn: -8 })),
  banner: poster(
    '#8F86C8',
    'rays',
    [pillow(330), 150, 104],
    [asleep, 94, 104, { scale: 0.84 }],
    [stillCat('curl'), 218, 142, { scale: 0.8 }],
    [prop('rooster', 88), 226, 52],
    [cover, 150, 206, { scale: 0.9 }],
  ),
});

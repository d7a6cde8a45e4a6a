/** The first visit: a hall, his mother with her hands full, and he himself behind the door. */
import {
  at,
  C,
  cast,
  cel,
  clipTo,
  creature,
  ellipse,
  fill,
  gift,
  grip,
  head,
  LOOKS,
  ladle,
  line,
  live,
  note,
  onFeet,
  ownScene,
  ownScreen,
  pendant,
  pictures,
  poster,
  prop,
  rigOf,
  rival,
  rod,
  roundRect,
  slipper,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';

/**
 * Only the look differs between the three rigs made from this: 0 for momo, -1 for momo_left, 1 for
 * momo_right. index.ts hides one and shows another at the same spot, so size and footing have to
 * stay common to all three or the cat would jump.
 */
const cat = (look: number) => onFeet(at(stillCat('sit', { look, mood: 'smug' }), 0, 0, { scale: 0.66 }));

/** What one brings when one has been told to bring nothing. */
const gifts = stack(
  at(gift({ width: 156, colour: '#E8605A' }), 0, 54),
  at(gift({ width: 118, colour: '#4FB6C9' }), -6, -34),
);

/**
 * The roll is 34 high and centred on the origin, which is why PILED lifts it by 17: its underside
 * then rests at y 0.
 */
const pin = stack(rod('M-62,0H62', '#E8B070', 12, { line: 5 }), cel(roundRect(-40, -17, 80, 34, 14), '#D9974A'));
/**
 * A certificate for coming first in washing up. It is made once at 104 by 84 and then shrunk to
 * 0.74 for the pile, about 77 by 62.
 */
const award = note(['奖状', '洗碗第一'], { width: 104, height: 84 });
/** What her hands hold, question by question. */
const HELD = [
  at(gifts, 0, 0, { scale: 0.62 }),
  prop('broom', 120),
  ladle(120),
  at(pin, 0, 0, { turn: -60 }),
  at(award, 0, -30),
  prop('abacus', 92),
  slipper(92, '#FF86AE'),
  prop('telescope', 96),
  prop('locked', 80),
  prop('basket', 96),
];
/** The same, lying on top of each other. */
const PILED = [
  at(gift({ width: 96, colour: '#4FB6C9' }), 0, -20, { scale: 0.9 }),
  at(prop('broom', 110), 0, -14, { turn: 45 }),
  at(ladle(100), 0, -16, { turn: 80 }),
  at(pin, 0, -17),
  at(award, 0, -22, { scale: 0.74, turn: 4 }),
  prop('abacus', 70, { y: -22 }),
  at(slipper(84, '#FF86AE'), 0, -14),
  at(prop('telescope', 84), 0, -18),
  prop('locked', 58, { y: -24 }),
  prop('basket', 74, { y: -26 }),
];
/**
 * The first thing is hugged with both arms, the others are held out in one hand. Only seven of the
 * remaining nine get a look of their own; the lock and the basket are left over for passed and
 * behind.
 */
const [hugged, ...others] = HELD;
/**
 * The wall stripes end at y 560, where the floor starts, and the doorway between x 400 and 600 is
 * where scene.ts puts nuo. The tower screen draws the same wall and floor in taller measures, so
 * colours have to be changed in both.
 */
const hall = ownScene(
  '#FFE2A8',
  fill(Array.from({ length: 13 }, (_, i) => `M${i * 80},0h26v560h-26z`).join(''), '#FFD88F'),
  cel('M-20,560H1020V800H-20z', '#E3A566', {
    inside: line('M0,620H1000M0,690H1000M210,560V620M470,620V690M760,560V620M300,690V780M640,690V780', '#C98A4E', 5),
  }),
  cel(roundRect(400, 216, 200, 350, 6), '#8A78B8', { shift: [0, 0] }),
  line('M400,566V216H600V566', '#8A5A36', 18),
  cel('M604,220L676,262V604L604,566z', '#C98A5A'),
  cel(ellipse(662, 428, 8), '#FFD75E'),
  at(
    stack(cel(roundRect(-100, -14, 200, 44, 8), '#4FA86A'), at(words('回来了', 26, { colour: '#FFFFFF' }), 0, 8)),
    500,
    606,
  ),
);

/**
 * The girl has ten looks, one hug, seven gifts and two with empty hands, and index.ts picks them
 * by the digits 0 to 9; a look put in between would shift all later ones. The seven moods run
 * beside the seven gifts, so the broom goes with happy and the telescope with calm. PILED becomes
 * held1 to held10, counted from 1 because index.ts lands held plus the number of right answers.
 * legs keeps only what lies below y -206 of the visitor, and pile is listed from the bottom up,
 * with his hands last so that they grip the lowest gift from outside.
 */
export default pictures('f22912', {
  bg: hall,
  nuo: live('chengNuo', { pose: 'squat', mood: 'scared' }),
  girl: rival(
    'yanLi',
    { look: 1 },
    {
      whole: [
        { pose: 'hug', mood: 'love', hugs: hugged },
        ...others.slice(0, 7).map((thing, i) => ({
          pose: 'give' as const,
          mood: (['happy', 'smug', 'doubt', 'smug', 'calm', 'smug', 'calm'] as const)[i] ?? 'smug',
          holds: [undefined, thing] as const,
        })),
        // She has handed it on, and hidden the next one behind her.
        'shrug happy',
        'hips shy',
      ],
    },
  ),
  girl2: rival(
    'xuKe',
    { look: -1 },
    {
      whole: [
        { pose: 'hold', mood: 'happy' },
        { pose: 'hold', mood: 'wink' },
        { pose: 'hold', mood: 'happy' },
        { pose: 'hold', mood: 'scared' },
        { pose: 'hold', mood: 'laugh' },
      ],
    },
  ),
  ...Object.fromEntries(PILED.map((thing, i) => [`held${i + 1}`, thing])),
  passed: onFeet(prop('locked', 74)),
  behind: onFeet(prop('basket', 290)),
  momo: rigOf(cat(0), { animation: 'breathe' }),
  momo_left: rigOf(cat(-1), { animation2: 'shake' }),
  momo_right: rigOf(cat(1), { animation3: 'shake' }),
  // All that she did not want, one on top of the other; below it stands somebody.
  tower: ownScreen(
    '#FFE2A8',
    fill(Array.from({ length: 13 }, (_, i) => `M${i * 80},0h26v1160h-26z`).join(''), '#FFD88F'),
    cel('M-20,1150H1020V1800H-20z', '#E3A566', {
      inside: line(
        'M0,1230H1000M0,1320H1000M210,1150V1230M470,1150V1230M760,1150V1230M300,1230V1320M640,1230V1320',
        '#C98A4E',
        5,
      ),
    }),
    cel('M700,640H900V1156H700z', '#8A78B8', { shift: [0, 0] }),
    line('M700,1156V640H900V1156', '#8A5A36', 20),
    at(pendant({ cord: 500 }), 500, 520),
  ),
  legs: clipTo(cast('xuKe', { shoes: '#FF86AE', pose: 'up' }), 'M-200,-206H200V40H-200z'),
  pile: stack(
    at(gift({ width: 250, colour: '#E8605A' }), 0, -76),
    at(award, -44, -66, { turn: -8 }),
    at(gift({ width: 190, colour: '#4FB6C9' }), 10, -206),
    at(prop('broom', 190), -116, -250, { turn: 20 }),
    at(pin, 0, -286, { scale: 1.5, turn: 3 }),
    at(slipper(120, '#FF86AE'), 84, -324),
    prop('abacus', 124, { x: -12, y: -352 }),
    at(ladle(130), 62, -440, { turn: 24 }),
    prop('telescope', 104, { x: -58, y: -450 }),
    prop('basket', 138, { x: 4, y: -436 }),
    prop('locked', 58, { x: 4, y: -420 }),
    [-96, 96].map((x) => at(grip(LOOKS.xuKe), x, 0, { turn: 180 })),
  ),
  seeks: live('yanLi', { pose: 'salute', mood: 'doubt', look: 1 }),
  knows: live('chengNuo', { mood: 'scared', look: -1, armsDo: ['point', undefined] }),
  top: creature('经理', stillCat('sit', { mood: 'smug' })),
  head1: head(LOOKS.yanLi),
  head2: head(LOOKS.xuKe),
  banner: poster(
    C.pink,
    'rays',
    [cast('yanLi', { mood: 'smug', look: 1, armsDo: [undefined, { to: [92, 196] }] }), 70, 304, { scale: 0.76 }],
    [cast('xuKe', { mood: 'happy', look: -1, armsDo: [{ to: [-92, 196] }, undefined] }), 232, 304, { scale: 0.76 }],
    [prop('wrapped-gift', 108), 151, 126],
    [grip(LOOKS.yanLi, 0.8), 108, 138, { turn: 90 }],
    [grip(LOOKS.xuKe, 0.8), 196, 138, { turn: -90 }],
  ),
});

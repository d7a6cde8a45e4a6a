/** The riddle stand at the lantern fair: three winners, and one of them must not speak yet. */
import {
  at,
  C,
  cel,
  crowd,
  type Drawing,
  ellipse,
  fill,
  framed,
  glow,
  gradient,
  INK,
  LOOKS,
  lantern,
  line,
  live,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  prop,
  repaired,
  roundRect,
  small,
  stack,
  theirs,
  toCard,
  words,
} from '../../../../kit/index.ts';

/**
 * The bead at y 8 is drawn after the threads and covers the point where they part, so it looks
 * like the knot that holds them.
 */
const tassel = stack(
  prop('eggplant', 58, { y: -34, turn: 40 }),
  line('M0,-10V8M-8,8V44M0,8V50M8,8V44', '#E0453A', 6),
  cel(ellipse(0, 8, 12, 7), C.yellow, { line: 3 }),
);
/** From afar one could take it for the answer. */
const strands = stack(
  cel('M-52,30Q-64,-22 -38,-74Q-10,-122 30,-108Q62,-92 58,-40Q56,0 52,30Q0,6 -52,30z', '#7A45B0', {
    inside: line('M-30,10Q-36,-40 -10,-80M0,6Q-4,-40 14,-84M30,10Q34,-30 34,-70', '#5A2F8A', 5),
  }),
  cel('M-16,-92L0,-118L10,-108L20,-146L34,-142L30,-108L52,-116L54,-86L34,-94L22,-76L8,-94z', '#5FA83F', { line: 4 }),
);
/**
 * Three strokes leave each side of the head. The picture is stacked with `slip` into one part of
 * `song`, so a single mend tidies the hair and removes the paper.
 */
const loose = line(
  'M-50,10Q-90,20 -84,60M-44,-14Q-88,-22 -98,10M46,-20Q96,-30 100,6M52,8Q92,14 88,54M-10,-40Q-30,-80 -54,-74M14,-42Q30,-82 60,-70',
  '#43304A',
  9,
);
/**
 * Kept apart from `mirroring` because `duan` needs both: first the pair with reflections, 50 too
 * low, and then these bare ones in their proper place.
 */
const glasses = prop('glasses', 92);
/** So low they mirror what the greengrocer sells. */
const mirroring = stack(
  glasses,
  [-21, 21].map((x) => prop('eggplant', 30, { x, y: 1, line: 2 })),
);
/** Printed on her cheek, as flat as flour. */
const stamp = at(
  stack(
    fill('M-20,-8Q-10,-24 6,-12Q26,4 20,18Q10,30 -8,16Q-20,6 -20,-8z', '#8E55C8', { opacity: 0.85 }),
    fill('M-30,-14Q-24,-26 -12,-22Q-6,-18 -10,-10Q-18,-2 -24,-6z', '#5FA83F', { opacity: 0.85 }),
  ),
  -36,
  20,
);
/** The wind has put the answer there. */
const slip = at(
  stack(
    cel(roundRect(-34, -42, 68, 84, 5), '#FFF6DC', { line: 4 }),
    at(words('谜底', 20), 0, -24),
    at(words('茄', 40, { colour: '#7A45B0' }), 0, 12),
  ),
  44,
  -70,
  { turn: 16 },
);
/**
 * Worn at the left foot until the scarf is dropped on the leg; `wrapped` then takes over at the
 * same offset, 2, -54.
 */
const rip = stack(
  cel('M-24,-18L-6,-10L4,-22L22,-8L14,18L-8,12L-24,18z', '#9B5FD0', { line: 3.5 }),
  line('M-10,-4h14M-8,5h14', '#6A3FA0', 3),
);
/**
 * The band runs from x -26 to 26, a little wider than the tear at -24 to 22, so nothing purple
 * shows beside it. The loose end is drawn over the band.
 */
const wrapped = stack(
  cel(roundRect(-26, -20, 52, 38, 10), '#E8555F', { inside: line('M-26,-4h52M-26,8h52', '#B93A48', 4) }),
  cel('M14,6L34,34L18,40L4,12z', '#E8555F', { line: 3.5 }),
);
/**
 * The V is drawn twice, first as the purple gap and then as a dashed line that makes the teeth.
 * The pull sits at its lower tip, around y 30, where an open zip has its slider.
 */
const zip = stack(
  cel('M-24,-34L0,30L24,-34z', '#9B5FD0', { line: 3.5 }),
  line('M-24,-34L0,30L24,-34', '#B9C0D8', 6, { dash: '5 4' }),
  cel(roundRect(-5, 24, 10, 18, 4), C.yellow, { line: 3 }),
);
/** Tier above tier on the steps: who stands there leaves the lantern free. */
const TIERS = [
  ...[700, 810, 920].flatMap((y) => [150, 234, 766, 850].map((x) => [x + (y % 4 ? 26 : 0), y])),
  ...[0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => [126 + i * 94, 1030]),
] as [number, number][];
/**
 * `hush` and `shout` use the same places and ask for the crowd with the same arguments, so the
 * swap at the end changes what people do and not where they stand. `wears` is set again after
 * `stance` so that a stance cannot take away what someone has on. The frame cuts off the bars
 * where they run past the sides, from -60 and up to 1060.
 */
const fair = (stance: PersonOptions) =>
  framed(
    stack(
      crowd(TIERS.length, 6).map((look, i) => {
        // The cast holds because the crowd is asked for exactly as many people as TIERS has
        // places, 21. Index 4, for instance, opens the second tier at [176, 810], as 810 is not
        // divisible by 4 and the row shifts by 26.
        const [x, y] = TIERS[i] as [number, number];
        // One size for every tier: depth comes from the overlap alone.
        const size = 0.56;
        // The feet are at y + 100 and the bar starts at y + 62, so it hides the legs. It has to
        // follow the last person of a tier and come before the next tier, whose heads go over it.
        // After index 3 the bars cover x -60 to 256 and 744 to 1060 and leave the middle to the
        // lantern; the front row, from index 12 on, gets one bar of 880.
        return [
          at(small(person({ ...look, ...stance, wears: look.wears, shadow: false }), size), x, y + 100),
          i % 4 === 3 || i === TIERS.length - 1
            ? (i < 12 ? [-60, 744] : [60]).map((left) =>
                cel(roundRect(left, y + 62, i < 12 ? 316 : 880, 60, 10), '#5A4A9E', { line: 6 }),
              )
            : [],
        ];
      }),
    ),
    0,
    0,
    1000,
    1750,
  );
/** Taller than people, and it turns. */
const great = (...shown: Drawing[]) =>
  stack(
    line('M0,-330V-196', INK, 12),
    glow(330, '#FFB04A'),
    cel('M-120,-176Q-236,-120 -236,0Q-236,120 -120,176H120Q236,120 236,0Q236,-120 120,-176z', '#F04A3E', {
      inside: line('M-70,-176Q-150,0 -70,176M70,-176Q150,0 70,176M0,-176V176', '#D8332E', 7),
    }),
    cel(roundRect(-128, -200, 256, 36, 10), C.yellow),
    cel(roundRect(-128, 164, 256, 36, 10), C.yellow),
    shown,
  );
/**
 * Shared by both states of the stall, so that he looks the same before and after the shout; only
 * mood and arms are added.
 */
const grocer: PersonOptions = { hair: 'crew', outfit: 'apron', colour: C.green, shadow: false };
/**
 * The aubergines come first and the wickerwork covers their lower halves. The bottom is at 48, so
 * at y -136 it ends at -88, 4 below the top of the crate at -92, and stands on it without a gap.
 * At -420 the same basket is held overhead.
 */
const basket = (x: number, y: number) =>
  at(
    stack(
      [-52, -18, 18, 52].map((left) => prop('eggplant', 76, { x: left, y: -30 })),
      cel('M-82,-10H82L64,48H-64z', '#C98A4E', { inside: line('M-74,10H74M-70,28H70', '#9A6234', 5) }),
    ),
    x,
    y,
  );
/** He stands behind his crate, one tier above the heads. */
const crate = cel(roundRect(-86, -92, 172, 96, 8), '#A9713C', { inside: line('M-80,-60H80M-80,-28H80', '#7F5128', 6) });

/**
 * Serves twice: as the thing to drag, and at 0.8 in the hand of `duan`. The step that hides the
 * first mends the second, so it seems to change hands.
 */
const money = stack(
  cel(roundRect(-52, -30, 104, 70, 8), '#D8303F'),
  at(words('奖金', 30, { colour: '#FFE9BC' }), 0, 8),
  cel(roundRect(-12, -42, 24, 20, 6), C.yellow, { line: 3.5 }),
);

/**
 * Several keys form before and after pairs that the closing swaps: `riddle` and `answer`, `hush`
 * and `shout`, `grocer` and `grocer2`. The entries of `head` and `whole` are chosen by number from
 * the steps, so new ones belong at the end. A part lists its drawing before and after mending,
 * with `false` for none. In the banner the hand is aimed at the other person's mouth by the
 * distance between the two: they stand at x 240 and 120 at scale 0.96, which gives -125, close to
 * the -126 used. Moving either one means adjusting that offset.
 */
export default pictures('f24296', {
  bg: ownScreen(
    gradient(['#1E1F5A', '#3E3A8E'], { end: 0.6 }),
    [90, 300, 690, 910].map((x, i) => at(lantern({ size: 84 }), x, 560 + (i % 2) * 40)),
    line('M0,520Q500,600 1000,520', INK, 7),
    fill('M0,1120H1000V1750H0z', '#6A5CB0'),
    line(
      'M0,1220H1000M0,1330H1000M160,1120V1220M420,1120V1220M700,1120V1220M280,1220V1330M580,1220V1330M840,1220V1330',
      '#5A4A9E',
      7,
    ),
  ),
  riddle: great(
    at(words('身穿紫袍不说话', 56, { colour: '#FFF3C4' }), 0, -64),
    at(words('谁喊它谁就笑', 56, { colour: '#FFF3C4' }), 0, 16),
  ),
  answer: great(
    at(prop('eggplant', 250), -36, -44),
    at(words('茄', 76, { colour: '#FFF3C4' }), 136, -88),
    at(words('子', 76, { colour: '#FFF3C4' }), 136, -4),
  ),
  hush: fair({ mood: 'scared', pose: 'stand', armsDo: [{ to: 'mouth' }, undefined] }),
  shout: fair({ mood: 'laugh', pose: 'cheer' }),
  grocer: at(small(stack(person({ ...grocer, mood: 'calm', pose: 'stand' }), crate, basket(0, -136)), 0.74), 0, 0),
  grocer2: at(
    small(stack(person({ ...grocer, mood: 'laugh', armsDo: ['up', 'up'] }), crate, basket(0, -420)), 0.74),
    0,
    0,
  ),
  balloon: stack(
    line('M0,30Q8,80 0,130', INK, 5),
    cel(ellipse(0, -10, 40, 46), '#9B5FD0'),
    fill(ellipse(-14, -26, 9, 13), '#D9B8F5'),
  ),
  duan: repaired(
    'duanAn',
    { mood: 'happy', turns: undefined },
    {
      leftArm: ['point'],
      // As he is, when he is about to say it, and when he has something to count.
      head: [{}, { face: { eyes: 'wide', mouth: 'laugh' } }, { mood: 'love' }],
    },
    {
      hush: ['rightHand', false, at(money, 0, 6, { scale: 0.8 })],
      tassel: ['face', at(tassel, -62, 26), false],
      glasses: ['eyes', at(mirroring, 0, 50), glasses],
      rip: ['leftFoot', at(rip, 2, -54), at(wrapped, 2, -54)],
      powder: [
        'pocket',
        stack(cel(roundRect(-22, -8, 44, 34, 6), '#B37F45', { line: 3.5 }), prop('mirror', 34, { y: -16, line: 3 })),
        false,
      ],
    },
  ),
  song: repaired(
    'teacher',
    { mood: 'laugh', outfit: 'coat', colour: '#7A8FD6', wears: ['glasses'] },
    {
      head: [{ face: { eyes: 'shut', mouth: 'wavy', signs: ['blush'] } }],
      leftArm: [{ to: theirs(LOOKS.duanAn, 'mouth', [-138, -20]) }],
      whole: [{}, { pose: 'cheer', mood: 'laugh' }],
    },
    {
      mess: ['hair', stack(loose, slip), false],
      sticky: ['face', stamp, false],
    },
  ),
  shi: repaired(
    'thief',
    { mood: 'laugh' },
    { head: [{ turns: 'left', mood: 'shy' }], whole: [{}, { pose: 'cheer', mood: 'laugh' }] },
    {
      zip: ['chest', zip, false],
      mess: ['hair', strands, false],
      bag: ['rightHand', false, prop('handbag', 84, { y: 34 })],
    },
  ),
  shouter: live('duanAn', {
    face: { eyes: 'shut', mouth: 'wail' },
    armsDo: ['up', 'up'],
    shadow: false,
  }),
  scarf: stack(
    cel('M-50,-12Q0,14 50,-12L46,12Q0,34 -46,12z', '#E8555F'),
    cel('M18,12L38,10L40,62L20,64z', '#E8555F', { inside: line('M18,46h24', '#FFE3B8', 6) }),
  ),
  bag: prop('handbag', 92),
  aubergine: prop('eggplant', 92),
  compact: stack(
    cel(ellipse(0, 10, 34, 24), '#F58FB4'),
    cel(ellipse(0, 6, 24, 15), '#FFE9DC', { line: 3.5 }),
    cel(ellipse(0, -30, 30), '#CDEBFA'),
  ),
  money,
  banner: toCard(
    framed(
      stack(
        fill('M0,0H300V175H0z', '#2E2C74'),
        at(lantern({ size: 90 }), 30, 30),
        at(lantern({ size: 90 }), 274, 24),
        at(person({ ...LOOKS.duanAn, mood: 'shock', shadow: false }), 120, 396, { scale: 0.96 }),
        at(
          person({
            ...LOOKS.teacher,
            mood: 'scared',
            shadow: false,
            armsDo: [{ to: theirs(LOOKS.duanAn, 'mouth', [-126, 0]) }, undefined],
          }),
          240,
          396,
          { scale: 0.96 },
        ),
      ),
      0,
      0,
      300,
      175,
    ),
  ),
});

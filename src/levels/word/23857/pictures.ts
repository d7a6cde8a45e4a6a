/** A first date under two potted palms that wear shoes and have opinions. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  pillow,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

/**
 * Spread into `nan`, `he` and `head1`, so a change here reaches the table, the window of the last
 * scene and the head picture together.
 */
const HE: PersonOptions = {
  hair: 'fringe',
  hairColour: 'brown',
  outfit: 'shirt',
  colour: '#8FC9A8',
  wears: ['glasses'],
};
/**
 * Her counterpart to `HE`, shared in the same way by `nv`, `she` and `head2`.
 */
const SHE: PersonOptions = { sex: 'f', hair: 'wavy', hairColour: 'chestnut', outfit: 'dress', colour: '#FFB54A' };

/**
 * The root lies at 0,0 and the tip at `-length`, so `turn` swings the leaf about its root. Length
 * stretches the blade but not its width, as the sideways control points stay at 30 and 24. The
 * vein ends at four fifths: for a length of 120 it stops at -96.
 */
const leaf = (turn: number, length: number, colour: string) =>
  at(
    cel(
      path`M0,0C-30,${-length * 0.3} -24,${-length * 0.8} 0,${-length}C24,${-length * 0.8} 30,${-length * 0.3} 0,0z`,
      colour,
      {
        inside: line(path`M0,-8V${-length * 0.8}`, '#3E8A48', 5),
      },
    ),
    0,
    0,
    { turn },
  );
/**
 * Pairs run from the outside in, so the upright leaves are painted last and lie on top. Each next
 * leaf is 4 shorter, from 190 down to 170. Odd places hold the positive turns, which makes one
 * side of the crown the darker green.
 */
const crown = stack(
  [-78, 78, -46, 46, -16, 16].map((turn, i) => leaf(turn, 190 - i * 4, i % 2 ? '#4FA85A' : '#6CC06A')),
);
/**
 * `turn` serves twice here, as the lean of the leaf and as the x of its root: the leaf of 70
 * degrees grows at x 70. The leaves come first because the rim, from y -90 to -50, has to cover
 * their roots at -66.
 */
const pot = stack(
  [-70, 70, -44, 44].map((turn, i) => at(leaf(turn, 130, i % 2 ? '#4FA85A' : '#6CC06A'), turn, -66)),
  cel(path`M-92,-70H92L70,90H-70z`, '#C9654A'),
  cel(roundRect(-100, -90, 200, 40, 8), '#E07A5A'),
);
/** Somebody who stands in a pot: only the shoes and the face are no plant. */
const palm = (who: 'zhongLi' | 'jiaHao', look: PersonOptions, heads: readonly string[] = []) =>
  rival(
    who,
    { armsDo: [{ to: [-88, 232] }, { to: [88, 232] }], ...look },
    heads.length ? { head: heads as never } : {},
    {
      crown: ['hair', at(crown, 0, 40)],
      pot: ['belly', at(pot, 0, 30)],
    },
  );

/**
 * Turned by 180 degrees, so in her first look she holds the menu upside down.
 */
const menu = at(note(['白开水', '菜单'], { width: 130, height: 130 }), 0, 0, { turn: 180 });
/** As broad as both of them. */
const scarf = stack(
  rod('M-70,-84L30,-30M70,-84L-30,-30', '#F3DDB0', 7),
  cel(roundRect(-78, -56, 156, 120, 10), C.red, { inside: line('M-80,-26H80M-80,10H80M-80,46H80', '#FFFFFF', 14) }),
);
/**
 * The loose end she holds up in her third look. It is not the `wire` picture further down, which
 * the scene places by itself and the cut hides.
 */
const wire = line('M0,0Q60,120 190,60', '#E0342A', 9);
/**
 * The copper strands start at -6,124, exactly where the last curve of the cable ends, so both must
 * move together. The right earpiece is flipped, which makes the two dark tips face each other.
 */
const buds = stack(
  rod('M0,0Q-40,20 -34,60M0,0Q34,20 30,52M0,0Q-14,50 4,84T-6,124', '#E0342A', 6, { line: 4 }),
  // Cut: the copper shows.
  line('M-6,124l-9,16M-6,124l1,18M-6,124l10,14', '#F2A03A', 4),
  [-34, 30].map((x) =>
    at(
      stack(
        cel(roundRect(-7, -4, 14, 38, 6), '#E0342A', { line: 4 }),
        cel(roundRect(-9, -12, 20, 22, 7), '#E0342A', { line: 4 }),
        cel(roundRect(9, -9, 13, 16, 6), '#5A5670', { line: 4 }),
      ),
      x,
      62,
      { flip: x > 0 },
    ),
  ),
);
const scratch = line('M20,-6l22,22M32,-12l22,22M44,-18l22,22', '#E0342A', 6);

/**
 * Both palms carry this one in the outer hand, as the inner hands are taken: first place in
 * `holds` for `goes1`, second for `goes2`.
 */
const ticket = prop('admission-tickets', 104, { y: -30, turn: 10 });

/**
 * Drawn around its own middle, 48 each way, so a pile needs steps of 48 times the scale. On the
 * sill that is 48 * 0.5 = 24, the distance between 722 and 698.
 */
const cube = cel(roundRect(-24, -24, 48, 48, 6), '#FFFFFF');
/**
 * The cloth goes down first and the round top over it, hiding the upper edge of the cloth. The
 * middle of the top is the origin, and the cup is set relative to it.
 */
const table = stack(
  cel('M-150,-6Q-160,90 -176,170H176Q160,90 150,-6z', '#FFFFFF', {
    inside: line('M-90,10V180M-30,20V180M30,20V180M90,10V180', '#D9DEEC', 7),
  }),
  cel(ellipse(0, 0, 158, 30), '#FFF6E3'),
);

/**
 * The keys are the names by which the scene and the steps fetch a picture. The order inside
 * `whole` and the heads of the palms matters just as much, because the digits of `looks` in
 * index.ts count from 0 into these lists. For `nv`, 7 is the look with the scissors, and cutting
 * the wire puts on 8, the one with the cut buds. A look inserted in the middle would shift all the
 * later ones, so new ones belong at the end.
 */
export default pictures('f23857', {
  bg: ownScene(gradient(['#F3DFC6', '#E3C4A4']), cel('M-20,560H1020V800H-20z', '#B8765A', { line: 6 })),
  left: palm('zhongLi', { look: 1, shadow: true }, ['doubt', 'wink', 'dizzy']),
  right: palm('jiaHao', { look: -1 }, ['smug', 'laugh', 'scared']),
  nan: rival(
    '常乐',
    { ...HE, look: 1 },
    {
      whole: [
        { mood: 'shy', pose: 'hold' },
        { mood: 'happy', pose: 'hold' },
        { mood: 'shock', pose: 'hold' },
        { mood: 'doubt', pose: 'hold' },
        { mood: 'calm', pose: 'hold' },
        { mood: 'laugh', shows: note(['小抄', '你好'], { width: 120, height: 110 }) },
        { mood: 'sleep', pose: 'hug', hugs: pillow(180, C.pink) },
        { mood: 'love', pose: 'hold' },
      ],
    },
  ),
  nv: rival(
    '甘静',
    { ...SHE, look: -1 },
    {
      whole: [
        { mood: 'shy', shows: menu },
        { mood: 'happy', shows: scarf },
        { mood: 'shock', armsDo: ['stand', 'phone'], holds: [undefined, wire] },
        { mood: 'sad', armsDo: ['think', 'give'], holds: [undefined, prop('bone', 104)], bears: { face: scratch } },
        { mood: 'shy', pose: 'hold', holds: [undefined, prop('trophy', 140)] },
        // Hidden in the rounds in which she asks.
        { mood: 'laugh', pose: 'hold' },
        { mood: 'happy', pose: 'hold' },
        { mood: 'smug', armsDo: ['stand', 'wave'], holds: [undefined, prop('scissors', 100)] },
        { mood: 'wink', armsDo: ['stand', 'wave'], holds: [undefined, buds] },
      ],
    },
  ),
  table: stack(table, prop('hot-beverage', 60, { x: -100, y: -20 })),
  chair: stack(
    cel(roundRect(-88, -190, 176, 210, 30), '#B8693F', {
      inside: line('M-50,-170V20M0,-170V20M50,-170V20', '#8F4C2C', 7),
    }),
  ),
  /** From her ear into the pot of her adviser. */
  wire: stack(
    cel(ellipse(0, 0, 12), C.red),
    line('M4,8Q40,120 130,116', '#3D2436', 14),
    line('M4,8Q40,120 130,116', '#E0342A', 8),
  ),
  sugar: cube,
  leaf: leaf(0, 120, '#6CC06A'),

  /** From the street: they are still inside, and have not noticed. */
  cinema: ownScreen(
    fill('M0,0H1000V1750H0z', '#5B4E86'),
    cel(roundRect(230, 440, 540, 360, 10), '#FFE3A0'),
    fill('M300,450H380L300,790H240V700z', '#FFF3CF'),
  ),
  sill: stack(
    fill('M0,800H1000V1140H0z', '#5B4E86'),
    cel(roundRect(400, 736, 200, 30, 12), '#FFFFFF'),
    at(cube, 500, 722, { scale: 0.5 }),
    at(cube, 502, 698, { scale: 0.5 }),
    cel(roundRect(210, 780, 580, 34, 8), '#8A5236'),
    fill('M0,1140H1000V1750H0z', '#8C7FB8'),
    line('M0,1140H1000', '#3D2436', 6),
  ),
  // Hand in hand, two pots apart.
  goes1: palm('zhongLi', {
    mood: 'love',
    look: 1,
    tilt: 6,
    armsDo: [{ to: [-128, 268] }, { to: [115, 236], goes: 'over' }],
    holds: [ticket, undefined],
  }),
  goes2: palm('jiaHao', {
    mood: 'shy',
    look: -1,
    tilt: -6,
    armsDo: [{ to: [-115, 236], goes: 'over' }, { to: [128, 268] }],
    holds: [undefined, ticket],
  }),
  he: rival('常乐', { ...HE, mood: 'love', look: 1, pose: 'hold' }),
  she: rival('甘静', { ...SHE, mood: 'shy', look: -1, pose: 'hold' }),
  head1: head(HE),
  head2: head(SHE),
  banner: poster('#E8B08A', 'stripes', [
    stack(head({ ...LOOKS.jiaHao, mood: 'smug', look: -1 }), at(crown, 0, -40)),
    151,
    130,
  ]),
});

/** One basketball stand on Saturday evening, with a team on it like fruit on a tree; what is written on the board hangs behind a cloth. */
import {
  at,
  bag,
  C,
  card,
  cast,
  cel,
  ellipse,
  fill,
  groundShadow,
  guest,
  line,
  live,
  onSurface,
  pictures,
  place,
  prop,
  repaired,
  rod,
  roundRect,
  scene,
  stack,
  whistle,
  words,
} from '../../../../kit/index.ts';

/**
 * Spread first into each figure of the home side, so a key written after it would win; none of
 * them overrides these three. The const assertion keeps 'sport' a literal instead of a plain
 * string.
 */
const team = { outfit: 'sport', colour: '#FF9B2E', legs: '#FFFFFF' } as const;
/**
 * Worn by captain and mate, who come in with the last scene; the blue shirts set them apart from
 * the orange home side.
 */
const visitor = { outfit: 'sport', colour: '#3D7FE0', legs: '#FFFFFF' } as const;

/** The board hangs from 390 to 600 above the ground, the base is 110 high; the basket's edge lies at 372. */
const stand = stack(
  groundShadow(760, 40),
  cel(roundRect(-26, -420, 52, 330, 6), '#7E8EC0'),
  cel(roundRect(-320, -600, 640, 212, 16), '#FFFFFF', { shade: '#D9DEEE' }),
  line(roundRect(-300, -582, 600, 176, 8), C.red, 9),
  at(words('自家的筐，别投', 74, { colour: C.red, width: 560 }), 0, -494),
  line('M-70,-372L-44,-270H44L70,-372M-36,-372L44,-290M36,-372L-44,-290M-8,-372L30,-270M8,-372L-30,-270', '#FFFFFF', 6),
  rod('M-74,-374H74', '#FF7A2E', 11),
  cel(roundRect(-350, -92, 700, 84, 14), '#4F6FB8', { shade: '#3D5797' }),
  cel(roundRect(-362, -122, 724, 36, 14), '#86A5E8', { shade: '#6D8CD2' }),
  [-280, 280].map((x) => cel(ellipse(x, -8, 20), '#4A3F5C')),
);
/** It covers what is written on the board. */
const cloth = stack(
  cel('M-300,-14Q0,4 300,-14L304,160Q150,178 0,164Q-150,178 -304,160z', C.yellow, {
    shade: '#F0A92C',
    shift: [-6, -10],
  }),
  at(words('进球啦！', 108, { colour: C.red }), 0, 82, { turn: -2 }),
);
/**
 * Drawn upwards from its foot, from 0 to -122, so it can stand on the edge of the board. The home
 * side has the column at -46, the guests the one at 48. It is built twice, as 3 to 91 and as 0 to
 * 94: both add up to 94, because the closing swap takes three points from one side and gives them
 * to the other.
 */
const score = (ours: string, theirs: string) =>
  stack(
    cel(roundRect(-96, -122, 192, 122, 12), '#2F3F5F'),
    at(words('柿子巷', 22, { colour: '#FFCB3D' }), -46, -96),
    at(words('客队', 22, { colour: '#8FC4FF' }), 48, -96),
    at(words(ours, 54, { colour: '#FFFFFF' }), -46, -44),
    at(words(theirs, 54, { colour: '#FFFFFF' }), 48, -44),
  );
/**
 * Four hairs that start at 0,0 and all point left. The scene uses the drawing for both sides: one
 * tuft is set at 12 and reaches to -18, the other is mirrored at -12 and reaches to 18. Keep the
 * root at 0,0, or the two sides no longer match.
 */
const tuft = line('M0,0L-27,-9M0,0L-30,4M0,0L-25,16M0,0L-14,24', '#3D2436', 5);
/**
 * A brown round of radius 25 with the seams of a ball in white, so the stain itself shows what
 * made it. The cross runs from -25 to 25 and ends on the rim; a smaller round would leave its ends
 * sticking out.
 */
const mud = stack(
  fill(ellipse(0, 0, 25), '#8A5A36'),
  line('M-25,0H25M0,-25V25M-17,-18Q-4,0 -17,18M17,-18Q4,0 17,18', '#FFFFFF', 4),
);
/** It has been in the mud, on a pair of shorts and in the basket. */
const muddy = (size: number) =>
  onSurface(
    prop('basketball', size),
    fill(ellipse(-20, 22, 36, 22) + ellipse(26, -20, 20, 15) + ellipse(-34, -26, 11, 8), '#6B4226'),
  );
/**
 * Kept as a drawing of its own because the coach also holds it up, through shows. The two halves
 * of the motto are set at -42 and 12, above the point of the cloth at 92.
 */
const pennant = stack(
  cel('M-66,-84H66V66L0,92L-66,66z', C.red, { line: 5 }),
  rod('M-78,-86H78', '#FFCB3D', 6, { line: 3 }),
  at(words('助人', 44, { colour: '#FFE07A' }), 0, -42),
  at(words('为乐', 44, { colour: '#FFE07A' }), 0, 12),
);

/**
 * The keys are the names that the scene and the closing steps use, so rename them in both places.
 * In a repaired figure a part lists its start first and its mended state after: Duan's ball is a
 * tennis ball and then the muddy basketball, and the whistle ends in false, which leaves nothing.
 * The thanks picture draws the stand again at 1.14 from 365: the hoop, 374 up, comes to -61, so
 * the ball at -87 sits in it, and the board's top comes to -319, where the score stands at -315.
 */
export default pictures('f23788', {
  bg: scene(place('schoolYard', { size: 'full', time: 'evening', things: 'none' })),
  stand,
  cloth,
  score: score('3', '91'),
  score2: score('0', '94'),
  song: repaired(
    'teacher',
    { ...team, mood: 'happy', pose: 'sit', shadow: false },
    { leftArm: ['hips'], rightArm: [{}, 'cheer'] },
  ),
  ma: repaired(
    'rider',
    { ...team, mood: 'happy', pose: 'hang', wears: [] },
    {},
    {
      band: [
        'eyes',
        at(cel(roundRect(-62, -11, 124, 22, 8), C.red), 0, -8, { turn: 14 }),
        at(cel(roundRect(-62, -10, 124, 20, 8), C.red), 0, -42),
      ],
    },
  ),
  mei: repaired(
    'doctor',
    { ...team, mood: 'happy', pose: 'sit', shadow: false },
    { head: [{ face: { eyes: 'shut', mouth: 'wail' } }], rightLeg: ['trip'] },
  ),
  yan: repaired(
    'yanLi',
    { ...team, mood: 'laugh', pose: 'sit', shadow: false },
    {},
    { whistle: ['mouth', whistle(58), false] },
  ),
  duan: repaired(
    'duanAn',
    { ...team, mood: 'smug', pose: 'squat', armsDo: ['hug', 'hug'] },
    {},
    { ball: ['belly', prop('tennis', 92), muddy(116)] },
  ),
  fang: repaired(
    'landlady',
    { ...team, mood: 'happy', pose: 'sit', shadow: false },
    { head: ['left'], rightLeg: ['trip'] },
    { purse: ['leftHand', prop('purse', 58), prop('purse', 58)] },
  ),
  mud,
  tuft,
  ball: prop('basketball', 112),
  muddy: muddy(112),
  bag: bag({ width: 150, colour: '#3DB4F2' }),
  razor: prop('razor', 92, { turn: -30 }),
  thanks: stack(
    scene(place('schoolYard', { size: 'full', time: 'evening', things: 'none' })),
    at(stand, 0, 365, { scale: 1.14 }),
    at(score('0', '94'), 0, -315),
    // Where it should not have gone.
    at(muddy(100), 0, -87),
  ),
  captain: guest('对手', { ...visitor, hair: 'spiky', mood: 'laugh', armsDo: ['cheer', 'cheer'] }),
  mate: guest('队友', { ...visitor, hair: 'crew', skin: 'tan', mood: 'love', armsDo: ['cheer', 'cheer'] }),
  hero: live('rider', {
    ...team,
    mood: 'laugh',
    wears: [],
    shadow: false,
    armsDo: ['cheer', 'cheer'],
    legsDo: ['run', 'trip'],
  }),
  pennant,
  coach: live('yanLi', { ...team, mood: 'laugh', shows: pennant }),
  banner: card.plain(
    card.ground('rays', '#FFB35C'),
    [stand, 151, 248, { scale: 0.36 }],
    [cast('yanLi', { ...team, pose: 'up', mood: 'laugh' }), 78, 232, { scale: 0.46 }],
    [cast('landlady', { ...team, pose: 'up', mood: 'laugh' }), 224, 232, { scale: 0.46 }],
    [cast('duanAn', { ...team, pose: 'up', mood: 'smug' }), 151, 252, { scale: 0.5 }],
    [prop('basketball', 72, { turn: 16 }), 151, 36],
  ),
});

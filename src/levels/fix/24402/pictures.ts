/** The lamp goes on in the living room, four friends shout surprise, and the man in the window has a crown on. */
import {
  at,
  bunting,
  C,
  card,
  cel,
  centred,
  ellipse,
  fill,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  path,
  pictures,
  place,
  plaque,
  prop,
  put,
  repaired,
  rod,
  roundRect,
  scene,
  stack,
  theirs,
  words,
} from '../../../../kit/index.ts';

/**
 * Drawn around x 0 with its base at y 14 and its tips at y -34. He wears it in both states of the
 * hair slot, so no repair changes it, and the last scene and the banner use the same drawing.
 */
const crown = cel('M-48,14V-22L-28,-4L-14,-34L0,-8L14,-34L28,-4L48,-22V14z', C.yellow, {
  inside: line('M-48,4H48', C.red, 6),
});
/**
 * The pole runs from y 36 up to y -62 through x 0, so the origin is where a hand grips it. At the
 * scale of 1.25 used for his right hand that becomes 45 below the grip and 77.5 above it.
 */
const flag = stack(line('M0,36V-62', '#8A5A3C', 8), cel('M2,-62Q30,-74 62,-58V-20Q30,-34 2,-22z', '#FFFFFF'));
/**
 * Three loose ribbons side by side. They hang over the eyes of jia in his first state and are gone
 * in the second, which the false in his paper entry stands for.
 */
const streamer = stack(
  line('M-40,-46Q-20,-20 -34,4T-20,52', '#FF86AE', 11),
  line('M0,-52Q22,-24 4,6T16,60', '#5CC94C', 11),
  line('M38,-46Q20,-16 40,8T30,50', '#4FB3F0', 11),
);
/** From her ear to hers. */
const hook = stack(
  line('M-80,2Q-62,54 -5,44T94,-80', '#3D2436', 9),
  line('M-80,2Q-62,54 -5,44T94,-80', '#FFE08A', 4),
  cel(ellipse(94, -80, 12), C.yellow, { line: 4 }),
  cel(ellipse(-5, 44, 14), C.pink, { line: 4 }),
);
/**
 * The origin is the middle of the table top. The white ellipse comes last because it has to cover
 * the straight upper edge of the cloth. The feast reuses the table at scale 1.5, which widens the
 * top from 262 to 393 on either side.
 */
const table = stack(
  cel('M-260,0H260L286,190H-286z', '#FFF3DC', {
    inside: line('M-280,74Q-240,104 -200,74T-120,74T-40,74T40,74T120,74T200,74T280,74', '#FFB3C6', 10),
  }),
  cel(ellipse(0, 0, 262, 56), '#FFFFFF'),
);
/**
 * Sits in the hair slot of mei, lowered by 26, and is missing from her second state.
 */
const cream = fill(
  'M-40,-4Q-36,-26 -10,-20Q10,-34 34,-18Q48,-2 28,8Q30,30 18,10Q4,18 -4,8Q-16,34 -22,10Q-40,14 -40,-4z',
  '#FFFDF4',
);
/**
 * The stick ends at 16, -12 and the flame is set a little beyond it, at 24, -26. Move the two
 * together or the fire comes off the match.
 */
const match = stack(line('M-30,26L16,-12', '#D9A066', 9), prop('fire', 44, { x: 24, y: -26 }));

/** Both wings stand open, and a ladder leans outside: that is how he came. */
const window = stack(
  cel(roundRect(-120, -150, 240, 300, 8), '#2B2B5E', {
    inside: stack(
      fill(ellipse(-74, -96, 26), '#FFE9A8'),
      fill('M-120,60h50v-50h44v70h40v-100h52v60h54v120h-240z', '#3D3F7A'),
      fill('M-56,24h12v12h-12zM16,0h12v12h-12zM40,24h12v12h-12z', '#FFD95E'),
    ),
  }),
  [-1, 1].map((side) =>
    cel(path`M${side * 120},-150L${side * 190},-176V176L${side * 120},150z`, '#FFF9EE', {
      inside: fill(
        path`M${side * 130},-126L${side * 178},-144V-8H${side * 130}zM${side * 130},8H${side * 178}V144L${side * 130},126z`,
        '#8FA6E0',
      ),
    }),
  ),
  // His ladder.
  rod('M54,150L66,-128M106,150L106,-128M56,90H106M59,36H106M61,-18H106M64,-72H106', '#C98A4E', 11, { line: 5 }),
  cel(roundRect(-144, 144, 288, 24, 8), '#FFF9EE'),
);
/** The light that gave him away. */
const lampOn = stack(
  fill('M-40,470H40L300,1150Q0,1230 -300,1150z', '#FFF3B8', { opacity: 0.5 }),
  fill(ellipse(0, 1150, 300, 60), '#FFF3B8', { opacity: 0.5 }),
);
/** What he brought to take away; it has been filled with what he was given. */
const sack = stack(
  at(prop('bouquet', 130), -34, -196, { turn: -16 }),
  at(prop('wrapped-gift', 92), 46, -182, { turn: 12 }),
  cel('M-70,-150Q0,-130 70,-150Q130,-70 104,0Q0,26 -104,0Q-130,-70 -70,-150z', '#B98A5A', {
    inside: line('M-60,-128Q-84,-70 -70,-20', '#D9AE7C', 10),
  }),
  line('M-72,-146Q0,-126 72,-146', '#E0453A', 13),
  at(words('打包', 54, { colour: '#FFF6E3' }), 0, -64),
);
/**
 * One wisp for each candle of the feast, at the same four x values, so a change to one list needs
 * the other changed too. The feast lifts the wisps by 104: they start at y -204, just 8 above the
 * candle tops at -196. The middle is left free, where scene.ts centres the cuffs picture.
 */
const smoke = [-92, -46, 46, 92].map((x) => line(path`M${x},-100q-16,-20 0,-38t0,-38`, '#E8E6F6', 9));
/** It was written for one. */
const greeting = stack(
  cel('M-260,-40Q0,-6 260,-40V30Q0,64 -260,30z', '#FFF6E3'),
  at(words('段安生日快乐', 52, { colour: '#D8303F' }), -56, 12),
  at(plaque('＋施守', 42, { colour: C.yellow }), 200, 30, { turn: -8 }),
);
/**
 * Shared by the man in the window and by the one who blows out the candles. The first spreads this
 * and then sets wears again with the beanie alone, because his mask is a part of its own that
 * changes with the repair; that override has to stay after the spread. The const assertion keeps
 * the names and pairs as literals, which would otherwise widen to plain strings and arrays.
 */
const robber = {
  wears: [
    ['beanie', '#56629C'],
    ['sleepMask', '#6F7FC0'],
  ],
  outfit: 'prisoner',
  colour: '#F4F1FA',
} as const;

/** His eyes show through: wide at first, then on the cake. */
const mask = (pupil: number, y: number) =>
  stack(
    cel('M-70,-16Q-34,-26 0,-16Q34,-26 70,-16Q68,10 40,14Q18,14 0,4Q-18,14 -40,14Q-68,10 -70,-16z', '#6F7FC0', {
      line: 4,
    }),
    [-31, 31].map((x) => cel(ellipse(x, -4, 14, 15), '#FFFFFF', { line: 3 })),
    fill([-31, 31].map((x) => ellipse(x, y - 4, pupil)).join(''), INK),
  );

/**
 * The unlit cake, used as it is for dim and as the base of cake, so both line up when put in one
 * place. Candle tops are staggered by (i % 3) * 5: the third stands at -76 + 10 = -66, and the
 * fourth is back at -76. The flames in cake repeat that sum from -82, which keeps each one 6 above
 * its candle top; change both together.
 */
const birthday = stack(
  cel('M-84,-10Q-84,-36 0,-36Q84,-36 84,-10V54Q84,80 0,80Q-84,80 -84,54z', '#FFD9E6', {
    inside: line('M-84,4Q-60,30 -36,6T12,6T60,6T100,4', '#FF86AE', 10),
  }),
  [-42, -14, 14, 42].map((x, i) =>
    cel(roundRect(x - 6, -76 + (i % 3) * 5, 12, 48, 4), [C.blue, C.yellow, C.green, C.purple][i] ?? C.red, {
      line: 3.5,
    }),
  ),
);

/**
 * The keys are the picture names that scene.ts puts on the left of its equals signs. In a repaired
 * person the second argument is the mended look, the third what is wrong at first, and the last
 * holds extra parts as slot, first state, second state, with false for nothing. His mask goes from
 * pupils of 5 to pupils of 9 that way. Arms reaching for somebody else depend on where scene.ts
 * puts both people: jia stands 122 across and -80 in y from mei, close to the [112, -78] given
 * here, so moving either calls for a new offset.
 */
export default pictures('f24402', {
  bg: scene(
    place('livingRoom', { size: 'full', time: 'night', without: ['lamp', 'window', 'pendant'] }),
    put(window, 500, 676),
    put(bunting(900, 60), 500, 530),
    put(lampOn, 500, 0),
  ),
  ma: repaired(
    'rider',
    { mood: 'happy' },
    { head: ['right'] },
    { love: ['leftHand', prop('red-heart', 54, { y: -16 }), false] },
  ),
  shi: repaired(
    'thief',
    { mood: 'happy', ...robber, wears: [['beanie', '#56629C']], armsDo: [undefined, 'up'] },
    { head: ['shock'], leftArm: [{ to: theirs(LOOKS.teacher, 'rightShoulder', [-160, -122]) }] },
    {
      mask: ['eyes', mask(5, 9), mask(9, 4)],
      crown: ['hair', at(crown, 0, -22), at(crown, 0, -22)],
      rose1: ['leftHand', false, prop('bouquet', 92, { y: -20 })],
      rose2: ['rightHand', at(flag, 0, 0, { scale: 1.25, turn: 8 }), prop('bouquet', 92, { y: -20 })],
    },
  ),
  jia: repaired('jiaHao', { mood: 'smug' }, {}, { paper: ['eyes', streamer, false] }),
  song: repaired('teacher', { mood: 'laugh' }, {}, { love: ['rightHand', prop('red-heart', 54, { y: -20 }), false] }),
  mei: repaired(
    'doctor',
    { mood: 'happy', outfit: 'dress', colour: '#8FD0C8' },
    { leftArm: ['eyes'], rightArm: [{ to: theirs(LOOKS.jiaHao, 'neck', [112, -78]) }] },
    { cream: ['hair', at(cream, 0, 26), false] },
  ),
  hook,
  /** Her end of it: his arm lies over that ear at first. */
  stud: cel(ellipse(-80, 2, 12), C.yellow, { line: 4 }),
  table,
  cake: stack(
    birthday,
    fill(ellipse(0, -84, 110, 70), '#FFE9A0', { opacity: 0.4 }),
    [-42, -14, 14, 42].map((x, i) =>
      at(cel('M0,-30Q13,-10 9,0Q0,9 -9,0Q-13,-10 0,-30z', '#FFB13D', { line: 3.5 }), x, (i % 3) * 5 - 82),
    ),
  ),
  dim: birthday,
  bouquet: prop('bouquet', 96),
  scissors: prop('scissors', 88),
  match,
  duan: live('duanAn', {
    mood: 'laugh',
    holds: [undefined, prop('candle', 96, { y: -30 })],
    armsDo: [undefined, 'wave'],
  }),
  party: scene(
    place('livingRoom', { size: 'full', time: 'night', without: ['lamp', 'window', 'pendant'] }),
    put(window, 500, 690),
    put(bunting(900, 60), 500, 460),
    put(greeting, 500, 516),
  ),
  blows: live('thief', {
    ...robber,
    mood: 'shy',
    look: 1,
    tilt: 8,
    armsDo: ['hips', { to: [84, 216] }],
  }),
  catches: live('duanAn', {
    mood: 'laugh',
    look: -1,
    tilt: -8,
    armsDo: [{ to: [-84, 216] }, 'hips'],
  }),
  /** They cut it together: they have to. */
  cuffs: stack(
    cel('M-14,20H14V200L-14,164z', '#E8EDF7', { inside: line('M6,24V180', '#B9C4DC', 5) }),
    cel(roundRect(-15, -52, 30, 84, 8), '#8A5236'),
    cel(ellipse(-17, -8, 27, 25), '#FBCBA6'),
    cel(ellipse(17, 10, 27, 25), '#FBCBA6'),
    // Their sleeves run into the rings.
    rod('M-84,26L-46,4', '#F4F1FA', 32, { line: 5 }),
    line('M-96,32L-70,18', '#F4F1FA', 32),
    rod('M88,40L48,18', '#C78A48', 32, { line: 5 }),
    line('M100,46L74,32', '#C78A48', 32),
    rod('M-44,26Q0,92 46,40', '#8A90AC', 9),
    line('M-44,26Q0,92 46,40', '#E8EDF7', 6, { dash: '9 11' }),
    at(rod(ellipse(0, 0, 9, 25), '#C9D3E2', 9), -48, 6, { turn: -28 }),
    at(rod(ellipse(0, 0, 9, 25), '#C9D3E2', 9), 50, 20, { turn: 28 }),
  ),
  sack,
  paperCrown: crown,
  feast: stack(
    at(table, 0, 0, { scale: 1.5 }),
    cel('M-150,-110Q-150,-150 0,-150Q150,-150 150,-110V0Q150,40 0,40Q-150,40 -150,0z', '#FFD9E6', {
      inside: line('M-150,-76Q-120,-36 -90,-76T-30,-76T30,-76T90,-76T150,-76', '#FF86AE', 14),
    }),
    [-92, -46, 46, 92].map((x, i) =>
      cel(roundRect(x - 9, -196, 18, 66, 4), [C.blue, C.yellow, C.green, C.purple][i] ?? C.red, { line: 4 }),
    ),
    at(stack(smoke), 0, -104),
  ),
  banner: card.plain(
    card.ground('rays', '#4A3A8E'),
    [centred(headOf({ ...LOOKS.thief, wears: [['sleepMask', '#6F7FC0']], mood: 'shock' })), 130, 108, { scale: 1.2 }],
    [crown, 130, 34, { scale: 1.3 }],
    [flag, 244, 110, { scale: 1.2, turn: 10 }],
  ),
});

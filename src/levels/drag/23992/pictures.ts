/** The yard on the night of the moon festival, round one fat jar: ten people drunk on sour plum juice. */
import {
  at,
  card,
  cel,
  changing,
  type Drawing,
  ellipse,
  fill,
  LOOKS,
  ladder,
  ladle,
  line,
  live,
  lying,
  mosquito,
  type PersonOptions,
  person,
  pictures,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  stack,
  stillCat,
  stool,
  words,
} from '../../../../kit/index.ts';

/**
 * The body first, then the red neck over its open shoulder line from -27 to -14. The ten jugs to
 * be handed out and the one on the banner are built on this shape, so they differ by their label
 * alone, which is centred a little below the origin.
 */
const emptyJug = stack(
  cel('M-26,-16C-52,-6 -48,28 -30,28H30C48,28 52,-6 26,-16z', '#8A4A3A'),
  cel(roundRect(-20, -27, 40, 13, 4), '#E8455E'),
);
/** It is what it is called. */
const jug = (name: string) => stack(emptyJug, at(words(name, 30, { colour: '#FFE9A8' }), 0, 8));
/**
 * A face put in place of a mood once somebody has drunk: it serves 3 and 5, and him on the banner.
 * For 6 it is spread and only the mouth is replaced, so a change to the eyes or the blush reaches
 * him too.
 */
const tipsy: PersonOptions['face'] = { eyes: 'half', mouth: 'grin', brow: -8, signs: ['blush'] };
/**
 * The happier face after drinking, for 1, 2, 4, 7 and 8 and for her on the banner. The two who end
 * in tears, 9 and 10, spell out faces of their own.
 */
const merry: PersonOptions['face'] = { eyes: 'arc', mouth: 'laugh', signs: ['blush'] };

/** What it says depends on the side from which one looks. */
const jar = (label: string) =>
  stack(
    fill(ellipse(0, 2, 170, 18), '#1E1B45', { opacity: 0.35 }),
    cel('M-96,-286C-190,-250 -186,-60 -104,0H104C186,-60 190,-250 96,-286z', '#9A5238', {
      inside: line('M-190,-232Q0,-196 190,-232M-170,-40Q0,-6 170,-40', '#7A3C28', 9),
    }),
    cel(
      'M-112,-284Q0,-330 112,-284L124,-240Q96,-226 84,-244Q60,-222 34,-244Q0,-220 -34,-244Q-60,-222 -84,-244Q-96,-226 -124,-240z',
      '#E8455E',
    ),
    line('M-104,-272Q0,-250 104,-272', '#F2C14E', 8),
    cel(polygon([0, -214], [100, -124], [0, -34], [-100, -124]), '#E8455E', { line: 5 }),
    at(words(label, label.length > 1 ? 46 : 104, { colour: '#FFE9A8' }), 0, -122),
  );
/**
 * The rim is drawn last, so its ellipse closes the top of the body at y = -12. The same bowl goes
 * into either hand of the sober guests and into one hand of each figure on the banner, so it has
 * to look right from both sides; keep it symmetrical.
 */
const bowl = stack(
  cel('M-30,-12H30Q26,24 0,24Q-26,24 -30,-12z', '#FFFFFF', { inside: line('M-30,2H30', '#3F7FD0', 5) }),
  cel(ellipse(0, -12, 30, 8), '#DDE6F5', { line: 3.5 }),
);
/** Still sober, the bowl lifted toward the jar on that side; what else they have is in the other hand. */
const dry = (
  side: 'left' | 'right',
  mood: PersonOptions['mood'],
  other: PersonOptions['pose'],
  thing?: Drawing,
  reach = 84,
): PersonOptions =>
  side === 'right'
    ? { mood, look: 1, armsDo: [other, { to: [reach, 222] }], holds: [thing, bowl] }
    : { mood, look: -1, armsDo: [{ to: [-reach, 222] }, other], holds: [bowl, thing] };

/** The morning after: a wet cloth for everybody who has not drunk a drop. */
const cloth = at(
  cel(roundRect(-52, -20, 104, 38, 8), '#FFFFFF', { line: 4, inside: line('M-60,8H60', '#8FC7F2', 6) }),
  0,
  -46,
);
/**
 * For the three on the roof. The defaults come first, then the look, then more, so the last one
 * wins. That is how the thief loses the wet cloth, by passing empty bears, and how grandpa cries
 * and the landlady sleeps instead of being dizzy. Put the defaults later and these exceptions
 * would vanish. The scale is given for each of them, 0.56 or 0.58, because they are farther away
 * than those on the ground.
 */
const poorly = (who: PersonOptions, x: number, y: number, scale: number, more: PersonOptions, turn = 0) =>
  put(person({ mood: 'dizzy', shadow: false, bears: { face: cloth }, ...who, ...more }), x, y, { scale, turn });
/**
 * For the seven on the ground, at one common scale. There is no extra argument for exceptions, so
 * callers put them into the look itself, which is spread after the defaults: the rider passes the
 * mood sleep and empty bears, and so lies there asleep and without a cloth. The three at the left
 * of the jar are flipped and their partners at the right are not, which makes the rows mirror each
 * other. The calls go from the back row at 1150 to the front at 1390, so nearer people overlap
 * those behind.
 */
const flat = (who: PersonOptions, x: number, y: number, turn = 0, flip = false) =>
  put(lying({ mood: 'dizzy', shadow: false, bears: { face: cloth }, ...who }), x, y, { scale: 0.82, turn, flip });
/** All ten: three have slept on the roof, seven lie where they fell, and he alone sits high and dry. */
const morning = scene(
  place('courtyard', { size: 'full', time: 'day', things: 'none' }),
  poorly(LOOKS.thief, 216, 676, 0.56, { as: 'opera', wears: ['opera', 'operaRed'], bears: {}, pose: 'floor' }),
  poorly(LOOKS.grandpa, 326, 676, 0.56, {
    pose: 'floor',
    mood: 'cry',
    look: -1,
    armsDo: ['hold', 'hips'],
    holds: [prop('chess-pawn', 96), undefined],
  }),
  poorly(LOOKS.landlady, 770, 682, 0.58, { pose: 'hug', hugs: prop('full-moon', 120), mood: 'sleep' }),
  put(jar('酸梅汤'), 500, 1170, { scale: 1.36 }),
  flat(LOOKS.duanAn, 320, 1150, 0, true),
  flat(LOOKS.zhongLi, 680, 1150),
  flat({ ...LOOKS.jiaHao, outfit: 'vest', mood: 'shock' }, 290, 1236, 0, true),
  flat({ ...LOOKS.boss, outfit: 'apron' }, 650, 1236),
  flat(LOOKS.doctor, 330, 1322, 0, true),
  flat({ ...LOOKS.heManyi, mood: 'cry' }, 700, 1322),
  flat({ ...LOOKS.rider, mood: 'sleep', bears: {} }, 470, 1390),
);

/**
 * The ten jug names are the values of wants in the rules, and 1 to 10 are the people there, each
 * with a sober picture and one after drinking. In a sober picture the order of the keys counts:
 * for 1 the look of -1 stands after the spread and overrides the 1 from the right side, so his
 * eyes leave the bowl. For 6 and 10 the sitting pose may come before it, as the helper sets no
 * pose. A reach of 30 instead of 84, for 5 and 9, keeps the bowl close to the body.
 */
export default pictures('f23992', {
  bg: scene(place('courtyard', { size: 'full', time: 'night', things: 'none' })),
  morning,
  jar: jar('酒'),
  fair: jug('公平'),
  free: jug('免费'),
  evidence: jug('证物'),
  handsOff: jug('别碰'),
  medicine: jug('药'),
  dearest: jug('最贵'),
  urgent: jug('加急'),
  beauty: jug('美容'),
  meeting: jug('开会'),
  takeBack: jug('悔棋'),
  banner: card.plain(
    card.ground('night', '#2F2F7A'),
    [
      person({
        ...LOOKS.boss,
        face: tipsy,
        look: 1,
        tilt: 10,
        shadow: false,
        armsDo: ['hips', { to: [86, 296] }],
        holds: [undefined, bowl],
      }),
      66,
      276,
      { scale: 0.72, turn: 6 },
    ],
    [
      person({
        ...LOOKS.heManyi,
        face: merry,
        tilt: -10,
        shadow: false,
        armsDo: [{ to: [-86, 296] }, 'hips'],
        holds: [bowl, undefined],
      }),
      236,
      276,
      { scale: 0.72, turn: -6 },
    ],
    [at(jug('酒'), 0, 0, { scale: 1.7 }), 151, 152],
  ),
  nai: live('grandma', { mood: 'smug', armsDo: ['hips', 'up'], holds: [undefined, ladle(130)] }),
  guo: live('chengGuo', { mood: 'laugh', look: 1, pose: 'cover' }),
  cat: stillCat('peek', { mood: 'smug', look: -1 }),
  rider: live('chengGuo', {
    mood: 'happy',
    pose: 'sit',
    shadow: false,
    armsDo: ['hips', 'up'],
    holds: [undefined, ladle(110)],
    legsDo: [{ to: [-76, 10] }, { to: [76, 10] }],
  }),
  moon: stack(fill(ellipse(0, 0, 118), '#FFF3C4', { opacity: 0.2 }), prop('full-moon', 168)),
  ladder: at(ladder(), 0, 0),
  stool: stool({ width: 150, colour: '#B97A4E' }),
  ...changing({
    1: [
      // He looks the other way, and his bowl does not.
      live('boss', { ...dry('right', 'smug', 'cover'), look: -1, turns: 'left' }),
      live('boss', { pose: 'hold', face: merry, outfit: 'apron', holds: [undefined, prop('pot-of-food', 130)] }),
    ],
    2: [
      live('landlady', dry('left', 'doubt', 'hold', prop('abacus', 84))),
      live('landlady', { pose: 'up', face: merry, holds: [prop('full-moon', 70), prop('moon-cake', 70)] }),
    ],
    3: [
      live('duanAn', { ...dry('left', 'doubt', 'hold', prop('notebook', 74)), legsDo: ['stand', { to: [30, 50] }] }),
      live('duanAn', {
        pose: 'point',
        face: tipsy,
        look: 1,
        holds: [undefined, prop('magnifying-glass-tilted-left', 84)],
      }),
    ],
    4: [
      live('thief', { pose: 'eyes', mood: 'scared', tilt: 10 }),
      live('thief', { as: 'opera', wears: ['opera', 'operaRed'], pose: 'cheer', face: merry }),
    ],
    5: [
      live('doctor', dry('right', 'sad', 'hold', prop('mirror', 96), 30)),
      live('doctor', {
        pose: 'hold',
        face: tipsy,
        wears: ['glasses', 'stethoscope'],
        holds: [undefined, prop('watermelon', 116)],
      }),
    ],
    6: [
      live('jiaHao', { pose: 'sit', shadow: false, ...dry('right', 'smug', 'hold', prop('label', 88)) }),
      live('jiaHao', {
        pose: 'sit',
        shadow: false,
        armsDo: ['hips', 'up'],
        face: { ...tipsy, mouth: 'wail' },
        outfit: 'vest',
        legs: '#FFF6E3',
        holds: [undefined, prop('label', 96)],
      }),
    ],
    7: [
      // He smells it already.
      live('rider', { mood: 'love', look: -1, tilt: -16, armsDo: ['give', 'cheeks'] }),
      live('rider', { pose: 'floor', face: merry, look: 1 }),
    ],
    8: [
      live('heManyi', { mood: 'angry', look: 1, armsDo: ['hold', 'cheeks'], holds: [mosquito(92), undefined] }),
      live('heManyi', { pose: 'cheeks', face: merry, holds: [undefined, mosquito(66)] }),
    ],
    9: [
      live('zhongLi', dry('left', 'calm', 'hold', prop('balance-scale', 96), 30)),
      live('zhongLi', { pose: 'bow', face: { eyes: 'shut', mouth: 'wail', signs: ['tears', 'blush'] } }),
    ],
    10: [
      live('grandpa', { pose: 'sit', ...dry('left', 'doubt', 'hold', prop('chess-pawn', 70)) }),
      live('grandpa', {
        pose: 'sit',
        armsDo: ['hips', 'hold'],
        face: { eyes: 'shut', mouth: 'frown', brow: -16, signs: ['tears', 'blush'] },
        holds: [undefined, prop('chess-pawn', 96)],
      }),
    ],
  }),
});

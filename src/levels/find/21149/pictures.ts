/** The clerk who counts the clouds is one short, and down here it is market day. */
import {
  anchors,
  at,
  bin,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  INK,
  line,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  poster,
  prop,
  puddle,
  put,
  rod,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * A cloud about 200 wide at size 1, with its flat foot 26 below the origin. It is scaled first and
 * placed afterwards, so x and y stay in the units of the caller: at size 0.5 the foot lies 13
 * below y. The same outline is written out again in `gap` and as the first of `BITES`; the three
 * have to change together, or the cloud no longer fits its hole.
 */
const puff = (x: number, y: number, size: number, colour = '#FFFFFF'): Drawing =>
  at(
    cel('M-70,26C-100,26 -104,-12 -74,-16C-76,-48 -34,-58 -18,-38C-4,-66 48,-60 50,-26C84,-34 104,4 80,26z', colour),
    x,
    y,
    { scale: size },
  );
/**
 * The stick is drawn twice, dark at 11 and light at 5, which leaves an edge of 3 on either side.
 * The puff's foot comes to about 10, just where the stick begins.
 */
const floss = (colour: string) =>
  stack(line('M0,10V74', '#3D2436', 11), line('M0,10V74', '#FFF6E3', 5), puff(0, -6, 0.62, colour));
/**
 * The frame and sill are the same in both states, so the rule that hides `window` and shows
 * `window2` seems to move nothing but the leaves. Open, they stand beside the frame, from 60 to
 * 100 on either side, and leave the middle free for what is found there.
 */
const shutters = (open: boolean) =>
  stack(
    cel(roundRect(-58, -62, 116, 124, 6), open ? '#7A5A8C' : '#B9784A'),
    open
      ? [cel(roundRect(-100, -64, 40, 128, 5), '#C98A4E'), cel(roundRect(60, -64, 40, 128, 5), '#C98A4E')]
      : [
          line(
            'M0,-62V62M-46,-40H-12M-46,-20H-12M-46,0H-12M-46,20H-12M12,-40H46M12,-20H46M12,0H46M12,20H46',
            '#8A5A3C',
            6,
          ),
        ],
    cel(roundRect(-70, 60, 140, 16, 5), '#FFF6E3'),
  );
/**
 * Drawn around its middle, so that the four copies beside the pillow of picture 7 can be turned
 * without leaving their places.
 */
const feather = stack(
  cel('M-4,30C-22,8 -16,-20 6,-32C20,-10 16,16 -4,30z', '#FFFFFF', { line: 4 }),
  line('M-2,26Q0,-4 5,-22', '#D9D3EC', 3),
);
/**
 * The roof comes second and reaches 10 below the top of the wall, which hides the seam. Both
 * windows, and find 2 behind them, have spots of their own in scene.ts with the same x of 196;
 * they do not follow when the house is moved.
 */
const house = stack(
  cel(roundRect(-140, -110, 280, 220, 4), '#FFF1DA', { inside: fill(roundRect(-140, 70, 280, 40, 0), '#CFC3D6') }),
  cel('M-176,-100L-130,-170H130L176,-100z', '#6E7FA8', {
    inside: line(
      'M-120,-170L-150,-100M-70,-170L-86,-100M-20,-170L-24,-100M30,-170L36,-100M80,-170L100,-100M124,-170L160,-100',
      '#55658C',
      6,
    ),
  }),
);

/** Where one is missing. */
const gap = line(
  'M-70,26C-100,26 -104,-12 -74,-16C-76,-48 -34,-58 -18,-38C-4,-66 48,-60 50,-26C84,-34 104,4 80,26z',
  '#5F8FC4',
  5,
  {
    dash: '12 10',
  },
);
/** The missing cloud as it is eaten, from right to left. */
const BITES = [
  'M-70,26C-100,26 -104,-12 -74,-16C-76,-48 -34,-58 -18,-38C-4,-66 48,-60 50,-26C84,-34 104,4 80,26z',
  'M-70,26C-100,26 -104,-12 -74,-16C-76,-48 -34,-58 -18,-38C-4,-66 48,-60 50,-30Q34,-24 46,-12Q28,-4 42,10Q28,14 34,26z',
  'M-70,26C-100,26 -104,-12 -74,-16C-76,-48 -34,-58 -18,-38Q-8,-54 6,-54Q-8,-42 8,-32Q-8,-20 8,-8Q-8,2 6,12Q-4,18 0,26z',
  'M-70,26C-100,26 -104,-12 -74,-16C-74,-36 -60,-46 -46,-48Q-56,-36 -44,-26Q-56,-14 -42,-4Q-54,8 -44,26z',
];
/**
 * Spread into `girl` and `wet`, so that she is the same child from behind and from the front.
 */
const GIRL: PersonOptions = { sex: 'f', age: 'child', hair: 'twin', outfit: 'dress' };
/**
 * Shared by `clerk` and `reports`, which add mood, arms and what he holds.
 */
const CLERK: PersonOptions = { outfit: 'robe', colour: '#3F6FB8', hair: 'topknot', wears: ['goatee', 'hat'] };

/**
 * Kept as one constant because it is read twice: `anchors` works out the mouth from it and
 * `person` draws the man. With different options for the two, the foam would miss his face. The
 * undefined entries keep the second arm and hand in their places in the lists.
 */
const SHAVING: PersonOptions = {
  hair: 'short',
  outfit: 'tee',
  colour: '#7FB069',
  mood: 'doubt',
  look: 1,
  armsDo: [{ to: [-84, 262] }, undefined],
  holds: [prop('razor', 66), undefined],
  shadow: false,
};
/**
 * The anchor counts upwards while drawings count downwards, so picture 6 negates its y: a mouth at
 * 0, 200 would put the foam at 0, -200.
 */
const { mouth } = anchors(SHAVING);
/**
 * The origin is the mouth: the large puff hangs below it as a beard, and the two small ones sit to
 * the left and right as a moustache.
 */
const foam = stack(puff(0, 32, 0.66), puff(-28, 4, 0.32), puff(24, 3, 0.34));

/**
 * The cheeks come first, so that the white mass overlaps their inner edges, and the open mouth
 * goes on top of both. `wet` lays this over her face, 26 lower.
 */
const stuffed = stack(
  [-52, 52].map((x) => cel(ellipse(x, -4, 25, 22), '#FFC2AE', { line: 3 })),
  cel(
    'M-46,8Q-56,-14 -34,-16Q-26,-30 -12,-18Q0,-28 12,-18Q26,-30 34,-16Q56,-14 46,8Q48,30 24,28Q10,42 -4,30Q-22,42 -30,26Q-48,28 -46,8z',
    '#FFFFFF',
    { line: 4, shade: '#D9E4F5' },
  ),
  cel(ellipse(0, 2, 11, 8), '#A8324A', { line: 3.5 }),
);
/**
 * In `reports` this card hangs at -290, so its lower edge at about -220 covers the end of the pole
 * at -230.
 */
const forecast = stack(
  cel(roundRect(-92, -70, 184, 140, 10), '#FFF6E3'),
  prop('cloud-with-rain', 66, { y: -26 }),
  at(words('局部小雨', 38, { colour: '#3F6FB8' }), 0, 38),
);

/**
 * The map over `BITES` makes `floss0` to `floss3`, which scene.ts turns into the children of
 * `floss`. Their order counts, since `bite` in index.ts shows child floor(bites / 3), at most the
 * last: three bites show `floss1`, nine show `floss3`, and twelve still do. The drops are
 * scattered by remainders, so they fall alike every time, ten to a row: for i = 13, x is 268 + 96
 * + 3 = 367 and y is 700 + 82 + 3 = 785.
 */
export default pictures('f21149', {
  bg: scene(
    place('village', { time: 'day', things: 'none', without: ['well'] }),
    put(house, 196, 310),
    // The market steps back: what counts is the hole in the sky, and who stands below it.
    put(fill('M-20,-20H1020V800H-20z', '#FFFFFF', { opacity: 0.4 }), 0, 0),
    put(at(stack(gap, at(words('缺1', 50, { colour: '#5F8FC4' }), 0, 2)), 0, 0, { scale: 1.5 }), 668, 178),
    put(stack(rod('M-126,0H136', '#C98A4E', 9), rod('M-122,0V300M132,0V300', '#C98A4E', 11)), 400, 188),
  ),
  counter: stack(
    cel(path`M180,505h20v130h-20zM520,505h20v130h-20z`, '#A8673A'),
    cel(path`M160,500H560V560Q500,584 460,560T360,560T260,560T160,560z`, '#E8455E', {
      inside: line('M150,540H570', '#FFC9D2', 7),
    }),
    cel(roundRect(150, 488, 420, 22, 6), '#D99A57'),
  ),
  tofu: stack(
    cel(roundRect(-30, -20, 60, 40, 6), '#FFFDF2', { shade: '#E9DFC8' }),
    cel(ellipse(0, 24, 44, 8), '#7CC7E8'),
  ),
  pebbles: stack([-34, 4, 38].map((x, i) => cel(ellipse(x, (i % 2) * -10, 27, 17), '#F2F0F7', { shade: '#C9C3DA' }))),
  ...Object.fromEntries(
    BITES.map((way, i) => [
      `floss${i}`,
      stack(rod('M0,30V230', '#FFF6E3', 11), at(cel(way, '#FFFFFF', { shade: '#D9E4F5' }), 0, -20, { scale: 1.7 })),
    ]),
  ),
  /** From behind: the largest thing in the picture, and nobody asks her. */
  girl: guest('小姑娘', { ...GIRL, back: true, armsDo: [{ to: [-84, 190] }, undefined] }),
  /** It rains where it was eaten. */
  rain: scene(
    place('village', { size: 'full', time: 'day', things: 'none', without: ['well'] }),
    put(at(gap, 0, 0, { scale: 2.4 }), 440, 600),
    put(at(cel(BITES[2] ?? '', '#FFFFFF', { shade: '#B9C9E4' }), 0, 0, { scale: 2.4 }), 440, 600),
    put(puddle(330), 420, 1300),
  ),
  drops: stack(
    Array.from({ length: 70 }, (_, i) =>
      line(
        path`M${268 + (i % 10) * 32 + ((i * 7) % 11)},${700 + Math.floor(i / 10) * 82 + ((i * 31) % 50)}v36`,
        '#4FA9E8',
        8,
      ),
    ),
  ),
  /** Her mouth is full of it, and some is still around it. */
  wet: guest('小姑娘', {
    ...GIRL,
    face: { eyes: 'arc', mouth: 'small' },
    bears: { face: at(stuffed, 0, 26) },
    armsDo: [{ to: [-104, 230] }, { to: 'belly' }],
    holds: [
      stack(rod('M0,30V-74', '#FFF6E3', 9), at(cel(BITES[3] ?? '', '#FFFFFF', { shade: '#D9E4F5' }), 44, -84)),
      undefined,
    ],
  }),
  reports: guest('小吏', {
    ...CLERK,
    mood: 'smug',
    look: -1,
    armsDo: [{ to: [-120, 190], points: true }, { to: [84, 250] }],
    holds: [undefined, stack(rod('M0,30L-30,-230', '#C98A4E', 11), at(forecast, -44, -290, { turn: -5 }))],
  }),
  clerk: guest('小吏', {
    ...CLERK,
    mood: 'doubt',
    look: -1,
    armsDo: [{ to: [-104, 286] }, undefined],
    holds: [prop('magnifying-glass-tilted-left', 90), undefined],
  }),
  master: guest('棉花糖师傅', {
    age: 'old',
    hair: 'bald',
    outfit: 'apron',
    mood: 'happy',
    look: -1,
    wears: ['moustache'],
  }),
  tan: stack(
    cel(roundRect(-120, 0, 230, 110, 10), '#FF8FB0'),
    at(words('棉花糖', 42, { colour: '#FFFFFF' }), -4, 58),
    cel(roundRect(-130, -14, 250, 24, 8), '#FFF6E3'),
  ),
  cloud: puff(0, 0, 1.04, '#DCEFFC'),
  window: shutters(false),
  window2: shutters(true),
  trash: bin({ colour: '#5CA98C' }),
  trash2: bin({ colour: '#5CA98C', open: true }),
  banner: poster(
    '#7CC7E8',
    'plain',
    [line('M0,0V96', '#FFF6E3', 9), 150, 100],
    [puff(0, 0, 1.3), 150, 86],
    [stack(fill(ellipse(-10, 0, 5) + ellipse(16, 0, 5), '#3D2436'), line('M-4,12q7,7 14,0', '#3D2436', 4)), 150, 82],
    [prop('magnifying-glass-tilted-left', 74), 246, 126],
  ),
  1: stack(prop('ewe', 116), puff(10, 42, 0.5)),
  2: prop('rabbit', 92),
  3: stack(at(floss('#FFC2DA'), -30, 0), at(floss('#FFFFFF'), 30, -8)),
  4: stack(
    cel('M-46,-20Q0,-40 44,-26Q58,4 42,26Q0,36 -44,24Q-58,0 -46,-20z', '#F2EBDD', {
      inside: fill(ellipse(12, 2, 18, 10), '#E0D0A8'),
    }),
    line('M-30,-30l-8,-12M30,-32l8,-10', '#D9CDB8', 5),
  ),
  5: stack(
    [-40, 0, 40].map((x) => cel(`M${x - 24},0Q${x - 24},-34 ${x},-34Q${x + 24},-34 ${x + 24},0z`, '#FFFFFF')),
    cel(roundRect(-74, -4, 148, 34, 8), '#E0AA6C', {
      inside: line('M-50,-4V30M-20,-4V30M10,-4V30M40,-4V30', '#B9784A', 4),
    }),
    cel(roundRect(-74, 28, 148, 30, 8), '#D99A5C'),
    line('M-38,-44q-14,-14 0,-28t0,-28M-8,-44q-14,-14 0,-28t0,-28', INK, 15),
    line('M-38,-44q-14,-14 0,-28t0,-28M-8,-44q-14,-14 0,-28t0,-28', '#FFFFFF', 8),
  ),
  /** Half shaved: what is white hangs on his mouth. */
  6: stack(at(stack(person(SHAVING), at(foam, mouth[0], -mouth[1])), 0, 118, { scale: 0.62 })),
  7: stack(
    cel('M-44,-52H44Q54,0 40,44Q0,56 -40,44Q-54,0 -44,-52z', '#FFF6E3', {
      inside: fill('M4,-10L40,6L28,44L-6,30z', '#FFFFFF'),
    }),
    line('M4,-10L16,6L8,14L28,20', INK, 4),
    [
      [40, 44, -30],
      [64, 10, 20],
      [20, 78, 60],
      [66, 80, 10],
    ].map(([x = 0, y = 0, turn = 0]) => at(feather, x, y, { turn, scale: 0.8 })),
  ),
  8: cel('M-86,-46H86V36Q0,50 -86,36z', '#FFFFFF', {
    inside: stack(fill(ellipse(24, 6, 34, 22), '#FFF0A8'), line('M-30,-60V60M30,-60V60M-86,-4H86', '#D9D3EC', 5)),
  }),
  9: prop('popcorn', 92),
  10: stack(
    prop('dog', 104),
    puff(-30, -10, 0.34),
    puff(10, 14, 0.3),
    puff(-16, 30, 0.26),
    cel('M-74,24H74L60,70H-60z', '#7CC7E8'),
    puff(30, 24, 0.3),
  ),
  11: stack(
    prop('birthday-cake', 92),
    cel(roundRect(-60, 46, 120, 16, 4), '#C98A4E'),
    cel('M-46,62h14v40h-14zM32,62h14v40h-14z', '#A8673A'),
  ),
  12: stack(rod('M0,20V70', '#FFF6E3', 9), at(cel(BITES[1] ?? '', '#FFFFFF'), 0, 0, { scale: 0.62 })),
});

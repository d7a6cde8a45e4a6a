/** First day of term, seen over the teacher's bun: six posts in one classroom, four of them invented with great care. */
import {
  at,
  C,
  card,
  cel,
  clock,
  type Drawing,
  ellipse,
  fill,
  framed,
  INK,
  LOOKS,
  ladle,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  portrait,
  prop,
  rod,
  roundRect,
  small,
  stack,
  vapour,
  words,
} from '../../../../kit/index.ts';

/**
 * Spread before a pupil's own look, so that a look may still change the age or the clothes.
 */
const UNIFORM: PersonOptions = { age: 'child', outfit: 'school' };
/**
 * A fixed pair of garment and colour, shared by the pupils, the bearers and the teacher when she
 * is carried.
 */
const SASH = ['sash', '#E0453A'] as const;
/**
 * The list of clothes is built again after the look is spread; otherwise the look's own list would
 * replace the sash. Pupil 9 thus wears the rain hood and the sash, and a look without clothes gets
 * the sash alone.
 */
const pupil = (look: PersonOptions, thing: Drawing) =>
  portrait({ ...UNIFORM, ...look, wears: [...(look.wears ?? []), SASH] }, thing);
/** At their post they stand on their own feet, 100 × 150. */
const W = 232;
/**
 * 348 to 232 is the same as 150 to 100, a factor of 2.32. Change both together, or the figures no
 * longer fit their shape on the post.
 */
const H = 348;
/**
 * The frame reaches from x -116 to 116 and from y -340 to 8, which leaves 8 below the feet at 0.
 * The empty post uses it too, so nothing jumps when one picture takes the place of another.
 */
const standsThere = (drawing: Drawing) => framed(drawing, -W / 2, -H + 8, W, H);
/**
 * The thing is second in its list because the second arm is the one that waves. The mood is set
 * after the look and replaces it: shy pupil 6 laughs here, while pupil 7 sleeps on.
 */
const onDuty = (look: PersonOptions, thing: Drawing) =>
  standsThere(
    person({
      ...UNIFORM,
      ...look,
      wears: [...(look.wears ?? []), SASH],
      armsDo: [undefined, 'wave'],
      holds: [undefined, thing],
      mood: look.mood === 'sleep' ? 'sleep' : 'laugh',
    }),
  );

/** Two carry what they would like to be good at; what they are made for shows elsewhere, and they hold it once they are there. */
const PUPILS: Readonly<Record<number, readonly [look: PersonOptions, thing: Drawing, tool?: Drawing]>> = {
  2: [{ sex: 'f', hair: 'bob', mood: 'talk' }, prop('alarm-clock', 60)],
  3: [{ hair: 'crew', mood: 'smug', wears: ['bandage'] }, prop('light-bulb', 62), prop('straight-ruler', 66)],
  4: [{ hair: 'short', weight: 0.9, mood: 'love' }, ladle(80)],
  5: [{ hair: 'fringe', mood: 'happy' }, prop('chopsticks', 64)],
  6: [{ hair: 'tuft', hairColour: '#5FB84A', mood: 'shy' }, prop('straight-ruler', 62), prop('bucket', 60)],
  7: [{ hair: 'spiky', mood: 'sleep' }, prop('flashlight', 62)],
  8: [{ sex: 'f', hair: 'tail', hairColour: 'red', mood: 'scared' }, prop('teddy-bear', 64)],
  9: [{ sex: 'f', hair: 'bun', wears: [['rainHood', '#FFCB3D']], mood: 'laugh' }, prop('umbrella', 62)],
  10: [{ sex: 'f', hair: 'twin', wears: ['flower'], mood: 'wink' }, prop('tulip', 60)],
  11: [{ ...LOOKS.chengGuo, mood: 'laugh' }, prop('magnifying-glass-tilted-left', 64)],
  12: [{ sex: 'f', hair: 'long', hairColour: 'chestnut', face: { eyes: 'half' } }, prop('telescope', 66)],
  13: [{ sex: 'f', hair: 'curly', wears: ['glasses'], mood: 'doubt' }, prop('eyes', 56)],
};

/**
 * The pot is drawn last to hide the foot of the stem. A fresh stem is straight with its flower at
 * -126; a dry one bends to the right, and the flower hangs at -92, turned by 120. The pot's bottom
 * lands at y 44, on the bench that the room draws from 40 to 56.
 */
const potted = (x: number, isFresh: boolean) =>
  at(
    stack(
      isFresh
        ? stack(rod('M0,0V-112', '#5DB65A', 7), at(prop('sunflower', 66), 0, -126))
        : stack(rod('M0,0V-96Q4,-130 34,-112', '#8FA84E', 7), at(prop('sunflower', 60), 42, -92, { turn: 120 })),
      cel('M-30,-44H30L22,0H-22z', '#D9703F'),
    ),
    x,
    44,
  );
/**
 * Dry and fresh share the pots' spots and the frame of the wall, so fading one out and the other
 * in changes the flowers only. The pots span x -346 to 24, within the bench from -366 to 44.
 */
const sill = (isFresh: boolean) =>
  framed(stack([-316, -212, -108, -6].map((x) => potted(x, isFresh))), -500, -400, 1000, 800);
/**
 * The table comes after the child and covers part of the slumped body, so the child seems to sit
 * behind it.
 */
const sleeper = stack(
  at(small(person({ ...UNIFORM, hair: 'crew', pose: 'slump', mood: 'sleep', shadow: false }), 0.6), 0, 8),
  cel(roundRect(-70, -84, 140, 18, 5), '#E0A860'),
  rod('M-56,-64V6M56,-64V6', '#B9B4CC', 8),
);
/**
 * Painted from back to front. The wall runs down to -150 behind the green band, which starts at
 * -236, and the floor begins at -130 where the band ends. The two outer floor lines spread from
 * 160 to 330 on either side to give depth. The door reaches 14 below the edge of the floor and so
 * has to come after it, as do the sleeper and the bench.
 */
const room = stack(
  fill('M-500,-400H500V-150H-500z', '#FBEFD2'),
  fill('M-500,-236H500V-130H-500z', '#A8D5B5'),
  line('M-500,-236H500', '#7FB893', 8),
  fill('M-500,-130H500V400H-500z', '#DDA873'),
  line(
    'M-500,-130H500M-500,-40H500M-500,70H500M-500,200H500M-160,-130L-330,400M160,-130L330,400M0,-130V400',
    '#C48F5C',
    5,
  ),
  // The door with its marks, and the light switch that nobody reaches.
  cel('M262,-340H374V-116H262z', '#8A5A3C', { inside: fill('M276,-326H362V-110H276z', '#6FA8C9') }),
  line('M256,-300h-26M256,-270h-16M256,-240h-26M256,-210h-16M256,-180h-26M256,-150h-16', INK, 5),
  rod('M254,-330V-120', '#F2C94C', 8),
  cel(roundRect(66, -330, 38, 50, 5), '#FFFFFF', { inside: fill(roundRect(78, -318, 14, 24, 3), '#8A84A6') }),
  at(sleeper, -308, -112),
  cel(roundRect(-366, 40, 410, 16, 4), '#F2C98A'),
  rod('M-350,58V84M28,58V84', '#C98A4E', 10),
);
/**
 * The soup is as wide as the rim, 58 to each side, and centred on its height of -64, so it must
 * follow the body to cover the straight upper edge.
 */
const pot = stack(
  cel('M-58,-64H58L50,12H-50z', '#C9D0E0', { inside: line('M-56,-20H56', '#9AA3BC', 5) }),
  cel(ellipse(0, -64, 58, 15), '#F2B45C'),
  rod('M-58,-44h-22v22M58,-44h22v22', '#8A84A6', 8),
  vapour(50, 2),
);
/**
 * The order matters: desk, books, teacher, glasses, hands. She stands at y 846, far below the
 * frame's end at 400, so only her upper part is seen from behind. The glasses come after her
 * because they lie on her hair, and the hands last, over the desk. Books rise by 19 and shift by
 * (k * 7) % 12, that is 0, 7, 2 and 9, for an untidy pile; adding i starts the second pile with
 * another colour.
 */
const desk = stack(
  cel('M-520,262H520V420H-520z', '#A9744E', { inside: line('M-500,276H500', '#C98F63', 7) }),
  [-300, 262].map((x, i) =>
    [0, 1, 2, 3].map((k) =>
      cel(
        roundRect(x - 56 + ((k * 7) % 12), 240 - k * 19, 112, 18, 3),
        [C.blue, '#FFF6E3', '#FF9CB5', '#8FD07A'][(k + i) % 4] ?? '',
      ),
    ),
  ),
  // She has looked everywhere but there.
  at(
    person({
      ...LOOKS.teacher,
      wears: [],
      back: true,
      turns: 'left',
      mood: 'doubt',
      shadow: false,
    }),
    0,
    846,
    { scale: 1.66 },
  ),
  at(prop('glasses', 148), 34, 176, { turn: -14 }),
  // Her hands pat the desk.
  [-1, 1].map((side) =>
    stack(
      rod(path`M${side * 250},420L${side * 196},318`, '#FFE3EC', 52),
      cel(ellipse(side * 186, 296, 36, 28), '#FBC9A0'),
      line(path`M${side * 196 - 12},276v16M${side * 196 + 4},274v16`, INK, 4),
    ),
  ),
);

/** She wants to take her marking along: both hands reach for it. */
const carried = stack(
  cel(roundRect(-118, -370, 236, 300, 28), '#C9652F', { inside: line('M-60,-370V0M0,-370V0M60,-370V0', '#A34E20', 8) }),
  rod('M-104,-110V10M104,-110V10', '#A34E20', 20),
  cel(roundRect(-124, -126, 248, 30, 12), '#E08A4A'),
  at(
    person({
      ...LOOKS.teacher,
      wears: [SASH],
      mood: 'cry',
      pose: 'sit',
      look: 1,
      leans: 7,
      shadow: false,
      armsDo: [{ to: [-100, 128] }, { to: [150, 262] }],
      holds: [undefined, prop('pencil', 70)],
    }),
    0,
    6,
    { scale: 1.06 },
  ),
  cel(roundRect(-190, 2, 380, 26, 8), '#F2C98A'),
  rod('M-84,-366V-420M84,-366V-420', '#A34E20', 14),
  at(plaque('下班委员', 48, { colour: '#E0453A', ink: '#FFFFFF', line: 7 }), 0, -446),
);
/** They march out with her, the pole on their shoulders, and no two of them alike. */
const BEARERS: readonly PersonOptions[] = [
  { ...PUPILS[10]?.[0], mood: 'laugh' },
  { ...PUPILS[4]?.[0], weight: 1, mood: 'angry' },
  { ...PUPILS[9]?.[0], mood: 'wink' },
  { ...PUPILS[7]?.[0], mood: 'sleep', tilt: 8 },
];
/**
 * Height of the pole, used for the rod and for the hands on it, so that they move together.
 */
const POLE = -136;
/**
 * Four bearers stand 178 apart around 0, at -267, -89, 89 and 267; the 1.5 is half of their last
 * index and must change with their number. The shadows are drawn first and by hand, so the figures
 * have theirs switched off. The hands come after the pole and seem to grip it. They sit 48 to the
 * left of each bearer, where the arm's -44 ends at a scale of 1.1.
 */
const litter = stack(
  BEARERS.map((_, i) => fill(ellipse((i - 1.5) * 178, -10, 66, 11), INK, { opacity: 0.3 })),
  BEARERS.map((look, i) =>
    at(
      person({
        ...UNIFORM,
        ...look,
        side: 'left',
        legsDo: [{ to: [-34, 12] }, { to: [30, 0] }],
        wears: [...(look.wears ?? []), SASH],
        armsDo: [undefined, { to: [-44, 142] }],
        shadow: false,
      }),
      (i - 1.5) * 178,
      0,
      { scale: 1.1 },
    ),
  ),
  rod(path`M-420,${POLE}H420`, '#E0A860', 20),
  BEARERS.map((_, i) =>
    at(
      stack(cel(ellipse(0, 0, 22, 20), '#FBCBA6'), line('M-7,-12v12M5,-12v12', INK, 4)),
      (i - 1.5) * 178 - 48,
      POLE - 4,
    ),
  ),
);
/**
 * The table top starts at 0 and the books grow upwards by 30 each, the eighth with its top at
 * -240. The shift of (k * 13) % 24 stays between 0 and 19, so the pile looks crooked but keeps
 * over the table. The sign comes last, or the books would cover it.
 */
const homework = stack(
  cel('M-130,0H130V24H-130z', '#E0A860'),
  rod('M-104,24V210M104,24V210', '#8A5A3C', 12),
  [0, 1, 2, 3, 4, 5, 6, 7].map((k) =>
    cel(
      roundRect(-80 + ((k * 13) % 24), -k * 30 - 30, 150, 29, 4),
      [C.blue, '#FFF6E3', '#FF9CB5', '#8FD07A'][k % 4] ?? '',
    ),
  ),
  at(plaque('作业', 40, { colour: '#FFF3A8' }), 0, -110),
);

/**
 * The wall, the desk, both rows of flowers and the lamp share one frame of 1000 by 800, so they
 * can be laid over each other without being placed anew. A pupil has three pictures: the bare id,
 * sits for a post taken too early, and done for the right one. Without a tool of their own they
 * keep the same thing in all three; pupil 3 sits with a light bulb and is done with a ruler.
 */
export default pictures('f22506', {
  wall: framed(room, -500, -400, 1000, 800),
  pot,
  desk: framed(desk, -500, -400, 1000, 800),
  dry: sill(false),
  fresh: sill(true),
  glow: fill(ellipse(0, 0, 150, 110), '#FFF3A0', { opacity: 0.55 }),
  /** It is eight in the morning, and the lamp is on. */
  lit: framed(
    stack(
      line('M0,-400V-316', INK, 7),
      cel('M-44,-284Q-40,-322 0,-324Q40,-322 44,-284z', '#7A6BD0'),
      cel(ellipse(0, -278, 20, 18), '#FFE45E', { line: 4 }),
      at(clock({ size: 84, hour: 8 }), -196, -300),
    ),
    -500,
    -400,
    1000,
    800,
  ),
  ...Object.fromEntries(
    Object.entries(PUPILS).flatMap(([id, [look, thing, tool = thing]]) => [
      [id, pupil(look, thing)],
      [`sits${id}`, onDuty(look, thing)],
      [`done${id}`, onDuty(look, tool)],
    ]),
  ),
  /** What is wrong there says enough. */
  nobody: standsThere(fill(ellipse(0, -14, 58, 15), INK, { opacity: 0.14 })),
  principal: person({ as: 'clerk', age: 'old', hair: 'receding', wears: ['glasses'], mood: 'shy' }),
  eraser: stack(cel(roundRect(-36, -14, 72, 16, 4), '#8A5A3C'), cel(roundRect(-36, 0, 72, 16, 4), '#FFFFFF')),
  five: ownScreen(
    fill('M0,0H1000V1080H0z', '#6C6AA0'),
    fill('M0,1000H1000V1750H0z', '#6E5A70'),
    line('M0,1000H1000M0,1130H1000M0,1280H1000', '#5A4860', 7),
    fill('M0,760H1000V1000H0z', '#5C5A90'),
    line('M0,760H1000', '#504E84', 8),
    cel(roundRect(560, 560, 300, 190, 10), '#3F7D68', { line: 7 }),
    at(words('明天见', 32, { colour: '#E8F5EC' }), 638, 712),
    // The last light falls in through the door.
    fill('M170,1010H350L760,1360H60z', '#FFB070', { opacity: 0.35 }),
    // The door stands open: a path, a gate, and the evening.
    cel('M170,520H350V1010H170z', '#FFA56B', {
      inside: stack(
        fill(ellipse(262, 790, 52), '#FFE08A'),
        fill('M170,830Q260,806 350,830V1010H170z', '#7FA86A'),
        fill('M246,826H278L350,1010H180z', '#F2D9A8'),
        line('M222,836V772H302V836M182,842H222M302,842H350M182,822H222M302,822H350', '#6E4A5C', 8),
      ),
    }),
    cel('M170,520L128,490V1050L170,1010z', '#8A5A3C'),
    line('M170,1010V520H350V1010', '#FFF6E3', 12),
    at(plaque('放学', 30, { colour: '#4E9A4A', ink: '#FFFFFF', line: 5 }), 260, 478),
    cel(ellipse(800, 500, 56), '#FFFFFF'),
    line('M800,500V462M800,500L819,531', INK, 8),
    at(homework, 790, 1010),
  ),
  carried,
  litter,
  finder: person({
    ...UNIFORM,
    ...LOOKS.chengGuo,
    mood: 'laugh',
    pose: 'sit',
    armsDo: ['wave'],
    holds: [prop('glasses', 110), undefined],
    wears: [SASH],
    shadow: false,
  }),
  banner: card.whole(
    '#2F6B58',
    person({ ...LOOKS.teacher, wears: [], mood: 'doubt', look: 1, shadow: false }),
    { x: 151, y: 420, scale: 1 },
    [prop('glasses', 84, { turn: -8 }), 151, 30],
  ),
});

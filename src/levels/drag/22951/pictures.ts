/** An album of fifty years ago on a dinner table: the ladder gets shorter, and so does what he needs it for. */
import {
  at,
  bust,
  C,
  cage,
  card,
  cel,
  centred,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  guest,
  INK,
  lantern,
  line,
  live,
  luckySign,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  polygon,
  prop,
  put,
  rod,
  roundRect,
  scene,
  shine,
  small,
  stack,
  stool,
  tiledRoof,
  words,
} from '../../../../kit/index.ts';

/**
 * The frame handed to framed for each photo; the white card inside it is 3 smaller on every side,
 * so its 4-wide outline stays within 126 by 142.
 */
const [W, H] = [126, 142];
const SEPIA = '#7A5A45';
/**
 * The ladder uprights in the photos, the long rails, the dinner poles and every other table stick
 * share this colour, which lets a viewer see them as the same wood.
 */
const RUNG = '#E0A765';
/**
 * The lowest rung lies at y 46 and the feet at 52, whatever the count, so a shorter ladder loses
 * height at its top. With 14 rungs the top is 42 - 100.8 = -58.8 and the highest rung -47.6; with
 * 1 rung the top is 34.8. The uprights are stroked twice, and the light stroke is thinner and
 * stops 1 short at both ends, which leaves a dark edge all round.
 */
const ladder = (rungs: number) => {
  const step = 7.2;
  const top = 42 - rungs * step;
  return stack(
    line(`M-15,${top}V52M15,${top}V52`, '#4A3428', 9),
    line(`M-15,${top + 1}V51M15,${top + 1}V51`, RUNG, 4.5),
    Array.from({ length: rungs }, (_, i) => line(`M-15,${46 - i * step}H15`, '#6B3A20', 3.8)),
  );
};
/**
 * Each T mirrors the control point before it, so the one at 30,-18 shapes the whole fruit:
 * mirrored about 28,6 it becomes 26,30, and so on round to the crown. Move it and every side
 * changes.
 */
const pomegranate = stack(
  line('M0,-40V-26', '#5F8F4A', 7),
  cel('M-8,-26l-4,-10 8,5 4,-8 4,8 8,-5 -4,10Q30,-18 28,6T0,32T-28,6T-8,-26z', '#E0453A'),
  fill(ellipse(8, 6, 9, 11), '#FFB0A0'),
);
/**
 * The pot comes second so that it covers the lower part of the flower from y 8 down.
 */
const flowerpot = stack(prop('hibiscus', 62, { y: -18 }), cel('M-26,8H26L18,46H-18z', '#C9683E'));
const doorLock = stack(cel(ellipse(0, -10, 20), '#C98A4E'), rod(ellipse(0, 8, 20), '#F2C14E', 6, { line: 3.5 }));
/**
 * The roof goes first, because the shaft, from y -30 to 26, has to hide the ridge at y 6 that it
 * stands on.
 */
const chimney = stack(
  cel('M-60,40L0,6L60,40z', '#8A5A4A'),
  cel(roundRect(-16, -30, 32, 56, 3), '#B8563F', { inside: line('M-20,-10H20M-20,8H20', '#8A3A2A', 4) }),
  fill([ellipse(4, -44, 13, 10), ellipse(18, -58, 16, 12)].join(''), '#FFFFFF'),
);
/** What he says he has to reach, by the rungs that are left. */
const REASONS: Readonly<Record<number, Drawing>> = {
  14: chimney,
  13: prop('cat', 60),
  12: prop('nest-with-eggs', 60),
  11: prop('kite', 60),
  10: lantern({ size: 60 }),
  9: pomegranate,
  8: prop('socks', 60),
  7: luckySign(),
  6: cage(130),
  5: doorLock,
  4: flowerpot,
  3: prop('chicken', 60),
  2: prop('watermelon', 60),
  1: prop('mans-shoe', 60),
};
/**
 * Fewer rungs mean a later evening, so he grows up as the count falls. At 10 he still has spiky
 * hair and the vest but is already happy; at 9 he changes to short hair and a white shirt; from 4
 * down he is in love. The scene before dinner and the banner both ask for 12, the shy boy in the
 * vest.
 */
const he = (rungs: number): PersonOptions => ({
  hair: rungs > 9 ? 'spiky' : 'short',
  hairColour: '#4A3428',
  outfit: rungs > 9 ? 'vest' : 'shirt',
  colour: rungs > 9 ? undefined : '#FFFFFF',
  mood: rungs > 10 ? 'shy' : rungs > 4 ? 'happy' : 'love',
  look: 1,
  shadow: false,
});
/**
 * Chosen by rungs % 4. Evenings that follow each other differ by one rung, and photos above each
 * other in the rows of five differ by five, so neither pair gets the same sky: 14 takes the third
 * colour, 13 the second, 9 the second again but under 14.
 */
const SKIES = ['#F3D9A8', '#DDE0B4', '#F0C8A0', '#C9DCC8'];
/**
 * Zero rungs takes the other branch: two bare uprights set wide apart, with him larger between
 * them and a bouquet instead of something to reach. Otherwise the thing hangs 6 above the ladder's
 * top, but no higher than -32, since a box 62 high centred there begins at -63, just inside the
 * window's edge at -64. That limit holds from 14 down to 10 rungs; at 9 the thing sits at -28.8
 * and sinks with the ladder from then on.
 */
const day = (rungs: number) => {
  const reason = REASONS[rungs];
  const top = 42 - rungs * 7.2;
  const inside = stack(
    fill(roundRect(-54, -64, 108, 122, 0), SKIES[rungs % 4] ?? SEPIA),
    fill(roundRect(-54, 42, 108, 18, 0), '#C79A68'),
    rungs
      ? [
          at(ladder(rungs), 16, 0),
          reason && at(fit(reason, 62, 62), 20, Math.max(top - 6, -32)),
          at(small(bust(he(rungs), 60), 0.27), -32, 47),
        ]
      : [
          line('M-38,-52V52M38,-52V52', '#4A3428', 9),
          line('M-38,-51V51M38,-51V51', RUNG, 4.5),
          at(small(bust(he(0), 60), 0.44), 0, 47),
          prop('bouquet', 44, { x: 20, y: 30, line: 3 }),
        ],
  );
  // One shape serves as clip, sepia wash and outline, so the three stay aligned. It ends at y 52,
  // where the ladder's feet end, while the ground is painted on to 60 and cut off here.
  const window_ = roundRect(-54, -64, 108, 116, 0);
  return framed(
    stack(
      cel(roundRect(-W / 2 + 3, -H / 2 + 3, W - 6, H - 6, 3), '#FFF6E3', { line: 4 }),
      clipTo(inside, window_),
      fill(window_, SEPIA, { opacity: 0.1 }),
      line(window_, '#5A3F30', 3),
    ),
    -W / 2,
    -H / 2,
    W,
    H,
  );
};
/**
 * Photo ids in the order of the evenings; the index counts, not the id. Index 10 is id 14, which
 * gets 14 - 10 = 4 rungs, the flowerpot and the diary entry at index 10. The same order stands in
 * the grid of scene.ts, and the photos count 14 - i just as rungsOn does for the backs, so a
 * change to one has to be made in the others.
 */
const DAYS = [4, 13, 12, 11, 10, 9, 8, 7, 6, 5, 14, 3, 2, 1, 15];
/**
 * The right angle lies at the origin, so quarter turns of 0, 90, 180 and 270 point the two legs
 * inward at the four corners of a slot, starting at the upper left.
 */
const corner = (x: number, y: number, turn: number) => at(fill('M0,0H26L0,26z', '#5A3F30'), x, y, { turn });
/** What grandma wrote down on each evening: never what he came for. */
const DIARY: readonly (readonly [string, string])[] = [
  ['', ''],
  ['它自己', '会下来'],
  ['又不是', '他下的'],
  ['断了线', '还不走'],
  ['大白天', '点什么'],
  ['它先笑', '咧了嘴'],
  ['还滴着', '水呢'],
  ['越扶', '越歪'],
  ['见了他', '喊姐夫'],
  ['拍半天', '没开'],
  ['喝不下', '第三壶'],
  ['今天又', '下蛋了'],
  ['拍三下', '没开'],
  ['蹲半天', '没系上'],
  ['这回', '借什么'],
];
/** Each day has its ladder: a rung less than the day before. */
const rungsOn = (i: number) => 14 - i;
/**
 * The empty place under a photo, with the clue for it: the diary words and the ladder of that
 * evening laid on its side. Fourteen rungs make it about 111 long, or 84 after scaling, which fits
 * the card's 116. The last evening gets no ladder, as zero rungs would still draw two stumps. The
 * words tilt by -4, -1 or 2 degrees in turn, and the corners reach 2 past the card to look like
 * mounts that hold it.
 */
const slot = (i: number) => {
  const [one, two] = DIARY[i] ?? ['', ''];
  return stack(
    cel(roundRect(-58, -66, 116, 132, 3), '#FFF6E3', {
      line: 3,
      inside: line('M-50,-32H50M-50,2H50M-50,36H50', '#E6CFA0', 3),
    }),
    at(
      stack(at(words(one, 31, { colour: '#7A3F6A' }), 0, -32), at(words(two, 31, { colour: '#7A3F6A' }), 0, 4)),
      0,
      0,
      {
        turn: (i % 3) * 3 - 4,
      },
    ),
    rungsOn(i) > 0 && at(centred(ladder(rungsOn(i))), 0, 42, { turn: 90, scale: 0.76 }),
    corner(-60, -68, 0),
    corner(60, -68, 90),
    corner(60, 68, 180),
    corner(-60, 68, 270),
  );
};

/** Round sticks side by side: fourteen, whoever counts them. */
const sticks = (top: number, bottom: number, wide: number, spread = 1) =>
  stack(
    Array.from({ length: 14 }, (_, i) => {
      // The edges of stick i as shares of the width, so each stick begins where the last one ended
      // and no gap opens. For a width of 400 the first runs from -200 to -171.4; at the near end a
      // spread of 1.12 makes that -224 to -192, and the round end face gets a radius of 16.
      const [a, b] = [i / 14 - 0.5, (i + 1) / 14 - 0.5].map((x) => x * wide) as [number, number];
      return stack(
        cel(polygon([a, top], [b, top], [b * spread, bottom], [a * spread, bottom]), i % 2 ? RUNG : '#D2935A', {
          line: 4,
        }),
        cel(ellipse(((a + b) / 2) * spread, bottom, ((b - a) / 2) * spread, ((b - a) / 2) * spread), '#F6D9A4', {
          line: 4,
        }),
        line(ellipse(((a + b) / 2) * spread, bottom, (b - a) / 5), '#C98A4E', 3),
      );
    }),
  );

/** Above, the two of them as they were then; below, the album. */
const wall = framed(
  stack(
    fill('M-500,-500H500V-60H-500z', '#FFE2AE'),
    at(shine(300, '#FFF6D6'), -70, -250),
    cel('M-520,-250H520V-110H-520z', '#EBC397'),
    at(tiledRoof(1040, 40), 0, -250),
    cel('M-520,-140H520V-40H-520z', '#C99566'),
    cel('M-520,-82H520V520H-520z', '#8A3F3A', { line: 6 }),
    cel(roundRect(-368, -68, 736, 494, 8), '#F2DFB8', { line: 4 }),
  ),
  -500,
  -500,
  1000,
  1000,
);

/**
 * Drawn round its knot at the origin, so placing the bow places the knot. The knot comes last to
 * cover the spot where loops and tails meet.
 */
const BOW = stack(
  cel('M0,0Q-44,-34 -52,0T0,0zM0,0Q44,-34 52,0T0,0z', C.red),
  cel('M-6,4L-26,50L-8,40L0,8L8,40L26,50L6,4z', C.red),
  cel(ellipse(0, 0, 12), C.red),
);
/** Two poles without a single rung, and what has climbed them since. */
const poles = stack(
  [-150, 150].map((x) =>
    stack(
      line(path`M${x},0V-560`, INK, 30),
      line(path`M${x},0V-557`, RUNG, 20),
      Array.from({ length: 14 }, (_, i) =>
        cel(ellipse(x + (x < 0 ? 12 : -12), -40 - i * 37, 7, 9), '#F6D9A4', { line: 4 }),
      ),
      line(path`M${x - 16},0q52,-50 0,-100t34,-100t-34,-110t34,-110t-20,-110`, '#5C9A40', 8),
      [-70, -170, -250, -340, -430, -520].map((y, i) =>
        stack(
          cel(ellipse(x + (i % 2 ? 30 : -30), y + 30, 20, 11), '#7CBF57', { line: 4 }),
          prop('hibiscus', 62, { x: x + (i % 2 ? -20 : 20), y }),
        ),
      ),
    ),
  ),
  // What is left of the rungs, sawn off on both sides.
  [-475, -385, -295, -210, -120].map((y) =>
    [-1, 1].map((side) =>
      stack(
        cel(path`M${side * 150},${y - 8}H${side * 104}V${y + 8}H${side * 150}z`, RUNG, { line: 5 }),
        cel(ellipse(side * 104, y, 7, 10), '#F6D9A4', { line: 4 }),
      ),
    ),
  ),
);
/**
 * The legs go before the top: the round stick ends reach down to about -120 and hide the tops of
 * the legs at -130. The food comes last, to stand on the sticks.
 */
const table = stack(
  line('M-170,-130V0M170,-130V0M-130,-130V-30M130,-130V-30', INK, 24),
  line('M-170,-130V-3M170,-130V-3M-130,-130V-33M130,-130V-33', '#C98A4E', 14),
  sticks(-196, -136, 400, 1.12),
  prop('steaming-bowl', 92, { x: -118, y: -206 }),
  prop('steaming-bowl', 92, { x: 118, y: -206 }),
  prop('dumpling', 92, { y: -186 }),
);

/**
 * The scene asks for these pictures by name, so a renamed key has to be renamed there too. The
 * rung is 60 long because the rails lie at -30 and 30, and it has to bridge them exactly. Each
 * evening adds two pictures under its id: the photo under the bare number and its slot under the
 * number with back in front.
 */
export default pictures('f22951', {
  wall,
  rails: rod('M-226,-30H226M-226,30H226', RUNG, 13, { line: 4 }),
  rung: rod('M0,-30V30', '#C9803F', 11, { line: 4 }),
  young: guest('youngMan', { ...he(12), hair: 'spiky', armsDo: ['up', 'up'], mood: 'shy' }),
  // He has it from her.
  girl: guest('girl', {
    sex: 'f',
    hair: 'twin',
    hairColour: '#4A3428',
    outfit: 'granny',
    mood: 'smug',
    look: -1,
    armsDo: ['hips', { to: [112, 130] }],
    holds: [undefined, at(prop('carpentry-saw', 150), 20, 20, { turn: 60 })],
  }),
  dinner: scene(place('courtyard', { size: 'full', time: 'evening', things: 'none' }), put(poles, 500, 1060)),
  table,
  seat: stool(),
  // He cannot leave: his stick has got too short.
  grandpa: live('grandpa', {
    mood: 'shock',
    pose: 'sit',
    look: 1,
    armsDo: ['hold', undefined],
    holds: [
      stack(
        rod('M0,-44V46', '#8A5A3C', 13, { line: 4 }),
        rod('M0,-44Q0,-72 -30,-70', '#8A5A3C', 13, { line: 4 }),
        cel(ellipse(0, 48, 9, 6), '#F6D9A4', { line: 3 }),
      ),
      undefined,
    ],
  }),
  stub: stack(rod('M-60,0H56', '#8A5A3C', 13, { line: 4 }), cel(ellipse(-62, 0, 6, 9), '#F6D9A4', { line: 3 })),
  grandma: live('grandma', {
    mood: 'smug',
    look: -1,
    pose: 'sit',
    armsDo: [undefined, 'up'],
    // The bow is still on it.
    holds: [undefined, at(stack(prop('carpentry-saw', 200), at(BOW, 30, -36, { scale: 0.8 })), 0, 0, { turn: 130 })],
  }),
  sawdust: stack(
    fill([ellipse(0, 0, 46, 14), ellipse(-10, -8, 26, 12)].join(''), '#F6E2B4'),
    line('M-30,2l6,-4M-8,-8l7,3M12,-2l8,-4M-2,6l6,-3M26,4l6,-2', '#C98A4E', 4),
  ),
  ...Object.fromEntries(DAYS.map((id, i) => [id, day(14 - i)])),
  ...Object.fromEntries(DAYS.map((id, i) => [`back${id}`, slot(i)])),
  banner: card.plain(
    card.ground('floor', '#F0B35E'),
    [prop('carpentry-saw', 116), 62, 148, { turn: 60 }],
    [person({ ...he(12), armsDo: ['hips', 'give'] }), 128, 300, { scale: 0.76 }],
    [rod('M-34,-50V50M34,-50V50M-34,-18H34M-34,18H34', RUNG, 12, { line: 5 }), 232, 128, { turn: 8 }],
  ),
});

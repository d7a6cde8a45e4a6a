/** An open-air stage in the drizzle, seen from its back: a singer, his only hit, and a square of umbrellas that know it by heart. */
import {
  at,
  cel,
  clipTo,
  creature,
  type Drawing,
  ellipse,
  fill,
  guest,
  INK,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the duel, the last scene and the banner, which add only mood, pose and what he holds,
 * so he looks the same in all three.
 */
const STAR: PersonOptions = {
  hair: 'short',
  hairColour: 'chestnut',
  strong: true,
  outfit: 'suit',
  colour: '#7A4FD0',
  wears: ['beard'],
};
/**
 * Holds nothing here: the duel gives her the microphone, while in the last scene her hands are
 * free to cover her eyes.
 */
const PARTNER: PersonOptions = { sex: 'f', hair: 'tail', hairColour: 'red', outfit: 'dress', colour: '#FF86AE' };
/**
 * The ink that has run, on the arch as on his palm; also what `??` falls back to where a colour is
 * looked up by index.
 */
const BLUE = '#3F6FE0';

/**
 * `row` counts these with `% 6`, so a colour more or less needs a change there too.
 */
const COLOURS = ['#3FA7D6', '#F2B632', '#E8605A', '#4FB88A', '#8F6BD9', '#FF9AB0'] as const;

/** An umbrella from above, its spike towards the stage; origin in the middle of its hem. */
const umbrella = (colour: string, text = '') =>
  stack(
    line('M0,-108V-130', INK, 11),
    cel(
      'M-100,0Q-98,-106 0,-114Q98,-106 100,0Q84,-18 67,2Q50,-16 34,4Q17,-14 0,4Q-17,-14 -34,4Q-50,-16 -67,2Q-84,-18 -100,0z',
      colour,
      {
        inside: text
          ? undefined
          : line('M0,-112Q-66,-84 -67,2M0,-112Q-30,-60 -34,4M0,-112Q30,-60 34,4M0,-112Q66,-84 67,2', INK, 3, {
              opacity: 0.35,
            }),
      },
    ),
    text && at(words(text, 84, { colour: '#FFFFFF' }), 0, -58),
  );
/** A row of them, each a little higher or lower than the next. */
const row = (y: number, scale: number, first: number, left = -40, right = 1040) => {
  // An umbrella is 200 wide, so at any scale neighbours overlap by 32 of its own units and leave
  // no gap. At 0.46 the pitch is 77.28, and 15 umbrellas reach from -40 to about 1042.
  const pitch = 168 * scale;
  // Steps of 5 in 6 go backwards through the colours (0, 5, 4, 3 and so on from `first` 0), so
  // neighbours never match. The heights repeat after three: 0, 10 and 20, times the scale.
  return Array.from({ length: Math.ceil((right - left) / pitch) + 1 }, (_, i) =>
    at(umbrella(COLOURS[(i * 5 + first) % 6] ?? BLUE), left + i * pitch, y + ((i * 7 + first) % 3) * 10 * scale, {
      scale,
    }),
  );
};

/**
 * Scattered by remainders and not by chance, so the picture comes out the same each time. A height
 * of 400 gives 25 drops, the first at 0,0, 197,83 and 394,166; the sixth is back near the top at
 * 985,15.
 */
const drizzle = (height: number) =>
  line(
    Array.from({ length: Math.round(height / 16) }, (_, i) => `M${(i * 197) % 1000},${(i * 83) % height}l-7,34`).join(
      '',
    ),
    '#FFFFFF',
    4,
    { opacity: 0.5 },
  );

/** The arch of the opening; the rain has washed off whom it welcomes. */
const arch = stack(
  cel(
    'M-400,250V40Q-400,-110 -250,-110H250Q400,-110 400,40V250H310V60Q310,-14 236,-14H-236Q-310,-14 -310,60V250z',
    '#E8453A',
    {
      inside: line('M-400,180h100M400,180h-100M-400,110h100M400,110h-100', '#FFD43B', 10),
    },
  ),
  at(words('欢迎著名歌手', 45, { colour: '#FFE36A' }), -198, -62),
  fill(
    'M-36,-90q30,-12 80,0t92,-4q60,-8 106,2q14,24 -2,54q-30,10 -62,-2q-22,14 -62,6q-40,10 -80,-2q-40,10 -70,2q-18,-30 -2,-56z',
    BLUE,
    { opacity: 0.9 },
  ),
  line('M-18,-44V6M14,-40V36M56,-40V2M98,-40V52M138,-42V-2M178,-42V44M222,-44V10', BLUE, 9),
);
/**
 * The widths of the houses add up to 1000 and their steps lead back to `horizon`. The ground
 * starts 20 above that line and is drawn after them, so it covers their feet.
 */
const square = (height: number, horizon: number) =>
  stack(
    fill(`M0,0H1000V${height}H0z`, '#A9C3DE'),
    fill(`M0,${horizon}V${horizon - 190}h120v-70h130v110h90v-60h150v90h120v-130h140v80h110v-40h140v210z`, '#8CA6C8'),
    fill(`M0,${horizon - 20}H1000V${height}H0z`, '#7F93B4'),
  );
/**
 * The seams spread from x 500 by half as much again towards the viewer: the one at 0 ends at -250,
 * the one at 444 at 416. The light edge comes last and covers where they begin.
 */
const planks = (y: number, height: number) =>
  stack(
    cel(`M-20,${y}H1020V${height + 30}H-20z`, '#C98A4E', {
      inside: line(
        [0, 1, 2, 3, 4, 5, 6, 7, 8, 9]
          .map((i) => `M${i * 111},${y}L${500 + (i * 111 - 500) * 1.5},${height + 30}`)
          .join(''),
        '#A86A38',
        5,
      ),
    }),
    cel(roundRect(-20, y - 12, 1040, 24, 4), '#E8B070'),
  );

/** What the lines to come are about, held up by those who know them: seldom the word itself, rather what one would think of it by. */
const CUES: readonly Drawing[] = [
  prop('sunrise-over-mountains', 104),
  clipTo(prop('umbrella', 116), roundRect(-66, -66, 66, 132, 0)),
  prop('brick', 104),
  prop('birthday-cake', 104),
  prop('chopsticks', 104),
  stack(
    cel(ellipse(0, 4, 54, 42), '#FFFFFF'),
    line(ellipse(0, 4, 32, 24), '#CFC8DC', 4),
    fill(ellipse(-10, 8, 4) + ellipse(6, -2, 3) + ellipse(14, 12, 4), '#C98A4E'),
  ),
  prop('bus', 108),
  prop('broom', 104),
  prop('zzz', 104),
  prop('soap', 104),
  prop('fountain-pen', 104),
  prop('watermelon', 104),
  prop('microphone', 104),
];
/** An arm out of the umbrellas, and what it holds up. */
const raised = (thing: Drawing, sleeve: string) =>
  stack(line('M0,300V86', INK, 43), line('M0,300V100', sleeve, 32), thing, cel(ellipse(0, 76, 23, 20), '#FFD9B8'));
/**
 * The board ends at 74 and the fist, which `raised` draws last, reaches from 56 to 96, so it seems
 * to grip the lower edge.
 */
const placard = (thing: Drawing) => raised(stack(cel(roundRect(-80, -74, 160, 148, 16), '#FFF6E3'), thing), '#E8605A');
/** Held up by people who want something else here: their boards have words. */
const notice = (thing: Drawing, text: string, sleeve: string) =>
  raised(
    stack(
      cel(roundRect(-80, -74, 160, 148, 16), '#FFD43B'),
      at(thing, 0, 22),
      at(words(text, 42, { colour: '#C22A22' }), 0, -42),
    ),
    sleeve,
  );
/**
 * Scale and turn are settled here, and those who use it multiply them: 1.3 on the banner makes
 * about 0.81 of the full size.
 */
const lightStick = at(
  raised(stack(rod('M0,70V-40', '#FF5AA0', 20, { line: 6 }), line('M-3,50V-36', '#FFD0E6', 7)), '#6A80B8'),
  0,
  0,
  { scale: 0.62, turn: 10 },
);

/** Lies on the floor to help those who forget. */
const prompter = stack(
  cel('M-92,0L-70,-78H70L92,0z', '#4A4763'),
  cel('M-74,-10L-58,-68H58L74,-10z', '#23395D', { line: 4 }),
  at(words('歌词没电', 29, { colour: '#8CF0D0' }), 0, -38),
);

/** He had written it on his palm. */
const washedOff = stack(
  fill('M-26,-10q8,-16 26,-10q22,-6 26,10q6,18 -14,20q-14,8 -26,0q-16,-4 -12,-20z', BLUE),
  line('M-14,8V40M0,10V58M14,8V30', BLUE, 8),
  fill(ellipse(0, 74, 6, 9) + ellipse(-14, 58, 5, 7) + ellipse(14, 48, 5, 7), BLUE),
);
/**
 * Both singers hold this very drawing, and the scene uses it for `carried` too, so what follows
 * the finger looks like what was in the hand.
 */
const mic = prop('microphone', 84);

/**
 * The place of a thing in `CUES` is its round: the first becomes `cue1`, and `before` shows
 * `cue${step}`. The names `other6`, `other9` and `other11` have to agree with the scene's
 * `STRANGERS`. `far` and `boards` are drawn in the scene's own coordinates and stand at 0, 0, but
 * `crowd` has its origin at 500, 650, which is why its rows are shifted back by as much.
 */
export default pictures('f23168', {
  bg: ownScene(square(780, 400), at(arch, 500, 232, { scale: 0.92 }), drizzle(400)),
  far: stack(row(428, 0.46, 0), row(486, 0.64, 3)),
  crowd: creature('台下', at(stack(row(560, 0.86, 1), row(646, 1.08, 4)), -500, -650)),
  boards: planks(640, 780),
  boy: rival(
    '贺声',
    { ...STAR, look: 1 },
    {
      whole: [
        { mood: 'scared', pose: 'give', holds: [mic, washedOff] },
        { mood: 'shock', pose: 'shrug', holds: [mic, undefined] },
        { mood: 'smug', pose: 'hold', holds: [mic, undefined] },
        { mood: 'shy', pose: 'wave', holds: [mic, undefined] },
        { mood: 'doubt', pose: 'think', holds: [mic, undefined] },
        { mood: 'happy', pose: 'hold', holds: [mic, undefined] },
        { mood: 'laugh', pose: 'up', holds: [mic, undefined] },
      ],
    },
  ),
  girl: rival(
    '搭档',
    { ...PARTNER, holds: [undefined, mic], look: -1 },
    { whole: ['hold happy', 'up happy', 'hold doubt', 'shrug scared', 'hold laugh', 'hips doubt'] },
  ),
  ...Object.fromEntries(CUES.map((cue, i) => [`cue${i + 1}`, placard(cue)])),
  other6: notice(prop('pancakes', 92), '三元', '#FFFFFF'),
  other9: notice(prop('snow-capped-mountain', 92), '一日游', '#4FB88A'),
  other11: notice(prop('dog-face', 92), '寻狗', '#4A4763'),
  stick: lightStick,
  prompter,
  mic,
  foot: prop('high-heeled-shoe', 90),
  asked: ownScreen(
    square(1750, 700),
    at(arch, 500, 536, { scale: 0.92 }),
    row(716, 0.46, 0),
    [180, 330, 470, 640, 800].map((x, i) => at(lightStick, x, 664 + (i % 2) * 16)),
    row(780, 0.64, 3),
    [250, 420, 560, 730].map((x, i) => at(lightStick, x, 732 + (i % 2) * 16)),
    row(862, 0.86, 1),
    [...'您贵姓？'].map((text, i) =>
      at(umbrella(['#E0342A', '#3F7FD0', '#7A4FD0', '#E07A2A'][i] ?? BLUE, text), 212 + i * 192, 1006, { scale: 1.12 }),
    ),
    planks(1006, 1750),
    at(prompter, 548, 1318, { scale: 1.05 }),
    drizzle(1000),
  ),
  he: guest('贺声', { ...STAR, mood: 'scared', pose: 'give', look: 1, holds: [mic, washedOff] }),
  she: guest('搭档', { ...PARTNER, mood: 'cry', pose: 'eyes' }),
  banner: poster(
    '#8F6BD9',
    'rays',
    [
      person({ ...STAR, mood: 'scared', pose: 'give', look: 1, holds: [mic, washedOff], shadow: false }),
      118,
      330,
      { scale: 0.84 },
    ],
    [lightStick, 226, 92, { scale: 1.3 }],
    [umbrella('#3FA7D6'), 40, 196, { scale: 0.7 }],
    [umbrella('#F2B632'), 164, 204, { scale: 0.7 }],
    [umbrella('#E8605A'), 282, 196, { scale: 0.7 }],
  ),
});

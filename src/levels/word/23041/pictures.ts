/** The recovery room at ten; the patient approves whatever the stamp in her hand comes down on. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  head,
  INK,
  inBed,
  LOOKS,
  line,
  live,
  type Mood,
  moody,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  place,
  plaque,
  poster,
  priceTag,
  prop,
  rival,
  rod,
  roundRect,
  scene,
  stack,
  tower,
  words,
} from '../../../../kit/index.ts';

/**
 * The pad starts at -14, 4 above the end of the handle, and is drawn last, so no gap shows between
 * them. The doctor's hand, the loose sprite and the banner share this one drawing.
 */
const stamp = stack(cel(roundRect(-12, -60, 24, 50, 8), '#B8763A'), cel(roundRect(-40, -14, 80, 30, 6), '#E0342A'));

/** He holds what he asks for right before her eyes. */
const wants = (thing: string | Drawing, mood: Mood): PersonOptions => ({
  pose: 'hug',
  mood,
  hugs: typeof thing === 'string' ? prop(thing, 150) : thing,
});
/**
 * The wheel has its hub at -62 and a radius of 54, so with half the ink's width it ends just above
 * 0, the ground. The spokes repeat these numbers (-116 is -62 - 54) and have to follow when the
 * wheel changes.
 */
const unicycle = stack(
  line(ellipse(0, -62, 54), INK, 15),
  line(ellipse(0, -62, 54), '#8E96AE', 6),
  line('M-54,-62H54M0,-116V-8M-38,-100L38,-24M38,-100L-38,-24', '#B9C0D4', 3),
  rod('M0,-62V-176M-26,-62H26', '#E0453A', 10),
  cel('M-38,-190Q0,-170 38,-190L30,-166H-30z', '#3D3A5C', { line: 5 }),
);
/**
 * The origin is the butt of the rod. The line starts at its tip, 150, -330, and the sandal hangs
 * 24 below the line's end.
 */
const rodOf = stack(
  rod('M0,0L150,-330', '#C98A54', 9),
  line('M150,-330Q190,-240 176,-150', INK, 3),
  prop('thong-sandal', 62, { x: 176, y: -126, turn: 20 }),
);
/**
 * Taking off the square of x lets the socks follow the sag of the line: y is 43.75 at x 60, but
 * only 10 at x -240.
 */
const washing = stack(
  line('M-400,-40Q0,70 400,-40', INK, 6),
  [-240, -140, -40, 60, 160, 250].map((x, i) => prop('socks', 64, { x, y: 46 - (x * x) / 1600, turn: i % 2 ? 8 : -8 })),
);
/**
 * Even ones are blue, odd ones white, so that neighbours in the pile can be told apart.
 */
const dishes = tower(
  [0, 1, 2, 3, 4, 5].map((i) =>
    cel('M-50,-22H50Q42,4 24,4H-24Q-42,4 -50,-22z', i % 2 ? '#FFFFFF' : '#BFE0F2', { line: 4.5 }),
  ),
);
/**
 * The water covers the rim of the tub, and fish and lotus come after it, or they would be hidden
 * beneath the surface.
 */
const pond = stack(
  cel('M-120,-56H120Q110,0 70,0H-70Q-110,0 -120,-56z', '#5B9BD0', { line: 5 }),
  cel(ellipse(0, -56, 120, 20), '#9ADBF5', { line: 5 }),
  prop('tropical-fish', 66, { x: -34, y: -86, turn: -16 }),
  prop('lotus', 50, { x: 60, y: -70 }),
);

/** Toes at the end of her own bed: they tell how awake she is. */
const toes = (shift: number, spread: number): Drawing =>
  stack(
    [-1, 1].map((side) =>
      at(
        stack(
          cel('M-50,60V-24Q-48,-76 0,-76T50,-24V60z', '#FFD3B0', { line: 6 }),
          [-36, -14, 8, 29].map((x, i) =>
            cel(
              ellipse(
                side * x * (1 + spread),
                -70 - (i ? 0 : 10) + i * 5 - spread * 30 * (i % 2),
                i ? 12 : 19,
                i ? 15 : 21,
              ),
              '#FFD3B0',
              { line: 5 },
            ),
          ),
        ),
        side * 62,
        shift,
        { turn: side * (6 + spread * 40) },
      ),
    ),
    cel('M-420,60Q-210,10 0,24T420,60V220H-420z', '#7FB8E0', {
      line: 6,
      inside: line('M-430,92Q-210,44 0,58T430,92', '#FFFFFF', 12),
    }),
  );
/**
 * One drawing for both lids: `side` is 1 for the upper and -1 for the lower, and turns every
 * height around. The origin is near the middle of the edge, which is what the scene places and
 * `opens` moves.
 */
const lid = (side: number): Drawing => {
  const edge = path`M-700,${side * 120}Q0,${side * -90} 700,${side * 120}`;
  const lashes = Array.from({ length: 19 }, (_, i) => {
    // Runs from 0.05 to 0.95, so no lash grows right in a corner of the eye.
    const t = (i + 1) / 20;
    // The curve of `edge` written out, with -180 as twice its -90: change both together, or the
    // lashes come off the lid. At t 0.5 this gives x 0 and y 15 for the upper lid.
    const [x, y] = [-700 + 1400 * t, side * (120 * (1 - t) ** 2 - 180 * t * (1 - t) + 120 * t * t)];
    // Lashes lean outwards, by 27 at either end and not at all in the middle, and point into the
    // opening of the eye.
    return path`M${x},${y}l${(t - 0.5) * 60},${side * 44}`;
  });
  // The skin reaches 900 away from the eye, to leave no gap behind a lid that moves. The edge is
  // drawn last and hides the roots of the lashes.
  return stack(
    fill(`${edge}V${side * -900}H-700z`, '#EFB48E'),
    line(path`M-700,${side * 50}Q0,${side * -160} 700,${side * 50}`, '#D98F6C', 9),
    line(lashes.join(''), '#2B1B2E', 9),
    line(edge, '#2B1B2E', 16),
  );
};

/** All that he wished for is gone; one is hard to put down. */
const ward = ownScreen(
  gradient(['#DDF3F2', '#BFE3E6']),
  cel('M-20,900H1020V1760H-20z', '#C9D3EA', { inside: line('M0,1010H1000M0,1150H1000', '#B5C1DE', 6) }),
  at(
    inBed(
      {
        ...LOOKS.xuKe,
        mood: 'angry',
        look: 1,
        armsDo: ['hips', { to: [86, 196] }],
        holds: [undefined, at(stamp, 0, 20)],
      },
      { colour: '#7FB8E0' },
    ),
    420,
    1310,
    { scale: 1.9 },
  ),
  at(prop('lizard', 250), 388, 640, { turn: 28 }),
);

/**
 * The scene and the steps find these by name. `wish1` to `wish10` each appear one round after
 * their number, as `before` shows `step - 1`. The toes of `nvyou` count from 0: a right answer
 * wears 1, raised and spread, a wrong one 2, sunk and drawn together.
 */
export default pictures('f23041', {
  bg: scene(place('hospital', { things: 'none' })),
  nvyou: moody('许可', [toes(0, 0), toes(-16, 0.22), toes(34, -0.1)]),
  lidTop: lid(1),
  lidFoot: lid(-1),
  girl: rival(
    'doctor',
    { look: 1 },
    {
      whole: [
        'hold doubt',
        'point calm',
        'give happy',
        'crossed doubt',
        'think doubt',
        'point doubt',
        'hips calm',
        'give calm',
        'cover smug',
      ],
    },
  ),
  boy: rival(
    'chengNuo',
    { look: 0 },
    {
      whole: [
        wants(stack(prop('video-game', 160), at(priceTag('3900', { width: 150 }), 6, 72)), 'wink'),
        wants('keyboard', 'happy'),
        wants('lizard', 'love'),
        wants('camping', 'smug'),
        wants(prop('crescent-moon', 130), 'laugh'),
        wants('socks', 'calm'),
        wants('bowl-with-spoon', 'shy'),
        wants('tropical-fish', 'happy'),
        'bar shock',
        wants('fishing-pole', 'wink'),
        'hold sad',
      ],
    },
  ),
  // What he has asked for has moved in already.
  wish1: stack(prop('television', 150, { y: -70 }), prop('video-game', 66, { x: 60, y: -8 })),
  wish2: tower([prop('keyboard', 100), prop('keyboard', 100), prop('keyboard', 100)]),
  wish3: prop('lizard', 100),
  wish4: prop('camping', 230, { y: -100 }),
  wish5: stack(rod('M0,0V-30', '#C9C2DA', 6), prop('crescent-moon', 70, { y: 20 })),
  wish6: washing,
  wish7: dishes,
  wish8: pond,
  wish9: unicycle,
  wish10: rodOf,
  ward,
  refused: live('chengNuo', {
    mood: 'shock',
    look: -1,
    // The stamp has come down where the wishes come from.
    bears: { face: at(plaque('不批', 34, { colour: '#E0342A' }), 0, 26, { turn: -8 }) },
  }),
  stamp,
  message: stack(
    prop('mobile-phone', 84, { turn: -14 }),
    cel(roundRect(28, -44, 186, 58, 22), '#FFFFFF'),
    at(words('妈：周六到', 32), 121, -15),
  ),
  banner: poster(
    '#8FC9E8',
    'dots',
    [head({ ...LOOKS.xuKe, mood: 'sleep' }), 116, 108, { scale: 1.2 }],
    [prop('lizard', 96), 116, 48, { turn: 24 }],
    [stamp, 244, 104, { scale: 1.5, turn: 12 }],
  ),
});

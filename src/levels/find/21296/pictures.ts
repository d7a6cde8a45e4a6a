/** The landing before one's own door. Nobody is at home, in five voices. */
import {
  at,
  bust,
  C,
  cat,
  cel,
  chair,
  clipTo,
  creature,
  type Drawing,
  ellipse,
  fill,
  floor,
  halfPaintedWall,
  INK,
  LOOKS,
  light,
  line,
  live,
  note,
  ownScene,
  path,
  pictures,
  polygon,
  poster,
  prop,
  roundRect,
  shade,
  silhouette,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Door leaf, opened leaf and poster start from this tone; panels and shadows are lightened or
 * darkened from it, so one change repaints them together.
 */
const RED = '#C9553F';
/**
 * The bird's body, the ring round the eye and the middle feather share it, so that what shows
 * through the gaps already gives away who is inside.
 */
const GREEN = '#3FB85A';

/** What comes through a gap; the tail points to it. */
const heard = (text: string, colour: string, tail: readonly [x: number, y: number], width = 130) => {
  // The tip counts from the middle of the bubble; negative x is left and negative y is up.
  const [x, y] = tail;
  // The longer way decides where the tail leaves. For [104, 14] it is the side; for [44, -84] it
  // is not, and equal lengths count as upright too.
  const side = Math.abs(x) > Math.abs(y);
  // Sideways, the root stands at 40 percent of the width, on the side the tip lies. With a width
  // of 150 and a tip at 104 the root is at 60, inside the edge at 75, so 29 of the tail stick out.
  // Upright, the root stays at y = 26; a tip at -84 then runs up through the bubble.
  const root = side
    ? path`M${Math.sign(x) * width * 0.4},-14L${x},${y}L${Math.sign(x) * width * 0.4},16z`
    : path`M-14,26L${x},${y}L16,26z`;
  // The order joins tail and bubble: first the thick outline of the tail, then the bubble over its
  // root, then the plain fill of the tail, which wipes out the bubble's edge where they meet. The
  // words come last because that fill may cross the middle.
  return stack(
    line(root, INK, 9),
    cel(roundRect(-width / 2, -36, width, 72, 34), colour),
    fill(root, colour),
    at(words(text, 38), 0, 2),
  );
};

/** Leaf, frame and fanlight of a flat; the foot of the opening is its origin, 280 wide and 460 high. */
const frame = (inside: Drawing) =>
  stack(
    cel(roundRect(-162, -566, 324, 570, 8), '#F4E6CC', { shade: '#D9C4A8' }),
    cel(path`M-140,-460H140V0H-140z`, '#FFDFA0', { line: 4 }),
    inside,
    cel(path`M-140,-550H140V-474H-140z`, '#FFE9A8', { line: 4 }),
  );
/**
 * Fills the opening of the frame, 280 by 460 with the origin at the foot. The panels end at -222
 * and -28, the upper one being 212 high and the lower 172. The dark of the peephole has a radius
 * of 49, the same as the eye of find 1, so a new size for one needs a new size for the other. Hole
 * and letter slot come after the panels, over which they lie.
 */
const leaf = stack(
  cel(path`M-140,-460H140V0H-140z`, RED, { shade: shade(RED, 0.2) }),
  [-434, -200].map((y, i) =>
    cel(roundRect(-112, y, 224, i ? 172 : 212, 8), light(RED, 0.08), { line: 4, shade: shade(RED, 0.16) }),
  ),
  cel(ellipse(0, -368, 62), '#FFD468', { line: 5 }),
  fill(ellipse(0, -368, 49), '#4A3550'),
  cel(roundRect(-98, -226, 138, 30, 9), '#FFD468', {
    line: 4,
    inside: fill(roundRect(-86, -218, 114, 14, 6), '#4A3550'),
  }),
  cel(roundRect(96, -262, 24, 72, 10), '#FFD468', { line: 4 }),
  cel(roundRect(70, -246, 46, 17, 8), '#FFE49A', { line: 4 }),
  cel(roundRect(-126, -450, 62, 32, 7), '#FFF3D0', { line: 3.5 }),
  at(words('301', 23), -95, -434),
);
/**
 * The knot comes second and overlaps the blade by 2, so no gap shows between them. Used alone as
 * find 11 and round the bird's neck.
 */
const tie = stack(
  cel('M-9,-22L9,-22L20,40L0,62L-20,40z', C.red, {
    inside: line('M-20,8L16,-10M-22,34L20,12M-16,56L20,36', C.yellow, 6),
  }),
  cel('M-14,-42H14L9,-20H-9z', C.red),
);
/** Looks and sounds like a manager. */
const polly = stack(
  cel('M22,54Q76,92 128,118L112,130Q48,122 2,90z', '#2F8FD0', { inside: line('M40,78Q80,104 112,118', '#1F6FA8', 5) }),
  line('M-26,92v26l-20,8M-26,118l10,10M14,94v24l-20,8M14,118l10,10', INK, 14),
  line('M-26,92v26l-20,8M-26,118l10,10M14,94v24l-20,8M14,118l10,10', '#F2A23C', 7),
  cel('M-4,-112C-62,-112 -82,-66 -70,-22C-80,40 -54,100 -4,102C50,100 74,40 60,-16C56,-76 44,-112 -4,-112z', GREEN, {
    inside: stack(fill(ellipse(-34, 46, 40, 56), '#A6DB5F'), fill('M-90,-120H80V-66Q0,-36 -90,-60z', '#E8453F')),
  }),
  cel('M12,-26C64,-34 84,26 66,88C28,78 -8,42 -8,4C-8,-14 0,-24 12,-26z', '#2F9E4C', {
    inside: line('M18,0Q44,24 50,64M4,16Q24,44 40,72', '#F2C53F', 7),
  }),
  cel(ellipse(-38, -68, 22, 20), '#FFFFFF', { line: 4 }),
  fill(ellipse(-43, -66, 9, 10), INK),
  line('M-62,-92L-24,-84', INK, 8),
  cel('M-70,-50Q-88,-44 -88,-30Q-74,-24 -60,-34z', '#E0A23C', { line: 4 }),
  cel('M-58,-78C-92,-86 -112,-62 -102,-32C-94,-46 -78,-50 -58,-46z', '#FFD468'),
);
/**
 * The tie is added here and not in `polly`, because the shadow under the door is cast from the
 * bird without it. Find 12 and the secretary wear it, at 0.9 and slightly turned to follow the
 * chest.
 */
const parrot = stack(polly, at(tie, -40, 4, { scale: 0.9, turn: 6 }));
/** What he leaves of sunflower seeds. */
const husks = (size: number) =>
  at(
    stack(
      [
        [-50, 8, 30],
        [-26, -12, -50],
        [-6, 14, 80],
        [18, -8, 10],
        [42, 12, -30],
        [58, -14, 60],
      ].map(([x = 0, y = 0, turn = 0]) =>
        at(
          cel('M0,-16Q13,2 0,15Q-13,2 0,-16z', '#FFFFFF', { line: 3.5, inside: line('M-3,-10V12M4,-8V10', INK, 3) }),
          x,
          y,
          {
            turn,
          },
        ),
      ),
    ),
    0,
    0,
    { scale: size / 116 },
  );

/** Where he has been staying until Monday: seeds everywhere, and one chair that has become an office. */
const hall = clipTo(
  stack(
    fill(path`M-140,-460H140V0H-140z`, '#FFD78C'),
    line('M-116,-460V-70M-72,-460V-70M-28,-460V-70M16,-460V-70M60,-460V-70M104,-460V-70', '#FFE3A8', 14),
    fill(path`M-140,-70H140V0H-140z`, '#C98A5A'),
    line('M-140,-70H140', '#A86A42', 7),
    // Whose words he has learnt.
    cel(roundRect(30, -446, 104, 116, 6), '#B5713F'),
    clipTo(
      stack(
        fill(roundRect(42, -434, 80, 92, 2), '#BFE6F5'),
        at(bust({ ...LOOKS.yanLi, mood: 'angry' }, 60), 82, -340, { scale: 0.56 }),
      ),
      roundRect(42, -434, 80, 92, 2),
    ),
    at(chair({ width: 104, colour: '#2FA89A' }), 14, -16),
    at(husks(84), -76, -26),
    at(husks(64), 96, -12),
  ),
  path`M-140,-460H140V0H-140z`,
);
/**
 * The hinge edge at -140 runs from -460 to 0, just like the closed leaf. The free edge stands 56
 * away instead of 280 and 26 lower, which turns the door towards the viewer. `men2` draws it after
 * the hall, so it covers the left part of the room.
 */
const swung = cel(polygon([-140, -460], [-84, -434], [-84, 26], [-140, 0]), RED, {
  inside: line('M-128,-416L-98,-402V-240L-128,-248zM-128,-220L-98,-212V-30L-128,-46z', shade(RED, 0.22), 5),
});

/** His own kitchen; its left wing slides. */
const sash = (colour: string) =>
  cel(path`M-38,-190H38V0H-38z`, '#E9F5F7', {
    inside: stack(
      fill(path`M-38,-190H38V0H-38z`, '#BFE3EC'),
      line('M-24,-120L10,-170M-24,-80L24,-150', '#FFFFFF', 8),
      line('M-34,-186H34V-4H-34z', colour, 10),
    ),
  });
/**
 * The right wing is part of the background and covers 0 to 76. The left half is left open here,
 * for the separate `sash` picture that can slide; both wings come from the same function, so they
 * match when one lies over the other.
 */
const kitchenWindow = stack(
  cel(roundRect(-86, -200, 172, 210, 6), '#3F8F86'),
  cel(path`M-76,-190H76V0H-76z`, '#FFD78C', { line: 4, inside: fill(path`M-76,-60H76V0H-76z`, '#C98A5A') }),
  at(sash('#5FB0A6'), 38, 0),
  cel(roundRect(-98, 0, 196, 18, 6), '#E4DCEA'),
);

/**
 * Wall and floor are both hung from y = 630, one going up and the other down, so they meet without
 * a gap. The doorway on the right is just a dark opening, from -80 to 100 round its own foot; the
 * leaf that belongs in it is the picture `neighbour`.
 */
const landing = ownScene(
  at(halfPaintedWall({ up: 640, down: 0 }, '#F3E9D6', '#8FC4A6', 300), 0, 630),
  at(floor({ up: 0, down: 170 }, '#B9AFC6', 'tile'), 0, 630),
  at(kitchenWindow, 84, 384),
  at(
    stack(cel(roundRect(-96, -500, 210, 504, 8), '#F4E6CC'), cel(path`M-80,-484H100V0H-80z`, '#6A5689', { line: 4 })),
    884,
    634,
  ),
);
/**
 * Stands ajar in the doorway of the landing. Its hinge edge at x = 100 has the height of that
 * opening, 484, and its free edge ends at -30, which leaves 50 of the dark to be seen on the left.
 */
const neighbour = stack(
  cel(polygon([-30, -474], [100, -484], [100, 0], [-30, 10]), '#4F7FB0', {
    inside: line('M-8,-440L80,-448V-260L-8,-256zM-8,-220L80,-222V-40L-8,-32z', '#3A6590', 6),
  }),
  cel(ellipse(-12, -226, 10), '#FFD468', { line: 4 }),
);

/** The tip of a wing. */
const feather = stack(
  [
    [-24, '#2F8FD0'],
    [24, '#F2C53F'],
    [0, GREEN],
  ].map(([turn, colour]) =>
    at(
      cel('M-9,-58Q-24,10 -12,44Q0,64 12,44Q24,10 9,-58z', String(colour), {
        inside: line('M0,-56V46M0,-6l-12,12M0,-6l12,12M0,18l-11,11M0,18l11,11', shade(String(colour), 0.3), 4),
      }),
      Number(turn) * 0.75,
      Math.abs(Number(turn)) * -0.3,
      { turn: -Number(turn) },
    ),
  ),
);
/**
 * Pupil and highlight are moved to the left, so it looks aside. The brow comes last, because it
 * crosses the white and the ring.
 */
const eye = stack(
  fill(ellipse(0, 0, 49), GREEN),
  cel(ellipse(0, 0, 38), '#FFFFFF', { line: 4 }),
  fill(ellipse(-12, 6, 20), INK),
  fill(ellipse(-19, -2, 7), '#FFFFFF'),
  line('M-40,-30L30,-40', INK, 9),
);
/**
 * The right edge jumps between 26 and 42 as if bitten off, while the lines of print stop at 10 and
 * 16, short of the tear.
 */
const newspaper = cel('M-62,-40H30l10,12l-14,12l16,14l-14,12l14,16l-10,14H-74z', '#FFFDF4', {
  inside: stack(at(words('晚报', 30), -28, -16), line('M-60,8H10M-64,22H16', '#B9AFC6', 5)),
});
/**
 * The keys are the names the rules use, and the numbers are the finds. `men1` and `men2` share
 * opening and origin, so one can take the other's place. `fanlight` is the frame with nothing in
 * it, which leaves the lit opening for the leaf. `shadow` is the bird at 0.65, clipped to a strip
 * 72 high so that just a band of it shows. `belly`, 5, 7 and 8 are bubbles whose tails point to
 * where the sound comes from.
 */
export default pictures('f21296', {
  bg: landing,
  fanlight: frame(stack()),
  shadow: clipTo(at(silhouette(at(polly, 0, 0, { scale: 0.65 }), '#B98A4A'), 0, 44), path`M-140,-36H140V36H-140z`),
  neighbour,
  landlady: live('landlady', { mood: 'shock', look: -1 }),
  chengNuo: live('chengNuo', { side: 'right', mood: 'doubt', armsDo: [undefined, { to: [104, 262] }] }),
  cat: cat('curl', { mood: 'sleep' }),
  mat: cel(polygon([-128, -26], [128, -26], [152, 28], [-152, 28]), '#5F7FC4', {
    inside: at(words('欢迎光临', 36, { colour: '#FFF6E3' }), 0, 2),
  }),
  belly: heard('咕噜', '#FFFFFF', [44, -84], 112),
  /** Worn at the back; the phone looks out of it. */
  pouch: stack(
    cel(roundRect(28, -20, 70, 16, 5), '#6A4FA0', { line: 4 }),
    cel(roundRect(-42, -26, 84, 54, 16), '#8A6AC8', { inside: line('M-28,-8H28', '#5A3F90', 5) }),
  ),
  phone: stack(
    line('M-44,-20q-8,20 0,40M44,-20q8,20 0,40', INK, 5),
    cel(roundRect(-32, -52, 64, 104, 10), '#43304A'),
    fill(roundRect(-25, -42, 50, 84, 5), '#BFF0C8'),
    at(words('郝总', 23), 0, -16),
    cel(ellipse(0, 22, 13), '#3FB85A', { line: 3 }),
  ),
  bell: stack(cel(roundRect(-27, -40, 54, 80, 12), '#FFFFFF'), cel(ellipse(0, 10, 15), '#E0453A', { line: 4 })),
  sash: sash('#5FB0A6'),
  men1: leaf,
  men2: stack(hall, swung),
  /** Out of habit he has done what the voice says. */
  dressed: live('chengNuo', {
    as: 'winter',
    mood: 'sad',
    face: { signs: ['sweat'] },
    look: 1,
    armsDo: [{ to: [-84, 196] }, { to: [112, 150] }],
    holds: [prop('key', 70, { y: -32, turn: -45 }), undefined],
  }),
  /** From his neck to the beak that pulls it tight. */
  scarf: stack(
    cel('M-8,-20Q74,16 126,-150L164,-142Q122,72 -14,24z', C.red, {
      inside: line('M24,-30L14,50M66,-40L76,40M84,-70L130,-30M104,-108L160,-90', '#FFFFFF', 11),
    }),
    line('M130,-148l-6,-24M141,-146l-2,-26M152,-144l4,-25M162,-142l9,-22', INK, 9),
    line('M130,-148l-6,-24M141,-146l-2,-26M152,-144l4,-25M162,-142l9,-22', C.red, 4.5),
  ),
  awake: cat('sit', { mood: 'love', look: -1 }),
  secretary: creature('秘书', parrot),
  banner: poster(
    RED,
    'plain',
    [cel(ellipse(0, 0, 66), '#FFD468'), 92, 94],
    [eye, 92, 94, { scale: 2.1 }],
    [heard('没人！', '#FFFFFF', [-92, 22], 142), 220, 48],
    [feather, 220, 164, { scale: 0.9 }],
    [cel(roundRect(-62, -11, 124, 22, 9), '#FFD468'), 220, 112],
  ),
  1: eye,
  2: husks(116),
  3: at(feather, 0, 0, { turn: 172 }),
  4: stack(prop('musical-notes', 74)),
  5: heard('哗——', '#CDEBFA', [-98, 14], 140),
  6: stack(
    prop('alarm-clock', 78),
    line('M18,32q30,26 10,58', INK, 7),
    prop('electric-plug', 42, { x: 24, y: 104, turn: 130, line: 3 }),
  ),
  7: heard('吵吵吵', '#FFC9C2', [104, 14], 150),
  8: heard('喵', '#FFE9BC', [10, 66], 100),
  9: note(['会议中'], { width: 126, height: 66, turn: 5 }),
  10: newspaper,
  11: tie,
  12: parrot,
});

/** Inside the tank at the company's reception: a goldfish has written down all that it must not forget, on whatever was there. */
import {
  at,
  C,
  cat,
  cel,
  creature,
  type Drawing,
  ellipse,
  fill,
  gradient,
  INK,
  line,
  live,
  moody,
  path,
  picture,
  pictures,
  place,
  polygon,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * The face alone depends on this. A worried fish gets a small raised pupil, a brow and a drooping
 * mouth; the other two share one smile, and a wink puts an arc in place of the whole eye.
 */
type Look = 'worried' | 'pleased' | 'wink';
/** A goldfish that looks to the right; `fat` runs from 0, a slim one, to 1, a ball. */
const goldfish = (fat: number, look: Look, colour = '#FF9A2E') => {
  // Half the body's length, since it serves as an ellipse radius: 92 for a slim fish, 126 for a
  // ball.
  const long = 92 + fat * 34;
  // Half the height grows faster, from 46 to 118, so at fat 1 the body is 126 by 118 and nearly
  // round.
  const high = 46 + fat * 72;
  // The eye keeps to a share of the length, 42 to the right at fat 0 and 58 at fat 1, so it stays
  // on the face as the body swells.
  const eye = long * 0.46;
  // Negative because y runs downwards: the eye rises from 11 above the middle to 28 as the fish
  // gets fatter.
  const up = -high * 0.24;
  // Painted from back to front: tail and back fin come first so that the body covers their roots,
  // and the side fin and face lie on top. When the fish is not worried the brow is simply false,
  // which takes its place in the stack.
  return stack(
    cel(
      path`M${-long + 22},0C${-long - 40},-74 ${-long - 92},-70 ${-long - 96},-34Q${-long - 74},-14 ${-long - 62},0Q${-long - 74},14 ${-long - 96},34C${-long - 92},70 ${-long - 40},74 ${-long + 22},0z`,
      '#FFC24D',
      { inside: line(path`M${-long},0L${-long - 74},-40M${-long},0L${-long - 74},40`, '#F28A1E', 5) },
    ),
    cel(path`M-46,${-high + 14}C-30,${-high - 54} 34,${-high - 50} 50,${-high + 16}z`, '#FFC24D'),
    cel(ellipse(0, 0, long, high), colour, {
      inside: stack(
        fill(ellipse(20, high * 0.72, long * 0.8, high * 0.5), '#FFE3B0'),
        line(
          path`M-30,${-high * 0.3}q12,12 0,24M-56,${-high * 0.1}q12,12 0,24M-22,${high * 0.2}q12,12 0,24`,
          '#E8761A',
          5,
        ),
      ),
    }),
    cel(
      path`M-8,${high * 0.24}C-50,${high * 0.2} -58,${high * 0.6 + 18} -26,${high * 0.66 + 12}Q0,${high * 0.6} 4,${high * 0.34}z`,
      '#FFC24D',
    ),
    fill(ellipse(eye - 26, up + 40 + fat * 12, 15, 10), '#FF6F7D', { opacity: 0.6 }),
    look === 'wink'
      ? line(path`M${eye - 24},${up + 4}Q${eye},${up - 22} ${eye + 24},${up + 4}`, INK, 9)
      : stack(
          cel(ellipse(eye, up, 25), '#FFFFFF', { line: 5 }),
          fill(ellipse(eye + 6, up + (look === 'worried' ? -5 : 2), look === 'worried' ? 9 : 14), INK),
          fill(ellipse(eye + 10, up - 5, 4), '#FFFFFF'),
        ),
    look === 'worried' && line(path`M${eye - 24},${up - 34}L${eye + 14},${up - 44}`, INK, 7),
    look === 'worried'
      ? line(path`M${long - 16},${up + 42}q-12,-14 -26,-4`, INK, 6)
      : line(path`M${long - 14},${up + 34 + fat * 14}q-14,24 -40,14`, INK, 7),
  );
};

/** Its own writing: one felt pen for everything. */
const written = (lines: readonly string[], size: number, colour = '#C2255C') =>
  lines.map((text, i) => at(words(text, size, { colour }), 0, (i - (lines.length - 1) / 2) * size * 1.12));

/**
 * `size` is the radius, and the highlight is a share of it: at 74 it runs from about -49,-22 to
 * -12,-53. The pen widths do not scale, so a much smaller bubble would look heavily outlined.
 */
const bubble = (size: number) =>
  stack(
    fill(ellipse(0, 0, size), '#FFFFFF', { opacity: 0.45 }),
    line(ellipse(0, 0, size), '#FFFFFF', 6),
    line(
      path`M${-size * 0.66},${-size * 0.3}Q${-size * 0.5},${-size * 0.66} ${-size * 0.16},${-size * 0.72}`,
      '#FFFFFF',
      8,
    ),
  );
/**
 * Mirrored about x 0, with ribs fanning out from the hinge near y 48. The wide part above is where
 * the writing goes, which is why its user shifts the text up by 14.
 */
const shell = cel(
  'M0,52C-22,52 -30,44 -34,36C-70,26 -84,-8 -70,-36Q-36,-66 0,-66Q36,-66 70,-36C84,-8 70,26 34,36C30,44 22,52 0,52z',
  '#FFD9E4',
  { inside: line('M0,48V-64M-14,46L-46,-54M14,46L46,-54M-24,40L-74,-20M24,40L74,-20', '#F7AFC6', 5) },
);
/**
 * The lid reaches from -54 to -34 and so overlaps the body, which starts at -44. The pale label
 * runs from -20 to 28, and text set at y 5 sits in its middle; callers may also lay handwriting
 * over it.
 */
const tin = (text: string) =>
  stack(
    cel(roundRect(-46, -44, 92, 92, 10), '#F2C230', { inside: fill(path`M-46,-20H46V28H-46z`, '#FFF6E3') }),
    cel(roundRect(-50, -54, 100, 20, 8), C.red),
    at(words(text, 27), 0, 5),
  );
/**
 * The note under the frame names the left fish as the wife, so the pink one has to stay at the
 * negative x; pink is also the colour of the `wife` picture. The string ends at y -50, just inside
 * the frame of height 104, which is painted over it.
 */
const wedding = stack(
  line('M-60,-50L0,-112L60,-50', INK, 5),
  cel(ellipse(0, -114, 17), '#D9F2F7', { line: 4 }),
  picture(
    stack(
      fill(path`M-70,-60H70V60H-70z`, '#BFEBF7'),
      at(goldfish(0.3, 'pleased'), 28, -2, { scale: 0.3 }),
      at(goldfish(0.3, 'pleased', '#FF8FB0'), -28, 6, { scale: 0.3, flip: true }),
      prop('red-heart', 26, { y: -32 }),
    ),
    { width: 150, height: 104 },
  ),
  at(stack(cel(roundRect(-84, -25, 168, 50, 8), '#FFF6E3'), written(['左边是你老婆'], 25)), 0, 66),
);
/**
 * The pipe runs down to -40 while the box begins at -56, so the box, painted later, hides its end
 * and no gap shows between them.
 */
const filter = stack(
  rod('M0,-150V-40', '#8FA3C7', 16, { line: 5 }),
  cel(roundRect(-52, -56, 104, 150, 16), '#4F6BB0', { inside: line('M-34,62H34M-34,76H34', '#35488A', 6) }),
  at(stack(cel(roundRect(-42, -30, 84, 66, 6), '#FFFFFF', { line: 4 }), written(['周一', '换水'], 28)), 0, 4),
);
/**
 * House, spiral and writing share the centre 14,-12 and have to be moved together. The two eyes
 * are joined as one path string, so a single fill paints both at the ends of their stalks.
 */
const snail = stack(
  cel('M-90,56C-96,20 -76,8 -66,20Q-60,36 -30,36H66Q96,42 100,56z', '#E8C79A'),
  line('M-80,18L-92,-14M-70,16L-64,-16', INK, 9),
  fill(ellipse(-92, -18, 9) + ellipse(-63, -20, 9), INK),
  cel(ellipse(14, -12, 62, 56), '#B98AE0', { inside: line(ellipse(14, -12, 52, 46), '#9A68C6', 5) }),
  at(stack(written(['这张你', '看过了'], 29, '#FFFFFF')), 14, -12),
);
/**
 * The board points right, its tip at x 104, and lies over the post. `signBack` mirrors the tip to
 * -104 and paints the post last, because from behind the post stands in front of the board.
 */
const signpost = stack(
  cel(roundRect(-9, -20, 18, 130, 5), '#A8683C'),
  cel(polygon([-88, -60], [70, -60], [104, -20], [70, 20], [-88, 20]), '#E0A668'),
  at(stack(written(['城堡是', '塑料的'], 31)), -6, -20),
);
/** It has turned round with the current. */
const signBack = stack(
  cel(polygon([88, -60], [-70, -60], [-104, -20], [-70, 20], [88, 20]), '#C98D52'),
  cel(roundRect(-9, -74, 18, 184, 5), '#A8683C'),
);
/**
 * Front and back share this outline, so exchanging one for the other in the scene changes the face
 * and not the silhouette. It is symmetrical about x 0; an uneven edit would have to be mirrored
 * for the back.
 */
const castleShape =
  'M-130,120V-60H-104V-30H-78V-60H-52V-110H-70V-150H-44V-128H-14V-150H14V-128H44V-150H70V-110H52V-60H78V-30H104V-60H130V120z';
/**
 * The flagpole comes first and starts at -140, ten below the top of the wall, so the wall covers
 * its foot. The flag flies to x 62 here and to -62 on the back, as it would after a half turn.
 */
const castle = stack(
  line('M0,-140V-214', INK, 8),
  cel('M0,-214L62,-194L0,-172z', C.red),
  cel(castleShape, '#C7A6E0', { inside: line('M-100,10h40M-70,40h40M50,0h40M64,54h40M-20,-80h34', '#A982CC', 6) }),
  cel('M-36,120V50Q0,4 36,50V120z', '#6A4A8C'),
  cel(ellipse(0, -66, 15, 22), '#6A4A8C'),
);
/** People never see this side of it. */
const castleBack = stack(
  line('M0,-140V-214', INK, 8),
  cel('M0,-214L-62,-194L0,-172z', C.red),
  cel(castleShape, '#D9C2EC'),
  at(stack(written(['装忘了', '能多吃', '一顿'], 46)), 0, 30),
);
/**
 * Two passes over the same six strands: first all of them in ink, 42 wide, then all in green, 31
 * wide, which leaves an edge of 5.5 on either side. Outlining strand by strand would draw ink
 * across neighbours already painted. The tips reach -90, -116 and -142 in turn, so the top is
 * uneven.
 */
const weed = stack(
  [INK, ''].map((ink) =>
    [-96, -58, -20, 20, 58, 96].map((x, i) =>
      line(
        path`M${x},120C${x - 34},50 ${x + 34},0 ${x + (i % 2 ? 16 : -16)},${-90 - (i % 3) * 26}`,
        ink || (i % 2 ? '#4FA84E' : '#6CC95A'),
        ink ? 42 : 31,
      ),
    ),
  ),
);
/**
 * Drawn in the scene's own coordinates and therefore placed at 0,0. The four shafts of light start
 * at x 40, 310, 580 and 850 and lean left by 160; the first leaves the picture on that side.
 */
const water = stack(
  fill(path`M0,0H1000V780H0z`, gradient(['#C9F0FA', '#4FB4E4']), { opacity: 0.22 }),
  [0, 1, 2, 3].map((i) => fill(path`M${i * 270 + 40},0l90,0l-160,640l-100,0z`, '#FFFFFF', { opacity: 0.12 })),
);
/**
 * Reaches 20 beyond the picture left, right and below, so its outline is seen only along the top.
 * The pebble rows mix numbers and strings, hence the conversions before they are used as
 * coordinates and colour.
 */
const sand = cel('M-20,640Q120,590 280,630T580,622T840,632T1020,616V800H-20z', '#F2D08A', {
  inside: stack(
    line('M100,690q20,-10 40,0M400,740q20,-10 40,0M720,700q20,-10 40,0M560,680q20,-10 40,0', '#D9A85A', 6),
    [
      [60, 730, C.pink],
      [330, 690, C.teal],
      [520, 748, C.purple],
      [900, 720, C.orange],
    ].map(([x, y, colour]) => cel(ellipse(Number(x), Number(y), 20, 13), String(colour), { line: 4 })),
  ),
});
/** A hand with a tin, and the tenderest face one has. */
const feeder = (who: 'chengNuo' | 'xuKe' | 'boss', more: { look?: number } = {}) =>
  live(who, {
    mood: 'love',
    ...more,
    armsDo: [{ to: [-50, 190] }, { to: [46, 224] }],
    holds: [undefined, at(tin('鱼食'), -46, -14, { scale: 0.8 })],
  });
/** From outside, on the glass, and just over one word. */
const tail = stack(
  rod('M836,600C700,610 722,470 700,390Q676,300 596,246', '#E0A968', 40),
  line('M710,486L748,476M698,420L736,408M680,364L712,342', '#B9783E', 9),
);
/**
 * A picture apart from the tail because it is a thing of its own to be tapped; the rule on it then
 * hides both. The scene sets it at 576,240, over the tail's end at 596,246, so moving either means
 * moving the other.
 */
const tailTip = cel('M44,34C20,44 -24,30 -36,6C-44,-16 -26,-32 -4,-24C24,-16 52,4 44,34z', '#B9783E');
/**
 * Shrinks a drawing about its own origin, so its middle stays on the spot of the find.
 */
const icon = (drawing: Drawing, scale: number) => at(drawing, 0, 0, { scale });

/**
 * The keys are the names that the scene and the rules use, and the numbers are the finds. The
 * fish's four looks are in order, as feeding asks for stages 1 to 3. Their scale falls while the
 * body swells: half the length goes only from 115 to 126, but half the height from about 58 to
 * 118, so the fish grows round, not long.
 */
export default pictures('f21877', {
  bg: scene(place('officeFloor.lobby'), put(fill(path`M0,0H1000V780H0z`, '#BFE9F7', { opacity: 0.84 }), 0, 0)),
  water,
  sand: stack(sand),
  fish: moody('前台', [
    at(goldfish(0, 'worried'), 0, 0, { scale: 1.25 }),
    at(goldfish(0.35, 'pleased'), 0, 0, { scale: 1.12 }),
    at(goldfish(0.7, 'pleased'), 0, 0, { scale: 1.04 }),
    goldfish(1, 'wink'),
  ]),
  wife: creature('老婆', stack(goldfish(0.3, 'pleased', '#FF8FB0'), prop('ribbon', 60, { x: 6, y: -84 }))),
  cat: cat('reach', { mood: 'smug' }),
  chengNuo: feeder('chengNuo', { look: 1 }),
  xuKe: feeder('xuKe'),
  boss: feeder('boss', { look: -1 }),
  price: stack(
    cel(polygon([-70, 0], [-44, -36], [70, -36], [70, 36], [-44, 36]), '#FFE15A'),
    at(words('¥15', 40, { colour: C.red }), 14, 2),
  ),
  manual: stack(
    cel(roundRect(-58, -74, 116, 148, 6), '#FFFFFF'),
    at(words('说明书', 27), 0, -46),
    at(words('每天', 33, { colour: C.blue }), 0, 0),
    at(words('喂一次', 33, { colour: C.blue }), 0, 40),
  ),
  banner: poster(
    '#6CC0E8',
    'dots',
    [at(goldfish(1, 'wink'), 0, 0, { scale: 0.74 }), 184, 96],
    [at(stack(tin(''), written(['你吃', '过了'], 27)), 0, 0, { scale: 0.95, turn: -10 }), 58, 128],
  ),
  weed,
  signBack,
  tail,
  tailTip,
  castle,
  castleBack,
  1: icon(stack(shell, at(stack(written(['这是水'], 42)), 0, -14)), 0.84),
  2: at(stack(tin(''), at(stack(written(['你吃', '过了'], 29)), 0, 5)), 0, 0, { turn: -9 }),
  3: stack(written(['玻璃！'], 60), line('M-84,44Q0,60 84,40', '#C2255C', 7)),
  4: wedding,
  5: signpost,
  6: stack(bubble(74), written(['别追', '泡泡'], 44)),
  7: filter,
  8: stack(written(['不是朋友'], 42), line('M40,34Q70,44 82,74M82,74l-22,-6M82,74l8,-22', '#C2255C', 8)),
  9: icon(snail, 0.86),
  10: icon(stack(cel(roundRect(-90, -70, 180, 140, 10), '#D9C2EC'), written(['装忘了', '多吃'], 50)), 0.9),
});

/** A village at night, seen from the top of a ladder: in every window somebody lacks what the stars above it used to show. */
import {
  at,
  C,
  card,
  cel,
  centred,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  guest,
  headOf,
  INK,
  LOOKS,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  prop,
  roundRect,
  specks,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * A line from point to point around the origin, with y growing downwards. A figure is a list of
 * them, since the line has to break between, say, a lens and the bridge.
 */
type Way = readonly (readonly [number, number])[];
/**
 * Repeats the first point at the end, because way() writes no closing command. That point
 * therefore gets two stars on one spot, which look like one. An empty way becomes the single point
 * 0, 0.
 */
const closed = (way: Way): Way => [...way, way[0] ?? [0, 0]];
/** One round lens. */
const round = (x: number): Way =>
  closed(Array.from({ length: 8 }, (_, i) => [x - Math.cos(i * 0.7854) * 19, -Math.sin(i * 0.7854) * 19] as const));
/**
 * Keyed by piece. The export makes three pictures of each entry, and an id without a counterpart
 * in HOMES would get an empty window. The points have to stay well inside 60 in each direction,
 * for that is the frame of the loose figure: a point at 48 with a star of 7 and its outline comes
 * to about 56.
 */
const FIGURES: Record<number, readonly Way[]> = {
  1: [
    [
      [-48, -24],
      [-22, -12],
      [4, 0],
      [12, 28],
      [42, 24],
      [46, -4],
      [4, 0],
    ],
  ],
  5: [
    closed([
      [-46, 0],
      [-28, -20],
      [-10, 0],
      [-28, 20],
    ]),
    [
      [-10, 0],
      [46, 0],
      [46, 20],
    ],
    [
      [28, 0],
      [28, 16],
    ],
  ],
  6: [
    [
      [-54, -14],
      [-45, 0],
    ],
    round(-26),
    [
      [-7, 0],
      [7, 0],
    ],
    round(26),
    [
      [45, 0],
      [54, -14],
    ],
  ],
  8: [
    closed([
      [-48, 2],
      [-28, -32],
      [0, -44],
      [28, -32],
      [48, 2],
    ]),
    [
      [0, 2],
      [0, 42],
      [14, 46],
    ],
  ],
  9: [
    closed([
      [-46, -26],
      [0, -16],
      [46, -26],
      [38, 0],
      [46, 26],
      [0, 18],
      [-46, 26],
      [-38, 0],
    ]),
  ],
  12: [
    closed([
      [-36, -40],
      [-18, -18],
      [18, -18],
      [36, -40],
      [40, 14],
      [0, 40],
      [-40, 14],
    ]),
  ],
  14: [
    [
      [-28, -46],
      [14, 20],
    ],
    [
      [28, -46],
      [-14, 20],
    ],
    closed([
      [14, 20],
      [34, 26],
      [22, 46],
    ]),
    closed([
      [-14, 20],
      [-34, 26],
      [-22, 46],
    ]),
  ],
  15: [
    [
      [-42, -24],
      [42, -24],
    ],
    [
      [-30, -24],
      [-40, 40],
    ],
    [
      [0, -24],
      [0, 44],
    ],
    [
      [30, -24],
      [40, 40],
    ],
  ],
};
/**
 * Gives path data: the points -46,0 and -28,-20 become M-46,0L-28,-20. As each way starts with its
 * own M, several can be joined without a line between them.
 */
const way = (points: Way) => `M${points.map(([x, y]) => `${x},${y}`).join('L')}`;
/** Round things need many stars, and smaller ones. */
const bright = (figure: readonly Way[], star = figure === FIGURES[6] ? 4 : 7): Drawing => {
  // All ways go into one path, so the half transparent glow is laid on once and does not thicken
  // where two ways cross. The underscore keeps the name apart from the path imported above. The
  // stars come last, on top of the lines.
  const path_ = figure.map(way).join('');
  return stack(
    fill(path_, '#8FB4FF', { opacity: 0.22 }),
    line(path_, '#8FB4FF', 17, { opacity: 0.35 }),
    line(path_, '#DCE9FF', 4.5),
    figure.flat().map(([x, y]) => cel(ellipse(x, y, star), '#FFE27A', { line: star * 0.43 })),
  );
};

/**
 * Read with the same index as ROOFS, so the two lists must keep the same order and length. House()
 * takes its index modulo 5, and a sixth colour would not turn up until that number grows too.
 */
const WALLS = ['#E9A07E', '#8FC3B4', '#E8C170', '#A9A4DA', '#E79AB0'];
/**
 * The roof that goes with the wall at the same position.
 */
const ROOFS = ['#A44D5A', '#3F7F86', '#B5683C', '#5E5AA8', '#9A4C7E'];
/**
 * One man in three pictures: his window, the closing scene and the banner. Each adds only its own
 * mood or gesture, so a change here keeps him the same everywhere.
 */
const GRANDPA: PersonOptions = { age: 'old', hair: 'bald', outfit: 'pyjamas' };
/**
 * Head and shoulders for a window. Anyone turned is lying down and gets no shoulders: !turn is
 * then false, and stack() is handed false in place of a drawing. The shoulders have a fixed size
 * and only the head follows scale, so a larger head, as for 14 at 0.5, sits on the same body.
 */
const face = (look: PersonOptions, x = -26, y = 50, scale = 0.44, turn = 0) =>
  stack(
    !turn && cel(ellipse(x, y + 50, 30, 24), look.colour ?? C.teal, { line: 4 }),
    at(centred(headOf(look)), x, y, { scale, turn }),
  );
/**
 * Thinner ink than usual, for the windows are only 112 by 78. Taking the type of the name from
 * prop() lets the compiler catch a picture that does not exist.
 */
const icon = (name: Parameters<typeof prop>[0], size: number, x: number, y: number, turn = 0) =>
  prop(name, size, { x, y, turn, line: 3 });

/** What is seen in each window, and what has become of it once the stars burn. */
const HOMES: Record<number, (isLit: boolean) => Drawing> = {
  // Coordinates are those of the house, where the window runs from -56 to 56 and from 14 to 92;
  // house() cuts off what sticks out. Each entry is called with false for the place and with true
  // for the mended house.
  1: (isLit) =>
    stack(
      face({ ...LOOKS.boss, mood: isLit ? 'laugh' : 'doubt' }),
      icon('steaming-bowl', 50, 28, 66),
      isLit ? icon('spoon', 46, 26, 34, 90) : icon('fork-and-knife', 34, 28, 28),
    ),
  // The door has swung open, and he hangs on it.
  5: (isLit) =>
    isLit
      ? stack(
          fill('M-4,14H46V92H-4z', '#FFFFFF'),
          cel('M46,14L58,8V98L46,92z', '#A8683C', { line: 3 }),
          icon('key', 40, 24, 44),
          face({ ...LOOKS.rider, mood: 'laugh' }),
        )
      : stack(icon('door', 84, 24, 48), icon('locked', 34, 26, 56), face({ ...LOOKS.rider, mood: 'doubt' })),
  // Takes no isLit, so his window stays as it is even under the right stars. The glasses are at y
  // 30, which is 22 above the middle of his head: they are up on his brow, and the newspaper is
  // upside down.
  6: () =>
    stack(
      face({ ...GRANDPA, mood: 'doubt' }, -20, 52, 0.48),
      line(`${ellipse(-31, 30, 8)}${ellipse(-10, 30, 8)}M-23,30h5`, INK, 3.5),
      icon('newspaper', 52, 32, 58, 180),
    ),
  // The drops stay when the window is lit; only what he holds over himself changes. They alternate
  // between y 30 and 60 and keep to the sides, at -46 and -34, 38 and 48, which leaves the face
  // free.
  8: (isLit) =>
    stack(
      face({ ...LOOKS.jiaHao, mood: isLit ? 'laugh' : 'doubt' }, 0, 68),
      isLit ? icon('umbrella', 84, 6, 38) : icon('newspaper', 58, 0, 26, 4),
      [-46, -34, 38, 48].map((x, i) => icon('droplet', 17, x, 30 + (i % 2) * 30)),
    ),
  // The brick or the pillow is painted before the head, which has to lie on it. The turn of -78
  // lays him down and also makes face() leave out the shoulders.
  9: (isLit) =>
    stack(
      isLit ? cel('M-54,66Q-14,54 28,66Q36,80 28,92H-54z', '#FFFFFF', { line: 3.5 }) : icon('brick', 62, -14, 76),
      face({ ...LOOKS.chengGuo, mood: 'sleep' }, -10, 46, 0.44, -78),
      icon('zzz', isLit ? 46 : 26, 38, 34),
    ),
  // The meeting has a new chairman.
  12: () =>
    stack(
      icon('cat-face', 70, 0, 44),
      icon('mouse', 34, -40, 74),
      icon('cheese-wedge', 26, 0, 82),
      icon('mouse', 34, 40, 74),
    ),
  // He has cut it himself.
  14: (isLit) =>
    stack(
      face({ ...LOOKS.chengNuo, mood: isLit ? 'laugh' : 'doubt' }, 0, 54, 0.5),
      isLit
        ? cel('M-30,46Q-38,14 0,14Q38,14 30,40L24,30L12,40L4,26L-8,36L-16,22L-22,34z', '#7A4A2E', { line: 4 })
        : cel('M-32,86Q-40,14 0,14Q40,14 32,86L22,62L14,82L4,60L-6,82L-14,60L-24,84z', '#7A4A2E', { line: 4 }),
    ),
  // Before his soup, and on nothing.
  15: (isLit) =>
    stack(
      cel('M10,58H58V66H10zM20,66V92', '#A8683C', { line: 3.5 }),
      icon('steaming-bowl', 32, 34, 42),
      isLit && cel('M-48,74H-8V81H-48zM-43,81V94M-13,81V94', '#FFE27A', { line: 3 }),
      at(
        person({ ...LOOKS.boss, mood: isLit ? 'laugh' : 'shock', pose: 'sit', side: 'right', shadow: false }),
        -24,
        100,
        {
          scale: 0.25,
        },
      ),
      !isLit && line('M-53,76q-5,5 0,10M-46,80q-4,4 0,8', INK, 3),
    ),
};
/** The house in the middle, where somebody looks for his glasses, is twice as large as all others. */
const LARGE = 2;
/**
 * House and dark window both go through here and so get the same frame. The middle of that frame
 * is at y 4 and not at the origin, but since scene.ts puts both pictures at the same spot and
 * scale, the dark pane still falls exactly on the window.
 */
const plot = (id: number, drawing: Drawing): Drawing => {
  // Applied to the drawing and to its frame alike, or the large house would not fit its picture:
  // for 6 the frame is 288 by 408 and starts at -144, -196.
  const scale = id === 6 ? LARGE : 1;
  return framed(at(drawing, 0, 0, { scale }), -72 * scale, -98 * scale, 144 * scale, 204 * scale);
};
/** A house with its window, 140 × 196, and above its roof the place of its stars. */
const house = (id: number, stars?: Drawing): Drawing => {
  // Depends on the id alone, so a house keeps its colours when its stars are mended. For 12 this
  // is 36 + 1 = 37, modulo 5 gives 2; the result stays between 0 and 4, and the red fallback
  // further down is there for the type.
  const colour = (id * 3 + (id > 7 ? 1 : 0)) % 5;
  return plot(
    id,
    stack(
      stars
        ? at(stars, 0, -62, { scale: 0.72 })
        : stack(
            line('M0,-98V-78', '#9FAEEA', 3.5),
            cel(ellipse(0, -48, 17, 18), '#7E8BC4', {
              line: 3.5,
              inside: line('M-7,-62V-48l4,7l3,-7l3,7l4,-7V-62', '#4A568F', 3),
            }),
            cel(roundRect(-9, -80, 18, 17, 4), '#B9C1DE', { line: 3.5 }),
          ),
      cel('M-64,2H64V104H-64z', WALLS[colour] ?? C.red, { line: 4 }),
      cel('M-72,8L-54,-22H54L72,8z', ROOFS[colour] ?? C.red, { line: 4 }),
      fill('M-56,14H56V92H-56z', stars ? '#FFF0B8' : '#F3D49A'),
      clipTo(HOMES[id]?.(Boolean(stars)) ?? stack(), 'M-56,14H56V92H-56z'),
      line('M-56,14H56V92H-56z', INK, 4),
    ),
  );
};
/** What is heard from a window without light, and two eyes. */
const NOISES: Record<number, string> = { 5: '咚咚咚', 6: '哪儿呢', 8: '滴答', 9: '哎哟', 12: '吱吱' };
/**
 * Covers the window only, with the same outline house() uses, so roof and stars stay visible. A
 * further dark window needs its noise in NOISES, its id under front in scene.ts, and a lights() in
 * index.ts to take it away.
 */
const dark = (id: number, noise: string): Drawing =>
  plot(
    id,
    stack(
      cel('M-56,14H56V92H-56z', '#2A2F5E', { line: 4 }),
      [-15, 15].map((x) =>
        stack(cel(ellipse(x, 38, 11, 12), '#FFFFFF', { line: 3 }), fill(ellipse(x + 3, 40, 5), INK)),
      ),
      at(words(noise, 24, { colour: '#FFE27A' }), 0, 72),
    ),
  );
/**
 * One swell and one dip across the screen: T mirrors the first curve, so the land rises on the
 * left and sinks on the right. The shape runs 20 past both sides and 10 past the bottom, which
 * keeps its outline out of sight there.
 */
const hill = (y: number, colour: string) =>
  cel(path`M-20,${y}Q260,${y - 44} 520,${y}T1020,${y - 12}V1760H-20z`, colour, {
    line: 5,
    inside: fill(
      Array.from({ length: 12 }, (_, i) => path`M${i * 88 + 6},${y + 40}l5,-16l5,14l7,-10l2,12z`).join(''),
      '#FFFFFF',
      { opacity: 0.22 },
    ),
  });
/**
 * A flat bank with eleven puffs along its upper edge. They are 104 apart and 156 wide, so
 * neighbours overlap by 52 and leave no gap. Shift moves the puffs sideways, so that those of the
 * three banks do not stand above each other.
 */
const cloud = (y: number, colour: string, shift: number) =>
  fill(
    path`M0,${y}V1750H1000V${y}z` +
      Array.from({ length: 11 }, (_, i) => ellipse(i * 104 + shift, y + (i % 3) * 10, 78, 40)).join(''),
    colour,
  );
/**
 * Only what he looks like; pose, mood and the light bulb are added where he is used.
 */
const MASTER: PersonOptions = {
  age: 'old',
  hair: 'receding',
  outfit: 'worker',
  wears: [['cap', C.yellow], 'moustache'],
};
/**
 * The two short strokes lie low on the left, where the sickle is broad enough for them. The master
 * sits on this moon, at almost the same spot in scene.ts, so a change to its hollow means moving
 * him as well.
 */
const moon = cel(
  'M-70,-96C-150,-20 -110,110 10,110C80,110 122,60 118,6C96,52 34,62 -10,26C-50,-8 -64,-50 -70,-96z',
  '#FFE27A',
  {
    inside: stack(line('M-46,56q10,9 20,0', INK, 5), line('M-20,78q12,12 26,2', INK, 5)),
  },
);

/** A chest of drawers, all of them turned out since supper; whoever sits in the upper one has seen it all. */
const chest = (x: number, top: number, cloths: readonly string[], guestOf?: Drawing) =>
  stack(
    cel(path`M${x},${top}h168V1190h-168z`, '#A8683C', { line: 6 }),
    cloths.map((cloth, i) => {
      // Drawers are 92 apart and the first is 34 below the top: a chest at 900 has them at 934,
      // 1026 and 1118. Within each, the order is the dark inside, the guest, the cloth, then the
      // front that hides their lower edges. Every other one has its cloth hanging out over the
      // front.
      const y = top + 34 + i * 92;
      return stack(
        fill(path`M${x + 12},${y - 16}h144v40h-144z`, '#5E3524'),
        i === 0 && guestOf && at(guestOf, x + 84, y - 12),
        cel(path`M${x + 18},${y + 16}q8,-44 44,-30q34,-26 80,30z`, cloth, { line: 4 }),
        cel(path`M${x - 10},${y + 8}h188v46h-188z`, '#E0A566', { line: 5 }),
        i % 2 === 0 && cel(path`M${x + 26},${y + 2}h44l8,66q-18,12 -30,0q-12,10 -26,-2z`, cloth, { line: 4 }),
        cel(ellipse(x + 104, y + 31, 9), '#FFE27A', { line: 3 }),
      );
    }),
  );
/**
 * Shows the round half of his own constellation as a reflection. The star size has to be passed
 * here, because bright() recognises the glasses by identity with FIGURES[6], and this figure is a
 * new array that would get the large stars.
 */
const lens = (x: number) =>
  stack(
    cel(ellipse(x, 0, 43, 38), '#2B3A7E', { line: 9, inside: fill(ellipse(x - 14, -18, 22, 10), '#5B73C8') }),
    at(bright([round(0)], 4), x, 2, { scale: 0.9 }),
  );
/**
 * Uses the coordinates of a whole screen, 1000 by 1750. He stands at 1500, far below the window's
 * lower edge at 1180, and the clip leaves only the upper part of him; the sill comes after it and
 * covers the cut. The glasses are not in this picture: scene.ts adds them as a thing of their own,
 * so that the closing can bump them.
 */
const found = ownScreen(
  stack(
    fill('M0,0H1000V1750H0z', '#25306F'),
    specks(90, 1000, 760, { size: 2, opacity: 0.7 }),
    at(bright(FIGURES[6] ?? []), 500, 526, { scale: 3.4 }),
    fill('M0,660H1000V1750H0z', '#C9795F'),
    line(Array.from({ length: 12 }, (_, i) => path`M0,${700 + i * 56}H1000`).join(''), '#B56850', 5),
    cel('M0,636H1000V676H0z', '#A44D5A'),
    cel(roundRect(176, 716, 648, 474, 12), '#FFF6E6', { line: 7 }),
    clipTo(
      stack(
        fill('M200,740H800V1180H200z', '#FFE3A0'),
        at(prop('framed-picture', 110), 280, 820, { turn: 24 }),
        chest(196, 900, ['#7FC3E8', '#E79AB0', '#7FCB5A']),
        chest(650, 880, ['#7FCB5A', '#A9A4DA', '#7FC3E8'], prop('cat-face', 110, { y: -30 })),
        at(person({ ...GRANDPA, mood: 'shock', look: 0, armsDo: ['salute', undefined] }), 500, 1500, { scale: 1.62 }),
      ),
      'M200,740H800V1180H200z',
    ),
    cel(roundRect(150, 1172, 700, 40, 10), '#FFF6E6', { line: 7 }),
  ),
);
/**
 * Bridge and sides come first and end under the lenses, whose thick rims hide the joints: the
 * bridge reaches 12, while a lens at 52 with a radius of 43 begins at 9.
 */
const glasses = stack(line('M-12,-4Q0,-14 12,-4M-92,-6L-112,6M92,-6L112,6', INK, 11), lens(-52), lens(52));

/**
 * Each figure yields a loose constellation, a mended house ending in new and a waiting one ending
 * in place; index.ts and scene.ts rely on the dark names as well. The figures are passed on as the
 * same arrays, never copied, which bright() needs to give the glasses their small stars. The
 * background is painted from far to near.
 */
export default pictures('f22757', {
  bg: ownScreen(
    stack(
      fill('M0,0H1000V1750H0z', '#25306F'),
      specks(120, 1000, 1000, { size: 2, opacity: 0.7 }),
      hill(640, '#2F6F80'),
      hill(944, '#3A8484'),
      cloud(1060, '#5A66B8', 10),
      cloud(1110, '#4A56A6', -40),
      cloud(1210, '#404B98', 20),
    ),
  ),
  master: guest('老师傅', {
    ...MASTER,
    mood: 'calm',
    pose: 'sit',
    holds: [undefined, prop('light-bulb', 76, { y: -26 })],
    armsDo: [undefined, 'up'],
  }),
  moon,
  firefly: stack(
    fill(ellipse(0, 8, 34), '#FFF29A', { opacity: 0.45 }),
    cel(ellipse(0, 14, 14, 17), '#FFE95E', { line: 4 }),
    prop('beetle', 40, { y: -10, line: 3 }),
  ),
  ...Object.fromEntries(
    Object.entries(FIGURES).flatMap(([id, figure]) => [
      [id, framed(bright(figure), -60, -60, 120, 120)],
      [`${id}new`, house(Number(id), bright(figure))],
      [`${id}place`, house(Number(id))],
    ]),
  ),
  ...Object.fromEntries(Object.entries(NOISES).map(([id, noise]) => [`dark${id}`, dark(Number(id), noise)])),
  found,
  glasses,
  banner: card.plain(
    card.ground('night', '#25306F'),
    [at(bright(FIGURES[6] ?? []), 0, 0, { scale: 1.35 }), 160, 44],
    [centred(headOf({ ...GRANDPA, mood: 'doubt' })), 160, 142, { scale: 0.86 }],
  ),
});

/** A grassy slope outside the town in the night of the shooting stars; one of them listens. */
import {
  at,
  C,
  card,
  cast,
  cel,
  centred,
  creature,
  type Drawing,
  ellipse,
  fill,
  glow,
  headOf,
  INK,
  LOOKS,
  line,
  note,
  onSurface,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  polygon,
  prop,
  put,
  repaired,
  rod,
  roundRect,
  scene,
  stack,
  stillCat,
  treeStump,
  words,
} from '../../../../kit/index.ts';

/**
 * Eight household things scattered around one origin, with negative y upwards. They are the same
 * eight that `ring` lays out in a circle, so a change of the set belongs in both. In `had1` the
 * heap is shifted down by 12 and then shrunk with its bearer to 0.42, which leaves about 55 of the
 * bicycle's 130.
 */
const pots = stack(
  prop('shallow-pan-of-food', 84, { x: -96, y: -250 }),
  prop('spoon', 74, { x: 92, y: -270, turn: 30 }),
  prop('fork-and-knife', 70, { x: 100, y: -150 }),
  prop('key', 50, { x: -90, y: -150 }),
  prop('pot-of-food', 92, { x: 0, y: -190 }),
  prop('bicycle', 130, { x: -10, y: -70 }),
  prop('scissors', 60, { x: -70, y: -320 }),
  prop('hammer', 60, { x: 76, y: -360 }),
);
/**
 * The marks passed as `inside` stay within the disc of radius 62: the larger one sits about 48
 * from the centre and reaches 12 further, so to 60. Eyes and mouth come after the disc in the
 * stack, or it would cover them. The mouth's control point at 42 pulls the curve down only to y
 * 34.
 */
const moon = stack(
  cel(ellipse(0, 0, 62), '#FFE58A', { inside: fill(ellipse(-34, -34, 12) + ellipse(38, 30, 9), '#F2CF63') }),
  fill(ellipse(-18, -4, 6, 9) + ellipse(18, -4, 6, 9), INK),
  line('M-18,26Q0,42 18,26', INK, 5),
);
/**
 * The outline is mirrored about x = 0, so a point moved on one side needs its twin moved too.
 * `writer` and the badge on `sack` share it; the badge is scaled to 0.24 and asks for a line of
 * 14, because a line of ordinary width would all but vanish at that size.
 */
const STAR =
  'M0,-130Q14,-130 22,-112L50,-52L116,-44Q140,-38 124,-18L76,30L90,98Q92,124 66,114L0,82L-66,114Q-92,124 -90,98L-76,30L-124,-18Q-140,-38 -116,-44L-50,-52L-22,-112Q-14,-130 0,-130z';
/** It has braked on the meadow, a hand behind the ear that it has not got, and writes down what it has caught. */
const writer = stack(
  rod('M-96,10Q-140,40 -120,76', C.yellow, 26),
  cel(STAR, C.yellow, { inside: fill(ellipse(-62, 34, 22, 14) + ellipse(62, 34, 22, 14), C.pink, { opacity: 0.7 }) }),
  cel(ellipse(-28, -4, 25, 30) + ellipse(32, -4, 25, 30), '#FFFFFF', { line: 5 }),
  fill(ellipse(-17, -12, 11, 14) + ellipse(43, -12, 11, 14), INK),
  line('M-56,-48Q-34,-62 -10,-50M14,-62Q38,-76 60,-54', INK, 8),
  cel(ellipse(4, 52, 13, 15), '#8E3B4A', { line: 5 }),
  rod('M104,-18Q160,-30 142,-76', C.yellow, 26),
  cel('M104,-122Q150,-146 166,-104Q170,-70 138,-62Q122,-76 128,-96Q122,-108 104,-104z', '#FFE58A'),
);
/** It came down from up there, much too fast. */
const streak = stack(
  fill('M-70,0L316,-800L352,-790L96,40z', '#FFF3B0', { opacity: 0.3 }),
  fill('M-30,10L326,-800L342,-796L56,30z', '#FFF3B0', { opacity: 0.6 }),
  line('M-96,-90L60,-420M120,-60L250,-330M-150,-160L-70,-330', '#FFF3B0', 9),
  cel('M-130,96Q-60,60 40,86Q130,70 170,112Q60,140 -130,130z', '#8A5A3C'),
);
/**
 * The five binding rods run from y -88 to -62 and so straddle the page's top edge at -74. The page
 * is centred on the origin, and scene.ts lays the `heard` label over its ruled lines, so the
 * writing moves out of place if the page is shifted.
 */
const notebook = stack(
  cel(roundRect(-118, -74, 236, 148, 10), '#FFFDF0', {
    inside: line('M-110,-30H110M-110,6H110M-110,42H110', '#BFD3EA', 4),
  }),
  [-88, -44, 0, 44, 88].map((x) => rod(path`M${x},-88V-62`, '#8A84A6', 6)),
  at(prop('pencil', 84), 120, 58),
);
/**
 * The two passes must stay separate. The first lifts each thing 216 above the centre, the second
 * turns that shifted drawing about the centre, which carries it round the circle. The third one,
 * the pan, has i = 2, turns by 90 degrees and ends up level with the centre at the side. Eight
 * things at 45 degrees close the circle, so another count needs another angle.
 */
const ring = stack(
  [
    prop('bicycle', 120),
    prop('spoon', 84),
    prop('shallow-pan-of-food', 100),
    prop('hammer', 84),
    prop('pot-of-food', 100),
    prop('scissors', 76),
    prop('key', 64),
    prop('fork-and-knife', 84),
  ]
    .map((iron, _i) => at(iron, 0, -216, { turn: 0 }))
    .map((iron, i) => at(iron, 0, 0, { turn: i * 45 })),
);
/**
 * Count and order both matter: `dust` spaces its clouds for exactly six colours, and `powder`
 * takes the first five for its puddle, which leaves out pink.
 */
const POWDER = [C.red, C.yellow, C.green, C.blue, C.purple, C.pink];
/**
 * Each colour is a cloud of three overlapping ellipses without an outline, so neighbours run into
 * each other. Later colours lie over earlier ones, and the very middle of the circle stays
 * uncovered.
 */
const dust = stack(
  POWDER.map((colour, i) => {
    // A step of π/3 is 60 degrees on a radius of 150: i = 0 gives (150, 0), i = 1 about (75, 130)
    // and i = 3 (-150, 0).
    const [x, y] = [Math.cos((i * Math.PI) / 3) * 150, Math.sin((i * Math.PI) / 3) * 150];
    return cel(ellipse(x, y, 92, 74) + ellipse(x + 60, y + 26, 56, 46) + ellipse(x - 62, y + 20, 58, 48), colour, {
      line: 0,
    });
  }),
);
/** Nobody has ever seen so much of her. */
const dyed = onSurface(
  cast('ghost', { mood: 'laugh', armsDo: ['cheer', 'cheer'] }),
  stack(
    [C.purple, C.blue, C.green, C.yellow, '#FF9A3D', C.red].map((colour, i) =>
      fill(path`M-220,${-214 + i * 38}Q-110,${-230 + i * 38} 0,${-214 + i * 38}T220,${-214 + i * 38}V60H-220z`, colour),
    ),
    [-1, 1].map((side) => at(fill(ellipse(0, 0, 34, 26), C.pink, { opacity: 0.6 }), side * 84, -392)),
  ),
);
/**
 * scene.ts places it switched off and at scale 0.2, so its 200 start out as 40.
 */
const burst = prop('collision', 200);
/** What leaks from it is paint. */
const powder = stack(
  POWDER.slice(0, 5).map((colour, i) => cel(ellipse(-46 + i * 23, 40 - (i % 2) * 5, 17, 12), colour, { line: 4 })),
  prop('bomb', 92),
  [C.red, C.yellow, C.green, C.blue].map((colour, i) => fill(ellipse(-28 + i * 14, 6 + (i % 2) * 15, 9), colour)),
);
/**
 * It reuses `powder` whole, so bomb and time bomb look alike but for the clock, and a change to
 * the one shows in the other.
 */
const timer = stack(powder, prop('alarm-clock', 54, { x: 26, y: 22 }));
/** They wait in the dark. */
const waits = (who: keyof typeof LOOKS, mood: PersonOptions['mood']) =>
  at(onSurface(person({ ...LOOKS[who], mood }), fill('M-300,-600H300V60H-300z', '#2C3580', { opacity: 0.62 })), 0, 0, {
    scale: 0.42,
  });
/**
 * Gifts are given in the measures of a full-sized person, because the shrinking to 0.42 comes
 * after stacking. The telephone of 210 at y -150 therefore appears as about 88 at -63. Unlike
 * `waits`, this lays no dark tint over the figure.
 */
const far = (who: keyof typeof LOOKS, mood: PersonOptions['mood'], ...gift: Drawing[]) =>
  at(stack(person({ ...LOOKS[who], mood }), gift), 0, 0, { scale: 0.42 });
/** What they hold up to take her picture shows her once more. */
const screen = stack(
  cel(roundRect(-46, -62, 92, 124, 14), '#3D3050'),
  fill(roundRect(-37, -52, 74, 100, 6), '#FFF3C4'),
  at(dyed, 0, 44, { scale: 0.2 }),
);
/** Whatever they have wished for, now all they see is her. */
const fan = (who: keyof typeof LOOKS, hand: 'left' | 'right', more: PersonOptions = {}) =>
  person({
    ...LOOKS[who],
    back: true,
    shadow: false,
    armsDo: hand === 'left' ? [{ to: [-92, 330] }, undefined] : [undefined, { to: [92, 330] }],
    holds: hand === 'left' ? [at(screen, 0, -60)] : [undefined, at(screen, 0, -60)],
    ...more,
  });
/**
 * The shape is 192 wide at the top and 240 at the bottom, which makes it look as if it lay flat.
 * The same drawing serves as the gift in `had4` and as the `book` part of `he`.
 */
const cover = stack(
  cel(polygon([-96, 8], [96, 8], [120, 44], [-120, 44]), '#FFCB3D'),
  at(words('封面', 30, { colour: '#E0304A' }), -62, 27),
);

/**
 * scene.ts refers to these keys on the left of the equals sign, as in `magazine=magezine`, so a
 * renamed key has to be renamed there as well. In the part lists of `repaired`, `false` stands for
 * a state with nothing drawn: phone, glasses and book begin without a drawing and have one as
 * their second state. `dyed` is the very drawing that appears on the small screens of `fans`, so
 * the two cannot drift apart.
 */
export default pictures('f23440', {
  bg: scene(
    place('hill', { size: 'full', time: 'night', without: ['tree'] }),
    // Whoever wishes stands in the light.
    put(glow(400, '#FFF3C4'), 500, 860, { lit: true }),
    put(treeStump(), 500, 1262, { scale: 1.24 }),
  ),
  star: writer,
  streak,
  notebook,
  dandelion: stack(
    rod('M0,0Q10,-50 4,-96', '#6FAE5A', 6),
    cel(ellipse(4, -112, 28), '#F4F7FF', {
      inside: line('M4,-136V-88M-20,-112H28M-12,-130L20,-94M20,-130L-12,-94', '#C9D6EA', 4),
    }),
  ),
  had1: far('boss', 'shock', at(pots, 0, 12)),
  had2: far('jiaHao', 'shock', prop('telephone', 210, { y: -150 })),
  had3: far('duanAn', 'shock', prop('glasses', 122, { y: -290 })),
  had4: far('heManyi', 'doubt', cover),
  wait2: waits('jiaHao', 'smug'),
  wait3: waits('duanAn', 'doubt'),
  wait4: waits('heManyi', 'smug'),
  wait5: waits('ghost', 'shy'),
  hao: repaired('boss', { mood: 'smug', pose: 'hips' }, { head: ['love', 'shock'] }),
  jia: repaired(
    'jiaHao',
    { mood: 'smug' },
    { head: ['love', 'shock'] },
    { phone: ['belly', false, prop('telephone', 230)] },
  ),
  duan: repaired(
    'duanAn',
    { mood: 'doubt' },
    { head: ['love', 'shock'] },
    { glasses: ['eyes', false, prop('glasses', 122)] },
  ),
  he: repaired(
    'heManyi',
    { mood: 'smug', pose: 'hips' },
    { head: ['love', 'doubt'] },
    {
      book: ['feet', false, cover],
    },
  ),
  bai: repaired('ghost', { mood: 'shy' }, { head: ['shy', 'love'] }),
  dyed: creature('白帕', dyed),
  dust,
  blast: burst,
  ring,
  bigPhone: prop('telephone', 276),
  list: note(['案情', '葱两根', '姜一块', '排骨三斤'], { width: 190, height: 230 }),
  flashes: stack(
    [
      [-230, -120, 90],
      [210, -60, 110],
      [-190, 150, 70],
      [240, 170, 80],
    ].map(([x = 0, y = 0, size = 0]) => prop('sparkles', size, { x, y })),
  ),
  satellite: prop('satellite', 120),
  moon,
  cat: stillCat('curl'),
  magnet: prop('magnet', 92),
  telephone: prop('telephone', 92),
  glasses: prop('glasses', 96),
  magazine: stack(note(['时髦'], { width: 84, height: 104, colour: '#FFCB3D' })),
  bomb: powder,
  alarm: prop('alarm-clock', 88),
  timer,
  seen: scene(
    place('hill', { size: 'full', time: 'night', without: ['tree', 'fence', 'sapling'] }),
    put(glow(470, '#FFF3C4'), 500, 760, { lit: true }),
    put(treeStump(), 500, 1230, { scale: 1.3 }),
    put(dust, 500, 800, { lit: true, scale: 1.15 }),
  ),
  fans: stack(
    at(fan('jiaHao', 'left'), -226, 0),
    at(fan('duanAn', 'left'), 100, 10),
    at(fan('heManyi', 'left', { hair: 'bun' }), 262, 0),
    at(stack(fan('boss', 'left'), prop('shallow-pan-of-food', 110, { y: -170 })), -70, 20),
  ),
  /** What the star has brought along, just in case. */
  sack: stack(
    cel('M-116,0H116Q138,60 130,130H-130Q-138,60 -116,0z', '#B8763A'),
    cel(roundRect(-124, -12, 248, 24, 12), '#D9985A'),
    at(cel(STAR, C.yellow, { line: 14 }), 0, 48, { scale: 0.24 }),
  ),
  banner: card.plain(
    card.ground('night', '#2F3A8E'),
    [centred(headOf({ ...LOOKS.boss, mood: 'shock' })), 151, 100],
    [prop('pot-of-food', 70), 60, 70, { turn: -20 }],
    [prop('spoon', 70), 246, 64, { turn: 30 }],
    [prop('shallow-pan-of-food', 76), 238, 136],
    [prop('key', 46), 76, 140],
    [prop('comet', 66), 270, 26],
  ),
});

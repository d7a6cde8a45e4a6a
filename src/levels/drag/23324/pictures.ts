/** An empty street that is busy: each thing is held by somebody, and each of them bears a trace of it. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  feet,
  fill,
  framed,
  groundShadow,
  guest,
  INK,
  LOOKS,
  line,
  live,
  NOTHING,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  rod,
  roundRect,
  scene,
  small,
  stack,
  words,
} from '../../../../kit/index.ts';
import { FOOT, STREET, SWAPPED } from './street.ts';

/** Size of somebody in the street. */
const SIZE = 0.54;
/**
 * `x` and `y` count from the middle of the place, with y growing downwards and the feet at `FOOT`.
 * Without `hands`, `holding` assumes one; 0 is for things that no hand holds, such as the hat, the
 * chair and the backpack.
 */
type Held = readonly [icon: string, x: number, y: number, size: number, hands?: 0 | 1 | 2];
/**
 * The keys are the ids of `STREET`, which decides who is drawn there. Each entry names the
 * person's own thing; the mix-up is applied later through `SWAPPED`, so nothing here should be
 * exchanged by hand.
 */
const PEOPLE: Readonly<Record<number, readonly [look: PersonOptions, thing: Held]>> = {
  1: [{ outfit: 'suit', wears: ['moustache', ['bowTie', C.red]], mood: 'smug' }, ['top-hat', 0, -118, 66, 0]],
  2: [{ sex: 'f', hair: 'tail', outfit: 'sport', wears: ['mud'], mood: 'laugh' }, ['dog', 56, 66, 62]],
  3: [{ hair: 'receding', outfit: 'shirt', wears: ['glasses', 'ink'], mood: 'doubt' }, ['newspaper', 0, 0, 74, 2]],
  4: [{ age: 'child', sex: 'f', hair: 'twin', outfit: 'dress', wears: ['cream'] }, ['soft-ice-cream', 40, 10, 52]],
  5: [{ outfit: 'tee', colour: C.teal, wears: ['helmet'], mood: 'happy' }, ['bicycle', 0, 56, 136, 2]],
  6: [{ age: 'old', hair: 'bald', outfit: 'tang', wears: ['longBeard'], mood: 'doubt' }, ['chess-pawn', 46, -24, 46]],
  7: [{ as: 'cleaner', mood: 'calm' }, ['broom', 44, 26, 120]],
  8: [{ as: 'rain', sex: 'f', mood: 'calm' }, ['umbrella', 30, -104, 124]],
  9: [{ sex: 'f', hair: 'bun', outfit: 'gown', colour: C.purple, wears: ['necklace'] }, ['handbag', 44, 40, 56]],
  10: [{ hair: 'mohawk', outfit: 'tee', colour: '#3D3550', legs: '#A45CE0', mood: 'laugh' }, ['guitar', 0, 8, 100, 2]],
  11: [{ outfit: 'chef', wears: ['chef'], legs: '#E8433C', mood: 'happy' }, ['cooking', 46, 0, 68]],
  12: [{ age: 'child', hair: 'spiky', outfit: 'pyjamas', mood: 'sleep' }, ['toothbrush', 34, 4, 48]],
  13: [{ as: 'birthday', sex: 'f', age: 'child', mood: 'laugh' }, ['balloon', 48, -64, 80]],
  14: [{ ...LOOKS.grandma, mood: 'happy' }, ['yarn', 0, 20, 56, 2]],
  15: [{ sex: 'f', hair: 'bob', outfit: 'suit', wears: ['headphones'], mood: 'talk' }, ['mobile-phone', 44, -20, 46]],
  16: [{ hair: 'none', outfit: 'bathrobe', mood: 'sleep' }, ['chair', 0, 46, 100, 0]],
  17: [{ as: 'summer', mood: 'happy' }, ['camera', 0, -14, 60, 2]],
  18: [{ age: 'old', outfit: 'coat', hair: 'receding', wears: ['sunglasses'] }, ['white-cane', 46, 40, 104]],
  19: [{ weight: 1.4, hair: 'crew', outfit: 'vest', wears: ['stain'], mood: 'happy' }, ['meat-skewer', 46, -18, 62]],
  20: [{ sex: 'f', outfit: 'flowered', wears: ['curlers'], mood: 'doubt' }, ['shopping-cart', 54, 50, 88, 2]],
  21: [{ sex: 'f', hair: 'bun', outfit: 'apron', colour: C.orange, mood: 'shock' }, ['pot-of-food', 0, 12, 70, 2]],
  22: [{ age: 'child', outfit: 'school', hair: 'fringe', mood: 'sad' }, ['backpack', 0, 22, 60, 0]],
  23: [
    { outfit: 'captain', wears: [['peaked', '#FFFFFF']], legs: '#FFFFFF', mood: 'smug' },
    ['telescope', 30, -30, 72],
  ],
  24: [{ ...LOOKS.ghost, mood: 'calm' }, ['cup-with-straw', 38, 0, 54]],
};
/**
 * One frame for every picture of a person: x from -92 to 92 and y from -172 to 110. Because it is
 * the same for the three states, one can replace another without a jump; the feet at 96 keep 14
 * below them.
 */
const cutOut = (drawing: Drawing) => framed(drawing, -92, -172, 184, 282);
/**
 * The person's own shadow is off because `street` draws one for the place, which also has to be
 * there when nobody is seen. Number 24 stays half transparent.
 */
const standing = (id: number, look: PersonOptions) =>
  at(small(person({ ...look, shadow: false }), SIZE), 0, FOOT, id === 24 ? { opacity: 0.55 } : {});
/**
 * Bends the arms to where the thing is, so that a swapped thing is gripped at its own position and
 * not at that of the person's usual one.
 */
const holding = (look: PersonOptions, [, x, y, , hands = 1]: Held): PersonOptions => {
  // Arm targets count upwards from the feet and before the shrinking by `SIZE`, hence the flipped
  // y and the division. The umbrella at (30, -104) gives 30 / 0.54 = 55.6 across and (96 + 104) /
  // 0.54 = 370.4 up.
  const to = (dx: number) => ({ to: [(x + dx) / SIZE, (FOOT - y) / SIZE] as const });
  if (hands === 0) return look;
  // Two hands grip 22 to either side of the thing's middle; a single one goes right to it, and the
  // other arm is left undefined.
  return { ...look, armsDo: hands === 2 ? [to(-22), to(22)] : [undefined, to(0)] };
};
/**
 * Makes three pictures for each id: the person alone under the plain id, the empty place with
 * shoes and moving thing under `place`, and the person holding the thing under `new`.
 */
const street = Object.fromEntries(
  STREET.flatMap(({ id }) => {
    const [look, own] = PEOPLE[id] ?? [{}, ['cup-with-straw', 0, 0, 54]];
    // The thing may belong to another, while `look` remains the person's own. For 8, `SWAPPED`
    // gives 17, so the camera hangs over the shoes of the one in the raincoat; 7 is not listed and
    // keeps its broom.
    const held = PEOPLE[SWAPPED[id] ?? id]?.[1] ?? own;
    const key = String(id);
    const [icon, x, y, size] = held;
    const thing = prop(icon, size * 1.16, { x, y });
    // Half of the enlarged size plus 10, since 1.16 / 2 = 0.58. A thing of size 100 is drawn at
    // 116, and the strokes of movement begin 68 from its middle.
    const reach = size * 0.58 + 10;
    const moves = line(path`M${x - reach},${y - 14}q-9,14 0,28M${x + reach},${y - 14}q9,14 0,28`, '#FFFFFF', 6);
    const shadow = at(groundShadow(84, 13), 0, FOOT + 2);
    // The shoes come from the person's own look, because they are the clue that stays true in the
    // mix-up. Number 24 has none, as its tip in street.ts says.
    const shoes =
      id === 24 ? NOTHING : at(small(feet({ ...look, shadow: false }, look.age === 'child' ? 58 : 96), SIZE), 0, FOOT);
    // The chair of 16 has to be painted before the person, or it would cover whoever sits on it.
    // The other things are painted last, in front of the body.
    const isBehind = id === 16;
    const who = standing(id, holding(look, held));
    return [
      [key, cutOut(standing(id, look))],
      [`${key}place`, cutOut(stack(shadow, shoes, moves, thing))],
      [`${key}new`, cutOut(isBehind ? stack(shadow, thing, who) : stack(shadow, who, thing))],
    ];
  }),
);

/**
 * Drawn around its own middle, so `turn` spins it on the spot before it is put at x and y.
 */
const lemon = (x: number, y: number, turn: number) =>
  at(
    stack(cel(ellipse(0, 0, 24), '#FFE45C', { line: 4 }), line('M0,-16V16M-14,-8L14,8M14,-8L-14,8', '#FFF9D6', 4)),
    x,
    y,
    { turn },
  );
/** What is left in it says who is still missing. */
const jug = (full: boolean) =>
  stack(
    rod('M66,-64Q122,-60 114,-6T64,44', '#D6F0FA', 11),
    cel('M-84,-104H72L66,92Q0,104 -66,92z', '#E4F6FC', {
      inside: stack(
        fill(liquid(full ? -70 : 40), '#FFE98A'),
        full ? [lemon(-34, -44, 10), lemon(30, -58, 40)] : lemon(8, 66, 20),
      ),
    }),
    cel(roundRect(-56, -22, 112, 92, 6), '#FFFFFF', { line: 4 }),
    at(words('柠檬 糖', 25), 0, 4),
    at(words('隐形墨水', 25, { colour: C.red }), 0, 42),
  );
/**
 * A larger `top` means less in the jug, as y grows downwards: -70 is full, 40 nearly empty. `jug`
 * above reads this constant only when it is called, so a call to `jug` higher up than this line
 * would throw.
 */
const liquid = (top: number) => `M-90,${top}H90V110H-90z`;
/**
 * Shared by `pile` and `pileOpen`, which also use the same frame, so he keeps his place when one
 * picture gives way to the other. `look` is spread after his usual look and can override its mood
 * and pose.
 */
const boss = (look: PersonOptions) => at(small(person({ ...LOOKS.chengGuo, ...look, shadow: false }), 0.62), -134, 158);

/** From up there, he needs it for somebody he cannot see from near. */
const lookout = at(
  small(
    person({
      ...PEOPLE[23]?.[0],
      shadow: false,
      pose: 'sit',
      look: 1,
      tilt: 8,
      armsDo: [{ to: [50, 206] }, { to: [100, 200] }],
      holds: [undefined, at(prop('telescope', 130, { flip: true }), 0, -10, { turn: 50 })],
    }),
    0.62,
  ),
  -150,
  -458,
);

/** To be seen, one needs a coat of paint: as far as they have come with her skirt. */
const PAINT = C.red;
/**
 * Laid over the ghost: scene.ts puts both at the same screen spot, the ghost at scale 1.6 and this
 * at 1.28, so a change to either needs the other checked. Each drip is x, y and length: for [-84,
 * 8, 34] the stroke runs from y 0 to 34 and its drop sits at 36.
 */
const painted = stack(
  fill(
    'M-34,-200Q-84,-100 -164,-18Q-90,8 -8,8Q8,2 6,-14Q4,-28 -6,-26Q-16,-24 -14,-40Q-10,-58 8,-56Q26,-58 22,-78Q18,-92 4,-88Q-8,-86 -8,-100Q-6,-116 8,-116Q20,-118 16,-134Q12,-146 0,-142Q-10,-142 -8,-160Q-4,-186 -12,-196z',
    PAINT,
    { opacity: 0.94 },
  ),
  line('M-34,-186Q-60,-90 -112,0M-16,-180Q-28,-90 -54,6', '#C23A4C', 7),
  line('M-44,-156Q-74,-84 -132,-20M-20,-130Q-32,-70 -48,-24', '#FF9A9A', 8),
  [
    [-130, -2, 20],
    [-84, 8, 34],
    [-40, 8, 18],
  ].map(([x = 0, y = 0, long = 0]) =>
    stack(line(path`M${x},${y - 8}v${long}`, PAINT, 11), fill(ellipse(x, y + long - 6, 8, 9), PAINT)),
  ),
);
/**
 * The origin is on the handle, where the hand of `paints` holds it. The rod is drawn twice, 15
 * wide in ink and 7 wide in grey, which leaves an outline of 4 on either side.
 */
const roller = stack(
  line('M0,16V-34H58V-60', INK, 15),
  line('M0,-6V-34H58V-60', '#B9BFD2', 7),
  cel(roundRect(-9, -12, 18, 50, 8), C.yellow, { line: 4 }),
  cel(roundRect(12, -98, 92, 44, 12), PAINT, { inside: fill('M10,-92H110v10H10z', '#FF8A8A') }),
);
/**
 * Its bottom lies at y 0, so the spot given in scene.ts is where it stands on the ground.
 */
const bucket = stack(
  cel('M-46,-74H46L38,0H-38z', '#D9DEEC', {
    inside: fill('M-50,-80H50V-54Q34,-58 28,-34Q18,-16 10,-44Q-8,-60 -50,-52z', PAINT),
  }),
  cel(ellipse(0, -74, 46, 12), PAINT),
);

/** Nobody sees who sells what today. */
const EMPTY = Array.from({ length: 12 }, () => NOTHING);

/**
 * The spread of `street` adds the numbered pictures; the other keys are named in scene.ts, such as
 * `bg2` for the wide view and `found` for the last scene. `lookout`, `ghost`, `painted`,
 * `culprit`, `paints` and `bucket` are kept out of `found`, because scene.ts places them over it
 * one after the other. The empty jug of `pileOpen` returns in the arms of `culprit`.
 */
export default pictures('f23324', {
  bg: scene(
    place('oldStreet', {
      size: 'full',
      without: ['bench'],
      signs: ['糖水铺', '钟表行', '照相馆', '小人书'],
      goods: EMPTY,
    }),
  ),
  bg2: scene(place('oldStreet', { size: 'full', without: ['bench'], goods: EMPTY })),
  ...street,
  pole: stack(
    cel(roundRect(-15, -570, 30, 574, 5), '#9A6A50', { inside: line('M7,-580V10', '#7F5340', 9) }),
    cel(roundRect(-84, -528, 168, 20, 5), '#9A6A50'),
    [-66, 66].map((x) => cel(roundRect(x - 9, -550, 18, 24, 5), '#FFFFFF', { line: 4 })),
    cel(roundRect(-62, -470, 124, 52, 6), '#3F7FD0'),
    at(words('老街', 34, { colour: '#FFFFFF' }), 0, -444),
  ),
  hook: stack(line('M0,-40V-12', INK, 8), prop('womans-hat', 76)),
  model: stack(
    cel('M-7,40H7V96H-7z', '#B9BFD2', { line: 4 }),
    cel(ellipse(0, 98, 34, 9), '#B9BFD2', { line: 4 }),
    cel('M-26,-30Q0,-42 26,-30L20,4L32,48H-32L-20,4z', C.pink),
    cel(ellipse(0, -58, 19, 23), '#F1E4D6', { line: 4 }),
  ),
  pile: framed(
    at(stack(boss({ mood: 'smug', armsDo: [undefined, 'hips'] }), jug(true)), -26, -44, { scale: 1.3 }),
    -280,
    -190,
    560,
    292,
  ),
  pileOpen: framed(
    at(stack(boss({ mood: 'shock', pose: 'cheeks' }), jug(false)), -26, -44, { scale: 1.3 }),
    -280,
    -190,
    560,
    292,
  ),
  found: scene(place('oldStreet', { size: 'full', without: ['bench'], goods: EMPTY })),
  lookout,
  /** He has mixed it, and has not been here. */
  culprit: stack(
    small(person({ ...LOOKS.chengGuo, mood: 'scared', pose: 'cheeks', look: -1, shadow: false }), 0.96),
    at(jug(false), 20, -40, { scale: 0.62 }),
  ),
  ghost: live('ghost', {
    mood: 'calm',
    armsDo: [{ to: [-8, 176] }, { to: [96, 176] }],
    holds: [at(prop('cup-with-straw', 84), -2, -4), undefined],
  }),
  painted,
  bucket,
  paints: guest('扫街的', {
    as: 'cleaner',
    mood: 'laugh',
    look: 1,
    armsDo: ['hips', { to: [112, 128] }],
    holds: [undefined, roller],
  }),
  banner: card.plain(
    card.ground('floor', '#BFE3F2'),
    [prop('top-hat', 84), 112, 48],
    [prop('mans-shoe', 46), 88, 156],
    [prop('mans-shoe', 46), 134, 156],
    [line('M150,96Q190,130 214,128', INK, 5), 0, 0],
    [prop('dog', 88), 240, 130],
  ),
});

/** Beehives before a field of rape in April; everybody speaks low. */
import {
  at,
  barrel,
  bee,
  C,
  card,
  cel,
  centred,
  creature,
  ellipse,
  fill,
  groundShadow,
  guest,
  headOf,
  line,
  path,
  pictures,
  place,
  plaque,
  prop,
  repaired,
  roundRect,
  scene,
  shade,
  stack,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

/**
 * The origin is at the middle of the foot and the box is 150 high, so hives stack by moving up: in
 * throne the second stands at -146, sinking 4 into the first, and its top comes to -296. The
 * seam's colour is derived from the given one, so a new hive needs a single colour.
 */
const hive = (colour: string) =>
  stack(
    groundShadow(190, 20),
    cel(roundRect(-80, -150, 160, 150, 6), colour, { inside: line('M-80,-76H80', shade(colour, 0.3), 6) }),
    cel(roundRect(-24, -34, 48, 12, 5), '#4A2A30', { line: 3 }),
  );
/**
 * Drawn around its own middle and 14 wider than a hive on either side. At -152 it reaches from
 * -168 to -138 and so covers the rim at -150. It is a picture of its own because one lid lies
 * askew until the stone is dropped and index.ts turns it to angle 0.
 */
const lid = cel(roundRect(-94, -16, 188, 30, 6), '#E9ECF7');
/** Open before the face. */
const tulle =
  'M-124,150Q-112,40 -66,-54Q0,-112 66,-54Q112,40 124,150q-24,22 -50,4Q84,40 56,-10Q0,-46 -56,-10Q-84,40 -74,154q-26,18 -50,-4z';
/**
 * The same outline is used twice, filled at 0.8 so that a face shows through, then drawn as an
 * opaque edge. This is the loose veil, for dragging and for the banner; once dropped it is hidden,
 * and the bride's head changes to a state with a veil of its own.
 */
const veil = stack(
  fill(tulle, '#FFFFFF', { opacity: 0.8 }),
  line(tulle, '#B9B4D6', 5),
  line('M-92,140Q-88,60 -66,6M92,140Q88,60 66,6', '#DAD5EC', 5),
  prop('hibiscus', 46, { x: -48, y: -58 }),
);
/**
 * The smoke starts at -50, below the spout's upper edge at -56, and is drawn first, so the spout
 * covers its beginning. The spout ends at -34, where the body begins. Colour is the one difference
 * between can1 and can2.
 */
const can = (colour: string) =>
  stack(
    line('M10,-50q-14,-14 0,-28t4,-30', '#E4E1EE', 11),
    cel('M-28,-34H28V34H-28z', colour),
    cel('M-10,-34L0,-56H18L24,-34z', '#B9C0D8'),
    cel(roundRect(26, -14, 22, 38, 5), '#8A5A3C'),
  );
/** One that sits, seen from above, its head at the right. */
const worker = stack(
  cel(ellipse(-6, -9, 7, 8) + ellipse(5, -10, 7, 8), '#CFEBFA', { line: 2.5 }),
  cel(ellipse(0, 0, 16, 10), '#FFC933', { line: 3, inside: line('M-6,-12V12M3,-12V12', '#3D2436', 4.5) }),
  fill(ellipse(13, -1, 6, 7), '#3D2436'),
);
/** The mother of the family, as large as she thinks that she is. */
const crown = cel('M-34,4L-42,-38L-20,-18L0,-50L20,-18L42,-38L34,4Q0,12 -34,4z', C.yellow, {
  inside: fill(ellipse(0, -8, 6), C.red),
});
/**
 * An envelope centred on its origin, so that it sits in the queen's hold by its middle. The flap's
 * curve is lowest at y -2, and the character is set below that, at 12.
 */
const gift = stack(
  cel(roundRect(-27, -36, 54, 72, 6), C.red, { inside: line('M-28,-12Q0,8 28,-12', '#B8263A', 4) }),
  at(words('囍', 32, { colour: '#FFE08A' }), 0, 12),
);
/**
 * With s as -1 and 1 the pair covers -34 to -6 and 6 to 34, leaving 12 between the legs. Each
 * stripe starts 2 inside the edge and is 24 of the 28 wide, so it stays clear of the outline.
 */
const stocking = stack(
  [-1, 1].map((s) =>
    cel(roundRect(s * 20 - 14, -46, 28, 44, 8), '#FFFFFF', {
      inside: line(path`M${s * 20 - 12},-34h24M${s * 20 - 12},-22h24`, C.red, 5),
    }),
  ),
);
/**
 * These go with the shoes dropped for '4', and '5' needs '4', so the stockings can be pulled up
 * only when no boots are over them.
 */
const boots = wellingtons(116, '#FFCB3D');
/** Smoothed out, her skirt flows from the waist down to us. */
const train = stack(
  cel(
    'M-42,-160Q-60,-90 -104,-20Q-150,50 -210,140Q-290,240 -336,318Q-304,352 -276,326Q-244,358 -212,330Q-178,362 -144,332Q-108,362 -72,332Q-36,360 -2,330Q30,356 62,326Q92,348 116,314Q140,200 130,100Q112,0 80,-80Q56,-120 42,-160Q0,-148 -42,-160z',
    '#FFFFFF',
    { shade: '#E6E0F4' },
  ),
  line('M-22,-130Q-60,10 -160,160M22,-130Q66,0 80,110M0,-120Q4,-60 -6,0', '#DDD5EE', 6),
  line('M-42,-158Q0,-146 42,-158', '#FF9AB4', 9),
);

/**
 * States run from wrong to right. The bride's head has three: straw hat, then veil with a wavy
 * mouth after '1', then veil with her own laugh for '9'. The groom's socks and boots end in false
 * and disappear, while his rose begins with false and appears. Her skirt is two drawings, bunched
 * and train, since smoothing it is a swap and not a change of state. In seat the hive is scaled by
 * 1.7, so its top lies at -255 and the lid is set at -256. The closing cuts to inlaws by that key.
 */
export default pictures('f23865', {
  bg: scene(place('field.rape', { size: 'full', things: 'none' })),
  hive: hive('#8FC7E8'),
  throne: stack(hive('#F2B84B'), at(hive('#8FC7E8'), 4, -146), at(lid, 2, -298)),
  side: stack(hive('#F59AB5'), at(lid, 0, -152)),
  /** A table, as long as nobody knocks. */
  near: at(stack(hive('#F2B84B'), at(lid, 0, -150)), 0, 0, { scale: 1.26 }),
  nap: plaque('午睡中', 30, { colour: C.yellow }),
  honey: prop('honey-pot', 92),
  barrel: barrel({ width: 124, colour: '#B98352' }),
  lid,
  gpa: repaired(
    '爷爷',
    { age: 'old', hair: 'receding', outfit: 'suit', colour: '#7A6A5A', legs: '#5A4A44', mood: 'laugh', pose: 'sit' },
    {
      leftArm: [{ pose: 'phone', holds: prop('microphone', 84, { y: -16 }) }],
    },
  ),
  gma: repaired(
    '奶奶',
    { sex: 'f', age: 'old', hair: 'bun', outfit: 'flowered', colour: '#E8657F', mood: 'smug' },
    {
      leftArm: [{ to: [-118, 214] }],
    },
  ),
  veil,
  groom: repaired(
    '新郎',
    { as: 'groom', mood: 'happy', hair: 'fringe' },
    {},
    {
      socks: ['feet', at(stocking, 0, 2), false],
      boots: ['feet', at(boots, 0, -28, { turn: 5 }), false],
      rose: ['rightHand', false, prop('rose', 72, { y: -22 })],
    },
  ),
  bride: repaired(
    '新娘',
    {
      sex: 'f',
      hair: 'wavy',
      hairColour: 'chestnut',
      outfit: 'gown',
      mood: 'laugh',
      pose: 'sit',
    },
    {
      leftArm: ['cheeks'],
      rightArm: ['cheeks'],
      head: [
        { wears: ['strawHat'], face: { eyes: 'arc', mouth: 'wavy', signs: ['blush'] } },
        { wears: ['veil', 'flower'], face: { eyes: 'arc', mouth: 'wavy', signs: ['blush'] } },
        { wears: ['veil', 'flower'] },
      ],
    },
  ),
  bunched: cel(
    'M-152,-30Q-70,-34 6,-86L64,-122Q62,-98 80,-92Q64,-72 82,-56Q66,-36 84,-20Q68,0 86,16Q70,36 86,52Q74,70 92,92Q20,92 -44,50Q-100,26 -152,24z',
    '#FFFFFF',
    {
      shade: '#E6E0F4',
      inside: stack(
        line('M-140,-16Q-40,-30 56,-92M-140,-6Q-30,-20 66,-38M-140,4Q-30,4 68,12M-130,14Q-30,30 66,70', '#D5CCE9', 5),
        line('M40,-110Q44,-10 62,94', '#F59AB5', 8),
      ),
    },
  ),
  /** They have her by the hem. */
  tugs: stack(
    at(worker, 70, -132, { scale: 2, turn: -40 }),
    at(worker, 96, -16, { scale: 2, turn: -6 }),
    at(worker, 88, 104, { scale: 2, turn: 30 }),
  ),
  train,
  inlaws: scene(place('field.rape', { size: 'full', things: 'none' })),
  seat: stack(at(hive('#8FC7E8'), 0, 0, { scale: 1.7 }), at(lid, 0, -256, { scale: 1.7 })),
  queen: creature('蜂王', bee({ size: 430, mood: 'smug', look: -1, hat: crown, holds: gift })),
  tea: guest('新郎', {
    as: 'groom',
    hair: 'fringe',
    side: 'right',
    pose: 'propose',
    face: { eyes: 'wide', mouth: 'wavy', signs: ['sweat', 'blush'] },
    holds: [undefined, prop('teacup-without-handle', 74, { y: -16 })],
  }),
  daughter: guest('新娘', {
    sex: 'f',
    hair: 'wavy',
    hairColour: 'chestnut',
    outfit: 'gown',
    mood: 'laugh',
    wears: ['veil', 'flower'],
    look: 1,
    pose: 'cheeks',
  }),
  shoes: stack(prop('mans-shoe', 74, { x: -20, y: -6 }), prop('mans-shoe', 74, { x: 18, y: 10 })),
  /** Somebody cannot sleep with the lid open. */
  peeks: at(worker, 0, 0, { scale: 2.2, flip: true, turn: -20 }),
  stone: prop('rock', 92),
  rose: prop('rose', 92),
  can1: can('#E8505F'),
  can2: can('#5CB86A'),
  banner: card.plain(
    card.ground('dots', '#FFD34F'),
    [
      centred(headOf({ sex: 'f', age: 'old', hair: 'bun', wears: ['glasses'], mood: 'smug' })),
      151,
      112,
      { scale: 1.05 },
    ],
    [veil, 151, 86, { scale: 0.98 }],
    [prop('honeybee', 46), 46, 50, { turn: 14 }],
    [prop('honeybee', 46), 256, 66, { turn: -20 }],
  ),
});

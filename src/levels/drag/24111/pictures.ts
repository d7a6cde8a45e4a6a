/** The forest warden's hut in a winter without fuel: everything warm has fur. */
import {
  at,
  card,
  cel,
  changing,
  creature,
  type Drawing,
  dyed,
  ellipse,
  fill,
  frozen,
  graded,
  guest,
  head,
  INK,
  line,
  type Mood,
  mix,
  type PersonOptions,
  path,
  pictures,
  pillow,
  place,
  plaque,
  polygon,
  prop,
  put,
  repaired,
  rod,
  roundRect,
  scene,
  snowDrift,
  stack,
  stool,
  thermos,
} from '../../../../kit/index.ts';

/**
 * Gives a drawing a blue cast at strength 0.24. It is put only on some of the first pictures in
 * the changing pairs at the end: 1, 3, 4, 6, 7 and 12. The second pictures go without it, so where
 * both use the same object, as with the stool and the sleeve, losing the blue is part of the
 * change.
 */
const cool = (thing: Drawing) => graded(thing, '#BFD0F5', '#5F7FD0', 0.24);
/**
 * The look shared by the banner head, the seated figure and the summer host; keys spread after it
 * win, so the host changes the coat for a vest but keeps the colour. It sets no skin or mood
 * because THAW supplies both for the seated figure. THAW has 13 faces for 0 to 12 animals: face 0
 * is fully blue, face 6 half way, face 12 fully warm, with the mood moving on at 4, 7 and 10.
 * Another animal would need another face and a new divisor.
 */
const warden: PersonOptions = { age: 'old', hair: 'receding', outfit: 'coat', colour: '#5C7F6A', wears: ['beard'] };
/** His face thaws with every animal. */
const THAW: readonly PersonOptions[] = Array.from({ length: 13 }, (_, i) => ({
  skin: mix('#B9CBF4', '#FFC4A4', i / 12),
  mood: i < 4 ? 'scared' : i < 7 ? 'sad' : i < 10 ? 'calm' : 'happy',
}));
/**
 * The bear is drawn in separate pieces: the body in seated, the arms in hug, and the arms and paw
 * again in payer. Hug lies in front of the man while the body is behind him, and only the common
 * colour makes the two read as one animal. The shade '#8A5A38' that goes with it is written out in
 * seated and has to be changed along with it.
 */
const FUR = '#A8734A';
/** Scale upon scale, from the stalk down. */
const cone = (size = 1): Drawing =>
  at(
    stack(
      rod('M0,-38V-50', '#7A4A2C', 7),
      cel(
        'M0,-42Q18,-42 20,-28Q32,-24 29,-10Q38,-2 31,10Q34,24 20,28Q14,42 0,42Q-14,42 -20,28Q-34,24 -31,10Q-38,-2 -29,-10Q-32,-24 -20,-28Q-18,-42 0,-42z',
        '#D08A52',
        {
          inside: line(
            'M-20,-28Q-10,-14 0,-28Q10,-14 20,-28M-29,-10Q-14,6 0,-10Q14,6 29,-10M-31,10Q-14,26 0,10Q14,26 31,10M-14,28Q0,40 14,28',
            '#7A4327',
            5,
          ),
        },
      ),
    ),
    0,
    0,
    { scale: size },
  );
/**
 * For animals in the room, with a finer outline of 3.5. The place must be given, since nearly
 * every one is set against some object: the hen at y -118 is on the stool, the owl at -66 on the
 * lamp.
 */
const face = (name: string, size: number, x: number, y: number, turn = 0) =>
  prop(name, size, { x, y, turn, line: 3.5 });
/**
 * The order of the layers carries the joke: the cover comes after the cord but before the bulb, so
 * the owl hides the cord and the light still shines in front of it. Without a cover the slot is
 * undefined and the bare lamp is left.
 */
const lampOf = (cover?: Drawing) =>
  stack(
    line('M0,-150V-40', INK, 5),
    cover,
    cel(ellipse(0, -10, 20, 24), '#FFE98A'),
    cel(roundRect(-11, -42, 22, 16, 4), '#8E9BBE'),
  );
/**
 * The sitter comes after the stool and so covers its seat. Both states of thing 3 are built here,
 * which keeps the stool in the same place when the hen arrives; only the empty one is wrapped in
 * cool.
 */
const stoolOf = (sitter?: Drawing) => stack(stool({ width: 92, colour: '#9FC6E8' }), sitter);
/**
 * Without guests the window shows its cold state: one chipmunk in the left half, a ridge of snow
 * over its lower part and three strokes of wind beyond the frame. Given guests replace all three
 * together, so the draught stops once the gap is filled. The snow on the pane belongs to the frame
 * and stays in both states. The guests come last and cover the middle bar.
 */
const windowOf = (guests?: Drawing) =>
  stack(
    cel(roundRect(-84, -70, 168, 140, 6), '#A8673A'),
    cel(roundRect(-70, -56, 140, 112, 4), '#CFE3F8', {
      inside: fill([ellipse(-40, 40, 40, 20), ellipse(30, 46, 50, 20)].join(''), '#FFFFFF'),
    }),
    line('M0,-56V56', '#A8673A', 9),
    guests ?? [
      face('chipmunk', 66, -36, 22),
      fill('M-70,56V48Q-40,38 0,46T70,44V56z', '#FFFFFF'),
      line('M88,-34q24,-10 42,4M90,-6q34,-10 54,4M88,22q24,-10 42,4', '#FFFFFF', 7),
    ],
  );

/** Knitted, and so stiff that its end stands off. */
const stiffScarf = stack(
  cel('M-62,-22Q0,6 62,-22L66,10Q0,40 -66,10z', '#E8705A', {
    inside: line('M-40,-20L-44,24M-14,-10L-16,30M14,-10L16,30M40,-20L44,24', '#FFD9CC', 7),
  }),
  cel('M36,6L108,28L100,62L28,34z', '#E8705A', { inside: line('M60,8L50,48M84,16L74,56', '#FFD9CC', 7) }),
  [44, 62, 80, 98].map((x, i) => cel(path`M${x - 6},${38 + i * 6}h12l-6,${22 - (i % 2) * 8}z`, '#DDF1FF', { line: 3 })),
);
/** The tea has frozen and pushed the cork out. */
const flask = stack(
  cel('M-24,-50L-30,-84L-12,-74L0,-104L14,-76L30,-88L24,-50z', '#CDEBFF', {
    inside: line('M-8,-70L-10,-54M8,-84L6,-56', '#FFFFFF', 6),
  }),
  thermos(),
  cel('M-38,-34H38V-22l-8,22l-8,-18l-9,34l-9,-32l-8,16l-9,-20l-9,30l-8,-28l-8,10z', '#DDF1FF', { line: 4 }),
);

/** A bear that sits on the floor has room for one. */
const seated = (mood: Mood, more?: Drawing) =>
  stack(
    cel(ellipse(0, -290, 196, 250), FUR, { shade: '#8A5A38' }),
    fill(ellipse(0, -250, 120, 170), '#D3A27A'),
    [-164, 164].map((x) => [
      cel(ellipse(x, -36, 62, 56), FUR, { shade: '#8A5A38' }),
      fill(
        [ellipse(x, -24, 26, 20), ellipse(x - 30, -56, 9), ellipse(x, -66, 9), ellipse(x + 30, -56, 9)].join(''),
        '#6A4230',
      ),
    ]),
    more,
    at(head({ animal: 'bear', mood }), 0, -552, { scale: 1.6 }),
  );
/**
 * Built once and used both as the second picture of thing 1 and, at half size, on the banner. The
 * paying bear at the end is a second call with another mood and with things to carry. Whatever is
 * passed as more is drawn over belly and feet but under the head, so the arms and rabbit there
 * cannot cover the face.
 */
const armchair = seated('sleep');
/** On money stands a head. Here it is that of whoever it pays. */
const wage = (...heads: Drawing[]) =>
  stack(
    cel(roundRect(-42, -28, 84, 56, 7), '#FFD9DE', { line: 4, inside: line('M-42,-20H42M-42,20H42', '#E8708A', 5) }),
    heads,
  );
/**
 * Like face, but with defaults that fit a banknote of 84 by 56: a single animal of size 50 sits in
 * the middle without any coordinates. Where several share a note they are made smaller and spread
 * by hand, as the three dogs of size 32 at -24, 0 and 24.
 */
const paid = (name: string, size = 50, x = 0, y = 0) => prop(name, size, { x, y, line: 3.5 });
/**
 * The keys are the names used by wants in the level and by the token list in the scene, so all
 * three must agree. They need not match the name of the drawing: hen is drawn with 'chicken',
 * squirrel with 'chipmunk', sheep with 'ewe', and yak with a dyed 'bison'. The dye '#B07A5A' is
 * the same as in the second picture of thing 8, so the animal on the note and the one at the door
 * have the same coat.
 */
const WAGES = {
  bear: wage(at(head({ animal: 'bear', mood: 'sleep' }), 0, 3, { scale: 0.32 })),
  // One of them looks in at the window, and has not come alone.
  squirrel: wage(
    ...[-14, 14].map((x) => paid('chipmunk', 30, x, -11)),
    ...[-26, 0, 26].map((x) => paid('chipmunk', 30, x, 9)),
  ),
  // They lie side by side, and one of them looks at the other.
  fox: wage(paid('fox', 48, -14), paid('fork-and-knife', 34, 24)),
  hen: wage(paid('chicken')),
  owl: wage(paid('owl')),
  yak: wage(dyed(paid('bison', 56), '#B07A5A')),
  rabbit: wage(paid('rabbit', 40, -19), paid('rabbit', 40, 19)),
  bird: wage(paid('bird', 44)),
  otter: wage(paid('otter', 54)),
  beaver: wage(paid('beaver')),
  dog: wage(paid('dog', 32, -24, 4), paid('poodle', 32, 0, 4), paid('dog', 32, 24, 4)),
  sheep: wage(paid('ewe', 52)),
};

/** It hangs from his shoulder; the arm is where it is warmer. */
const sleeve = stack(
  cel('M-30,-62Q2,-76 26,-50L34,44Q8,58 -18,48z', '#5C7F6A'),
  cel(ellipse(8, 46, 27, 10), '#2F4A3C'),
);

/**
 * Each numbered pair holds the cold object first and the animal in its place second; the animal
 * must be the one that wants names for that number, so 5 turns from scarf to fox. The room and its
 * spring version leave out the same seven furnishings, and that list has to stay equal or
 * furniture appears at the cut. In the stove the inner outline runs against the outer one, which
 * is what leaves the opening unfilled. WAGES is spread early, so a later picture with the same key
 * would replace the note.
 */
export default pictures('f24111', {
  bg: scene(
    place('hut.logs', {
      size: 'full',
      time: 'night',
      weather: 'snow',
      without: ['window', 'door', 'drift', 'bunk', 'table', 'stool', 'stove'],
    }),
  ),
  // We look out of the stove, which nobody has opened for long.
  stove: stack(
    fill('M-500,-875H500V875H-500zM-344,-380V875H344V-380Q344,-436 288,-436H-288Q-344,-436 -344,-380z', '#43405E'),
    rod('M-344,875V-380Q-344,-436 -288,-436H288Q344,-436 344,-380V875', '#6A6790', 7),
  ),
  cold: fill('M-500,-875H500V875H-500z', '#4E78D8', { opacity: 0.46 }),
  chair: stack(
    cel(roundRect(-96, -250, 192, 150, 16), '#A8673A'),
    [-84, 66].map((x) => cel(roundRect(x, -110, 20, 110, 5), '#8A5230')),
    cel(roundRect(-108, -120, 216, 30, 10), '#B87744'),
  ),
  fish: stack(line('M0,-80V-34', INK, 5), frozen(prop('fish', 92, { turn: -90 }))),
  thermometer: prop('thermometer', 96),
  ...WAGES,
  banner: card.plain(
    card.ground('night', '#3F6FA8'),
    [armchair, 150, 330, { scale: 0.5 }],
    [head({ ...warden, mood: 'happy' }), 150, 140, { scale: 0.66 }],
    [prop('fox', 66), 118, 182],
    [prop('bird', 48), 152, 88],
  ),
  ye: repaired(
    '老护林',
    {
      ...warden,
      pose: 'sit',
      gloves: '#E8705A',
      shadow: false,
      armsDo: [{ to: [-4, 118] }, { to: 'chest', goes: 'behind' }],
    },
    { head: [...THAW] },
  ),
  hug: stack(
    [-1, 1].map((side) => [
      rod(path`M${side * 168},-70Q${side * 200},70 ${side * 66},84`, FUR, 78),
      line(
        path`M${side * 54},66l${side * -22},2M${side * 50},84l${side * -24},2M${side * 54},102l${side * -22},2`,
        INK,
        5,
      ),
    ]),
  ),
  spring: scene(
    place('hut.logs', {
      size: 'full',
      time: 'day',
      weather: 'clear',
      without: ['window', 'door', 'drift', 'bunk', 'table', 'stool', 'stove'],
    }),
    // Spring light fills the room.
    put(fill('M0,0H1000V1750H0z', '#FFEBC0', { opacity: 0.42 }), 0, 0),
  ),
  blossom: stack(
    cel(roundRect(-130, -110, 260, 220, 8), '#A8673A'),
    cel(roundRect(-112, -92, 224, 184, 4), '#AEE6FA', {
      inside: stack(
        fill(ellipse(-60, 96, 120, 50) + ellipse(80, 100, 110, 60), '#7CC66E'),
        rod('M130,-70Q40,-60 -50,-10', '#8A5A3C', 8),
        [
          [-48, -10],
          [-6, -34],
          [34, -46],
          [70, -58],
          [8, -4],
          [56, -20],
        ].map(([x = 0, y = 0]) => prop('cherry-blossom', 46, { x, y, line: 3 })),
      ),
    }),
    line('M0,-92V92', '#A8673A', 10),
  ),
  table: stack(
    cel(roundRect(-230, -24, 460, 44, 8), '#C98A4E'),
    [-200, 170].map((x) => cel(roundRect(x, 18, 30, 200, 5), '#A5683A')),
    [
      [-110, -50],
      [-64, -46],
      [-18, -50],
      [-88, -96],
      [-42, -94],
      [-64, -140],
    ].map(([x = 0, y = 0]) => at(cone(), x, y)),
    at(plaque('房租', 52, { colour: '#D8452F' }), -26, 62),
  ),
  /** Who has kept him warm all winter pays for the room. */
  payer: creature(
    '熊',
    stack(
      seated(
        'happy',
        stack(
          prop('rabbit', 150, { x: -66, y: -270 }),
          rod('M-150,-390Q-226,-270 -60,-214', FUR, 74),
          rod('M140,-390Q240,-360 262,-262', FUR, 74),
          at(cone(1.5), 296, -268),
          cel('M222,-300Q258,-318 282,-292Q296,-262 276,-236Q244,-218 222,-244Q206,-276 222,-300z', FUR),
          line('M256,-296q22,4 30,14M264,-270h28M258,-246q18,2 26,-6', INK, 5),
        ),
      ),
      prop('empty-nest', 130, { y: -668 }),
      prop('chicken', 120, { y: -724 }),
    ),
  ),
  tenants: stack(
    prop('ewe', 176, { x: -104, y: -84 }),
    // On her back, between two paws.
    at(cone(0.84), -84, -178, { turn: 24 }),
    prop('beaver', 150, { x: 112, y: -76 }),
    at(cone(0.8), 80, -64, { turn: -20 }),
    cel(ellipse(104, -62, 11, 8), '#8A6A56', { line: 3.5 }),
  ),
  host: guest('老护林2', {
    ...warden,
    outfit: 'vest',
    legs: '#4B5FA8',
    mood: 'happy',
    look: -1,
    armsDo: [{ to: [-70, 190] }, { to: [64, 262] }],
    holds: [undefined, prop('folding-hand-fan', 92, { y: -30 })],
  }),
  ...changing({
    1: [
      cool(
        cel('M-120,0C-150,-120 -130,-250 -70,-290H70C130,-250 150,-120 120,0z', '#C9A9D9', {
          inside: line('M-90,-270V0M-30,-290V0M30,-290V0M90,-270V0', '#A685BC', 6),
        }),
      ),
      armchair,
    ],
    2: [
      windowOf(),
      windowOf(
        stack(
          [-72, -46, -20, 8, 34, 60].map((x, i) => face('chipmunk', 52, x, i % 2 ? -20 : 26)),
          [-40, 4, 44].map((x) => face('chipmunk', 44, x, -50)),
        ),
      ),
    ],
    3: [cool(stoolOf()), stoolOf(face('chicken', 92, 0, -118))],
    4: [
      cool(cel('M-52,0C-56,-54 56,-54 52,0Q0,16 -52,0z', '#8E9BBE')),
      stack(prop('empty-nest', 112), face('bird', 60, 0, -34)),
    ],
    5: [
      stiffScarf,
      stack(
        cel('M-66,-6C-66,-34 66,-34 66,-6C66,26 -66,26 -66,-6z', '#F08A3E'),
        cel('M40,6C90,14 96,60 62,74C70,44 40,40 30,20z', '#F08A3E', {
          inside: fill(ellipse(66, 66, 16, 14), '#FFFFFF'),
        }),
        face('fox', 62, -44, 4),
      ),
    ],
    6: [cool(pillow(100)), stack(face('ewe', 120, 0, -20))],
    7: [
      cool(
        stack(
          [-30, 30].map((x) =>
            stack(
              cel(ellipse(x, 0, 25, 14), '#8A6A50'),
              fill([-9, 0, 9].map((dx) => ellipse(x + dx, 7, 4)).join(''), '#FFDCC2'),
            ),
          ),
        ),
      ),
      stack(face('rabbit', 66, -36, -14), face('rabbit', 66, 38, -14)),
    ],
    8: [
      stack(
        cel(roundRect(-74, -230, 148, 230, 6), '#8A5A3C', {
          inside: line('M-38,-230V0M0,-230V0M38,-230V0', '#6A4230', 5),
        }),
        snowDrift(150),
        line('M-60,-180q-30,-8 -44,4M-60,-130q-40,-8 -54,4M-60,-80q-30,-8 -44,4', '#FFFFFF', 6),
      ),
      stack(cel(roundRect(-74, -230, 148, 230, 6), '#8A5A3C'), dyed(prop('bison', 220, { y: -96 }), '#B07A5A')),
    ],
    9: [flask, face('beaver', 116, 0, 0)],
    10: [
      stack(
        cel(polygon([-92, -34], [72, -34], [96, 6], [-112, 6]), '#A9C4E8', {
          inside: line('M-40,-34L-50,6M16,-34L22,6M-100,-14H88', '#7F9FD0', 4),
        }),
        prop('snowflake', 34, { y: -16, line: 3 }),
      ),
      stack([-86, -30, 26, 82].map((x, i) => face(i % 2 ? 'dog' : 'poodle', 70, x, -20))),
    ],
    11: [lampOf(), lampOf(face('owl', 82, 0, -66))],
    12: [cool(sleeve), stack(sleeve, face('otter', 88, 10, 66))],
  }),
});

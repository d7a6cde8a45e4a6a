/** Fifteen babies in each other's cots, and a row of phones that films somebody else. */
import {
  at,
  bundle,
  bust,
  C,
  cel,
  centred,
  crowd,
  type Drawing,
  ellipse,
  fill,
  framed,
  gift,
  halfHidden,
  headOf,
  INK,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  prop,
  put,
  rod,
  roundRect,
  small,
  stack,
  toCard,
  words,
} from '../../../../kit/index.ts';

/** What is on the quilt, and what hangs over the cot because it goes with it. */
const BABIES: readonly (readonly [id: number, toy: string, goes: string, colour: string, look: PersonOptions])[] = [
  [1, 'duck', 'bathtub', '#FFE07A', { face: { eyes: 'down', brow: 0, lift: 0, mouth: 'laugh' } }],
  [3, 'rocket', 'ringed-planet', '#B9C4F5', { mood: 'sleep' }],
  [5, 'fish', 'cat-face', '#A9E0F2', { mood: 'shock' }],
  [7, 'sailboat', 'anchor', '#BFE3FF', { mood: 'doubt' }],
  [12, 'star', 'telescope', '#C9B8F0', { mood: 'cry' }],
  // Triplets are known by their curls: two of them got somebody else's quilt after the bath.
  [52, 'teddy-bear', 'honey-pot', '#BFE8C0', { mood: 'shy', hair: 'curly', hairColour: 'red' }],
  [53, 'duck', 'honey-pot', '#FFE07A', { mood: 'shy', hair: 'curly', hairColour: 'red' }],
  [54, 'fish', 'honey-pot', '#A9E0F2', { mood: 'shy', hair: 'curly', hairColour: 'red' }],
];
/**
 * The toy is stacked after the bundle, so it lies on top of the blanket. Both are laid out at full
 * size and shrunk together by 0.62, which brings the 48-unit toy to about 30.
 */
const baby = (toy: string, colour: string, look: PersonOptions) =>
  at(stack(bundle(look, colour), prop(toy, 48, { y: 46, line: 3.5 })), 0, 0, { scale: 0.62 });
/** All pictures of a cot have the same middle: that of whoever lies in it. */
const ofCot = (drawing: Drawing) => framed(drawing, -92, -70, 184, 140);
/**
 * The bed without its baby. The posts come first so that mattress and pillow cover their middles.
 * The sign spans x 33 to 88 and y -50 to 10, so the prop at 60, -20 sits in its middle; move the
 * two together. ofCot gives this picture the same 184 by 140 frame as tuckedIn, so nothing jumps
 * when one replaces the other.
 */
const cot = (goes: string) =>
  ofCot(
    stack(
      rod('M-46,-30V56M80,-30V56', '#FFFFFF', 6, { line: 3.5 }),
      cel(roundRect(-50, -46, 134, 92, 16), '#F7F9FF'),
      fill(roundRect(-40, -36, 114, 72, 12), '#CFE0F2'),
      cel(roundRect(-36, -34, 72, 34, 12), '#FFFFFF', { line: 3 }),
      // The sign is part of this bed.
      cel(roundRect(33, -50, 55, 60, 10), '#FFE9A0', { line: 4 }),
      prop(goes, 42, { x: 60, y: -20, line: 3 }),
    ),
  );
/**
 * The head goes down first, then the quilt, then the toy on the quilt. The look is spread after
 * the age, so a look that named an age of its own would win. The ending passes other moods through
 * here as well, not just the ones in BABIES.
 */
const tuckedIn = (toy: string, colour: string, look: PersonOptions) =>
  ofCot(
    stack(
      at(small(centred(headOf({ age: 'baby', ...look })), 0.46), 0, -25),
      cel('M-52,14Q-20,2 16,12T86,10V50Q16,58 -52,50z', colour, {
        line: 4,
        inside: line('M-52,25Q-20,13 16,23T86,21', '#FFFFFF', 5),
      }),
      prop(toy, 30, { x: 18, y: 37, line: 3 }),
    ),
  );

/** What the family has been waving to. Sits; 300 high. */
const PLASTIC = '#F9D8BE';
/**
 * Built upwards from y 0, with x 0 as the middle line. The head is centred at -218 with a radius
 * of 80, so its top is at -298. Body and limbs come before the head, and the bow comes last to
 * cover the neck. The one drawing serves the puzzle at 0.82, the ending at 1.42 and the phone
 * screens at 0.4, so a change shows in all three.
 */
const doll = stack(
  cel('M-70,0Q-96,-96 -40,-142H40Q96,-96 70,0z', '#7FC8D8', {
    inside: stack(line('M0,-146V0', '#4A8A9A', 8), line('M0,-140V0', '#E6F8FF', 4, { dash: '4 7' })),
  }),
  cel('M-52,-126Q-104,-110 -110,-62Q-92,-46 -80,-62Q-74,-86 -44,-92z', PLASTIC),
  // It never gets tired.
  cel('M46,-128Q98,-140 118,-196Q140,-206 146,-184Q128,-110 54,-90z', PLASTIC),
  cel(ellipse(138, -204, 24), PLASTIC),
  [-44, 44].map((x) => cel(ellipse(x, -4, 36, 24), PLASTIC)),
  cel(ellipse(0, -218, 84, 80), PLASTIC),
  line('M-10,-296Q-14,-268 4,-262Q20,-262 16,-278', '#B5713F', 8),
  line('M-82,-210Q-72,-204 -64,-210M82,-210Q72,-204 64,-210', '#D9A88A', 5),
  [-32, 32].map((x) =>
    stack(
      // Painted, and for ever delighted.
      fill(ellipse(x, -216, 13, 17), '#4A3450'),
      fill(ellipse(x - 4, -223, 5, 6), '#FFFFFF'),
      line(path`M${x - 15},-244Q${x},-254 ${x + 15},-244`, '#B5713F', 5),
    ),
  ),
  fill(ellipse(-54, -186, 16, 11) + ellipse(54, -186, 16, 11), '#FF9A9A'),
  line('M-22,-182Q0,-162 22,-182', '#C9483F', 6),
  cel('M0,-142Q-58,-176 -60,-138Q-58,-104 0,-136Q58,-104 60,-138Q58,-176 0,-142z', '#F0608A'),
  cel(ellipse(0, -139, 13), '#FF9ABB', { line: 4 }),
);
/**
 * Reads "teaching aid 03", which gives the joke away. It appears in the ending alone, put after
 * the doll so that it hangs in front of it.
 */
const tag = at(
  stack(
    line('M0,-30V-52', INK, 5),
    cel(roundRect(-74, -30, 148, 56, 10), '#FFFFFF'),
    words('教具03', 40, { colour: C.red }),
  ),
  0,
  0,
  { turn: -7 },
);
/** Who films, from behind; on the screen is what they see. */
const film = (shows: Drawing) =>
  stack(
    cel(roundRect(-50, -84, 100, 168, 14), '#3A3355', {
      inside: stack(fill(roundRect(-42, -72, 84, 144, 6), '#D9EEFA'), shows),
    }),
    fill(ellipse(-30, -60, 6), C.red),
  );
/**
 * The screen runs from y -72 to 72. At 0.4 and moved down by 66, the top of the doll's head comes
 * to 66 - 298 * 0.4, about -53, so the whole face is in view.
 */
const onScreen = at(doll, 0, 66, { scale: 0.4 });
/**
 * The blind ends at y 4. The painted eyes come to 66 - 216 * 0.4, about -20, and the mouth lies
 * above 4 as well, so the face is hidden while the body below still shows. That keeps the secret
 * until the ending.
 */
const blindOnScreen = stack(
  onScreen,
  fill('M-42,-72H42V4H-42z', '#F5E6C8'),
  line('M-42,-50H42M-42,-30H42M-42,-10H42', '#D9C49A', 4),
);
/**
 * The fixed options follow the spread, so they win over whatever the look brings. Arm and phone
 * use the same slot of their pairs. What is on the screen is passed in: the blind during the
 * puzzle, the bare doll in the ending.
 */
const filming = (look: PersonOptions, shows: Drawing) =>
  bust({ ...look, back: true, armsDo: [undefined, 'cheer'], holds: [undefined, at(film(shows), 0, -50)] }, 100);
/**
 * One list for both the puzzle and the ending, so an index means the same person in each. Index 2
 * is the middle one, who turns round at the end.
 */
const relatives = crowd(5, 6);
/**
 * Neighbours overlap by six hundredths of their width: from -190 with width 100 they stand at
 * -190, -96, -2, 92 and 186. It returns a list and not one drawing, so the caller can still move
 * the parcels singly, as the upper row of the pile does.
 */
const gifts = (x: number, width: number, colours: readonly string[]) =>
  colours.map((colour, i) => at(gift({ width, colour }), x + i * width * 0.94, 0));
/**
 * The dots fill six rows from y 260 to 810 whatever the floor is, and the floor is painted over
 * them. With a floor at 700 the last row vanishes and the fifth is cut in half; at 1130 all six
 * show.
 */
const room = (floor: number) =>
  stack(
    fill('M0,0H1000V1750H0z', '#FBE3E9'),
    Array.from({ length: 60 }, (_, i) =>
      fill(ellipse((i % 10) * 110 + 20, Math.floor(i / 10) * 110 + 260, 7), '#F5CDD8'),
    ),
    fill(path`M0,${floor}H1000V1750H0z`, '#DDE3F2'),
    line(path`M0,${floor}H1000`, '#B9C3DE', 8),
  );

/**
 * Paired with BABIES by index, so both lists need the same length and order. The first four go to
 * the left wall, the other four to the right.
 */
const STARES = ['shock', 'doubt', 'cry', 'smug', 'doubt', 'angry', 'shock', 'laugh'] as const;

/**
 * The keys are the names that scene.ts uses. Each baby adds three: its number for the one who is
 * moved, and the same number with "place" for the empty cot and "new" for the cot with the baby
 * tucked in. In the ending, what is put later stands in front.
 */
export default pictures('f22825', {
  bg: ownScreen(
    room(700),
    // The cupboard with the presents.
    put(cel(roundRect(-400, 0, 800, 60, 8), '#E8C8A0'), 500, 636),
  ),
  gifts: stack(
    gifts(-300, 84, [C.red, C.blue, C.yellow]),
    gifts(-258, 70, [C.green, C.purple]).map((one) => at(one, 0, -78)),
  ),
  doll: at(doll, 0, 0, { scale: 0.82 }),
  blind: stack(
    cel(roundRect(-150, -150, 300, 164, 4), '#F5E6C8', {
      inside: line('M-150,-120H150M-150,-92H150M-150,-64H150M-150,-36H150M-150,-8H150', '#D9C49A', 5),
    }),
    cel(roundRect(-156, 10, 312, 16, 8), '#C8A070'),
    line('M124,26V50', INK, 5),
    cel(ellipse(124, 56, 8), C.red, { line: 3.5 }),
  ),
  doctor: halfHidden(live('doctor', { mood: 'happy', armsDo: ['hips', undefined] }), 110),
  // The glass ends here; the corridor begins.
  sill: stack(
    fill('M-500,0H500V400H-500z', '#B7CBE3'),
    cel(roundRect(-392, -34, 784, 68, 8), '#FFFDF6', { inside: line('M-392,16H392', '#D9CDB8', 6) }),
  ),
  weigher: stack(
    cel(roundRect(-58, -48, 116, 60, 10), '#F7F5FF'),
    cel('M-66,-66Q0,-38 66,-66L54,-44H-54z', '#C9D3E2'),
    at(words('约6斤', 24, { colour: C.red }), 0, -16),
  ),
  family: stack(
    relatives.map((look, i) => at(small(filming(look, blindOnScreen), 0.78), (i - 2) * 156 - 34, i % 2 ? 16 : 0)),
  ),
  ...Object.fromEntries(
    BABIES.flatMap(([id, toy, goes, colour, look]) => [
      [id, baby(toy, colour, look)],
      [`${id}place`, cot(goes)],
      [`${id}new`, tuckedIn(toy, colour, look)],
    ]),
  ),
  teach: ownScreen(
    room(1130),
    // The real ones look on from their beds, each with a thought of its own.
    STARES.flatMap((mood, i) => {
      // Four shelves a side. Index 5 goes right, at y 520 + 1 * 160 = 680. The side also turns the
      // eyes inwards, to the doll in the middle.
      const right = i > 3;
      // The empty list stands in when there is no baby for a mood, which leaves toy and colour
      // undefined.
      const [, toy, , colour, look] = BABIES[i] ?? [];
      // An empty list makes flatMap add nothing, so a surplus mood draws no shelf. Further down
      // the face is reset because the first baby brings one of its own, which would otherwise
      // travel along with the new mood.
      return toy && colour
        ? put(
            stack(
              // Each has a shelf to itself.
              cel(roundRect(-102, -82, 232, 154, 4), '#D9A97C', {
                line: 5,
                inside: fill('M-90,-70H118V60H-90z', '#B98560'),
              }),
              rod('M-62,-40V60M90,-40V60', '#FFFFFF', 7, { line: 4 }),
              cel(roundRect(-68, -58, 164, 112, 18), '#F7F9FF'),
              fill(roundRect(-56, -48, 140, 88, 12), '#CFE0F2'),
              tuckedIn(toy, colour, { ...look, face: undefined, mood, look: right ? -1 : 1 }),
            ),
            right ? 774 : 204,
            520 + (i % 4) * 160,
            { scale: 1.04 },
          )
        : [];
    }),
    put(stack(gifts(-190, 100, [C.blue, C.red, C.yellow, C.green, C.purple])), 500, 1180),
    put(
      stack(
        line('M118,20V62', INK, 5),
        cel(ellipse(118, 68, 9), C.red, { line: 4 }),
        cel(roundRect(-140, -20, 280, 40, 18), '#F5E6C8', { inside: line('M-140,-2H140M-140,10H140', '#D9C49A', 5) }),
        cel(roundRect(-152, 16, 304, 14, 7), '#C8A070'),
      ),
      500,
      470,
    ),
    put(at(doll, 0, 0, { scale: 1.42 }), 476, 1104),
    put(at(tag, 0, 0, { scale: 1.1 }), 486, 1056),
    relatives.map((look, i) =>
      i === 2 ? [] : put(small(filming(look, onScreen), 0.86), 150 + i * 168, 1400 + (i % 2) * 18),
    ),
    // Now she has seen it.
    relatives.slice(2, 3).map((look) => put(small(bust({ ...look, mood: 'shock' }, 100), 1.36), 486, 1424)),
  ),
  banner: toCard(
    framed(
      stack(
        fill('M-400,-500H400V300H-400z', '#CFE0F2'),
        cel(roundRect(-260, -96, 520, 160, 40), '#FFFFFF'),
        (['shy', 'smug', 'shock'] as const).map((mood, i) =>
          at(centred(headOf({ age: 'baby', mood, look: 1 - i })), (i - 1) * 140, -22, { scale: 1.12 }),
        ),
        cel('M-280,36Q-140,12 0,32T280,28V240H-280z', '#9FD8A6', {
          inside: line('M-280,56Q-140,32 0,52T280,48', '#FFFFFF', 10),
        }),
        [-142, 0, 142].map((x) => prop('teddy-bear', 74, { x, y: 104 })),
      ),
      -232,
      -146,
      464,
      300,
    ),
  ),
});

/** A class of twelve that is not there, each with the face that is asked for. */
import {
  at,
  C,
  carton,
  cel,
  clipTo,
  type Drawing,
  dyed,
  ellipse,
  eyeChart,
  fill,
  headOf,
  line,
  type PersonOptions,
  path,
  person,
  polygon,
  potted,
  prop,
  quilt,
  roundRect,
  scales,
  stack,
  words,
} from '../../../../kit/index.ts';

/** A mouth as nestlings have it. */
const gape = stack(
  cel(ellipse(0, 26, 27, 29), '#8E2440', { line: 4, inside: fill(ellipse(0, 46, 19, 17), '#FF8FA6') }),
  fill(roundRect(-13, 0, 26, 8, 4), '#FFFFFF'),
);
/**
 * The open mouth goes in as something borne on the face, so a figure that bears other things has
 * to merge the two sets.
 */
const HUNGRY: PersonOptions = { mood: 'happy', bears: { face: gape } };

/**
 * Later options win: the face overrides the figure, and the figure overrides the school clothes.
 */
export const kid = (more: PersonOptions, face: PersonOptions): Drawing =>
  person({ age: 'child', outfit: 'school', shadow: false, ...more, ...face });

/**
 * Also colours gloves and shoes, so hands and feet belong to the skeleton.
 */
const BONE = '#FFFFFF';
/**
 * Centred on its origin, so one drawing serves both arms and both knees.
 */
const bone = line('M0,-26V26', BONE, 8);
/**
 * Each rib bends upwards in the middle: the top one starts and ends at -12 with its control point
 * at -24.
 */
const ribs = stack(
  line('M0,-26V34', BONE, 8),
  [-16, 0, 16].map((y) => line(path`M-24,${y + 4}Q0,${y - 8} 24,${y + 4}`, BONE, 7)),
);
/**
 * What is borne is merged after the face has been spread. Otherwise the mouth of a hungry face
 * would replace the bones instead of joining them.
 */
const skeletonKid = (face: PersonOptions) =>
  person({
    age: 'child',
    hair: 'crew',
    outfit: 'onesie',
    colour: '#4A3D5E',
    legs: '#4A3D5E',
    gloves: BONE,
    shoes: BONE,
    wears: ['glasses'],
    shadow: false,
    ...face,
    bears: { chest: ribs, leftArm: bone, rightArm: bone, leftKnee: bone, rightKnee: bone, ...face.bears },
  });

/**
 * The heart comes second so that it lies over the lungs.
 */
const organs = stack(prop('lungs', 74, { line: 3 }), prop('anatomical-heart', 40, { x: 12, y: 12, line: 3 }));
/**
 * The child is painted over the sheet and at 0.88 stays within its height. Here too the organs are
 * merged with whatever the face bears.
 */
const chartKid = (face: PersonOptions) =>
  stack(
    cel(roundRect(-88, -336, 176, 332, 5), '#FFF3D6', {
      inside: line('M-80,-180h30M-80,-120h34M52,-150h30M52,-90h30', '#C9A877', 5),
    }),
    cel(roundRect(-98, -350, 196, 18, 7), '#B07840'),
    cel(roundRect(-98, -10, 196, 16, 7), '#B07840'),
    at(words('人体图', 30, { colour: C.red }), 0, -300),
    at(
      person({
        age: 'child',
        hair: 'spiky',
        outfit: 'trunks',
        shoes: 'bare',
        shadow: false,
        ...face,
        bears: { chest: organs, ...face.bears },
      }),
      0,
      -12,
      { scale: 0.88 },
    ),
  );

/** Behind the chart, on the bed. */
const chartPeeper = (face: PersonOptions) =>
  stack(at(kid({ sex: 'f', hair: 'twin' }, face), 56, 0), at(eyeChart({ width: 140, height: 200 }), 0, -170));

/** One on the other's shoulders; the coat says doctor. */
const tallDoctor = (face: PersonOptions, below: PersonOptions) =>
  stack(
    [-44, -14, 20, 50].map((x, i) => prop('running-shoe', 40, { x, y: i % 2 ? -8 : -12, line: 3.5 })),
    cel('M-42,-276Q0,-296 42,-276L74,-24H-74z', '#FFFFFF', {
      shade: '#D9D3EC',
      inside: stack(line('M0,-280V-20', '#B9B1D2', 5), line('M-48,-70h26M24,-70h26', '#B9B1D2', 5)),
    }),
    clipTo(at(headOf({ age: 'child', hair: 'short', ...below }), 0, 44), polygon([-40, -112], [0, -226], [40, -112])),
    line('M0,-226L-40,-112M0,-226L40,-112', '#3D2436', 4),
    cel('M-40,-272L-92,-196L-74,-172L-34,-214z', '#FFFFFF', { shade: '#D9D3EC' }),
    cel('M40,-272L92,-196L74,-172L34,-214z', '#FFFFFF', { shade: '#D9D3EC' }),
    at(headOf({ age: 'child', sex: 'f', hair: 'bob', wears: ['moustache'], ...face }), 0, -94),
  );

/**
 * Takes no face, as only the shoes stick out.
 */
const quiltKid = () =>
  stack(
    quilt(190, { colour: '#9B78F0' }),
    prop('running-shoe', 36, { x: 96, y: 22, line: 3.5 }),
    prop('running-shoe', 36, { x: 92, y: -8, line: 3.5 }),
  );

/**
 * The bin is upside down over the head. With 0 the child stands and the bin is at -196; with 78
 * the arms go up and it rises to -274.
 */
const binKid = (face: PersonOptions, up: number) =>
  stack(
    kid({ hair: 'short', pose: up ? 'cheer' : 'stand' }, face),
    prop('wastebasket', 150, { y: -196 - up, turn: 180 }),
  );

/**
 * The raised arms belong to the pot at -262; change the pose and it floats.
 */
const potKid = (face: PersonOptions) =>
  stack(kid({ hair: 'crew', pose: 'up' }, face), at(potted(prop('blossom', 76, { y: -26 }), { width: 92 }), 0, -262));

/**
 * Dyed after the face is applied, so the face turns to stone as well.
 */
const statueKid = (face: PersonOptions) =>
  at(dyed(kid({ hair: 'spiky', armsDo: ['hips', 'wave'] }, face), '#CFC9E2'), 0, -26, { scale: 0.86 });

/**
 * Without a face no head is drawn and only the eyes in the slot give the child away. With one, the
 * head comes before the carton, which hides its lower part.
 */
const boxKid = (face?: PersonOptions) =>
  stack(
    face && at(headOf({ age: 'child', sex: 'f', hair: 'bun', ...face }), 0, 60),
    carton({ width: 170, height: 108 }),
    cel(roundRect(-34, -92, 68, 26, 12), '#4A3342', {
      inside: stack(
        fill(ellipse(-13, -79, 8) + ellipse(13, -79, 8), '#FFFFFF'),
        fill(ellipse(-11, -78, 4) + ellipse(15, -78, 4), '#3D2436'),
      ),
    }),
    at(words('空箱', 36), 0, -34),
  );

/**
 * Scales about the origin, so feet that stand there stay on the ground.
 */
const small = (drawing: Drawing): Drawing => at(drawing, 0, 0, { scale: 0.72 });

/**
 * The calm, scared or sly faces for the search; the keys are the numbers of the children.
 */
export const HIDDEN = {
  1: small(skeletonKid({ mood: 'scared' })),
  2: small(chartKid({ mood: 'calm' })),
  3: small(chartPeeper({ mood: 'wink' })),
  4: small(tallDoctor({ mood: 'smug' }, { mood: 'scared' })),
  5: small(quiltKid()),
  6: small(binKid({ mood: 'calm' }, 0)),
  7: small(potKid({ mood: 'scared' })),
  8: small(statueKid({ mood: 'calm' })),
  10: small(boxKid()),
};
/**
 * The same children with open mouths, each under 'end' and its number in HIDDEN; 3 and 5 have no
 * such picture. The empty wears for 4 comes after the default and so takes off the moustache.
 */
export const FLOCK = {
  end1: small(skeletonKid(HUNGRY)),
  end2: small(chartKid(HUNGRY)),
  end4: small(tallDoctor({ ...HUNGRY, wears: [] }, HUNGRY)),
  end6: small(binKid(HUNGRY, 78)),
  end7: small(potKid(HUNGRY)),
  end8: small(stack(scales({ weight: 0.62 }), statueKid(HUNGRY))),
  end10: small(boxKid(HUNGRY)),
};

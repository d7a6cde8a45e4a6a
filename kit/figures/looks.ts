/** Parts of a person that can look otherwise: head, arms, legs, clothes, and things that sit on them. */
import { at, type Drawing, stack } from '../draw/index.ts';
import {
  type Anchor,
  ARMS,
  type BodyPart,
  bodyOf,
  bodyPlaces,
  DEPTH,
  leanToReach,
  MOODS,
  type Mood,
  OUTFITS,
  type OutfitName,
  type PersonOptions,
  type Piece,
  type PoseName,
  piecesOf,
  type Reach,
  STATES,
  type State,
  stanceOf,
} from '../people/index.ts';

/** 'left', 'right' and 'away' turn the head; a mood changes the face; anything else goes as options. */
export type HeadLook = 'left' | 'right' | 'away' | Mood | PersonOptions;
/** A pose whose acting arm or leg it takes, a place that it reaches, or options: { to: [150, 236] }, { pose: 'give', holds: prop('rose', 50) }. */
export type LimbLook = PoseName | (Omit<PersonOptions, 'holds'> & Partial<Reach> & { holds?: Drawing });
/** Besides names and options: a pose with a mood, 'hips smug'. */
export type BodyLook = State | OutfitName | PoseName | `${PoseName} ${Mood}` | PersonOptions;

/** Looks in their order; after a single one comes the person's own. */
export interface Looks {
  /** Everything at once. */
  whole?: readonly BodyLook[];
  head?: readonly HeadLook[];
  leftArm?: readonly LimbLook[];
  rightArm?: readonly LimbLook[];
  leftLeg?: readonly LimbLook[];
  rightLeg?: readonly LimbLook[];
  body?: readonly BodyLook[];
}

/** How deep a thing lies that is drawn in the person's own space, and what it moves with. */
export interface Laid extends Pick<Piece, 'depth' | 'on'> {
  /** It takes the place of the body and of all clothes before it. */
  instead?: boolean;
}

/** One drawing, or pieces that each lie at a depth of their own: arms hang over a strap and under a glove. */
export type Thing = Drawing | readonly Pick<Piece, 'depth' | 'drawing'>[];

/** Something on a person: where, what it is at first, what it is afterwards. */
export type Worn = readonly [where: Laid, first: Thing | false, then?: Thing | false] | WornAt;
type WornAt = readonly [where: Anchor, first: Drawing | false, then?: Drawing | false];

/** A piece of a figure and the looks with which it shows. */
export interface Layer extends Piece {
  when: Record<string, number>;
  /** Whose face it has. */
  face?: PersonOptions;
}

function headOptions(look: HeadLook): PersonOptions {
  if (typeof look !== 'string') return look;
  return look in MOODS ? { mood: look as Mood } : { turns: look as 'left' | 'right' | 'away' };
}

/** What a look of the body says, as options. */
export function bodyOptions(look: BodyLook): PersonOptions {
  if (typeof look !== 'string') return look;
  if (look in STATES) return STATES[look as State];
  const [pose, mood] = look.split(' ');
  if (mood) return { pose: pose as PoseName, mood: mood as Mood };
  return look in OUTFITS ? { outfit: look as OutfitName } : { pose: look as PoseName };
}

const limbOptions =
  (kind: 'armsDo' | 'legsDo', isRight: boolean) =>
  (look: LimbLook): PersonOptions => {
    const { pose, holds, to, points, goes, ...more } = typeof look === 'string' ? { pose: look } : look;
    const does = to ? { to, points, goes } : pose;
    return {
      ...more,
      ...(does && { [kind]: isRight ? [undefined, does] : [does] }),
      ...(holds && { holds: [holds, holds] }),
    };
  };

/** The options of every look; a part that never changes has one. */
function choices(looks: Looks): Record<BodyPart | 'whole', PersonOptions[]> {
  const list = <L>(own: readonly L[] = [], read: (look: L) => PersonOptions): PersonOptions[] =>
    own.length === 1 ? [...own.map(read), {}] : own.length ? own.map(read) : [{}];
  return {
    whole: list(looks.whole, bodyOptions),
    body: list(looks.body, bodyOptions),
    head: list(looks.head, headOptions),
    leftArm: list(looks.leftArm, limbOptions('armsDo', false)),
    rightArm: list(looks.rightArm, limbOptions('armsDo', true)),
    leftLeg: list(looks.leftLeg, limbOptions('legsDo', false)),
    rightLeg: list(looks.rightLeg, limbOptions('legsDo', true)),
  };
}

/** A look's drawing in the space of the figure's body, however each of them stands, leans or lies. */
export function inBody(drawing: Drawing, options: PersonOptions, person: PersonOptions): Drawing {
  const [own, body] = [stanceOf(options), stanceOf(person)];
  const turn = (-body.turn * Math.PI) / 180;
  const [dx, dy] = [own.x - body.x, own.y - body.y];
  return at(drawing, dx * Math.cos(turn) - dy * Math.sin(turn), dx * Math.sin(turn) + dy * Math.cos(turn), {
    turn: own.turn - body.turn,
  });
}

/** The pieces of one part. Arms that change are one piece each, so that a figure has few of them; hands that are given something stay apart. */
function piecesFor(part: BodyPart, options: PersonOptions, changes: boolean, holds: boolean): Piece[] {
  const own = piecesOf(options).filter((piece) => piece.part === part);
  const [first] = own;
  const last = own.at(-1);
  if (!changes || !first || !last || (part !== 'leftArm' && part !== 'rightArm')) return own;
  const one = (pieces: readonly Piece[]) => stack(pieces.map(({ drawing }) => drawing));
  if (!holds || own.length < 2) return [{ ...first, depth: last.depth, drawing: one(own) }];
  return [{ ...first, depth: last.depth - BEHIND_FIST * 2, drawing: one(own.slice(0, -1)) }, last];
}

const BEHIND_FIST = 0.01;

/** Pieces that are the same in every whole look stay as they are: most often legs, trunk and hair. */
function kept(layers: readonly Layer[], wholes: number): Layer[] {
  const same = new Map<string, Layer[]>();
  for (const layer of layers) {
    const { face, drawing, ...place } = layer;
    const key = face ? `${same.size}` : JSON.stringify([drawing, { ...place, when: { ...place.when, whole: 0 } }]);
    same.set(key, [...(same.get(key) ?? []), layer]);
  }
  return [...same.values()].flatMap((alike) => {
    const [first] = alike;
    if (!first || wholes < 2 || alike.length < wholes) return alike;
    const { whole: _, ...when } = first.when;
    return [{ ...first, when }];
  });
}

/** Every piece that a person can show, from back to front. */
export function layersOf(person: PersonOptions, looks: Looks, things: Readonly<Record<string, Worn>>): Layer[] {
  const { whole: wholes, ...all } = choices(looks);
  const stands = new Set(
    all.body.map((look) => JSON.stringify([bodyOf({ ...person, ...look }).headY, stanceOf({ ...person, ...look })])),
  );
  const far = ARMS.find((arm) => new Set(all[arm].map((look) => leanToReach({ ...person, ...look }))).size > 1);
  const layers: Layer[] = [];
  const add = (part: BodyPart, options: PersonOptions, when: Record<string, number>) => {
    const holds = Object.values(things).some(([where]) => typeof where === 'string' && HOLDING[where] === part);
    for (const piece of piecesFor(part, options, Object.keys(when).length > 0, holds)) {
      const drawing = piece.on === 'ground' ? piece.drawing : inBody(piece.drawing, options, person);
      const isFace = part === 'head' && piece.depth >= DEPTH.head;
      // The shadow stays where it is, whoever leans.
      const { [far ?? '']: lean, ...still } = when;
      if (piece.on === 'ground' && lean) continue;
      layers.push({ ...piece, drawing, when: piece.on === 'ground' ? still : when, ...(isFace && { face: options }) });
    }
  };
  for (const [w, whole] of wholes.entries()) {
    for (const [b, body] of all.body.entries()) {
      // An arm that reaches far takes the whole body along.
      for (const [a, reaching] of (far ? all[far] : [{}]).entries()) {
        const base = { ...person, ...whole, ...body };
        const leans = base.leans ?? (leanToReach({ ...base, ...reaching }) || undefined);
        for (const [part, own] of Object.entries(all) as [BodyPart, PersonOptions[]][]) {
          // The head only knows of the clothes when they move it.
          const isFree = part === 'head' && stands.size === 1;
          if (isFree && b > 0) continue;
          for (const [i, look] of (part === 'body' ? [{}] : own).entries()) {
            if (part === far && i !== a) continue;
            add(
              part,
              { ...base, ...(leans && { leans }), ...look },
              {
                ...(wholes.length > 1 && { whole: w }),
                ...(all.body.length > 1 && !isFree && { body: b }),
                ...(far && { [far]: a }),
                ...(part !== 'body' && own.length > 1 && { [part]: i }),
              },
            );
          }
        }
      }
    }
  }
  const bodies = Object.keys(things).filter((name) => isBody(things[name]));
  const lasting = kept(layers, wholes.length);
  for (const layer of lasting)
    if (layer.on === 'whole' && layer.part !== 'head') layer.when = without(bodies, layer.when);
  return [...lasting, ...thingsOn(person, things, looks, far)].sort((a, b) => a.depth - b.depth);
}

const isBody = (thing?: Worn): boolean => typeof thing?.[0] === 'object' && thing[0].instead === true;

/** Shows only while none of these is worn. */
const without = (bodies: readonly string[], when: Record<string, number>): Record<string, number> => ({
  ...when,
  ...Object.fromEntries(bodies.map((name) => [name, 0])),
});

const ON_HEAD = new Set<Anchor>(['hair', 'face', 'eyes', 'mouth']);
const HOLDING: Partial<Record<Anchor, (typeof ARMS)[number]>> = {
  leftHand: 'leftArm',
  rightHand: 'rightArm',
  leftArm: 'leftArm',
  rightArm: 'rightArm',
};

/** How somebody can have a thing there, and with which looks: hands take it along, and who leans does so with all of it. */
function waysToHave(where: Anchor, person: PersonOptions, looks: Looks, far?: (typeof ARMS)[number]) {
  type Way = { options: PersonOptions; when: Record<string, number> };
  const { whole, body, ...limbs } = choices(looks);
  const arm = HOLDING[where];
  const has = ({ options }: Way) => JSON.stringify([bodyPlaces(options)[where], stanceOf(options)]);
  const lean = (options: PersonOptions) => options.leans ?? (leanToReach(options) || undefined);
  const changes: [name: string, own: readonly PersonOptions[], change: (look: PersonOptions) => PersonOptions][] = [
    ...(arm
      ? ([
          ['whole', whole, (look) => look],
          ['body', body, (look) => look],
          [arm, limbs[arm], (look) => (arm === far ? { ...look, leans: lean({ ...person, ...look }) } : look)],
        ] satisfies typeof changes)
      : []),
    ...(far && far !== arm
      ? ([[far, limbs[far], (look) => ({ leans: lean({ ...person, ...look }) })]] satisfies typeof changes)
      : []),
  ];
  return changes.reduce<Way[]>(
    (ways, [name, own, change]) => {
      const all = ways.map(({ options, when }) =>
        own.map((look, i): Way => ({ options: { ...options, ...change(look) }, when: { ...when, [name]: i } })),
      );
      return all.every((same) => new Set(same.map(has)).size === 1) ? ways : all.flat();
    },
    [{ options: person, when: {} }],
  );
}

/** Small things that would vanish in a fist are held by their lower end. */
function gripped(thing: Drawing): Drawing {
  const middle = thing.y + thing.height / 2;
  return thing.height < 100 && Math.abs(middle) < thing.height * 0.1
    ? at(thing, 0, Math.round(thing.height * -0.3))
    : thing;
}

function thingsOn(
  person: PersonOptions,
  things: Readonly<Record<string, Worn>>,
  looks: Looks,
  far?: (typeof ARMS)[number],
): Layer[] {
  const names = Object.keys(things);
  return Object.entries(things).flatMap(([name, [where, first, then]]) =>
    [first, then].flatMap((thing, i): Layer[] => {
      if (!thing) return [];
      if (typeof where === 'object') {
        const later = where.instead
          ? names.slice(names.indexOf(name) + 1).filter((other) => isBody(things[other]))
          : [];
        const when = without(later, { [name]: i });
        const pieces = 'svg' in thing ? [{ depth: where.depth, drawing: thing }] : thing;
        return pieces.map((piece) => ({ part: 'body', on: where.on, ...piece, when }));
      }
      const arm = HOLDING[where];
      return waysToHave(where, person, looks, far).map(({ options, when }): Layer => {
        const [x, y] = bodyPlaces(options)[where];
        const fist = arm && piecesOf(options).findLast(({ part }) => part === arm);
        return {
          part: 'body',
          on: ON_HEAD.has(where) ? 'head' : 'whole',
          depth: fist ? fist.depth - BEHIND_FIST : ON_HEAD.has(where) ? 84 : 73,
          drawing: inBody(
            at(arm ? gripped(thing as Drawing) : (thing as Drawing), Math.round(x), Math.round(y)),
            options,
            person,
          ),
          when: { ...when, [name]: i },
        };
      });
    }),
  );
}

/** How many looks each thing and part has that can change. */
export function countsOf(looks: Looks, things: Readonly<Record<string, Worn>>): Record<string, number> {
  const parts = Object.entries(choices(looks)).flatMap(([part, own]) => (own.length > 1 ? [[part, own.length]] : []));
  return Object.fromEntries([...parts, ...Object.keys(things).map((name) => [name, 2])]);
}

type Place = readonly [x: number, y: number, width: number, height: number];

const parts = choices({});

/** Middle and size of what each part shows first, y up. */
export function placesOf(layers: readonly Layer[], names: readonly string[]): Record<string, Place> {
  return Object.fromEntries(
    names.flatMap((name) => {
      const all = layers.filter(({ part, when }) => (name in parts ? name === 'whole' || part === name : name in when));
      // What hangs behind the hair counts only for what has nothing else.
      const seen = all.filter(({ depth }) => depth > DEPTH.hair);
      const own = seen.length ? seen : all;
      const first = own.filter(({ when }) => Object.values(when).every((look) => look === 0));
      const later = own.filter(({ when }) => Object.entries(when).every(([part, look]) => part === name || look === 0));
      const shown = [first, later].find(({ length }) => length) ?? own;
      const { x, y, width, height } = stack(shown.map(({ drawing }) => drawing));
      return [[name, [x + width / 2, -(y + height / 2), width, height].map(Math.round) as unknown as Place]];
    }),
  );
}

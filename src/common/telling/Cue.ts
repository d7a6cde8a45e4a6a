/** Timelines as data: what shows, moves, sounds and is said, one after the other. They belong to a node and end with it. */
import type { EaseName } from '../../engine/art.ts';
import type { Point } from '../../engine/core/geometry.ts';
import { Label } from '../../engine/parts/Label.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import { Spot } from '../../engine/parts/Spot.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { tween } from '../../engine/scene/Tween.ts';

/** What a timeline needs from its level. */
export interface Performer {
  /** The node of that name; steps on names that do not exist are reported and skipped. */
  find(name: string): Node | undefined;
  /** Plays a level sound. */
  playSound(name: string, loop: boolean): void;
  stopSound(name: string): void;
  /** Plays a sound that all levels share. */
  playEffect(name: string): void;
  /** Speaks a line by its name; returns the seconds it stands. */
  say(line: string, bubble?: string): number;
  /** Plays a figure's move; `done` comes when a single play has ended, at once for an unknown one. */
  play(figure: string, move: string, loop: boolean, done: () => void): void;
  report(text: string): void;
}

/** Something that a step names, so that it can be looked up before anybody plays. */
export type Mention =
  | {
      kind: 'node';
      name: string;
      /** The player is asked to tap it. */
      isAsked?: boolean;
      isHidden?: boolean;
    }
  | { kind: 'line' | 'sound' | 'effect'; name: string }
  | { kind: 'move'; name: string; figure: string };

/** Starts something and calls `next` when the timeline may go on. */
export interface Step {
  (performer: Performer, scope: Node, next: () => void): void;
  readonly mentions?: readonly Mention[];
}

type Names = string | readonly string[];

const listOf = (names: Names): readonly string[] => (typeof names === 'string' ? [names] : names);
const nodes = (names: Names): Mention[] => listOf(names).map((name) => ({ kind: 'node', name }));
const line = (name: string, bubble?: string): Mention[] => [{ kind: 'line', name }, ...(bubble ? nodes(bubble) : [])];

/** A step that tells what it names. */
export const naming = (mentions: readonly Mention[], step: Step): Step =>
  Object.assign((...all: Parameters<Step>) => step(...all), { mentions });

/** Whether a step waits for the player. */
export const asksPlayer = ({ mentions = [] }: Step): boolean =>
  mentions.some((mention) => mention.kind === 'node' && mention.isAsked);

const mentionsOf = (steps: readonly Step[]): Mention[] => steps.flatMap((step) => step.mentions ?? []);

const each = (performer: Performer, names: Names, act: (node: Node) => void): void => {
  for (const name of listOf(names)) {
    const node = performer.find(name);
    if (node) act(node);
    else performer.report(`no node '${name}'`);
  }
};

export const pause =
  (seconds: number): Step =>
  (_performer, scope, next) =>
    void scope.after(seconds, next);

/** Does something and goes on at once. */
export const call =
  (run: (performer: Performer) => void): Step =>
  (performer, _scope, next) => {
    run(performer);
    next();
  };

/** Does something to nodes and goes on at once. */
export const change = (names: Names, act: (node: Node) => void): Step =>
  naming(
    nodes(names),
    call((performer) => each(performer, names, act)),
  );

/** Shows nodes; with seconds they fade in. */
export const show = (names: Names, seconds = 0): Step =>
  naming(nodes(names), (performer, scope, next) => {
    each(performer, names, (node) => {
      node.active = true;
      node.stopTweens();
      if (seconds) node.opacity = 0;
      if (seconds) node.tween().to(seconds, { opacity: 255 }).start();
      else node.opacity = 255;
    });
    if (seconds) scope.after(seconds, next);
    else next();
  });

/** Hides nodes; with seconds they fade out first. */
export const hide = (names: Names, seconds = 0): Step => {
  const hidden = listOf(names).map((name): Mention => ({ kind: 'node', name, isHidden: true }));
  return naming(hidden, (performer, scope, next) => {
    each(performer, names, (node) => {
      if (!seconds) node.active = false;
      else {
        node
          .tween()
          .to(seconds, { opacity: 0 })
          .call((n) => {
            n.active = false;
          })
          .start();
      }
    });
    if (seconds) scope.after(seconds, next);
    else next();
  });
};

/** One thing gives way to another. */
export const swap = (from: Names, to: Names): Step => sequence(hide(from), show(to));

export type MoveValues = Partial<
  Record<'x' | 'y' | 'scale' | 'scaleX' | 'scaleY' | 'angle' | 'opacity' | 'width', number>
>;

/** Who is moved sideways walks there, turned that way, and then goes on as before. */
function walk(node: Node, right: number, up: number, seconds: number): void {
  const body = node.get(Skeleton);
  const goesLeft = right < 0 !== node.scaleX < 0;
  const walking = goesLeft && body?.seconds('walkLeft') ? 'walkLeft' : 'walk';
  if (!body?.seconds(walking) || seconds < 0.25 || Math.abs(right) < 40 || Math.abs(up) > Math.abs(right) / 2) return;
  const before = body.move;
  body.play(walking, true);
  node.after(seconds, () => {
    if (body.move === walking) body.play(before, true);
  });
}

const move =
  (how: 'to' | 'by') =>
  (name: string, values: MoveValues, seconds: number, ease: EaseName = 'quadInOut'): Step =>
    naming(nodes(name), (performer, scope, next) => {
      each(performer, name, (node) => {
        const home = node.data.home as Point | undefined;
        const end = (from: number, value?: number) => (how === 'by' ? from + (value ?? 0) : (value ?? from));
        // What a hand has held before belongs where it goes now: a miss sends it back there.
        if (home) node.data.home = { x: end(home.x, values.x), y: end(home.y, values.y) };
        const { x = node.x, y = node.y, angle } = values;
        if (how === 'by') walk(node, values.x ?? 0, values.y ?? 0, seconds);
        else if (angle === undefined) walk(node, x - node.x, y - node.y, seconds);
        node.tween()[how](seconds, values, { ease }).start();
      });
      scope.after(seconds, next);
    });

/** Moves a node to values of its own space, or by them. */
export const moveTo = move('to');
export const moveBy = move('by');

/** Height of the eyes that look at a picture, in its own space: there everything far away comes together. */
const HORIZON = 60;

/** Comes so much nearer to the player: larger, and lower on the floor. */
export const nearer = (name: string, by = 1.25, seconds = 0.5): Step =>
  naming(nodes(name), (performer, scope, next) => {
    each(performer, name, (node) => {
      const { scaleX, scaleY } = sizeOf(node);
      const end = { scaleX: scaleX * by, scaleY: scaleY * by, y: HORIZON + (node.y - HORIZON) * by };
      node.tween().to(seconds, end, { ease: 'quadInOut' }).start();
    });
    scope.after(seconds, next);
  });

/** Writes on a label, or on the first one below the node. */
export const write = (name: string, text: string): Step =>
  change(name, (node) => {
    const label = node.getBelow(Label);
    if (label) label.text = text;
  });

/** Writes on a label what follows the present words in a list; the first of them where none stand there yet. */
export const writeNext = (name: string, texts: readonly string[]): Step =>
  change(name, (node) => {
    const label = node.getBelow(Label);
    if (label) label.text = texts[texts.indexOf(label.text) + 1] ?? label.text;
  });

/** Seconds up and down. */
const [UP, DOWN] = [0.08, 0.16];
/** Sizes of nodes that are in a jump, and when it ends. */
const jumping = new WeakMap<Node, { scaleX: number; scaleY: number; until: number }>();

/** The size of a node, or the one that it comes back to from its jump. */
export function sizeOf(node: Node): { scaleX: number; scaleY: number } {
  const last = jumping.get(node);
  const { scaleX, scaleY } = last && (node.stage?.time ?? 0) < last.until ? last : node;
  return { scaleX, scaleY };
}

/** Grows for a moment, by so much. Who has to jump again meanwhile stays no larger for it. */
export const hop = (node: Node, size = 1.15): void => {
  const { scaleX, scaleY } = sizeOf(node);
  jumping.set(node, { scaleX, scaleY, until: (node.stage?.time ?? 0) + UP + DOWN });
  // A finger that takes it up in its jump does not leave it larger.
  tween(node, node.parent ?? node)
    .to(UP, { scaleX: scaleX * size, scaleY: scaleY * size }, { ease: 'quadOut' })
    .to(DOWN, { scaleX, scaleY }, { ease: 'backOut' })
    .start();
};

/** A small jump of surprise that leaves the node as it was. */
export const bump = (name: string): Step => change(name, (node) => hop(node));

/** A thing trembles, as far as `reach` to each side. */
export const shake = (name: string, reach = 7): Step =>
  change(name, (node) => {
    const tremble = node
      .tween()
      .by(0.04, { x: reach })
      .by(0.08, { x: -2 * reach })
      .by(0.04, { x: reach });
    node.tween().repeat(tremble, 3).start();
  });

/** The part of a figure that an area lies on gets its next look. */
export function mendPart(area: Node): void {
  const body = area.parent?.get(Skeleton);
  const part = area.get(Spot)?.part;
  if (!body || part === undefined) return;
  body.wear(part);
  hop(body.node, 1.03);
}

/** Parts of people become as they should be, named by their touch areas: 'p3-head'. */
export const mend = (...areas: readonly string[]): Step => change(areas, mendPart);

/** A part or a thing on a figure changes its look: the next one, or the one of that number from 0. */
export const wear = (figure: string, part: string, look?: number): Step =>
  change(figure, (node) => node.get(Skeleton)?.wear(part, look));

/** Another figure of the same person, who sits or turns away now, looks as the first one does: nothing mended is lost. */
export const resemble = (figure: string, first: string): Step =>
  naming(
    nodes([figure, first]),
    call((performer) => {
      const [body, before] = [figure, first].map((name) => performer.find(name)?.get(Skeleton));
      for (const part of Object.keys(body?.figure?.looks ?? {}))
        if (before?.figure?.looks?.[part]) body?.wear(part, before.lookOf(part));
    }),
  );

/** Plays a figure's move once and goes on when it has ended. */
export const play = (figure: string, move: string): Step =>
  naming([...nodes(figure), { kind: 'move', name: move, figure }], (performer, _scope, next) =>
    performer.play(figure, move, false, next),
  );

/** Lets a figure go on with a move for ever. */
export const loop = (figure: string, move: string): Step =>
  naming(
    [...nodes(figure), { kind: 'move', name: move, figure }],
    call((performer) => performer.play(figure, move, true, () => {})),
  );

/** One of the level's own sounds, or a line without its bubble. */
export const sound = (name: string, looped = false): Step =>
  naming(
    [{ kind: 'sound', name }],
    call((performer) => performer.playSound(name, looped)),
  );

/** One of the sounds that all levels share: 'bonk', 'door'. */
export const effect = (name: string): Step =>
  naming(
    [{ kind: 'effect', name }],
    call((performer) => performer.playEffect(name)),
  );

export const silence = (name: string): Step =>
  naming(
    [{ kind: 'sound', name }],
    call((performer) => performer.stopSound(name)),
  );

/** Speaks a line and waits until it has been said. */
export const say = (name: string, bubble?: string): Step =>
  naming(line(name, bubble), (performer, scope, next) => void scope.after(performer.say(name, bubble), next));

/** Speaks a line and goes on at once. */
export const remark = (name: string, bubble?: string): Step =>
  naming(
    line(name, bubble),
    call((performer) => void performer.say(name, bubble)),
  );

/** Waits until the player taps one of these things. */
export const tapped = (names: Names): Step => {
  const asked = listOf(names).map((name): Mention => ({ kind: 'node', name, isAsked: true }));
  return naming(asked, (performer, scope, next) => {
    let open = true;
    each(performer, names, (node) => {
      const answer = () => {
        node.off('end', answer);
        if (open && scope.isValid) next();
        open = false;
      };
      node.on('end', answer);
    });
  });
};

/** Steps one after the other. */
export const sequence = (...steps: readonly Step[]): Step =>
  naming(mentionsOf(steps), (performer, scope, next) => {
    const from = (at: number): void => {
      const step = steps[at];
      if (step) step(performer, scope, () => from(at + 1));
      else next();
    };
    from(0);
  });

/** Steps side by side; goes on when the last has ended. */
export const together = (...steps: readonly Step[]): Step =>
  naming(mentionsOf(steps), (performer, scope, next) => {
    let open = steps.length;
    if (!open) next();
    for (const step of steps) {
      step(performer, scope, () => {
        if (--open === 0) next();
      });
    }
  });

/** Steps that run on by themselves; what follows does not wait for them. */
export const aside = (...steps: readonly Step[]): Step =>
  naming(mentionsOf(steps), (performer, scope, next) => {
    sequence(...steps)(performer, scope, () => {});
    next();
  });

/** Runs steps for as long as `scope` lives. `done` comes after the last. */
export function runCue(performer: Performer, scope: Node, steps: readonly Step[], done: () => void = () => {}): void {
  const guarded =
    (next: () => void): (() => void) =>
    () => {
      if (scope.isValid) next();
    };
  sequence(
    ...steps.map(
      (step): Step =>
        (p, s, next) =>
          step(p, s, guarded(next)),
    ),
  )(performer, scope, guarded(done));
}

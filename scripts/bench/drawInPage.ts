/** Runs inside the page of `npm run bench`: draws a typical level and counts what the view and the graphics card have to do. */
import type { Container, WebGLRenderer } from 'pixi.js';
import { Label } from '../../src/engine/parts/Label.ts';
import { Mask } from '../../src/engine/parts/Mask.ts';
import type { Node } from '../../src/engine/scene/Node.ts';
import { instantiate, label, mask, node, type Prefab, sprite } from '../../src/engine/scene/prefab.ts';
import { game } from '../../src/framework/services.ts';
import type { PixiView } from '../../src/view/PixiView.ts';
import type { Page } from '../../src/view/page.ts';
import { type Measure, ratioOf, timeOf } from './measure.ts';

const TICK = 1 / 60;

/** Calls to the graphics card so far. */
interface Work {
  draws: number;
  uploads: number;
  textures: number;
}

/** The renderer's own objects, for moving them without the engine. */
interface Insides {
  renderer: WebGLRenderer;
  world: Container;
  views: Map<number, { box: Container }>;
}

/**
 * This is only another view of the global object, so `game` and `work` must be there when
 * `measureDrawing` runs, not yet when the module loads.
 */
const offered = globalThis as unknown as { game: { page: Page }; work: Work };
const view = () => game.host.view as PixiView;
/**
 * The cast goes round the type check: renaming one of these three fields in the view raises no
 * compiler error here.
 */
const insides = () => view() as unknown as Insides;

/** 400 sprites and 60 Chinese labels in eight groups, five of them behind round masks. */
function typicalLevel(masks: number): Prefab {
  const groups = Array.from({ length: 8 }, (_, group) => {
    // Ten columns and five rows, 60 apart around the middle: sprite 49 lies at 9 * 60 - 270 = 270,
    // 4 * 60 - 120 = 120.
    const sprites = Array.from({ length: 50 }, (_, i) =>
      sprite(`sprite${i}`, {
        at: [(i % 10) * 60 - 270, Math.floor(i / 10) * 60 - 120],
        size: [50, 50],
        picture: 'demo/star',
      }),
    );
    // Four groups of 8 and four of 7 make the 60 labels; group and index in the text keep all of
    // them different.
    const labels = Array.from({ length: group < 4 ? 8 : 7 }, (_, i) =>
      label(`label${i}`, `脑力${group}游戏${i}`, { at: [i * 80 - 240, 200], fontSize: 24 }),
    );
    const inside = [...sprites, ...labels];
    return group < masks
      ? mask(`group${group}`, { size: [700, 500], shape: 'ellipse' }, ...inside)
      : node(`group${group}`, {}, ...inside);
  });
  return node('typical', {}, ...groups);
}

/** Lets the scene arrive and be drawn. */
async function settle(frames = 20): Promise<void> {
  // The pause after each frame gives the event loop a turn, so that pending loads and callbacks
  // can finish between frames.
  for (; frames > 0; frames--) {
    frame();
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
}

function frame(): void {
  // The stage moves on first, so that the view takes over the state of this very tick.
  game.stage.tick(TICK);
  view().sync(game.stage);
}

async function show(masks: number, frames?: number): Promise<Node> {
  const level = game.stage.root.addChild(instantiate(typicalLevel(masks)));
  await settle(frames);
  return level;
}

/** What one piece of work asks of view and graphics card. */
function workOf(run: () => void): Work & { nodes: number; frames: number } {
  const { counts } = view();
  // The spread copies the numbers before they grow; `counts` itself stays a reference and shows
  // the new ones after `run`, which has to be synchronous.
  const before = { ...offered.work, ...counts };
  run();
  const { draws, uploads, textures } = offered.work;
  return {
    draws: draws - before.draws,
    uploads: uploads - before.uploads,
    textures: textures - before.textures,
    nodes: counts.nodes - before.nodes,
    frames: counts.frames - before.frames,
  };
}

export async function measureDrawing(): Promise<Measure[]> {
  offered.game.page.stop();
  game.stage.root.destroyChildren();
  const measures: Measure[] = [];
  const count = (what: string, value: number, limit: number) => measures.push({ what, value, limit });

  const plain = await show(0);
  const [any] = plain.children;
  const moveOne = () => {
    // Something has to change, since a resting stage is expected to draw no frame at all.
    if (any) any.x += 1;
    frame();
  };
  count('draw calls of a typical level without masks', workOf(moveOne).draws, 5);
  plain.destroy();

  const level = await show(5);
  const sprites: Node[] = [];
  const labels: Label[] = [];
  // A sprite is known by what it lacks: no label, no mask, no children. That leaves out the groups
  // and the root.
  level.walk((one) => {
    const text = one.get(Label);
    if (text) labels.push(text);
    else if (!one.get(Mask) && !one.children.length) sprites.push(one);
  });
  count('draw calls with five masks', workOf(moveOneOf(sprites)).draws, 20);

  // The three counts are added up against a limit of 0, so one of any kind is already too much.
  const rest = workOf(() => {
    for (let i = 0; i < 60; i++) frame();
  });
  count('nodes, frames and uploads of 60 resting ticks', rest.nodes + rest.frames + rest.uploads, 0);

  // Every fifth of 400 sprites gives the 80 that the measure's text further down names.
  const moving = sprites.filter((_, i) => i % 5 === 0);
  const moved = workOf(() => {
    for (const one of moving) one.x += 1;
    frame();
  });
  count('nodes taken over beyond those that changed', moved.nodes - moving.length, 0);

  const written = workOf(() => {
    for (const [i, text] of labels.slice(0, 5).entries()) text.text = `找出错误${i}`;
    frame();
  });
  count('uploads for five changed labels', written.uploads, 5);

  measures.push({
    what: 'a frame with 80 moving sprites, against the bare renderer',
    value: compare(moving),
    limit: 1.3,
  });
  level.destroy();

  const held: number[] = [];
  for (let i = 0; i < 25; i++) {
    // Two more frames after the destruction let the view notice it before anything is counted.
    (await show(5, 4)).destroy();
    await settle(2);
    // The sum starts from the texture count and adds each number of the census: 3 textures and a
    // census of 2 and 4 give 9.
    held.push(Object.values(view().census()).reduce((sum, one) => sum + one, offered.work.textures));
  }
  count(
    'views and textures left after 25 scenes, beyond those after the first',
    (held.at(-1) ?? 0) - (held[0] ?? 0),
    0,
  );
  return measures;
}

const moveOneOf = (nodes: readonly Node[]) => () => {
  const [first] = nodes;
  if (first) first.x += 1;
  frame();
};

/** The engine's way through the scene graph, against moving the renderer's objects by hand. */
function compare(moving: readonly Node[]): number {
  const { renderer, world, views } = insides();
  // A node without a view yields an empty list and drops out, so there may be fewer boxes than
  // nodes.
  const boxes = moving.flatMap((one) => views.get(one.id)?.box ?? []);
  const pixel = new Uint8Array(4);
  const { gl } = renderer;
  /**
   * Only the program's own time: the card finishes each picture outside of it. So many, because a page's clock has only
   * tenths of a millisecond.
   */
  const timeOfFrames = (frame: (i: number) => void) => {
    let sum = 0;
    for (let i = 0; i < 80; i++) {
      sum += timeOf(() => frame(i));
      // Reading one pixel back makes the program wait until the card is done; otherwise this
      // frame's leftover work would slow down the next one's timing.
      gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
    }
    return sum;
  };
  const own = (i: number) => {
    for (const one of moving) {
      // The sines add up to between about -0.13 and 1.96, so the sprites sway in place however
      // many frames run.
      one.x += Math.sin(i);
      one.angle += 1;
    }
    // Only `sync` is timed, without the stage's tick.
    view().sync(game.stage);
  };
  const bare = (i: number) => {
    // The nodes don't learn of these moves, so boxes and nodes drift apart; the caller destroys
    // the level right afterwards.
    for (const box of boxes) {
      box.x += Math.sin(i);
      box.rotation += 0.01;
    }
    renderer.render(world);
  };
  return ratioOf(
    () => timeOfFrames(own),
    () => timeOfFrames(bare),
  );
}

/** What a frame of the engine costs, and what levels leave behind, without drawing. */
import { World } from '../../src/engine/physics/World.ts';
import { Component } from '../../src/engine/scene/Component.ts';
import { Node } from '../../src/engine/scene/Node.ts';
import { Stage } from '../../src/engine/scene/Stage.ts';
import { levelFolders } from '../../src/testing/levels.ts';
import { openLevel } from '../../src/testing/play.ts';
import { type Measure, ratioOf, timeOf } from './measure.ts';

const TICK = 1 / 60;
/** Neighbours in the list are of one family: every so many-th level is opened. */
const STRIDE = 17;

/**
 * Sets position and angle from the running time, so its node differs from one tick to the next,
 * while a resting node gets no component at all.
 */
class Swing extends Component {
  private time = 0;
  override update(dt: number): void {
    this.time += dt;
    this.node.x = 100 * Math.sin(this.time);
    this.node.angle = 30 * Math.cos(this.time);
  }
}

/** A running stage with nodes that rest and nodes that swing. */
function stageWith(resting: number, swinging: number): { ticks(count: number): void; swings: Swing[]; stage: Stage } {
  // Errors handed to the stage are thrown on, so a broken update ends the measurement instead of
  // giving a number.
  const stage = new Stage((error) => {
    throw error;
  });
  const group = stage.root.addChild(new Node('group'));
  for (let i = 0; i < resting; i++) group.addChild(new Node('rest'));
  const swings = Array.from({ length: swinging }, () => {
    const node = new Node('swing');
    const swing = node.add(Swing);
    group.addChild(node);
    return swing;
  });
  const ticks = (count: number) => {
    for (; count > 0; count--) {
      stage.tick(TICK);
      // Without this the list of changed nodes would carry over from tick to tick, and later ticks
      // would not be comparable with earlier ones.
      takeOver(stage);
    }
  };
  // Work that only new nodes cause is done here, before anything is timed.
  ticks(2);
  return { ticks, swings, stage };
}

/** What a view does with the changes, less the drawing. */
function takeOver(stage: Stage): void {
  // The marks go first: once the list is emptied, its nodes can no longer be found through it.
  for (const node of stage.dirty) node.changes = 0;
  stage.dirty.length = 0;
}

export async function measureEngine(): Promise<Measure[]> {
  // Both swing 45 nodes and differ only in the resting ones, so a ratio near 1 means that rest
  // costs next to nothing.
  const [many, few] = [stageWith(3000, 45), stageWith(300, 45)];
  const busy = stageWith(0, 1000);
  // The same 1,000 updates and the same taking over as in `busy.ticks`, but without `stage.tick`:
  // the ratio shows what the stage adds.
  const bare = (count: number) => {
    for (; count > 0; count--) {
      for (const swing of busy.swings) swing.update(TICK);
      takeOver(busy.stage);
    }
  };
  const time = (run: (count: number) => void, count: number) => () => timeOf(() => run(count));
  return [
    {
      what: 'a tick with 3,000 resting nodes, against 300',
      value: ratioOf(time(many.ticks, 2000), time(few.ticks, 2000)),
      limit: 1.2,
    },
    { what: 'a tick, against its bare updates', value: ratioOf(time(busy.ticks, 200), time(bare, 200)), limit: 2 },
    { what: 'a frame with 100 falling things and a drawn line', value: pile(), limit: 4, unit: 'ms' },
    ...(await measureLevels()),
  ];
}

/** The heaviest frame of physics that a level has: everything falls at once. Answers the median of two seconds. */
function pile(): number {
  const stage = new Stage((error) => {
    throw error;
  });
  const home = stage.root.addChild(new Node('home'));
  const world = new World(home);
  const thing = (x: number, y: number, size: number) => {
    const node = home.addChild(new Node('thing'));
    node.setPosition(x, y);
    node.setSize(size, size);
    return node;
  };
  world.add(thing(0, -400, 30), { kind: 'static', shapes: [{ box: [700, 30] }] });
  // The 40 boxes belong to one body; they are 14 apart and 16 wide, so neighbours overlap and
  // leave no gap.
  const line = Array.from({ length: 40 }, (_, i) => ({
    box: [16, 12] as const,
    at: { x: i * 14 - 280, y: 20 * Math.sin(i / 5) },
  }));
  world.add(thing(0, -300, 0), { shapes: line });
  // Ten columns and ten rows, 50 apart: number 37 starts at x = 7 * 50 - 225 = 125, y = 3 * 50 -
  // 200 = -50. Odd ones are circles, even ones name no shape.
  for (let i = 0; i < 100; i++)
    world.add(thing((i % 10) * 50 - 225, Math.floor(i / 10) * 50 - 200, 36), {
      shapes: i % 2 ? [{ circle: 18 }] : undefined,
    });
  const frames = Array.from({ length: 120 }, () => timeOf(() => stage.tick(TICK))).sort((a, b) => a - b);
  return frames[60] ?? 0;
}

async function measureLevels(): Promise<Measure[]> {
  const [first] = levelFolders;
  if (!first) return [];
  const { g, levels } = await openLevel(first.id);
  // This first run stays out of the time, which covers only the second.
  await g.run(60);
  const begin = performance.now();
  await g.run(60);
  const minute = performance.now() - begin;
  const left: number[] = [];
  // The remainder wraps around the list: with 40 levels the rounds take 0, 17, 34, 11 and so on. A
  // list whose length is a multiple of 17 would repeat few levels.
  for (let i = 0; i < 25; i++) {
    const { id } = levelFolders[(i * STRIDE) % levelFolders.length] ?? first;
    void levels.open(id);
    await g.until(() => levels.component?.isReady === true);
    await g.run(1);
    levels.close();
    await g.run(1);
    // Counted after closing and one more run. What stays for good is in the first count too, so
    // the difference shows only growth.
    const counts = Object.values(g.game.stage.census()).reduce((sum, count) => sum + count, 0);
    left.push(counts + g.host.sound.playing().length);
  }
  return [
    {
      what: 'things left after 25 levels, beyond those after the first',
      value: (left.at(-1) ?? 0) - (left[0] ?? 0),
      limit: 0,
    },
    { what: 'a simulated minute of a level', value: minute, unit: 'ms' },
  ];
}

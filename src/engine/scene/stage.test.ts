/** The order of a frame and of a component's life, the clocks, and faults that stay where they are. */
import { beforeEach, expect, test } from 'vitest';
import { type TestStage, testStage } from '../testStage.ts';
import { Component } from './Component.ts';
import { Node } from './Node.ts';
import { has, node } from './prefab.ts';

let game: TestStage;
let log: string[];

// Callbacks read `game` and `log` when they run, so a new stage and a new list for each test keep
// the tests apart.
beforeEach(() => {
  game = testStage();
  log = [];
});

/**
 * Writes each step of its life to the shared log as `says`, a space and the step. With an empty
 * `says` the entry starts with that space, which later tests trim away or filter by.
 */
class Teller extends Component {
  says = '';
  private tell(what: string): void {
    log.push(`${this.says} ${what}`);
  }
  override onLoad(): void {
    this.tell('load');
  }
  override onEnable(): void {
    this.tell('enable');
  }
  override start(): void {
    this.tell('start');
  }
  override update(): void {
    this.tell('update');
  }
  override lateUpdate(): void {
    this.tell('late');
  }
  override onDisable(): void {
    this.tell('disable');
  }
  override onDestroy(): void {
    this.tell('destroy');
  }
}
class First extends Teller {
  /**
   * Puts the child before its parent in load, enable, start and the updates, although parents
   * otherwise go first.
   */
  static override order = -1;
}

/** What was told since the last question. */
const news = () => log.splice(0);

test('a component lives through load, enable, start, updates, disable and destroy; parents and low orders first', () => {
  const top = game.put(
    node('top', {}, [has(Teller, { says: 'top' })], node('child', {}, [has(First, { says: 'child' })])),
  );
  // Loading and enabling happen within `put`, and all loads come before the first enable; `start`
  // waits for the next tick.
  expect(news()).toEqual(['child load', 'top load', 'child enable', 'top enable']);
  game.tick();
  expect(news()).toEqual(['child start', 'top start', 'child update', 'top update', 'child late', 'top late']);
  top.active = false;
  game.tick();
  top.active = true;
  game.tick();
  // The order -1 does not count for disabling, where the parent goes first. Coming back brings
  // neither a second load nor a second start.
  expect(news()).toEqual(
    ['disable', 'enable', 'update', 'late'].flatMap((what) =>
      what === 'disable' ? ['top disable', 'child disable'] : [`child ${what}`, `top ${what}`],
    ),
  );
  top.destroy();
  // Disabling and the loss of `isValid` are immediate, but `onDestroy` waits for the next tick.
  expect(news()).toEqual(['top disable', 'child disable']);
  expect(top.isValid).toBe(false);
  game.tick();
  expect(news()).toEqual(['child destroy', 'top destroy']);
});

test('what is hidden or switched off loads when it is first seen, and starts a tick later', () => {
  const top = game.put(node('top', { active: false }, [has(Teller, { says: 'a' })]));
  // The node is active and just the component is off, so it loads without being enabled; 'top' is
  // hidden as a whole and does not even load.
  const off = game.put(node('off', {}, [has(Teller, { says: 'b', enabled: false })])).get(Teller);
  game.tick();
  expect(news()).toEqual(['b load']);
  top.active = true;
  if (off) off.enabled = true;
  expect(news()).toEqual(['a load', 'a enable', 'b enable']);
  game.tick();
  // The updates of the same tick follow the starts, so the first two entries are enough.
  expect(news().slice(0, 2)).toEqual(['a start', 'b start']);
});

test('a node that is moved to another stage or out of the game is disabled, and keeps its life when it moves within', () => {
  const top = game.put(node('top', {}, [has(Teller, { says: 'a' })]));
  const other = game.put(node('other'));
  news();
  other.addChild(top);
  expect(news()).toEqual([]);
  // The new parent is on no stage, so this takes 'top' out of the game. That disables it and lists
  // its id in `gone`, but does not destroy it, as the silent ticks below show.
  new Node('loose').addChild(top);
  expect(news()).toEqual(['a disable']);
  expect([top.stage, game.stage.gone]).toEqual([undefined, [top.id]]);
  game.tick(2);
  expect(news()).toEqual([]);
});

test('one frame: touches, start, update, schedules, tweens, animation, layout, late update', () => {
  const top = game.put(node('top', { size: [100, 100] }, [has(Teller, { says: '' })]));
  const part = top.get(Teller);
  top.on('start', () => log.push('touch'));
  // Schedule and timer are both due at 0 and so equally overdue. The sort keeps the order of ties,
  // and schedules are collected before timers.
  part?.schedule(() => log.push('schedule'), 0, 0);
  top.after(0, () => log.push('timer'));
  top
    .tween()
    .call(() => log.push('tween'))
    .start();
  game.stage.animated.add({ step: () => log.push('animation') });
  top.arranger = { stale: true, arrange: () => log.push('layout') };
  game.stage.watchLayout(top);
  news();
  // Delivered first but with the higher number, so it must run after the one with 1.
  game.stage.deliver(() => log.push('second load'), 2);
  game.stage.deliver(() => log.push('first load'), 1);
  game.touch('start', 0, 0);
  expect(news().map((one) => one.trim())).toEqual([
    'first load',
    'second load',
    'touch',
    'start',
    'update',
    'schedule',
    'timer',
    'tween',
    'animation',
    'layout',
    'late',
  ]);
});

// The numbers are frames after the asking, at 60 ticks a second, so 0.1 s is 6 frames. For 0.01 s
// with 4 repeats, frame 1 runs once and leaves 0.0033 s; frame 2 runs twice and leaves 0.0067 s;
// frame 3 runs twice more and ends it. Repeats count from the time a call was due, not from when
// it ran: after a delay of 0 the next comes at frame 6, not 7.
test.each<[string, (part: Component, run: () => void) => void, number[]]>([
  ['once without a delay', (part, run) => part.scheduleOnce(run), [1]],
  ['once', (part, run) => part.scheduleOnce(run, 0.1), [6]],
  ['every frame', (part, run) => part.schedule(run, 0, 2), [1, 2, 3]],
  ['n repeats run n + 1 times', (part, run) => part.schedule(run, 0.1, 2), [6, 12, 18]],
  ['first after a delay of its own', (part, run) => part.schedule(run, 0.1, 1, 0), [1, 6]],
  ['shorter than a frame', (part, run) => part.schedule(run, 0.01, 4), [1, 2, 2, 3, 3]],
  ['the same function starts anew', (part, run) => [0, 1].map(() => part.scheduleOnce(run, 0.1)), [6]],
])('a schedule %s', (_, ask, expected) => {
  const part = game.put(node('top', {}, [has(Teller)])).get(Teller) as Component;
  const ticks: number[] = [];
  let start = 0;
  // Asks from inside a frame, since a task is not counted down in the frame it was born in; the
  // next tick is therefore frame 1.
  game.stage.deliver(() => {
    start = game.stage.frame;
    ask(part, () => ticks.push(game.stage.frame - start));
  });
  game.tick(40);
  expect(ticks).toEqual(expected);
});

test('a cancel of all schedules spares timers and tweens; the death of the node ends them', () => {
  const top = game.put(node('top', {}, [has(Teller)]));
  const begin = () => {
    top.get(Teller)?.scheduleOnce(() => log.push('schedule'), 0.1);
    top.after(0.1, () => log.push('timer'));
    top
      .tween()
      .to(0.1, { x: 100 })
      .call(() => log.push('tween'))
      .start();
  };
  begin();
  top.get(Teller)?.unscheduleAll();
  news();
  game.run(0.2);
  // Drops the component's own entries, which contain a space, and keeps the single words of the
  // callbacks.
  expect(news().filter((one) => !one.includes(' '))).toEqual(['timer', 'tween']);
  expect(top.x).toBe(100);
  begin();
  // Destroyed before a tick passes, so the schedule, the timer and the tween are all still waiting
  // and must fall silent together.
  top.destroy();
  news();
  game.run(0.2);
  expect(news()).toEqual([' destroy']);
  expect(game.stage.census()).toMatchObject({ nodes: 1, tasks: 0, timers: 0, tweens: 0 });
});

test('stopping the tweens of a node ends the whole chain, also from within', () => {
  const top = game.put(node('top'));
  // The second call stops the very tween it runs in, so whatever is chained after it must not
  // happen.
  const chain = () =>
    top
      .tween()
      .call(() => log.push('first'))
      .call(() => top.stopTweens());
  chain()
    .call(() => log.push('never'))
    .to(0, { x: 5 })
    .start();
  top
    .tween()
    .parallel(
      chain(),
      top.tween().call(() => log.push('never')),
    )
    .start();
  game.tick(3);
  // Both tweens belong to 'top', so the one that runs first stops the other as well, and 'first'
  // is told once.
  expect(news()).toEqual(['first']);
  expect(top.x).toBe(0);
});

test('tweens: steps flow into each other without losing time, and end exactly', () => {
  const top = game.put(node('top', { opacity: 3 }));
  const tween = () => top.tween();
  tween()
    .to(0.51, { opacity: 255 })
    .parallel(tween().by(0.2, { x: 10 }), tween().to(0.4, { y: 7 }))
    .repeat(tween().by(0.1, { angle: 1 }), 3)
    .call(() => log.push('done'))
    .start();
  // The parallel step lasts as long as its longer part, so the chain takes 0.51 + 0.4 + 3 × 0.1 =
  // 1.21 s, or 72.6 ticks. After these 72 it is still running, and the next tick ends it.
  game.run(1.2);
  expect(news()).toEqual([]);
  game.tick();
  expect(news()).toEqual(['done']);
  expect([top.opacity, top.x, top.y, top.angle]).toEqual([255, 10, 7, 3]);
});

test('an exception stays in its callback and is reported with its place', () => {
  class Bad extends Component {
    override update(): void {
      throw new Error('update');
    }
  }
  const fail = (what: string) => () => {
    throw new Error(what);
  };
  const bad = game.put(node('bad', { size: [100, 100] }, [has(Bad)]));
  const good = game.put(node('good', {}, [has(Teller, { says: 'good' })]));
  bad.on('start', fail('touch'));
  bad.after(0, fail('timer'));
  bad.tween().call(fail('tween')).start();
  bad.arranger = { stale: true, arrange: fail('layout') };
  game.stage.watchLayout(bad);
  news();
  game.touch('start', 0, 0);
  // One fault for each phase, in the order of the frame: a throw in one phase does not keep the
  // same node from its later ones.
  expect(game.faults).toEqual([
    'touch @ root/bad (touch start)',
    'update @ root/bad (update)',
    'timer @ root/bad (timer)',
    'tween @ root/bad (move)',
    'layout @ root/bad (layout)',
  ]);
  expect(news()).toEqual(['good start', 'good update', 'good late']);
  expect(good.isValid).toBe(true);
});

test('everything on a destroyed node is harmless', () => {
  const top = game.put(node('top', {}, [has(Teller)], node('child')));
  const part = top.get(Teller);
  top.destroy();
  // Lets the delayed part of the destruction happen, so that the calls below meet a node that is
  // fully gone.
  game.tick();
  top.on('start', () => {});
  top.after(0, () => log.push('late call'));
  top
    .tween()
    .call(() => log.push('late call'))
    .start();
  part?.scheduleOnce(() => log.push('late call'));
  top.active = false;
  top.addChild(new Node());
  top.destroy();
  news();
  game.tick(3);
  expect(news()).toEqual([]);
  expect(part?.isValid).toBe(false);
  expect(game.faults).toEqual([]);
});

test('a resting stage changes nothing, and a change is told once', () => {
  const cells = Array.from({ length: 3000 }, (_, i) => node(`n${i}`, { at: [i, 0], size: [10, 10] }));
  const top = game.put(node('top', {}, ...cells));
  // Empties the list of changed nodes, sets their `changes` back to 0 and gives their keys, so the
  // next question shows just what changed since.
  const take = () => game.stage.dirty.splice(0).map((one) => Object.assign(one, { changes: 0 }).key);
  game.tick();
  expect(take()).toContain('n2999');
  game.tick(60);
  expect(take()).toEqual([]);
  top.children[7]?.setPosition(1, 2);
  top.children[7]?.setPosition(3, 4);
  // Two moves before the list is taken still make one entry.
  expect(take()).toEqual(['n7']);
});

test('where time stands still nothing moves or is called, and all of it goes on afterwards', () => {
  const top = game.put(node('top', {}, node('child')));
  const child = top.child('child') as Node;
  child.after(1, () => log.push('called'));
  child.tween().to(1, { x: 100 }).start();
  // Half of the one second, so both the timer and the tween are under way when time stops.
  game.tick(30);
  const { x } = child;
  top.standsStill = true;
  // Two seconds would be enough to end both. The mark is on the parent, yet it holds the child
  // too.
  game.tick(120);
  expect([child.x, ...news()]).toEqual([x]);
  top.standsStill = false;
  // 30 ticks before the stop and 40 now make 70, past the 60 needed; the 120 in between must not
  // count.
  game.tick(40);
  expect([child.x, ...news()]).toEqual([100, 'called']);
});

/** Impatient fingers: everything is tapped and dragged as fast as frames come. Afterwards the level can still be won, or has ended once. */
import type { LevelContract, Move } from '../../common/contract.ts';
import { doubleFingerScaleCtl } from '../../common/hands/doubleFingerScaleCtl.ts';
import { seeded, shuffle } from '../../engine/core/random.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { nameOfMove, reasonOf } from '../Driver.ts';
import type { Played, PlayedLevel } from '../play.ts';

/** Seconds that may still be shown when nothing is left to do. */
const EPILOGUE = 60;
/** Times that the solution is gone through again: a thing may lie under another that leaves later. */
const ROUNDS = 4;

/** Plays wildly after the first moves of a solution, then to the end; answers what has gone wrong. */
export async function playWildly(played: PlayedLevel, win: readonly Move[], begun: number): Promise<string[]> {
  const { g, levels } = played;
  await g.play(win.slice(0, begun), () => levels.level).catch(() => {});
  await rush(g, levels.level, 160);
  await g.run(5);
  zoomOut(levels.level);
  const stuck = await finish(played, win);
  const hasEnded = () => g.events('won').length + g.events('lost').length > 0;
  for (let waited = 0; !stuck && waited < EPILOGUE && !hasEnded(); waited += 0.5) await g.run(0.5);
  await g.run(12);
  const faults = [...g.errors.map((line) => line.split('\n')[0] ?? '')];
  const ends = g.events('won').length + g.events('lost').length;
  if (ends > 1) faults.push(`ends ${ends} times`);
  if (!ends) faults.push(`cannot be won any more: ${stuck || 'nothing is left to do'}`);
  levels.close();
  await g.run(0.5);
  const left = Object.entries({ ...g.game.stage.census(), sounds: g.host.sound.playing().length }).filter(
    ([what, count]) => LEFT.includes(what) && count > 0,
  );
  if (left.length) faults.push(`leaves behind: ${left.map(([what, count]) => `${count} ${what}`).join(', ')}`);
  return faults;
}

/** What a level may not leave behind. */
const LEFT = ['components', 'tasks', 'tweens', 'timers', 'touches', 'sounds'];

/** Taps and drags on everything that can be seen, two fingers at a time. */
async function rush(g: Played, level: Node | undefined, strokes: number): Promise<void> {
  const chance = seeded(7);
  const { stage } = g.game;
  for (let i = 0; i < strokes && level?.isValid; i++) {
    const things: Node[] = [];
    level.walk((node) => {
      const isThing = node.listeners.size > 0 || (node.width > 30 && node.width < 400);
      if (isThing && node.activeInTree) things.push(node);
    });
    const [one, two = one] = shuffle(things, chance);
    if (!one || !two) return;
    const from = one.toWorld();
    const to = chance() < 0.5 ? from : two.toWorld();
    const id = 100 + (i % 2);
    stage.touch.push({ id, phase: 'start', ...from });
    await g.run(1 / 60);
    stage.touch.push({ id, phase: 'move', ...to });
    if (chance() < 0.8) stage.touch.push({ id, phase: chance() < 0.9 ? 'end' : 'cancel', ...to });
  }
  for (const id of [100, 101]) stage.touch.push({ id, phase: 'end', x: 0, y: 0 });
}

/** Makes every move of the solution that can still be made, until the level has ended; answers the last one that could not. */
async function finish({ g, levels }: PlayedLevel, win: readonly Move[]): Promise<string> {
  const hasEnded = () => g.events('decided').length > 0;
  let stuck = '';
  for (let round = 0; round < ROUNDS && !hasEnded(); round++) {
    stuck = '';
    for (const move of win) {
      if (hasEnded()) return '';
      await bringIntoView(g, move);
      await g
        .move(move, () => levels.level)
        .catch((error: unknown) => {
          stuck = `${nameOfMove(move)}: ${reasonOf(error)}`;
        });
      await g.run(0.3);
    }
    await g.run(5);
    useTools(levels.component);
  }
  return hasEnded() ? '' : stuck;
}

/** The tools of the button bar, where the level has them. */
function useTools(level: LevelContract | undefined): void {
  if (level?.func_checkaddSlot?.()) level.func_addSlot?.();
  if (level?.func_checkputout?.()) level.func_putout?.();
}

/** A player would move the picture until the thing is in its window. */
async function bringIntoView(g: Played, move: Move): Promise<void> {
  const node = 'on' in move ? g.node(move.on) : undefined;
  for (let at = node?.parent; at && node?.activeInTree; at = at.parent) {
    const zoom = at.get(doubleFingerScaleCtl);
    if (!zoom) continue;
    zoom.reveal(node);
    await g.run(0.5);
  }
}

/** Nobody looks for things in a picture that fills the screen three times. */
function zoomOut(level: Node | undefined): void {
  level?.walk((node) => {
    const zoom = node.get(doubleFingerScaleCtl);
    if (zoom?.map) zoom.map.scale = zoom.defaultScaling;
    zoom?.map?.setPosition(0, 0);
  });
}

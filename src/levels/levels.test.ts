/** What every level has to hold, from its own data: it is won by its solution, and survives impatient fingers. */
import { expect, test } from 'vitest';
import { seeded, shuffle } from '../engine/core/random.ts';
import type { Node } from '../engine/scene/Node.ts';
import { levelFolders, playMoves, solutionOf } from '../testing/levels.ts';
import { openLevel, type Played } from '../testing/play.ts';

for (const folder of levelFolders) {
  const name = `${folder.family}/${folder.id}`;

  test(`${name} is won by its solution, and lost by its losing moves`, async () => {
    const { win, lose } = await solutionOf(folder);
    const { g, won, shown, lost } = await playMoves(folder, win);
    expect(g.complaints).toEqual([]);
    expect({ won, shown, lost }).toEqual({ won: 1, shown: 1, lost: 0 });
    for (const moves of lose ?? []) {
      const other = await playMoves(folder, moves);
      expect(other.g.complaints).toEqual([]);
      expect({ won: other.won, lost: other.lost }).toEqual({ won: 0, lost: 1 });
    }
  });

  test(`${name} survives fast fingers, and leaves nothing behind`, async () => {
    const { g, levels } = await openLevel(folder.id);
    const empty = () => ({ ...g.game.stage.census(), playing: g.host.sound.playing().length });
    await rush(g, levels.level, 240);
    await g.run(15);
    expect(g.errors).toEqual([]);
    expect(g.events('won').length + g.events('lost').length).toBeLessThanOrEqual(1);
    levels.close();
    await g.run(0.5);
    expect(empty()).toMatchObject({ components: 0, tasks: 0, tweens: 0, timers: 0, touches: 0, playing: 0 });
  });
}

/** Taps and drags on everything that can be seen, as fast as frames come, two fingers at a time. */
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

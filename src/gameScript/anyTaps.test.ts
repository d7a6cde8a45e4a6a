/** Somebody who taps and swipes without looking, for a quarter of an hour. */
import { expect, test } from 'vitest';
import { seeded } from '../engine/core/random.ts';
import { Popup, Scene } from '../framework/services.ts';
import type { Played } from '../testing/play.ts';
import { atList, stage } from '../testing/road.ts';

const MINUTES = 15;

async function anyGesture(g: Played, chance: () => number): Promise<void> {
  const place = (size: number) => (chance() - 0.5) * size;
  const [x, y] = [place(750), place(1334)];
  const [dx, dy] = chance() < 0.25 ? [place(500), place(700)] : [0, 0];
  const id = chance() < 0.5 ? 1 : 2;
  const { touch } = g.game.stage;
  touch.push({ id, phase: 'start', x, y });
  for (const share of [0.3, 0.6, 1]) {
    await g.run(0.03);
    touch.push({ id, phase: 'move', x: x + dx * share, y: y + dy * share });
  }
  touch.push({ id, phase: chance() < 0.05 ? 'cancel' : 'end', x: x + dx, y: y + dy });
  await g.run(chance() < 0.1 ? 1.5 : 0.15);
}

test.each([1, 2, 3])('any taps lead on, and break nothing: %i', async (seed) => {
  const g = await atList({ remote: { isTerror: seed % 2 } });
  const chance = seeded(seed);
  const places = new Set<string>();
  const stages = new Set<unknown>();
  for (const end = g.game.stage.time + MINUTES * 60; g.game.stage.time < end; ) {
    await anyGesture(g, chance);
    places.add(Popup.names.at(-1) ?? Scene.getCurrentScene());
    stages.add(stage());
  }
  expect(g.complaints).toEqual([]);
  expect([...places]).toEqual(expect.arrayContaining(['StageSelect', 'Game', 'Win', 'Pause', 'Tip']));
  expect(stages.size).toBeGreaterThan(2);
});

/** Somebody who taps and swipes without looking, for a quarter of an hour. */
import { expect, test, vi } from 'vitest';
import { seeded } from '../engine/core/random.ts';
import { Button } from '../engine/parts/Button.ts';
import type { Node } from '../engine/scene/Node.ts';
import { Platform, Popup, Scene } from '../framework/services.ts';
import type { Played } from '../testing/play.ts';
import { atList, stage } from '../testing/road.ts';

/**
 * Plays the game with seeded random input for fifteen minutes of stage time and checks that it
 * neither gets stuck nor complains. The tests start from the stage list, loop until the stage
 * clock passes the end, and collect the screens or stages met on the way. The same chance source
 * picks the touches and the failures of the host, in order of use, so an added or removed draw
 * changes everything after it.
 */
const MINUTES = 15;
vi.setConfig({ testTimeout: 120_000 });

/**
 * Coordinates are centred: a draw of 0.9 gives x = 0.4 * 750 = 300. A quarter of the gestures are
 * swipes; the rest keep dx and dy at 0 and send their moves on the spot. With its pauses a gesture
 * takes about 0.375 seconds on average, so a test makes roughly 2400 of them.
 */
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

/** Answers come late, or not at all. */
function badNetwork(g: Played, chance: () => number): void {
  const { assets } = g.host;
  // The wait runs on the stage's clock, so it passes only while the test runs the game.
  const late = () => new Promise<void>((resolve) => g.game.stage.root.after(chance() * 6, resolve));
  const lossy =
    <Asked extends unknown[], Answer>(ask: (...asked: Asked) => Promise<Answer>) =>
    async (...asked: Asked): Promise<Answer> => {
      // One draw decides both delay and loss: 0.1 waits and then fails, 0.3 waits and then asks,
      // 0.7 asks at once. A loss therefore always comes late.
      const luck = chance();
      if (luck < 0.5) await late();
      if (luck < 0.15) throw new Error('lost on the way');
      return ask(...asked);
    };
  assets.pictures = lossy(assets.pictures);
  assets.json = lossy(assets.json);
}

test.each([1, 2])('any taps on a bad network leave a way back: %i', async (seed) => {
  const g = await atList();
  const chance = seeded(seed + 10);
  // Taken before badNetwork replaces them, so that the way back can be tried on a sound network.
  const { pictures, json } = g.host.assets;
  badNetwork(g, chance);
  const stages = new Set<unknown>();
  for (const end = g.game.stage.time + MINUTES * 60; g.game.stage.time < end; ) {
    await anyGesture(g, chance);
    stages.add(stage());
  }
  expect(stages.size).toBeGreaterThan(2);
  Object.assign(g.host.assets, { pictures, json });
  // Longer than the longest delay of six seconds, so answers still under way arrive before the
  // popups are closed.
  await g.run(8);
  Popup.hideAll();
  await g.run(1);
  if (Scene.getCurrentScene() === 'Game') {
    await g.tap('backBtn');
    await g.run(0.6);
    await g.tap('leaveBtn');
  }
  await g.until(() => Scene.getCurrentScene() !== 'Game' && !Scene.isBusy, 10, 'the way back');
  // the network's own losses are told, and no others
  expect(g.errors.filter((text) => !text.endsWith('lost on the way'))).toEqual([]);
});

test.each([1, 2, 3])('any taps lead on, and break nothing: %i', async (seed) => {
  // Seeds 1 and 3 switch the horror warning on, seed 2 leaves it off.
  const g = await atList({ remote: { isTerror: seed % 2 } });
  const chance = seeded(seed);
  const places = new Set<string>();
  const stages = new Set<unknown>();
  for (const end = g.game.stage.time + MINUTES * 60; g.game.stage.time < end; ) {
    await anyGesture(g, chance);
    // The topmost popup counts as the place; the scene does only when no popup is open.
    places.add(Popup.names.at(-1) ?? Scene.getCurrentScene());
    stages.add(stage());
  }
  expect(g.complaints).toEqual([]);
  expect([...places]).toEqual(expect.arrayContaining(['StageSelect', 'Game', 'Win', 'Pause', 'Tip']));
  expect(stages.size).toBeGreaterThan(2);
});

/** Everything that an operator can switch on. */
const ALL_ON = {
  ...{ TiLi: 30, WuxianTiLi: 1, ugc: 1, ugcad: 1, Sidebar: 1, isbanner: 1, fullScreenAd: 1, isTerror: 1 },
  ...{
    LimitedLevel: [-21886, -21768],
    HotLevel: [-21768],
    evaluatelv: [2],
    keyVideo: 1,
    FriendHelp: 1,
    UALboxtimer: 5,
  },
  ...{ ReturnTheme: 1, ReturnThemeList: [1, 2], UnlockThemeList: [3, 4], UnlockThemeMainLv: [1, 2] },
  ...{ freekeylv: 1, freekeychance: 50 },
};

test.each(['TT', 'ANDROID', 'VOZE', 'IOS_HAIWAI'])(
  'any buttons lead on while videos come late or never, and no popup lies over itself: %s',
  async (edition) => {
    const g = await atList({ globals: { edition }, remote: ALL_ON });
    const chance = seeded(7);
    // One video in ten is never answered. Half of the others answer after 0.1 seconds, the rest
    // within twelve, which can be later than VideoDesk is willing to wait.
    Platform.instance.showRewardAds = (done) => {
      if (chance() < 0.1) return;
      const code = chance() < 0.6 ? 0 : 1;
      g.game.stage.root.after(chance() < 0.5 ? 0.1 : chance() * 12, () => done(code));
    };
    Scene.loadScene('Main');
    await g.run(2);
    const places = new Set<string>();
    for (const end = g.game.stage.time + MINUTES * 60; g.game.stage.time < end; ) {
      const buttons: Node[] = [];
      g.game.stage.root.walk((node) => {
        if (node.activeInTree && (node.get(Button) || /^card\d/.test(node.name))) buttons.push(node);
      });
      // Without buttons the index finds nothing and no tap is made, but time still runs on and the
      // loop ends.
      const place = buttons[Math.floor(chance() * buttons.length)]?.toWorld();
      // one tap or two
      for (let taps = chance() < 0.3 ? 2 : 1; place && taps > 0; taps--) {
        // The place was read before the first tap, so a second one may hit whatever the first has
        // opened.
        g.game.stage.touch.push({ id: 1, phase: 'start', ...place });
        await g.run(0.03);
        g.game.stage.touch.push({ id: 1, phase: 'end', ...place });
      }
      await g.run(chance() < 0.2 ? 2 : 0.3);
      // an answer that was paid for lies over a tip that was opened again meanwhile
      const open = Popup.names.filter((name) => name !== 'Tip');
      // The set drops repeats, so the two lists differ as soon as one name is open twice.
      expect(open).toEqual([...new Set(open)]);
      places.add(Popup.names.at(-1) ?? Scene.getCurrentScene());
    }
    expect(g.complaints).toEqual([]);
    expect(places.size).toBeGreaterThan(8);
  },
);

/** A player's walk through the screens of the built page, and the first screens of editions that ask before they let in. */
import { expect, test } from 'vitest';
import { appears, pass, tap } from './fingers.ts';
import { COARSE, type OpenPage, useBrowser } from './page.ts';

const open = useBrowser();

interface Offered {
  game: { services: { channel: { emit(event: string): void } } };
  seer: { node(path: string): Found | undefined };
}
interface Found {
  name: string;
  activeInTree: boolean;
  children: readonly Found[];
  find(name: string): Found | undefined;
}

/** Rows of a list bear one name: gives the nth that is shown its own. */
const nameRow = (page: OpenPage, nth: number, name: string): Promise<void> =>
  page.evaluate(
    ([place, called]) => {
      const list = (globalThis as unknown as Offered).seer.node('scroll')?.find('content');
      const row = list?.children.filter(({ activeInTree }) => activeInTree)[place];
      if (!row) throw new Error('no such row');
      row.name = called;
    },
    [nth, name] as const,
  );

test.concurrent('from the list to the menu, into a theme, by an offer into its next level, and back to the menu', async () => {
  const page = await open('?driver', COARSE);
  await appears(page, 'card0/title');
  await pass(page, 1);
  await tap(page, 'backBtn');
  await appears(page, 'allBtn/2');
  // The way here has to be over before the next one begins.
  await pass(page, 1);
  await tap(page, 'allBtn/2');
  await appears(page, 'banner/name');
  await pass(page, 0.6);
  await nameRow(page, 1, 'secondRow');
  await tap(page, 'secondRow');
  await tap(page, 'VideoUnlock/yesBtn');
  await appears(page, 'Game/taskStrip');
  await pass(page, 3);
  await page.evaluate(() => (globalThis as unknown as Offered).game.services.channel.emit('game_success2'));
  await tap(page, 'Win/nextBtn');
  await pass(page, 3);
  await tap(page, 'Game/backBtn');
  await tap(page, 'leaveBtn');
  await appears(page, 'card0/title');
  expect(page.errors).toEqual([]);
});

test.concurrent.each([
  [
    'a phone whose maker signs players in',
    `globalThis.runtime = 'android'; globalThis.native = { call: () => 'huawei' }`,
    'Login/yesBtn',
  ],
  ['a mini game that asks for consent', `globalThis.runtime = 'huawei-game'`, 'PrivacyPolicy/yesBtn'],
])('%s shows that first', async (_, before, first) => {
  const page = await open('?driver', COARSE, before);
  await appears(page, first);
  expect(page.errors).toEqual([]);
});

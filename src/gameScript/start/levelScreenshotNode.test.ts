/** A batch of level pictures, from the chosen file to the archive. */
import { expect, test } from 'vitest';
import type { Snapshot } from '../../engine/host.ts';
import { game } from '../../framework/services.ts';
import { crc32, zip } from '../../framework/utils/zip.ts';
import { atList, enter, rows } from '../../testing/road.ts';

/** What stands in an archive's own list, each entry read from where the list says. */
function unzip(archive: Uint8Array): Record<string, string> {
  // The offset matters when the archive is a view into a larger buffer.
  const view = new DataView(archive.buffer, archive.byteOffset, archive.length);
  const text = (at: number, length: number) => new TextDecoder().decode(archive.subarray(at, at + length));
  // The closing record takes 22 bytes when the archive has no comment, so it can be found from the
  // back.
  const end = archive.length - 22;
  expect(view.getUint32(end, true)).toBe(0x06054b50);
  const entries: Record<string, string> = {};
  let at = view.getUint32(end + 16, true);
  for (let i = view.getUint16(end + 10, true); i > 0; i--) {
    const [size, length] = [view.getUint32(at + 24, true), view.getUint16(at + 28, true)];
    const head = view.getUint32(at + 42, true);
    // The data follows a fixed head of 30 bytes, the name and the extra field, whose lengths are
    // read from this head and not from the list. Taking size bytes as they stand works only for
    // entries stored without compression.
    const start = head + 30 + view.getUint16(head + 26, true) + view.getUint16(head + 28, true);
    const data = archive.subarray(start, start + size);
    expect(view.getUint32(at + 16, true)).toBe(crc32(data));
    entries[text(at + 46, length)] = new TextDecoder().decode(data);
    // Steps over the name alone, so entries in the list must carry no extra field or comment.
    at += 46 + length;
  }
  return entries;
}

test('an archive holds its files under their names', () => {
  // The well-known check value of CRC-32 for these nine digits.
  expect(crc32(new TextEncoder().encode('123456789'))).toBe(0xcbf43926);
  // The first name has 6 characters but 10 bytes in UTF-8, so a length counted in characters would
  // fail; the empty file covers a size of 0.
  const files = { '关卡.jpg': 'a', leer: '', b: 'bc' };
  const entries = Object.entries(files).map(([name, text]) => ({ name, data: new TextEncoder().encode(text) }));
  expect(unzip(zip(entries))).toEqual(files);
  expect(unzip(zip([]))).toEqual({});
});

test('a batch takes a picture of each stage, passes over unknown ones, and gives the bar back', async () => {
  const g = await atList();
  await enter(g);
  const saved: [string, Uint8Array][] = [];
  const { system, view } = g.host;
  system.saveFile = (name, data) => void saved.push([name, data]);
  const picture = { png: async () => new Uint8Array([1, 2]), release: () => {} } as Partial<Snapshot> as Snapshot;
  view.snapshot = () => picture;
  const [, second, third] = (await rows()).map(({ stageID }) => Number(stageID));
  const start = async (file: string) => {
    system.openFile = async () => file;
    game.globals.levelScreenshot?.showUi();
    await g.run(0.1);
    await g.tap('screenshotBtn');
    await g.run(0.3);
  };
  // Valid JSON, but not a list, so no batch may start.
  await start('"all of them"');
  expect([saved.length, game.globals.levelScreenshot?._isScreenshot]).toEqual([0, false]);
  // -1 passes as a whole number and is asked for, but no level comes; the batch moves on after 15
  // seconds. The stage written as text must be taken like a number.
  await start(JSON.stringify([second, -1, String(third)]));
  expect(game.globals.levelScreenshot?._isScreenshot).toBe(true);
  await g.until(() => saved.length > 0, 40, 'the archive');
  const [[name, archive] = ['', new Uint8Array()]] = saved;
  expect(name).toMatch(/^关卡截图-\d{4}-\d{1,2}-\d{1,2}\.zip$/);
  expect(Object.keys(unzip(archive))).toEqual([`0-2_(${second}).jpg`, `0-3_(${third}).jpg`]);
  // The bar is made invisible for the pictures, and saving the archive has to undo that.
  expect(g.node('BottomBar')?.opacity).toBe(255);
});

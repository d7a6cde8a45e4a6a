/** Writes zip archives whose entries are stored as they are. */

export interface ZipEntry {
  name: string;
  data: Uint8Array;
}

/** Names are written as UTF-8. */
const UTF8 = 0x0800;
/** 1 January 1980, the first day that the format knows. */
const DAY = 0x0021;

/**
 * The remainder of each byte value after eight shifts, low bit first, so that `crc32` needs one
 * lookup per byte.
 */
const CRC = Uint32Array.from({ length: 256 }, (_, byte) => {
  let crc = byte;
  for (let bit = 0; bit < 8; bit++) crc = crc & 1 ? 0xedb88320 ^ (crc >>> 1) : crc >>> 1;
  return crc;
});

export function crc32(data: Uint8Array): number {
  let crc = 0xffffffff;
  for (const byte of data) crc = (CRC[(crc ^ byte) & 0xff] ?? 0) ^ (crc >>> 8);
  // `^` gives a signed number; `>>> 0` makes it unsigned. Empty data gives 0.
  return (crc ^ 0xffffffff) >>> 0;
}

/** Numbers of two bytes, and of four for those in a list of one. */
function record(...fields: (number | [number])[]): Uint8Array {
  const bytes: number[] = [];
  for (const field of fields) {
    const [value, size] = typeof field === 'number' ? [field, 2] : [field[0], 4];
    // Low byte first, as the format wants: 0x0800 becomes 00 08.
    for (let i = 0; i < size; i++) bytes.push((value >>> (8 * i)) & 0xff);
  }
  return Uint8Array.from(bytes);
}

export function zip(entries: readonly ZipEntry[]): Uint8Array {
  const files: Uint8Array[] = [];
  const list: Uint8Array[] = [];
  let offset = 0;
  for (const { name, data } of entries) {
    const title = new TextEncoder().encode(name);
    // Both headers of an entry share these fields. The size stands twice because stored data is as
    // long as the original, and the name counts in bytes, not characters.
    const about = [UTF8, 0, 0, DAY, [crc32(data)], [data.length], [data.length], title.length, 0] as (
      | number
      | [number]
    )[];
    const head = record([0x04034b50], 20, ...about);
    files.push(head, title, data);
    // Needs `offset` before it grows: it points to this entry's own header.
    list.push(record([0x02014b50], 20, 20, ...about, 0, 0, 0, [0], [offset]), title);
    // A name of 1 byte with 3 bytes of data moves it by 30 + 1 + 3 = 34.
    offset += head.length + title.length + data.length;
  }
  const size = list.reduce((sum, part) => sum + part.length, 0);
  // `offset` has now passed all files, which is where the list begins.
  const end = record([0x06054b50], 0, 0, entries.length, entries.length, [size], [offset], 0);
  return joined([...files, ...list, end]);
}

function joined(parts: readonly Uint8Array[]): Uint8Array {
  const all = new Uint8Array(parts.reduce((sum, part) => sum + part.length, 0));
  let at = 0;
  for (const part of parts) {
    all.set(part, at);
    at += part.length;
  }
  return all;
}

/** Loads the game's own fonts: the first cut before anything is written, the others when a text needs them. */
import { Lost } from '../engine/host.ts';
import { ask, askJson } from './ask.ts';

/** Milliseconds for which the first texts wait for their font; then the system's serves until it is there. */
const PATIENCE = 6000;

/** A font file as `fonts.json` lists it. */
export interface FontCut {
  family: string;
  weight: number;
  /** File name beside the list. */
  file: string;
  cut: string;
  /** The characters in it, as a `unicode-range`. */
  ranges: string;
}

interface Face {
  readonly of: FontCut;
  readonly address: string;
  /** Worked out when a text may need it. */
  characters?: ReadonlySet<number>;
  isAsked: boolean;
}

export class Fonts {
  /** Called when a font has arrived that some text was waiting for. */
  onArrival: (() => void) | undefined;
  private isListed = false;
  /** Faces that have not arrived yet. */
  private lacking: Face[] = [];
  /** Characters that have arrived, by weight: what consists of them needs no look through all that is lacking. */
  private readonly there = new Map<number, Set<number>>();

  /** Reads the list below `root` and loads the cut `first`; without them the system's fonts serve. */
  async load(root: string, first: string, warn: (text: string) => void): Promise<void> {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const enough = new Promise<void>((resolve) => {
      timer = setTimeout(resolve, PATIENCE);
    });
    await Promise.race([this.bringFirst(root, first, warn), enough]);
    clearTimeout(timer);
  }

  private async bringFirst(root: string, first: string, warn: (text: string) => void): Promise<void> {
    try {
      const cuts = await askJson<FontCut[]>(`${root}fonts/fonts.json`);
      this.lacking = cuts.map((of) => ({ of, address: `${root}fonts/${of.file}`, isAsked: false }));
    } catch (reason) {
      warn(`the game's fonts did not load: ${reason}`);
    }
    this.isListed = true;
    await Promise.all(this.lacking.filter(({ of }) => of.cut === first).map((face) => this.bring(face, warn)));
  }

  /** Whether a text can be written as it should look; asks for what it lacks. */
  has(text: string, weight: number): boolean {
    if (!this.isListed) return false;
    if (!this.lacking.length || consists(text, this.there.get(weight))) return true;
    let complete = true;
    for (const face of this.lacking) {
      if (face.of.weight !== weight || !uses(text, charactersOf(face))) continue;
      complete = false;
      if (!face.isAsked) void this.bring(face);
    }
    return complete;
  }

  private async bring(face: Face, warn?: (text: string) => void): Promise<void> {
    face.isAsked = true;
    const { family, weight, ranges } = face.of;
    try {
      const { bytes } = await ask(face.address);
      const font = new FontFace(family, bytes, { weight: String(weight), unicodeRange: ranges });
      // only now: browsers look through all fonts of a page for every new size of text
      document.fonts.add(font);
      await font.load();
    } catch (reason) {
      warn?.(`a font did not load: ${reason}`);
      // the next text that needs it asks again
      face.isAsked = !(reason instanceof Lost);
      if (!face.isAsked) return;
    }
    this.lacking = this.lacking.filter((other) => other !== face);
    const known = this.there.get(weight) ?? new Set();
    this.there.set(weight, known);
    for (const code of charactersOf(face)) known.add(code);
    this.onArrival?.();
  }
}

const consists = (text: string, characters: ReadonlySet<number> | undefined): boolean =>
  characters !== undefined && [...text].every((character) => characters.has(character.codePointAt(0) ?? 0));

function uses(text: string, characters: ReadonlySet<number>): boolean {
  for (const character of text) if (characters.has(character.codePointAt(0) ?? 0)) return true;
  return false;
}

function charactersOf(face: Face): ReadonlySet<number> {
  face.characters ??= charactersIn(face.of.ranges);
  return face.characters;
}

/** The code points of 'U+20-7E,U+A0'. */
function charactersIn(ranges: string): Set<number> {
  const codes = new Set<number>();
  for (const range of ranges.split(',')) {
    const [from = 0, to = from] = range
      .trim()
      .slice(2)
      .split('-')
      .map((code) => Number.parseInt(code, 16));
    for (let code = from; code <= to; code++) codes.add(code);
  }
  return codes;
}

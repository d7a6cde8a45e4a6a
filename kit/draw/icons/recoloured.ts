/** Gives a coloured icon another colour: its main colour and the tones of it change, ink and everything else stay. */
import { mix, shade } from '../colour.ts';
import { measure } from './measure.ts';

interface Tone {
  hue: number;
  saturation: number;
  lightness: number;
}

const HEX = /#(?:[0-9a-f]{6}|[0-9a-f]{3})\b/gi;
/** Darker than this is line, not colour. */
const INKY = 0.2;

const long = (colour: string): string =>
  colour.length === 4 ? `#${[...colour.slice(1)].map((digit) => digit + digit).join('')}` : colour;

function toneOf(colour: string): Tone {
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map((i) => Number.parseInt(long(colour).slice(i, i + 2), 16) / 255);
  const [high, low] = [Math.max(r, g, b), Math.min(r, g, b)];
  const [lightness, span] = [(high + low) / 2, high - low];
  const sector = high === r ? ((g - b) / span + 6) % 6 : high === g ? (b - r) / span + 2 : (r - g) / span + 4;
  return { hue: span ? sector * 60 : 0, saturation: span, lightness };
}

/** The colour of the largest part; a gradient counts as its first stop. */
function mainOf(body: string): Tone | undefined {
  let largest = 0;
  let main: Tone | undefined;
  for (const [tag, paint = ''] of body.matchAll(/<(?:path|circle|ellipse)\b[^>]*\bfill="([^"]+)"[^>]*>/g)) {
    const id = /url\(#([^)]+)\)/.exec(paint)?.[1];
    const colour = id ? new RegExp(`id="${id}".*?(#[0-9a-fA-F]{3,6})`, 's').exec(body)?.[1] : paint;
    if (!colour?.startsWith('#')) continue;
    const tone = toneOf(colour);
    const { width, height } = measure(tag);
    if (tone.lightness < INKY || width * height <= largest) continue;
    largest = width * height;
    main = tone;
  }
  return main;
}

const GREY = 0.12;
/** White things stay white in their folds. */
const LINEN = '#B3ABD2';

function isKin(tone: Tone, main: Tone): boolean {
  if (tone.lightness < INKY) return false;
  if (main.saturation < GREY) return tone.saturation < GREY;
  const apart = Math.abs(tone.hue - main.hue);
  return tone.saturation >= GREY && Math.min(apart, 360 - apart) < 42;
}

export function recoloured(body: string, tint: string): string {
  const main = mainOf(body);
  if (!main) return body;
  const isWhite = toneOf(tint).lightness > 0.9;
  return body.replace(HEX, (colour) => {
    const tone = toneOf(colour);
    if (!isKin(tone, main)) return colour;
    const lighter = tone.lightness - main.lightness;
    if (lighter >= 0) return mix(long(tint), '#FFFFFF', Math.min(0.8, lighter * 1.6));
    return isWhite ? mix(long(tint), LINEN, Math.min(1, -lighter * 2.2)) : shade(tint, Math.min(0.6, -lighter * 1.5));
  });
}

/**
 * Who looks over the upper edge of a popup. Each picture ends 20 below that edge, behind the panel:
 * a node there with its anchor at (0.5, 0) puts the guests in their place.
 */
import { LOOKS } from '../cast/index.ts';
import { C, HAIR, INK } from '../draw/colour.ts';
import { at, clipTo, framed, stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { cel, ellipse, fill, rod, roundRect } from '../draw/shape.ts';
import { bust, type PersonOptions } from '../people/index.ts';
import type { PictureRecipe } from '../recipes.ts';

/** How much of a guest shows below the shoulders; the ribbon covers half of that. */
const BELOW = 86;
const SIZE = 1.05;

/** One guest in the middle, two at a distance from it; the middle stays in the middle. */
function guests(all: readonly PersonOptions[], apart = 150): Drawing {
  const drawn = stack(all.map((who, i) => at(bust(who, BELOW), (i * 2 - all.length + 1) * apart, 0, { scale: SIZE })));
  const half = Math.max(-drawn.x, drawn.x + drawn.width);
  return framed(drawn, -half, drawn.y, 2 * half, drawn.height);
}

/** The head of a friend in a round frame, 92 across. */
function friend(who: PersonOptions): Drawing {
  const disc = ellipse(0, 0, 41);
  const head = bust({ ...who, mood: 'laugh' }, 20);
  const face = at(head, 0, 40, { scale: 0.56 });
  return framed(stack(fill(ellipse(0, 0, 46), INK), fill(disc, '#FFF6E3'), clipTo(face, disc)), -46, -46, 92, 92);
}

/** Headphones around a head of this size. */
function headphones(): Drawing {
  const band = 'M-70,14C-84,-108 84,-108 70,14';
  const ears = [-1, 1].map((side) => cel(roundRect(side * 70 - 16, -12, 32, 60, 16), C.red, { shift: [-4, -4] }));
  return stack(rod(band, C.red, 15, { line: 5 }), ears);
}

const { xuKe, chengNuo, chengGuo, grandma, grandpa, boss, rider, teacher, duanAn, jiaHao, zhongLi, heManyi } = LOOKS;
const listener = guests([{ ...chengNuo, colour: C.purple, mood: 'happy', pose: 'hips' }]);

export const guestPictures: Record<string, PictureRecipe> = {
  'guest-pause': guests([{ ...xuKe, mood: 'cry', pose: 'up' }]),
  'guest-time-end': guests([
    { ...chengNuo, mood: 'shock', pose: 'up' },
    { ...xuKe, mood: 'scared', pose: 'up' },
  ]),
  'guest-extend': guests([{ ...chengGuo, mood: 'laugh', pose: 'cheer' }]),
  'guest-tip': guests([{ ...duanAn, mood: 'wink', pose: 'hips' }]),
  'guest-answer': guests([{ ...teacher, mood: 'happy', pose: 'hips' }]),
  'guest-skip': guests([{ ...jiaHao, mood: 'smug', pose: 'hips' }]),
  'guest-unlock': guests([{ ...rider, mood: 'love', pose: 'cheer' }]),
  'guest-limit-time': guests([
    { ...zhongLi, mood: 'laugh', pose: 'up' },
    { ...chengNuo, colour: C.blue, mood: 'happy', pose: 'up' },
  ]),
  'guest-power': guests([{ ...chengNuo, outfit: 'pyjamas', mood: 'dizzy', pose: 'hips' }]),
  'guest-infinite': guests([{ ...zhongLi, mood: 'laugh', pose: 'cheer' }]),
  'guest-shop': guests([{ ...grandma, mood: 'wink', pose: 'hips' }]),
  'guest-settings': stack(listener, at(headphones(), 0, listener.y + 98, { scale: SIZE })),
  'guest-theme': guests(
    [
      { ...heManyi, mood: 'love', pose: 'up' },
      { ...grandpa, mood: 'laugh', pose: 'up' },
    ],
    190,
  ),
  'guest-theme-locked': guests([
    { sex: 'f', hair: 'bob', outfit: 'nurse', wears: ['nurse'], mood: 'scared', pose: 'up' },
  ]),
  'guest-create': guests([{ ...jiaHao, outfit: 'tee', colour: C.orange, mood: 'wink', pose: 'up' }]),
  'guest-comment': guests([
    { ...chengNuo, mood: 'love', pose: 'hold' },
    { ...xuKe, mood: 'happy', pose: 'up' },
  ]),
  'guest-coins': guests([{ ...boss, mood: 'smug', pose: 'hips' }]),
  'guest-limited': guests([{ ...heManyi, hair: 'curly', skin: 'brown', colour: C.yellow, mood: 'happy', pose: 'up' }]),
  'guest-next-day': guests([
    { ...chengGuo, mood: 'love', pose: 'cheer' },
    { ...rider, mood: 'laugh', pose: 'up' },
  ]),
  'guest-sidebar': guests([{ ...zhongLi, mood: 'wink', pose: 'point' }]),
  'guest-all-unlocked': guests([{ ...xuKe, hair: 'wavy', hairColour: HAIR.chestnut, mood: 'happy', pose: 'cheer' }]),
  'guest-help': guests([{ ...chengGuo, mood: 'cry', pose: 'cover' }]),
  'friend-0': friend(duanAn),
  'friend-1': friend(zhongLi),
  'friend-2': friend(teacher),
  'guest-login': guests([{ ...xuKe, hair: 'tail', colour: C.orange, mood: 'happy', pose: 'wave' }]),
  'guest-debug': guests([{ ...teacher, mood: 'smug', pose: 'point' }]),
};

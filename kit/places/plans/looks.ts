/** Other ways to look: up out of a well, through a wet windscreen. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  INK,
  light,
  line,
  mix,
  path,
  roundRect,
  shade,
  stack,
} from '../../draw/index.ts';
import { shopHouse } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { skyline, tree } from '../outdoors.ts';
import { setting } from '../setting.ts';
import { WIDTH } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { jaw } from './jaw.ts';
import { sky } from './nature.ts';
import { on, type Plan } from './plan.ts';
import { above } from './roofsBelow.ts';
import { strewn } from './strewn.ts';

/** Standing at the bottom of a well and looking up: heads of all things point to the sky at (500, 280) of a picture. */
const wellLook: Plan = {
  wall: '#5F6FA8',
  floor: '#4A5A8E',
  accent: '#5CB88A',
  draw: ({ frame, wall: stone, accent }) => {
    // Rings, hole, beam, bucket, moss, the placed things and the light are measured from this
    // centre, so they move together with it. The two lotus leaves carry their own coordinates and
    // would stay behind.
    const [cx, cy] = [500, -220];
    // Read on every draw. It only picks what lies inside the hole, a pale disc with three dots or
    // two white ovals; the hole's own colour comes from skyNow() in both cases.
    const night = setting().time === 'night' || setting().time === 'dark';
    // Largest first, because each ring is a full disc and the next one must cover its middle. The
    // array index reaches ring as i, so the order also sets tone and joint offset.
    const radii = [1240, 900, 660, 486, 360, 266, 196];
    const ring = (r: number, i: number) => {
      // The weight grows with distance from 2.6: ring 0 gets 0.442 toward the dark tone, ring 2
      // only 0.102, ring 3 0.068 toward the pale green and ring 6 0.578.
      const tone = mix(stone, i < 3 ? '#2B2357' : '#A9D9C9', Math.abs(i - 2.6) * 0.17);
      const joints = Array.from({ length: 14 }, (_, k) => {
        // Fourteen steps of π/7 make one full turn. Odd rings start half a step later, about 12.9
        // degrees, so joints are staggered like brickwork.
        const a = ((k + (i % 2) / 2) * Math.PI) / 7;
        // Joints start at 0.72 of the radius, just inside the next disc, which hides their ends:
        // 1240 gives 892.8, under the 900 that follows. The last ring gives 141, right at the edge
        // of the hole's 140.
        return path`M${cx + Math.cos(a) * r * 0.72},${cy + Math.sin(a) * r * 0.72}L${cx + Math.cos(a) * r},${cy + Math.sin(a) * r}`;
      }).join('');
      return stack(fill(ellipse(cx, cy, r), tone), line(joints + ellipse(cx, cy, r), shade(tone, 0.34), 6));
    };
    const hole = ellipse(cx, cy, 140);
    // Polar placement around the centre, in degrees: 0 is to the right and 90 is below, since y
    // grows downward. The snail at angle 190 and distance 330 lands near (175, -277).
    const toward = (thing: Drawing, angle: number, r: number) => {
      const a = (angle * Math.PI) / 180;
      return at(thing, cx + Math.cos(a) * r, cy + Math.sin(a) * r, { turn: angle - 90 + 180 });
    };
    // The backdrop goes from the plain fill through the rings to the hole, each covering part of
    // the one before. The rope ends at cy + 120, past the bucket's top edge at cy + 106, so no gap
    // shows between them. Names in the list become object keys, so a repeated name would replace
    // the earlier thing.
    return {
      back: [
        fill(path`M0,${-frame.up}h1000v${frame.up + frame.down}H0z`, '#2B2357'),
        radii.map(ring),
        cel(hole, skyNow().high, {
          line: 8,
          shift: [0, 0],
          shade: skyNow().high,
          inside: night
            ? stack(
                fill(ellipse(cx + 34, cy + 20, 62), '#FFF1B8'),
                fill(
                  ellipse(cx - 60, cy - 50, 5) + ellipse(cx - 20, cy - 90, 4) + ellipse(cx - 90, cy + 10, 4),
                  '#FFFFFF',
                ),
              )
            : fill(ellipse(cx - 30, cy + 20, 60, 26) + ellipse(cx + 10, cy, 50, 28), '#FFFFFF'),
        }),
      ],
      furniture: {
        beam: stack(
          cel(roundRect(cx - 170, cy - 76, 340, 24, 10), '#C98A4E'),
          line(path`M${cx},${cy - 52}V${cy + 120}`, INK, 10),
          line(path`M${cx},${cy - 52}V${cy + 120}`, '#F0D9A8', 5),
        ),
        bucket: stack(
          cel(ellipse(cx, cy + 190, 100, 84), '#B5713C'),
          line(ellipse(cx, cy + 190, 78, 64), '#7A4632', 6),
          fill(ellipse(cx, cy + 190, 70, 56), '#9A5F3C'),
        ),
        moss1: toward(cel(ellipse(0, 0, 80, 44), accent), 20, 470),
        moss2: toward(cel(ellipse(0, 0, 64, 36), accent), 160, 430),
        lily: at(F.lotusLeaf({ width: 190, flower: true }), 120, 230),
        lily2: at(F.lotusLeaf({ width: 150 }), 880, 246),
      },
      things: Object.fromEntries(
        (
          [
            ['snail', 'snail', 64, 190, 330],
            ['spider', 'spider', 56, 232, 300],
            ['web', 'spider-web', 110, 218, 430],
            ['bat', 'bat', 70, 318, 330],
            ['frog', 'frog', 76, 60, 420],
            ['coin', 'coin', 46, 110, 400],
            ['bottle', 'love-letter', 48, 84, 440],
            ['lantern', 'red-paper-lantern', 70, 350, 350],
            ['worm', 'worm', 56, 140, 360],
            ['mushroom', 'mushroom', 56, 8, 400],
            ['key', 'old-key', 50, 180, 450],
            ['cricket', 'cricket', 50, 40, 330],
            ['crab', 'crab', 54, 125, 450],
            ['sock', 'socks', 48, 205, 400],
            ['boot', 'hiking-boot', 54, 335, 440],
            ['flower', 'tulip', 56, 26, 320],
            ['ball', 'tennis', 42, 70, 350],
            ['fish', 'fish', 50, 98, 470],
            ['clock', 'alarm-clock', 50, 150, 470],
          ] as const
        ).map(([name, icon, size, angle, r]) => [name, toward(on(icon, size), angle, r)]),
      ),
      lights: [at(glow(260, '#C9D9FF'), cx, cy)],
    };
  },
};

/** From the driver's seat in the rain: only what the wiper has cleared is sharp. People and things stand behind the glass; the mirror takes `goods` as faces. */
const windscreen: Plan = {
  wall: '#FFB77A',
  floor: '#5B5A8E',
  accent: C.blue,
  draw: ({ frame, wall: paint, floor: dash, accent, goods }) => {
    // Caps the height at 520: frame.up of 400 gives -400, while 600 gives -520. The drops and the
    // box of the glass both hang from this value.
    const top = -Math.min(frame.up, 520);
    const drops = Array.from({ length: 26 }, (_, i) => {
      // Fixed arithmetic instead of random numbers, so every draw gives the same rain. Steps of
      // 0.618 spread x over the width, and y stays within 560 units from top + 30.
      const [x, y] = [((i * 0.618 + 0.03) % 1) * 1000, top + 30 + ((i * 83) % 560)];
      // Keeps a drop only outside an ellipse around (500, 100) that follows the wiped arc, with
      // 1.05 as a small margin. With top at -520, drop 1 at (648, -407) scores about 1.45 and
      // stays; drop 4 at (502, -158) scores 0.34 and becomes an empty string, which adds nothing
      // to the joined path.
      return (x - 500) ** 2 / 430 ** 2 + (y - 100) ** 2 / 440 ** 2 > 1.05
        ? path`M${x},${y - 26}v20` + ellipse(x, y, 9, 12)
        : '';
    }).join('');
    // The haze path runs round the outside and back along the wiped arc, so the middle stays
    // unpainted. The box of the dashboard needs frame.down above 140 to have any height. Without
    // goods the mirror falls back to two icons, so it is not left bare.
    return {
      back: [
        sky(frame),
        fill('M0,0h1000v300H0z', '#A9A6BF'),
        at(skyline(WIDTH, skyNow().town, 4, 1.4), 0, 10),
        at(shopHouse({ width: 250, height: 380, colour: paint, sign: '面', awning: C.red }), 190, 40),
        at(shopHouse({ width: 250, height: 330, colour: '#9FCBD9', sign: '伞', awning: accent }), 810, 40),
        at(tree({ size: 0.9 }), 500, 40),
        fill('M0,40h1000v30H0z', '#D9CFE2'),
      ],
      furniture: { lamp: at(F.bollard(), 380, 90), lamp2: at(F.bollard(), 620, 90) },
      things: strewn({
        dog: ['dog', 76, 300, 110],
        duck: ['duck', 60, 560, 120],
        umbrella: ['umbrella', 90, 700, 110],
        postbox: ['postbox', 90, 440, 60],
        bicycle: ['bicycle', 120, 760, 80],
        frog: ['frog', 46, 480, 130],
        cat: ['cat', 66, 240, -346],
        bird: ['bird', 40, 820, -300],
        puddle: ['droplet', 40, 640, 130],
        snail: ['snail', 40, 390, 134],
        bus: ['bus', 150, 120, 100],
      }),
      front: {
        glass: framed(
          stack(
            fill(path`M0,${-frame.up}H1000V150H940Q930,-330 500,-340Q70,-330 60,150H0z`, '#8088B8', { opacity: 0.62 }),
            line('M60,150Q70,-330 500,-340T940,150', '#E6F4FF', 6, { opacity: 0.8 }),
            line(drops, '#E6F4FF', 4, { opacity: 0.8 }),
            fill(drops, '#BFE3F7', { opacity: 0.7 }),
          ),
          0,
          top,
          WIDTH,
          150 - top,
        ),
        wiper: stack(line('M640,176L930,20', INK, 20), line('M640,176L930,20', '#5B5470', 10)),
        dashboard: framed(
          cel(path`M-20,170Q500,120 1020,170V${frame.down + 20}H-20z`, dash, {
            shift: [0, 10],
            shade: light(dash, 0.24),
          }),
          0,
          140,
          WIDTH,
          frame.down - 140,
        ),
        mirror: stack(
          line('M500,-500V-440', INK, 18),
          cel(roundRect(330, -462, 340, 120, 34), '#3A3560'),
          cel(roundRect(346, -448, 308, 92, 24), '#F2E3D0', {
            line: 4,
            inside: at(
              F.displayed(
                goods.length ? goods : ['smiling-cat-with-heart-eyes', 'dog'].map((name) => on(name, 60)),
                260,
                0,
              ),
              500,
              -362,
            ),
          }),
        ),
        wheel: stack(
          line('M150,300Q160,190 300,186T450,300', INK, 38),
          line('M150,300Q160,190 300,186T450,300', '#43405F', 27),
        ),
      },
      near: strewn({
        ticket: ['ticket', 54, 620, 236, -8],
        plant: ['potted-plant', 80, 880, 216],
        coffee: ['hot-beverage', 46, 540, 226],
        glasses: ['sunglasses', 56, 760, 228],
        phone: ['mobile-phone', 44, 700, 240],
        duckling: ['baby-chick', 44, 930, 160],
        map: ['world-map', 56, 80, 214],
        keyring: ['key', 42, 480, 246, 40],
      }),
    };
  },
};

/** 'look.above', 'look.well', 'look.jaw', 'look.windscreen'. */
export const looks = { 'look.above': above, 'look.well': wellLook, 'look.jaw': jaw, 'look.windscreen': windscreen };

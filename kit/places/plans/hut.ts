/** One warm room far away from everybody: a hut of logs, an igloo. */

import { at, C, cel, fill, INK, line, path, shade, stack } from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { setting } from '../setting.ts';
import { floor, WIDTH } from '../surfaces.ts';
import { glow } from '../time.ts';
import { iceWall, logWall } from '../walls.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** Bunk, iron stove, small window; the 'door' lets the snow in. */
const logs: Plan = {
  view: 'hills',
  wall: '#C98A54',
  floor: '#B07A50',
  accent: '#D9604C',
  // The stove's pipe is frame.up + 80 long, so it grows with the frame: a frame.up of 600 gives
  // 680. What shows through the door is pale only when the time is exactly 'day'; every other time
  // gets the dark blue. The table at y 150 with height 92 has its top at 58, and the soup and
  // candle stand at 60, so they depend on both numbers. The kettle and the glow repeat the stove's
  // x of 694 and must move with it. The antlers' 690 - 300 is simply x 390.
  draw: ({ frame, wall: wood, floor: boards, accent, leaf }) => {
    // Any state but 'shut' counts as open. The answer is taken once and used twice, so door and
    // floor agree: snow blows in when it is open, a doormat lies there when it is not. Both go
    // under the key 'drift', which therefore always exists.
    const open = leaf('door') !== 'shut';
    return {
      back: [logWall(frame, wood), floor(frame, boards, 'wood', false), line(path`M0,0H${WIDTH}`, INK, 5)],
      fixed: { window: at(F.window({ width: 150, height: 130, curtain: accent }), 520, -290) },
      furniture: {
        door: at(
          F.door({
            width: 130,
            height: 300,
            colour: '#A9683F',
            frame: '#E9C08A',
            open,
            dark: setting().time === 'day' ? '#CFE6F7' : '#5B63A8',
          }),
          876,
          2,
        ),
        drift: open ? at(F.snowDrift(210), 870, 40) : at(F.mat('跺脚', accent), 876, 38),
        bunk: at(F.bunk({ colour: accent }), 196, 44),
        stove: at(F.ironStove({ pipe: frame.up + 80 }), 694, 62),
        table: at(F.table({ width: 190, height: 92 }), 470, 150),
        stool: at(F.stool({ width: 64 }), 330, 176),
      },
      things: {
        antlers: hung('deer', 82, 690 - 300, -430),
        kettle: onTop('fluent:teapot', 52, 694, -88),
        pile: at(F.woodPile({ width: 150 }), 60, 160),
        cat: onTop('cat', 74, 250, -206),
        soup: onTop('pot-of-food', 54, 440, 60),
        candle: onTop('candle', 46, 520, 60),
        skis: onFloor('skis', 110, 780, 60),
        snowshoe: hung('ice-skate', 56, 680, -420),
        boots: onFloor('hiking-boot', 54, 600, 116),
        owl: onTop('owl', 58, 560, -224),
        gloves: hung('gloves', 48, 780, -190),
        bear: onFloor('bear', 84, 934, 130),
        honey: onTop('honey-pot', 46, 330, 62),
        axe: onFloor('axe', 74, 160, 176, { turn: 16 }),
        rabbit: onFloor('rabbit', 66, 250, 216),
        carrot: onFloor('carrot', 44, 314, 230),
        lantern: onFloor('diya-lamp', 46, 400, 226),
        fish: onFloor('fish', 48, 560, 216),
        sled: onFloor('sled', 92, 820, 210),
        radio: onFloor('radio', 56, 680, 206),
        socks: at(F.hooks([on('socks', 44), on('socks', 44)], 100), 600, -180),
        mouse: onFloor('mouse', 42, 60, 236),
        nut: onFloor('chestnut', 36, 120, 240),
        map: onFloor('scroll', 50, 700, 246),
        snowman: onFloor('snowman-without-snow', 70, 930, 246),
      },
      lights: [at(glow(210, '#FF9B4C'), 694, -20)],
    };
  },
};

/** Blocks of ice, a fire that ought to melt them, a window cut from the clearest block. */
const igloo: Plan = {
  view: 'sky',
  wall: '#CFEBFA',
  floor: '#E9F3FC',
  accent: '#D9604C',
  // The passage is two arches, the inner one 24 in from each side and 30 lower at the top, which
  // leaves a rim of dark ice; its inside is pale only by 'day'. Bed and table are drawn straight
  // in room coordinates without at(), so moving them means rewriting their paths and then shifting
  // what lies on them: the cat at y -46 on the bed, the fish and cocktail at 10 on a table whose
  // top is at 6. The floor line waves gently between y -4 and 8. The shark shares the hole's x of
  // 720 and is listed after it, so it seems to rise out of it.
  draw: ({ frame, wall: ice, floor: snow }) => ({
    back: [
      iceWall(frame, ice),
      floor(frame, snow, 'carpet', false),
      line(path`M0,2Q250,-10 500,2T1000,0`, INK, 5),
      cel('M640,4V-150Q640,-236 730,-236T820,-150V4z', shade(ice, 0.6), {
        inside: fill('M664,4V-140Q664,-206 730,-206T796,-140V4z', setting().time === 'day' ? '#DDF3FF' : '#5B63A8'),
      }),
    ],
    fixed: { window: at(F.porthole({ size: 130, frame: '#F4FBFF' }), 430, -310) },
    furniture: {
      bed: stack(
        cel('M60,70V-20Q60,-46 90,-46H330Q360,-46 360,-20V70z', '#DDEFFB', { shade: '#B4D0EC' }),
        cel('M50,-40Q200,-76 370,-40L380,0Q300,16 260,0T160,2T44,0z', '#C99A6A', {
          inside: line('M100,-40l8,14M160,-48l8,14M220,-50l8,14M290,-44l8,14', '#8E5F3F', 5),
        }),
      ),
      fire: at(F.fireplace(), 520, 120),
      table: cel('M860,96V20Q860,6 876,6H980Q994,6 994,20V96z', '#DDEFFB', { shade: '#B4D0EC' }),
    },
    things: {
      penguin: onFloor('penguin', 92, 620, 46),
      fridge: at(F.fridge({ width: 84, height: 170 }), 440, 20),
      seal: onFloor('seal', 88, 150, 176),
      fish: onTop('fish', 52, 920, 10),
      cocktail: onTop('tropical-drink', 50, 966, 10),
      bear: onFloor('polar-bear', 96, 890, 180),
      fishing: onFloor('fishing-pole', 90, 760, 90),
      hole: onFloor('hole', 84, 720, 180),
      shark: onTop('shark', 50, 720, 172),
      icecream: onFloor('soft-ice-cream', 50, 400, 156),
      cat: onTop('cat', 72, 290, -46),
      lamp: onFloor('diya-lamp', 48, 330, 96),
      skate: onFloor('ice-skate', 52, 240, 226),
      fan: onFloor('ph:fan', 66, 60, 140, { tint: C.teal }),
      sunglasses: onFloor('sunglasses', 46, 340, 216),
      snowflake: hung('snowflake', 58, 200, -340),
      walrus: hung('whale', 60, 900, -330),
      boots: onFloor('hiking-boot', 50, 560, 206),
      scarf: onFloor('scarf', 56, 450, 226),
      parasol: onFloor('umbrella-on-ground', 90, 60, 236),
      shaved: onFloor('shaved-ice', 50, 620, 236),
      sled: onFloor('sled', 82, 810, 246),
      egg: onFloor('egg', 34, 664, 60),
      cube: onFloor('ice', 50, 500, 250),
    },
    lights: [at(glow(250, '#FFA95C'), 520, 40)],
  }),
};

/**
 * Both huts have dotted keys and there is no plain 'hut'; the constants' names stay private to
 * this module and can change without touching importers.
 */
export default { 'hut.logs': logs, 'hut.igloo': igloo };

/** Where people are looked at: a theatre, a village stage under the open sky, and the mirror behind it all. */

import {
  at,
  C,
  cel,
  type Drawing,
  fill,
  INK,
  line,
  mix,
  path,
  prop,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
  words,
} from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import { lantern } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { grass, hill, tree } from '../outdoors.ts';
import { type Frame, floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, nearest, onFloor, onTop, type Plan } from './plan.ts';
import { sky } from './shared.ts';

/** Boards that run toward the viewer and end at `depth`. */
function boards(frame: Frame, colour: string, depth: number): Drawing {
  // The floor is laid first and a dark area then covers it from `depth` down to the frame's edge,
  // so the boards seem to stop there. `depth` has to be smaller than `frame.down`; for the theatre
  // it is 150. The ink line at y 0 marks where boards and wall meet.
  return stack(
    floor(frame, colour, 'wood', false),
    fill(path`M0,${depth}h${WIDTH}V${frame.down}H0z`, '#3B2F5E'),
    line(path`M0,0H${WIDTH}`, INK, 5),
  );
}

/** A theatre: the 'curtain' is open unless you say `ajar` (half) or `shut`; `count` heads watch from before it ('audience'), `signs[0]` is painted on the backdrop. */
const hall: Plan = {
  wall: '#8E7CC8',
  pattern: 'plain',
  floor: '#D9A066',
  accent: '#C23A4E',
  // Without `signs[0]` the backdrop stays bare, as there is no fallback here. The boards end at y
  // 150, so nothing that stands on stage has a larger y, and the stage edge follows at 152. The
  // audience stands at `nearest(frame)` on a strip of the same dark colour as the pit, begun 2
  // higher so that no seam shows. The default of 8 heads applies only when `count` is undefined; a
  // given 0 stays 0. The curtain takes its height from `frame.up` and so follows the frame.
  draw: ({ frame, wall: backdrop, pattern, floor: wood, accent, leaf, signs, count = 8 }) => ({
    back: [
      wall(frame, backdrop, pattern),
      boards(frame, wood, 150),
      signs[0] && at(paintedTown(signs[0], backdrop), 500, -220),
    ],
    furniture: {
      moon: at(stack(line('M0,-300V-60', INK, 5), prop('crescent-moon', 110)), 700, -330),
      treeLeft: at(cardboardTree('#6CBF7A'), 252, 30),
      treeRight: at(cardboardTree('#4FA88A'), 774, 34),
      microphone: at(F.microphone(), 500, 116),
      curtain: at(F.stageCurtain({ height: frame.up, colour: accent, leaf: leaf('curtain', 'open') }), 500, 24),
    },
    things: {
      cloud: at(stack(line('M0,-200V0', INK, 5), prop('cloud', 100)), 350, -350),
      rabbit: onFloor('rabbit', 74, 640, 112),
      hat: onFloor('top-hat', 66, 372, 108),
      violin: onFloor('violin', 92, 190, 104, { turn: 12 }),
      trumpet: onFloor('trumpet', 70, 846, 110),
      broom: onFloor('broom', 140, 912, 90, { turn: 8 }),
      prompter: onTop('cat', 62, 560, 150),
      rose: onFloor('rose', 48, 430, 134, { turn: 80 }),
      tomato: onFloor('tomato', 42, 580, 74),
      mask: hung('performing-arts', 70, 500, -420),
      star: hung('star', 46, 590, -290),
      starSmall: hung('glowing-star', 40, 420, -260),
      spider: hung('spider', 44, 880, -330),
      chair: at(F.chair({ colour: C.teal }), 700, 122),
      crown: onTop('crown', 48, 700, 20),
      script: onFloor('open-book', 52, 300, 136),
      dog: onFloor('poodle', 76, 130, 132),
      anchor: onFloor('anchor', 70, 872, 60),
      ladder: at(F.ladder({ height: 280, lean: 30 }), 80, 66),
      key: onFloor('key', 38, 792, 138),
    },
    front: {
      edge: at(F.stageEdge(), 500, 152),
      audience: stack(
        fill(path`M0,${nearest(frame) - 2}H${WIDTH}V${frame.down}H0z`, '#3B2F5E'),
        at(F.audience({ count }), 500, nearest(frame)),
      ),
    },
    lights: [at(F.spotlight({ width: 340, height: 620 }), 500, 110)],
  }),
};

/** A town painted on cloth. */
function paintedTown(text: string, colour: string): Drawing {
  // Only the given text is drawn, no houses. Its colour is the wall's own mixed with white, so it
  // looks painted on and follows the wall when that changes.
  return words(text, 84, { colour: mix(colour, '#FFFFFF', 0.35), width: 420 });
}

/** A tree of cardboard that everybody believes. */
function cardboardTree(colour: string): Drawing {
  // A closed outline whose lower edge lies near y -138, while the trunk reaches up to -150, so the
  // two overlap and leave no gap.
  const crown = 'M-70,-150Q-100,-210 -50,-246Q-20,-300 30,-264Q92,-250 78,-190Q96,-140 40,-138H-40Q-62,-136 -70,-150z';
  // The trunk comes first so that the crown hides its top end. The pale triangle is the prop that
  // holds the tree up: it leans against the trunk's left edge at x -16 and ends on y 0 as the
  // trunk does.
  return stack(
    cel('M-16,0V-150H16V0z', WOOD.rail),
    cel(crown, colour, { inside: line('M-40,-190q20,-20 40,0M10,-230q20,-20 40,0', shade(colour, 0.3), 6) }),
    cel('M-52,0L-16,-60V0z', '#E9C9A0', { line: 4 }),
  );
}

/** Poles, bulbs and a banner (`signs[0]`) over planks; a field of stools before it. */
const openAir: Plan = {
  outdoors: 'ground',
  wall: '#E9B878',
  floor: '#9ADB7A',
  accent: C.red,
  // Here `wall` is the colour of the planks and `floor` that of the field, since there is no room
  // around the stage.
  draw: ({ frame, wall: wood, floor: field, accent, signs }) => {
    // The foot at y 96 is the front edge of the planks. The poles at x 160 and 840 leave the
    // cloth, from 176 to 824, room between them.
    const pole = (x: number) => rod(path`M${x},96V-440`, WOOD.rail, 16);
    // The second hill reaches down to `frame.down` and serves as the field, so it comes after sky,
    // far hill and trees and before the grass. The defaults in `[x = 0, y = 0]` matter only to the
    // types, as each pair is complete. The speakers at y 92 are 150 high, which puts rooster and
    // cat at -58. Popcorn and goose are set 112 above the feet of their stools. The planks' front
    // face ends at 142, so stools with a foot near 250 stand clearly before it.
    return {
      back: [
        sky(frame),
        hill(
          [
            [-20, -120],
            [240, -190],
            [520, -110],
            [800, -200],
            [1020, -120],
          ],
          60,
          '#8FCFA0',
        ),
        at(tree({ size: 0.7 }), 90, -40),
        at(tree({ size: 0.6, colour: '#4FB88A' }), 930, -50),
        hill(
          [
            [-20, -30],
            [400, -44],
            [1020, -26],
          ],
          frame.down,
          field,
        ),
        [
          [60, 150],
          [930, 130],
          [130, 236],
          [860, 246],
          [500, 256],
        ].map(([x = 0, y = 0]) => at(grass(), x, y)),
      ],
      furniture: {
        stage: stack(
          cel('M150,10H850L910,96H90z', wood, {
            inside: line('M330,10L300,96M500,10V96M670,10L700,96', shade(wood, 0.3), 4),
          }),
          cel('M90,96H910V142H90z', shade(wood, 0.16), { inside: line('M90,118H910', shade(wood, 0.4), 4) }),
        ),
        cloth: cel('M176,-360H824V6H176z', accent, {
          inside: line('M340,-360V6M500,-360V6M660,-360V6', shade(accent, 0.26), 5),
        }),
        poles: stack(pole(160), pole(840)),
        banner: at(banner(signs[0] ?? '全村最响的晚会'), 500, -392),
        bulbs: at(F.bulbs(700, 50), 500, -340),
        microphone: at(F.microphone(), 560, 66),
        speaker: at(speaker(), 126, 92),
        speakerRight: at(speaker(), 874, 92),
      },
      things: {
        lanternLeft: at(lantern({ size: 54 }), 240, -300),
        lanternRight: at(lantern({ size: 54 }), 760, -300),
        rooster: onTop('rooster', 76, 874, -58),
        cat: onTop('cat', 72, 126, -58),
        moth: hung('butterfly', 44, 620, -260),
        drum: onTop('drum', 72, 340, 70),
        accordion: onTop('accordion', 72, 690, 68),
        chairLeft: at(F.stool({ colour: C.teal, width: 66 }), 300, 244),
        chairMiddle: at(F.stool({ colour: C.yellow, width: 66 }), 420, 250),
        chairRight: at(F.stool({ colour: C.purple, width: 66 }), 690, 248),
        goose: onTop('goose', 72, 690, 136),
        seeds: onFloor('peanuts', 42, 540, 190),
        melon: onFloor('watermelon', 60, 610, 212),
        dog: onFloor('dog', 80, 180, 214),
        bicycle: onFloor('bicycle', 140, 920, 214),
        fan: onFloor('folding-hand-fan', 50, 500, 234),
        popcorn: onTop('popcorn', 52, 420, 138),
        rocket: onFloor('firecracker', 56, 800, 232),
        frog: onFloor('frog', 48, 66, 200),
        pig: onFloor('pig', 92, 70, 250),
        ladder: at(F.ladder({ height: 230, lean: 20 }), 954, 110),
      },
      lights: [at(glow(260, '#FFD08A'), 500, -260), at(glow(120), 240, -270), at(glow(120), 760, -270)],
    };
  },
};

/**
 * A strip 680 wide around x 0, from y -40 to 32. Set at 500, -392 it reaches from pole to pole
 * (160 to 840), and its lower edge meets the top of the cloth at -360, so its size and place
 * depend on the stage around it.
 */
function banner(text: string): Drawing {
  // The text gets a width of 620, which leaves 30 free at either end of the strip.
  return stack(
    cel(roundRect(-340, -40, 680, 72, 6), '#E2503F'),
    words(text, 46, { colour: '#FFE08A', width: 620, spacing: 0.1 }),
  );
}

/** A loudspeaker as high as a child. */
function speaker(): Drawing {
  // Each circle is made of two half arcs, because a single SVG arc that ends where it began draws
  // nothing. The ink dot keeps a radius of 9 whatever `r` is, so `r` must be larger than that.
  const cone = (y: number, r: number) =>
    stack(
      cel(path`M${-r},${y}a${r},${r} 0 1 0 ${2 * r},0a${r},${r} 0 1 0 ${-2 * r},0z`, '#8E86B0', { line: 4 }),
      fill(path`M-9,${y}a9,9 0 1 0 18,0a9,9 0 1 0 -18,0z`, INK),
    );
  // The box comes first and the cones lie on it: the large one covers y -76 to -16, the small one
  // -130 to -90, so 14 remains between them. The foot is at y 0 and the height of 150 is what the
  // animals on top rely on.
  return stack(cel(roundRect(-44, -150, 88, 150, 10), '#5B5470'), cone(-46, 30), cone(-110, 20));
}

/** The mirror with bulbs over a shoulder's height, costumes, crates and a clock that is late. */
const backstage: Plan = {
  wall: '#D9A9A0',
  pattern: 'brick',
  floor: '#B98A6A',
  accent: '#9C6BD0',
  // Mirror, dresser, stool and glow share x 480. The dresser at y 26 is 130 high, so its top is at
  // -104 and the things on it are set at -102; the cat on the crate and the rabbit on the trunk
  // follow the same sum. Read as decimal hours, 7.98 is 7 hours and 58.8 minutes, so the clock
  // stands just before eight. One of the costumes on the rail takes `accent` and changes with the
  // stool.
  draw: ({ frame, wall: colour, pattern, floor: wood, accent }) => ({
    back: [wall(frame, colour, pattern), floor(frame, wood)],
    fixed: { mirror: at(F.bulbMirror({ width: 400, height: 270 }), 480, -290) },
    furniture: {
      dresser: at(F.desk({ width: 460, height: 130, colour: '#E9C9A0' }), 480, 26),
      rail: at(
        F.clothesRail({ width: 250, height: 270, colours: ['#E2503F', '#FFD95E', accent, '#3F9F8F', '#F7F1FF'] }),
        858,
        60,
      ),
      dummy: at(F.dummy({ colour: '#E2503F' }), 96, 68),
      crate: at(F.carton({ width: 150, height: 96, colour: '#C98A4E' }), 196, 190),
      stool: at(F.stool({ colour: accent }), 480, 150),
    },
    things: {
      lipstick: onTop('lipstick', 46, 330, -102),
      brush: onTop('paintbrush', 50, 390, -102),
      wig: onTop('lion', 72, 610, -102),
      flowers: onTop('bouquet', 74, 680, -102),
      cat: onTop('cat', 74, 196, 92),
      crown: onTop('crown', 50, 96, -202),
      late: at(F.clock({ size: 74, hour: 7.98 }), 200, -420),
      order: at(note(['到你', '了！'], { width: 74, height: 76, turn: 6 }), 740, -360),
      mask: hung('performing-arts', 72, 192, -300),
      goblin: hung('goblin', 60, 820, -400),
      sword: onFloor('crossed-swords', 84, 700, 90),
      wings: onFloor('feather', 64, 640, 116),
      boots: onFloor('womans-boot', 62, 322, 80),
      shoes: onFloor('ballet-shoes', 58, 400, 108),
      tuba: onFloor('saxophone', 92, 930, 168),
      trunk: at(F.carton({ width: 120, height: 72 }), 780, 196),
      rabbit: onTop('rabbit', 66, 780, 126),
      rope: onFloor('knot', 56, 600, 206),
      egg: onFloor('egg', 34, 548, 196),
      banana: onFloor('banana', 46, 330, 230),
      mouse: onFloor('mouse', 44, 676, 240),
      fan: onFloor('folding-hand-fan', 54, 420, 226),
      hat: onFloor('top-hat', 58, 64, 150),
      dove: onTop('dove', 48, 64, 96),
      dice: onFloor('game-die', 38, 900, 240),
    },
    lights: [at(glow(330, '#FFE9B0'), 480, -320)],
  }),
};

/**
 * The quoted keys, not the constants' names, are what importers look up, so `hall` can be renamed
 * here as long as 'stage.hall' stays.
 */
export default { 'stage.hall': hall, 'stage.openAir': openAir, 'stage.backstage': backstage };

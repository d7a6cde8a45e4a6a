/*
 * Places the playing screen and the closing screen of one find level and hands both to findScene
 * with the rules and texts. In a sprite the part before '=' is the picture and the part after it
 * the name the rules in index.ts use, such as node_girl or img_2, so a rename has to be made in
 * both. The closing screen waits in 'above' until the rules cut to 'finish'.
 */
import {
  actor,
  findScene,
  lastScene,
  node,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * 'flying' starts unseen on the girl's own spot and takes her place once the balloon reaches her.
 * The rule lifts it by 216 and takes 0.38 off its scale: from 440 to 224 and from 1.38 to 1,
 * exactly where find 1 waits.
 */
export default findScene({
  id: -21888,
  level,
  texts,
  innocent: [actor('honest', spot(436, 400), { scale: 0.22 }), thing('cloud', spot(360, 126))],
  scenery: [
    sprite('8=tree8', { at: spot(216, 236) }),
    standing('tape', spot(0, 0), { inner: true }),
    sprite('girl=node_girl', { at: spot(604, 440), scale: 0.95 }),
    sprite('1=flying', { at: spot(604, 440), scale: 1.38, active: false }),
    sprite('close=img_close', { at: spot(792, 650), scale: 0.9 }),
    sprite('shade=img_2', { at: spot(606, 664) }),
    actor('songFen', spot(206, 704), { scale: 0.54 }),
  ],
  finds: {
    1: { at: spot(604, 224), hidden: true },
    2: { at: spot(792, 624), hidden: true },
    3: spot(354, 486),
    4: { at: spot(606, 646), hidden: true },
    5: spot(506, 140),
    6: spot(794, 416),
    7: { at: spot(312, 602), size: [150, 60], hidden: true, painted: true },
    8: { at: spot(250, 280), size: [220, 120], hidden: true, painted: true },
    9: spot(476, 618),
    10: spot(238, 404),
  },
  taps: [node('rope', { at: spot(286, 296), size: [150, 74] })],
  things: {
    badge: { picture: 'number', at: spot(240, 400), scale: 0.84 },
    ruler: { picture: '7', at: spot(316, 602), scale: 0.94 },
    101: { picture: 'balloon', at: spot(742, 166) },
    102: { picture: 'lid', at: spot(792, 600), scale: 0.9 },
  },
  above: [
    lastScene(
      'finish',
      actor('marks', screenSpot(330, 1010), { scale: 0.84 }),
      standing('bench', screenSpot(752, 1107)),
      actor('cheers1', screenSpot(690, 1106), { scale: 0.8 }),
      actor('cheers2', screenSpot(812, 1110), { scale: 0.88 }),
      thing('kangaroo', screenSpot(186, 1110)),
      actor('winner', screenSpot(500, 1290), { scale: 1.25 }),
      standing('torn', screenSpot(0, 0)),
      actor('flyer', screenSpot(730, 650), { scale: 0.42 }),
    ),
  ],
});

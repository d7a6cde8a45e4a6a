/*
 * Builds the stage for DancersLevel: six dancers, a lamp switch, a movable word and a bottle
 * inside the picture window, the two songs and the vote button outside it. One loop over the x
 * positions makes the dancers, so d1, s1, b1 and slip1 belong together by number. The backdrops
 * for rounds 2 to 5, the dark layer, the bottle and the finale start inactive.
 */
import { actor, label, levelScene, node, pictureWindow, spot, sprite, thing } from '../../../common/story/index.ts';
import { DancersLevel } from './DancersLevel.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Index i ties X, Y and the dancer's number together: dancer 1 is put at 262, 690 - 150 = 540 with
 * z 1, dancer 2 at 357, 450 with z 0. Neighbours are about 95 apart but 116 wide, so z decides who
 * overlaps whom.
 */
const X = [262, 357, 452, 548, 643, 738];
/** Those behind stand higher. */
const Y = [690, 600, 690, 600, 690, 600];

/** What looks out of a costume: feet before it, all else behind. */
const slip = (dancer: number, isHere: boolean) =>
  isHere ? [sprite(`slip${dancer}=slip${dancer}`, { at: [0, -150], ownOrigin: true, active: false })] : [];

/**
 * In a dancer's body, slip is asked twice: before the actor for 2, 4, 5 and 6, after it for 1 and
 * 3, so each dancer gets exactly one.
 */
export default levelScene(
  { id: -22784, type: DancersLevel, level, texts },
  ...pictureWindow(
    node(
      'imgNode',
      { size: [1000, 780] },
      sprite('bg=bg', { size: [1000, 780] }),
      ...[2, 3, 4, 5].map((round) => sprite(`bg${round}=bg${round}`, { size: [1000, 780], active: false })),
      node(
        'switch',
        { at: spot(500, 640), size: [100, 110], z: 8 },
        sprite('lampOn=on', { at: [0, -50], ownOrigin: true }),
        sprite('lampOff=off', { at: [0, -50], ownOrigin: true, active: false }),
      ),
      thing('moveLabel', spot(512, 190), [132, 76], { z: 9 }, sprite('word=word')),
      node(
        'role',
        {},
        ...X.map((x, i) =>
          node(
            `d${i + 1}`,
            { at: spot(x, (Y[i] ?? 600) - 150), size: [116, 300], z: i % 2 ? 0 : 1 },
            node(
              'body',
              {},
              ...slip(i + 1, i % 2 > 0 || i === 4),
              actor(`swan=s${i + 1}`, [0, -150], { scale: 0.74 }),
              ...slip(i + 1, i === 0 || i === 2),
              sprite(`b${i + 1}=b${i + 1}`, { at: [0, -150], ownOrigin: true, active: false }),
            ),
            sprite('arrow=arrow', { at: [0, 216], active: false }),
          ),
        ),
      ),
      node(
        'black',
        { active: false, size: [1000, 780] },
        sprite('ink', { picture: 'common/ink', size: [1000, 780], opacity: 130 }),
      ),
      thing('bottle', spot(384, 680), 'lemon', { active: false, z: 9 }),
      sprite('finale=finale', { at: spot(0, 0), ownOrigin: true, active: false, z: 10 }),
    ),
  ),
  sprite('swanSong=swanSong', { at: [-254, -354] }),
  sprite('duckSong=duckSong', { at: [-32, -354] }),
  sprite('vote=voteBtn', { at: [212, -354] }, label('lbl', 'TA是鸭', { fontSize: 38, weight: 900, colour: '#FFFFFF' })),
);

/*
 * Lays out the screen as a tree of nodes: a window with the room and the sea at the top, the two
 * talkers' bubbles, and the cards, bowls and areas to drag to below. In a name such as
 * 'new=peeled' the left side is the picture and the right side the node, and the moves in the
 * solution go by the right side. Much of it starts inactive: the sea, the girl, the cloth, the
 * bowls and the dishes wait while the room and the clothes show. picks builds both rows of cards,
 * three to a row at x -230, 0 and 230, which leaves gaps of 16 between cards 214 wide.
 */
import {
  actor,
  bubbleOf,
  framedTo,
  hearts,
  label,
  lastScene,
  levelScene,
  mask,
  node,
  type Prefab,
  scoreBoard,
  screenSpot,
  spot,
  sprite,
  standing,
  wide,
} from '../../../common/word/index.ts';
import level, { LIE, SEATS } from './index.ts';
import texts from './texts.ts';

/** Face down a card tells what it is, face up what is the matter with it. */
const picks = (group: string, names: Record<string, string>, hints = false): Prefab =>
  node(
    group,
    { active: group === 'clothes', z: 5 },
    ...Object.entries(names).map(([name, text], i) =>
      sprite(
        name,
        { picture: 'common/answer', at: [(i - 1) * 230, -270], size: [214, 196] },
        sprite(`${name}=picture`, { at: [0, 4] }),
        sprite(
          'back',
          { picture: 'common/answer', size: [214, 196] },
          label('lbl', text, { at: [0, hints ? 42 : 4], size: [180, 120], fontSize: 38, weight: 900 }),
          hints && sprite(`hint${name}=hint${name}`, { at: [0, -34] }),
        ),
        sprite('chosen', { picture: 'common/heart', at: [78, 70], active: false }),
      ),
    ),
  );
/**
 * The window is 615 high around 147.5, so its lower edge falls on 147.5 - 307.5 = -160, the number
 * given to framedTo; change one and the other must follow. The areas for the phone, the girl and
 * the cat are bare nodes with a size but no picture. Six names go with the entries of LIE by
 * index: s1 to s3 have a tail, s4 and s5 are neat, s6 is bitten. A seventh entry would ask for a
 * picture called undefined, and a seat that SEATS lacks puts its piece at 0,0.
 */
export default levelScene(
  {
    id: -24401,
    level,
    texts,
    above: [
      lastScene(
        'under',
        actor('minds', screenSpot(262, 1066), { scale: 1.25, by: 'lap' }),
        actor('smiles', screenSpot(738, 1066), { scale: 1.25, by: 'lap' }),
        standing('top', screenSpot(500, 1030)),
        standing('heap', screenSpot(500, 1320)),
        actor('feasts', screenSpot(500, 1250), { scale: 0.85 }),
      ),
    ],
  },
  ...framedTo(
    -160,
    mask(
      'duelWindow',
      { at: [0, 147.5], size: [750, 615] },
      wide(),
      node(
        'map',
        { at: [0, 28], size: [1000, 780] },
        sprite('bg1=bg', { size: [1000, 780] }),
        sprite('bg2=sea', { size: [1000, 780], active: false }),
        sprite('tonight=tonight', { at: spot(804, 396), scale: 0.6 }),
        sprite('roses=roses', { at: spot(800, 536) }),
        standing('rail', spot(738, 112), { scale: 0.66 }),
        standing('board', spot(500, 624)),
        actor('boy', spot(310, 850), { scale: 1.2 }),
        standing('ironing', spot(576, 664), { scale: 0.84 }),
        actor('girl', spot(690, 866), { scale: 1.2, active: false }),
        standing('cloth', spot(500, 624), { active: false }),
      ),
    ),
  ),
  ...scoreBoard(hearts(3)),
  node(
    'talkLayer',
    {},
    bubbleOf('马尚', [-120, 300], { size: [430, 100] }),
    bubbleOf('夏晴:woman', [120, 236], { size: [430, 100] }),
  ),
  node('phoneTargetArea', { at: [-190, 0], size: [250, 300] }),
  node('girlArea', { at: [190, 0], size: [250, 300] }),
  node(
    'bowls',
    { active: false },
    sprite('his=nanwanArea', { at: [-190, -300], size: [270, 180] }),
    sprite('hers=nvwanArea', { at: [190, -300], size: [270, 180] }),
    sprite('phone=phone', { at: [0, -250], active: false, z: 4 }),
    sprite('xia=xia', { at: [0, -290], active: false, z: 4 }),
    sprite('new=peeled', { at: [-190, -300], active: false, z: 4 }),
    node(
      'full',
      { active: false, z: 5 },
      actor('begs=cat', [0, -454], { scale: 0.95 }),
      node('catArea', { at: [0, -400], size: [130, 150] }),
      ...LIE.map((seat, i) =>
        sprite(`${['new', 'new', 'new', 'neat', 'neat', 'bitten'][i]}=s${i + 1}`, { at: SEATS[seat] ?? [0, 0] }),
      ),
    ),
  ),
  picks('clothes', { 101: '新西装', 102: '干净\n工作服', 103: '熨糊的\n衬衫' }),
  picks('dishes', { 201: '白灼虾', 202: '皮皮虾', 203: '小龙虾' }, true),
  sprite(
    'selectBtn',
    { picture: 'common/answer', at: [0, -416], size: [260, 76], z: 6 },
    label('sure', '就这个', { at: [0, 3], size: [200, 56], fontSize: 34 }),
  ),
);

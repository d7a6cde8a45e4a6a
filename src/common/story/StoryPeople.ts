/** People who wait below the picture until the player puts each of them where their silhouette stands. */
import { Label } from '../../engine/parts/Label.ts';
import { figure } from '../../engine/parts/prefabs.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { label, type NodeOptions, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { hit } from '../hands/hit.ts';
import { Reach } from '../hands/Reach.ts';
import type { Rule } from '../hands/Rules.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { popUp } from '../telling/accents.ts';
import type { Step } from '../telling/Cue.ts';
import type { StoryLevel } from './StoryLevel.ts';

/** Somebody who waits, by the name of their pictures. */
export interface Newcomer {
  /** Their place in the scene, made by `standIn`. */
  onto: string;
  tip?: string;
  /** What happens when they have taken it. */
  runs?: readonly Step[];
  /** They are heard in a scene of their own. When it leads back here, those who are left may come, in any order. */
  to?: string;
}

export type People = Readonly<Record<string, Newcomer | string>>;

const ROW = 'optionLayoutNode';
const PITCH = 210;
/** Where a portrait stands on its seat. */
const PORTRAIT: XY = [0, 16];

/** A place that somebody has to take: the silhouette of `picture`, and the person in it. The kit's `awaited` draws both. */
export const standIn = (name: string, picture: string, at: XY, options: NodeOptions = {}): Prefab =>
  node(
    name,
    { at, ...options },
    sprite(`${picture}Shadow=shadow`, { ownOrigin: true, inner: true }),
    figure(`${picture}=real`, { active: false, inner: true }),
  );

/** What can only be seen when everybody has come. */
export const broughtAlong = (...things: Prefab[]): Prefab => node('itemLayer', { active: false }, ...things);

/** The row of those who wait, for all scenes. */
export const waitingRow = (people: readonly string[]): Prefab =>
  node(
    ROW,
    { at: [0, -358] },
    ...people.map((who) =>
      node(
        `${who}Seat`,
        { active: false },
        sprite('seat', { picture: 'common/slot-empty', size: [168, 176], inner: true }),
        sprite(`${who}Icon=${who}Card`, { at: PORTRAIT, scale: 0.78 }),
        label('lbl_name', '', {
          at: [0, -76],
          size: [180, 36],
          fontSize: 27,
          weight: 900,
          colour: '#FFFFFF',
          outline: { colour: '#3D2436', width: 7 },
          inner: true,
        }),
      ),
    ),
  );

/** Lets the player place the people of a scene; `done` comes when the last one stands, or one goes on to a scene of their own. */
export function awaitPeople(
  level: StoryLevel,
  people: People,
  play: (steps: readonly Step[], done: () => void) => void,
  done: (who: string, to?: string) => void,
): Reach {
  const all = Object.entries(people).map(([who, entry]) => ({
    who,
    ...(typeof entry === 'string' ? { onto: entry } : entry),
  }));
  const seats = all.map(({ who }) => level.find(`${who}Seat`));
  seats.forEach((seat, i) => {
    if (!seat) return;
    seat.active = true;
    seat.x = (i - (seats.length - 1) / 2) * Math.min(PITCH, 712 / seats.length);
    seat.find(`${all[i]?.who}Card`)?.setPosition(...PORTRAIT);
    const name = seat.getBelow(Label);
    if (name) name.text = level.texts?.names?.[all[i]?.who ?? ''] ?? '';
  });
  // Where one was heard, the next one is awaited.
  for (const { onto } of all) {
    const shadow = level.find(`${onto}/shadow`);
    if (shadow) shadow.active = true;
  }
  let missing = all.length;
  const reach = new Reach(level, {
    steady: true,
    rows: all.map(
      ({ who, onto }): Rule => ({
        on: `${who}Card`,
        do: 'drop',
        onto: `${onto}/shadow`,
        hit: hit.anchor,
        uses: true,
      }),
    ),
    onMiss: (card, gesture) => {
      if (gesture.kind === 'drop') level.excuse(gesture.at, card.key);
    },
    onRow: (card: Node) => {
      const one = all.find(({ who }) => card.key === `${who}Card`);
      if (!one) return;
      void level.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
      level.withdraw(one.tip ?? one.who);
      const [seat, shadow, real] = [`${one.who}Seat`, `${one.onto}/shadow`, `${one.onto}/real`].map((n) =>
        level.find(n),
      );
      for (const gone of [seat, shadow]) if (gone) gone.active = false;
      if (real) {
        real.active = true;
        popUp(real);
      }
      const isLast = --missing === 0;
      play(one.runs ?? [], () => {
        if (!one.to && !isLast) return;
        for (const place of seats) if (place) place.active = false;
        done(one.who, one.to);
      });
    },
  });
  reach.open();
  return reach;
}

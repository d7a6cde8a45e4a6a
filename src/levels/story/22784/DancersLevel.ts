/** Dancers who all do the same but for one, each round another; in the last one nobody does, and nobody is to blame. */

import { hit } from '../../../common/hands/hit.ts';
import { Reach } from '../../../common/hands/Reach.ts';
import type { Rule } from '../../../common/hands/Rules.ts';
import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { SceneLevel } from '../../../common/level/SceneLevel.ts';
import { hide, moveTo, say, show, wear, type XY } from '../../../common/story/index.ts';
import { Label } from '../../../engine/parts/Label.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { game } from '../../../framework/services.ts';

/** How heads look during a round's song, and what gives the one away when it is the song of the duck. */
interface Round {
  all: number;
  one: number;
  /** Seconds that the one is behind the others. */
  late?: number;
  /** It only shows without the lamp. */
  dark?: boolean;
  /** A drink goes round: how the others look after it, and how the one. */
  drinks?: readonly [number, number];
  /** How far each stands from her place in the row. */
  stands?: readonly XY[];
  /** How high they leap, and how far they lean. */
  step?: { high: number; lean: number };
  /** The same of the one. */
  odd?: { high: number; lean: number };
}
export interface DancersOptions {
  rounds: readonly Round[];
  /** How they stand once nobody has to be found. */
  stands?: readonly XY[];
}

const BEAT = 0.3;
const BEATS = 5;
const nearHead = hit.square(110);

export class DancersLevel extends SceneLevel {
  options!: DancersOptions;
  /** Who does not do the same, round by round. */
  readonly suspects: Node[] = [];
  private played = 0;
  /** Songs of this round. */
  private readonly heard = new Set<string>();
  /** This round's difference has been there to see. */
  private isTold = false;
  /** Their places in the row. */
  private homes: readonly { x: number; y: number }[] = [];
  /** The vote is for nobody. */
  private isNobody = false;
  private chosen: Node | undefined;
  private reach!: Reach;

  /** The one to be found now. */
  get suspect(): Node | undefined {
    return this.round && this.suspects[this.played];
  }
  private get round(): Round | undefined {
    return this.options.rounds[this.played];
  }
  /** Whose costume has slipped: who has been accused before, and the last, who never is. */
  private get slipped(): readonly Node[] {
    const { suspects, played } = this;
    return [...suspects.slice(0, played), ...suspects.slice(-1)];
  }
  private get dancers(): readonly Node[] {
    return this.dict.role?.children ?? [];
  }

  override onLevelReady(): void {
    this.homes = this.dancers.map(({ x, y }) => ({ x, y }));
    this.suspects.push(...LevelUtil.fisherYatesShuffle([...this.dancers], game.host.random));
    this.bareSlips();
    this.useWordTips();
    const acts: Readonly<Record<string, (thing: Node) => void>> = {
      swanSong: () => this.dance('ode', false),
      duckSong: () => this.dance('cancan', true),
      switch: () => this.darken(!this.dict.black?.active),
      voteBtn: () => this.vote(),
      bottle: (bottle) => this.drink(this.dancers.find((one) => nearHead(bottle, one, one))),
    };
    const taps = [...this.dancers.map((one) => one.key), 'swanSong', 'duckSong', 'switch', 'voteBtn'];
    const rows: Rule[] = [
      ...[...taps, 'bottle'].map((on) => ({ on, again: true })),
      { on: 'bottle', do: 'drop', steady: true, again: true },
    ];
    this.reach = new Reach(this, {
      rows,
      onRow: (thing, { do: how }) => {
        this.playClickSound();
        const act = acts[thing.key];
        // Who only taps the bottle pours for whoever has been chosen.
        if (thing.key === 'bottle' && !how) this.pour();
        else if (act) act(thing);
        else {
          this.choose(thing);
          this.explain(thing);
        }
      },
    });
    this.reach.open();
    this.begin([say('step1')]);
  }

  /** What they are shows more and more, and is no proof: all of them keep step. */
  private bareSlips(): void {
    this.run([show(this.slipped.map((one) => one.key.replace('d', 'slip')))]);
  }

  /** What looks out of her costume makes nobody a duck; tells whether there was something to say. */
  private explain(dancer: Node): boolean {
    const hasSlipped = this.round !== undefined && this.slipped.includes(dancer);
    if (hasSlipped) this.say(dancer.key.replace('d', 'slip'));
    return hasSlipped;
  }

  private choose(dancer?: Node): void {
    this.chosen = dancer;
    for (const one of this.dancers) {
      const arrow = one.child('arrow');
      if (arrow) arrow.active = one === dancer;
    }
  }

  /** To the song of the swans all do the same. */
  private dance(song: string, isDucks: boolean): void {
    const { round, suspect } = this;
    if (!round) return;
    this.playEffect(song);
    this.heard.add(song);
    const tells = isDucks && (!round.dark || this.dict.black?.active);
    if (tells) this.isTold = true;
    if (round.drinks) this.say('sip');
    for (const one of this.dancers) {
      const isSuspect = tells && one === suspect;
      this.look(one, isSuspect ? round.one : round.all);
      this.hop(one, { late: isSuspect ? round.late : 0, ...round.step, ...(isSuspect && round.odd) });
    }
  }

  private look(dancer: Node, look: number): void {
    this.run([wear(dancer.key.replace('d', 's'), 'head', look)]);
  }

  private hop(dancer: Node, { late = 0, beats = BEATS, beat = BEAT, lean = 9, high = 26 } = {}): void {
    const body = dancer.child('body');
    if (!body) return;
    body.stopTweens();
    body.y = 0;
    body.angle = 0;
    const dance = body.tween().delay(late);
    for (let i = 0; i < beats; i++) {
      dance
        .to(beat, { y: high, angle: i % 2 ? lean : -lean }, { ease: 'quadOut' })
        .to(beat, { y: 0, angle: 0 }, { ease: 'quadIn' });
    }
    dance.start();
  }

  private darken(isDark: boolean): void {
    for (const [name, isShown] of [
      ['switch/on', !isDark],
      ['switch/off', isDark],
      ['black', isDark],
    ] as const) {
      const node = this.find(name);
      if (node) node.active = isShown;
    }
  }

  private pour(): void {
    if (this.chosen) this.drink(this.chosen);
    else this.say('sip');
  }

  /** Whoever is next to the bottle takes a sip. */
  private drink(dancer: Node | undefined): void {
    const drinks = this.round?.drinks;
    if (!dancer || !drinks) return;
    this.playEffect('drink');
    this.look(dancer, drinks[dancer === this.suspect ? 1 : 0]);
  }

  private caption(word: Node): void {
    this.playClickSound();
    this.isNobody = true;
    word.active = false;
    const text = this.dict.voteBtn?.getBelow(Label);
    if (text) text.text = '没有鸭';
  }

  private vote(): void {
    if (this.isNobody) this.conclude('won', { closing: [hide(['role', 'switch']), show('finale', 0.3)] });
    else if (!this.chosen) this.say('whom');
    else if (this.explain(this.chosen)) return;
    else if (this.round && !this.round.drinks && this.heard.size < 2) this.say('songs');
    else if (this.round && !this.round.drinks && !this.isTold) this.say('dark');
    else if (!this.round) this.say('noDuck');
    else if (this.chosen === this.suspect) this.clear();
    else this.conclude('lost', { words: 'wrong', wordsAfter: 0.2 });
  }

  /** Found; but there is an explanation, and the next round begins. */
  private clear(): void {
    this.played++;
    this.isTold = false;
    this.heard.clear();
    const free = this.phase.hold();
    this.tipHelper?.delete(String(this.played));
    this.run([say(`right${this.played}`)], () => {
      this.choose();
      this.darken(false);
      this.setStage();
      const { bottle } = this.dict;
      if (bottle) bottle.active = Boolean(this.round?.drinks);
      if (this.round) {
        this.bareSlips();
        for (const one of this.dancers) this.look(one, 0);
      } else this.reveal();
      this.run([say(`step${this.played + 1}`)], free);
    });
  }

  /** Another backdrop, other poses, another formation. */
  private setStage(): void {
    const { stands = [] } = this.round ?? this.options;
    this.run([show(`bg${this.played + 1}`, 0.5), hide(this.played > 1 ? `bg${this.played}` : 'bg')]);
    this.dancers.forEach((one, i) => {
      const home = this.homes[i] ?? one;
      const [dx, dy] = stands[i] ?? [0, 0];
      // Whoever stands higher is behind the others.
      one.zIndex = -(home.y + dy);
      one
        .tween()
        .to(0.6, { x: home.x + dx, y: home.y + dy }, { ease: 'quadInOut' })
        .start();
      const body = one.key.replace('d', 's');
      if (this.round) this.run([wear(body, 'leftArm', this.played), wear(body, 'rightArm', this.played)]);
    });
  }

  /** The feathers come loose, and everybody dances as she is. */
  private reveal(): void {
    new Reach(this, {
      rows: [
        { on: 'moveLabel', do: 'drop', onto: 'voteBtn', uses: true },
        { on: 'moveLabel', again: true },
      ],
      onRow: (word, { do: how }) => (how ? this.caption(word) : this.say('loose')),
    }).open();
    this.playEffect('cancan');
    // It has come loose, too.
    this.run([moveTo('moveLabel', { angle: -9 }, 0.4)]);
    this.dancers.forEach((one, i) => {
      for (const part of one.child('body')?.children ?? []) part.active = part.key.startsWith('b');
      this.hop(one, { late: i * 0.13, beats: 99, beat: 0.2 + i * 0.05, lean: 6 + i * 3 });
    });
  }
}
